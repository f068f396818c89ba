namespace Game;

public partial class AssetManager
{
    /// <summary>Loads that the cache doesn't keep.</summary>
    public static class AssetOfNoPool
    {
        public static EngineObject? LoadAssetNow(string path, Type type) => AssetLoader.LoadAssetNow(path, type);

        public static EngineObject? LoadAssetNowNoAB(string path, Type type)
        {
            var asset = LoadAssetNow(path, type);
            AssetLoader.UnloadAsset(path, null);
            return asset;
        }

        public static void LoadAsset(string path, Type type, Action<EngineObject?>? finish_callback) =>
            AssetLoader.LoadAsset(path, type, asset => finish_callback?.Invoke(asset));

        public static void LoadAssetNoAB(string path, Type type, Action<EngineObject?>? finish_callback) => LoadAsset(path, type, asset =>
        {
            finish_callback?.Invoke(asset);
            AssetLoader.UnloadAsset(path, null);
        });
    }
}
