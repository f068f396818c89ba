using EntitySubSystem;
using GameData;

namespace Game.Tests;

/// <summary>A monster is about to strike the place where the role stands.</summary>
public sealed class WarningTests : IDisposable
{
    private readonly FightStage stage = new();
    private readonly EntityMonster monster;
    private readonly EntityMonster friend;

    public WarningTests() => (monster, friend) = (stage.AddMonster(7, 2), stage.AddMonster(8, 1));

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("1 1 300 360")] // a circle around the monster
    [InlineData("1 1 300 90")]
    [InlineData("1 1 300 240")]
    [InlineData("1 2 200 600")] // a lane ahead of it
    [InlineData("2 1 200 360")] // a circle around its target
    public void WhoIsWarnedStepsOutOnce(string area)
    {
        monster.Actor!.TurnToPos(stage.Actor.FixTransform.Position);
        var skill = new Skill { id = 1, aiSkillMove = 1 };
        skill.dynamicWarningArea.AddRange(area.Split(' ').Select(int.Parse));
        Tables.Fill(skill);
        monster.AITarget = stage.Self;
        monster.GetSkillManager()!.ClientHandleSkillByID(1);
        var danger = WarningGraghHandler.FindArea(skill, new XPoint(monster.Actor.FixTransform), new XPoint(stage.Actor.FixTransform))!;
        Assert.True(danger.InArea(stage.Actor.FixTransform.Position, 0));

        var warnings = stage.Self.GetWarningManager()!;
        Assert.False(friend.GetWarningManager()!.HasWarningMessage());
        Assert.True(warnings.ExecuteWarningMessage(null, null));
        Assert.False(warnings.ExecuteWarningMessage(null, null));
        stage.Step(0.8f);
        Assert.False(danger.InArea(stage.Actor.FixTransform.Position, 0));
    }
}
