namespace Rules;

/// <summary>Words that nobody may say, in whatever case.</summary>
/// <param name="list">with bars between them</param>
public sealed class ForbiddenWords(string list)
{
    private const char Mask = '*';

    private readonly string[] words =
        [.. list.Replace("\r", "").Replace("\n", "").Split('|').Select(word => word.Trim().Replace($"{Mask}", "")).Where(word => word.Length > 0)];

    public bool AreIn(string text) => Array.Exists(words, word => Find(text, word, 0) >= 0);

    /// <summary>The text with a star for each of their characters.</summary>
    public string Hide(string text)
    {
        foreach (var word in words)
        {
            for (var at = Find(text, word, 0); at >= 0; at = Find(text, word, at + word.Length))
            {
                text = text[..at] + new string(Mask, word.Length) + text[(at + word.Length)..];
            }
        }
        return text;
    }

    /// <summary>What stands within a longer word of Latin letters is none.</summary>
    private static int Find(string text, string word, int from)
    {
        while ((from = text.IndexOf(word, from, StringComparison.OrdinalIgnoreCase)) >= 0)
        {
            var end = from + word.Length;
            if ((from == 0 || !char.IsAsciiLetter(text[from - 1])) && (end == text.Length || !char.IsAsciiLetter(text[end])))
            {
                return from;
            }
            from = end;
        }
        return -1;
    }
}
