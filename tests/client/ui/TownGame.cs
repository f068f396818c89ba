using Practice;

namespace Game.Tests;

/// <summary>A role in town, played against the practice server.</summary>
public abstract class TownGame : IDisposable
{
    protected readonly RunningServer server;
    protected readonly GameScreen screen;
    private readonly Practice.Role role;

    protected Play.Person Player => screen.Player;

    /// <summary>The role's.</summary>
    protected long Id { get; }

    /// <param name="prepare">gives the role what it has when it comes in</param>
    protected TownGame(Practice.Role role, Action<PracticeServer, Practice.Role> prepare = null, ServerOptions options = null)
    {
        options ??= new ServerOptions();
        options.Date ??= new DateTime(2026, 12, 8, 6, 0, 0, DateTimeKind.Local).ToUniversalTime(); // too early for what opens at its hours
        server = new RunningServer(options);
        this.role = role;
        Id = role.Id;
        try
        {
            Do(static (server, role) => server.World.Roles.Add(role));
            server.Start();
            Do(KnowTheWay);
            Do(prepare ?? (static (_, _) => { }));
            screen = new GameScreen(server);
            PrefsExt.SetIntPrefs($"{Id}Chapters", int.MaxValue); // or their cards cover the town as soon as a test begins
            screen.EnterTown(role.Account);
        }
        catch
        {
            screen?.End();
            server.Dispose();
            throw;
        }
    }

    /// <summary>Touches the server's world, which stands still meanwhile.</summary>
    protected void Do(Action<PracticeServer, Practice.Role> act) => server.Do(server => act(server, role));

    protected void Do(Action<Practice.Role> act) => Do((_, role) => act(role));

    protected T Ask<T>(Func<PracticeServer, Practice.Role, T> ask) => server.Ask(server => ask(server, role));

    protected T Ask<T>(Func<Practice.Role, T> ask) => Ask((_, role) => ask(role));

    /// <summary>The same for the fight that the role is in; null is none.</summary>
    protected void InFight(Action<Fight> act) => server.InFight(Id, act);

    protected T InFight<T>(Func<Fight, T> ask) => server.InFight(Id, ask);

    /// <summary>Those who still stand.</summary>
    protected static List<Fighter> Foes(Fight fight) => [.. fight.Fighters.Where(static fighter => fighter is { IsDead: false, Camp: Fight.MonsterCamp })];

    /// <summary>How many the role has.</summary>
    protected long CountThings(int item) => Ask((server, role) => server.Things.Count(role, item));

    public virtual void Dispose()
    {
        screen.Dispose();
        server.Dispose();
    }

    /// <summary>Nobody leads it to what has opened: a test presses what it has to.</summary>
    private static void KnowTheWay(PracticeServer server, Practice.Role role)
    {
        foreach (var guide in server.Content.All<GameData.Guide>())
        {
            role.Own<GuideBook>().Done[guide.id] = 1;
        }
    }
}
