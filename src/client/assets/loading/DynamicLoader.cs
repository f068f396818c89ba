using System.Collections;

namespace Game;

/// <summary>Assets out of bundles, in the order of the requests. None comes in the frame in which it was asked for.</summary>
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
        var askedIn = FrameClock.FrameCount;
        AssetBundleLoader.Instance.AsyncLoadAB(resName, _ => Queue.Enqueue(AsyncOnLoadAsset(resName, type, callback, askedIn)), null);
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

    private static IEnumerator AsyncOnLoadAsset(string resName, Type type, AssetCallback? callback, int askedIn)
    {
        var bundle = AssetBundleLoader.Instance.GetAssetBundle(resName);
        if (bundle == null)
        {
            Log.Error("加载Asset失败 " + resName);
            callback?.Invoke(null);
            yield break;
        }
        if (FrameClock.FrameCount == askedIn)
        {
            yield return null;
        }
        callback?.Invoke(bundle.LoadAsset(NameInBundle(resName), type));
    }
}
