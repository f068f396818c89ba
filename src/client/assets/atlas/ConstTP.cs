namespace Game;

/// <summary>The names made from an atlas's source name: its texture and its template.</summary>
public static class ConstTP
{
    public const string suffix_atlas = "_atlas";
    public const string suffix_prefab = "_pb";

    public static string src_To_suffix_atlas(string src) => src + suffix_atlas;

    public static string src_To_suffix_prefab(string src) => FileSystem.GetPath(src + suffix_prefab, "");

    /// <summary>"" for a name that is too short to be an atlas texture's.</summary>
    public static string suffix_atlas_To_src(string name) => name.Length < suffix_atlas.Length ? "" : name[..^suffix_atlas.Length];
}
