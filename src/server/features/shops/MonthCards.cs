namespace Practice;

/// <summary>Cards that bring diamonds at once, and some more by letter on every day that they run.</summary>
public sealed class MonthCards(PracticeServer server) : IFeature
{
    private const int Diamond = 3;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new MonthCardInfoLoginPush { monthCardInfos = { server.Content.All<YueQia>().Select(row => Describe(player.Role, row)) } });
        };
        on.NewDay += (player, change) =>
        {
            foreach (var row in server.Content.All<YueQia>())
            {
                // Days on which the role was away count, too.
                for (int day = change.Last + 1; day <= change.Today && Left(player.Role, row) > 0; day++)
                {
                    Write(player, row);
                }
            }
        };
        on.Request<BuyMonthCardReq, BuyMonthCardRes>(Buy);
    }

    private static int Left(Role role, YueQia row) => role.Own<MonthCardDays>().Left.GetValueOrDefault(row.ID);

    private static MonthCardInfo Describe(Role role, YueQia row) => new() { id = row.ID, hadBuyFlag = Left(role, row) > 0, remainGetTimes = Left(role, row) };

    private void Write(Player player, YueQia row)
    {
        player.Role.Own<MonthCardDays>().Left[row.ID]--;
        server.Feature<Mails>().Send(player.Role, (uint)row.mailId, "", "", new Enclosure(Diamond, row.everydayDiamonds));
        player.Tell(new MonthCardChangeNty { monthCardInfos = { Describe(player.Role, row) } });
    }

    private BuyMonthCardRes Buy(Player player, BuyMonthCardReq ask)
    {
        if (server.Content.Row<YueQia>(ask.id) is not { } row || Left(player.Role, row) > 0)
        {
            throw new Refusal(Status.CARD_CAN_NOT_BUY);
        }

        server.Log.Note($"practice purchase: {player} gets month card {row.ID} for nothing");
        player.Role.Own<MonthCardDays>().Left[row.ID] = row.dayAmount;
        player.Give(Diamond, row.diamonds);
        server.Feature<Vip>().Reward(player, row.diamonds, 0);
        Recharges.Count(player, row.rmb);
        Write(player, row);
        player.Tell(new RechargeSuccessNty { item = { new Item { itemId = Diamond, count = row.diamonds } } });
        return new BuyMonthCardRes();
    }
}

public sealed class MonthCardDays
{
    /// <summary>Letters still to come, by card.</summary>
    public Dictionary<int, int> Left { get; set; } = [];
}
