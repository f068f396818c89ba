using Package;

namespace Game;

/// <summary>Further attributes of the wing that grows. Washing changes the chosen one, mostly for the better.</summary>
public class WingWashUI : UIBase<WingWashUI>
{
    private const int WashedFX = 5006;
    private const int FXDepth = 2001;
    private const int MostCosts = 3;
    private const int WashText = 200100111;

    private const string Better = "c6f041ff";
    private const string Worse = "ff4638ff";

    private ChoiceList<WingWashAttrItem, WingWashAttr> listpoolWashAttr;

    private static List<WingWashAttr> Attributes => WingManager.Instance.WingWashInfo?.attrs ?? [];

    /// <summary>Its value in the colour of how near it is to the most.</summary>
    public static string GetColorfulWashAttr(WingWashAttr attribute, int value)
    {
        var bands = WingManager.Instance.WingWashInfo?.colorInfo ?? [];
        var part = attribute.attrMaxValue > 0 ? 100 * value / attribute.attrMaxValue : 0;
        var band = bands.Find(band => band.range > part) ?? bands.LastOrDefault();
        return TextColorMgr.GetColor(AttrUtility.GetAttrValueDisplay(attribute.attrType, value), band?.color ?? "", "");
    }

    protected override void InitUI()
    {
        base.InitUI();
        listpoolWashAttr = new(FindComponent<ListPool>("WashAttrs"), static (row, attribute) => row.Show(attribute), static chosen => Instance!.ShowResult(chosen, chosen.attrValue));
        SetText("txBtnWash10times", Words.Of(WashText) + "*10");
        On("btnWash", () => Wash(1));
        On("btnWash10times", () => Wash(10));
        On("btnLvup", static () => WingUI.Instance?.ShowGrowth());
    }

    protected override void AddListeners()
    {
        Listen<int, int>(WingManager.EventNames.Washed, OnWingWashRes);
        Listen(EventNames.OnUpdateGoods, ShowCosts);
    }

    protected override void UpdateDataUI()
    {
        if (WingManager.GetWingLvInfo(WingManager.WINGSYS_WINGID, WingManager.GetWingLv(WingManager.WINGSYS_WINGID)) is { } row)
        {
            SetText("txWingName", TextColorMgr.GetColorByQuality(row.name, row.color));
            ResourceManager.SetSprite(FindComponent<Image>("imgIcon"), GameDataUtils.GetIcon(row.icon));
        }
        listpoolWashAttr.Show(Attributes);
        ShowCosts();
    }

    private void ShowCosts()
    {
        var items = WingManager.Instance.WingWashInfo?.items ?? [];
        for (var i = 0; i < MostCosts; i++)
        {
            var cell = FindTransform("Cost" + (i + 1)).SceneObject;
            cell.SetActive(i < items.Count);
            if (i < items.Count)
            {
                CostItemShow.SetItem(cell, items[i].itemId, items[i].itemNum);
            }
        }
    }

    private void Wash(int times)
    {
        if (listpoolWashAttr.Chosen is { } chosen
            && ItemCost.CanPay(WingManager.Instance.WingWashInfo!.items.Select(item => (item.itemId, (long)item.itemNum * times))))
        {
            WingManager.Instance.SendWingWashReq(chosen.attrType, times);
        }
    }

    private void OnWingWashRes(int type, int value)
    {
        if (Attributes.FindIndex(attribute => attribute.attrType == type) is not (>= 0 and var place))
        {
            return;
        }
        var attribute = Attributes[place];
        var before = attribute.attrValue;
        attribute.attrValue = value;
        if (isVisible)
        {
            listpoolWashAttr.Show(Attributes, place);
            ShowResult(attribute, before);
            FXSpineManager.Instance.PlaySpine(WashedFX, FindTransform("ResultFX"), prefabName, FXDepth);
        }
    }

    private void ShowResult(WingWashAttr attribute, int before)
    {
        var canGrow = attribute.attrValue < attribute.attrMaxValue;
        Enable("btnWash", canGrow);
        Enable("btnWash10times", canGrow);
        var gain = attribute.attrValue - before;
        var difference = AttrUtility.GetAttrValueDisplay(attribute.attrType, Math.Abs(gain));
        SetText("txAttrCur", $"{AttrUtility.GetAttrName(attribute.attrType)} {GetColorfulWashAttr(attribute, before)}");
        SetText("txAttrAfterWash", GetColorfulWashAttr(attribute, attribute.attrValue) + gain switch
        {
            > 0 => TextColorMgr.GetTextWithColor($" (+{difference})", Better),
            < 0 => TextColorMgr.GetTextWithColor($" (-{difference})", Worse),
            _ => "",
        });
    }
}

public class WingWashAttrItem : BaseUIBehaviour, IChoice
{
    private const int RangeText = 200100113;

    public bool Selected
    {
        set => ShowPart("imgSelected", value);
    }

    public void Show(WingWashAttr attribute)
    {
        var isMax = attribute.attrValue >= attribute.attrMaxValue;
        SetText("txAttrType", $"{AttrUtility.GetAttrName(attribute.attrType)} {WingWashUI.GetColorfulWashAttr(attribute, attribute.attrValue)}");
        SetText("txWashRange", isMax ? "" : Words.Of(RangeText, 0, AttrUtility.GetAttrValueDisplay(attribute.attrType, attribute.attrMaxValue)));
        ShowPart("mMax", isMax);
    }
}
