using System.Globalization;

namespace Practice;

/// <summary>The fair, from the 21st to the end of each month: pages of rewards for what one does meanwhile, and a stall that takes its lanterns.</summary>
public sealed class TemplateEvent(PracticeServer server) : IFeature
{
    private const int FirstDay = 21;
    private const string Festive = "fair";
    private const string Plain = "wvpx";
    private const int Lantern = 49301;
    private const int Diamond = 3;
    private const string Exchange = "exchange";

    /// <summary>Those of the night market, in which the whole town is decorated.</summary>
    private static readonly int[] FestiveMonths = [2, 5, 10, 12];

    /// <summary>The clients know these names, of pages and of what a reward asks for.</summary>
    private static readonly FairPage[] Pages =
    [
        new("login", 787550,
        [
            new("login", 1, (Lantern, 2), (2, 3000)), new("login", 2, (Lantern, 3), (20002, 2)), new("login", 4, (Lantern, 4), (51022, 3)),
            new("login", 6, (Lantern, 6), (20004, 1)), new("login", 8, (Lantern, 10), (47132, 1)), // a February has no more days of it
        ]),
        new("action", 787551,
        [
            new("zero_city", 5, (Lantern, 2), (2, 5000)), new("zero_city", 15, (Lantern, 5), (20003, 1)),
            new("cumulative_activity", 300, (Lantern, 2), (20002, 2)), new("cumulative_activity", 800, (Lantern, 5), (51022, 5)),
            new("kill_boss", 3, (Lantern, 2), (11, 10)), new("kill_boss", 10, (Lantern, 5), (20004, 1)),
        ]),
        new(Exchange, 787552,
        [
            new("limit", 1, (47005, 5)) { Price = 30 }, new("limit", 1, (47132, 1)) { Price = 12 }, new("limit", 5, (20004, 1)) { Price = 6 },
            new("limit", 10, (20002, 1)) { Price = 2 }, new("limit", 0, (2, 2000)) { Price = 1 },
        ]),
        new("recharge", 787553,
        [
            new("recharge", 60, (Lantern, 3), (20002, 2)), new("recharge", 300, (Lantern, 5), (20003, 2)), new("recharge", 680, (Lantern, 8), (20004, 2)),
            new("recharge", 1280, (Lantern, 12), (47132, 1)),
        ]),
        new("recharge_days", 787554,
        [
            new("recharge_days", 1, (Lantern, 2), (20002, 1)), new("recharge_days", 2, (Lantern, 3), (51022, 5)), new("recharge_days", 3, (Lantern, 5), (20004, 1)),
        ]),
        new("consume", 787555,
        [
            new("consume", 100, (Lantern, 2), (2, 5000)), new("consume", 500, (Lantern, 4), (51022, 5)), new("consume", 1200, (Lantern, 8), (20004, 2)),
        ]),
    ];

    private readonly OpenTimes times = new(static moment => Enumerable.Range(0, 2)
        .Select(months => FirstOf(moment).AddMonths(months))
        .Select(static month => (month.AddDays(FirstDay - 1), month.AddMonths(1))));

    private bool IsOn => server.Feature<Calendar>().IsOn(times);

    private string Dress => FestiveMonths.Contains(server.Feature<Calendar>().Now.Month) ? Festive : Plain;

    public void Register(Answers on)
    {
        server.Feature<Calendar>().Watch(times, _ =>
        {
            foreach (var player in server.Players)
            {
                Greet(player);
            }
        });
        on.Entered += Greet;
        on.NewDay += (player, _) => Greet(player);
        on.Did += Count;
        on.Request<GetActTemplateInfoReq, GetActTemplateInfoRes>((player, ask) =>
        {
            Check();
            return Describe(player.Role, Array.Find(Pages, page => page.Name == ask.tab_name) ?? Pages[0]);
        });
        on.Request<DrawActTemplateRewardReq, DrawActTemplateRewardRes>((player, ask) =>
        {
            var page = Array.Find(Pages, page => page.Find(ask.activity_id) != null) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
            Claim(player, page, ask.activity_id);
            player.Tell(Hints(player.Role));
            return new DrawActTemplateRewardRes { activity_id = ask.activity_id, completion_action = Progress(player.Role, page) };
        });
    }

