using GameData;

namespace Game;

/// <summary>The wardrobe: the player as he is dressed, and what there is for each place.</summary>
public class FashionUI : UIBase<FashionUI>
{
    private const int HelpTitle = 1005020;
    private const int Help = 1005019;

    private TabRow tabs;
    private ListPool list;

    private FashionDataSelete Kind => (FashionDataSelete)(tabs.Chosen + 1);

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListPool>("FashionUIItemList");
        tabs = FindTabs("FashionUITab_", _ => ShowTab());
        On("FashionUIAttrBtn", () => ShowPart("FashionUIAttrDisplay", !FindTransform("FashionUIAttrDisplay").SceneObject.ActiveSelf));
        On("FashionUIDescBtn", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, Help));
    }

    protected override void AddListeners() => Listen(FashionManager.EventNames.Changed, () =>
    {
        if (isVisible)
        {
            ShowGains();
            ShowTab();
        }
    });

    /// <summary>A link leads to the clothes, the weapons or the wings.</summary>
    protected override void UpdateDataUI()
    {
        ShowPart("FashionUIAttrDisplay", false);
        ShowGains();
        tabs.Choose(UIBaseHelp.GetCustomData(prefabName) is FashionDataSelete kind and not FashionDataSelete.None ? (int)kind - 1 : 0);
    }

    private void ShowGains()
    {
        var gains = FashionManager.Instance.GetAllFashionAttr();
        ShowPart("FashionUIAttrBtn", gains.Length > 0);
        SetText("FashionUIAttrDisplayText", gains);
    }

    /// <summary>What is new is marked once: the next time it is no news any more.</summary>
    private void ShowTab()
    {
        var worn = FashionManager.Instance.GetDressingFashionID(Kind);
        FindComponent<FashionPreviewCell>("Cell").SetData(FashionManager.Instance.GetPreviewFashionDataID(worn), worn, FashionPreviewCellType.Wardrobe);
        var news = FashionManager.Instance.GetNewFashionDataIDs(Kind);
        var rows = FashionManager.Instance.GetFixAllFashionDataList(Kind, news);
        list.Create(rows.Count, index => list.GetItemComponent<FashionUIItemUnit>(index).SetData(rows[index], news.Contains(rows[index].dataID)));
    }
}

/// <summary>A piece in the wardrobe.</summary>
public class FashionUIItemUnit : BaseUIBehaviour
{
    private const int NewFX = 604;
    private const int FXDepth = 3001;
    private const int ForGood = 1005016;

    private string fashionDataID = "";
    private int highLightFxID;

    public void SetData(FashionData fashion, bool isNew)
    {
        fashionDataID = fashion.dataID;
        var item = GameTables.Instance.Row<Items>(GameTables.Instance.Row<ShiZhuangXiTong>(fashion.dataID)?.itemsID ?? 0);
        var isHad = fashion.state is FashionDataState.Own or FashionDataState.Dressing;
        FindComponent<ItemCell>("FashionUIItemUnitItem").Show(item?.id ?? 0);
        SetText("FashionUIItemUnitName", GameDataUtils.GetItemName(item));
        SetText("FashionUIItemUnitLevel", item?.describeId2 > 0 ? Words.Of(item.describeId2) : "");
        SetText("FashionUIItemUnitTimeLimit", !isHad ? ""
            : fashion.time == FashionData.TimeEternal ? Words.Of(ForGood)
            : TimeConverter.GetLeft(TimeManager.Instance.GetRemainSecond(fashion.time)));
        ShowPart("FashionUIItemUnitItemStateExpired", fashion.state == FashionDataState.Expired);
        ShowPart("FashionUIItemUnitItemStateWearing", fashion.state == FashionDataState.Dressing);
        ShowPart("FashionUIItemUnitMask", !isHad);
        FXSpineManager.Instance.DeleteSpine(highLightFxID, false);
        highLightFxID = isNew ? FXSpineManager.Instance.PlaySpine(NewFX, FindTransform("NewFX"), nameof(FashionUI), FXDepth) : 0;
    }

    protected override void InitUI() => On("Card", () => FashionManager.Instance.OpenFashionPreviewUI(fashionDataID));
}
