/*
 * Works out what a role may have from its VIP level, its cards and a trial, and keeps the client's
 * picture of it up to date. Reward books a purchase, OpenBox and UseTrial serve requests, and
 * Times gives the amount of one privilege. They share VipState, whose ends are compared with the
 * server's second, so a card that has run out stays stored and merely stops counting. Timers tell
 * the client when a card or trial ends.
 */
namespace Practice;

/// <summary>What VIP levels grant while their card runs, the boxes that come with them, and trial cards.</summary>
public sealed class Vip(PracticeServer server) : IFeature
{
    /// <summary>Kinds of privileges.</summary>
    public const int Sweeps = 3;
    public const int Resets = 4;
    public const int ExperienceCopies = 15;
    public const int SweepSeries = 101;

    /// <summary>
    /// The type of effects that are boxes. For these, value1 is the drop, value2 what is paid with
    /// and value3 the price.
    /// </summary>
    private const int Box = 99;
    private const int SecondsOfDay = 86400;

    private static readonly TimeSpan Trial = TimeSpan.FromDays(1);

    public void Register(Answers on)
    {
        on.Entered += Begin;
        on.Request<PushVipReq, PushVipRes>((player, _) => new PushVipRes { effects = { Effects(player.Role) }, boxItems = { BoxItems() } });
        on.Request<MonthCardTimeReq>((player, _) => player.Tell(Card(player.Role)));
        on.Request<GetSumRechargeReq, GetSumRechargeRes>((player, _) => new GetSumRechargeRes { rechargeNum = player.Role.Own<VipState>().Recharged });
        on.Request<OpenVipBoxReq, OpenVipBoxRes>(OpenBox);
        on.Request<UseFreeCardReq, UseFreeCardRes>(UseTrial);
    }

    /// <summary>He has paid for the privileges of these days.</summary>
    public bool IsPatron(Role role) => server.Time.Second < role.Own<VipState>().CardUntil;

    /// <summary>How often, or how much, a role may have of a privilege.</summary>
    public int Times(Role role, int kind)
    {
        var state = role.Own<VipState>();
        int now = server.Time.Second;
        // Each card is passed on only while its own end is ahead, so one may have run out while
        // another still counts. Without a fitting effect the result is 0.
        return VipEffects.Own(
            server.Content, kind, role.VipLevel, now < state.CardUntil, state.Cards.Where(card => now < card.Value).Select(static card => card.Key), now < state.TrialUntil)
            ?.value1 ?? 0;
    }

    /// <summary>What a purchase does for the VIP level, and the card that it was for.</summary>
    /// <param name="card">0 for none</param>
    public void Reward(Player player, int experience, int card)
    {
        var (role, state) = (player.Role, player.Role.Own<VipState>());
        // The same sum decides the VIP level here and the gifts in FirstPay.
        state.Recharged += experience;
        int before = role.VipLevel;
        // Takes the highest level whose vipExp is reached but never goes below the present one: at
        // level 8 with experience for 5, it stays 8. Max throws on an empty sequence, so the table
        // needs a row that the sum reaches.
        role.VipLevel = Math.Max(before, server.Content.All<VipDengJi>().Where(row => state.Recharged >= row.vipExp).Max(static row => row.level));
        if (server.Content.Row<VipXianShiQia>(card) is { } bought)
        {
            // A running card is extended from its end, one that is over or new starts now. At
            // second 1000, with an end of 5000 and 30 days bought, the new end is 5000 + 2592000 =
            // 2597000.
            int from = Math.Max(server.Time.Second, state.Cards.GetValueOrDefault(card));
            state.Cards[card] = from + (bought.dayAmount * SecondsOfDay);
            // The latest end of the cards. It has to be set before TellCard, which reads it for
            // the message and the timer.
            state.CardUntil = state.Cards.Values.Max();
            player.Gain(Currency.Diamond, bought.addDiamonds);
            TellCard(player);
        }
        player.Tell(new VipExpChangedNty { vipExp = state.Recharged });
        if (role.VipLevel > before)
        {
            // From level 3 to 5, just the effects of levels 4 and 5 are sent.
            player.Tell(new VipChangedNty { effects = { Effects(role).Where(effect => effect.vipLv > before && effect.vipLv <= role.VipLevel) } });
            player.Did(DeedKind.VipReached, amount: role.VipLevel);
        }
        // Told even if the level stayed, because a card changes allowances as well.
        TellAllowances(player);
    }

    /// <summary>How often one may do some things today has changed.</summary>
    private void TellAllowances(Player player)
    {
        server.Feature<EnergyShop>().TellPurchases(player);
        server.Feature<GoldShop>().TellLeft(player);
        server.Feature<Defences>().TellEntries(player);
        server.Feature<Sweeps>().TellUsed(player);
    }

    /// <summary>Now, and again when the last card is over.</summary>
    private void TellCard(Player player)
    {
        player.Tell(Card(player.Role));
        int until = player.Role.Own<VipState>().CardUntil;
        if (until > server.Time.Second)
        {
            // The message is built when the timer fires. If the card was extended meanwhile, the
            // client just hears the later end, and the purchase has set a timer for that one.
            player.At(until, () =>
            {
                player.Tell(Card(player.Role));
                TellAllowances(player);
            });
        }
    }

