/*
 * Maps the words of the GM console to actions on the console itself, the log outputs, and the
 * network links with their checks. Each action gets the GMLine and reads its arguments from there;
 * answers go to line.Output or, for a few commands, straight to Log. Short actions are written in
 * the table and longer ones are the private methods below it. No state is kept here: the commands
 * change ClientGMManager, SystemConfig, and the network and log singletons.
 */
namespace Game;

/// <summary>The console itself, the links and their clocks.</summary>
internal static class GMConsoleCommands
{
    /// <summary>
    /// Fetched whenever a command runs, not when the table is built. Inside this class the name
    /// hides System.Console.
    /// </summary>
    private static ClientGMManager Console => ClientGMManager.Instance;

    /// <summary>
    /// Keys are matched with regard to case, so a word has to arrive in lower case. A key entered
    /// twice would not fail: the later action would silently replace the earlier.
    /// </summary>
    public static readonly Dictionary<string, Action<GMLine>> All = new()
    {
        ["close"] = static _ => Console.GMOpen = false,
        ["unlock"] = static _ => Console.IsAlwaysOpen = true,
        ["lock"] = static _ => Console.IsAlwaysOpen = false,
        ["panel"] = SwitchPanel,
        ["debug"] = static line => line.Switch(Console.ShowDebugInfo),
        ["ping"] = static line => line.Switch(Console.ShowPing),
        ["pingopen"] = static _ => SystemConfig.IsDebugPing = true,
        ["pingclose"] = static _ => SystemConfig.IsDebugPing = false,
        ["release"] = static _ => Console.ReleaseSetting(),
        ["log"] = SwitchLog,
        ["netshut"] = ShutDown,
        ["netstate"] = line => line.Output.Append(Describe(line.Rest)),
        ["packetinterval"] = static line => NetworkManager.Instance.HandlePacketIntervel = line.Decimal(0),
        ["netcheck"] = static line => line.SwitchBehind("00", isOn => Console.netSwitch00 = isOn),
        ["timecheck"] = static line => line.SwitchBehind("00", isOn => Console.TimeSwitch00 = isOn),
        ["battlecheck"] = static line =>
        {
            // The line is offered to all three switches in turn, since none of the calls ends the
            // action early.
            line.SwitchBehind("00", static isOn => Console.BattleSwitch00 = isOn);
            // Off is a choice too: it puts the check back to Time, where on picks Count.
            line.SwitchBehind("01", static isOn =>
                GlobalBattleNetwork.Instance.CurCowardCheckType = isOn ? CowardCheck.CowardCheckType.Count : CowardCheck.CowardCheckType.Time);
            line.SwitchBehind("log", static isOn => Console.BattleLog = isOn);
        },
        ["battlelog"] = static line => line.Switch(static isOn => ClientApp.isShowFightLog = isOn),
        ["settle"] = ShowSettling,
        ["wifi1"] = static _ => Log.Info("IsWifiOn: " + NativeCallManager.IsWifiOn()),
        ["wifi2"] = static _ => Log.Info("Rssi: " + NativeCallManager.GetNetworkRssi()),
    };

    /// <summary>Opens a panel for tests by the name of its class, or closes it.</summary>
    private static void SwitchPanel(GMLine line)
    {
        // The name is taken without its namespace and with exact case: "panel TownUI" looks for
        // Game.TownUI. An unknown name and a class that does not derive from Component end in the
        // same message.
        if (Type.GetType("Game." + line.Rest) is not { } type || !type.IsSubclassOf(typeof(Component)))
        {
            Log.Info($"There is no panel {line.Rest}");
            return;
        }
        // Whether the panel is open is read from the scene object itself: a component found there
        // is destroyed, a missing one is added, so the same command works both ways.
        var game = ClientApp.Instance.SceneObject;
        if (game.GetComponent(type) is { } open)
        {
            EngineObject.Destroy(open);
        }
        else
        {
            game.AddComponent(type);
        }
    }

    private static void SwitchLog(GMLine line)
    {
        // Only the choice of case is made here; for "on" and "off", Switch goes back to the line
        // to tell which of the two it was.
        switch (line.Rest.ToLowerInvariant())
        {
            case "on" or "off":
                line.Switch(Console.ShowLog);
                break;
            case "console":
                RemoteLogSender.Instance.SendLogCachesToConsole();
                break;
            case "screen":
                OutLogManager.Instance.LogOpen = !OutLogManager.Instance.LogOpen;
                break;
            case "file":
                SystemConfig.IsLogToFile = true;
                break;
            // Catches whatever the cases above did not, so a new keyword has to be placed before
            // it, or it would be taken for an address.
            case var address:
                Console.ShowLog(true);
                // The address is dropped if there is no sender at this point; the log is switched
                // on either way.
                RemoteLogSender.Instance?.IP = address;
                break;
        }
    }

    /// <summary>By the first letter: all links, the chat's or the game's.</summary>
    private static void ShutDown(GMLine line)
    {
        // Only the first letter counts, so "c" and "chat" do the same. An empty or other word
        // drops nothing.
        switch (line.Rest)
        {
            case ['a' or 'A', ..]:
                NetworkManager.Instance.ShutDownAndReconnectAllServer();
                break;
            case ['c' or 'C', ..]:
                NetworkService.Instance.Drop(ServerType.Chat, "GM");
                break;
            case ['d' or 'D', ..]:
                NetworkService.Instance.Drop(ServerType.Data, "GM");
                break;
        }
    }

    /// <summary>
    /// Picks the answer by the first letter, in either case, and netstate appends it to the output.
    /// An empty or unknown word gives an empty text.
    /// </summary>
    private static string Describe(string what)
    {
        var links = NetworkService.Instance;
        // The class name of the handler tells which way of reconnecting is in use; "a" and "r"
        // show it.
        var reconnector = DataServerReconnector.Instance.ReconnectHandler.GetType().Name;
        switch (what.ToLowerInvariant())
        {
            case ['a', ..]:
                return links.ShowAllConnectionState() + reconnector;
            case ['b', ..]:
                return links.ShowConnectionAckCache(ServerType.Data) + DataNetworkConnection.GetAllAckCacheString();
            case ['c', ..]:
                return $"{links.ShowConnectionState(ServerType.Chat)}\n{LoginManager.Instance.LastLoginChatTime}";
            case ['d', ..]:
                return links.ShowConnectionState(ServerType.Data);
            case ['e', ..]:
                // This one prints by itself, so there is nothing left to hand back for the output.
                DataNetworkConnection.PrintNetBufferCacheCount();
                return "";
            case ['r', ..]:
                return reconnector;
            case ['s', ..]:
                return links.ShowAllConnectionState();
            default:
                return "";
        }
    }

    private static void ShowSettling(GMLine line)
    {
        // The three records are only read, not emptied, so asking again repeats the earlier
        // entries along with the new ones.
        line.Output.AppendLine("**************** SendSettleReq Time ****************");
        Console.SendSettleReq.ForEach(asked => line.Output.AppendLine($"{asked.InstanceDataID} {asked.Time}"));
        line.Output.AppendLine("**************** NetSendSettleReq Time ****************");
        foreach (var time in Console.NetSendSettleReq)
        {
            line.Output.AppendLine($"{time}");
        }
        line.Output.AppendLine("**************** NetSendSettleReq Result ****************");
        foreach (var (time, result) in Console.NetSendSettleReqCode)
        {
            line.Output.AppendLine($"{time} {result}");
        }
    }
}
