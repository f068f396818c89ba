namespace Practice;

/// <summary>
/// Two kinds of rewards for who recharges within a week: one for each day on which he does, whatever it is, and others for the
/// sum, each as often as it has been reached.
/// </summary>
public sealed class RechargesOfWeek(PracticeServer server) : IFeature
{
    private const int Week = 7;

    // What these messages call the states of a reward.
    private const int ToBeClaimed = 0;
    private const int Claimed = 1;
    private const int Ahead = 2;

    private static readonly (int Item, int Count)[][] Days =
    [
        [(20002, 1), (2, 3000)], [(51021, 5), (11, 10)], [(20003, 1), (2, 5000)], [(51022, 5), (10, 2)], [(20003, 1), (11, 20)], [(20004, 1), (10, 3)],
        [(47132, 1), (20004, 2)],
    ];

    private static readonly (StepOfMoney Step, int Times)[] Sums =
    [
        (new(60, (20002, 1), (2, 2000)), 5),
        (new(300, (20003, 1), (51022, 2)), 3),
        (new(680, (20003, 2), (10, 5)), 2),
        (new(1280, (20004, 2), (47132, 1)), 1),
    ];

    public void Register(Answers on)
    {
        on.Entered += player => Tell(player, record => player.Send(record));
        on.NewDay += (player, change) =>
        {
            if (change.IsNewWeek)
            {
                Tell(player, player.Tell);
            }
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.Recharged)
            {
                var own = Current(player.Role);
                own.Days.Add(server.Time.Day);
                own.Diamonds += (int)deed.Amount;
                Tell(player, player.Tell);
            }
        };
        on.Request<RechargeActivityManyRewardReq, RechargeActivityManyRewardRes>((player, ask) =>
        {
            var own = Current(player.Role);
            if (ask.dayNum < 1 || ask.dayNum > own.Days.Count)
            {
                throw new Refusal(Status.GIFT_REAWARD_CAN_NOT_GET);
            }
            if (!own.ClaimedDays.Add(ask.dayNum))
            {
                throw new Refusal(Status.GIFT_REAWARD_HAD_GET);
            }

            Give(player, Days[ask.dayNum - 1]);
            return new RechargeActivityManyRewardRes { dayNum = ask.dayNum };
        });
        on.Request<RechargeActivityWeeklyRewardReq, RechargeActivityWeeklyRewardRes>((player, ask) =>
        {
            var (step, times) = Array.Find(Sums, sum => sum.Step.Diamonds == ask.diamondNum);
            if (step == null || StateOf(player.Role, step, times) != ToBeClaimed)
            {
                throw new Refusal(Status.GIFT_REAWARD_CAN_NOT_GET);
            }

            var claims = Current(player.Role).Claims;
            claims[step.Diamonds] = claims.GetValueOrDefault(step.Diamonds) + 1;
            Give(player, step.Reward);
            if (StateOf(player.Role, step, times) == ToBeClaimed)
            {
                player.TellAfterwards(new RechargeActivityWeeklyRewardNty { diamondNum = step.Diamonds }); // once more
            }
            return new RechargeActivityWeeklyRewardRes { diamondNum = step.Diamonds };
        });
    }

    private static void Give(Player player, (int Item, int Count)[] things) => player.Give(things.Select(static thing => (thing.Item, (long)thing.Count)));

    /// <summary>1970 began on a Thursday, weeks begin on Monday.</summary>
    private int Monday => server.Time.Day - ((server.Time.Day + 3) % Week);

    private int SecondsLeft => server.Time.BeginOf(Monday + Week) - server.Time.Second;

    private PaymentsOfWeek Current(Role role)
    {
        var own = role.Own<PaymentsOfWeek>();
        if (own.Monday != Monday)
        {
            (own.Monday, own.Diamonds) = (Monday, 0);
            own.Days.Clear();
            own.ClaimedDays.Clear();
            own.Claims.Clear();
        }
        return own;
    }

    private int StateOf(Role role, StepOfMoney step, int times)
    {
        var own = Current(role);
        int claims = own.Claims.GetValueOrDefault(step.Diamonds);
        return claims < Math.Min(times, own.Diamonds / step.Diamonds) ? ToBeClaimed : claims >= times ? Claimed : Ahead;
    }

    private void Tell(Player player, Action<object> send)
    {
        var own = Current(player.Role);
        var days = new RechargeActivityManyDataRes { rechargeManyDayNum = own.Days.Count, nextStageFlushTime = SecondsLeft };
        days.items.AddRange(Days.Select((reward, place) =>
        {
            int day = place + 1;
            return new RechargeActivityManyConfigInfo
            {
                day = day,
                receive = own.ClaimedDays.Contains(day) ? Claimed : day <= own.Days.Count ? ToBeClaimed : Ahead,
                itemIds = { reward.Select(static thing => thing.Item) },
                nums = { reward.Select(static thing => thing.Count) },
            };
        }));
        send(days);
        var sums = new RechargeActivityWeeklyDataRes { nextStageFlushTime = SecondsLeft };
        sums.items.AddRange(Sums.Select(sum =>
        {
            var info = new RechargeActivityWeeklyConfigInfo
            {
                diamondNum = sum.Step.Diamonds,
                receive = StateOf(player.Role, sum.Step, sum.Times),
                totalReceiveCount = sum.Times,
                receiveCount = sum.Times - own.Claims.GetValueOrDefault(sum.Step.Diamonds),
            };
            info.itemIds.AddRange(sum.Step.Reward.Select(static thing => thing.Item));
            info.nums.AddRange(sum.Step.Reward.Select(static thing => thing.Count));
            return info;
        }));
        send(sums);
    }
}

public sealed class PaymentsOfWeek
{
    public int Monday { get; set; }
    public int Diamonds { get; set; }

    /// <summary>Those on which something was recharged.</summary>
    public HashSet<int> Days { get; set; } = [];

    /// <summary>The first, the second …</summary>
    public HashSet<int> ClaimedDays { get; set; } = [];

    /// <summary>How often each sum was rewarded.</summary>
    public Dictionary<int, int> Claims { get; set; } = [];
}
