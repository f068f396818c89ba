namespace Practice;

/// <summary>
/// The lucky wheel, from Friday to Sunday. One buys things, and turns come with them; the first turn of the day is free. Who is
/// out of luck long enough wins the rarest prize, and who turns often opens boxes. What he leaves in them comes by letter on the next day.
/// </summary>
public sealed class LuckyWheel(PracticeServer server) : IFeature
{
    private const int Group = 1;
    private const int MostADay = 50;
    private const int Diamond = 3;
    private const int FirstWay = 1;
    private const uint BoxLetter = 8;

    private OpenTimes Times => field ??= server.Feature<Calendar>().Hours("00:00", "24:00", 5, 6, 7);

    private IEnumerable<ChouJiangDaoJu> Slots => server.Content.All<ChouJiangDaoJu>().Where(static slot => slot.set == Group);

    public void Register(Answers on)
    {
        on.Entered += Tell;
        on.NewDay += (player, _) => Tell(player);
        on.Request<LuckyDrawRotaryTableReq, LuckyDrawRotaryTableRes>(Turn);
        on.Request<OpenRotaryTableRewardReq, OpenRotaryTableRewardRes>(Open);
    }

    private void Check()
    {
        if (!server.Feature<Calendar>().IsOn(Times))
        {
            throw new Refusal(Status.OUT_OF_RANGE_OF_TIME);
        }
    }

    private WheelDay Today(Player player)
    {
        var day = player.Role.Own<WheelDay>();
        if (day.Day != server.Time.Day)
        {
            SendWhatIsLeft(player.Role, day);
            (day.Day, day.Turns, day.Boxes) = (server.Time.Day, 0, []);
        }
        return day;
    }

    private void SendWhatIsLeft(Role role, WheelDay day)
    {
        var left = server.Content.All<EWaiJiangLi>().Where(box => day.Turns >= box.numericalValue && !day.Boxes.Contains(box.id)).SelectMany(static box => box.reward).ToList();
        if (left.Count > 0)
        {
            server.Feature<Mails>().Send(role, BoxLetter, things: left.SelectMany(rule => server.Drops.Roll(role, rule)).Select(static item => new Enclosure(item.Item, item.Count)));
        }
    }

    private void Tell(Player player)
    {
        var (begin, end) = server.Feature<Calendar>().Stretch(Times);
        var day = Today(player);
        var news = new LuckyRotaryTableNty
        {
            groupId = Group,
            luckyCount = day.Luck,
            startTime = begin - 1, // clients leave out this second
            endTime = end,
            firstPlay = end == 0 || day.Turns > 0,
            playCount = day.Turns,
            maxLotteryCount = MostADay,
        };
        news.extraInfo.AddRange(server.Content.All<EWaiJiangLi>().Select(box => new ExtraItem
        {
            idx = box.id,
            Status = day.Boxes.Contains(box.id) ? ExtraItem.ENUM.hasGet : day.Turns >= box.numericalValue ? ExtraItem.ENUM.canGet : ExtraItem.ENUM.canNotGet,
        }));
        player.Tell(news);
    }

    private LuckyDrawRotaryTableRes Turn(Player player, LuckyDrawRotaryTableReq ask)
    {
        Check();
        var day = Today(player);
        var way = server.Content.Row<GouMaiDaoJu>(ask.Type);
        if (way == null || day.Turns >= MostADay)
        {
            throw new Refusal(way == null ? Status.INVALID_PARAMS : Status.NOT_ENOUGH_COUNT);
        }

        bool isFree = day.Turns == 0 && ask.Type == FirstWay;
        if (!isFree)
        {
            player.Pay(Diamond, way.diamond);
            player.Give(way.items, way.num);
        }

        var answer = new LuckyDrawRotaryTableRes();
        for (int turn = 0; turn < (isFree ? 1 : way.gift); turn++)
        {
            var won = Draw(day, way);
            player.Give(won.items, won.num);
            answer.rewards.Add(won.seat);
        }
        player.Did(DeedKind.SystemUsed, SystemID.LuckyWheel, answer.rewards.Count);
        Tell(player);
        return answer;
    }

    private ChouJiangDaoJu Draw(WheelDay day, GouMaiDaoJu way)
    {
        day.Turns++;
        day.Luck += way.luckyNum;
        if (day.Luck < way.over)
        {
            return server.Random.Draw([.. Slots], static slot => slot.probability);
        }
        day.Luck = 0;
        return Slots.MinBy(static slot => slot.probability)!;
    }

    private OpenRotaryTableRewardRes Open(Player player, OpenRotaryTableRewardReq ask)
    {
        Check();
        var day = Today(player);
        if (server.Content.Row<EWaiJiangLi>(ask.idx) is not { } box || day.Turns < box.numericalValue || !day.Boxes.Add(box.id))
        {
            throw new Refusal(Status.NOT_ENOUGH_COUNT);
        }

        var answer = new OpenRotaryTableRewardRes { rewards = { box.reward.SelectMany(player.GiveDrop) } };
        Tell(player);
        return answer;
    }
}

/// <summary>What a role has done at the lucky wheel today. Its luck stays.</summary>
public sealed class WheelDay
{
    public int Day { get; set; }
    public int Turns { get; set; }
    public int Luck { get; set; }
    public HashSet<int> Boxes { get; set; } = [];
}
