/*
 * Starts the login's loading of listed spines, atlases and prefabs, and reports each answer to
 * LoginLoadingRes.
 */
namespace Game;

public static partial class ResourceRegulation
{
    /// <summary>Every answer, also a failure, is one unit of the login's progress.</summary>
    public static void Preload()
    {
        // Raised before the first request: a cached asset may answer at once, and the finished
        // count would then reach a total that is still too small.
        LoginLoadingRes.total_res_count += whitelist2spine.Count + whitelist2uiatlas.Count + temp_uilist.Count;
        foreach (var path in whitelist2spine.ToList())
        {
            FXSpineManager.PreloadAsset(path, LoginLoadingRes.PreloadResourceFinish);
        }
        foreach (var name in whitelist2uiatlas.ToList())
        {
            AssetManager.AssetOfTPManager.Instance.LoadAtlas(ConstTP.suffix_atlas_To_src(name), _ => LoginLoadingRes.PreloadResourceFinish());
        }
        foreach (var path in temp_uilist.ToList())
        {
            AssetManager.LoadAssetWithPool(path, _ => LoginLoadingRes.PreloadResourceFinish());
        }
    }
}
