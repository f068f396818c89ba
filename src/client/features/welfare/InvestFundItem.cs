using Package;

namespace Game;

/// <summary>What a day of the fund brings.</summary>
public class InvestFundItem : BaseUIBehaviour
{
    private const int DayText = 513169;

    public void UpdateItem(FundListPush.Items info)
    {
        SetText("Text_days", Words.Of(DayText, info.days));
        SetText("Text_count", $"x{info.itemNum}");
        ShowPart("Image_got", info.hasGetPrize);
        ShowPart("Btn_get", !info.hasGetPrize);
        Enable("Btn_get", info.canGetFlag);
    }
}
