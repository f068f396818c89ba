using Package;

namespace Game;

/// <summary>
/// The next level of an inlaid gem, and what it takes. A press on the material shows what that is made of, so that one can
/// compose from the bottom up; the strip above leads back.
/// </summary>
public class GemComposeUI : UIBase<GemComposeUI>
{
    private const int LevelText = 530259;
    private const int LevelTooLowText = 621005;
    private const int TooFewText = 621008;
    private const int TooLittleText = 621010;

    /// <summary>From here on there are enough levels below to compose of all of them at once.</summary>
    private const int OneKeyLevel = 4;

    private const int One = 1;
    private const int OfAnyLevel = 2;

    private ChoiceList<PetID, int> steps;
    private EquipLibType.ELT part;
    private int hole;

    /// <summary>What is to be made.</summary>
    private int rootTypeId;

    private int Inlaid => GemGlobal.GetGemInfo(part, hole)?.typeId ?? 0;

    private int Top => GemGlobal.GetAfterId(Inlaid);

    /// <summary>Made of the inlaid gem, and for its hole.</summary>
    private bool IsForHole => rootTypeId == Top;

    private int Owned => BackpackManager.Instance.OnGetGoodCount(GemGlobal.GetNeedId(rootTypeId)) is var count && IsForHole ? (int)count + 1 : (int)count;

    public static void Open(EquipLibType.ELT part, int hole)
    {
        if (OpenView() is { } view)
        {
            (view.part, view.hole) = (part, hole);
            view.SetItemIcons(view.Top);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        steps = new(FindComponent<ListPool>("gridLayoutGroup"), static (cell, gem) => cell.SetGemIcon(gem, 0), gem =>
        {
            if (gem != rootTypeId)
            {
                SetItemIcons(gem);
            }
        });
        On("imgGrid1", OnClickMaterial);
        On("btnCompose", OnClickBtnCompose);
        On("btnOneKeyCompose", OnClickBtnOneKeyCompose);
    }

    protected override void AddListeners() => Listen(EventNames.EquipDetailedShouldCheckBadge, Refresh);

    private void Refresh()
    {
        if (isVisible && Top > 0)
        {
            SetItemIcons(rootTypeId);
        }
    }

    private void SetItemIcons(int gem)
    {
        rootTypeId = gem;
        var way = new List<int>();
        for (var step = Top; step >= gem && step > 0; step = GemGlobal.GetNeedId(step))
        {
            way.Add(step);
        }
        steps.Show(way, way.Count - 1);
        ShowGem(0, gem);
        ShowGem(1, GemGlobal.GetNeedId(gem));
        var needed = GemGlobal.GetComposeAmount(gem);
        SetText("texPercent", TextColorMgr.GetTextWithColor($"{Owned}/{needed}", Owned < needed ? "ff0000" : "00ff00"));
        ShowPart("btnOneKeyCompose", GemGlobal.GetGemLv(gem) >= OneKeyLevel);
    }

    private void ShowGem(int grid, int gem)
    {
        FindComponent<ItemCell>("imgFrame" + grid).Show(gem);
        SetText("texName" + grid, GameDataUtils.GetItemName(gem));
        SetText("texLv" + grid, GemGlobal.IsGemEnoughLv(gem) ? "" : Words.Of(LevelText) + BackpackManager.Instance.GetItem(gem)?.minLv);
        SetText("texAttr" + grid, string.Join('\n', GemGlobal.GetStrAttrs(gem)));
    }

    /// <summary>What has no smaller gem comes from elsewhere.</summary>
    private void OnClickMaterial()
    {
        var material = GemGlobal.GetNeedId(rootTypeId);
        if (GemGlobal.GetNeedId(material) > 0)
        {
            SetItemIcons(material);
        }
        else
        {
            UIManagerControl.Instance.OpenSourceReferenceUI(material, CloseUI);
        }
    }

    private void OnClickBtnCompose()
    {
        var isEnough = Owned >= GemGlobal.GetComposeAmount(rootTypeId);
        Compose(isEnough, One, Words.Of(TooFewText, GameDataUtils.GetItemName(GemGlobal.GetNeedId(rootTypeId))));
    }

    private void OnClickBtnOneKeyCompose() =>
        Compose(GemGlobal.CanComposeOfAnyLevel(rootTypeId, IsForHole ? Inlaid : 0), OfAnyLevel, Words.Of(TooLittleText));

    private void Compose(bool isEnough, int method, string shortage)
    {
        if (!GemGlobal.IsGemEnoughLv(rootTypeId) || !isEnough)
        {
            UIManagerControl.Instance.ShowToastText(isEnough ? Words.Of(LevelTooLowText) : shortage, 2, 2);
            return;
        }
        if (IsForHole)
        {
            var isInBag = method == One ? GemGlobal.IsCanCompose(Inlaid) : GemGlobal.CanComposeOfAnyLevel(rootTypeId, 0);
            GemManager.Instance.Raise(part, hole, rootTypeId, method, !isInBag);
            CloseUI();
        }
        else
        {
            GemManager.Instance.SendGemSysCompositeReq(rootTypeId, method);
        }
    }

    private void CloseUI()
    {
        UIManagerControl.Instance.HideUI("GemSingleUI");
        Close();
    }
}
