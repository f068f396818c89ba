using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Text;
using Package;

namespace Game;

/// <summary>The developers' command line, and the switches that it moves.</summary>
public sealed partial class ClientGMManager
{
    public const string GM_PREFIX_SERVER_AND_CLIENT = "##";
    public const string GM_PREFIX_SERVER = "#";
    public const string GM_PREFIX_CLIENT = "-";

    private const int PrivateChannel = 4;

    public static ClientGMManager Instance { get; } = new();

    /// <summary>This launch is a developer's. Players must not lose lines of their chat to the console.</summary>
    public static bool IsForDevelopers { get; set; }

    /// <summary>Typed to oneself, it opens the console of a build for phones, which names its own here. Empty, nothing does.</summary>
    public static string PermissionCode { get; set; } = "";

    /// <summary>Somebody has typed it.</summary>
    public static bool IsPermission { get; set; }

    private static readonly Dictionary<string, Action<GMLine>> commands = new(
        [.. GMConsoleCommands.All, .. GMEntityCommands.All, .. GMFightCommands.All, .. GMPictureCommands.All, .. GMViewCommands.All, .. GMAssetCommands.All, .. GMPlatformCommands.All],
        StringComparer.OrdinalIgnoreCase);

    private GMWindow? window;

    /// <summary>Ids of skeletal effects that are not to be played, between commas.</summary>
    public string spineout_ids = "";

    /// <summary>An effect that is not to be played.</summary>
    public int fxout_id;

    /// <summary>No system waits for a level or a task.</summary>
    public bool IsAlwaysOpen { get; set; }

    /// <summary>Whether a few answers may be missing before the server counts as too slow for a fight.</summary>
    public bool BattleSwitch00 { get; set; } = true;

    /// <summary>Logs every second of the battle's clock.</summary>
    public bool TimeSwitch00 { get; set; }

    /// <summary>Logs how far the server lags behind in a fight.</summary>
    public bool BattleLog { get; set; }

    /// <summary>A phone that comes back from the background sends no heartbeat at once.</summary>
    public bool netSwitch00 { get; set; }

    /// <summary>What the server has said to the last line.</summary>
    public string ServerAnswer { get; internal set; } = "";

    /// <summary>Which instances asked to be settled, and when.</summary>
    public List<(int InstanceDataID, DateTime Time)> SendSettleReq { get; } = [];

    /// <summary>When the request to settle a dungeon went to the socket. The link's thread writes, the console reads.</summary>
    public ConcurrentQueue<DateTime> NetSendSettleReq { get; } = new();

    public ConcurrentQueue<(DateTime Time, SocketError Result)> NetSendSettleReqCode { get; } = new();

    public bool IsPermissionOn(int channel) => IsForDevelopers || (IsPermission && channel == PrivateChannel);

    /// <summary>Shows or hides the window with the command line.</summary>
    public bool GMOpen
    {
        get => window is { Enabled: true } && window;
        set
        {
            if (value && !window)
            {
                window = new SceneObject("GM").AddComponent<GMWindow>();
                EngineObject.KeepOnLoad(window.SceneObject);
            }
            window?.Enabled = value;
        }
    }

    public void ShowDebugInfo(bool isShow)
    {
        SystemConfig.IsDebugInfoOn = isShow;
        Show<DebugInfoUIViewManager>(isShow);
    }

    public void ShowPing(bool isShow)
    {
        SystemConfig.IsDebugPing = isShow;
        Show<PingDebug>(isShow);
    }

    public void ShowLog(bool isOn) => Debuger.EnableLog = Log.ShowsInfo = isOn;

    /// <summary>As players have it.</summary>
    public void ReleaseSetting()
    {
        ShowDebugInfo(false);
        ShowPing(false);
        ShowLog(false);
    }

    /// <summary>Nobody but the player's role does anything by himself.</summary>
    public void Stopallai()
    {
        SetMinds<EntityPlayer>(false);
        SetMinds<EntityMonster>(false);
        SetMinds<EntityPet>(false);
    }

    /// <summary>A line with its prefix, which says who obeys it. Null where only the server does: its answer comes later.</summary>
    public string? Obey(string line)
    {
        if (line.StartsWith(GM_PREFIX_SERVER))
        {
            SendToServer(line);
        }
        return line.StartsWith(GM_PREFIX_SERVER_AND_CLIENT) ? GetGMResult(line[GM_PREFIX_SERVER_AND_CLIENT.Length..])
            : line.StartsWith(GM_PREFIX_SERVER) ? null
            : GetGMResult(line);
    }

    public void SendToServer(string line)
    {
        ServerAnswer = "";
        NetworkManager.Send(new GMCommandReq { content = line }, ServerType.Chat);
    }

    /// <summary>Runs a command of the client. What it can't read ends it with an exception; one that there isn't does nothing.</summary>
    public string GetGMResult(string line)
    {
        var output = new StringBuilder();
        if (FindCommand(line) is { } word)
        {
            commands[word](new GMLine(line[word.Length..], output));
        }
        return output.Append('\n').ToString();
    }

    internal static void SetMinds<T>(bool isOn) where T : EntityParent
    {
        foreach (var entity in EntityWorld.Instance.GetEntities<T>().Values)
        {
            if (isOn)
            {
                entity.GetAIManager()?.Active();
            }
            else
            {
                entity.GetAIManager()?.Deactive();
            }
        }
    }

    /// <summary>Beside the application, for as long as it runs.</summary>
    private static void Show<T>(bool isShow) where T : GuiPanel, new()
    {
        if (ClientApp.Instance is not { } game || !game)
        {
            return;
        }
        if (isShow)
        {
            XUtility.AddMissingComponent<T>(game.SceneObject);
        }
        else if (game.GetComponent<T>() is { } panel)
        {
            EngineObject.Destroy(panel);
        }
    }

    /// <summary>The longest that the line begins with.</summary>
    private static string? FindCommand(string line) =>
        commands.Keys.Where(word => line.StartsWith(word, StringComparison.OrdinalIgnoreCase)).MaxBy(static word => word.Length);

}
