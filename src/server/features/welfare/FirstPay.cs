/*
 * Offers gifts that open as the recharged sum in VipState reaches their amounts. Claims are kept
 * by Stages under one name, and whether a gift is reached is worked out anew each time. The client
 * gets an overall flag on entering, and the list, the sum and the flag after a recharge or a
 * claim.
 */
namespace Practice;

/// <summary>Gifts for who pays for the first time, and for the money that follows.</summary>
public sealed class FirstPay(PracticeServer server) : IFeature
{
    private const string Name = "first pay";
    private const int NothingPaid = 0;
    private const int GiftWaits = 1;
    private const int AllTaken = 2;

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(new FirstRechargePush { flag = StateOf(player.Role) });
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.Recharged)
            {
                Tell(player);
            }
        };
        on.Request<GetFirstPrizeReq, GetFirstPrizeRes>((player, ask) =>
        {
            var row = server.Content.Row<ShouChong>(ask.id) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
            // Has to come before the drops, so that a refused claim gives nothing.
            Stages.Of(player.Role, Name).Claim(row.id, IsReached(player.Role, row));
            var answer = new GetFirstPrizeRes { items = { row.Reward.SelectMany(player.GiveDrop) } };
            Tell(player);
            return answer;
        });
    }

    public IEnumerable<AccumulateRechargeInfo> Gifts(Role role) => server.Content.All<ShouChong>()
        .Select(row => new AccumulateRechargeInfo { id = row.id, status = Stages.Of(role, Name).StateOf(row.id, IsReached(role, row)) });

    /// <summary>
    /// Something must have been paid, so a row that asks for 0 opens with the first payment and not
    /// before.
    /// </summary>
    private static bool IsReached(Role role, ShouChong row) => role.Own<VipState>().Recharged is > 0 and var paid && paid >= row.Diamond;

    private int StateOf(Role role)
    {
        // One waiting gift is enough for GiftWaits. If some are claimed and the rest not reached,
        // the flag is NothingPaid again; an empty table counts as AllTaken.
        var states = Gifts(role).Select(static gift => gift.status).ToList();
        return states.Contains(Stages.Reached) ? GiftWaits
            : states.TrueForAll(static state => state == Stages.Claimed) ? AllTaken
            : NothingPaid;
    }

    private void Tell(Player player)
    {
        player.Tell(new AccumulateRechargeNty { info = { Gifts(player.Role) } });
        player.Tell(new RechargeNumNty { rechargeDiamond = player.Role.Own<VipState>().Recharged });
        player.Tell(new FirstRechargePush { flag = StateOf(player.Role) });
    }
}
