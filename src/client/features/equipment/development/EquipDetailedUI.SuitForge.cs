/*
 * Lists the parts whose pieces can be forged for a suit, shows what the suit gives and costs, and
 * sends the request. FindForgeParts decides between the two kinds of suits, keeps the choice in
 * isSelectHigh and returns the parts of that kind. RefreshRightEquipSuitForge then draws the
 * chosen part, and OnForgingSuitRes draws it anew after the answer.
 */
using GameData;
using Package;

namespace Game;

// Great pieces can be forged for a suit, which gives more the more of it is worn.
public partial class EquipDetailedUI
{
    private const int HelpTitle = 510205;
    private const int HelpText = 510204;
    private const int CannotText = 510200;
    private const int CannotHighText = 510206;
    private const int ForgeText = 510201;
    private const int ForgedText = 510203;
    private const int ForgedFX = 107;

    private ListPool suitAttrs;
    private ListPool forgeCosts;

    /// <summary>Shows the parts that can be forged for the greater kind of suits.</summary>
    private bool isSelectHigh;

    /// <summary>
    /// The last two digits decide: 1200 leaves 0 and is of the lower kind, 1201 leaves 1 and is of
    /// the higher.
    /// </summary>
    private static bool IsHigh(TaoZhuangDuanZhu suit) => suit.suitId % 100 != 0;

    private void InitSuitForge()
    {
        suitAttrs = FindComponent<ListPool>("CheckAttrListPool");
        forgeCosts = FindComponent<ListPool>("ForgeCoinRegion");
        On("BtnChangeToHigh", () => OnClickChangeBtn(true));
        On("BtnChangeToLow", () => OnClickChangeBtn(false));
        OnSingle("BtnForge", OnClickBtnForge);
        On("BtnHelp", () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
    }

    private void OnClickChangeBtn(bool isHigh)
    {
        // Set before the two calls, since the right side picks its text by it.
        isSelectHigh = isHigh;
        UpdateEquipPosListPool(true);
        RefreshRightEquipSuitForge();
    }

    /// <summary>Unless the player asks for one kind, it is that of the chosen part, or the one that has parts at all.</summary>
    private List<EquipLibType.ELT> FindForgeParts(bool isForce)
    {
        // Both lists are needed whichever is returned, because each kind has its own red point.
        var (high, low) = (EquipGlobal.GetCanForgeEquipPosList(true), EquipGlobal.GetCanForgeEquipPosList(false));
        if (!isForce)
        {
            // Without a suit for the worn piece the kind chosen before stays.
            isSelectHigh = EquipGlobal.GetEquipForgeCfgData(Worn?.equipId ?? 0) is { } suit ? IsHigh(suit) : isSelectHigh;
            // A kind without parts gives way to the other: high chosen with 0 parts and 3 low ones
            // turns to low, low with 0 and 2 high ones turns to high. If both are empty it ends at
            // low.
            isSelectHigh = (isSelectHigh ? high : low).Count > 0 ? isSelectHigh : high.Count > 0;
        }
        ShowPart("BtnChangeToHigh", !isSelectHigh);
        ShowPart("BtnChangeToLow", isSelectHigh);
        ShowPart("HighRedPoint", high.Count > 0);
        ShowPart("LowRedPoint", low.Count > 0);
        var parts = isSelectHigh ? high : low;
        ShowPart("NoForgingRoot", parts.Count == 0);
        return parts;
    }

    private void RefreshRightEquipSuitForge()
    {
        // Null covers each reason at once: the part can't be forged, nothing is worn, or the piece
        // has no suit.
        var suit = EquipGlobal.CheckEquipCanForging(currentSelectPos) && Worn is { } piece ? EquipGlobal.GetEquipForgeCfgData(piece.equipId) : null;
        ShowPart("NoForgingRightRoot", suit is null);
        ShowPart("ForgingRightRoot", suit is not null);
        SetText("NoForgingRightRoot", Words.Of(isSelectHigh ? CannotHighText : CannotText));
        if (suit is null)
        {
            return;
        }
        // Worn can't be null here, since a suit was only looked up for a worn piece. A suitId
        // above 0 marks a forged piece.
        var isForged = Worn!.suitId > 0;
        Enable("BtnForge", !isForged);
        SetText("BtnForgeName", Words.Of(isForged ? ForgedText : ForgeText));
        SetText("SuitNameTitle", $"{Words.Of(suit.suitName)}（{EquipGlobal.GetEquipSuitNumByID(suit.suitId)}/{EquipGlobal.GetEquipSuitMaxNum(suit.suitId)}）");
        var bonuses = EquipGlobal.GetEquipSuitAttrList(currentSelectPos);
        suitAttrs.Create(bonuses.Count, index => suitAttrs.GetItemComponent<SuitBonusItem>(index).Show(bonuses[index]));
        forgeCosts.Create(suit.suitcost.Count, index =>
            forgeCosts.GetItemComponent<CostItem>(index).SetCostItem(suit.suitcost[index].key, suit.suitcost[index].value));
    }

    private void OnClickBtnForge()
    {
        // Looks at the piece again at the click, so one that has been forged meanwhile isn't sent
        // a second time.
        if (Worn is { suitId: < 1 } piece && EquipGlobal.GetEquipForgeCfgData(piece.equipId) is { } suit)
        {
            Manager.SendForgingSuitReq(piece.equipId, (int)currentSelectPos, suit.suitId);
        }
    }

    private void OnForgingSuitRes(int part)
    {
        RefreshPiece();
        // The player may have gone to another part or page since; the data is refreshed all the
        // same, but the effect would be in the wrong place.
        if (currentEquipDetailedUIState == EquipDetailedUIState.EquipSuitForge && part == (int)currentSelectPos)
        {
            Play(ForgedFX, "CenterFX");
        }
    }
}
