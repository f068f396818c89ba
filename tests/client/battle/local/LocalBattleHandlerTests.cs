using EntitySubSystem;
using GameData;
using Package;
using Rules;
using static Game.Tests.LocalFightStage;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>Skills, effects and buffs of a fight that the client runs.</summary>
public sealed class LocalBattleHandlerTests : IDisposable
{
    private readonly LocalFightStage stage = new();
    private readonly EntityMonster monster;

    public LocalBattleHandlerTests()
    {
        Tables.Fill(new Monster { id = 7, AttributeTemplateID = 1 });
        Tables.Fill(new MonsterAttr { id = 1, lv = 1, hp = 1000, hit = 1000 });
        LocalFightStage.Instance.CreateGMMonster(7, 1, 3, 0, false);
        monster = (EntityMonster)EntityWorld.Instance.GetEntities<EntityMonster>().Values.Single();
    }

    private long Hp => LocalFightStage.Instance.GetSpiritCurHp(monster);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void BlowsTakeHitPointsUntilNoneAreLeft()
    {
        stage.Strike(Blow, monster.ID, 12345);
        Assert.InRange(Hp, 890, 910);
        Assert.Equal($"{monster.ID} bleeds to {Hp}", stage.TakeHeard());

        LocalFightStage.Instance.SetSpiritCurHp(monster, 20);
        stage.Strike(Blow, monster.ID);
        Assert.Equal($"{monster.ID} bleeds to 0", stage.TakeHeard());
        stage.Strike(Blow, monster.ID);
        Assert.Equal("", stage.TakeHeard());
    }

    [Fact]
    public void ASecondBlowInTheMiddleOfTheFirstFindsWhatThatLeft()
    {
        stage.Self.SetValue(AttrType.CritRatio, 400);
        BattleCalculator.SetData(Enumerable.Range(0, 100).First(IsFirstBlowCrit), 0);
        var isFirst = true;
        stage.Listen<ConditionMessage>(ConditionManagerEvent.CheckCondition, message =>
        {
            if (isFirst && message.type == ConditionType.CauseCrit)
            {
                isFirst = false;
                stage.Strike(Blow, monster.ID);
            }
        });
        stage.Strike(Blow, monster.ID);
        Assert.False(isFirst);
        Assert.Equal(2, stage.Heard.Count);
        Assert.EndsWith($" {Hp}", stage.Heard[1]);
        Assert.True(Hp < 830);
    }

    [Fact]
    public void HealingEndsAtTheLimit()
    {
        LocalFightStage.Instance.SetSpiritCurHp(monster, 850);
        stage.Strike(Cure, monster.ID);
        stage.Strike(Cure, monster.ID);
        Assert.Equal($"{monster.ID} heals to 950, {monster.ID} heals to 1000", stage.TakeHeard());
        monster.IsIncurable = true;
        LocalFightStage.Instance.SetSpiritCurHp(monster, 1);
        stage.Strike(Cure, monster.ID);
        Assert.Equal("", stage.TakeHeard());
    }

    [Fact]
    public void WhoComesBackHasHitPointsAgain()
    {
        monster.SetValue(AttrType.Atk, 1000);
        LocalFightStage.Instance.SetSpiritCurHp(stage.Self, 1);
        LocalFightStage.Strike(monster.ID, Blow, SelfID);
        Assert.True(stage.Self.IsDead);
        var soldier = EntityStage.Fighter(MapObjectType.ENUM.Role, SelfID, 1000);
        EventDispatcher.Broadcast(BattleActionEvent.Relive, new BattleAction_Relive { soldierInfo = soldier }, true);
        LocalFightStage.Strike(monster.ID, Blow, SelfID);
        Assert.False(stage.Self.IsDead);
        Assert.InRange(stage.Self.Hp, 890, 910);
    }

    [Fact]
    public void AHeldFightHurtsNobody()
    {
        Battle.SetLogicPause();
        stage.Strike(Blow, monster.ID);
        Assert.Equal(1000, Hp);
        Battle.SetLogicResume();
        stage.Strike(Blow, monster.ID);
        Assert.True(Hp < 1000);
    }

