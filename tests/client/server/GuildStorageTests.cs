/*
 * Checks the storage of a guild: members donate equipment for points, spend points on what is
 * there, and the chairman can break pieces up into fund. The constructor puts ann and ben into one
 * guild, with ann as its founder. GivePiece makes a piece for ann, Donate passes it on to the
 * storage, and Take asks for goods and compares the state of the answer. Points are set directly
 * where a test needs a certain balance, so that a refusal has only the cause it is meant to show.
 */
using Game;
using GameData;
using Package;

namespace Practice.Tests;

/// <summary>Members leave each other equipment. Each thing goes to one of them, for his points.</summary>
public sealed class GuildStorageTests : ServerTest
{
    /// <summary>
    /// Storage points can be counted like an item under this number; the count is the same as
    /// Points in StoragePoints.
    /// </summary>
    private const int Points = 19;
    private const int Sword = 401012; // orange, of step 3: 30 points for giving it, 60 for taking it
    /// <summary>
    /// Too plain for the storage, which refuses it.
    /// </summary>
    private const int GreenSword = 401001;

    private readonly WireClient ann;
    private readonly WireClient ben;

    /// <summary>
    /// Runs anew before each test, so the tests share neither guild nor points. Found returns the
    /// new guild, which Ben joins without applying.
    /// </summary>
    public GuildStorageTests()
    {
        (ann, ben) = (Come("ann"), Come("ben"));
        var guilds = Server.Feature<Guilds>();
        guilds.Enrol(guilds.Found(RoleOf("ann"), "ours"), RoleOf("ben"));
    }

    /// <summary>
    /// Fails when there is no guild or more than one, so it fits only while ann's is alone on the
    /// server.
    /// </summary>
    private Guild Ours => Server.Feature<Guilds>().All.Single();

    [Fact]
    public void WhatOneGivesOneTakes()
    {
        var sword = Donate();
        Assert.Equal(30, Server.Things.Count(RoleOf("ann"), Points));
        Assert.Null(RoleOf("ann").Own<Bag>().Find(sword.equipId));
        Assert.Equal(sword.equipId, ben.Expect<GuildStorageChangeNty>().storageInfos.equipsInfo.Single().equipId);

        var take = new GuildStorageExchangeReq { equip = new EquipBriefInfo { equipId = sword.equipId, position = 1 } };
        ben.Send(take);
        ben.ExpectFrame<GuildStorageExchangeRes>(Status.GUILD_STORAGE_POINTS_NOT_ENOUGH);
        // Both get 70. Ben pays 60 and keeps 10; ann could pay too, so her refusal shows that the
        // piece is gone, and her 70 stay untouched.
        Server.Do(() => RoleOf("ann").Own<StoragePoints>().Points = RoleOf("ben").Own<StoragePoints>().Points = 70);
        ben.Send(take);
        Assert.Equal((10, 1), ben.Expect<GuildStorageExchangeRes>().personalInfo is var account ? (account.points, account.exchanges) : default);
        ann.Send(take);
        ann.ExpectFrame<GuildStorageExchangeRes>(Status.GUILD_STORAGE_ITEM_YET_EXCHANGE);
        Assert.Equal(70, Server.Things.Count(RoleOf("ann"), Points));
        ben.Send(new PutOnEquipmentReq { equipId = sword.equipId, position = 1 });
        ben.ExpectFrame<PutOnEquipmentRes>(Status.NOT_MATCH_EQUIP_LV); // it is his, but for later
    }

    /// <summary>
    /// Three pieces are refused: one that is worn, one that is bound and a green one. The balance
    /// of 0 at the end shows that none of them was paid for.
    /// </summary>
    [Fact]
    public void OnlyGreatPiecesThatNobodyHasWornAreTaken()
    {
        var worn = RoleOf("ann").Own<Wardrobe>().Part(1).wearingId;
        var bound = GivePiece(Sword);
        // Changes the piece after it was given, which works because the bag holds this very
        // object.
        bound.binding = true;
        foreach (var (id, state) in new[] { (worn, Status.EQUIP_IS_WEARING), (bound.equipId, Status.GUILD_STORAGE_NOT_DONATE), (GivePiece(GreenSword).equipId, Status.GUILD_STORAGE_NOT_DONATE) })
        {
            ann.Send(new GuildStorageDonateEquipReq { equips = { new EquipBriefInfo { equipId = id, position = 1 } } });
            ann.ExpectFrame<GuildStorageDonateEquipRes>(state);
        }
        Assert.Equal(0, Server.Things.Count(RoleOf("ann"), Points));
    }

