using System.Globalization;

namespace Practice;

/// <summary>Tells everybody of great deeds, those of practice people too, and now and then something worth knowing.</summary>
public sealed class WorldNews(PracticeServer server) : IFeature
{
    // What is told, by its row.
    private const int Grown = 1;
    private const int Strengthened = 2;
    private const int Found = 3;
    private const int Befriended = 4;
    private const int Polished = 5;
    private const int Victorious = 6;
    private const int Travelled = 7;
    private const int Honoured = 8;
    private const int Armed = 9;
    private const int Mounted = 10;
    private const int FirstAdvice = 11;

    /// <summary>Behind it stands what features tell themselves.</summary>
    private const int LastAdvice = 100;

    /// <summary>Items by their first type.</summary>
    private static readonly Dictionary<int, int> Finds = new() { [1] = Found, [5] = Polished, [6] = Befriended, [11] = Mounted };

    /// <summary>Orange.</summary>
    private const int Rare = 5;
    private const int FirstGreatLevel = 20;
    private const int GreatStep = 10;

    private static readonly TimeSpan BetweenDeeds = TimeSpan.FromMinutes(4);
    private static readonly TimeSpan BetweenAdvice = TimeSpan.FromMinutes(10);
    private static readonly TimeSpan BetweenSame = TimeSpan.FromMinutes(1);

    private readonly Dictionary<(long Role, int News), DateTime> told = [];
    private readonly Random random = new();

    public void Register(Answers on)
    {
        on.Did += (player, deed) => Report(player.Role, deed);
        server.LinkTime.After(BetweenDeeds, DoSomething);
        server.LinkTime.After(BetweenAdvice, Advise);
    }

    /// <param name="news">a row of `GuangBoNeiRong`</param>
    /// <param name="parts">what stands in its places</param>
    public void Tell(int news, params IEnumerable<DetailInfo> parts) =>
        server.TellAll(new NewBroadCastInfoPush { id = news, isAllScene = true, paramters = { parts } });

    private static DetailInfo Say(Role role) => new() { label = role.Name, id = role.Id };

    private static DetailInfo Say(Items item) => new() { label = "", cfgId = item.id };

    private static DetailInfo Say(string words) => new() { label = words };

    private static DetailInfo Say(long number) => Say(number.ToString(CultureInfo.InvariantCulture));

    private void Report(Role role, Deed deed)
    {
        var (news, what) = deed.Kind switch
        {
            DeedKind.LevelReached when deed.Amount >= FirstGreatLevel && deed.Amount / GreatStep > deed.Id / GreatStep => (Grown, Say(deed.Amount / GreatStep * GreatStep)),
            DeedKind.PieceStrengthened when deed.Amount % GreatStep == 0 => (Strengthened, Say(deed.Amount)),
            DeedKind.ItemGot when server.Content.Row<Items>(deed.Id) is { color: >= Rare } item => (Finds.GetValueOrDefault(item.firstType), Say(item)),
            DeedKind.BossSlain when deed.Amount > 0 && server.Content.Row<Monster>((uint)deed.Id) is { } boss => (Victorious, Say(server.Content.Text(boss.name))),
            DeedKind.MainTaskDone when ChapterOf(deed.Id) < ChapterOf(role.Own<QuestLog>().Main) => (Travelled, Say(ChapterOf(deed.Id))),
            DeedKind.VipReached => (Honoured, Say(deed.Amount)),
            DeedKind.GodWeaponGot when server.Content.Row<Artifact>(deed.Id) is { } weapon => (Armed, Say(server.Content.Text(weapon.name))),
            _ => (0, new DetailInfo()),
        };
        if (news > 0 && IsNew(role, news))
        {
            Tell(news, Say(role), what);
        }
        server.Feature<RedPackets>().Share(role, deed);
    }

    /// <summary>Who opens ten chests is told of once.</summary>
    private bool IsNew(Role role, int news)
    {
        var now = server.LinkTime.Now;
        bool isNew = !told.TryGetValue((role.Id, news), out var last) || now - last > BetweenSame;
        if (isNew)
        {
            told[(role.Id, news)] = now;
        }
        return isNew;
    }

    private static int ChapterOf(int quest) => quest / 100 % 100;

    /// <summary>Practice people have their good days, too.</summary>
    private void DoSomething()
    {
        server.LinkTime.After(BetweenDeeds, DoSomething);
        if (!server.HasListeners || server.World.Roles.FindAll(role => !role.IsPlayed) is not { Count: > 0 } people)
        {
            return;
        }

        var role = random.Pick(people);
        var pieces = server.Content.All<Items>().Where(item => item is { firstType: 1, color: Rare } && item.career == role.Career && item.minLv <= role.Level).ToList();
        var bosses = server.Feature<WildBosses>().All;
        Report(role, random.Next(3) > 0 || bosses.Count == 0
            ? new Deed(DeedKind.ItemGot, random.Pick(pieces).id, 1)
            : new Deed(DeedKind.BossSlain, random.Pick(bosses).Kind, 1));
    }

    private void Advise()
    {
        server.LinkTime.After(BetweenAdvice, Advise);
        if (server.HasListeners && server.Content.All<GuangBoNeiRong>().Where(static row => row.id is >= FirstAdvice and <= LastAdvice).ToList() is { Count: > 0 } advice)
        {
            Tell(random.Pick(advice).id);
        }
    }
}