    [Fact]
    public void ABurnStrikesAtItsIntervalAndEndsWithoutALastStrike()
    {
        Tables.Fill(new Buff { id = 8, type = (int)BuffType.Damage, buffProp = 1000, time = 500, interval = 150, propId = 1 });
        Lay(8);
        stage.Pass(0.45);
        Assert.Equal(3, stage.Heard.Count);
        stage.Pass(0.2);
        Assert.Equal(($"{monster.ID} loses 8", 4), (stage.Heard[^1], stage.Heard.Count));
    }

    /// <summary>Also one whose first strike does it.</summary>
    [Fact]
    public void ADeathTakesAllBuffsAway()
    {
        Tables.Fill<Buff>(
            new() { id = 8, type = (int)BuffType.Damage, buffProp = 1000, time = 5000, immediateEffect = 1, propId = 1 },
            new() { id = 9, type = (int)BuffType.ChangeAttrs, buffProp = 1000, time = 5000 });
        LocalFightStage.Instance.SetSpiritCurHp(monster, 1);
        Lay(9);
        Lay(8);
        Assert.Equal($"{monster.ID} has 9, {monster.ID} loses 9, {monster.ID} loses 8, {monster.ID} bleeds to 0", stage.TakeHeard());
    }

    [Fact]
    public void WhoGetsUpAgainOwesNothingToABuffThatOthersStillCarry()
    {
        Tables.Fill(new Buff { id = 8, type = (int)BuffType.ChangeAttrs, buffProp = 1000, time = 500, propId = 1 });
        Lay(8);
        Assert.Equal(100, stage.Self.SkillNmlDmgScale);
        LocalFightStage.Instance.SetSpiritCurHp(stage.Self, 1);
        LocalBattleHitHandler.AppDead(SelfID);
        LocalBattleEffectReliveHandler.AppRelive(SelfID);
        stage.Pass(0.6);
        Assert.False(Battle.CheckBuffByTargetIDAndBuffID(monster.ID, 8));
        Assert.Equal(0, stage.Self.SkillNmlDmgScale);
    }

    [Theory]
    [InlineData(0, "has 8, loses 8, has 8, loses 8", 1.2)]
    [InlineData(1, "has 8, loses 8", 1.8)]
    [InlineData(2, "has 8, loses 8", 1.2)]
    public void TheSameBuffOnceMoreBeginsAnewLastsLongerOrStartsOver(int mode, string heard, double end)
    {
        Tables.Fill(new Buff { id = 8, type = (int)BuffType.ChangeAttrs, buffProp = 1000, time = 1000, overlayModeId = mode });
        Lay(8);
        stage.Pass(0.2);
        Lay(8);
        stage.Pass(end - 0.3);
        Assert.True(Battle.CheckBuffByTargetIDAndBuffID(monster.ID, 8));
        stage.Pass(0.4);
        Assert.Equal(heard, stage.TakeHeard().Replace($"{monster.ID} ", ""));
    }

    [Fact]
    public void ABuffKeepsOthersAwayDrivesSomeOutAndChangesAttributes()
    {
        Tables.Fill<Buff>(
            new() { id = 8, type = (int)BuffType.Fix, buffProp = 1000, time = 1000, cover = { (int)BuffType.Endure } },
            new() { id = 9, type = (int)BuffType.Endure, buffProp = 1000, time = 1000, resistId = { 8 }, targetPropId = 1 });
        Lay(8);
        Lay(9);
        Assert.Equal(100, monster.SkillNmlDmgScale);
        Lay(8);
        Assert.Equal($"{monster.ID} has 8, {monster.ID} loses 8, {monster.ID} has 9", stage.TakeHeard());
        stage.Pass(1.1);
        Assert.Equal(0, monster.SkillNmlDmgScale);
    }

    /// <summary>A rune's level raises a parry's answer, too.</summary>
    [Fact]
    public void ASkillThatABuffLendsIsAsStrongAsTheOneThatLaidIt()
    {
        Tables.Fill(new Buff { id = 8, type = (int)BuffType.ChangeAttrs, buffProp = 1000, time = 1000, tempSkill = 61 });
        stage.Self.AddSkill(1, 41, 3, [new BattleSkillAttrAdd { attrType = (int)AttrType.Atk, multiAdd = 50 }]);
        Battle.AppAddBuff(8, stage.Self, SelfID, 41, 0, false);
        Assert.Equal((3, 50), (stage.Self.GetSkillLevelByID(61), stage.Self.GetSkillAttrChangeByID(61)![AttrType.Atk].multiAdd));
    }

