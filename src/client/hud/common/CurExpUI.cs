namespace Game;

/// <summary>A caption with a number, such as the experience of a fight.</summary>
public class CurExpUI : UIBase<CurExpUI>
{
    private Text CurExpUIText;
    private Text CurExpUINum;

    public void SetText(string text) => CurExpUIText.Content = text;

    public void SetNum(string num) => CurExpUINum.Content = num;

    protected override void InitUI()
    {
        base.InitUI();
        CurExpUIText = FindComponent<Text>("CurExpUIText");
        CurExpUINum = FindComponent<Text>("CurExpUINum");
    }
}
