namespace Engine;

/// <summary>Finds the Chinese font of this machine.</summary>
public static class FontFiles
{
    private const string Regular = "NotoSansCJK-Regular.ttc";
    private const string Bold = "NotoSansCJK-Bold.ttc";
    private const string Brush = "NotoSerifCJK-Bold.ttc";

    /// <summary>The face for simplified Chinese in the collection.</summary>
    private const int ChineseFace = 2;

    private static readonly string[] Folders =
    [
        Path.Combine(AppContext.BaseDirectory, "fonts"),
        "/usr/share/fonts/opentype/noto",
        "/usr/share/fonts/noto-cjk",
        "/usr/share/fonts/google-noto-cjk",
        "/usr/share/fonts/truetype/noto",
        "/usr/local/share/fonts",
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".local/share/fonts"),
    ];

    /// <summary>A font file to use instead, with the number of its face; to be set before the first text.</summary>
    public static (string File, int Face)? Chosen { get; set; }

    /// <summary>Null where only the plain one is installed.</summary>
    internal static Font? FindBrush() => Array.Find(Folders, static folder => File.Exists(Path.Combine(folder, Brush))) is { } found
        ? Font.Load(Path.Combine(found, Brush), ChineseFace)
        : null;

    internal static Font FindDefault()
    {
        if (Chosen is { } chosen && Font.Load(chosen.File, chosen.Face) is { } wanted)
        {
            return wanted;
        }
        foreach (var folder in Folders)
        {
            var file = Path.Combine(folder, Regular);
            if (File.Exists(file) && Font.Load(file, ChineseFace, Path.Combine(folder, Bold)) is { } found)
            {
                return found;
            }
        }
        Log.Error($"no Chinese font is installed: {Regular} is missing");
        return Font.CreateStandIn();
    }
}
