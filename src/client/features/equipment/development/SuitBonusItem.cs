using GameData;

namespace Game;

/// <summary>What so many pieces of a suit give. It shines once they are worn.</summary>
public class SuitBonusItem : BaseUIBehaviour
{
    private const int PiecesText = 530238;
    private const int GreaterText = 530239;
    private const int Greatest = 6;

    public void Show(TaoZhuangDuanZhu suit)
    {
        var (isActive, isOutdone) = (EquipGlobal.CheckSuitIsActive(suit.id), EquipGlobal.CheckLowSuitIsActive(suit.id));
        var color = !isActive ? "c1c1c1" : suit.suitQuality == Greatest ? "feda52" : "ff9759";
        ShowPart("SuitNameBg", isActive);
        SetText("SuitName", Colour($"【{suit.suitNeedNum}{Words.Of(PiecesText)}】"));
        SetText("SuitBonus", Colour(isOutdone ? Words.Of(GreaterText)
            : SuitRules.GivesSkills(suit) ? Words.Of(suit.skillDesc)
            : string.Join("  ", AttrUtility.GetAllStandardAddDesc(suit.suitattr))));

        string Colour(string text) => TextColorMgr.GetTextWithColor(text, color);
    }
}
