using GameData;

namespace Game;

/// <summary>What the wing that grows looks like: two looks side by side, and arrows to the earlier and later ones.</summary>
public class WingPreviewTwoUI : UIBase<WingPreviewTwoUI>
{
    private const int FromLevelText = 16301;
    private const int MaxText = 530577;

    private static int Level => WingManager.GetWingLv(WingManager.WINGSYS_WINGID);

    private List<wingLv> looks = [];

    /// <summary>The left one's place.</summary>
    private int first;

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnArrowL", () => ShowFrom(first - 1));
        On("BtnArrowR", () => ShowFrom(first + 1));
    }

    /// <summary>The present look and the next one.</summary>
    protected override void UpdateDataUI()
    {
        looks = WingManager.GetLooks(WingManager.WINGSYS_WINGID);
        ShowFrom(looks.FindLastIndex(static look => look.lv <= Level));
    }

    private void ShowFrom(int index)
    {
        first = Math.Clamp(index, 0, Math.Max(0, looks.Count - 2));
        ShowPart("BtnArrowL", first > 0);
        ShowPart("BtnArrowR", first + 2 < looks.Count);
        Show("CellL", looks.ElementAtOrDefault(first));
        Show("CellR", looks.ElementAtOrDefault(first + 1));
        if (Level == 0 && !WingManager.IsCanActiveWing(WingManager.WINGSYS_WINGID))
        {
            FindComponent<WingPreviewCell>("CellL").ShowWay(WingManager.GetWingInfo(WingManager.WINGSYS_WINGID)!);
        }
    }

    private void Show(string cell, wingLv? look)
    {
        ShowPart(cell, look != null);
        if (look != null)
        {
            FindComponent<WingPreviewCell>(cell).Show(
                look.model,
                TextColorMgr.GetColorByQuality(look.name, look.color),
                look.lv > Level ? Words.Of(FromLevelText, look.lv)
                : look == looks[^1] && WingManager.IsMaxWingLv(WingManager.WINGSYS_WINGID, Level) ? Words.Of(MaxText)
                : "");
        }
    }
}