    /// <summary>0 for one that is over lets the client say so.</summary>
    private MonthCardInfoPush Card(Role role)
    {
        // Only Times turns to 0 when the cards are over. The three single ends go out as stored,
        // even when past, and are 0 for a card never bought.
        var state = role.Own<VipState>();
        return new()
        {
            Times = IsPatron(role) ? state.CardUntil : 0,
            silver = state.Cards.GetValueOrDefault(1),
            gold = state.Cards.GetValueOrDefault(2),
            diamond = state.Cards.GetValueOrDefault(3),
        };
    }

    private void Begin(Player player)
    {
        player.Send(new VipLoginPush { effects = { Effects(player.Role) }, boxItems = { BoxItems() } });
        TellCard(player);
        player.Send(new VipExpChangedNty { vipExp = player.Role.Own<VipState>().Recharged });
        // Also true for a trial that ended while the player was away; TellTrial then reports the
        // end and clears it.
        if (player.Role.Own<VipState>().TrialUntil > 0)
        {
            TellTrial(player);
        }
    }

    private IEnumerable<VipEffectInfo> Effects(Role role)
    {
        // The entries are built as they are enumerated, so each pass makes new objects with the
        // values of that moment.
        var opened = role.Own<VipState>().Boxes;
        return server.Content.All<VipDengJi>().SelectMany(level => level.effect.Select(effect => new VipEffectInfo
        {
            vipLv = level.level,
            effectId = effect,
            opened = role.VipLevel >= level.level,
            boxOpened = opened.Contains(effect),
        }));
    }

    /// <summary>A box gives what the drop of its number always gives.</summary>
    private IEnumerable<VipBoxItemInfo> BoxItems() =>
        from effect in server.Content.All<VipXiaoGuo>()
        where effect.type == Box
        join line in server.Content.All<DiaoLuo>() on effect.value1 equals line.ruleId
        select new VipBoxItemInfo { effectId = effect.effect, itemId = line.goodsId, itemCount = (int)line.minNum };

    private OpenVipBoxRes OpenBox(Player player, OpenVipBoxReq ask)
    {
        var box = Effects(player.Role).FirstOrDefault(effect => effect.effectId == ask.effectId);
        // The effect has to belong to some VIP level and be of the box type; being listed alone
        // isn't enough.
        if (box == null || server.Content.Row<VipXiaoGuo>(ask.effectId) is not { type: Box } effect)
        {
            throw new Refusal(Status.VIP_EFFECT_NOT_FOUND);
        }

        if (!box.opened || box.boxOpened)
        {
            throw new Refusal(box.opened ? Status.RE_OPEN_BOX_TYPE_VIP_EFFECT : Status.VIP_EFFECT_NOT_OPEN);
        }

        var gifts = BoxItems().Where(item => item.effectId == ask.effectId).ToList();
        // Runs before anything is paid or marked, so an item that Check refuses costs the player
        // nothing.
        gifts.ForEach(item => server.Things.Check(item.itemId));
        // A price of 0 is a free box, and Pay is skipped.
        if (effect.value3 > 0)
        {
            player.Pay(effect.value2, effect.value3);
        }

        // Marked after Pay, so that a refused payment leaves the box closed.
        player.Role.Own<VipState>().Boxes.Add(ask.effectId);
        player.Give(gifts.Select(item => (item.itemId, (long)item.itemCount)));
        // The entry was built before the box was marked, so the flag is set by hand for the
        // message.
        box.boxOpened = true;
        player.Tell(new VipChangedNty { effects = { box } });
        return new OpenVipBoxRes { effectId = ask.effectId };
    }

    private UseFreeCardRes UseTrial(Player player, UseFreeCardReq ask)
    {
        // Only the first row counts as the trial card; an empty table refuses every item.
        if (server.Content.All<vipTiYanQia>() is not [var card, ..] || card.ID != ask.itemId)
        {
            throw new Refusal(Status.ITEM_NOT_EXIST);
        }

        player.Pay(card.ID, 1);
        var state = player.Role.Own<VipState>();
        // A second card adds its 86400 seconds to the end of a running trial; otherwise the day
        // starts now.
        state.TrialUntil = Math.Max(state.TrialUntil, server.Time.Second) + (int)Trial.TotalSeconds;
        TellTrial(player);
        TellAllowances(player);
        return new UseFreeCardRes();
    }

    /// <summary>Now, and again when it is over: 0 lets the client say so.</summary>
    private void TellTrial(Player player)
    {
        var state = player.Role.Own<VipState>();
        int until = state.TrialUntil;
        if (until > server.Time.Second)
        {
            player.Tell(new FreeCardNty { times = until });
            player.At(until, () =>
            {
                // After another card the end has moved, so the older timer does nothing and the
                // newer one reports the end.
                if (state.TrialUntil == until)
                {
                    TellTrial(player);
                    TellAllowances(player);
                }
            });
            return;
        }

        // Cleared so that the next entry doesn't report the same end again.
        state.TrialUntil = 0;
        player.Tell(new FreeCardNty());
    }
}

/// <summary>Ends are seconds since 1970.</summary>
public sealed class VipState
{
    /// <summary>Of the card without which a level grants nothing.</summary>
    public int CardUntil { get; set; }

    /// <summary>The end of each card.</summary>
    public Dictionary<int, int> Cards { get; set; } = [];

    public int TrialUntil { get; set; }
    /// <summary>
    /// Sum of the experience that purchases brought.
    /// </summary>
    public int Recharged { get; set; }

    /// <summary>Those opened, by their effects.</summary>
    public HashSet<int> Boxes { get; set; } = [];
}
