namespace Practice;

/// <summary>
/// Two guilds and five mines, until the time is up or one of them has gathered enough. It goes by the world's clock, also where
/// nobody looks on.
/// </summary>
public sealed partial class GuildWarMatch
{
    /// <summary>The city between the mines.</summary>
    public const int City = 10131;

    // Points of the city. The client knows its side by the first.
    public const int LeftBase = 8;
    internal const int RightBase = 9;

    /// <summary>So many mines lie on the left.</summary>
    private const int LeftMines = 3;

    /// <summary>Rows of letters.</summary>
    private const uint GoodsLetter = 7941;
    private const uint StreakLetter = 7942;
    private const uint UpsetLetter = 7943;

    private static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    private readonly PracticeServer server;
    private readonly Dictionary<long, GuildWarFighter> fighters = [];
    private readonly Dictionary<Guild, int> resources = [];
    private readonly List<GuildWarMine> mines;
    private Guild? winner;

    /// <summary>Those who play hear of changes once a second.</summary>
    private bool hasChanged;

    public GuildWarMatch(PracticeServer server, Guild left, Guild right, int endUtc)
    {
        (this.server, Left, Right, EndUtc, Begun) = (server, left, right, endUtc, server.Time.Second);
        mines = [.. server.Content.All<JunTuanZhanDou>().Select(static row => new GuildWarMine(row))];
        CallPeople();
        server.Time.After(Second, GoOn);
    }

    public Guild Left { get; }

    public Guild Right { get; }

    public int EndUtc { get; }

    public bool IsOver => winner != null;

    /// <summary>Called with the winner, before anybody is paid.</summary>
    public Action<Guild>? Won { get; init; }

    /// <summary>Who has joined his guild later doesn't fight for it.</summary>
    internal int Begun { get; }

    /// <summary>The city of this match: others have one of their own.</summary>
    internal long Field => Left.Id;

    /// <summary>Ends it, if it still goes on, and tells everybody who has won.</summary>
    public void End()
    {
        if (IsOver)
        {
            return;
        }

        winner = FindWinner();
        Won?.Invoke(winner);
        foreach (var mine in mines)
        {
            mine.Fight?.Do(() => mine.Fight?.End(false));
        }
        TellResult();
        Pay();
        fighters.Values.Where(static fighter => fighter is { IsThere: true, Role.IsPlayed: false }).ToList().ForEach(SendHome);
    }

    internal int Setting(string key) => int.TryParse(server.Content.Row<JunTuanZhanXinXi>(key)?.value, out var number) ? number : 0;

    /// <summary>Null for who has never come.</summary>
    public GuildWarFighter? Find(Role role) => fighters.GetValueOrDefault(role.Id);

    internal (float X, float Y) BaseOf(Guild guild) => server.Content.Point(City, guild == Left ? LeftBase : RightBase);

    /// <summary>Somebody comes into the city. What he has done before still counts.</summary>
    internal GuildWarFighter Enter(Role role, Guild guild)
    {
        if (!fighters.TryGetValue(role.Id, out var fighter))
        {
            fighters[role.Id] = fighter = new GuildWarFighter(role, guild);
            server.Playing(role.Id)?.Did(DeedKind.SystemUsed, SystemID.GuildWarReward); // who leaves before the end has taken part, too
        }
        fighter.IsThere = hasChanged = true;
        if (role.IsPlayed)
        {
            FillPlaces();
        }
        return fighter;
    }

    internal void Leave(GuildWarFighter fighter)
    {
        (fighter.IsThere, fighter.Mine) = (false, 0);
        hasChanged = true;
        if (fighter.Role.IsPlayed)
        {
            FillPlaces();
        }
    }

    /// <summary>He stands again, unhurt.</summary>
    internal void Raise(GuildWarFighter fighter)
    {
        (fighter.UpAt, fighter.Health) = (0, 1);
        hasChanged = true;
        if (PlayerOf(fighter) is { } player)
        {
            player.Tell(DescribeState(fighter));
        }
    }

    private Guild Other(Guild guild) => guild == Left ? Right : Left;

    private bool IsAbroad(GuildWarMine mine, Guild guild) => mine.Id <= LeftMines != (guild == Left);

    /// <summary>Those of them who stand there and can fight.</summary>
    private List<GuildWarFighter> At(GuildWarMine mine, Guild guild) =>
        [.. fighters.Values.Where(fighter => fighter.Mine == mine.Id && fighter.Guild == guild && fighter.IsUp)];

    /// <summary>Null for practice people, and for who isn't there.</summary>
    private Player? PlayerOf(GuildWarFighter fighter) => fighter.IsThere ? server.Playing(fighter.Role.Id) : null;

