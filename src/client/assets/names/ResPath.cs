namespace Game;

public static class ResPath
{
    /// <summary>The key of the resource name table under which all atlases are listed.</summary>
    public const string UiAtlas_KEY = "UiAtlas_KEY";
    public const char CutResourcesOfSymbol = ';';

    /// <summary>Shown for an icon code that no table row explains.</summary>
    public const string DEFAULT_SPRITE_NAME = "99999";
}
