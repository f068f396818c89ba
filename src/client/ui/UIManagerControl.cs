namespace Game;

/// <summary>Opens, hides and releases views by name.</summary>
public partial class UIManagerControl
{
    public static readonly UIManagerControl Instance = new();

    public void ShowToastText(string text) => Log.Info(text);
}
