/*
 * Runs monsters with hand-made command trees on a FightStage and checks what they do as time
 * passes. Wake puts the tree under the key that the Monster row names in aiId, adds the monster
 * and its skill, and starts its mind. From then on stage.Step drives the thoughts, unless a test
 * calls the mind itself. The key lives in a static table, so Dispose removes it.
 */
using AIMind;
using AIRuntime;
using GameData;

namespace Game.Tests;

/// <summary>Monsters that think: their trees stand here in place of files.</summary>
public sealed class MindTests : IDisposable
{
    private static readonly DistanceRule Anywhere = default;

    private readonly FightStage stage = new();

    public MindTests()
    {
        // Times are in milliseconds: the first thought comes after 300, the next ones every 100.
        Tables.Fill(new Monster { id = 1, aiId = { "test" }, interval = { 100 }, aiDelay = 300 });
        // The cooldown of a minute allows a single use within a test.
        Tables.Fill(new Skill { id = 1, type3 = 1, attAction = "attack1", targetType = 1, antiaircraft = 5, cd = 60000, reach = { 100, 60 }, angle = { 360 } });
    }

    public void Dispose()
    {
        BTLoader.trees.Remove("test");
        stage.Dispose();
    }

    [Fact]
    public void AMonsterRunsAtThePlayerAndBites()
    {
        // Without a target the rest is skipped. With one, the monster tries to bite and runs
        // nearer only if it can't.
        var monster = Wake(5, All(
            new CheckSelfNode(),
            new SearchAvailableTargetNode(1, false, false),
            First(new PackTryToCastSkillNode(1, 101, Anywhere), new PackTryToMoveToSkillTargetNode(1, 101, false))));
        // 0.25 seconds lie within the delay of 0.3, so it still idles; at 0.45 it has thought and
        // runs.
        stage.Step(0.25f);
        Assert.Equal("idle", monster.Actor!.CurActionStatus);
        stage.Step(0.2f);
        Assert.Equal("run", monster.Actor.CurActionStatus);
        stage.Step(2);
        Assert.Equal(["use 1 at 5"], stage.Heard);
        Assert.InRange(monster.Actor.FixTransform.Position.X, 0.8f, 1.5f);
    }

    [Fact]
    public void AHeldMindStandsStillAndGoesOn()
    {
        var monster = Wake(2, new MoveByForward());
        stage.Step(0.5f);
        Assert.Equal("run", monster.Actor!.CurActionStatus);
        // Holding all minds stops a move under way, and releasing them is enough to go on.
        // Deactive stops just this one.
        InstanceManager.IsAIThinking = false;
        stage.Step(0.5f);
        Assert.Equal("idle", monster.Actor.CurActionStatus);
        InstanceManager.IsAIThinking = true;
        stage.Step(0.5f);
        Assert.Equal("run", monster.Actor.CurActionStatus);
        monster.GetAIManager()!.Deactive();
        stage.Step(0.5f);
        Assert.Equal("idle", monster.Actor.CurActionStatus);
    }

    /// <summary>Long before its next thought.</summary>
    [Fact]
    public void WhatItWaitsForWakesItOnce()
    {
        // Replaces the row before Wake, so that no regular thought can explain the move.
        Tables.Fill(new Monster { id = 1, aiId = { "test" }, interval = { 60000 } });
        Tables.Fill(new Condition { conditionId = 9, occasion = (int)Rules.ConditionType.RangeTrigger, rangeId = { 4 } });
        var monster = Wake(2, All(new CheckConditionNode(9), new MoveByForward()));
        stage.Step(0.2f);
        Assert.Equal("idle", monster.Actor!.CurActionStatus);
        EntitySubSystem.RangeTriggerAnnouncer.Announce(4);
        // It runs without another step, so the announcement itself brought the thought. The id
        // back at 0 shows that the trigger has been used up.
        Assert.Equal(("run", 0), (monster.Actor.CurActionStatus, monster.LastTriggerConditionID));
    }

    /// <summary>Who circles for half a second doesn't think of anything else meanwhile.</summary>
    [Fact]
    public void AMoveIsNotBrokenByTheNextThought()
    {
        var monster = Wake(3, All(new CheckSelfNode(), new SearchAvailableTargetNode(1, false, false), new MoveAroundNode(101, 0.45f)));
        monster.GetAIManager()!.TryThink();
        Assert.StartsWith("swing", monster.Actor!.CurActionStatus);
        var mind = (IAIProc)monster.GetAIManager()!;
        // At a thought every 100 milliseconds, a move of 0.45 seconds takes up five of them; the
        // sixth is free again.
        Assert.Equal([false, false, false, false, false, true], Enumerable.Range(0, 6).Select(_ => mind.CheckSelf()));
    }

    private EntityMonster Wake(float away, Command tree)
    {
        BTLoader.trees["test"] = tree;
        var monster = stage.AddMonster(7, away);
        monster.AddSkill(1, 1, 1, null);
        InstanceManager.IsAIThinking = true;
        monster.GetAIManager()!.Active();
        return monster;
    }

    /// <summary>
    /// A sequence goes on while its children succeed, a selector until one does.
    /// </summary>
    private static Command All(params Command[] nodes) => new SequenceNode().With(nodes);

    private static Command First(params Command[] nodes) => new SelectorNode().With(nodes);
}

internal static class CommandExtensions
{
    /// <summary>
    /// Children run in the order given. Returning the parent lets trees be written as one nested
    /// expression; SelfAITests uses it too.
    /// </summary>
    public static Command With(this Command parent, params Command[] children)
    {
        Array.ForEach(children, parent.AddChild);
        return parent;
    }
}
