namespace Game;

/// <summary>The texts of the game by their numbers.</summary>
public static class Words
{
    /// <param name="values">for its {0}, {1} …</param>
    public static string Of(int id, params object?[] values) =>
        values.Length == 0 ? GameDataUtils.GetChineseContent(id) : string.Format(GameDataUtils.GetChineseContent(id), values);
}
