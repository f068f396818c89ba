namespace Game;

/// <summary>A category of the board, or a notice.</summary>
public class ActivityTabItem : BaseUIBehaviour, IChoice
{
    public bool Selected { set => ShowPart("Cm", value); }

    public bool IsNew { set => ShowPart("Tip", value); }

    public void SetName(int textId)
    {
        SetText("BtnName", Words.Of(textId));
        SetText("BtnName_cm", Words.Of(textId));
    }
}
