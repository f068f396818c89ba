namespace Practice;

/// <summary>Who calls the side of a coin pays less for one thing. The choice ends after a while, and with the purchase.</summary>
public sealed class TossDiscount(PracticeServer server) : IFeature
{
    private const int Coin = 71033;
    private const int CoinsADay = 3;

    private static readonly TimeSpan Choice = TimeSpan.FromHours(1);

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(Describe(player));
            TellOfEnd(player);
        };
        on.NewDay += (player, _) =>
        {
            GiveCoins(player, "day", CoinsADay);
            player.Role.Own<TossState>().Bought.Clear(); // a choice goes on for the hour that its player was told
            player.Tell(Describe(player));
        };
        on.Did += (player, deed) =>
        {
            switch (deed)
            {
                case { Kind: DeedKind.LevelReached }: // the shop may be open only now
                    GiveCoins(player, "day", CoinsADay);
                    break;
                case { Kind: DeedKind.BossSlain or DeedKind.BecameActive }:
                    GiveCoins(player, $"{deed.Kind}", 1);
                    break;
                case { Kind: DeedKind.SystemUsed, Id: SystemID.ExpertInstance or SystemID.MultiPVE or SystemID.ZeroTask }:
                    GiveCoins(player, $"{deed.Id}", 1);
                    break;
            }
        };
        on.Request<SelectItemReq, SelectItemRes>((player, ask) =>
        {
            var state = Current(player);
            if (state.Chosen != 0 || Left(state, Check(player, ask.id)) < 1)
            {
                throw new Refusal(Status.ILLEGAL_ACTION);
            }

            (state.Chosen, state.Step, state.Until) = (ask.id, 0, server.Time.Second + (int)Choice.TotalSeconds);
            player.Tell(Describe(player));
            TellOfEnd(player);
            return new SelectItemRes { id = ask.id };
        });
        on.Request<ReplaceItemReq, ReplaceItemRes>((player, ask) =>
        {
            CheckChosen(player, ask.id).Forget();
            player.Tell(Describe(player));
            return new ReplaceItemRes();
        });
        on.Request<FlipCoinReq, FlipCoinRes>(Toss);
        on.Request<BuyDiscountItemReq, BuyDiscountItemRes>(Buy);
    }

    /// <summary>Once a day for each reason, while there is anything to toss for.</summary>
    private void GiveCoins(Player player, string reason, int count)
    {
        if (server.Content.All<ShangPin>().Count > 0 && server.IsOpen(player.Role, SystemID.ActivityTossDiscount) && Daily.Of(player, $"coins {reason}") is { Used: 0 } today)
        {
            today.Used++;
            player.Give(Coin, count);
        }
    }

    /// <summary>Coins are as lost as diamonds on what one has.</summary>
    private ShangPin Check(Player player, int id)
    {
        var row = !server.IsOpen(player.Role, SystemID.ActivityTossDiscount)
            ? throw new Refusal(Status.SHOP_NOT_OPEN)
            : server.Content.Row<ShangPin>(id) ?? throw new Refusal(Status.NOT_HAD_COMMODITY);
        server.Feature<Fashions>().CheckSale(player.Role, row.goodsPool);
        return row;
    }

    private static int Left(TossState state, ShangPin row) => row.rmb - state.Bought.GetValueOrDefault(row.Id);

    private TossState Current(Player player)
    {
        var state = player.Role.Own<TossState>();
        state.Until = server.Time.EndOf(state.Until, (int)Choice.TotalSeconds);
        if (state.Until <= server.Time.Second)
        {
            state.Forget();
        }
        return state;
    }

    private TossState CheckChosen(Player player, int id) => Current(player) is { } state && state.Chosen == id && id != 0 ? state : throw new Refusal(Status.ILLEGAL_ACTION);

    private void TellOfEnd(Player player)
    {
        if (Current(player) is { Chosen: > 0 } state)
        {
            player.At(state.Until, () => player.Tell(Describe(player)));
        }
    }

    private DiscountItemsLoginPush Describe(Player player)
    {
        var state = Current(player);
        var push = new DiscountItemsLoginPush { countdown = Milliseconds(state) };
        push.itemsInfo.AddRange(server.Content.All<ShangPin>().Select(row => new DiscountItemsInfo
        {
            id = row.Id,
            num = Left(state, row),
            isOpt = state.Chosen == row.Id,
            discount = PercentOf(state, row),
        }));
        return push;
    }

    private static int PercentOf(TossState state, ShangPin row) => row.discount[state.Chosen == row.Id ? state.Step : 0];

    private float Milliseconds(TossState state) => Math.Max(0, state.Until - server.Time.Second) * 1000f;

    private FlipCoinRes Toss(Player player, FlipCoinReq ask)
    {
        var (row, state) = (Check(player, ask.id), CheckChosen(player, ask.id));
        if (state.Step >= row.discount.Count - 1)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        player.Pay(Coin, 1);
        bool isRight = server.Random.Next(2) == (ask.side ? 1 : 0);
        state.Step += isRight ? 1 : 0;
        return new FlipCoinRes { id = ask.id, result = isRight, discount = PercentOf(state, row), countdown = Milliseconds(state) };
    }

    private BuyDiscountItemRes Buy(Player player, BuyDiscountItemReq ask)
    {
        var (row, state) = (Check(player, ask.id), Current(player));
        if (Left(state, row) < 1)
        {
            throw new Refusal(Status.GOODS_SELLOUT);
        }

        server.Things.Check(row.goodsPool);
        player.Pay(Currency.Diamond, StorePrices.Reduce(row.diamond, PercentOf(state, row)));
        state.Bought[row.Id] = state.Bought.GetValueOrDefault(row.Id) + 1;
        if (state.Chosen == row.Id)
        {
            state.Forget();
        }
        player.Give(row.goodsPool, row.num);
        player.Tell(Describe(player));
        return new BuyDiscountItemRes { id = row.Id, nums = Left(state, row) };
    }
}

public sealed class TossState
{
    /// <summary>0: nothing.</summary>
    public int Chosen { get; set; }

    /// <summary>How many calls were right.</summary>
    public int Step { get; set; }

    public int Until { get; set; }

    /// <summary>Today.</summary>
    public Dictionary<int, int> Bought { get; set; } = [];

    public void Forget() => (Chosen, Step, Until) = (0, 0, 0);
}
