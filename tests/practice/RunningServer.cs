#nullable enable
global using RunningServer = Play.RunningServer;
using Practice;

namespace Play;

/// <summary>
/// A practice server that runs by itself. Its world is handed out by <see cref="Do"/> and <see cref="Ask"/> alone, while the server
/// stands still; everything else here can be used at any time. SLOW_SERVER in the environment makes it hear everything late, by so many milliseconds.
/// </summary>
public sealed class RunningServer(ServerOptions? options = null) : IDisposable
{
    private readonly PracticeServer server = new(SlowDown(options ?? new ServerOptions()));

    /// <summary>As a client is told it.</summary>
    public string Address => Web.Address.ToString();

    public Port Login => server.Login;
    public Port Data => server.Data;
    public Port Chat => server.Chat;
    public Port Cross => server.Cross;
    public WebSite Web => server.Web;
    public Journal Log => server.Log;

    public void Start() => server.Start();

    public void Do(Action<PracticeServer> act) => server.Do(() => act(server));

    public T Ask<T>(Func<PracticeServer, T> ask)
    {
        var answer = default(T);
        Do(server => answer = ask(server));
        return answer!;
    }

    /// <summary>The same for the fight that a role is in; null is none.</summary>
    public void InFight(long role, Action<Fight?> act) => Do(server => act(FightOf(server, role)));

    public T InFight<T>(long role, Func<Fight?, T> ask) => Ask(server => ask(FightOf(server, role)));

    public void Skip(TimeSpan span) => server.Skip(span);

    public void SkipUntil(Func<PracticeServer, bool> holds, TimeSpan step)
    {
        while (!Ask(holds))
        {
            Skip(step);
        }
    }

    public void Dispose() => server.Dispose();

    private static Fight? FightOf(PracticeServer server, long role) => server.Playing(role) is { } player ? server.Feature<Fights>().Of(player) : null;

    private static ServerOptions SlowDown(ServerOptions options)
    {
        options.Slowness = TimeSpan.FromMilliseconds(int.Parse(Environment.GetEnvironmentVariable("SLOW_SERVER") ?? "0"));
        return options;
    }
}
