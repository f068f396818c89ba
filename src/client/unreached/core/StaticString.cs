namespace Game;

public static class StaticString
{
    /// <summary>For what has no data.</summary>
    public const string StringUnknow = "未知";
    public const string StringEmpty = "";
}
