using Game;
using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>How mounts come, carry, grow and hand on what they have become.</summary>
public sealed class MountTests : ServerTest
{
    private const int Camel = 1;
    private const int Hare = 2;
    private const int Rope = 50; // brings the camel, the next one the hare
    private const int Grass = 60;
    private const int Shoe = 61;
    private const int Spur = 62;
    private const int Page = 63;
    private const int Book = 70; // and the next one, of the same family
    private const int CoinOfTheDay = 39006; // for a task of the day
    private const int Level = 10;

    private readonly WireClient ann;

    public MountTests()
    {
        Server.Content.Fill(
            new Items { id = Rope, tab = 1, firstType = 11, function = 1, effectId = Camel, overlay = 9 },
            new Items { id = Rope + 1, tab = 1, firstType = 11, function = 1, effectId = Hare, overlay = 9 },
            new Items { id = Grass, tab = 1, overlay = 999 },
            new Items { id = Shoe, tab = 1, overlay = 999 },
            new Items { id = Spur, tab = 1, overlay = 999 },
            new Items { id = Page, tab = 1, overlay = 999 },
            new Items { id = Book, tab = 6, overlay = 1 },
            new Items { id = Book + 1, tab = 6, overlay = 1 },
            new Items { id = CoinOfTheDay, tab = 1, overlay = 999 });
        Server.Content.Fill(new ZuoQiJiNeng { id = Book, style = 1, effect = 3, qualitylv = { 11, 12 } }, new ZuoQiJiNeng { id = Book + 1, style = 1, effect = 3, qualitylv = { 11, 12 } });
        Server.Content.Fill(new JiNengPinZhiHeDengJi { qualitylv = 11, lv = 1, up = 4, down = 2 }, new JiNengPinZhiHeDengJi { qualitylv = 12, lv = 2, down = 5 });
        Server.Content.Fill(new ConsumeEffect { id = Camel, value = Camel }, new ConsumeEffect { id = Hare, value = Hare });
        Server.Content.Fill(Kinds(Camel).Concat(Kinds(Hare)).ToArray());
        Server.Content.Fill(
            new Attrs { id = 1, attrs = { (int)AttrType.Atk, (int)AttrType.MoveSpeed }, values = { 5, 600 } },
            new Attrs { id = 2, attrs = { (int)AttrType.Atk, (int)AttrType.HpLmt }, values = { 1, 3 } },
            new Attrs { id = 3, attrs = { (int)AttrType.Atk }, values = { 7 } });
        Server.Content.Fill([.. Enumerable.Range(1, 20).Select(static level => new ZuoQiDengJi { lv = level, exp = 100 })]);
        Server.Content.Fill(
            Setting("lvup", Grass), Setting("qualityup", Shoe), Setting("atkmaterial", Spur), Setting("lvlimit", 8), Setting("atk", 2), Setting("hp", 5), Setting("expup", 50),
            Setting("skill", Page), Setting("locktwo", 2));
        Server.Content.Fill(new TouXiangKuangYanSe { iconWord = 1, num = 2, drop = { 7 } });
        Server.Content.Fill(new DiaoLuo { id = 1, ruleId = 7, dropType = 1, goodsId = Shoe, minNum = 9, maxNum = 9, weigh = 1000 });
        Server.Content.Fill(new SystemOpen { id = SystemID.ActivityTossDiscount, level = 99 }); // its coin is no thing here
        Server.Content.Fill(new RoleCreate { profession = 4 });
        ann = Come("ann", Level);
    }

    private Player Ann => Server.Players[0];

    private OwnedMounts Mounts => Ann.Role.Own<OwnedMounts>();

    [Fact]
    public void WhoeverIsThereOrComesLaterSeesTheRider()
    {
        using var bob = WireClient.InGame(Server, "bob");
        Assert.Equal(Camel, Use(Rope).mountInfo.mountId);
        Ask<ChangeMountRes>(new ChangeMountReq { mountId = Camel });
        Assert.Equal([Model(Camel)], bob.Expect<MapObjDecorationChangedNty>().decorations.mapParams);
        bob.Send(new EnterMainCityReq { cityId = Towns.First });
        Assert.Contains(bob.Expect<SwitchMapRes>().otherObjs, other => other.id == Ann.Role.Id && other.decorations.mapParams.Contains(Model(Camel)));
        Assert.Equal(0, Ask<ChangeMountRes>(new ChangeMountReq { mountId = Camel }).mountId);
        Assert.Empty(bob.Expect<MapObjDecorationChangedNty>().decorations.mapParams);
    }

