/*
 * Draws one screen of buttons that try parts of the client by themselves, and answers mostly
 * through the log. OnGUI runs three groups in turn: bundles and shaders, then server, login and
 * payment, then notifications. They share one grid, partly through GetRect and partly through
 * fixed places that fall on the same grid, so a new button needs a slot that none of them takes.
 */
using System.Text;

namespace Game;

/// <summary>Bundles, shaders, the publisher's SDK and messages of the phone, without the game. See <see cref="GameManager.IsDebug"/>.</summary>
public class GameTestPanels : GuiPanel
{
    private const int Narrow = 960;
    private const int OnceEvery = 60; // seconds

    private static readonly (string Host, int Port)[] TestServers = [("127.0.0.1", 8000), ("127.0.0.1", 7740), ("127.0.0.1", 8200), ("127.0.0.1", 7710)];

    private string resName = "";

    protected override void Start()
    {
        // The results of the buttons are written to the log, so it is switched on first.
        SystemConfig.LogSetting(true);
        UIUtils.SetHardwareResolution(Narrow);
    }

    protected override void OnGUI()
    {
        TestLoading();
        TestSDK();
        TestNotifications();
    }

    /// <summary>
    /// Five columns, filled row by row: slot 7 lies at 340, 80.
    /// </summary>
    private static Rect GetRect(int i) => new(i % 5 * 160 + 20, i / 5 * 50 + 30, 150, 45);

    private void Act(Rect place, string caption, Action act)
    {
        if (Button(place, caption))
        {
            act();
        }
    }

    private void TestLoading()
    {
        resName = TextField(new Rect(100, 20, 300, 30), resName);
        Act(GetRect(5), "unload asset", () => Measure(done => AssetBundleLoader.Instance.UnloadAB(resName, done, null)));
        // The name is read when the button is pressed, and Measure supplies the callback that
        // writes the end time.
        Act(GetRect(6), "load asset", () => Measure(done => AssetBundleLoader.Instance.AsyncLoadAB(resName, done, null)));
        Act(GetRect(7), "print all", AssetBundleLoader.Instance.PrintAllAssetBundle);
        Act(GetRect(8), "ref stack", () =>
        {
            Log.Error("==>[ref stack]");
            AssetBundleLoader.Instance.OutputStackTrace(resName);
        });
        Act(GetRect(9), "load jni", static () =>
        {
            Log.Error($"==>[load jni] {NativeCallManager.ContainsInAssets("", "abmap.txt")}");
            Log.Error(Encoding.UTF8.GetString(NativeCallManager.getFromAssets("abmap.txt")));
        });
        Act(GetRect(10), "test shader", static () => ShaderManager.BeginInit(ListShaders));
        Act(GetRect(11), "test shader now", static () =>
            Log.Error(AssetLoader.LoadAssetNow(FileSystem.GetPath("Shader", ""), typeof(EngineObject)) != null ? "shader asset not null" : "shader asset is null"));
    }

    /// <summary>
    /// The time taken is the difference between the two logged numbers, in seconds. The result
    /// handed to the callback is ignored, so "done" tells that the work ended, not that it
    /// succeeded.
    /// </summary>
    private static void Measure(Action<Action<bool>> work)
    {
        AssetBundleLoader.Instance.Initialize(null);
        Log.Error("begin " + FrameClock.RealtimeSinceStartup);
        work(static _ => Log.Error("done " + FrameClock.RealtimeSinceStartup));
    }

    /// <summary>
    /// Handed to BeginInit as its callback; it lists the shaders that are loaded at the moment it
    /// runs.
    /// </summary>
    private static void ListShaders()
    {
        var shaders = AssetFormats.Loaded.OfType<Shader>().ToList();
        for (var i = 0; i < shaders.Count; i++)
        {
            Log.Error($"index = {i}, shader = {shaders[i].Name}{(shaders[i].IsSupported ? "" : ", shader no supported")}");
        }
    }

    private void TestSDK()
    {
        for (var i = 0; i < TestServers.Length; i++)
        {
            var (host, port) = TestServers[i];
            // A press only stores host and port for the login; nothing is connected here.
            if (Button(new Rect(i * 160 + 20, 180, 150, 45), $"{host}:{port}"))
            {
                (LoginManager.m_host, LoginManager.m_port) = (host, port);
                // The first server turns the test mode on, and choosing another one afterwards
                // doesn't turn it off.
                NativeCallManager.m_isTest |= i == 0;
            }
        }
        Act(new Rect(20, 230, 150, 45), "1.连接网络", NetworkService.Instance.Init);
        for (var way = 1; way <= 3; way++)
        {
            // Slots 21 to 23, right of the connect button, which covers the place of slot 20. The
            // number of the button is the way that Login gets.
            if (Button(GetRect(20 + way), $"Login方式{way}\n(没有多方式的任意选择)"))
            {
                SDKManager.Instance.Login(LoginManager.Instance.OnGetLoginResp, way);
            }
        }
        Act(GetRect(24), "Pay(0.1rmb)", static () => SDKManager.Instance.Pay("1", "商品名称", 0.1, "", "", ""));
        Act(GetRect(25), "Pay(1rmb)", static () => SDKManager.Instance.Pay("2", "商品名称", 1, "", "", ""));
        Act(GetRect(26), "submitExtendData", static () => SDKManager.Instance.SubmitExtendData(null, "", ""));
    }

    private void TestNotifications()
    {
        Act(new Rect(180, 330, 150, 45), "一次推送", static () =>
        {
            // Makes 99 messages with ids of their own, due one minute apart: the first in 60
            // seconds, the last in 99 minutes.
            for (var i = 1; i < 100; i++)
            {
                NativeCallManager.NotificationMessage(i, $"一次推送{i}", DateTime.Now.AddSeconds(i * OnceEvery), NotificationRepeatInterval.None);
            }
        });
        Act(new Rect(340, 330, 150, 45), "循环推送1", static () => Repeat("循环推送1", NotificationRepeatInterval.ForTest));
        Act(GetRect(33), "循环推送2", static () => Repeat("循环推送2", NotificationRepeatInterval.ForTest2));
        Act(GetRect(34), "清空", static () =>
        {
            Log.Error("[推送]清理");
            Array.ForEach([1, 2, 3], LocalForAndroidManager.CancelNotification);
        });
    }

    /// <summary>
    /// Both repeating buttons use the id 1000, clear of the 1 to 99 of the single messages. The
    /// first message is due after five seconds, and the interval sets the rest.
    /// </summary>
    private static void Repeat(string words, NotificationRepeatInterval interval) =>
        NativeCallManager.NotificationMessage(1000, words, DateTime.Now.AddSeconds(5), interval);
}
