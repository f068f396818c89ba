namespace Game;

/// <summary>
/// The one entry for loading assets by resource name: the path below the resources folder, without extension.
/// Each load owes one unload; the asset itself stays valid after it.
/// </summary>
public static class AssetLoader
{
    private static StaticLoader m_staticLoader = new();
    private static SceneLoader m_sceneLoader = new();
    private static DynamicLoader m_dynamicLoader = new();

    /// <summary>Set once the bundle loader has started.</summary>
    public static bool useDynamicLoader;

    public static ILoadAsset GetCurrentLoader() => useDynamicLoader ? m_dynamicLoader : m_staticLoader;

    public static void LoadAsset(string resName, Type type, AssetCallback callback)
    {
        LogLoad("LoadAsset ", resName);
        GetCurrentLoader().AsyncLoadAssetWithType(resName, type, callback);
    }

    public static EngineObject? LoadAssetNow(string resName, Type type)
    {
        LogLoad("LoadAssetNow ", resName);
        return GetCurrentLoader().SyncLoadAssetWithType(resName, type);
    }

    public static void UnloadAsset(string resName, Action<bool>? callback) => GetCurrentLoader().UnloadAsset(resName, callback, null);

    public static void SyncUnloadAsset(string resName) => GetCurrentLoader().SyncUnloadAsset(resName);

    public static void UnloadUnusedAssets(Action callback) => GetCurrentLoader().UnloadUnusedAssets(callback);

    /// <summary>The progress is that of the scene's bundles, which are let go as soon as the scene is in place.</summary>
    public static void LoadScene(string resName, Action<bool> callback, bool isAdditive, Action<float>? loadingPercent)
    {
        if (!useDynamicLoader)
        {
            m_sceneLoader.AsyncLoadScene(resName, callback, isAdditive);
            return;
        }
        Log.Info("LoadScene: " + resName);
        AssetBundleLoader.Instance.AsyncLoadAB(resName, OnBundles, loadingPercent);

        void OnBundles(bool isLoaded)
        {
            if (!isLoaded)
            {
                Log.Error("加载AB失败 " + resName);
                callback?.Invoke(false);
                return;
            }
            m_sceneLoader.AsyncLoadScene(resName, OnScene, isAdditive);
        }

        void OnScene(bool isLoaded)
        {
            UnloadAsset(resName, null);
            callback?.Invoke(isLoaded);
        }
    }

    public static void UnloadScene(string resName, Action<bool> callback, bool isAdditive, Action<float>? loadingPercent)
    {
        m_sceneLoader.UnloadScene(resName, isAdditive);
        GetCurrentLoader().UnloadAsset(resName, callback, loadingPercent);
    }

    public static void ReleaseLoader() => DynamicLoader.Release();

    /// <summary>For a new engine, which has no bundles yet: nothing is loaded or under way.</summary>
    internal static void BeginAnew()
    {
        useDynamicLoader = false;
        (m_staticLoader, m_sceneLoader, m_dynamicLoader) = (new StaticLoader(), new SceneLoader(), new DynamicLoader());
        AssetBundleLoader.Instance = new AssetBundleLoader();
    }

    /// <summary>Names like "Scenes/s001" are scenes; asking for one as an asset answers nothing.</summary>
    internal static bool IsScene(string resName) =>
        resName.Contains("Scenes/s") && resName.LastIndexOf('/') == "Scenes".Length && resName.StartsWith("Scenes", StringComparison.Ordinal);

    private static void LogLoad(string operation, string resName)
    {
        if (SystemConfig.IsLogOn)
        {
            Log.Info(operation + resName);
        }
    }
}
