using System.Text.Json.Serialization;

namespace Practice;

/// <summary>
/// Equipment that members leave to each other, for points, and things that the guild lays out every day. The points stay
/// with a member who changes his guild.
/// </summary>
public sealed class GuildStorage(PracticeServer server) : IFeature
{
    private const int PointsItem = 19;
    private const int Capacity = 40;

    /// <summary>Places that practice people leave to players.</summary>
    private const int KeptFree = 14;

    private const string Exchanges = "exchanges in the guild's storage";
    private const int ExchangesADay = 5;

    private Guilds Guilds => server.Feature<Guilds>();

    public void Register(Answers on)
    {
        server.Things.Add(new Purse(
            PointsItem,
            static role => role.Own<StoragePoints>().Points,
            static (role, amount) => role.Own<StoragePoints>().Points += amount,
            Status.GUILD_STORAGE_POINTS_NOT_ENOUGH));
        on.Request<QueryGuildStorageInfoReq, QueryGuildStorageInfoRes>((player, _) =>
            new QueryGuildStorageInfoRes { storageInfos = Describe(Guilds.Demand(player.Role)), personalInfo = Account(player) });
        on.Request<GuildStorageDonateEquipReq, GuildStorageDonateEquipRes>(Donate);
        on.Request<GuildStorageExchangeReq, GuildStorageExchangeRes>(Exchange);
        on.Request<GuildStorageDecomposeEquipReq, GuildStorageDecomposeEquipRes>(BreakUp);
    }

    private GuildStorageDonateEquipRes Donate(Player player, GuildStorageDonateEquipReq ask)
    {
        var guild = Guilds.Demand(player.Role);
        var store = Open(guild);
        var pieces = ask.equips.DistinctBy(static piece => piece.equipId).Select(piece => Wearing.Owned(Wearing.PartOf(player, piece.position), piece.equipId)).ToList();
        var stacks = pieces.ConvertAll(piece => (server.Things.Find(player.Role, piece.equipId), 1));
        if (pieces.Count == 0 || !pieces.TrueForAll(piece => StorageRules.Takes(server.Content, piece)))
        {
            throw new Refusal(Status.GUILD_STORAGE_NOT_DONATE);
        }
        if (store.Size + pieces.Count > Capacity)
        {
            throw new Refusal(Status.GUILD_STORAGE_IS_FULL);
        }

        player.Pay(stacks);
        pieces.ForEach(piece => Put(store, player.Role, piece));
        player.Give(PointsItem, StorageRules.Points(server.Content, pieces.Select(static piece => piece.cfgId), true));
        TellChange(guild);
        return new GuildStorageDonateEquipRes { personalInfo = Account(player), donateEquipIds = { pieces.Select(static piece => piece.equipId) } };
    }

    private void Put(GuildStore store, Role role, EquipSimpleInfo piece)
    {
        store.Pieces.Add(piece);
        Guilds.Note(store.Log, GuildLogType.GDLT.GuildStorageEquipDonate, role, item: piece.cfgId);
    }

    private GuildStorageExchangeRes Exchange(Player player, GuildStorageExchangeReq ask)
    {
        var guild = Guilds.Demand(player.Role);
        var today = Daily.Of(player, Exchanges);
        if (today.Used >= ExchangesADay)
        {
            throw new Refusal(Status.GUILD_STORAGE_EXHANGES_USE_UP);
        }

        if (ask.equip != null)
        {
            TakePiece(player, Open(guild), ask.equip.equipId);
        }
        else
        {
            TakeThings(player, Open(guild), ask.item ?? throw new Refusal(Status.GUILD_CLIENT_PARAM_INVALIDITY));
        }
        today.Used++;
        TellChange(guild);
        return new GuildStorageExchangeRes { personalInfo = Account(player) };
    }

    /// <summary>Somebody else may have been faster.</summary>
    private static EquipSimpleInfo Find(GuildStore store, long id) =>
        store.Pieces.Find(piece => piece.equipId == id) ?? throw new Refusal(Status.GUILD_STORAGE_ITEM_YET_EXCHANGE);

    private void TakePiece(Player player, GuildStore store, long id)
    {
        var piece = Find(store, id);
        player.Pay(PointsItem, StorageRules.Points(server.Content, [piece.cfgId], false));
        store.Pieces.Remove(piece);
        server.Things.Give(player.Role, piece);
    }

    private void TakeThings(Player player, GuildStore store, ItemBriefInfo ask)
    {
        var stack = store.Things.Find(stack => stack.Id == ask.uId && stack.Item == ask.cfgId);
        if (ask.count < 1)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }
        if (stack == null || stack.Count < ask.count)
        {
            throw new Refusal(Status.GUILD_STORAGE_ITEM_YET_EXCHANGE);
        }

