namespace Game;

/// <summary>Tells what a slot of the tower does.</summary>
public class SlaySpireTips : UIBase<SlaySpireTips>
{
    public static void OpenSlaySpireTips(string content) => OpenView()?.SetContent(content);

    public void SetContent(string txt) => SetText("tipTxt", txt);
}