    private void GoOn()
    {
        if (IsOver)
        {
            return;
        }

        server.Time.After(Second, GoOn);
        foreach (var fighter in fighters.Values.Where(fighter => fighter is { IsUp: false, Mine: 0 } && fighter.UpAt <= server.Time.Second))
        {
            Raise(fighter);
        }
        LeadPeople();
        mines.ForEach(Work);
        if (hasChanged)
        {
            hasChanged = false;
            TellState();
        }
        if (Setting("ResourcesLimit") is > 0 and var enough && resources.Values.Any(held => held >= enough))
        {
            End();
        }
    }

    /// <summary>A second at a mine: who is alone there takes it, where both are somebody may fall.</summary>
    private void Work(GuildWarMine mine)
    {
        var (left, right) = (At(mine, Left), At(mine, Right));
        if (left.Count > 0 && right.Count > 0)
        {
            if (mine.Fight == null)
            {
                Reckon(left, right);
            }
        }
        else if (left.Count + right.Count == 0)
        {
            mine.Rest();
        }
        else
        {
            var guild = left.Count > 0 ? Left : Right;
            if (mine.Take(guild, left.Count + right.Count))
            {
                hasChanged = true;
                Report(MineTaken, guild.Name, NameOf(mine));
                TellRiches(mine);
            }
        }
        if (mine.HasMoved())
        {
            TellProgress(mine);
        }
        if (mine.Owner is { } owner && mine.Yield(IsAbroad(mine, owner)) is > 0 and var yield)
        {
            Gain(owner, yield);
            At(mine, owner).ForEach(fighter => Gain(fighter, yield));
        }
    }

    private void Gain(Guild guild, int amount)
    {
        resources[guild] = ResourcesOf(guild) + amount;
        hasChanged = true;
    }

    private int ResourcesOf(Guild guild) => resources.GetValueOrDefault(guild);

    /// <summary>What he gathers for himself: he is paid by it.</summary>
    private void Gain(GuildWarFighter fighter, int amount)
    {
        fighter.Resources += amount;
        fighter.ResourcesHere += amount;
        PlayerOf(fighter)?.Tell(DescribeResources(fighter));
    }

    /// <summary>The more somebody has fallen the longer he lies.</summary>
    private void Fall(GuildWarFighter loser, GuildWarFighter? victor)
    {
        loser.UpAt = server.Time.Second + Math.Min(Setting("LongestWait"), Setting("Wait") + Setting("WaitMore") * loser.Falls);
        loser.Falls++;
        (loser.Health, loser.Streak, hasChanged) = (0, 0, true);
        if (victor == null)
        {
            return;
        }

        victor.Kills++;
        if (++victor.Streak % StreakStep == 0)
        {
            Report(Streak, victor.Role.Name, $"{victor.Streak}");
        }
        if (mines.Find(mine => mine.Id == loser.Mine) is { } place)
        {
            Gain(victor.Guild, place.Row.KillResource);
            Gain(victor, place.Row.KillResource);
        }
    }

    /// <summary>More goods, then more blows, then the stronger guild.</summary>
    private Guild FindWinner()
    {
        return new[] { Left, Right }.OrderByDescending(ResourcesOf).ThenByDescending(KillsOf).ThenByDescending(server.Feature<Guilds>().PowerOf).First();

        int KillsOf(Guild guild) => fighters.Values.Where(fighter => fighter.Guild == guild).Sum(static fighter => fighter.Kills);
    }

    /// <summary>Everybody for what he has gathered, and for a match against the last champions, or as one of them.</summary>
    private void Pay()
    {
        var mails = server.Feature<Mails>();
        foreach (var fighter in fighters.Values.Where(static fighter => fighter.Role.IsPlayed))
        {
            if (server.Content.All<JunTuanZhanZiYuanJiangLi>().LastOrDefault(row => fighter.Resources >= int.Parse(row.Resource)) is { } pay)
            {
                mails.Send(fighter.Role, GoodsLetter, Other(fighter.Guild).Name, $"{fighter.Resources}", pay.reward.Select(static gift => new Enclosure(gift.key, gift.value)));
            }
            if (fighter.Guild != winner)
            {
                continue;
            }
            if (IsChampion(winner))
            {
                mails.Send(fighter.Role, StreakLetter, Other(winner).Name, "", new Enclosure(Setting("RankingReward"), 1));
            }
            else if (IsChampion(Other(winner)))
            {
                mails.Send(fighter.Role, UpsetLetter, Other(winner).Name, "", new Enclosure(Setting("EndReward"), 1));
            }
        }
    }

    private static bool IsChampion(Guild guild) => guild.WarRank == 1;
}
