/*
 * Runs a feast whose dates, prices and rewards come from the WuYi tables. Feasts works out the
 * dates from the clock, and the day a feast begins gives its Number, which keeps scores and role
 * states of different feasts apart. Watch wakes at each beginning and end, tells the players and
 * has PayLeaders send letters for feasts that are over. Recharges reach the board through Thank,
 * and a role's own state is reset by Current when it is first needed in a new feast.
 */
using System.Globalization;

namespace Practice;

/// <summary>
/// A feast that comes back every season: a gift for the first recharge, boxes to buy, rewards for being active, and letters for
/// who has recharged most. Everybody begins anew at the next one.
/// </summary>
public sealed class Holidays(PracticeServer server) : IFeature
{
    private const string TimeForm = "yyyy-MM-dd HH:mm:ss";
    private const int DaysOfLetter = 14;
    private const int UsualDress = 1;
    private const int WinterDress = 2;

    /// <summary>
    /// Stays null when the table has no "from" row; Register then returns before any handler that
    /// uses it is added.
    /// </summary>
    private Board board = null!;

    private Calendar Calendar => server.Feature<Calendar>();

    /// <summary>The one that runs, or the next.</summary>
    private (DateTime Begin, DateTime End) Feast => Feasts.First(feast => feast.End > Calendar.Now);

    /// <summary>
    /// Feast has not ended by its own definition, so only the beginning needs a look.
    /// </summary>
    private bool IsOn => Feast.Begin <= Calendar.Now;

    /// <summary>
    /// Last year is needed for a feast that runs over New Year: 14 days from 12-24 end on 01-07.
    /// Next year is needed once this year's are over. The order matters, as Feast takes the first
    /// that fits and PayLeaders the last.
    /// </summary>
    private IEnumerable<(DateTime Begin, DateTime End)> Feasts =>
        from year in Enumerable.Range(Calendar.Now.Year - 1, 3)
        from day in Setting("from").Split(',')
        let begin = DateTime.ParseExact($"{year}-{day}", "yyyy-MM-dd", CultureInfo.InvariantCulture)
        orderby begin
        select (begin, begin.AddDays(int.Parse(Setting("days"), CultureInfo.InvariantCulture)));

    private int Dress => Setting("winter").Split(',').Contains(Feast.Begin.ToString("MM-dd", CultureInfo.InvariantCulture)) ? WinterDress : UsualDress;

    private int Number => NumberOf(Feast);

    private int Least => int.Parse(Setting("lowlimit"), CultureInfo.InvariantCulture);

    public void Register(Answers on)
    {
        if (server.Content.Row<WuYiDaFangSong>("from") == null)
        {
            return;
        }

        // The usual score comes from the id alone: role 13 has 13 % 9 * 200 = 800.
        board = new Board(server, "feast") { Season = () => Number, Usual = static (role, _) => role.Id % 9 * 200 };
        server.Time.After(TimeSpan.Zero, Watch);
        on.Entered += player => player.Send(Describe(player.Role));
        on.Did += (player, deed) =>
        {
            if (IsOn && deed.Kind == DeedKind.BecameActive)
            {
                player.Tell(TellActivity(player.Role));
            }
            else if (IsOn && deed.Kind == DeedKind.Recharged)
            {
                Thank(player.Role, deed.Amount);
            }
        };
        on.Request<BuyGiftReq, BuyGiftRes>((player, _) => Buy(player));
        on.Request<GetCrazyAwardReq, GetCrazyAwardRes>(Claim);
        on.Request<GetConsumeRankReq, GetConsumeRankRes>((_, _) => new GetConsumeRankRes
        {
            rankInfo = { Leaders(Number).Select((role, i) => new GetConsumeRankRes.RankInfo { rank = i + 1, roleName = role.Name, diamonds = (int)board.ScoreOf(role) }) },
        });
        // A score below Least gets rank 0, in keeping with Leaders, which leaves such roles out.
        on.Request<GetPersonalInfoReq, GetPersonalInfoRes>((player, _) => new GetPersonalInfoRes
        {
            diamonds = (int)board.ScoreOf(player.Role),
            rank = board.ScoreOf(player.Role) >= Least ? board.PlaceOf(player.Role) : 0,
        });
    }

