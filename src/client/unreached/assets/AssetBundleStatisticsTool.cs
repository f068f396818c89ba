/*
 * Logs how many different file names the bundle map holds, 0 without a map.
 */
namespace Game;

public static class AssetBundleStatisticsTool
{
    public static void PrintAssetBundleCount()
    {
        var map = AssetBundleLoader.ReadMap();
        Log.Info("abmap count = " + (map == null ? 0 : map.Values.Select(info => info.filename).Distinct().Count()));
    }
}
