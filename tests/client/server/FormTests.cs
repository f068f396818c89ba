using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>Players become their pets in fights that the server decides, and are themselves again whatever ends it.</summary>
public sealed class FormTests : ServerTest
{
    private const int Empty = 1;
    private const int Call = 50011;
    private const int Ritual = 50012;
    private const string Form = "51201 51211";

    private readonly WireClient client;
    private readonly Fighter ann;
    private readonly string own;
    private readonly long speed;
    private Fight fight;
    private long effects;

    public FormTests()
        : base(people: 1)
    {
        Server.Content.Fill([.. Server.Content.All<FuBenJiChuPeiZhi>(), new FuBenJiChuPeiZhi { id = Empty, scene = 10198, pointId = 1, failJudge = 1, actionPoint = 100 }]);
        client = Come("ann", 4);
        var player = Server.Players[0];
        Server.Do(() =>
        {
            Server.Feature<Pets>().Add(player.Role, 5001, 1);
            Server.Feature<Pets>().Add(player.Role, 5002, 1);
        });
        Server.Do(() => fight = Server.Feature<Fights>().Begin(new FightPlan(Empty) { IsOpen = true, Ended = static (_, _) => { } }, [player]));
        client.Expect<SwitchMapRes>();
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        Server.Step(1);
        ann = fight.Find(player.Role.Id);
        own = Skills();
        speed = ann.Attributes[AttrType.MoveSpeed];
        Cast(Call, 50010);
        Cast(Ritual, 50002);
    }

    [Fact]
    public void TheTimeRunsOut()
    {
        Assert.Equal((Form, false), (Skills(), speed == ann.Attributes[AttrType.MoveSpeed]));
        Assert.DoesNotContain(fight.Fighters, static fighter => fighter.Kind == MapObjectType.ENUM.Pet);
        Server.Step(7);
        Assert.Equal(Form, Skills());
        Server.Step(2);
        AssertIsHerself();
    }

    [Fact]
    public void ASlowClientStillCastsWhatSheCouldBefore()
    {
        client.Send(new UseSkillReq { skillId = int.Parse(own.Split(' ')[0]), pos = new Pos(), vector = new Package.Vector2() });
        client.Expect<UseSkillRes>();
    }

    /// <summary>Its cool-down is 28 seconds.</summary>
    [Fact]
    public void OneSkillMaySeemEarlyNotEachOfThem()
    {
        Server.Step(26);
        Call(Game.Status.SUCCESS);
        Server.Step(26);
        Call(Game.Status.SKILL_IN_CD);

        void Call(int state)
        {
            client.Send(new UseSkillReq { skillId = FormTests.Call, pos = new Pos(), vector = new Package.Vector2() });
            client.Expect<UseSkillRes>(state);
        }
    }

    /// <summary>One form in 45 seconds, whichever pet it is.</summary>
    [Fact]
    public void AnotherPetsFormHasToWait()
    {
        Server.Step(10);
        Cast(50021, 50010);
        client.Send(new UseSkillReq { skillId = 50022, pos = new Pos(), vector = new Package.Vector2() });
        client.Expect<UseSkillRes>(Game.Status.SKILL_IN_CD);
    }

    /// <summary>The statistics count all that she does as the pet's.</summary>
    [Fact]
    public void HerBlowsAreThePets()
    {
        Fighter foe = null;
        Server.Do(() => foe = fight.Summon(31001, 1, Fight.MonsterCamp, (ann.X, ann.Y + 100)));
        for (var i = 0; i < 5 && foe.Hp == foe.HpLimit; i++) // she can miss
        {
            Cast(51201, 51201, foe);
        }
        Assert.Equal(5001, Assert.Single(fight.Facts.Fighters.Single(settled => settled.soldierId == ann.Id).dmgTreatRcds.actives).fitPetTypeId);
    }

    [Fact]
    public void SheFalls()
    {
        Server.Do(() => fight.Hurt(ann, ann, ann.HpLimit * 2));
        AssertIsHerself();
    }

    /// <summary>The dead don't come back, so nobody pays for a call. Her other skills stay.</summary>
    [Fact]
    public void ACalledPetFalls()
    {
        Server.Step(10);
        Cast(50021, 50010);
        Server.Do(() => fight.Hurt(ann, fight.Fighters.Single(static fighter => fighter.Kind == MapObjectType.ENUM.Pet), int.MaxValue));
        Assert.Equal(own.Replace(" 50021", ""), Skills());
    }

    [Fact]
    public void TheFightEnds()
    {
        Server.Do(() => fight.End(true));
        AssertIsHerself();
    }

    [Fact]
    public void HerClientDies()
    {
        client.Dispose();
        using var again = WireClient.InGame(Server, "ann");
        Assert.Equal(own, string.Join(" ", again.Expect<SwitchMapRes>().selfObj.battleInfo.skills.Select(static skill => skill.skillId)));
        AssertIsHerself();
    }

    private void AssertIsHerself() => Assert.Equal((own, speed), (Skills(), ann.Attributes[AttrType.MoveSpeed]));

    private string Skills() => string.Join(" ", ann.Info.battleInfo.skills.Select(static skill => skill.skillId));

    private void Cast(int skill, int effect, Fighter target = null)
    {
        var (pos, vector) = (new Pos { x = ann.X, y = ann.Y }, new Package.Vector2 { y = 1 });
        client.Send(new UseSkillReq { skillId = skill, targetId = (target ?? ann).Id, pos = pos, vector = vector });
        client.Expect<UseSkillRes>();
        var struck = target == null ? new List<EffectTargetInfo>() : [new EffectTargetInfo { targetId = target.Id }];
        client.Send(new AddEffectReq { casterId = ann.Id, skillId = skill, effectId = effect, uniqueId = ++effects, pos = pos, vector = vector, targets = { struck } });
        client.Expect<AddEffectRes>();
    }
}
