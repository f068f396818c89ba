namespace Game;

/// <summary>Holds what players write against the list of words that nobody may say. An update may bring another list.</summary>
public static class WordFilter
{
    private static ForbiddenWords s_filters => field ??= new ForbiddenWords(XUtility.GetConfigTxt("Word"));

    /// <summary>Whether there was one.</summary>
    /// <param name="result_str">the text with stars in their place, or as it was when it is only checked</param>
    public static bool filter(string content, out string result_str, bool check_only = false)
    {
        result_str = check_only ? content : s_filters.Hide(content);
        return s_filters.AreIn(content);
    }
}
