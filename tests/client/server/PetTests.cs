using Game;
using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>What the server makes of its players' care for pets.</summary>
public sealed class PetTests : ServerTest
{
    private const int Fox = 1;
    private const int Bear = 2;
    private const int Lion = 3;
    private const int Fish = 60;
    private const int Shard = 61;
    private const int Level = 3;
    private const int Eager = 1;

    private readonly WireClient client;

    public PetTests()
    {
        Server.Content.Fill(new Items { id = Fish, tab = 1, overlay = 99, effectId = Fish }, new Items { id = Shard, tab = 1, overlay = 99 });
        Server.Content.Fill(new RoleCreate { profession = 4 });
        Server.Content.Fill(new SystemOpen { id = SystemID.ActivityTossDiscount, level = 99 }); // its coin is no thing here
        Server.Content.Fill(new ConsumeEffect { id = Fish, value = 15 });
        Server.Content.Fill(new CChongWuSheZhi { field = "upgradeCost", time = $"{Fish}" });
        Server.Content.Fill([.. Enumerable.Range(1, 5).Select(static level => new GenericAttribute { lv = level, petExp = 10 })]);
        Server.Content.Fill(
            new Pet { id = Fox, fightRoleLv = 1, fragmentId = Shard, needFragment = { 0, 3 }, talent = { Eager }, talentStart = { 2 } },
            new Pet { id = Bear, fragmentId = Shard, needFragment = { 5, 3 } },
            new Pet { id = Lion, fightRoleLv = Level + 1, fragmentId = Shard, needFragment = { 0, 3 } });
        Server.Content.Fill(Setting("daily", 2), Setting("base", 40), Setting("limit", 100), Setting("resettingLv", 2), Setting("resettingCost", 0));
        Server.Content.Fill(
            new ChongWuRenWuPinZhi { id = 1, time = 600, weight = 1, petquality = 1 },
            new ChongWuRenWuPinZhi { id = 2, time = 600, weight = 1, petquality = 1 });
        client = Come("ann", Level);
    }

    private Player Ann => Server.Players[0];

    private OwnedPets Pets => Ann.Role.Own<OwnedPets>();

    [Fact]
    public void APetEatsUntilItIsAsFarAsItsOwner()
    {
        Server.Do(() => Ann.Give(Fish, 10));
        var ask = new PetLevelUpReq { petUUId = Pets.Of(Fox).Id, itemId = Fish, levelTimes = 10 };
        var pet = Ask<PetLevelUpRes>(ask).petInfo;
        Assert.Equal((Level, 10L, 8L), (pet.lv, pet.exp, Server.Things.Count(Ann.Role, Fish)));
        Ask<PetLevelUpRes>(ask, Status.PET_LV_CAN_NOT_UPPER_PLAYER_LV);
        Ask<PetLevelUpRes>(new PetLevelUpReq { petUUId = ask.petUUId, itemId = Shard }, Status.INVALID_PARAMS);
    }

    /// <summary>As the client has it in the fights that it runs.</summary>
    [Fact]
    public void AFightBeginsWithThePointsOfAllPetsAlsoOfThoseAtHome()
    {
        Server.Content.Fill(new ChongWuTianFu { id = Eager, effect = PetManager.ID2BeginActPoint, parameter = { 10 } });
        Pets.Members(Pets.Group).Clear();
        Assert.Equal(0, Points());
        Pets.Of(Fox).Star = 2;
        Assert.Equal(10, Points());

        int Points() => Server.Growth.Fighter(Ann.Role).battleBaseAttr.ActPoint;
    }

    [Fact]
    public void APetAsFarAsItsOwnerHasRoomForOneMore()
    {
        Server.Do(() => Ann.Give(Fish, 2));
        var fox = Pets.Of(Fox);
        fox.Level = Level;
        var ask = new PetLevelUpReq { petUUId = fox.Id, itemId = Fish, levelTimes = 1 };
        Assert.Equal((Level, 15L), (Ask<PetLevelUpRes>(ask).petInfo.lv, fox.Exp));
        Ask<PetLevelUpRes>(ask, Status.PET_LV_CAN_NOT_UPPER_PLAYER_LV);
    }

    [Fact]
    public void AFullPetGrowsWithItsOwner()
    {
        var fox = Pets.Of(Fox);
        (fox.Level, fox.Exp) = (Level, 15);
        Server.Do(() =>
        {
            Ann.Role.Level++;
            Ann.Did(DeedKind.LevelReached, Level, Ann.Role.Level);
        });
        Assert.Equal((Level + 1, 5L), client.Expect<PetInfos>().info.Select(static pet => (pet.lv, pet.exp)).Last());
    }

    [Fact]
    public void WhoBeginsAnewGetsItsFoodBackAndForgetsNothing()
    {
        const int Learned = 7;
        var fox = Pets.Of(Fox);
        (fox.Level, fox.Exp, fox.Talents[Learned]) = (Level, 10, Level);
        Assert.Equal([(Fish, 2L)], Ask<ResetPetLvRes>(new ResetPetLvReq { petUUId = fox.Id }).items.Select(static item => (item.cfgId, item.count)));
        Assert.Equal((1, 0, Level), (fox.Level, fox.Exp, fox.Talents[Learned]));
    }

