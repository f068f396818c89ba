/*
 * Checks whom a skill of the player's role may hit and whom it prefers. AddMonster creates a
 * monster and Show gives it a place and lets it fight; GetTarget then chooses among all of them,
 * while CheckTarget judges a single one. Reach is given as outer and inner radius, angle, turn and
 * greatest height.
 */
using Rules;
using static Package.MapObjectType.ENUM;

namespace Game.Tests;

/// <summary>The player's role at the origin looks along z; monsters stand around it.</summary>
public sealed class TargetTests : IDisposable
{
    private readonly EntityStage stage = new();
    private readonly EntitySelf self = EntityStage.CreateSelf();

    public TargetTests()
    {
        self.Camp = 0;
        Show(self, Vector3.Zero);
    }

    public void Dispose() => stage.Dispose();

    /// <param name="far">the id that is chosen of a near one (2), a far one that taunts (3) and one behind the role (4)</param>
    [Theory]
    [InlineData(new[] { 1 }, -1, 0, 2)]
    [InlineData(new[] { 3, 1 }, -1, 0, 3)]
    [InlineData(new[] { 7, 1 }, -1, 0, 2)]
    [InlineData(new[] { 1 }, 90, 180, 4)]
    public void TheComparersDecideInTheirOrder(int[] comparers, int angle, int turned, long chosen)
    {
        AddMonster(3, new Vector3(0, 0, 5)).IsTaunt = true;
        AddMonster(4, new Vector3(0, 0, -4));
        // It is 20 up but only 2 away on the ground, and still counts as the nearest within 10:
        // height doesn't enter the distance.
        AddMonster(2, new Vector3(0, 20, 2));
        // The first comparer that tells two monsters apart decides. A cone of 90 turned by 180
        // leaves just the one behind.
        Assert.Equal(chosen, self.GetTarget((int)SkillTargetType.Enemy, new TargetReach(10, 0, angle, turned, 5), [.. comparers])?.ID);
    }

    /// <summary>The radius of whom the skill reaches for counts, on both sides of the ring.</summary>
    [Theory]
    [InlineData(5.2f, 0, 5, 0, true)]
    [InlineData(5.6f, 0, 5, 0, false)]
    [InlineData(5.2f, 0, 9, 6, false)]
    [InlineData(3, 44, 5, 0, true)]
    [InlineData(3, 46, 5, 0, false)]
    public void ASkillReachesARingAndACone(float distance, float degrees, float outer, float inner, bool isReached)
    {
        var monster = AddMonster(2, Vector3.Transform(Vector3.UnitZ * distance, Rotations.AxisAngle(Vector3.UnitY, degrees)));
        // At 5.2 the near edge is at 4.7, inside 5; at 5.6 it is at 5.1, outside. For an inner
        // radius of 6 the far edge at 5.7 is too close. The radius doesn't widen the cone, which
        // ends at 45 degrees to each side.
        monster.Actor!.SceneObject.AddComponent<CharacterController>().Radius = 0.5f;
        Assert.Equal(isReached, self.CheckTarget(monster, (int)SkillTargetType.Enemy, new TargetReach(outer, inner, 90, 0, 5)));
    }

    [Fact]
    public void WhoCantBeHitIsNoTarget()
    {
        var monster = AddMonster(2, Vector3.UnitZ);
        // Proves that the monster can be hit as it stands, so that each refusal below comes from
        // the one thing changed before it.
        Assert.True(IsTarget());
        monster.IsUnconspicuous = true;
        Assert.False(IsTarget());
        monster.IsUnconspicuous = false;
        // Above the 5 that the reach allows; set back to 0 before the camp is tried.
        monster.Actor!.ModelHeight = 6;
        Assert.False(IsTarget());
        monster.Actor!.ModelHeight = 0;
        monster.Camp = self.Camp;
        Assert.False(IsTarget());

        bool IsTarget() => self.GetTarget((int)SkillTargetType.Enemy, new TargetReach(5, 0, -1, 0, 5), [1]) != null;
    }

    /// <summary>
    /// A minus after the operator belongs to the number, and equality has no tolerance.
    /// </summary>
    [Theory]
    [InlineData("<=30", 30, true)]
    [InlineData("<=30", 30.5, false)]
    [InlineData(">-5", -4, true)]
    [InlineData("==3", 3.0001, false)]
    [InlineData("", 7, true)]
    public void ComparisonsAreWrittenInTables(string comparison, double value, bool passes) =>
        Assert.Equal(passes, Comparison.CompareFilter(comparison, value));

    private static EntityMonster AddMonster(long id, Vector3 place)
    {
        // Monster is the map object type from the static using, not a table row.
        var monster = EntityWorld.Instance.CreateMonster(EntityStage.Fighter(Monster, id), false, 0)!;
        Show(monster, place);
        return monster;
    }

    private static void Show(EntityParent entity, Vector3 place)
    {
        entity.Actor = new SceneObject(entity.ID.ToString()).AddComponent<ActorParent>();
        entity.Actor.Transform.Position = place;
        entity.IsFighting = true;
    }
}
