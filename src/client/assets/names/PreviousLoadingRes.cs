namespace Game;

public static class PreviousLoadingRes
{
    /// <summary>The source names of all interface atlases.</summary>
    public static HashSet<string> GetAllAtlas() =>
        FileSystem.GetPath(ResPath.UiAtlas_KEY, "").Split(ResPath.CutResourcesOfSymbol, StringSplitOptions.RemoveEmptyEntries).ToHashSet();
}
