namespace Game;

public partial class AssetManager
{
    /// <summary>The templates of skeletal effects. A scene change keeps only those on the white list.</summary>
    public static class AssetOfSpineManager
    {
        private static Dictionary<string, EngineObject?> mapAssets = new();

        public static void LoadAssetWithPool(string path, Action<bool> finish_callback)
        {
            if (string.IsNullOrEmpty(path))
            {
                finish_callback?.Invoke(false);
                return;
            }
            if (mapAssets.GetValueOrDefault(path) != null)
            {
                finish_callback?.Invoke(true);
                return;
            }
            AssetOfNoPool.LoadAssetNoAB(path, typeof(EngineObject), asset =>
            {
                if (asset != null)
                {
                    mapAssets.TryAdd(path, asset);
                }
                finish_callback?.Invoke(asset != null);
            });
        }

        public static EngineObject? GetAssetWithPool(string path)
        {
            if (!mapAssets.TryGetValue(path, out var asset))
            {
                asset = AssetOfNoPool.LoadAssetNowNoAB(path, typeof(SceneObject));
                mapAssets[path] = asset;
            }
            return asset;
        }

        public static void Clear() =>
            mapAssets = mapAssets.Where(entry => ResourceRegulation.is_inwhite_spine(entry.Key)).ToDictionary(e => e.Key, e => e.Value);
    }
}
