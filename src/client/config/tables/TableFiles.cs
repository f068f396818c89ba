namespace Game;

/// <summary>Where table files come from. The asset layer fills it in when it starts.</summary>
public static class TableFiles
{
    public static Func<string, TextAsset> Load { get; set; } = static _ => null;

    public static Action<string> Unload { get; set; } = static _ => { };
}
