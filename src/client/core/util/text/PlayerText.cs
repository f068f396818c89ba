namespace Game;

/// <summary>What players write: names, notices, chat.</summary>
public static class PlayerText
{
    /// <summary>
    /// For the middle of a text of the game, so that no tag in it changes the look of the rest. Only for showing: the
    /// server knows the text as it was. An element that shows nothing else is "plain" in its markup instead.
    /// </summary>
    public static string Plain(this string text) => text.Replace("<", "<\u200b");
}
