using Practice;

namespace Game.Tests;

/// <summary>A role in town, played against the practice server.</summary>
public abstract class TownGame : IDisposable
{
    protected readonly PracticeServer server;
    protected readonly Practice.Role role;
    protected readonly GameScreen screen;

    protected Play.Person Player => screen.Player;

    /// <summary>The one of the server that the role is in.</summary>
    protected Fight Fight => server.Feature<Fights>().Of(server.Playing(role.Id));

    /// <param name="prepare">gives the role what it has when it comes in</param>
    protected TownGame(Practice.Role role, Action<PracticeServer, Practice.Role> prepare = null, ServerOptions options = null)
    {
        options ??= new ServerOptions();
        options.Date ??= new DateTime(2026, 12, 8, 6, 0, 0, DateTimeKind.Local).ToUniversalTime(); // too early for what opens at its hours
        server = new PracticeServer(options);
        this.role = role;
        server.World.Roles.Add(role);
        server.Start();
        server.Do(() => KnowTheWay(role));
        if (prepare != null)
        {
            server.Do(() => prepare(server, role));
        }
        screen = new GameScreen(server);
        PrefsExt.SetIntPrefs($"{role.Id}Chapters", int.MaxValue); // or their cards cover the town as soon as a test begins
        screen.EnterTown(role.Account);
    }

    /// <summary>Nobody leads it to what has opened: a test presses what it has to.</summary>
    private void KnowTheWay(Practice.Role role)
    {
        foreach (var guide in server.Content.All<GameData.Guide>())
        {
            role.Own<GuideBook>().Done[guide.id] = 1;
        }
    }

    /// <summary>How many the role has, counted while the server stands still.</summary>
    protected long CountThings(int item)
    {
        var count = 0L;
        server.Do(() => count = server.Things.Count(role, item));
        return count;
    }

    public virtual void Dispose()
    {
        screen.Dispose();
        server.Dispose();
    }
}