        player.Pay(PointsItem, ask.count * (LaidOut?.Price ?? 0));
        stack.Count -= (int)ask.count;
        store.Things.RemoveAll(static stack => stack.Count == 0);
        player.Give(stack.Item, ask.count);
    }

    /// <summary>All of them or, when one has gone, none.</summary>
    private GuildStorageDecomposeEquipRes BreakUp(Player player, GuildStorageDecomposeEquipReq ask)
    {
        var guild = Guilds.Demand(player.Role);
        if (guild.Chairman.Role != player.Role.Id)
        {
            throw new Refusal(Status.GUILD_POWER_NOT_ENOUGH);
        }

        var store = Open(guild);
        BreakUp(guild, store, [.. ask.equips.Select(piece => Find(store, piece.equipId)).Distinct()]);
        TellChange(guild);
        return new GuildStorageDecomposeEquipRes();
    }

    private void BreakUp(Guild guild, GuildStore store, List<EquipSimpleInfo> pieces)
    {
        pieces.ForEach(piece => store.Pieces.Remove(piece));
        Guilds.AddFund(guild, StorageRules.Fund(server.Content, pieces.Select(static piece => piece.cfgId)));
    }

    private void TellChange(Guild guild) => Guilds.Tell(guild, new GuildStorageChangeNty { storageInfos = Describe(guild) });

    private GuildStorageInfo Describe(Guild guild)
    {
        var store = Open(guild);
        var whole = new GuildStorageInfo { baseInfo = new GuildStorageBaseInfo { guildId = guild.Id, capacity = Capacity, size = store.Size, exchanges = ExchangesADay } };
        whole.baseInfo.items.AddRange(store.Things.Select(static stack => new ItemBriefInfo { cfgId = stack.Item, count = stack.Count, uId = stack.Id }));
        whole.equipsInfo.AddRange(store.Pieces);
        whole.logTraces.AddRange(store.Log);
        return whole;
    }

    private static PersonalInfo Account(Player player) => new()
    {
        points = (int)Math.Min(int.MaxValue, player.Role.Own<StoragePoints>().Points),
        exchanges = Daily.Of(player, Exchanges).Used,
    };

    /// <summary>What the guild lays out every day, and the points for one.</summary>
    private (int Item, int Count, int Price)? LaidOut => Guilds.Numbers("wareHouseProps", ';') is [var item, var count, var price] ? (item, count, price) : null;

    /// <summary>As it is today.</summary>
    private GuildStore Open(Guild guild)
    {
        var store = guild.Own<GuildStore>();
        var people = Guilds.People(guild).Where(static role => !role.IsPlayed).ToList();
        if (store.Day != server.Time.Day)
        {
            store.Day = server.Time.Day;
            LayOut(store);
            if (people.Exists(role => role.Id == guild.Chairman.Role))
            {
                BreakUp(guild, store, [.. store.Pieces.SkipLast(Capacity / 2)]);
            }
            people.FindAll(_ => server.Random.Next(2) == 0).ForEach(role => Leave(store, role));
        }

        people.FindAll(role => store.Givers.Add(role.Id)).ForEach(role => Leave(store, role));
        return store;
    }

    private void LayOut(GuildStore store)
    {
        store.Things.Clear();
        if (LaidOut is var (item, count, _))
        {
            store.Things.Add(new Stack { Id = server.World.NextThingId++, Item = item, Count = count });
        }
    }

    /// <summary>A practice person puts in what somebody of about his level can wear.</summary>
    private void Leave(GuildStore store, Role role)
    {
        var rows = server.Content.All<zZhuangBeiPeiZhiBiao>().Where(row => row.level <= role.Level && server.Content.Row<Items>(row.id)?.color == StorageRules.Orange).ToList();
        if (rows.Count > 0 && store.Size < Capacity - KeptFree)
        {
            int level = rows.Max(static row => row.level);
            Put(store, role, server.Smith.Make(server.Random.Pick(rows.FindAll(row => row.level == level)), server.World.NextThingId++, StorageRules.FewestBest));
        }
    }
}

/// <summary>A guild's storage.</summary>
public sealed class GuildStore
{
    /// <summary>The last one on which something was laid out.</summary>
    public int Day { get; set; }

    public List<Stack> Things { get; set; } = [];
    public List<EquipSimpleInfo> Pieces { get; set; } = [];

    /// <summary>The newest comes last.</summary>
    public List<GuildLogTrace> Log { get; set; } = [];

    /// <summary>Practice people who have put something in. Everybody does at first, later only some every day.</summary>
    public HashSet<long> Givers { get; set; } = [];

    [JsonIgnore]
    public int Size => Things.Count + Pieces.Count;
}

public sealed class StoragePoints
{
    public long Points { get; set; }
}
