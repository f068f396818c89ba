/*
 * Checks what happens to a role's things: giving, paying, selling, opening chests, renaming,
 * breaking up, composing and wearing. The constructor fills a few small content tables, starts a
 * server with a stepped clock and brings in ann, whose first frames are thrown away. Tests change
 * her bag inside server.Do or by client requests, then compare the bag, the money and the frames
 * she hears. Refusals are checked twice, by their status and by the fact that nothing was taken.
 * Dispose closes the client and the server, and then fails the test if the log holds an unexpected
 * complaint.
 */
using Game;
using GameData;
using Package;
using Rules;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

public sealed class BelongingsTests : IDisposable
{
    private const int Gold = 2;
    private const int Herb = 50;
    private const int Chest = 51;
    private const int Card = 52;
    /// <summary>
    /// Deliberately absent from the item table, so that a chest can hold something that doesn't
    /// exist.
    /// </summary>
    private const int Unknown = 59;
    private const int PlainSword = 401001;
    private const int BetterSword = 401002;
    private const int FinestSword = 401003;

    private readonly PracticeServer server = new(new ServerOptions
    {
        SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc),
        QuietAtMost = TimeSpan.FromDays(2),
    });
    private readonly WireClient client;

    public BelongingsTests()
    {
        // The overlay of 10 is the size of a full stack, so 25 herbs lie as 10, 10 and 5. The
        // chest names drop rule 900 and asks for level 2; it has no sale price, which is why it
        // can't be sold.
        server.Content.Fill(
            new Items { id = 1, firstType = 4 },
            new Items { id = Gold, firstType = 4, effectId = (int)Currency.Gold },
            new Items { id = Herb, tab = 1, overlay = 10, sellPrice = { new Items.SellpricePair { key = Gold, value = "7" } } },
            new Items { id = Chest, tab = 1, overlay = 10, function = 1, effectId = 900, minLv = 2 },
            new Items { id = Card, tab = 1, overlay = 10, function = 3 },
            new Items { id = PlainSword, tab = 2 },
            new Items { id = BetterSword, tab = 2 },
            new Items { id = FinestSword, tab = 2 });
        server.Content.Fill(Sword(PlainSword, level: 1), Sword(BetterSword, level: 1), Sword(FinestSword, level: 40));
        // The two values differ by 20, which is the gain in attack expected when the better sword
        // replaces the plain one.
        server.Content.Fill(new Attrs { id = PlainSword, attrs = { 201 }, values = { 5 } }, new Attrs { id = BetterSword, attrs = { 201 }, values = { 25 } });
        // One opening gives 30 gold and a draw from group 8. The third row asks for level 99 and
        // so stays out of the results.
        server.Content.Fill(
            new DiaoLuo { id = 1, ruleId = 900, dropType = 1, goodsId = Gold, minNum = 30, weigh = 1000 },
            new DiaoLuo { id = 2, ruleId = 900, dropType = 2, goodsId = 8, weigh = 1000 },
            new DiaoLuo { id = 3, ruleId = 900, dropType = 1, goodsId = Chest, minNum = 1, weigh = 1000, minLv = 99 });
        // The chest in this group is for another profession, so ann, of profession 4, draws two
        // herbs.
        server.Content.Fill(
            new Zu { groupId = 8, itemId = Chest, Num = 1, weigh = 1, profession = 7 },
            new Zu { groupId = 8, itemId = Herb, Num = 2, weigh = 1, profession = 4 });
        // New roles begin with the plain sword on, which is what Worn finds at the start of each
        // test.
        server.Content.Fill(new RoleCreate { profession = 4, equipment = { PlainSword } });
        server.Start();
        client = WireClient.InGame(server, "ann");
        // Empties what came with entering, so that later reads hold only what the test has caused.
        client.ReadAll();
    }

    /// <summary>
    /// Ann enters first and so stays at index 0 when bob joins.
    /// </summary>
    private Player Ann => server.Players[0];

    private Bag Bag => Ann.Role.Own<Bag>();

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
        // Read after both are closed, so complaints made while closing count too. Only lines about
        // the missing item 59 are let through, because one test provokes them.
        Complaints.None(server.Log.BrokenRules.Concat(server.Log.Failures).Where(line => !line.Contains($"there is no item {Unknown}")));
    }

    [Fact]
    public void TakesAWholePriceOrNothing()
    {
        server.Do(() => Ann.Give(Herb, 25));
        Assert.Equal([10, 10, 5], client.Expect<ItemUpdates>().updates[0].items.Select(item => item.baseInfo.count));
        long gold = server.Things.Count(Ann.Role, Gold);

        // The two entries for herbs are added up: 20 + 6 = 26 is more than the 25 she has, though
        // either alone could be paid. The gold stands first in this price, so taking it before
        // checking the rest would show in the counts below.
        Assert.Equal(Status.ITEM_NOT_ENOUGH_COUNT, Refused([(Gold, 10), (Herb, 20), (Herb, 6)]));
        Assert.Equal(Status.GOLD_NOT_ENOUGH, Refused([(Herb, 20), (Gold, gold + 1)]));
        Assert.Equal((gold, 25), (server.Things.Count(Ann.Role, Gold), Bag.Count(Herb)));

        server.Do(() => Ann.Pay([(Gold, 10), (Herb, 12)]));
        Assert.Equal((gold - 10, 13), (server.Things.Count(Ann.Role, Gold), Bag.Count(Herb)));
        // Twelve herbs empty one stack of ten and take two from another, so the changed stacks
        // report 0 and 8. The untouched 5 makes up the 13 that are left.
        Assert.Equal([0, 8], client.Expect<ItemUpdates>().updates[0].items.Select(item => item.baseInfo.count));
        Assert.Equal(((int)AttrType.Gold, gold - 10), Single(client.Expect<RoleAttrChangedNty>()));
    }

    /// <summary>Results show two kinds of money, whichever come first.</summary>
    [Fact]
    public void ExperienceAndGoldLeadWhatAFightHasBrought() =>
        server.Do(() => Assert.Equal([1, Gold, Herb], Ann.Give([(Herb, 1), (Gold, 1), (1, 1)]).Select(static given => given.cfgId)));

    /// <summary>What is due beside a chosen stack may be of the same kind.</summary>
    [Fact]
    public void TakesAChosenStackAndItsPriceTogetherOrNothing()
    {
        server.Do(() => Ann.Give([(Herb, 4), (Chest, 1)]));
        var (herbs, chest) = (Bag.Stacks[0], Bag.Stacks[1]);
        // Against four herbs, the first two pairs ask for five in all and the third asks for five
        // from the stack itself. The others hold a zero or negative count and are refused even
        // where the sum would fit, as with -1 + 2 = 1.
        foreach (var (chosen, due) in new[] { (1, 4), (4, 1), (5, 0), (0, 1), (-1, 2), (1, -1) })
        {
            // The chest comes first in the price, so a payment that stopped halfway would leave it
            // missing from the stacks counted below.
            Assert.Throws<Refusal>(() => Ann.Pay([(chest, 1), (herbs, chosen)], (Herb, due)));
        }
        // One stack named twice counts as 3 + 3 = 6, more than the four in it.
        Assert.Throws<Refusal>(() => Ann.Pay([(herbs, 3), (herbs, 3)]));
        Assert.Equal([4, 1], Bag.Stacks.Select(stack => stack.Count));

        // One chosen herb and three due use up all four, so the stack leaves the bag. Paying with
        // the old reference afterwards is refused.
        server.Do(() => Ann.Pay(herbs, 1, (Herb, 3)));
        Assert.Equal([chest], Bag.Stacks);
        Assert.Throws<Refusal>(() => Ann.Pay(herbs));
    }

    /// <summary>
    /// Each row is one reason to refuse: no such thing, a count of zero or less, more than she has,
    /// no sale price, or a sword that is being worn. The test then makes sure that gold, herbs and
    /// chest are as before.
    /// </summary>
    [Theory]
    [InlineData(0, 1, Status.ITEM_NOT_EXIST)]
    [InlineData(Herb, 0, Status.INVALID_PARAMS)]
    [InlineData(Herb, -1, Status.INVALID_PARAMS)]
    [InlineData(Herb, int.MaxValue, Status.ITEM_NOT_ENOUGH_COUNT)]
    [InlineData(Chest, 1, Status.DATA_NOT_CAN_RECOVERY)]
    [InlineData(PlainSword, 1, Status.EQUIP_IS_WEARING)]
    public void RefusesSalesAndChangesNothing(int item, int count, int state)
    {
        server.Do(() => Ann.Give([(Herb, 5), (Chest, 1)]));
        long gold = server.Things.Count(Ann.Role, Gold);
        // The worn sword is found through the wardrobe and other things through the bag. Item 0
        // has no stack, so an id is sent that should belong to nothing.
        long id = item == PlainSword ? Worn.equipId : Bag.Stacks.Find(stack => stack.Item == item)?.Id ?? 12345;
        client.Send(new SystemRecoveryReq { id = id, count = count });
        client.Expect<SystemRecoveryRes>(state);
        Assert.Equal((gold, 5, 1), (server.Things.Count(Ann.Role, Gold), Bag.Count(Herb), Bag.Count(Chest)));
    }

    [Fact]
    public void OpensChestsAndLeadsToTheNextLevel()
    {
        using var bob = WireClient.InGame(server, "bob");
        server.Do(() => Ann.Give(Chest, 2));
        long chest = Bag.Stacks.Single().Id;
        client.Send(new UseItemReq { id = chest, count = 2 });
        // The whole frame is decoded because the refusal must still name the item.
        Assert.Equal(Chest, ((UseItemRes)client.ExpectFrame<UseItemRes>(Status.ROLE_LEVEL_LIMIT).Decode(typeof(UseItemRes))).itemId);

        // Experience up to the limit leaves her at level 1, and a single point more raises her to
        // level 2, at which the chest can be opened.
        server.Do(() => Ann.Give(1, Levels.Limit(server.Content, 1)));
        Assert.Equal(1, Ann.Role.Level);
        server.Do(() => Ann.Give(1));
        var risen = client.Expect<RoleAfterLevelUpNty>();
        Assert.Equal((1, 2, 20), (risen.oldLv, risen.newLv, risen.newAttack - risen.oldAttack));
        // Bob is here only to show that others hear of the new level as well.
        Assert.Equal(2, bob.Expect<RoleLevelUpBcast>().newLv);

        // Clears the news of the level, as the order of all that follows is compared.
        client.ReadAll();
        client.Send(new UseItemReq { id = chest, count = 2 });
        var answers = client.ReadAll().Where(frame => frame.OpCode != AckNty.OP).ToList();
        // Changes to the bag and to the money come first, then the list of what dropped, then the
        // answer itself. The third frame is decoded below by its place in this order.
        Assert.Equal([ItemUpdates.OP, RoleAttrChangedNty.OP, DropItemsNotice.OP, UseItemRes.OP], answers.Select(frame => frame.OpCode));
        // Two chests give 2 × 30 gold and 2 × 2 herbs.
        Assert.Equal([(Gold, 60L), (Herb, 4L)],
            ((DropItemsNotice)answers[2].Decode(typeof(DropItemsNotice))).items.Select(item => (item.cfgId, item.count)));
    }

    [Fact]
    public void AChestWithSomethingUnknownInItStaysClosed()
    {
        // The gold stands before the unknown item, so the test would notice if the good part were
        // handed out before the bad part was found.
        server.Content.Fill(new DiaoLuo { ruleId = 900, dropType = 1, goodsId = Gold, minNum = 30, weigh = 1000 }, new DiaoLuo { ruleId = 900, dropType = 1, goodsId = Unknown, minNum = 1, weigh = 1000 });
        // The extra point of experience takes her to level 2, so the refusal can't come from the
        // chest's level.
        server.Do(() => Ann.Give([(Chest, 1), (1, Levels.Limit(server.Content, 1) + 1)]));
        long gold = server.Things.Count(Ann.Role, Gold);
        client.Send(new UseItemReq { id = Bag.Stacks.Single().Id, count = 1 });
        client.Expect<UseItemRes>(Status.INNER_ERROR);
        Assert.Equal((gold, 1), (server.Things.Count(Ann.Role, Gold), Bag.Count(Chest)));
        Assert.Single(server.Log.Failures);
    }

    /// <summary>The clock of this server begins on the first of May.</summary>
    [Fact]
    public void LimitedDropsEndAndBeginAnew()
    {
        // The first row drops twice a day for each person, the second once for everybody, the
        // third only on the second of May. Each row's number is also its amount, so the amounts
        // rolled tell which rows dropped.
        server.Content.Fill(
            Drop(1, new DiaoLuo { maxPersonalCount = 2, PersonalTimePeriod = 1 }),
            Drop(2, new DiaoLuo { maxGlobalCount = 1 }),
            Drop(3, new DiaoLuo { beginTime = "2030-05-02 00:00:00", endTime = "2030-05-03 00:00:00" }));
        using var bob = WireClient.InGame(server, "bob");
        Assert.Equal([1, 2], Roll("ann"));
        Assert.Equal([1], Roll("ann"));
        Assert.Equal([], Roll("ann"));
        // Bob has his own two drops of the first row, but ann has already used up the second.
        Assert.Equal([1], Roll("bob"));
        client.ReadAll();
        client.ReadAll(); // the server has heard what the first acknowledged
        bob.ReadAll();
        server.Skip(TimeSpan.FromDays(1));
        // On the next day the first row is free again and the third has begun, while the second
        // stays used up.
        Assert.Equal([1, 3], Roll("ann"));

        // Fills the columns that the three rows share and leaves the given limits alone. The count
        // serves as both id and amount.
        static DiaoLuo Drop(int count, DiaoLuo row)
        {
            (row.id, row.ruleId, row.dropType, row.goodsId, row.minNum, row.weigh) = (count, 901, 1, Gold, count, 1000);
            return row;
        }

        // Rolls inside server.Do and collects into a list made outside, so the amounts can be
        // compared after the call.
        IEnumerable<long> Roll(string name)
        {
            List<long> counts = [];
            server.Do(() => counts.AddRange(server.Drops.Roll(server.World.Find(name)!, 901).Select(drop => drop.Count)));
            return counts;
        }
    }

    [Fact]
    public void ACardGivesTheRoleAnotherName()
    {
        // Must be in the game so that his name is taken.
        using var bob = WireClient.InGame(server, "bob");
        Rename("Lin", Status.ITEM_NOT_ENOUGH_COUNT);
        server.Do(() => Ann.Give(Card));
        Rename("bob", Status.ROLE_NAME_HAS_EXIST);
        Rename(" ", Status.ILLEGALITY_NAME);
        // Neither the taken name nor the blank one may cost the card.
        Assert.Equal(1, Bag.Count(Card));
        Rename("Lin", Status.SUCCESS);
        Assert.Equal(("Lin", 0), (Ann.Role.Name, Bag.Count(Card)));

        void Rename(string name, int state)
        {
            client.Send(new RoleReNameReq { newName = name });
            client.Expect<RoleReNameRes>(state);
        }
    }

    [Fact]
    public void BreaksUpAndMakesNothingThatItMustNot()
    {
        // Four herbs make one chest, so her seven are enough for one but not for two.
        server.Content.Fill(new ShengXingCaiLiaoHeCheng { starId = Chest, needId = Herb, composeAmount = 4 });
        long spare = 0;
        server.Do(() => spare = Ann.Give([(PlainSword, 1), (Herb, 7)])[0].uId);
        // The spare sword comes first in the request, yet it must survive because the worn one
        // beside it is refused.
        client.Send(new DecomposeEquipReq { decomposeEquipInfos = { new DecomposeEquipInfo { position = 1, equipIds = { spare, Worn.equipId } } } });
        client.Expect<DecomposeEquipRes>(Status.EQUIP_IS_WEARING);
        Compose(Chest, 5, Status.INVALID_PARAMS);
        Compose(Herb, 1, Status.INVALID_PARAMS);
        Assert.Equal((1, 7), (Bag.Count(PlainSword), Bag.Count(Herb)));

        // The same id is sent twice, but the sword is broken up and reported once.
        client.Send(new DecomposeEquipReq { decomposeEquipInfos = { new DecomposeEquipInfo { position = 1, equipIds = { spare, spare } } } });
        Assert.Equal([spare], client.Expect<DecomposeEquipRes>().decomposeEquipIds);
        // Leaves 7 - 4 = 3 herbs, one too few for the second attempt.
        Compose(Chest, -1, Status.SUCCESS);
        Compose(Chest, -1, Status.ITEM_NOT_ENOUGH_COUNT);
        Assert.Equal((0, 3, 1), (Bag.Count(PlainSword), Bag.Count(Herb), Bag.Count(Chest)));
    }

    [Fact]
    public void WearsABetterSword()
    {
        using var bob = WireClient.InGame(server, "bob");
        long better = 0, finest = 0;
        // Both ids are kept, since the requests below name a piece by its own id and not by its
        // kind.
        server.Do(() => (better, finest) = (Ann.Give(BetterSword)[0].uId, Ann.Give(FinestSword)[0].uId));
        Assert.Equal([BetterSword, FinestSword], client.Expect<AcquireNewEquipNty>().equips.Select(piece => piece.cfgId));
        client.Send(new PutOnEquipmentReq { position = 1, equipId = finest });
        client.Expect<PutOnEquipmentRes>(Status.NOT_MATCH_EQUIP_LV);
        client.Send(new PutOnEquipmentReq { position = 1, equipId = 99999 });
        client.Expect<PutOnEquipmentRes>(Status.EQUIP_NOT_EXIST);

        long old = Worn.equipId;
        int attack = server.Growth.Fighter(Ann.Role).publicBaseInfo.Atk;
        client.Send(new PutOnEquipmentReq { position = 1, equipId = better });
        client.Expect<PutOnEquipmentRes>();
        Assert.Equal(attack + 20, server.Growth.Fighter(Ann.Role).publicBaseInfo.Atk);
        // The better sword has left the bag, and the old one has come off into it behind the
        // finest.
        Assert.Equal([finest, old], Bag.Stacks.Select(stack => stack.Id));
        client.ReadAll();
        // Given and taken away within one call, so the client should hear neither that the sword
        // came nor that it went.
        server.Do(() => Ann.Pay(Bag.Find(Ann.Give(PlainSword)[0].uId)));
        Assert.DoesNotContain(client.ReadAll(), frame => frame.OpCode is AcquireNewEquipNty.OP or DeleteEquipInfoNty.OP); // it has never seen that sword
        Assert.Equal([BetterSword], bob.Expect<MapObjDecorationChangedNty>().decorations.equipIds.Where(id => id > 0));

        using var again = WireClient.InGame(server, "ann");
        Assert.Equal([BetterSword], server.Records.Look(server.World.Find("ann")).equipIds.Where(id => id > 0));
    }

    private void Compose(int item, int method, int state)
    {
        client.Send(new DataCompositeReq { cfgId = item, method = method, tType = DataCompositeReq.OpType.RisingStar });
        client.Expect<DataCompositeRes>(state);
    }

    /// <summary>
    /// Single throws unless exactly one piece is worn, so it also proves that changing swords
    /// leaves just one on.
    /// </summary>
    private EquipSimpleInfo Worn => Ann.Role.Own<Wardrobe>().Worn.Single();

    /// <summary>
    /// The base value repeats the id, under which the Attrs rows for the plain and the better sword
    /// are stored. The last digit gives the quality: 401002 has 2.
    /// </summary>
    private static zZhuangBeiPeiZhiBiao Sword(int id, int level) =>
        new() { id = id, position = 1, occupation = 4, level = level, attrBaseValue = id, quality = id % 10 };

    /// <summary>
    /// Throws if the notice holds more than one attribute, so a match also shows that nothing but
    /// that one was reported.
    /// </summary>
    private static (int, long) Single(RoleAttrChangedNty change) => (change.attrs.Single().attrType, change.attrs.Single().attrValue);

    /// <summary>
    /// Fails when the price is accepted; otherwise it hands back the status that the refusal
    /// carries.
    /// </summary>
    private int Refused(List<(int, long)> price) => Assert.Throws<Refusal>(() => server.Things.Pay(Ann.Role, price)).State;
}