    [Fact]
    public void OnlyTheActiveOneMakesItsOwnerStronger()
    {
        long attack = Server.Growth.Of(Ann.Role)[AttrType.Atk], speed = Server.Growth.Of(Ann.Role)[AttrType.MoveSpeed];
        Use(Rope);
        Use(Rope + 1);
        Server.Do(() => Mounts.Of(Camel)!.Level = 4);
        Assert.Equal((attack + 9, speed), (Server.Growth.Of(Ann.Role)[AttrType.Atk], Server.Growth.Of(Ann.Role)[AttrType.MoveSpeed]));
        Ask<ActivationRes>(new ActivationReq { mountId = Hare });
        Assert.Equal(attack + 6, Server.Growth.Of(Ann.Role)[AttrType.Atk]);
        Refuse<ActivationRes>(new ActivationReq { mountId = 3 }, Status.MOUNT_NOT_EXIT);
    }

    [Fact]
    public void ASecondOneOfAKindBecomesWhatItIsWorth()
    {
        Use(Rope);
        Assert.Null(Use(Rope).mountInfo);
        Assert.Equal((1, 9), (Mounts.All.Count, Server.Things.Count(Ann.Role, Shoe)));
    }

    [Fact]
    public void ItEatsUntilItIsAsFarAsItsOwnerAndNoMore()
    {
        Use(Rope);
        Server.Do(() => Ann.Give(Grass, 30));
        var one = new MountLevelUpReq { mountId = Camel, itemId = Grass };
        Assert.Equal((2, 28), (Ask<MountLevelUpRes>(one).mountInfo.lv, Server.Things.Count(Ann.Role, Grass)));
        one.useUp = true;
        Assert.Equal((Level, 12), (Ask<MountLevelUpRes>(one).mountInfo.lv, Server.Things.Count(Ann.Role, Grass)));
        Refuse<MountLevelUpRes>(one, Status.MOUNT_LV_CAN_NOT_HIGHER_THAN_ROLE);
    }

    [Fact]
    public void BreakingEndsAtWhatTheGradeAllows()
    {
        Use(Rope);
        Server.Do(() => Ann.Give(Spur, 10));
        var ask = new BreakReq { mountId = Camel, itemId = Spur, breakTimes = 10 };
        Refuse<BreakRes>(ask, Status.MOUNT_NOT_REACH_BREAK_CONDITION);
        Server.Do(() => Mounts.Of(Camel)!.Level = 8);
        Assert.Equal((3, 8), (Ask<BreakRes>(ask).mountInfo.atk, Server.Things.Count(Ann.Role, Spur)));
        Refuse<BreakRes>(ask, Status.MOUNT_ALREADY_MAX_ATK);
    }

    [Fact]
    public void AnHeirTakesFourFifthsAndTheRestComesBackAsThings()
    {
        Use(Rope);
        Use(Rope + 1);
        Server.Do(() => Ann.Give(Shoe, 4));
        Assert.Equal(2, Ask<AdvanceRes>(new AdvanceReq { mountId = Camel, itemId = Shoe }).mountInfo.star);
        Server.Do(() => (Mounts.Of(Camel)!.Level, Mounts.Of(Camel)!.Exp, Mounts.Of(Camel)!.Attack, Mounts.Of(Hare)!.Level) = (9, 50, 8, Level - 1));
        Refuse<InheritRes>(new InheritReq { leftId = Camel, rightId = Camel }, Status.INVALID_PARAMS);

        var answer = Ask<InheritRes>(new InheritReq { leftId = Hare, rightId = Camel });
        Assert.Equal((1, Level, 99L), (answer.lMountInfo.star, answer.lMountInfo.lv, answer.lMountInfo.exp)); // three of four shoes are too few for a grade
        Assert.Equal((1, 1), (answer.rMountInfo.star, answer.rMountInfo.lv));
        Assert.Equal(3, answer.lMountInfo.atk); // of six: its grade allows no more
        Assert.Equal((3, 9, 1), (Server.Things.Count(Ann.Role, Shoe), Server.Things.Count(Ann.Role, Grass), Server.Things.Count(Ann.Role, Spur)));
    }

    [Fact]
    public void WhatTheActiveMountReadsMakesItsOwnerStronger()
    {
        Use(Rope);
        Server.Do(() => Ann.Give([(Book, 1), (Book + 1, 1), (Page, 4)]));
        long first = ann.Expect<GainMountSKillNty>().mountSkill.uuid, second = ann.Expect<GainMountSKillNty>().mountSkill.uuid;
        long attack = Server.Growth.Of(Ann.Role)[AttrType.Atk];
        Refuse<LoadSkillRes>(Learn(first, 1), Status.MOUNT_SKILL_SLOT_NOT_UNLOCK);
        Assert.Equal(first, Assert.Single(Ask<LoadSkillRes>(Learn(first, 0)).mountOwnSkill.skillSlot).uuid);
        Assert.Equal(attack + 7, Server.Growth.Of(Ann.Role)[AttrType.Atk]);

        Assert.Equal(2, Ask<LevelUpSkillRes>(new LevelUpSkillReq { skillUuid = first }).mountSkill.lv);
        Assert.Equal((attack + 14, 0), (Server.Growth.Of(Ann.Role)[AttrType.Atk], Server.Things.Count(Ann.Role, Page)));
        Refuse<LevelUpSkillRes>(new LevelUpSkillReq { skillUuid = first }, Status.MOUNT_SKILL_LV_ALREADY_MAX);

        Server.Do(() => Mounts.Of(Camel)!.Grade = 2);
        Refuse<LoadSkillRes>(Learn(second, 1), Status.MOUNT_SKILL_ALREADY_SAME_TYPE);
        var both = new DecomposeSkillReq { skillUuids = { first, second } };
        Refuse<DecomposeSkillRes>(both, Status.MOUNT_SKILL_ALREADY_LEARN_CAN_NOT_DECOMPOSE);
        Assert.Empty(Ask<LoadSkillRes>(new LoadSkillReq { mountId = Camel, skillUuid = first, loadPos = 0 }).mountOwnSkill.skillSlot);
        Assert.Equal([(Page, 7L)], Ask<DecomposeSkillRes>(both).items.Select(static item => (item.typeId, item.count)));
        Assert.Equal(attack, Server.Growth.Of(Ann.Role)[AttrType.Atk]);
    }

