using System.Diagnostics;
using Package;
using Practice;

namespace Game.Tests;

/// <summary>The client's network as start-up leaves it, with a practice server. Game time runs faster than the clock.</summary>
public sealed class NetworkRig : IDisposable
{
    private const float Frame = 1f / 30;
    private readonly GameScreen screen;
    private readonly EngineHost host;
    private readonly GameFolder folder;

    /// <param name="screen">where a test looks at the views; without it they can't open</param>
    public NetworkRig(GameScreen screen = null)
    {
        this.screen = screen;
        if (screen == null)
        {
            host = new EngineHost(HostOptions.Headless);
            TimerHeap.Clear();
            folder = new GameFolder();
        }
        if (GamePackets.SendPackets.Count == 0)
        {
            GamePackets.Register();
        }
        Loom.Initialize();
        NetworkService.Instance.Init();
        NetworkManager.Instance.Init();
        ReconnectManager.Instance.Init();
        // A game that quit before in this process has switched it off.
        ReconnectManager.Instance.Enable = true;
        NetworkManager.RemoveListenEvent<SwitchMapRes>(MySceneManager.Instance.SwitchMapResp, ServerType.Data); // roles have no scene here
        Server.Start();
    }

    public RunningServer Server { get; } = new();

    private static bool IsConnecting => Enum.GetValues<ServerType>().Any(type => Link(type)?.ConnectState == NetworkConnectState.Connecting);

    public static NetworkConnection Link(ServerType type) => NetworkService.Instance.GetConnection(type);

    /// <summary>Runs the game until something holds.</summary>
    public void Until(Func<bool> holds, string what)
    {
        var watch = Stopwatch.StartNew();
        while (!holds())
        {
            Assert.True(watch.Elapsed < Patience.Span, $"{what} does not come");
            Step();
            // The client gives up after seconds of game time; so much of the real one must be enough for an answer.
            Thread.Sleep(5);
        }
    }

    /// <summary>Lets so much game time pass.</summary>
    public void Pass(double seconds)
    {
        for (; seconds > 0; seconds -= Frame)
        {
            Step();
        }
    }

    public void Step()
    {
        if (host != null)
        {
            host.Step(Frame);
            TimerHeap.TickReal(Frame);
        }
        screen?.Player.Step();
        TimerHeap.Tick();
        NetworkManager.Instance.Update(Frame);
        // An attempt has three seconds of game time; a busy machine needs some of them for real.
        SpinWait.SpinUntil(() => !IsConnecting, TimeSpan.FromSeconds(Frame));
    }

    public void Connect(Port port, ServerType type)
    {
        var outcome = 0;
        NetworkService.Instance.ConnectByIPEndPoint(port.Address, type, () => outcome = 1, () => outcome = 2);
        Until(() => outcome != 0, "the connection");
        Assert.Equal(1, outcome);
    }

    /// <summary>The next record of a type.</summary>
    public T Expect<T>(Action ask, ServerType table = ServerType.Data)
    {
        var taken = default(T);
        var hasCome = false;
        void handler(short state, T down) => (taken, hasCome) = (down, true);
        NetworkManager.AddListenEvent<T>(handler, table);
        ask();
        Until(() => hasCome, typeof(T).Name);
        NetworkManager.RemoveListenEvent<T>(handler, table);
        return taken;
    }

    /// <summary>From the account into the game.</summary>
    public void LogIn(string name)
    {
        Connect(Server.Data, ServerType.Data);
        Expect<LoginAuthRes>(() => NetworkManager.Send(new LoginAuthReq { account = name }, ServerType.Data));
        var role = Expect<CreateRoleRes>(() => NetworkManager.Send(new CreateRoleReq { roleName = name, typeId = 4 }, ServerType.Data)).info;
        EntityWorld.Instance.EntSelf = new EntitySelf { ID = role.roleId };
        Expect<ChatServerInfo>(() => NetworkManager.Send(new LoginReq { roleId = role.roleId }, ServerType.Data));
    }

    public void Dispose()
    {
        NetworkManager.Instance.ShutDownAllServer();
        ReconnectManager.Instance.Release();
        NetworkManager.Instance.Release();
        NetworkService.Instance.Release();
        if (MySceneManager.Instance.IsFirstInited)
        {
            NetworkManager.AddListenEvent<SwitchMapRes>(MySceneManager.Instance.SwitchMapResp, ServerType.Data);
        }
        EntityWorld.Instance.EntSelf = null;
        Server.Dispose();
        if (host != null)
        {
            TimerHeap.Clear();
            host.Dispose();
            folder.Dispose();
        }
        Complaints.None(Server.Log.BrokenRules.Concat(Server.Log.Failures));
    }
}