    /// <summary>
    /// The stock of 10 is common to both: ann takes 8, so ben can't have 3 but can have 2. One
    /// costs 15 points, as 1000 − 8 × 15 = 880 and 1000 − 2 × 15 = 970 show; refused requests cost
    /// nothing.
    /// </summary>
    [Fact]
    public void WhatIsLaidOutIsSharedUntilTomorrow()
    {
        Server.Do(() => RoleOf("ann").Own<StoragePoints>().Points = RoleOf("ben").Own<StoragePoints>().Points = 1000);
        ann.Send(new QueryGuildStorageInfoReq());
        var jade = ann.Expect<QueryGuildStorageInfoRes>().storageInfos.baseInfo.items.Single();
        Take(ann, jade, 8, 0);
        Take(ben, jade, 3, Status.GUILD_STORAGE_ITEM_YET_EXCHANGE);
        Take(ben, jade, -1, Status.INVALID_PARAMS);
        Take(ben, jade, 2, 0);
        Assert.Equal((880, 970, 8), (Server.Things.Count(RoleOf("ann"), Points), Server.Things.Count(RoleOf("ben"), Points), Server.Things.Count(RoleOf("ann"), jade.cfgId)));

        Server.Skip(TimeSpan.FromDays(1));
        ann.Send(new QueryGuildStorageInfoReq());
        var today = ann.Expect<QueryGuildStorageInfoRes>();
        Assert.Equal((10, 0), (today.storageInfos.baseInfo.items.Single().count, today.personalInfo.exchanges));
        // The limit comes from the answer read before the loop, so it stands still while ann uses
        // up her exchanges one by one. The request after the last is refused.
        for (int i = 0; i < today.storageInfos.baseInfo.exchanges; i++)
        {
            Take(ann, today.storageInfos.baseInfo.items[0], 1, 0);
        }
        Take(ann, today.storageInfos.baseInfo.items[0], 1, Status.GUILD_STORAGE_EXHANGES_USE_UP);
    }

    /// <summary>
    /// Ben is an ordinary member and may not do it. For ann each of the two pieces brings 30, so
    /// the fund is 60, and asking again for the same pieces adds nothing.
    /// </summary>
    [Fact]
    public void TheChairmanBreaksUpWhatIsStillThere()
    {
        var (one, other) = (Donate(), Donate());
        var both = new GuildStorageDecomposeEquipReq { equips = { new EquipBriefInfo { equipId = one.equipId }, new EquipBriefInfo { equipId = other.equipId } } };
        ben.Send(both);
        ben.ExpectFrame<GuildStorageDecomposeEquipRes>(Status.GUILD_POWER_NOT_ENOUGH);
        ann.Send(both);
        ann.Expect<GuildStorageDecomposeEquipRes>();
        Assert.Equal((60, 0), (Ours.Fund, Ours.Own<GuildStore>().Pieces.Count));
        ann.Send(both);
        ann.ExpectFrame<GuildStorageDecomposeEquipRes>(Status.GUILD_STORAGE_ITEM_YET_EXCHANGE);
        Assert.Equal(60, Ours.Fund);
    }

    /// <summary>For who plays alone.</summary>
    [Fact]
    public void PracticePeoplePutThingsIn()
    {
        using var lively = new PracticeServer(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 11, 0, 0, DateTimeKind.Utc), QuietAtMost = TimeSpan.FromDays(1), People = 40 });
        lively.Start();
        using var dan = WireClient.InGame(lively, "dan");
        // Dan is the only player on this server, so he is the first in the list; he joins
        // directly, as only members see the storage.
        lively.Feature<Guilds>().Enrol(lively.Feature<Guilds>().All[0], lively.Players[0].Role);
        dan.Send(new QueryGuildStorageInfoReq());
        var storage = dan.Expect<QueryGuildStorageInfoRes>().storageInfos;
        Assert.True(storage.equipsInfo.Count > 4);
        // Each piece lying there has its line in the log.
        Assert.Equal(storage.equipsInfo.Count, storage.logTraces.Count);
    }

    /// <summary>
    /// Takes the next free id of the world, so that two pieces of the same kind can be told apart,
    /// and puts the piece into ann's bag.
    /// </summary>
    private EquipSimpleInfo GivePiece(int item)
    {
        var piece = Server.Smith.Make(Server.Content.Row<zZhuangBeiPeiZhiBiao>(item)!, Server.World.NextThingId++, 2);
        Server.Do(() => Server.Things.Give(RoleOf("ann"), piece));
        return piece;
    }

    /// <summary>
    /// Returns the piece as ann had it, for its id. The answer has to name this piece and no other.
    /// </summary>
    private EquipSimpleInfo Donate()
    {
        var piece = GivePiece(Sword);
        ann.Send(new GuildStorageDonateEquipReq { equips = { new EquipBriefInfo { equipId = piece.equipId, position = 1 } } });
        Assert.Equal([piece.equipId], ann.Expect<GuildStorageDonateEquipRes>().donateEquipIds);
        return piece;
    }

    /// <summary>
    /// Names the goods by both of their ids and expects exactly the given state, where 0 stands for
    /// success.
    /// </summary>
    private static void Take(WireClient member, ItemBriefInfo thing, int count, int state)
    {
        member.Send(new GuildStorageExchangeReq { item = new ItemBriefInfo { cfgId = thing.cfgId, uId = thing.uId, count = count } });
        member.ExpectFrame<GuildStorageExchangeRes>(state);
    }
}