    /// <summary>
    /// Whole days since 1970 until the beginning, so a later feast has a higher number and a
    /// restart doesn't change it. PayLeaders relies on both.
    /// </summary>
    private static int NumberOf((DateTime Begin, DateTime End) feast) => (int)(feast.Begin - DateTime.UnixEpoch).TotalDays;

    private string Setting(string key) => server.Content.Row<WuYiDaFangSong>(key)?.value ?? "";

    /// <summary>
    /// The row must exist. Single values such as price, count and drop are read from the first
    /// place of the list.
    /// </summary>
    private List<int> Box(string key) => server.Content.Row<WuYiDaLiBao>(key)!.value;

    /// <summary>
    /// At most as many as there are reward rows, in order of place, so that the nth leader belongs
    /// to the nth row.
    /// </summary>
    private List<Role> Leaders(int feast) => [.. board.First(server.Content.All<WuYiPaiHangBang>().Count, feast).Where(role => board.ScoreOf(role, feast) >= Least)];

    private void Watch()
    {
        // Comes before the next timer is set, so a start of the server also pays for feasts that
        // ended while it was down.
        PayLeaders();
        server.Time.After(server.Time.Until(IsOn ? Feast.End : Feast.Begin), () =>
        {
            foreach (var player in server.Players.Where(static player => player.IsInGame))
            {
                player.Tell(Describe(player.Role));
            }
            Watch();
        });
    }

    /// <summary>Of each feast once, even if the server slept through its end and through the next.</summary>
    private void PayLeaders()
    {
        var over = Feasts.Where(feast => feast.End <= Calendar.Now).Select(NumberOf).ToList();
        var paid = server.World.Own<PaidFeasts>();
        // 0 means that no feast has been noted yet: a new world only remembers the latest one and
        // pays nobody. With Last at 100 and 90, 100, 130 and 160 over, 130 and 160 are due.
        // FindAll runs at once, so it still sees the old Last.
        var due = paid.Last == 0 ? [] : over.FindAll(feast => feast > paid.Last);
        // Noted before the letters go out, so a failure among them doesn't lead to second letters
        // at the next run.
        paid.Last = over[^1];
        due.ForEach(PayLeaders);
    }

    private void PayLeaders(int feast)
    {
        // Roles that nobody plays are dropped only after the pairing. They keep their place, and
        // the player behind them gets the reward of his own rank, not a better one.
        foreach (var (role, reward) in Leaders(feast).Zip(server.Content.All<WuYiPaiHangBang>()).Where(static pair => pair.First.IsPlayed))
        {
            server.Feature<Mails>().Send(role, Setting("letter"), string.Format(CultureInfo.InvariantCulture, Setting("words"), reward.ID), Things(reward.itemId, reward.num), DaysOfLetter);
        }
    }

    private static IEnumerable<Enclosure> Things(List<int> items, List<int> counts) => items.Zip(counts, static (item, count) => new Enclosure(item, count));

    private void Thank(Role role, long diamonds)
    {
        board.Add(role, diamonds);
        var state = Current(role);
        // The gift belongs to the first recharge of a feast; later ones only add to the score.
        if (!state.HasGift)
        {
            state.HasGift = true;
            server.Feature<Mails>().Send(role, Setting("letter"), Setting("thanks"), Gifts.Select(static item => new Enclosure(item, 1)), DaysOfLetter);
        }
    }

    private IEnumerable<int> Gifts => Setting("displayId").Split(';').Select(static item => int.Parse(item, CultureInfo.InvariantCulture));

    private FeastState Current(Role role)
    {
        var state = role.Own<FeastState>();
        // The first call in a feast sets the point from which activity counts. Between feasts
        // Number is already that of the next one, so a call then would set it too early; callers
        // check IsOn first.
        if (state.Feast != Number)
        {
            (state.Feast, state.Bought, state.HasGift, state.Before) = (Number, 0, false, role.Own<Activity>().Total);
            Stages.Of(role, "feast").BeginAnew();
        }
        return state;
    }

    /// <summary>
    /// Total is read before Current may reset Before, so the first call gives 0. With 5000 before
    /// the feast and 5300 now, it is 300.
    /// </summary>
    private int ActivityOf(Role role) => (int)(role.Own<Activity>().Total - Current(role).Before);

    private int Left(Role role) => Box("count")[0] - Current(role).Bought;