    private static DateTime FirstOf(DateTime day) => new(day.Year, day.Month, 1);

    private void Greet(Player player)
    {
        if (IsOn)
        {
            Visit(player.Role).Days.Add(server.Time.Day);
        }
        player.Tell(new ActTemplatePush { is_open = IsOn, skin = Dress });
        player.Tell(Hints(player.Role));
    }

    private void Count(Player player, Deed deed)
    {
        if (!IsOn)
        {
            return;
        }

        var visit = Visit(player.Role);
        switch (deed)
        {
            case { Kind: DeedKind.Recharged }:
                visit.Recharged += (int)deed.Amount;
                visit.RechargeDays.Add(server.Time.Day);
                break;
            case { Kind: DeedKind.MoneySpent, Id: Diamond }:
                visit.Spent += (int)deed.Amount;
                break;
            case { Kind: DeedKind.SystemUsed, Id: SystemID.ZeroTask }:
                visit.ZeroTasks++;
                break;
            case { Kind: DeedKind.BossSlain }:
                visit.Bosses++;
                break;
            case { Kind: DeedKind.BecameActive }:
                visit.Activity[server.Time.Day] = (int)deed.Amount;
                break;
            default:
                return;
        }
        player.Tell(Hints(player.Role));
    }

    private void Check()
    {
        if (!IsOn)
        {
            throw new Refusal(Status.ACTIVITY_OVER);
        }
    }

    private void Claim(Player player, FairPage page, string id)
    {
        Check();
        var (reward, claims) = (page.Find(id)!, Visit(player.Role).Claims);
        switch (StateOf(player.Role, page, id))
        {
            case Stages.Ahead:
                throw new Refusal(Status.GIFT_REAWARD_CAN_NOT_GET);
            case Stages.Claimed:
                throw new Refusal(Status.GIFT_REAWARD_HAD_GET);
        }

        if (reward.Price > 0)
        {
            Array.ForEach(reward.Things, thing => server.Feature<Fashions>().CheckSale(player.Role, thing.Item));
            player.Pay(Lantern, reward.Price);
        }
        claims[id] = claims.GetValueOrDefault(id) + 1;
        player.Give(reward.Things.Select(static thing => (thing.Item, (long)thing.Count)));
    }

    private int StateOf(Role role, FairPage page, string id)
    {
        var (visit, reward) = (Visit(role), page.Find(id)!);
        int times = visit.Claims.GetValueOrDefault(id);
        return page.Name == Exchange
            ? reward.Target > 0 && times >= reward.Target ? Stages.Claimed : Stages.Reached
            : times > 0 ? Stages.Claimed : visit.Done(reward.Kind) >= reward.Target ? Stages.Reached : Stages.Ahead;
    }

    /// <summary>Each fair begins anew.</summary>
    private FairVisit Visit(Role role)
    {
        var month = FirstOf(server.Feature<Calendar>().Now);
        if (role.Own<FairVisits>() is var own && own.Month != month)
        {
            (own.Month, own.Visit) = (month, new FairVisit());
        }
        return own.Visit;
    }

    private GetActTemplateInfoRes Describe(Role role, FairPage page)
    {
        var month = FirstOf(server.Feature<Calendar>().Now);
        var info = new GetActTemplateInfoRes
        {
            title = page.Title,
            start_time = Date(month.AddDays(FirstDay - 1)),
            end_time = Date(month.AddMonths(1).AddDays(-1)),
            skin = Dress,
            completion_action = Progress(role, page),
        };
        info.tabs.AddRange(Pages.Select(tab => Tab(role, tab, tab == page)));
        info.tasks.AddRange(page.Ids.Select(id => Describe(role, page, id)));
        return info;
    }

