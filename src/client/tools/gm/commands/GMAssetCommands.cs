/*
 * Maps command words to actions that load assets, free memory or report on bundles.
 * ClientGMManager joins this table with those of the other command classes and hands each action
 * the rest of the typed line; what the actions find goes to the log, not into the line's output.
 */
using GameData;

namespace Game;

/// <summary>Assets, bundles and memory.</summary>
internal static class GMAssetCommands
{
    /// <summary>
    /// A word must not occur in another command table, even in other case, or building the joint
    /// dictionary throws.
    /// </summary>
    public static readonly Dictionary<string, Action<GMLine>> All = new()
    {
        ["load01"] = static line => AssetLoader.LoadAsset(line.Rest, typeof(EngineObject), static asset =>
        {
            // Only a scene object is copied into the scene; any other asset, or none, passes
            // without a message.
            if (asset is SceneObject template)
            {
                Log.Info("load success, obj = " + asset.Name);
                Log.Info("Instantiate success, obj= " + EngineObject.Instantiate(template).Name);
            }
        }),
        ["load02"] = static line => AssetLoader.LoadAsset(line.Rest, typeof(EngineObject), static asset => Log.Info("load success, obj = " + asset?.Name)),
        ["noref"] = static _ => AssetManager.ReleaseNoRef(true),
        ["gc"] = static _ => AssetLoader.UnloadUnusedAssets(GC.Collect),
        ["aball"] = static _ => AssetBundleLoader.Instance.PrintAllAssetBundle(),
        ["abcount"] = static _ => AssetBundleLoader.Instance.PrintAllAssetBundleCount(),
        ["abref"] = static _ => AssetBundleLoader.Instance.PrintReferenceCount(),
        ["trace"] = static line => AssetBundleLoader.Instance.OutputStackTrace(line.Rest),
        ["loadspeed"] = static line => AssetBundleLoader.Instance.maxConcurrencyNum = Math.Max(1, line.Number(0)),
        ["loaddata"] = static _ =>
        {
            SystemConfig.LogSetting(true);
            Load<DiaoLuoZu>();
            Load<MonsterAttr>();
            Load<DiaoLuoGuiZe>();
            Log.Info("end, time = " + FrameClock.RealtimeSinceStartup);
        },
        ["nullex"] = static _ => throw new InvalidOperationException("nullex"),
        ["crash"] = static _ => throw new FileNotFoundException("null.txt"),
    };

    private static void Load<T>() where T : class
    {
        var table = "start GameData." + typeof(T).Name;
        Log.Info($"{table}, time = {FrameClock.RealtimeSinceStartup}");
        // Stands between the two log lines, so the first gives the time before loading and the
        // second the number of rows after it.
        DataReader<T>.Init();
        Log.Info($"{table}, count = {DataReader<T>.DataList.Count}");
    }
}