    private List<AllCrazyInfo> States(Role role)
    {
        int activity = ActivityOf(role);
        return [.. server.Content.All<WuYiHeiFanTian>().Select(row => new AllCrazyInfo { cfgId = row.ID, status = Stages.Of(role, "feast").StateOf(row.ID, activity >= row.value) })];
    }

    private MayCrazyInfoNty TellActivity(Role role) => new() { vitalityValue = ActivityOf(role), info = { States(role) } };

    private MayInfoLoginPush Describe(Role role)
    {
        var push = new MayInfoLoginPush { runFlag = IsOn, activityType = Dress };
        // Must return before Left and ActivityOf, which would begin the next feast's state ahead
        // of time. Dress is then that of the coming feast.
        if (!IsOn)
        {
            return push;
        }

        (push.remainGiftCount, push.vitalityValue, push.lowlimit) = (Left(role), ActivityOf(role), Setting("lowlimit"));
        push.infos.AddRange(States(role));
        push.wuYiDaFangSongItems.AddRange(new[]
        {
            ("startTime", Feast.Begin.ToString(TimeForm, CultureInfo.InvariantCulture)),
            ("endTime", Feast.End.ToString(TimeForm, CultureInfo.InvariantCulture)),
            ("displayId", Setting("displayId")),
        }.Select(static setting => new MayInfoLoginPush.WuYiDaFangSong { key = setting.Item1, value = setting.Item2 }));
        foreach (string key in (ReadOnlySpan<string>)["price", "displayId"])
        {
            var setting = new MayInfoLoginPush.WuYiDaLiBao { key = key };
            setting.value.AddRange(Box(key));
            push.wuYiDaLiBaoItems.Add(setting);
        }
        foreach (var row in server.Content.All<WuYiHeiFanTian>())
        {
            var reward = new MayInfoLoginPush.WuYiHeiFanTian { ID = row.ID, value = row.value };
            reward.itemId.AddRange(row.itemId);
            reward.num.AddRange(row.num);
            push.wuYiHeiFanTianItems.Add(reward);
        }
        foreach (var row in server.Content.All<WuYiPaiHangBang>())
        {
            var reward = new MayInfoLoginPush.WuYiPaiHangBang { ID = row.ID };
            reward.itemId.AddRange(row.itemId);
            reward.num.AddRange(row.num);
            push.wuYiPaiHangBangItems.Add(reward);
        }
        return push;
    }

    private void CheckOn()
    {
        if (!IsOn)
        {
            throw new Refusal(Status.ACTIVITY_OVER);
        }
    }

    private BuyGiftRes Buy(Player player)
    {
        // Stands before Left for the sake of Current, not only for the refusal.
        CheckOn();
        if (Left(player.Role) < 1)
        {
            throw new Refusal(Status.GOODS_SELLOUT);
        }

        // Asked before paying, so a drop refused here costs no diamonds.
        server.Drops.Check(player.Role, Box("drop")[0]);
        player.Pay(Currency.Diamond, Box("price")[0]);
        Current(player.Role).Bought++;
        return new BuyGiftRes { items = { player.GiveDrop(Box("drop")[0]) } };
    }

    private GetCrazyAwardRes Claim(Player player, GetCrazyAwardReq ask)
    {
        CheckOn();
        var row = server.Content.Row<WuYiHeiFanTian>(ask.cfgId) ?? throw new Refusal(Status.INVALID_PARAMS);
        int activity = ActivityOf(player.Role);
        // Comes before Give, so a claim refused here hands out nothing.
        Stages.Of(player.Role, "feast").Claim(row.ID, activity >= row.value);
        return new GetCrazyAwardRes { cfgId = row.ID, items = { player.Give(row.itemId.Zip(row.num, static (item, count) => (item, (long)count))) } };
    }
}

/// <summary>The number of the last feast whose leaders have had their letters.</summary>
public sealed class PaidFeasts
{
    public int Last { get; set; }
}

/// <summary>What a role has had of one feast.</summary>
public sealed class FeastState
{
    /// <summary>Which.</summary>
    public int Feast { get; set; }

    /// <summary>How active the role had been before it.</summary>
    public long Before { get; set; }

    public int Bought { get; set; }

    public bool HasGift { get; set; }
}