    [Fact]
    public void TheSoulEatsBreaksThroughAndLendsWhatMountsHave()
    {
        Server.Content.Fill(new MountSoulItemInfo { itemId = Grass, experience = 10 });
        Server.Content.Fill(Enumerable.Range(1, 3).Select(static level => new MountSoulLv { lv = level, experience = 25, attrType = { (int)AttrType.Atk }, attrValue = { level } }).ToArray());
        Server.Content.Fill(new MountSoulAdvanced { slot = 1, addition = 100 }, new MountSoulAdvanced { advanced = 1, needLv = 2, itemId = Spur, itemNum = 1, slot = 2, addition = 200 });
        Use(Rope);
        Server.Do(() => Ann.Give([(Grass, 9), (Spur, 1)]));
        long attack = Server.Growth.Of(Ann.Role)[AttrType.Atk];

        Refuse<MountSoulAdvancedRes>(new MountSoulAdvancedReq(), Status.MOUNT_SOUL_LV_ERROR);
        Refuse<MountSwallowSoulRes>(new MountSwallowSoulReq { itemId = Shoe, itemNum = 1 }, Status.MOUNT_SOUL_ITEM_ERROR);
        var fed = Ask<MountSwallowSoulRes>(new MountSwallowSoulReq { itemId = Grass, itemNum = 9 });
        Assert.Equal((2, 5, 6), (fed.lv, fed.curExperience, Server.Things.Count(Ann.Role, Grass)));
        Refuse<MountSwallowSoulRes>(new MountSwallowSoulReq { itemId = Grass, itemNum = 1 }, Status.MOUNT_SOUL_EXPERIENCE_FULL);

        Refuse<AddMountSoulRes>(new AddMountSoulReq { soulMountId = Camel, slot = 2 }, Status.MOUNT_SOUL_SLOT_ERROR);
        Assert.Equal(6, Ask<AddMountSoulRes>(new AddMountSoulReq { soulMountId = Camel, slot = 1 }).slotAttr.atk); // all of it
        var broken = Ask<MountSoulAdvancedRes>(new MountSoulAdvancedReq());
        Assert.Equal((2, 3, 12), (broken.slotNum, broken.advancedLv, Assert.Single(broken.slotAttr).atk));
        Refuse<AddMountSoulRes>(new AddMountSoulReq { soulMountId = Camel, slot = 2 }, Status.MOUNT_SOUL_HAS_USED);
        Assert.Equal(attack - 1 + 2 + 12, Server.Growth.Of(Ann.Role)[AttrType.Atk]); // its first level gave one
    }

    private static LoadSkillReq Learn(long book, int place) => new() { mountId = Camel, skillUuid = book, loadPos = place, optType = true };

    private void Refuse<T>(object ask, int reason) where T : class
    {
        ann.Send(ask);
        ann.ExpectFrame<T>(reason);
    }

    private static int Model(int kind) => 100 + kind;

    private static IEnumerable<ZuoQiDengJie> Kinds(int kind) => Enumerable.Range(1, 3).Select(grade => new ZuoQiDengJie
    {
        id = kind * 10 + grade,
        type = kind,
        quality = grade,
        qualityid = 1,
        growid = 2,
        model = Model(kind),
        num = grade < 3 ? 4 : 0,
        limits = { 3, 10 },
        iconWord = 1,
    });

    private static ZuoQiJiChuPeiZhi Setting(string name, int value) => new() { key = name, value = { $"{value}" } };

    private GetMountNty Use(int item)
    {
        Server.Do(() => Ann.Give(item));
        ann.Send(new UseItemReq { id = Ann.Role.Own<Bag>().Stacks.Find(stack => stack.Item == item)!.Id, count = 1 });
        var come = ann.Expect<GetMountNty>();
        ann.Expect<UseItemRes>();
        return come;
    }

    private T Ask<T>(object ask) where T : class
    {
        ann.Send(ask);
        return ann.Expect<T>();
    }
}
