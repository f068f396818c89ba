namespace Game;

/// <summary>The short way to tell the player something in passing.</summary>
public static class Toast
{
    /// <param name="values">for the {0}, {1} … of the text</param>
    public static void Show(int text, params object?[] values) => Show(Words.Of(text, values));

    /// <summary>For what has its days and hours.</summary>
    public static void ShowNotNow() => Show(513526);

    public static void Show(string words) => UIManagerControl.Instance.ShowToastText(words);
}
