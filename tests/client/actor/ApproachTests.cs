namespace Game.Tests;

/// <summary>A pet and whom it wants to fight: the player's role.</summary>
public sealed class ApproachTests : IDisposable
{
    private readonly ActorStage stage = new();
    private readonly EntityPet pet = new() { ID = 7, IsFighting = true };
    private readonly ActorPet actor;

    public ApproachTests()
    {
        actor = ActorStage.Add<ActorPet, EntityPet>(pet);
        EntityWorld.Instance.AddEntity(pet);
        stage.Self.IsFighting = true;
        pet.AITarget = stage.Self;
    }

    public void Dispose() => stage.Dispose();

    /// <summary>90 degrees a second; small angles don't matter, and after a turn it rests.</summary>
    [Fact]
    public void ItTurnsToItsTargetWhileItStands()
    {
        Place(0, -8);
        SetTarget(0.15f, -5);
        stage.Step(0.5f);
        Assert.Equal(0, actor.Transform.EulerAngles.Y, 1);
        SetTarget(3, -8);
        stage.Step(0.5f);
        Assert.Equal("turnleft", actor.CurActionStatus);
        Assert.Equal(45, actor.Transform.EulerAngles.Y, 3f);
        stage.Step(1);
        Assert.InRange(actor.Transform.EulerAngles.Y, 84, 90);
        SetTarget(-3, -8);
        stage.Step(0.3f);
        Assert.InRange(actor.Transform.EulerAngles.Y, 84, 90);
    }

    [Theory]
    [InlineData(-5, true, 2.3f)] // up to the reach and the target's body
    [InlineData(-2, false, 2)] // near enough
    public void ItWalksUntilASkillReaches(float x, bool walks, float distance)
    {
        Place(x, -5);
        SetTarget(0, -5);
        Assert.Equal(walks, actor.MoveToSkillTarget(2));
        stage.Step(1.5f);
        Assert.InRange(XUtility.DistanceNoY(actor.Transform.Position, stage.Actor.Transform.Position), distance - 0.1f, distance + 0.1f);
    }

    [Theory]
    [InlineData(-8, "swingback")]
    [InlineData(-3, "idle")] // the house is behind it
    public void ItStepsBackUntilAWallIsInTheWay(float z, string action)
    {
        Place(0, z);
        SetTarget(0, z - 1.5f);
        pet.MoveAroundCenter = stage.Self;
        Assert.True(actor.MoveBackCenter(2));
        for (var i = 0; i < 40; i++)
        {
            actor.MarkActionMove(new Vector3(0, 0, 2 * ActorStage.Frame));
            stage.Step(ActorStage.Frame);
        }
        Assert.Equal(action, actor.CurActionStatus);
    }

    [Fact]
    public void TwoDontGoToTheSamePlace()
    {
        var second = new EntityPet { ID = 8, IsFighting = true, AITarget = stage.Self };
        var other = ActorStage.Add<ActorPet, EntityPet>(second);
        EntityWorld.Instance.AddEntity(second);
        Place(-5, -5);
        other.Transform.Position = new Vector3(-6, 0, -5);
        SetTarget(0, -5);
        actor.MoveToSkillTarget(2);
        other.MoveToSkillTarget(2);
        Assert.True(XUtility.DistanceNoY(pet.AIToPoint!.position, second.AIToPoint!.position) >= 0.7f);
    }

    [Theory]
    [InlineData(-8, false, 8)] // too far to bother
    [InlineData(-1, true, 2.35f)] // backwards
    public void ItKeepsToTheEdgeOfASkill(float x, bool walks, float distance)
    {
        Place(x, -5);
        SetTarget(0, -5);
        Assert.Equal(walks, actor.MoveToSkillEdge(2));
        stage.Step(1);
        Assert.Equal(distance, XUtility.DistanceNoY(actor.Transform.Position, stage.Actor.Transform.Position), 0.1f);
    }

    [Fact]
    public void AStunInterruptsTheWalk()
    {
        Place(-5, -5);
        SetTarget(0, 5);
        pet.AITarget = null;
        var arrivals = 0;
        actor.MoveToPoint(new Vector3(5, 0, -5), 0, () => arrivals++);
        stage.Step(0.5f);
        pet.IsDizzy = true;
        stage.Step(0.1f);
        var place = actor.Transform.Position;
        stage.Step(0.5f);
        Assert.Equal(place, actor.Transform.Position);
        pet.IsDizzy = false;
        actor.UpdateMoveSpeed();
        stage.Step(2);
        Assert.Equal((1, "idle"), (arrivals, actor.CurActionStatus));
    }

    private void Place(float x, float z) => actor.Transform.Position = new Vector3(x, 0, z);

    private void SetTarget(float x, float z) => stage.Actor.Transform.Position = new Vector3(x, 0, z);
}
