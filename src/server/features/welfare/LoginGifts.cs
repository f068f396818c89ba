namespace Practice;

/// <summary>A gift for each of the first seven days on which a role comes.</summary>
public sealed class LoginGifts(PracticeServer server) : IFeature
{
    private const string Name = "login gifts";
    private const int LastDay = 7;

    // A gift is a chest that gives the drop of its own number, and has a picture of that number, too.
    private const int FirstChest = 20071;
    private const int FirstName = 716001;

    public void Register(Answers on)
    {
        server.Feature<OperatingActivities>().Add(OperatingActivityType.LoginGifts, new OperatingActivity(IsOn, CanClaim));
        on.NewDay += (player, _) =>
        {
            player.Tell(new RoleSignCountNty { signCount = LoginDays.Of(player) });
            player.Tell(All(player));
            player.Tell(Today(player));
        };
        on.Entered += player =>
        {
            player.Send(new RoleSignCountNty { signCount = LoginDays.Of(player) });
            player.Send(All(player));
            player.Send(Today(player));
        };
        on.Request<GetLoginWelfareReq, GetLoginWelfareRes>(Claim);
    }

    private static int StateOf(Player player, int day) => Stages.Of(player.Role, Name).StateOf(day, LoginDays.Of(player) >= day);

    private static IEnumerable<int> Days => Enumerable.Range(1, LastDay);

    private static bool IsOn(Player player) => Days.Any(day => StateOf(player, day) != Stages.Claimed);

    private static bool CanClaim(Player player) => Days.Any(day => StateOf(player, day) == Stages.Reached);

    private static LoginWelfarePush All(Player player) => new() { everyDayInfo = { Days.Select(day => Describe(player, day)) } };

    private static EveryDayInfo Describe(Player player, int day) => new()
    {
        loginDays = day,
        rewardItem = new ItemInfo1 { itemId = FirstChest + day - 1, count = 1 },
        status = StateOf(player, day),
        iconId = FirstChest + day - 1,
        chineseId = day < LastDay ? FirstName + day - 1 : FirstChest + day - 1, // of the last one the picture when it is taken
    };

    /// <summary>The gift that waits, or the next to come.</summary>
    private MinorLoginNty Today(Player player)
    {
        int next = Days.FirstOrDefault(day => StateOf(player, day) != Stages.Claimed);
        var notice = new MinorLoginNty { minorLogin = next == 0 ? Stages.Claimed : StateOf(player, next) };
        if (next > 0)
        {
            notice.items.AddRange(server.Drops.Contents(player.Role, FirstChest + next - 1).Select(static item => new ItemBriefInfo { cfgId = item.Item, count = item.Count }));
        }
        return notice;
    }

    private GetLoginWelfareRes Claim(Player player, GetLoginWelfareReq ask)
    {
        Stages.Of(player.Role, Name).Claim(ask.days, Days.Contains(ask.days) && LoginDays.Of(player) >= ask.days);
        var answer = new GetLoginWelfareRes { items = { player.GiveDrop(FirstChest + ask.days - 1) } };
        player.Tell(new LoginWelfareNty { everyDayInfo = Describe(player, ask.days) });
        player.Tell(Today(player));
        if (!IsOn(player))
        {
            player.Tell(new LoginWelfareCloseNty());
        }
        return answer;
    }
}

/// <summary>On how many days the role has come.</summary>
public sealed class LoginDays
{
    public int Count { get; set; }

    /// <summary>The last one that is counted.</summary>
    public int Day { get; set; }

    /// <summary>Today included.</summary>
    public static int Of(Player player)
    {
        var days = player.Role.Own<LoginDays>();
        if (days.Day != player.Server.Time.Day)
        {
            days.Day = player.Server.Time.Day;
            days.Count++;
        }
        return days.Count;
    }
}
