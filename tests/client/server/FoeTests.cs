using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>Monsters in a fight that the server runs: how blows throw them about, and whom they go for.</summary>
public sealed class FoeTests : ServerTest
{
    private const int Empty = 1;
    private const int Biter = 31001;
    private const int Elite = 33001;
    private const int Boss = 34001;
    private const int Tired = 34121;
    private const int Lion = 5002;
    private const int Call = 50021;
    private const int Arrival = 52121;
    private const int Roar = 52112;
    private const int Blow = 4101;
    private const int Frost = 5;

    private readonly WireClient client;
    private readonly Fight fight;
    private readonly Fighter ann;

    public FoeTests()
    {
        Server.Content.Fill([.. Server.Content.All<FuBenJiChuPeiZhi>(), new FuBenJiChuPeiZhi { id = Empty, scene = 10198, pointId = 1, actionPoint = 100 }]);
        client = Come("ann", 4);
        Server.Do(() =>
        {
            Server.Feature<Pets>().Add(RoleOf("ann"), Lion, 1);
            Server.Feature<Fights>().Begin(new FightPlan(Empty) { IsOpen = true, Ended = static (_, _) => { } }, [Find("ann")]);
        });
        client.Expect<SwitchMapRes>();
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        Server.Step(1);
        (fight, ann) = (FightOf("ann"), FightOf("ann").Find(RoleOf("ann").Id));
        ann.Attributes[AttrType.HitRatio] = 100000;
    }

    /// <summary>No client has told its end yet.</summary>
    [Fact]
    public void APushBeginsWhereTheLastOneHasLed()
    {
        var foe = Summon((ann.X, ann.Y + 100));
        foe.Attributes[AttrType.Hp] = foe.Attributes[AttrType.RealHpLmt] = 1_000_000;
        var way = new List<float> { foe.Y };
        foreach (var (pause, hp) in new[] { (0.2, foe.Hp), (0.2, foe.Hp), (0, foe.Hp), (0.2, 1) })
        {
            Server.Step(pause);
            foe.Attributes[AttrType.Hp] = hp;
            Strike(client, "ann", foe);
            way.Add(foe.Y);
        }
        Assert.Equal([30, 30, 0, 0], way.Zip(way.Skip(1), static (from, to) => MathF.Round(to - from))); // the last one falls where he was
    }

    [Fact]
    public void WhomABlowPushesAndFreezesIsHeldWhereHeLands()
    {
        Server.Content.Fill([
            .. Server.Content.All<Effect>().Where(static effect => effect.id != Blow),
            new Effect { id = Blow, type1 = 1, targetType = 1, range = { 1, 300, 360 }, hitAction = "hit", hitActionPriority = 50, hitMove = { 2, 0.3f }, addBuff = { Frost } },
        ]);
        var foe = Summon((ann.X, ann.Y + 100));
        var start = foe.Y;
        Strike(client, "ann", foe);
        Assert.Equal((200, false), (MathF.Round(foe.Y - start), foe.HasBuff(Frost)));
        Server.Step(0.4);
        Assert.True(foe.HasBuff(Frost));
    }

    [Fact]
    public void PoisonDoesNothingToWhomNothingHarms()
    {
        const int poison = 1, dodge = 15;
        Server.Content.Fill(
            new Buff { id = poison, type = (int)Rules.BuffType.Damage, time = 5000, interval = 200, buffProp = 1000, propId = 500200 },
            new Buff { id = dodge, type = (int)Rules.BuffType.Unconspicuous, time = 1000, buffProp = 1000 });
        Server.Content.Fill(new Effect { id = Blow, type1 = 1, targetType = 1, range = { 1, 300, 360 }, addBuff = { poison, dodge } });
        var foe = Summon((ann.X, ann.Y + 100));
        Strike(client, "ann", foe);
        var hp = foe.Hp;
        Server.Step(0.8);
        Assert.Equal(hp, foe.Hp);
        Server.Step(1);
        Assert.InRange(foe.Hp, 0, hp - 1);
    }

    /// <summary>It has met a wall, of which the server knows nothing.</summary>
    [Fact]
    public void ALateWordStillTellsWhereAPushHasEnded()
    {
        var foe = Summon((ann.X, ann.Y + 100));
        Strike(client, "ann", foe);
        client.Send(new RoleMoveReq { toPos = new Pos { x = ann.X, y = ann.Y + 2000 } });
        Server.Step(2);
        client.Expect<MapObjectMoveNty>();
        var wall = new Pos { x = foe.X + 300, y = foe.Y };
        client.Send(new EndKnockReq { soldierId = foe.Id, mgrSn = 1, pos = wall, vector = new Package.Vector2 { y = 1 } });
        client.Wait(() => foe.X == wall.x, "its place");
        Server.Step(0.4);
        client.Expect<MapObjectMoveNty>(); // clients have let it stand
    }

