namespace Game;

/// <summary>A pool of skeletal effects, whose templates have a cache of their own.</summary>
public class ObjectPoolOfFXSpine : ObjectPool
{
    protected override void LoadAssetWithPool(string path, Action<bool> finish) =>
        AssetManager.AssetOfSpineManager.LoadAssetWithPool(path, finish);

    protected override EngineObject? GetAssetWithPool(string path) => AssetManager.AssetOfSpineManager.GetAssetWithPool(path);
}
