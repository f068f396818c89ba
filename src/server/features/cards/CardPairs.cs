namespace Practice;

/// <summary>Deals cards in pairs, checks that all were found, and pays by the time that it took on the server's clock.</summary>
public sealed class CardPairs(PracticeServer server) : IFeature
{
    private const string Kind = "card pairs";
    private const int Pairs = 9;
    private const int TriesADay = 2;
    private const int ForVip = 13; // a kind of privileges
    private const int Shown = 10;
    private const int Slowest = 3600; // seconds

    private readonly Dictionary<long, Deal> deals = [];
    private Board board = null!;

    public void Register(Answers on)
    {
        board = new Board(server, Kind) { Season = () => server.Time.Day, Usual = static (role, _) => Slowest - 50 - (int)(role.Id * 7 % 200) };
        on.Entered += player =>
        {
            deals.Remove(player.Role.Id);
            player.Send(Describe(player));
        };
        on.NewDay += (player, _) => player.Tell(Describe(player));
        on.Request<MemoryFlopOpenUIReq, MemoryFlopOpenUIRes>((_, _) => new MemoryFlopOpenUIRes
        {
            rankInfo = { board.First(Shown).Select(role => new MemoryFlopRankInfo { id = role.Id, name = role.Name, passTime = Slowest - (int)board.ScoreOf(role) }) },
        });
        on.Request<BeginMemoryFlopReq, BeginMemoryFlopRes>(Begin);
        on.Request<EndMemoryFlopReq, EndMemoryFlopRes>(End);
        on.Request<ExtendMemoryFlopTimesReq, ExtendMemoryFlopTimesRes>((player, _) =>
        {
            var (today, prices) = (Today(player), server.Content.Row<FanPaiSheZhi>("price")!.date);
            today.CheckUsedUp(TriesADay);
            if (today.Bought >= server.Feature<Vip>().Times(player.Role, ForVip))
            {
                throw new Refusal(Status.UPPER_LIMITED_BUY_TIMES);
            }

            player.Pay(Currency.Diamond, prices[Math.Min(today.Bought, prices.Count - 1)]);
            today.Bought++;
            player.Tell(Describe(player));
            return new ExtendMemoryFlopTimesRes();
        });
    }

    private static Daily Today(Player player) => Daily.Of(player, Kind);

    private static MemoryFlopInfoNty Describe(Player player) => new() { todayRestTimes = Today(player).Left(TriesADay), todayExtendTimes = Today(player).Bought };

    private BeginMemoryFlopRes Begin(Player player, BeginMemoryFlopReq ask)
    {
        if (!server.IsOpen(player.Role, SystemID.MemCollab) || Today(player).Left(TriesADay) < 1)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        Today(player).Used++;
        var kinds = server.Content.All<ChongWuLianLianKan>().Select(static row => row.id).ToArray();
        server.Random.Shuffle(kinds);
        int[] cards = [.. kinds.Take(Pairs), .. kinds.Take(Pairs)];
        server.Random.Shuffle(cards);
        deals[player.Role.Id] = new Deal(cards, server.LinkTime.Second);
        player.Tell(Describe(player));
        return new BeginMemoryFlopRes { cardIndex = { cards } };
    }

    private EndMemoryFlopRes End(Player player, EndMemoryFlopReq ask)
    {
        if (!deals.TryGetValue(player.Role.Id, out var deal) || !deal.IsSolvedBy(ask.cardArrange))
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        deals.Remove(player.Role.Id);
        int seconds = Math.Min(Slowest - 1, server.LinkTime.Second - deal.Begun);
        board.Raise(player.Role, Slowest - seconds);
        var grades = server.Content.All<FanPaiPingFenSheZhi>().OrderBy(static row => row.value).ToList();
        var grade = grades.Find(row => seconds <= row.time) ?? grades[^1];
        player.Did(DeedKind.SystemUsed, SystemID.MemCollab);
        return new EndMemoryFlopRes { passTime = seconds, scoreRewards = { player.GiveDrop(grade.reward) } };
    }

    private sealed record Deal(int[] Cards, int Begun)
    {
        /// <summary>Every place once, two and two alike.</summary>
        public bool IsSolvedBy(List<int> places) =>
            places.Count == Cards.Length
            && places.Distinct().Count() == places.Count
            && places.TrueForAll(place => place >= 0 && place < Cards.Length)
            && places.Chunk(2).All(pair => Cards[pair[0]] == Cards[pair[1]]);
    }
}