    /// <summary>The push is over long before it has landed.</summary>
    [Theory]
    [InlineData(Biter, false)]
    [InlineData(Elite, true)]
    public void WhoIsThrownUpHasToLandFirst(int kind, bool isTooHeavy)
    {
        Server.Content.Fill(new Effect { id = Blow, type1 = 1, targetType = 1, range = { 1, 300, 360 }, hitAction = "float", hitActionPriority = 50, hitMove = { 1, 0.1f } });
        var foe = Summon((ann.X, ann.Y + 100), kind: kind);
        Strike(client, "ann", foe);
        var place = new Pos { x = foe.X, y = foe.Y };
        client.Send(new RoleMoveReq { toPos = new Pos { x = ann.X, y = ann.Y + 2000 } });
        client.Send(new EndKnockReq { soldierId = foe.Id, mgrSn = 1, pos = place, vector = new Package.Vector2 { y = 1 } });
        Server.Step(0.9);
        Assert.Equal(isTooHeavy, foe.Y != place.y);
        Server.Step(0.9);
        Assert.NotEqual(place.y, foe.Y);
    }

    [Fact]
    public void SlowOnesTakeLongerToCome()
    {
        var foes = new[] { -900, 900 }.Select(side => Summon((ann.X + side, ann.Y))).ToList();
        foes[0].Attributes[AttrType.BuffMoveSpeedMulPosAmend] = -500;
        Server.Step(2);
        var ways = foes.ConvertAll(foe => 900 - Math.Abs(foe.X - ann.X));
        Assert.InRange(ways[0] / ways[1], 0.4, 0.6);
    }

    [Fact]
    public void ABossTiresUnderBlowsAndRests()
    {
        var boss = Summon((ann.X, ann.Y + 100), kind: Boss);
        boss.Attributes[AttrType.Vp] = 1;
        Strike(client, "ann", boss);
        Assert.Equal(0, boss.Attributes[AttrType.Vp]);
        Act(boss.Id, Tired, Tired, false);
        Assert.True(boss.HasBuff(Tired));
        Server.Step(1);
        Assert.InRange(boss.Attributes[AttrType.Vp], 1000, 2500);
    }

    [Fact]
    public void ABossComesInBeforeItFights()
    {
        var (boss, other) = (Summon((ann.X, ann.Y + 900), kind: Boss), Summon((ann.X, ann.Y + 900)));
        Server.Step(4);
        Assert.Equal((true, false), (boss.Y == ann.Y + 900, other.Y == ann.Y + 900));
    }

    [Fact]
    public void TheLionComesWithARoarThatDrawsThem()
    {
        Act(ann.Id, Call, 50010, true);
        var lion = fight.Fighters.Single(static fighter => fighter.Kind == MapObjectType.ENUM.Pet);
        var foe = Summon((lion.X + 600, lion.Y));
        Summon((lion.X + 900, lion.Y), Fight.PlayerCamp);
        Act(lion.Id, Arrival, Roar, false);
        Server.Step(2);
        Assert.InRange(foe.X - lion.X, 0, 300);
    }

    [Fact]
    public void WhatAPetDoesItsOwnerHasDone()
    {
        Act(ann.Id, Call, 50010, true);
        var lion = fight.Fighters.Single(static fighter => fighter.Kind == MapObjectType.ENUM.Pet);
        var boss = Summon((lion.X + 600, lion.Y), kind: Boss);
        var slain = new List<int>();
        Server.Answers.Did += (_, deed) => slain.AddRange(deed.Kind == DeedKind.MonsterKilled ? [deed.Id] : []);
        Server.Do(() => fight.Hurt(lion, boss, boss.Hp));
        Assert.Equal((boss.HpLimit, ann.Role), (fight.Facts.Of(ann.Id).BossDamage, fight.Facts.LastToHitBoss));
        Assert.Equal([Boss], slain);
    }

    /// <summary>Or they would strike nobody until she is back. What they were about when she went has no end.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnotherClientMovesThemWhileTheFirstIsSilentOrLoads(bool loads)
    {
        var bob = Come("bob", 4);
        Server.Do(() => Server.Feature<Fights>().Join(fight, Find("bob")));
        bob.Send(new MapLoadDoneReport());
        Summon((ann.X, ann.Y + 100));
        Server.Step(9);
        using var again = loads ? WireClient.InGame(Server, "ann") : null;
        bob.ReadAll();
        Server.Step(4);
        var casts = bob.ReadAll().Where(static frame => frame.OpCode == BattleNty.OP)
            .SelectMany(static frame => ((BattleNty)frame.Decode(typeof(BattleNty))).actions)
            .Where(static action => action.actType == (int)BattleActionType.ENUM.UseSkill)
            .Select(static action => Records.RecordCodec.Decode<BattleAction_UseSkill>(action.argBuf.AsMemory(4)));
        Assert.Contains(casts, static cast => cast.isManaged);
    }

    private Fighter Summon((float X, float Y) place, int camp = Fight.MonsterCamp, int kind = Biter)
    {
        Fighter summoned = null;
        Server.Do(() => summoned = fight.Summon(kind, 4, camp, place));
        return summoned;
    }

    /// <param name="isCast">or the server has let it</param>
    private void Act(long caster, int skill, int effect, bool isCast)
    {
        var (pos, vector) = (new Pos { x = ann.X, y = ann.Y }, new Package.Vector2 { y = 1 });
        if (isCast)
        {
            client.Send(new UseSkillReq { skillId = skill, targetId = caster, pos = pos, vector = vector });
            client.Expect<UseSkillRes>();
        }
        client.Send(new AddEffectReq { casterId = caster, skillId = skill, effectId = effect, uniqueId = effect, pos = pos, vector = vector, targets = { new EffectTargetInfo { targetId = caster } } });
        client.Expect<AddEffectRes>();
    }
}
