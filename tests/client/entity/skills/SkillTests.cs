using EntitySubSystem;
using GameData;

namespace Game.Tests;

/// <summary>From the key to the blow. The role has its first blow on button 11, and a monster stands ahead.</summary>
public sealed class SkillTests : IDisposable
{
    private const long Monster = 7;

    private readonly FightStage stage = new();
    private readonly EntitySelf self;
    private readonly Skill blow = new() { id = 1, type3 = 1, attAction = "attack1", combo = 2, rush = 300 };
    private readonly Skill next = new() { id = 2, type3 = 1, attAction = "attack2" };
    private readonly Skill counter = new() { id = 3, type3 = 2, effect = { 30 } };

    public SkillTests()
    {
        self = stage.Self;
        foreach (var skill in new[] { blow, next, counter })
        {
            (skill.targetType, skill.antiaircraft, skill.autoAim) = (1, 5, 1);
            skill.reach.AddRange([200, 120]);
            skill.angle.Add(360);
            skill.getTarget.Add(1);
        }
        Fill();
        self.AddSkill(11, 1, 1, null);
        self.AddSkill(3, 1, null);
    }

    public void Dispose()
    {
        XInputManager.IsDragging = false;
        stage.Dispose();
    }

    [Fact]
    public void AKeyBecomesABlowAndTheSameKeyTheNextOne()
    {
        stage.AddMonster(Monster, -1.5f);
        Press(true);
        Press(true); // the blow plays already
        Assert.Equal(("attack1", -1), (stage.Actor.CurActionStatus, MathF.Round(stage.Actor.FixTransform.Forward.X)));

        EventDispatcher.Broadcast(XInputManagerEvent.PressSkillKeyWithCushionCheck, true, false);
        Assert.Equal("attack1", stage.Actor.CurActionStatus);
        stage.Actor.IsUnderCombo = true;
        Press(true);
        Assert.Equal("attack2", stage.Actor.CurActionStatus);
        Assert.Equal(["use 1 at 7", "use 2 at 7"], stage.Heard);
    }

    /// <summary>3 metres of running, from 2 metres of reach on.</summary>
    [Theory]
    [InlineData(4.5f, "rush", "use 1 at 7")]
    [InlineData(6, "attack1", "use 1 at 0")]
    public void WhoStandsALittleTooFarIsRunAtFirst(float away, string action, string heard)
    {
        stage.AddMonster(Monster, away);
        Press(false);
        Assert.Equal((action, action == "rush"), (stage.Actor.CurActionStatus, self.IsAssault));
        stage.Step(0.5f);
        Assert.Equal([heard], stage.Heard);
    }

    /// <summary>It isn't struck, but the blow goes its way.</summary>
    [Theory]
    [InlineData(-7, -1)]
    [InlineData(-9, 1)]
    public void ABlowWithoutATargetTurnsToAFoeNearby(float away, float forward)
    {
        stage.Actor.TurnToPos(stage.Actor.FixTransform.Position + Vector3.UnitX);
        stage.AddMonster(Monster, away);
        Press(false);
        Assert.Equal((forward, "use 1 at 0"), (MathF.Round(stage.Actor.FixTransform.Forward.X), stage.Heard.Single()));
    }

    /// <summary>The player runs away from the monster, and strikes back.</summary>
    [Fact]
    public void WhatASkillDoesByItselfTurnsNoBlow()
    {
        counter.autoAim = 0;
        Fill();
        stage.AddMonster(Monster, -1.5f);
        CamerasMgr.MainCameraRoot = new SceneObject("camera").Transform;
        XInputManager.EnabledLogic = true;
        ControlStick.Direction2ControlStick = Vector2.UnitX;
        stage.Step(0.02f);
        ControlStick.Direction2ControlStick = Vector2.Zero;
        Press(false);
        Assert.True(Cast(3));
        Assert.Equal((true, -1), (XInputManager.IsDragging, MathF.Round(stage.Actor.FixTransform.Forward.X)));
    }

    /// <summary>The blow before it can be left after so many seconds.</summary>
    [Theory]
    [InlineData(0.1f, "attack2")]
    [InlineData(0.5f, "attack1")]
    public void ASkillPressedTooEarlyWaitsALittle(float seconds, string action)
    {
        TimerHeap.Tick();
        self.AddSkill(12, 2, 1, null);
        Press(false);
        EventDispatcher.Broadcast(XInputManagerEvent.PressSkillKey, 12, false);
        Assert.Equal("attack1", stage.Actor.CurActionStatus);
        Pass(seconds);
        stage.Actor.IsUnderTermination = true;
        Pass(0.1f);
        Assert.Equal(action, stage.Actor.CurActionStatus);
    }

