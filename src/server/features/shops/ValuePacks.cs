namespace Practice;

/// <summary>Packs for diamonds on three shelves: some every day, some every week, some once, which open with the role's level.</summary>
public sealed class ValuePacks(PracticeServer server) : IFeature
{
    private const int Week = 7;

    private static readonly Shelf[] Shelves =
    [
        new(1, 731521, "offer_dawn", 1, 1,
        [
            new(101, 20, (2, 8000), (20002, 1)),
            new(102, 45, (51021, 8), (11, 10)),
            new(103, 80, (20003, 1), (10, 2)),
        ]),
        new(2, 731522, "seven_days", Week, 1,
        [
            new(201, 120, (51022, 8), (20002, 4)),
            new(202, 240, (20003, 3), (10, 6)),
            new(203, 480, (20004, 8), (33005, 6)),
        ]),
        new(3, 731523, "plan_peaks", int.MaxValue, 20,
        [
            new(301, 300, (20004, 2), (2, 50000)),
            new(302, 600, (20003, 8), (33005, 8)),
        ]),
    ];

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Describe(player.Role));
        on.NewDay += (player, _) => player.Tell(Describe(player.Role));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached && Array.Exists(Shelves, shelf => shelf.Level <= player.Role.Level && !player.Role.Own<BoughtPacks>().Told.ContainsKey(shelf.Type)))
            {
                player.Tell(Describe(player.Role));
            }
        };
        on.Request<RechargeActivitySuperGiftbagBuyReq, RechargeActivitySuperGiftbagBuyRes>((player, ask) =>
        {
            var shelf = Array.Find(Shelves, shelf => Array.Exists(shelf.Packs, pack => pack.Id == ask.id)) ?? throw new Refusal(Status.NOT_HAD_COMMODITY);
            if (player.Role.Level < shelf.Level)
            {
                throw new Refusal(Status.SHOP_NOT_OPEN);
            }
            if (IsBought(player.Role, shelf, ask.id))
            {
                throw new Refusal(Status.COMMODITY_HAD_SOLD);
            }

            var pack = Array.Find(shelf.Packs, pack => pack.Id == ask.id)!;
            player.Pay(Currency.Diamond, pack.Price);
            player.Role.Own<BoughtPacks>().Periods[pack.Id] = PeriodOf(shelf);
            player.Give(pack.Things.Select(static thing => (thing.Item, (long)thing.Count)));
            return new RechargeActivitySuperGiftbagBuyRes { id = pack.Id };
        });
    }

    /// <summary>Weeks begin on Monday, and 1970 began on a Thursday.</summary>
    private int PeriodOf(Shelf shelf) => (server.Time.Day + 3) / shelf.Days;

    private bool IsBought(Role role, Shelf shelf, int pack) => role.Own<BoughtPacks>().Periods.TryGetValue(pack, out int period) && period == PeriodOf(shelf);

    private RechargeActivitySuperGiftbagDataRes Describe(Role role)
    {
        var offer = new RechargeActivitySuperGiftbagDataRes();
        foreach (var shelf in Shelves)
        {
            var tab = new RechargeActivitySuperGiftbagTabInfo { type = shelf.Type, name = shelf.Name, picture = shelf.Picture, isLock = role.Level < shelf.Level ? shelf.Level : 0 };
            var told = role.Own<BoughtPacks>().Told;
            if (tab.isLock == 0 && (!told.TryGetValue(shelf.Type, out int period) || period != PeriodOf(shelf)))
            {
                tab.isNewState = 1;
                told[shelf.Type] = PeriodOf(shelf);
            }
            tab.items.AddRange(shelf.Packs.Select(pack => new RechargeActivitySuperGiftbagItemInfo
            {
                id = pack.Id,
                price = pack.Price,
                isBuy = IsBought(role, shelf, pack.Id) ? 1 : 0,
                itemIds = { pack.Things.Select(static thing => thing.Item) },
                nums = { pack.Things.Select(static thing => thing.Count) },
            }));
            offer.tabs.Add(tab);
        }
        return offer;
    }

    /// <param name="Days">after which its packs can be bought again</param>
    private sealed record Shelf(int Type, int Name, string Picture, int Days, int Level, Pack[] Packs);

    private sealed record Pack(int Id, int Price, params (int Item, int Count)[] Things);
}

public sealed class BoughtPacks
{
    /// <summary>By pack, the day or week of its last purchase.</summary>
    public Dictionary<int, int> Periods { get; set; } = [];

    /// <summary>By shelf, the day or week whose packs the client has been told of as new.</summary>
    public Dictionary<int, int> Told { get; set; } = [];
}
