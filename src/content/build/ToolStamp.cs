namespace ContentBuilder;

/// <summary>Changes with the code that makes or reads content, so that a new builder builds everything anew.</summary>
public static class ToolStamp
{
    public static string Current { get; } = Of(typeof(ToolStamp), typeof(Engine.AssetBundle));

    public static string Records { get; } = Of(typeof(GameData.ChineseData));

    private static string Of(params IEnumerable<Type> types) => string.Concat(types.Select(t => t.Module.ModuleVersionId.ToString("N")));
}