    /// <summary>Stunned on the way, or too weak for the skill at its end.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoCannotStrikeAfterARunStands(bool isStunned)
    {
        (self.ActPointLmt, self.ActPoint, blow.actionPoint) = (100, 5, -5);
        Fill();
        stage.AddMonster(Monster, 4.5f);
        Press(false);
        (self.IsDizzy, self.ActPoint) = (isStunned, 0);
        stage.Step(0.5f);
        Assert.Equal(("idle", 0), (stage.Actor.CurActionStatus, stage.Heard.Count));
    }

    /// <summary>The end of a skill that moves its caster stops the walk before it, not the one that ends it.</summary>
    [Fact]
    public void AWalkMayEndASkill()
    {
        Tables.Fill(new Effect { id = 30, type2 = 3 });
        blow.effect.Add(30);
        Fill();
        Assert.True(Cast(1) && self.IsSkillInTrustee);
        stage.Actor.IsUnderTermination = true;
        stage.Actor.MoveToPoint(new Vector3(8, 0, -5), 0, null);
        stage.Step(0.5f);
        Assert.InRange(stage.Actor.FixTransform.Position.X, 2, 3);
    }

    [Fact]
    public void StateAndActionPointsHoldActiveSkillsBack()
    {
        self.IsDizzy = true;
        Assert.Equal((false, true), (Cast(1), Cast(3)));
        self.IsDizzy = false;
        (self.ActPointLmt, self.ActPoint, blow.actionPoint) = (100, 5, -6);
        Fill();
        Assert.False(Cast(1));
        blow.actionPoint = -5;
        Fill();
        Assert.True(Cast(1));
        Assert.False(Cast(2)); // not its own
    }

    /// <summary>Its own cool-down is 6 seconds; what it does to its group lasts as long as the rows say, and never gets shorter.</summary>
    [Theory]
    [InlineData(3000, 5000, 2000, 6000)]
    [InlineData(9000, 5000, 2000, 9000)]
    [InlineData(3000, 8000, 2000, 8000)]
    [InlineData(3000, 2000, 7000, 7000)]
    public void TheLongestCoolDownCounts(int entrance, int groupOfFirst, int groupOfSecond, float shown)
    {
        (blow.initCd, blow.cd, blow.group) = (entrance, 6000, 4);
        blow.groupCd.Add(new Skill.GroupcdPair { key = 4, value = groupOfFirst });
        next.groupCd.Add(new Skill.GroupcdPair { key = 4, value = groupOfSecond });
        Fill();
        var skills = self.GetSkillManager()!;
        skills.ClientHandleSkillByID(1);
        skills.ClientHandleSkillByID(2);
        Assert.Equal((shown, true), (skills.GetSkillCDByID(1).Key, skills.CheckSkillInCDByID(1)));
        Assert.Equal(shown, BattleBlackboard.Instance.SelfSkillCD[11].Key);

        skills.ResetData(); // out of the fight nothing can be used
        Assert.True(skills.CheckSkillInCDByID(2));
        skills.SetDebutCD();
        Assert.False(skills.CheckSkillInCDByID(2));
    }

    /// <summary>The role stands at 0,-5.</summary>
    [Theory]
    [InlineData(EffectBasePointType.Self, "effect 30 at 0,-5")]
    [InlineData(EffectBasePointType.Target, "effect 30 at 1,-5")]
    [InlineData(EffectBasePointType.PrescribedPoint, "effect 30 at 2,3")]
    [InlineData(EffectBasePointType.TriggerPoint, "effect 30 at ,")]
    public void AnEffectBeginsWhereItsRowSays(EffectBasePointType place, string heard)
    {
        Tables.Fill(new Effect { id = 30, type1 = 1, targetType = 1, @base = (int)place, coord = { 200, 0, 300 } });
        stage.AddMonster(Monster, 1);
        self.GetSkillManager()!.SetTargetBySkillID(3, TargetRangeType.World, 0);
        self.GetSkillManager()!.ClientHandleSkillByID(3);
        Assert.Equal(["use 3 at 7", heard], stage.Heard);
    }

    private void Pass(float seconds)
    {
        stage.Step(seconds);
        TimerHeap.Tick();
    }

    private bool Cast(int skillID) => self.GetSkillManager()!.ClientCastSkillByID(skillID);

    private static void Press(bool isSameAsLast) => EventDispatcher.Broadcast(XInputManagerEvent.PressSkillKey, 11, isSameAsLast);

    private void Fill() => Tables.Fill(blow, next, counter);
}
