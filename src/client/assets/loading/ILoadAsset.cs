namespace Game;

/// <summary>Takes the loaded asset, or null when nothing was loaded.</summary>
public delegate void AssetCallback(EngineObject? asset);

public interface ILoadAsset
{
    void AsyncLoadAssetWithType(string resName, Type type, AssetCallback? callback);

    EngineObject? SyncLoadAssetWithType(string resName, Type type);

    void UnloadAsset(string resName, Action<bool>? callback, Action<float>? loadingPercent);

    void SyncUnloadAsset(string resName);

    void UnloadUnusedAssets(Action callback);
}