    private static string Date(DateTime day) => day.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    private ActTemplateTasks Describe(Role role, FairPage page, string id)
    {
        var reward = page.Find(id)!;
        var condition = new ActTemplateConditions { name = reward.Kind, num = reward.Target };
        if (reward.Price > 0)
        {
            condition.extra_infos.Add(new ActTemplateExtraInfos { id = Lantern, num = reward.Price });
        }
        return new ActTemplateTasks
        {
            id = id,
            name = reward.Kind,
            status = StateOf(role, page, id),
            conditions = { condition },
            rewards = { reward.Things.Select(static thing => new ActTemplateRewards { id = thing.Item, num = thing.Count }) },
        };
    }

    /// <summary>With a record for each reward of the page, in its order.</summary>
    private ActTemplateCompletionAction Progress(Role role, FairPage page)
    {
        var visit = Visit(role);
        var done = new ActTemplateCompletionAction
        {
            login_count = visit.Done("login"),
            recharge_diamonds = visit.Done("recharge"),
            recharge_days = visit.Done("recharge_days"),
            consume_diamonds = visit.Done("consume"),
            zero_city = visit.Done("zero_city"),
            kill_boss = visit.Done("kill_boss"),
            cumulative_activity = visit.Done("cumulative_activity"),
        };
        done.exchange_records.AddRange(page.Ids.Select(id => new ActTemplateExchangeRecords { id = id, num = visit.Claims.GetValueOrDefault(id) }));
        return done;
    }

    private ActTemplateRedDotsHintPush Hints(Role role) => new() { tabs = { Pages.Select(page => Tab(role, page, false)) } };

    /// <summary>The stall has no dot: what it sells can wait.</summary>
    private ActTemplateTabs Tab(Role role, FairPage page, bool isActive) => new()
    {
        name = page.Name,
        title = page.Title,
        is_active = isActive,
        red_dots_hint = IsOn && page.Name != Exchange && page.Ids.Any(id => StateOf(role, page, id) == Stages.Reached),
    };
}

/// <param name="Title">a text</param>
internal sealed record FairPage([StoredName] string Name, int Title, FairReward[] Rewards)
{
    public IEnumerable<string> Ids => Rewards.Select((_, place) => $"{Name}{place}");

    public FairReward? Find(string id) => Rewards.Where((_, place) => id == $"{Name}{place}").FirstOrDefault();
}

/// <param name="Kind">what it asks for</param>
/// <param name="Target">how much of it; at the stall how often one may buy, or 0 for any number</param>
internal sealed record FairReward(string Kind, int Target, params (int Item, int Count)[] Things)
{
    /// <summary>In lanterns.</summary>
    public int Price { get; init; }
}

public sealed class FairVisits
{
    /// <summary>Its first day.</summary>
    public DateTime Month { get; set; }

    public FairVisit Visit { get; set; } = new();
}

/// <summary>What a role has done at a fair.</summary>
public sealed class FairVisit
{
    public HashSet<int> Days { get; set; } = [];
    public int Recharged { get; set; }
    public HashSet<int> RechargeDays { get; set; } = [];
    public int Spent { get; set; }
    public int ZeroTasks { get; set; }
    public int Bosses { get; set; }

    /// <summary>By days.</summary>
    public Dictionary<int, int> Activity { get; set; } = [];

    /// <summary>How often each reward was taken.</summary>
    public Dictionary<string, int> Claims { get; set; } = [];

    internal int Done(string kind) => kind switch
    {
        "login" => Days.Count,
        "recharge" => Recharged,
        "recharge_days" => RechargeDays.Count,
        "consume" => Spent,
        "zero_city" => ZeroTasks,
        "kill_boss" => Bosses,
        "cumulative_activity" => Activity.Values.Sum(),
        _ => 0,
    };
}
