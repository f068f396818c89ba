/*
 * Stands in for the device in the update tests. The constructor points global engine, platform,
 * network and native-bridge state at this object and Dispose puts it back, so two phones can't be
 * in use side by side. Native calls land in Call, which logs them and answers from Answers first,
 * then from built-in replies backed by Packaged and the data folder. WaitFor moves frames, timers
 * and, if given, the update machine forward until a test's condition holds.
 */
using System.Diagnostics;
using System.Text;

namespace Game.Tests;

/// <summary>An Android phone with the client on it: a data folder, packaged files and the answers of its native layer.</summary>
public sealed class TestPhone : INativeObject, IDisposable
{
    /// <summary>The file of what is kept from run to run.</summary>
    public const string Storage = "settings.json";

    private readonly GameFolder folder = new();

    public TestPhone()
    {
        _ = new EngineHost(HostOptions.Headless with { StorageFile = PathOf(Storage) });
        Loom.Initialize();
        Application.Platform = Platform.Android;
        Device.Network = NetworkKind.LocalArea;
        NativeCallTools.Activity = this;
        GameManager.Instance = new GameManager();
    }

    public Dictionary<string, string> Packaged { get; } = [];
    public Dictionary<string, object> Answers { get; } = [];
    public List<string> Calls { get; } = [];

    /// <summary>What the last call had with it.</summary>
    public object[] Last { get; private set; } = [];
    public int VersionCode { get; set; } = 1;

    public string PathOf(string file) => Path.Combine(Application.PersistentDataPath, file);

    public string Read(string file) => File.Exists(PathOf(file)) ? File.ReadAllText(PathOf(file)) : null;

    public void Write(string file, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(PathOf(file)));
        File.WriteAllText(PathOf(file), text);
    }

    /// <summary>Frames until the condition holds; fails when it never does.</summary>
    public void WaitFor(Func<bool> condition, UpdateManager machine = null)
    {
        // The condition is checked before the first frame, so one that already holds costs no
        // step. Each step lasts as long as the clock ran since the previous pass, which keeps game
        // time level with real time.
        var clock = Stopwatch.StartNew();
        double frameStart = 0;
        while (!condition())
        {
            Assert.True(clock.Elapsed < Patience.Span, $"waited in vain, in state {(UpdateState?)machine?.CurrentState?.StateID}");
            Thread.Sleep(1);
            var now = clock.Elapsed.TotalSeconds;
            EngineHost.Current.Step((float)(now - frameStart));
            TimerHeap.Tick();
            machine?.Update();
            frameStart = now;
        }
    }

    public object Call(string method, params object[] args)
    {
        Calls.Add(method);
        Last = args;
        // A test's own answer beats the built-in ones, and a stored null is returned as null.
        if (Answers.TryGetValue(method, out object answer))
        {
            return answer;
        }

        // A file in the data folder hides a packaged one of the same name, and a missing one reads
        // as "". The package manager and package info are this same object, so a version lookup
        // ends in Get.
        return method switch
        {
            "getFileData" => Read((string)args[0]) ?? Packaged.GetValueOrDefault((string)args[0], ""),
            "containsInAssets" => Packaged.ContainsKey((string)args[1]),
            "getFromAssets" => ReadPackaged((string)args[0]),
            "getPackageName" => "org.example.game",
            "getPackageManager" or "getPackageInfo" => this,
            "getSDKType" => 999,
            _ => null,
        };
    }

    public object CallStatic(string method, params object[] args) => Call(method, args);

    private byte[] ReadPackaged(string file)
    {
        var path = Path.Combine(Application.PackagedDataPath, file);
        return Packaged.TryGetValue(file, out var text) ? Encoding.UTF8.GetBytes(text)
            : File.Exists(path) ? File.ReadAllBytes(path) : [];
    }

    public object Get(string field) => VersionCode;

    /// <summary>
    /// Unzipping and downloading stop first and the folder goes last, so that work still running
    /// doesn't lose the files under it.
    /// </summary>
    public void Dispose()
    {
        UnZipFile.Instance.Stop();
        Downloader.Instance.Stop();
        EngineHost.Current?.Dispose();
        GameManager.Instance = null;
        NativeCallTools.Activity = null;
        Device.Network = NetworkKind.LocalArea;
        Application.Platform = Platform.Desktop;
        folder.Dispose();
    }
}
