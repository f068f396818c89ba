using System.Reflection;
using Game;
using Package;

namespace Practice.Tests;

/// <summary>Plays an hour every day: quests, the modes that he hasn't played for longest, the day's chests, and all ways to grow.</summary>
internal sealed partial class DiligentPlayer
{
    private const double MinutesOfDay = 60;
    private const double MinutesOfQuest = 1;

    /// <summary>Of the ring and other work that comes every day, its fight too: the role finds its way by itself.</summary>
    private const double MinutesOfErrand = 0.5;

    private readonly PracticeServer server;
    private readonly WireClient client;
    private readonly string account;

    /// <summary>Features by their numbers.</summary>
    private readonly HashSet<int> used = [];

    /// <summary>Played today.</summary>
    private double minutes;

    public DiligentPlayer(PracticeServer server, WireClient client, string account)
    {
        (this.server, this.client, this.account) = (server, client, account);
        server.Answers.Did += (_, deed) =>
        {
            if (deed.Kind == DeedKind.SystemUsed)
            {
                used.Add(deed.Id);
            }
        };
        WinStage(Dungeons.First); // where the game begins
    }

    public int Won { get; private set; }

    public int Lost { get; private set; }

    /// <summary>Where today's experience came from, in hundredths of what a day should bring, and where the hour went.</summary>
    public SortedDictionary<string, (double Experience, double Minutes)> Sources { get; } = [];

    public Role Role => Player.Role;

    public long Power => server.Growth.Of(Role)[GameData.AttrType.Fighting];

    private Player Player => server.Players.First(player => player.Account == account);

    private Fight Fight => server.Feature<Fights>().Of(Player);

    private bool IsTired => minutes >= MinutesOfDay;

    /// <summary>What his time is enough for. He spends what he finds at once, for quests ask for that.</summary>
    /// <param name="hour">at which he has time: some modes have hours of their own</param>
    public void PlayDay(int hour)
    {
        minutes = 0;
        Sources.Clear();
        Wait(hour);
        Do(new OrganizeTeamReq()); // practice people fill it up
        Note("gifts", TakeGifts);
        Note("quests", FollowQuests);
        PlayModes(static mode => mode.System is SystemID.GodWeapon or SystemID.ExpertInstance or SystemID.ExpInstance);
        Note("energy", SpendEnergy);
        PlayModes(static _ => true);
        Note("quests", FollowQuests);
        Note("gifts", TakeGifts);
        BuyThings();
        Grow();
    }

    /// <summary>What each feature adds to his power, in per cent of what the level alone gives.</summary>
    public IEnumerable<string> DescribeWays()
    {
        var ways = (Action<Role, Attributes>)typeof(Answers).GetField(nameof(Answers.Grows), BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(server.Answers)!;
        var gains = ways.GetInvocationList().Cast<Action<Role, Attributes>>().Select(way =>
        {
            var sum = new Attributes();
            way(Role, sum);
            return (Name: way.Method.DeclaringType!.FullName!.Split('.', '+')[^(way.Method.DeclaringType.IsNested ? 2 : 1)], Power: Rules.FightingPower.Of(server.Content, sum.Types.Select(type => ((int)type, sum[type]))));
        }).ToList();
        double bare = Power - gains.Sum(static gain => gain.Power);
        return gains.Where(static gain => gain.Power > 0).OrderByDescending(static gain => gain.Power).Select(gain => $"{gain.Name} {gain.Power / bare:P0}");
    }

    public string DescribeGuild() => server.Feature<Guilds>().Of(Role) is { } guild ? $"level {guild.Level}, fund {guild.Fund}" : "none";

    /// <summary>Of the server's first days, with his score.</summary>
    public IEnumerable<string> DescribeContests() => server.World.Own<ContestResults>().ByType
        .Select(end => $"{(Package.OpenServerType.acType)end.Key}:{end.Value.FindIndex(standing => standing.Role == Role.Id) + 1}/{end.Value.Find(standing => standing.Role == Role.Id)?.Score}");

    private long Learnt => server.Content.All<GameData.GenericAttribute>().Where(row => row.lv < Role.Level).Sum(static row => (long)row.personExp) + Role.Exp;

    private void Note(string source, Action act)
    {
        var (learnt, begun, unit) = (Learnt, minutes, 30 + (20.0 * Role.Level));
        act();
        var today = Sources.GetValueOrDefault(source);
        Sources[source] = (today.Experience + ((Learnt - learnt) / unit), today.Minutes + minutes - begun);
    }

    private void Wait(int hour)
    {
        var span = server.Time.UntilMidnight - TimeSpan.FromDays(1) + TimeSpan.FromHours(hour) + TimeSpan.FromMinutes(2);
        if (span > TimeSpan.Zero)
        {
            server.Skip(span);
            client.ReadAll();
        }
    }

    /// <returns>whether the server has said yes</returns>
    private bool Do(object request)
    {
        client.Send(request);
        return client.ReadAll().TrueForAll(static frame => frame.State == 0);
    }

    /// <summary>Until it is refused.</summary>
    private void Repeat(object request, int most = 100)
    {
        while (most-- > 0 && Do(request))
        {
        }
    }

    private bool IsOpen(int system) => server.IsOpen(Role, system);

    private T Row<T>(object key) where T : class => server.Content.Row<T>(key);
}
