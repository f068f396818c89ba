using Package;

namespace Game.Tests;

/// <summary>What entities make of the actions of a fight that they hear of.</summary>
public sealed class BattleManagerTests : IDisposable
{
    private readonly FightStage stage = new();
    private readonly EntityMonster monster;
    private readonly EntityMonster other;

    public BattleManagerTests() => (monster, other) = (stage.AddMonster(7, 2), stage.AddMonster(8, 4));

    public void Dispose() => stage.Dispose();

    [Fact]
    public void ABlowConcernsWhomItNames()
    {
        Tell(BattleActionEvent.Bleed, new BattleAction_Bleed { bleedSoldierId = 7, dmgSrcSoldierId = 5, hp = 60 });
        Assert.Equal((60L, 5L, 100L, 0L), (monster.Hp, monster.DamageSourceID, other.Hp, other.DamageSourceID));
    }

    /// <summary>Both look along z, the killer stands at their left.</summary>
    [Theory]
    [InlineData(EntityParent.MonsterRankType.Rookie, -1)]
    [InlineData(EntityParent.MonsterRankType.Elite, 0)]
    public void CommonMonstersFaceTheirKiller(EntityParent.MonsterRankType rank, float facing)
    {
        monster.MonsterRank = rank;
        Tell(BattleActionEvent.Bleed, new BattleAction_Bleed { bleedSoldierId = 7, dmgSrcSoldierId = 5, hp = 0 });
        Assert.Equal((true, facing), (monster.IsDead, MathF.Round(monster.Actor!.FixTransform.Forward.X)));
    }

    /// <summary>Somebody who hears of the death first takes the dying one away.</summary>
    [Fact]
    public void WhoHasGoneHearsNothingMore()
    {
        EntityMonster leaving = null;
        Callback<BattleAction_MakeDead, bool> leave = (_, _) => leaving.OnLeaveField();
        EventDispatcher.AddListener(BattleActionEvent.MakeDead, leave);
        leaving = stage.AddMonster(9, 6);
        Tell(BattleActionEvent.MakeDead, new BattleAction_MakeDead { soldierId = 9 });
        EventDispatcher.RemoveListener(BattleActionEvent.MakeDead, leave);
        Assert.Equal(100, leaving.Hp);
    }

    [Fact]
    public void ANewLimitComesBeforeTheHitPoints()
    {
        Tell(BattleActionEvent.LegalizeHp, new BattleAction_LegalizeHp { soldierId = 7, hpLmt = 400, hpLmtMulAmend = 500, hp = 550 });
        Assert.Equal((600L, 550L), (monster.RealHpLmt, monster.Hp));
    }

    [Fact]
    public void TheRevivedRiseWhereTheyLie()
    {
        var place = monster.Actor!.FixTransform.Position;
        (monster.Hp, monster.ActPointLmt, monster.ActPoint) = (0, 100, 7);
        var info = EntityStage.Fighter(MapObjectType.ENUM.Monster, 7, 300, 2);
        info.pos = new Pos { x = 900, y = 900 };
        (info.battleInfo.battleBaseAttr.ActPointLmt, info.battleInfo.battleBaseAttr.ActPoint) = (100, 40);
        Tell(BattleActionEvent.Relive, new BattleAction_Relive { soldierInfo = info }, false);
        Assert.Equal((300L, false, true, place), (monster.Hp, monster.IsDead, monster.IsClientCreate, monster.Actor.FixTransform.Position));
        Assert.Equal(7, monster.ActPoint);
    }

    [Theory]
    [InlineData(true, "idle")]
    [InlineData(false, "hit")]
    public void WhoParriesIsNotShaken(bool isParry, string action)
    {
        Tables.Fill(new GameData.Effect { id = 30 });
        var hit = new EffectTargetInfo { targetId = 7, isParry = isParry, hitAction = "hit", curAniPri = 50 };
        Tell(BattleActionEvent.UpdateEffect, new BattleAction_UpdateEffect { effectId = 30, targets = { hit } });
        Assert.Equal((action, "idle"), (monster.Actor!.CurActionStatus, other.Actor!.CurActionStatus));
    }

    /// <summary>A push that ended a little further on this client than on the server.</summary>
    [Theory]
    [InlineData(300, false)]
    [InlineData(203, true)]
    public void ThePlaceOfTheServerCounts(int x, bool isWalking)
    {
        monster.IsHitMoving = true;
        var end = new BattleAction_EndKnock { soldierId = 7, pos = new Pos { x = x, y = -500 }, vector = new Package.Vector2 { x = -1 } };
        Tell(BattleActionEvent.EndKnock, end);
        Assert.Equal((false, !isWalking), (monster.IsHitMoving, MathF.Abs(monster.Actor!.FixTransform.Position.X - x * 0.01f) < 0.001f));
        stage.Step(0.3f);
        Assert.InRange(monster.Actor.FixTransform.Position.X, x * 0.01f - 0.06f, x * 0.01f + 0.06f);
    }

    private static void Tell<T>(string name, T action, bool isServerData = true) => EventDispatcher.Broadcast(name, action, isServerData);
}
