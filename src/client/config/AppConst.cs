namespace Game;

/// <summary>The client's constants and switches from the start on, and the addresses it fetches files from.</summary>
public static class AppConst
{
    public const string ClientVersion = "2.0.2";
    public const int GameFrameRateSleep = 20;
    /// <summary>Idle seconds before the idle frame rate.</summary>
    public const int GameFrameRateSleepSecond = 300;
    /// <summary>The optional extension module.</summary>
    public const string CodeName = "Vaub.dll";

    /// <summary>SHA-256 of the extension module; only that very file is run.</summary>
    public const string CodeDigest = "";

    /// <summary>The hosts, each with its last slash. A build for players names its own here.</summary>
    public static string ResourceHost = PracticeHost;
    public static string LanResourceHost = PracticeHost;
    public static string ServerListHost = PracticeHost;
    public static string TestServerListHost = PracticeHost;

    public static bool UseLocalServer;
    public static bool UseAssetBundle = true;
    public static bool defaultUseLan;
    /// <summary>Resources come from the LAN host instead of the public one.</summary>
    public static bool LocalResource = true;
    /// <summary>The game's normal time scale, restored after pauses.</summary>
    public static float GlobalTimeScale = 1f;
    public static int GameFrameRate = 30;

    private const string PracticeHost = "http://127.0.0.1:8080/";

    private static string resourcePath;

    /// <summary>Root of the downloaded resources.</summary>
    public static string ResourcePath
    {
        get => resourcePath ?? Application.PersistentDataPath;
        set => resourcePath = value;
    }

    /// <summary>Everything from one host, as the practice server has it.</summary>
    public static void UseServer(string address) =>
        ResourceHost = LanResourceHost = ServerListHost = TestServerListHost = address.TrimEnd('/') + "/";

    public static string InstallPackageUrl => LanResourceHost + "apk/install.apk";

    /// <summary>{0} platform folder, {1} and {2} bundle folders.</summary>
    public static string WebUrl => ResourceUrl("Resources/{0}/bundles/{1}/{2}/");

    /// <summary>{0} platform folder, {1} "base" or "patch".</summary>
    public static string ZipUrl => ResourceUrl("Resources/{0}/{1}/");

    /// <summary>{0} platform folder.</summary>
    public static string ServerUrl => ResourceUrl("Resources/{0}/server_version.txt");

    public static string ServerListUrl => TestServerListHost + "server_list/0.1.9999/kvs_ios_wv/server.csv";
    public static string ServerAnnoucementUrl => TestServerListHost + "server_list/0.1.9999/kvs_ios_wv/notice.csv";

    public static string UseLanFilePath => GetPath("UseLan");
    public static string LogOnFilePath => GetPath("LogOn");
    public static string IsDebugFilePath => GetPath("IsDebug");
    public static string FrameworkRoot => Path.Combine(AppContext.BaseDirectory, "Plugins", "Framework");
    public static char[] NewLineSymbol => Environment.NewLine.ToCharArray();

    public static bool UseLAN
    {
        get => true;
        set => defaultUseLan = value;
    }

    /// <summary>The address of a file of a distribution channel; place is the channel's SDK name.</summary>
    public static string GetRemoteFilePath(string? place, string file, object? channel = null) => $"{ServerListHost}server_list2/{place}/{file}";

    public static string GetPath(string fileName) => Path.Combine(Application.PersistentDataPath, fileName);

    private static string ResourceUrl(string path) => LocalResource ? LanResourceHost + path : ResourceHost + "Client_Apk/wvrk/" + path;
}
