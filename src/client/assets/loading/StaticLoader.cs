using System.Collections;

namespace Game;

/// <summary>Assets of the resources folder: what is there before the bundle loader starts.</summary>
public class StaticLoader : ILoadAsset
{
    private SingleLoader? m_queue;

    private SingleLoader Queue => m_queue ??= new SingleLoader(routine => GameManager.Instance.StartRoutine(routine));

    public void AsyncLoadAssetWithType(string resName, Type type, AssetCallback? callback)
    {
        if (AssetLoader.IsScene(resName))
        {
            callback?.Invoke(null);
            return;
        }
        Queue.Enqueue(Load());

        IEnumerator Load()
        {
            yield return null;
            callback?.Invoke(Resources.Load(resName, type));
        }
    }

    public EngineObject? SyncLoadAssetWithType(string resName, Type type)
    {
        var asset = Resources.Load(resName, type);
        if (asset == null)
        {
            Log.Error($"资源加载失败 ：{resName}");
        }
        return asset;
    }

    public void UnloadAsset(string resName, Action<bool>? callback, Action<float>? loadingPercent) => callback?.Invoke(true);

    public void SyncUnloadAsset(string resName)
    {
    }

    public void UnloadUnusedAssets(Action callback) => callback?.Invoke();
}
