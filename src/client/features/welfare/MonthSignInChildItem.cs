using GameData;

namespace Game;

public enum MonthSignInChildItemState
{
    None = 0,
    HaveSign = 1,
    CanSign = 2,

    /// <summary>A day was missed, and can be made up for.</summary>
    CanResign = 3,
}

/// <summary>A day on the sheet of the month.</summary>
public class MonthSignInChildItem : BaseUIBehaviour
{
    private const int DayText = 530504;
    private const int DoubleText = 502207;

    public void SetUI(MonthSign monthSign, int day, MonthSignInChildItemState state, Action press)
    {
        GetComponent<ButtonCustom>()!.onClickCustom = _ => press();
        GameDataUtils.SetItem(monthSign.itemId, FindComponent<Image>("ImageFrame"), FindComponent<Image>("ImageIcon"));
        SetText("TextDay", Words.Of(DayText, day));
        SetText("TextNum", monthSign.itemNum > 1 ? Utils.GetItemNum(monthSign.itemId, monthSign.itemNum) : "");
        ShowPart("Vip", monthSign.doubleMinVip != 0);
        SetText("VipText", $"V{monthSign.doubleMinVip}{Words.Of(DoubleText)}");
        ShowPart("ItemSelect", state == MonthSignInChildItemState.HaveSign);
        ShowPart("ImageCanSign", state == MonthSignInChildItemState.CanSign);
        ShowPart("ResignIn", state == MonthSignInChildItemState.CanResign);
    }
}
