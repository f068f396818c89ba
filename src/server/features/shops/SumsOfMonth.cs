namespace Practice;

/// <summary>Rewards for what a role recharges within a month, and for the diamonds that it spends. Both begin anew with the next.</summary>
public sealed class SumsOfMonth(PracticeServer server) : IFeature
{
    private const int Diamond = 3;

    private static readonly Sum[] Sums =
    [
        new(Ac.AcType.Type.Recharge, DeedKind.Recharged, "recharged in a month",
        [
            new(60, (20002, 2), (2, 5000)),
            new(300, (20003, 1), (51022, 5)),
            new(680, (20003, 2), (47132, 1)),
            new(1280, (20004, 2), (10, 10)),
            new(3280, (20004, 5), (33005, 15)),
        ]),
        new(Ac.AcType.Type.Cost, DeedKind.MoneySpent, "spent in a month",
        [
            new(100, (20002, 1), (2, 3000)),
            new(500, (51022, 5), (11, 20)),
            new(1000, (20003, 2), (10, 5)),
            new(2000, (20004, 2), (47132, 1)),
        ]),
    ];

    public void Register(Answers on)
    {
        foreach (var sum in Sums)
        {
            server.Feature<OperatingActivities>().Add((int)sum.Kind, new OperatingActivity(static _ => true, player => HasReward(player.Role, sum)));
        }
        on.Entered += player => player.Send(Describe(player.Role, Sums));
        on.NewDay += (player, _) => player.Tell(Describe(player.Role, Sums));
        on.Did += (player, deed) =>
        {
            if (Array.Find(Sums, sum => sum.Deed == deed.Kind) is { } sum && (deed.Kind != DeedKind.MoneySpent || deed.Id == Diamond))
            {
                Current(player.Role).Totals[sum.Name] = TotalOf(player.Role, sum) + (int)deed.Amount;
                player.Tell(Describe(player.Role, sum));
            }
        };
        on.Request<GetAcPrizeReq, GetAcPrizeRes>((player, ask) =>
        {
            var sum = Array.Find(Sums, sum => (int)sum.Kind == ask.typeId);
            var step = sum?.Steps.FirstOrDefault(step => step.Diamonds == ask.targetId) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
            Current(player.Role);
            Stages.Of(player.Role, sum.Name).Claim(step.Diamonds, TotalOf(player.Role, sum) >= step.Diamonds);
            player.Give(step.Reward.Select(static thing => (thing.Item, (long)thing.Count)));
            player.Tell(Describe(player.Role, sum));
            return new GetAcPrizeRes { typeId = ask.typeId, targetId = ask.targetId };
        });
    }

    private DateTime Month => new(server.Feature<Calendar>().Now.Year, server.Feature<Calendar>().Now.Month, 1);

    private MoneyOfMonth Current(Role role)
    {
        var own = role.Own<MoneyOfMonth>();
        if (own.Month != Month)
        {
            own.Month = Month;
            own.Totals.Clear();
            Array.ForEach(Sums, sum => Stages.Of(role, sum.Name).BeginAnew());
        }
        return own;
    }

    private int TotalOf(Role role, Sum sum) => Current(role).Totals.GetValueOrDefault(sum.Name);

    private int StateOf(Role role, Sum sum, StepOfMoney step) => Stages.Of(role, sum.Name).StateOf(step.Diamonds, TotalOf(role, sum) >= step.Diamonds);

    private bool HasReward(Role role, Sum sum) => Array.Exists(sum.Steps, step => StateOf(role, sum, step) == Stages.Reached);

    private OperateAcPushClient Describe(Role role, params Sum[] sums)
    {
        var push = new OperateAcPushClient();
        foreach (var sum in sums)
        {
            var activity = new Ac { typeId = sum.Kind, beginTime = server.Time.SecondOf(Month), endTime = server.Time.SecondOf(Month.AddMonths(1)), curData = TotalOf(role, sum) };
            activity.acItemInfo.AddRange(sum.Steps.Select(step => new AcItemInfo
            {
                targetVal = step.Diamonds,
                status = StateOf(role, sum, step),
                items = { step.Reward.Select(static thing => new AcItemInfo.awardItem { itemCfgId = thing.Item, itemNum = thing.Count }) },
            }));
            push.ac.Add(activity);
        }
        return push;
    }

    private sealed record Sum(Ac.AcType.Type Kind, DeedKind Deed, [StoredName] string Name, StepOfMoney[] Steps);
}

/// <summary>What comes for so many diamonds.</summary>
internal sealed record StepOfMoney(int Diamonds, params (int Item, int Count)[] Reward);

public sealed class MoneyOfMonth
{
    /// <summary>Its first day.</summary>
    public DateTime Month { get; set; }

    /// <summary>Diamonds.</summary>
    public Dictionary<string, int> Totals { get; set; } = [];
}
