namespace Game;

/// <summary>Holds what players write against the list of words that nobody may say. An update may bring another list.</summary>
public static class WordFilter
{
    private const string File = "Word.txt";

    private static ForbiddenWords s_filters => field ??= new ForbiddenWords(Read());

    /// <summary>Whether there was one.</summary>
    /// <param name="result_str">the text with stars in their place, or as it was when it is only checked</param>
    public static bool filter(string content, out string result_str, bool check_only = false)
    {
        result_str = check_only ? content : s_filters.Hide(content);
        return s_filters.AreIn(content);
    }

    private static string Read()
    {
        string[] folders = [Application.PersistentDataPath, Application.PackagedDataPath];
        return folders.Select(static folder => Path.Combine(folder, File)).FirstOrDefault(System.IO.File.Exists) is { } list
            ? System.IO.File.ReadAllText(list)
            : "";
    }
}
