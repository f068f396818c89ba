/*
 * Sells a plan for 300 diamonds to players of VIP level 1 and above, which then gives items at the
 * levels of its table. GrowthPlanState holds the purchase and Stages the claimed steps; Steps
 * joins both into the list for the client. Claims arrive through OperatingActivities, where
 * Register adds the plan, so there is no claim request here.
 */
namespace Practice;

/// <summary>Bought once, it pays back at certain levels.</summary>
public sealed class GrowthPlan(PracticeServer server) : IFeature
{
    private const string Name = "growth plan";
    private const int Price = 300; // diamonds
    private const int VipLevel = 1;

    public void Register(Answers on)
    {
        // Passes on whether the plan is still shown, whether a step waits to be claimed, and how
        // to claim one.
        server.Feature<OperatingActivities>().Add(OperatingActivityType.GrowthPlan, new OperatingActivity(IsOn, player => Steps(player).Any(static step => step.canGetFlag), Claim));
        on.Entered += player => player.Send(All(player));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                player.Tell(new OnRoleLevelUpNty { lv = player.Role.Level }); // clients compare it with the steps that they know
                player.Tell(All(player));
            }
        };
        on.Request<BuyGrowthPlanReq, BuyGrowthPlanRes>((player, _) =>
        {
            var plan = player.Role.Own<GrowthPlanState>();
            if (plan.IsBought)
            {
                throw new Refusal(Status.ACTIVITY_JOINED);
            }

            if (player.Role.VipLevel < VipLevel)
            {
                throw new Refusal(Status.NOT_ENOUGH_VIP_LV);
            }

            player.Pay(Currency.Diamond, Price);
            // Set after Pay, so that a refused payment doesn't leave the plan bought.
            plan.IsBought = true;
            player.Tell(All(player));
            return new BuyGrowthPlanRes();
        });
    }

    /// <summary>
    /// Stays on until every step is claimed, also for those who haven't bought the plan.
    /// </summary>
    private bool IsOn(Player player) => Steps(player).Any(static step => !step.hasGetPrize);

    private GrowthPlanListPush All(Player player) => new()
    {
        typeId = OperatingActivityType.GrowthPlan,
        hasBuy = player.Role.Own<GrowthPlanState>().IsBought,
        price = Price,
        vipLv = VipLevel,
        item = { Steps(player) },
    };

    private IEnumerable<GrowthPlanListPush.Items> Steps(Player player) => server.Content.All<ChengChangJiHua>().Select(row =>
    {
        // Steps are kept under their level, and Claim uses one number as both row and step, so a
        // row's number has to equal its lv.
        int state = Stages.Of(player.Role, Name).StateOf(row.lv, IsReached(player.Role, row.lv));
        return new GrowthPlanListPush.Items { roleLv = row.lv, canGetFlag = state == Stages.Reached, hasGetPrize = state == Stages.Claimed };
    });

    /// <summary>
    /// Levels gained before the purchase count: who buys at level 40 can claim the steps up to 40
    /// at once.
    /// </summary>
    private static bool IsReached(Role role, int level) => role.Own<GrowthPlanState>().IsBought && role.Level >= level;

    private void Claim(Player player, int level)
    {
        var row = server.Content.Row<ChengChangJiHua>(level) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
        // Comes before Give, so a refused claim brings no items.
        Stages.Of(player.Role, Name).Claim(level, IsReached(player.Role, level));
        player.Give(row.ItemId.Zip(row.ItemNum));
        player.Tell(All(player));
    }
}

public sealed class GrowthPlanState
{
    public bool IsBought { get; set; }
}
