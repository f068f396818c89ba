using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>
/// The cache of loaded assets by resource path. Users are counted; what has none left is released at scene changes.
/// "NoAB" loads give their bundles back at once, the others hold them until the path is released.
/// </summary>
public partial class AssetManager : AssetManagerBase
{
    private static readonly List<string> mEquipCustomizationAsset = new();
    private static readonly List<string> delete_list = new();

    public static bool IsInPool(string path) => mapAssets.GetValueOrDefault(path) != null;

    public static EngineObject? LoadAssetNowWithPool(string? path)
    {
        if (string.IsNullOrEmpty(path))
        {
            return null;
        }
        if (!IsInPool(path))
        {
            mapAssets[path] = AssetOfNoPool.LoadAssetNow(path, typeof(EngineObject));
            AddAssetBundleRef(path);
            InitAssetReference(path);
        }
        return mapAssets[path];
    }

    /// <summary>Reports true for every path that was asked for; <see cref="IsInPool"/> tells whether the load gave an asset.</summary>
    public static void LoadAssetWithPool(string? path, Action<bool>? finish_callback)
    {
        if (AnswerAtOnce(path, finish_callback))
        {
            return;
        }
        AssetOfNoPool.LoadAsset(path, typeof(SceneObject), asset =>
        {
            mapAssets[path] = asset;
            AddAssetBundleRef(path);
            InitAssetReference(path);
            finish_callback?.Invoke(true);
        });
    }

    public static EngineObject? LoadAssetNowWithPoolNoAB(string? path)
    {
        if (string.IsNullOrEmpty(path))
        {
            return null;
        }
        if (!IsInPool(path))
        {
            mapAssets[path] = AssetOfNoPool.LoadAssetNowNoAB(path, typeof(EngineObject));
            InitAssetReference(path);
        }
        return mapAssets[path];
    }

    public static void LoadAssetWithPoolNoAB(string? path, Action<bool>? finish_callback)
    {
        if (AnswerAtOnce(path, finish_callback))
        {
            return;
        }
        AssetOfNoPool.LoadAssetNoAB(path, typeof(SceneObject), asset =>
        {
            mapAssets[path] = asset;
            InitAssetReference(path);
            finish_callback?.Invoke(true);
        });
    }

    public static void LoadAssetOfUI(string name, Action<bool>? finish_callback) =>
        LoadAssetWithPoolNoAB(FileSystem.GetPathOfPrefab(name), finish_callback);

    public static EngineObject? LoadAssetNowOfUI(string name) => LoadAssetNowWithPoolNoAB(FileSystem.GetPathOfPrefab(name));

    public static Texture? GetTexture(string name) => LoadAssetNowWithPoolNoAB(FileSystem.GetPath(name, "")) as Texture;

    /// <summary>Equipment shown on a figure; all of it is released together at the next scene change.</summary>
    public static void LoadEquipCustomizationAsset(string path, Action<EngineObject?>? callback) => LoadAssetWithPool(path, isLoaded =>
    {
        if (!isLoaded)
        {
            return;
        }
        if (!mEquipCustomizationAsset.Contains(path))
        {
            mEquipCustomizationAsset.Add(path);
        }
        callback?.Invoke(LoadAssetNowWithPool(path));
    });

    public static void ClearEquipCustomizationAssets()
    {
        foreach (var path in mEquipCustomizationAsset)
        {
            ReleaseAssetWithAB(path);
        }
        mEquipCustomizationAsset.Clear();
    }

    public static void AddAssetBundleRef(string path) => Add(mapAssetsToAssetBundleRef, path);

    public static void AddAssetRef(string path) => Add(mapAssetsRef, path);

    public static void InitAssetReference(string path) => mapAssetsRef.TryAdd(path, 0);

    public static void MinusAssetRef(string path)
    {
        if (!string.IsNullOrEmpty(path) && mapAssetsRef.TryGetValue(path, out var count))
        {
            mapAssetsRef[path] = count - 1;
        }
    }

    /// <summary>Drops the asset but keeps its bundles, until the path is released with them.</summary>
    public static void ReleaseAsset(string path)
    {
        if (ResourceRegulation.is_inwhite_common(path))
        {
            return;
        }
        mapAssets.Remove(path);
        mapAssetsRef[path] = 0;
    }

    public static void ReleaseAssetWithAB(string path)
    {
        if (!ResourceRegulation.is_inwhite_common(path))
        {
            mapAssets.Remove(path);
            mapAssetsRef.Remove(path);
        }
        if (!mapAssetsToAssetBundleRef.Remove(path, out var count))
        {
            return;
        }
        for (; count > 0; count--)
        {
            AssetLoader.UnloadAsset(path, null);
        }
    }

    public static void ReleaseNoRef(bool unload_ab)
    {
        delete_list.Clear();
        delete_list.AddRange(mapAssetsRef.Where(entry => entry.Value < 1).Select(entry => entry.Key));
        foreach (var path in delete_list)
        {
            if (unload_ab)
            {
                ReleaseAssetWithAB(path);
            }
            else
            {
                ReleaseAsset(path);
            }
        }
    }

    public static void ReleaseAll()
    {
        delete_list.Clear();
        delete_list.AddRange(mapAssets.Keys);
        delete_list.ForEach(ReleaseAssetWithAB);
        mapAssets.Clear();
        mapAssetsRef.Clear();
        mapAssetsToAssetBundleRef.Clear();
    }

    public static void PrintMessage(string contain_sub)
    {
        foreach (var path in mapAssets.Keys.Where(path => Contains(path, contain_sub)))
        {
            Log.Error("=>mapAssets, Name = " + path);
        }
    }

    public static void PrintMessageRef(string contain_sub)
    {
        foreach (var (path, count) in mapAssetsRef.Where(entry => Contains(entry.Key, contain_sub)))
        {
            Log.Error($"=>mapAssetsRef, key = {path}, value = {count}");
        }
        foreach (var (path, count) in mapAssetsToAssetBundleRef)
        {
            Log.Error($"=>mapAssetsToAssetBundleRef, key = {path}, value = {count}");
        }
    }

    private static bool AnswerAtOnce([NotNullWhen(false)] string? path, Action<bool>? finish_callback)
    {
        if (!string.IsNullOrEmpty(path) && !IsInPool(path))
        {
            return false;
        }
        finish_callback?.Invoke(!string.IsNullOrEmpty(path));
        return true;
    }

    private static void Add(Dictionary<string, int> counts, string path)
    {
        if (!string.IsNullOrEmpty(path))
        {
            counts[path] = counts.GetValueOrDefault(path) + 1;
        }
    }

    private static bool Contains(string path, string part) =>
        string.IsNullOrEmpty(part) || path.Contains(part, StringComparison.OrdinalIgnoreCase);
}