    [Fact]
    public void FragmentsCallAPetOnceAndRaiseItsStars()
    {
        Server.Do(() => Ann.Give(Shard, 4));
        var call = new ComposePetReq { toPetId = Bear };
        Ask<ComposePetRes>(call, Status.HAS_NOT_ENOUGH_PET_FRAGMENT);
        Server.Do(() => Ann.Give(Shard, 10));
        client.Send(call);
        Assert.Equal(2, client.Expect<AchievementItemChangedNty>().achievementItemInfos.Single().completeProgress.Single());
        var bear = client.Expect<ComposePetRes>().petInfo;
        Ask<ComposePetRes>(call, Status.PET_EXIST);
        var rise = new PetUpStarReq { petUUId = bear.id };
        Assert.Equal(2, Ask<PetUpStarRes>(rise).petInfo.star);
        Ask<PetUpStarRes>(rise, Status.HAS_REACH_MAX_STAR);
        Assert.Equal(6, Server.Things.Count(Ann.Role, Shard));
        Ask<ComposePetRes>(new ComposePetReq { toPetId = Lion }, Status.ROLE_LEVEL_LIMIT);
    }

    [Fact]
    public void APetFightsForWhoIsFarEnough()
    {
        OwnedPet lion = null;
        Server.Do(() => lion = Server.Feature<Pets>().Add(Ann.Role, Lion, 1));
        Assert.DoesNotContain(lion.Id, Pets.Members(1));
        var ask = new SetFormationReq
        {
            formation = new PetFormation { formationId = 2, petFormationArr = new Int64ArrayMsg { Int64Array = { new Int64IndexValue { value = lion.Id } } } },
        };
        Ask<SetFormationRes>(ask, Status.ROLE_LEVEL_LIMIT);
        Server.Do(() => Ann.Role.Level++);
        Ask<SetFormationRes>(ask);
    }

    [Fact]
    public void AnErrandTakesItsTimeAndPaysOnce()
    {
        var offered = Ann.Role.Own<Errands>().All.ConvertAll(static errand => errand.Id);
        Assert.Equal(2, offered.Count);
        Ask<PickUpPetTaskRes>(Sending(offered[0], Bear), Status.PET_ID_NOT_EXIST);
        Ask<PickUpPetTaskRes>(Sending(offered[0], Fox));
        Ask<PickUpPetTaskRes>(Sending(offered[1], Fox), Status.PET_HAD_USING);

        var claim = new GetPetTaskRewardReq { idx = offered[0] };
        Server.Step(599);
        Ask<GetPetTaskRewardRes>(claim, Status.PET_TASK_REWARD_NONE);
        Server.Step(2);
        Assert.Equal(offered[0], client.Expect<AchievePetTaskNty>().task.idx);
        Ask<GetPetTaskRewardRes>(claim);
        Ask<GetPetTaskRewardRes>(claim, Status.NOT_PET_TASK);
        Ask<PickUpPetTaskRes>(Sending(offered[1], Fox));
    }

    [Fact]
    public void ABondHelpsItsOwnerAndIsToldOnce()
    {
        Server.Content.Fill(new Items { id = Fish, firstType = 6, function = 1, tab = 1, overlay = 99, effectId = Fox }, new Items { id = Shard, tab = 1, overlay = 99, effectId = Bear });
        Server.Content.Fill(new ConsumeEffect { id = Fox, value = Fox }, new ConsumeEffect { id = Bear, value = Bear });
        Server.Content.Fill(new AYoke { index = 1, lv = 1, id = { Fish, Shard }, fristType = { 2, 2 }, SecondType = { 1, 1 }, value = { 1, 1 }, attrType = { (int)AttrType.Atk }, attrValue = { 50 } });
        var before = Server.Growth.InTown(Ann.Role)[AttrType.Atk];
        Server.Do(() => Ann.Give(Shard, 8));
        client.Send(new ComposePetReq { toPetId = Bear });
        Assert.Equal(1, Assert.Single(client.Expect<PushYokeUpLv>().curYokeList).lv);
        Assert.Equal(before + 50, Server.Growth.InTown(Ann.Role)[AttrType.Atk]);
        client.Send(new PetUpStarReq { petUUId = Pets.Of(Bear).Id });
        Assert.DoesNotContain(client.ReadAll(), static frame => frame.OpCode == PushYokeUpLv.OP);
    }

    /// <summary>Once, pets had no levels of their own.</summary>
    [Fact]
    public void PetsOfOldWorldsAreAsFarAsTheirRoles()
    {
        Pets.Of(Fox).Level = 0;
        client.Leave();
        using var again = WireClient.InGame(Server, "ann");
        Assert.Equal(Level, Pets.Of(Fox).Level);
    }

    private static ChongWuRenWuPeiZhi Setting(string name, int value) => new() { key = name, value = { value.ToString() } };

    private static PickUpPetTaskReq Sending(long errand, int pet) => new() { idx = errand, pets = { pet } };

    private T Ask<T>(object request, int state = Status.SUCCESS)
    {
        client.Send(request);
        return client.Expect<T>(state);
    }
}