    [Fact]
    public void AStateLastsAsLongAsTheLastBuffOfItsKind()
    {
        Tables.Fill<Buff>(
            new() { id = 8, type = (int)BuffType.Incurable, buffProp = 1000, time = 300 },
            new() { id = 9, type = (int)BuffType.Incurable, buffProp = 1000, time = 600 });
        stage.Hear<BattleAction_EndIncurable>(BattleActionEvent.EndIncurable, _ => "end");
        Lay(8);
        Lay(9);
        stage.Pass(0.45);
        Assert.DoesNotContain("end", stage.Heard);
        stage.Pass(0.3);
        Assert.Contains("end", stage.Heard);
    }

    [Fact]
    public void GlobalBuffsLieOnAllThatTheyAreMeantForUntilTheFightEnds()
    {
        Tables.Fill(new Buff { id = 8, type = (int)BuffType.ChangeAttrs, buffProp = 1000, time = 100, globalTarget = (int)SkillTargetType.Enemy, targetPropId = 1 });
        Battle.SetData([8]);
        LocalFightStage.Instance.CreateGMMonster(7, 1, 3, 0, false);
        var other = EntityWorld.Instance.GetEntities<EntityMonster>().Values[1];
        stage.Pass(0.5);
        Assert.Equal((100, 0), (other.SkillNmlDmgScale, stage.Self.SkillNmlDmgScale));
        Battle.ResetData();
        Assert.Equal(0, other.SkillNmlDmgScale);
    }

    [Fact]
    public void SkillsCostActionPointsAndBlowsBringThem()
    {
        Tables.Fill(new Skill { id = 3, actionPoint = -30 });
        Tables.Fill(new Effect { id = Blow, type1 = 1, casterPoint = 5, targetPoint = 2 });
        stage.Self.ActPoint = 50;
        Battle.HandleUseSkill(SelfID, monster.ID, 3, false);
        Assert.Equal(20, stage.Self.ActPoint);
        stage.Strike(Blow, monster.ID);
        Assert.Equal(25, stage.Self.ActPoint);
        stage.Strike(Blow);
        Assert.Equal(25, stage.Self.ActPoint);
    }

    [Fact]
    public void BlowsTire()
    {
        Tables.Fill(new MonsterAttr { id = 1, lv = 1, hp = 1000, hit = 1000, Vp = 100 });
        LocalFightStage.Instance.CreateGMMonster(7, 1, 3, 0, false);
        var boss = EntityWorld.Instance.GetEntities<EntityMonster>().Values.Single(other => other != monster);
        Assert.Equal((100, 100), (boss.Vp, boss.RealVpLmt));
        stage.Self.SetValue(AttrType.VpAtk, 60);
        stage.Strike(Blow, boss.ID);
        Assert.Equal(40, boss.Vp);
        stage.Strike(Blow, boss.ID);
        Assert.Equal(0, boss.Vp);
    }

    [Fact]
    public void VpComesBackTenTimesASecond()
    {
        monster.SetValue(AttrType.VpLmt, 100);
        monster.SetValue(AttrType.IdleVpResume, 20);
        monster.SetValue(AttrType.VpResume, 30);
        monster.Vp = 10;
        stage.Pass(1);
        Assert.Equal(30, monster.Vp);
        monster.IsWeak = true;
        stage.Pass(1);
        Assert.Equal(80, monster.Vp);
        stage.Pass(1);
        Assert.Equal(100, monster.Vp);
    }

    /// <summary>The first throw is for the parry.</summary>
    private static bool IsFirstBlowCrit(int seed)
    {
        var dice = new Rules.BattleCalculatorRandom((ulong)seed);
        dice.Next(0, 1000);
        return dice.Next(0, 1000) < 400;
    }

    private void Lay(int buffID) => Battle.AppAddBuff(buffID, stage.Self, monster.ID, 0, 0, false);
}
