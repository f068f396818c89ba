using System.Collections;

namespace Game;

/// <summary>Assets out of bundles. One at a time is taken from its bundle, in the order of the requests.</summary>
public class DynamicLoader : ILoadAsset
{
    private SingleLoader? m_queue;

    private SingleLoader Queue => m_queue ??= new SingleLoader(routine => GameManager.Instance.StartRoutine(routine));

    public static void Release() => AssetBundleLoader.Instance.Release();

    public void AsyncLoadAssetWithType(string resName, Type type, AssetCallback? callback)
    {
        if (AssetLoader.IsScene(resName))
        {
            callback?.Invoke(null);
            return;
        }
        AssetBundleLoader.Instance.AsyncLoadAB(resName, _ => Queue.Enqueue(AsyncOnLoadAsset(resName, type, callback)), null);
    }

    public EngineObject? SyncLoadAssetWithType(string resName, Type type)
    {
        if (!AssetBundleLoader.Instance.SyncLoadAB(resName))
        {
            Log.Error("加载AB失败 " + resName);
            return null;
        }
        var bundle = AssetBundleLoader.Instance.GetAssetBundle(resName);
        if (bundle == null)
        {
            Log.Error("加载Asset失败 " + resName);
            return null;
        }
        return bundle.LoadAsset(NameInBundle(resName), type);
    }

    public void UnloadAsset(string resName, Action<bool>? callback, Action<float>? loadingPercent) =>
        AssetBundleLoader.Instance.UnloadAB(resName, callback, loadingPercent);

    public void SyncUnloadAsset(string resName) => AssetBundleLoader.Instance.SyncUnloadAB(resName);

    public void UnloadUnusedAssets(Action callback) => AssetBundleLoader.Instance.UnloadUnusedAssets(callback);

    private static string NameInBundle(string resName) => Path.GetFileNameWithoutExtension(PathUtil.NormalizingPath(resName));

    private static IEnumerator AsyncOnLoadAsset(string resName, Type type, AssetCallback? callback)
    {
        var bundle = AssetBundleLoader.Instance.GetAssetBundle(resName);
        if (bundle == null)
        {
            Log.Error("加载Asset失败 " + resName);
            callback?.Invoke(null);
            yield break;
        }
        var request = bundle.LoadAssetAsync(NameInBundle(resName), type);
        yield return request;
        callback?.Invoke(request.Asset);
    }
}
