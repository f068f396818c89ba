namespace Game;

public abstract class AssetManagerBase
{
    /// <summary>The loaded asset of each resource path; null where a load gave nothing.</summary>
    protected static readonly Dictionary<string, EngineObject?> mapAssets = new();

    /// <summary>How many loads of a path kept their bundles.</summary>
    protected static readonly Dictionary<string, int> mapAssetsToAssetBundleRef = new();

    /// <summary>How many live objects, raw images and atlases use a path; may fall below zero.</summary>
    protected static readonly Dictionary<string, int> mapAssetsRef = new();
}
