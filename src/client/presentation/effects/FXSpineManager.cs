namespace Game;

/// <summary>Plays the skeletal effects of the interface.</summary>
public partial class FXSpineManager
{
    public static void PreloadAsset(string path, Action action) =>
        AssetManager.AssetOfSpineManager.LoadAssetWithPool(path, _ => action?.Invoke());
}
