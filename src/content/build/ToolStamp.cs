namespace ContentBuilder;

/// <summary>Changes with the code that makes or reads content, so that a new builder builds everything anew.</summary>
public static class ToolStamp
{
    public static string Current { get; } = string.Concat(
        new[] { typeof(ToolStamp), typeof(Engine.AssetBundle), typeof(GameData.ChineseData) }.Select(t => t.Module.ModuleVersionId.ToString("N")));
}
