namespace Practice;

/// <summary>Cheap packs for a new player, one after the other, for three days.</summary>
public sealed class NovicePacks(PracticeServer server) : IFeature
{
    private static readonly TimeSpan Offer = TimeSpan.FromDays(3);

    public void Register(Answers on)
    {
        on.Entered += Begin;
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached && player.Role.Own<NovicePackState>().Until == 0)
            {
                Begin(player);
            }
        };
        on.Request<BuyPacksReq, BuyPacksRes>(Buy);
    }

    /// <summary>Goes on with the offer, or makes it to who has just come far enough.</summary>
    private void Begin(Player player)
    {
        var state = player.Role.Own<NovicePackState>();
        if (state.Until == 0 && server.IsOpen(player.Role, SystemID.NewPeoperGiftPackageUI))
        {
            state.Until = server.Time.Second + (int)Offer.TotalSeconds;
        }
        if (state.Until > 0)
        {
            Tell(player);
            player.At(state.Until, () => Tell(player));
        }
    }

    private XinShouLiBao? Next(NovicePackState state) => state.Until > server.Time.Second ? server.Content.All<XinShouLiBao>().ElementAtOrDefault(state.Bought) : null;

    /// <summary>Clients show the button until they hear that it is over, at every login.</summary>
    private void Tell(Player player)
    {
        var state = player.Role.Own<NovicePackState>();
        if (Next(state) is not { } row)
        {
            player.Tell(new ExpireNty());
            return;
        }

        var pack = new NovicePacksInfo
        {
            id = row.ID,
            price = row.Price,
            items = { row.DropId.SelectMany(rule => server.Drops.Contents(player.Role, rule)).Select(static item => new DropItem { typeId = item.Item, count = item.Count }) },
        };
        player.Tell(new NovicePacksPush { pack = pack, time = state.Until - server.Time.Second });
    }

    private BuyPacksRes Buy(Player player, BuyPacksReq ask)
    {
        var state = player.Role.Own<NovicePackState>();
        if (Next(state) is not { } row || row.ID != ask.id)
        {
            throw new Refusal(Status.ACTIVITY_OVER);
        }

        player.Pay(Currency.Diamond, row.Price);
        state.Bought++;
        var answer = new BuyPacksRes { itemsInfo = { row.DropId.SelectMany(player.GiveDrop) } };
        Tell(player);
        return answer;
    }
}

public sealed class NovicePackState
{
    /// <summary>How many of the packs, in the order of their table.</summary>
    public int Bought { get; set; }

    /// <summary>Seconds since 1970; 0 before the offer has begun.</summary>
    public int Until { get; set; }
}
