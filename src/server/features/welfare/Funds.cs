/*
 * Runs two funds: one pays diamonds by the days since it was bought, the other gives items at
 * certain levels. Buy records the purchase in OwnFunds, and Stages keeps under two names what has
 * been claimed. IsDue and IsReached decide what is open, both for claims and for the lists. Tell
 * sends both funds together on entering, on a new day, on a new level and after each purchase or
 * claim.
 */
namespace Practice;

/// <summary>Two funds that are bought once: one pays back day by day, one by the level of who changes his career.</summary>
public sealed class Funds(PracticeServer server) : IFeature
{
    private const string Days = "fund";
    private const string Steps = "career fund";
    /// <summary>
    /// This row has a request of its own and is reported as hasGet, so Tell leaves it out of the
    /// daily items.
    /// </summary>
    private const int AtOnce = 0; // the first row

    public void Register(Answers on)
    {
        on.Entered += player => Tell(player, record => player.Send(record));
        on.NewDay += (player, _) => Tell(player, player.Tell);
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                Tell(player, player.Tell);
            }
        };
        on.Request<GetFundDiamondReq, GetFundDiamondRes>((player, _) =>
        {
            Claim(player, AtOnce);
            return new GetFundDiamondRes();
        });
        on.Request<GetFundRewardReq, GetFundRewardRes>((player, ask) =>
        {
            Claim(player, ask.Id);
            return new GetFundRewardRes();
        });
        on.Request<GetChangeCareerFundRewardReq, GetChangeCareerFundRewardRes>((player, ask) =>
        {
            var row = server.Content.Row<ZhuanZhiJiJin>(ask.typeId) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
            Stages.Of(player.Role, Steps).Claim(row.id, IsReached(player.Role, row));
            // Items and numbers are paired by position; Zip stops at the shorter list.
            player.Give(row.itemId.Zip(row.num, static (item, count) => (item, (long)count)));
            Tell(player, player.Tell);
            return new GetChangeCareerFundRewardRes { typeId = row.id };
        });
    }

    public void Buy(Player player, bool isForCareers)
    {
        var own = player.Role.Own<OwnFunds>();
        if (isForCareers)
        {
            own.HasCareerFund = true;
        }
        else
        {
            // Stores the day, not a flag, because the due days are counted from it.
            own.BoughtOn = server.Time.Day;
        }
        Tell(player, player.Tell);
    }

    public static bool Has(Role role, bool isForCareers) => isForCareers ? role.Own<OwnFunds>().HasCareerFund : role.Own<OwnFunds>().BoughtOn > 0;

    private static bool IsReached(Role role, ZhuanZhiJiJin row) => role.Own<OwnFunds>().HasCareerFund && role.Level >= row.param;

    private bool IsDue(Role role, int day)
    {
        var own = role.Own<OwnFunds>();
        // This writes to the role even when called just to fill a list. Without it a day of
        // purchase in the future would hold back the rows until the clock came to it again.
        own.BoughtOn = Math.Min(own.BoughtOn, server.Time.Day); // the clock may have been ahead
        // Bought on day 100, rows 0 and 1 are due on day 100 and row 3 on day 102. BoughtOn of 0
        // means not bought, so nothing is due.
        return own.BoughtOn > 0 && server.Time.Day >= own.BoughtOn + Math.Max(0, day - 1);
    }

    private void Claim(Player player, int day)
    {
        var row = server.Content.Row<GouMaiXiangGuan>(day) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
        // Claimed before the diamonds are given, so a refusal pays nothing.
        Stages.Of(player.Role, Days).Claim(day, IsDue(player.Role, day));
        // The amount of diamonds is read from nameId.
        player.Gain(Currency.Diamond, row.nameId);
        Tell(player, player.Tell);
    }

    /// <summary>
    /// The caller chooses how records go out: Send on entering, Tell otherwise.
    /// </summary>
    private void Tell(Player player, Action<object> send)
    {
        var (role, days, steps) = (player.Role, Stages.Of(player.Role, Days), Stages.Of(player.Role, Steps));
        var fund = new PushFundInfo { hasBuy = Has(role, false), hasGet = days.Taken.Contains(AtOnce) };
        fund.items.AddRange(server.Content.All<GouMaiXiangGuan>().Where(static row => row.type != AtOnce)
            .Select(row => new RewardInfo { Id = row.type, canGet = IsDue(role, row.type), hadGet = days.Taken.Contains(row.type) }));
        send(fund);
        var careers = new ChangeCareerFundListRes { isBuy = Has(role, true) };
        careers.items.AddRange(server.Content.All<ZhuanZhiJiJin>()
            .Select(row => new ChangeCareerFundListRes.ItemInfo { itemId = row.id, flag = steps.StateOf(row.id, IsReached(role, row)) }));
        send(careers);
    }
}

public sealed class OwnFunds
{
    /// <summary>A day of the calendar; 0: not bought.</summary>
    public int BoughtOn { get; set; }

    public bool HasCareerFund { get; set; }
}
