namespace Game;

/// <summary>The backpack: a grid of what lies under one tab, and the chosen thing beside it.</summary>
public partial class BackpackViewModel : ViewModelBase
{
    private const int Columns = 5;
    private const int FewestCells = 25;
    private const int None = 0;

    private readonly List<Goods> goodsTpl = [];
    private int current;
    private int lastCurrent;
    private int selectIndex;

    /// <summary>Null before the backpack was first opened.</summary>
    public static BackpackViewModel? Instance { get; private set; }

    public ObservableCollection<BackpackObservableItem> BackpackItems { get; } = new();

    /// <summary>The stack that is chosen.</summary>
    public long selectId { get; private set; }

    /// <summary>Nothing lies under the tab.</summary>
    public bool TipsVisibility { get; set => Set(ref field, value); }

    /// <summary>Of the two panels the one for equipment.</summary>
    public bool EquipDetailVisibility { get; set => Set(ref field, value); }

    public bool DetailVisibility { get; set => Set(ref field, value); }

    /// <summary>Half-full stacks are put together first.</summary>
    public void OpenBackackData(int tab)
    {
        OnClickGoodTab(tab);
        BackpackManager.Instance.SendCleanUpReq();
    }

    public void OnClickGoodTab(int tab)
    {
        current = tab;
        if (tab == lastCurrent)
        {
            return;
        }
        BtnLight(lastCurrent, false);
        BtnLight(current, true);
        lastCurrent = current;
        selectId = None;
        selectIndex = 0;
        UpdateGoods();
    }

    /// <summary>Of the tab that is shown. The choice stays; in place of what has gone its neighbour is chosen.</summary>
    public void UpdateGoods()
    {
        SetCurrentGoods();
        BackpackItems.Clear();
        var isEmpty = goodsTpl.Count == 0;
        TipsVisibility = isEmpty;
        EquipDetailVisibility = !isEmpty && current == GoodsTab.Equiment;
        DetailVisibility = !isEmpty && current != GoodsTab.Equiment;
        foreach (var goods in goodsTpl)
        {
            AddCell(goods);
        }
        for (var blanks = CountBlanks(goodsTpl.Count); blanks > 0; blanks--)
        {
            AddCell(null);
        }
        SetCurrentItemSelected();
    }

    /// <summary>The grid ends with a full row, and there is always an empty place behind more than it shows at once.</summary>
    public static int CountBlanks(int goods) => goods <= FewestCells ? FewestCells - goods : Columns - goods % Columns;

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnDisable()
    {
        BtnLight(lastCurrent, false);
        current = lastCurrent = None;
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnUpdateGoods, UpdateBackackData);
        Listen(ParticularCityAttrChangedEvent.LvChanged, UpdateBackackData); // comes after the thing that raised it has gone
        Listen(ParticularCityAttrChangedEvent.DiamondChanged, UpdateBackackData); // chests that cost some call or fall silent
        Listen<List<Package.DecomposeItem>>(EventNames.OnDecomposeEquipRes, OnDecomposeEquipRes);
    }

    private static void BtnLight(int tab, bool highlight)
    {
        if (BackpackUI.Instance?.mBackpackTabs.Find(button => button.mGoodsTab == tab) is { } found)
        {
            found.SetHighLight(highlight);
        }
    }

    /// <summary>A hidden backpack is filled when it opens again.</summary>
    private void UpdateBackackData()
    {
        if (SceneObject.ActiveInHierarchy && current != None)
        {
            UpdateGoods();
            BackpackUI.Instance?.UpdateBackpackTabRedPoint();
        }
    }

    private void SetCurrentGoods()
    {
        goodsTpl.Clear();
        if (current == GoodsTab.RideSkill)
        {
            goodsTpl.AddRange(RideManager.Instance.GetNoLearnSkills());
            return;
        }
        BackpackManager.Instance.TrySortGoods(current);
        goodsTpl.AddRange(BackpackManager.Instance.AllGoods[current]);
    }

    private void AddCell(Goods? goods) =>
        BackpackItems.Add(BackpackTools.GetBackpackObservableItem(goods, BackpackObservableItemClick, BackpackObservableItem.SelectOne));

    private void SetCurrentItemSelected()
    {
        if (goodsTpl.Count == 0)
        {
            selectId = None;
            return;
        }
        var index = goodsTpl.FindIndex(goods => goods.GetLongId() == selectId);
        Select(index >= 0 ? index : Math.Clamp(selectIndex - 1, 0, goodsTpl.Count - 1));
    }

    private void BackpackObservableItemClick(BackpackObservableItem clicked)
    {
        if (clicked.ItemRootOn)
        {
            Select(goodsTpl.FindIndex(goods => goods.GetLongId() == clicked.id));
        }
    }

    private void Select(int index)
    {
        selectIndex = index;
        selectId = goodsTpl[index].GetLongId();
        for (var i = 0; i < BackpackItems.Count; i++)
        {
            BackpackItems[i].SetIsSelected(i == index);
        }
        if (current == GoodsTab.Equiment)
        {
            BackpackUI.Instance?.ShowPiece(selectId);
        }
        else if (goodsTpl[index].LocalItem is { } item)
        {
            ShowDetail(item);
        }
    }
}
