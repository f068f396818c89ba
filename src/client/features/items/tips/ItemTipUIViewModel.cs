using Package;

namespace Game;

/// <summary>What the player can be told about an item. Every cell of an item leads here.</summary>
public partial class ItemTipUIViewModel : ViewModelBase
{
    private const int LevelNeeded = 509011;
    private const int OwnedText = 509010;
    private const int StepText = 505023;
    private const string OwnedColor = "eccd9b";
    private const string LineColor = "ECCD9B";
    private const string DescColor = "FF7D4B";
    private const string AttrDescColor = "5AB9FF";

    private int m_itemId = -1;

    /// <summary>What an item looks like when it is worn or led.</summary>
    public enum DisplayType
    {
        None = 0,
        Pet = 1,
        Ride = 2,
        Crown = 3,
        Trump = 4,
        Aureole = 5,
        Wing = 6,
        Fashion = 7,
        Weapon = 8,
    }

    public static ItemTipUIViewModel? Instance { get; private set; }

    public string ItemName { get; set => Set(ref field, value); }

    /// <summary>Only for who can't use it yet.</summary>
    public string ItemLv { get; set => Set(ref field, value); }

    public string ItemNum { get; set => Set(ref field, value); }

    public string ItemProfession { get; set => Set(ref field, value); }

    public SpriteRenderer? ItemFrame { get; set => Set(ref field, value); }

    public SpriteRenderer? ItemIcon { get; set => Set(ref field, value); }

    public string Desc { get; set => Set(ref field, value); }

    public string AttrDesc { get; set => Set(ref field, value); }

    /// <summary>A line for each attribute.</summary>
    public ObservableCollection<OOItem2Text> TextItems { get; } = new();

    public bool BtnPreviewVisibility { get; set => Set(ref field, value); }

    public string ItemStepText { get; set => Set(ref field, value); }

    public bool ItemStepVisibility { get; set => Set(ref field, value); }

    public bool ExcellentAttrVisibility { get; set => Set(ref field, value); }

    public bool ExcellentImage1 { get; set => Set(ref field, value); }

    public bool ExcellentImage2 { get; set => Set(ref field, value); }

    public bool ExcellentImage3 { get; set => Set(ref field, value); }

    public int ExcellentCount
    {
        get;
        set
        {
            field = value;
            ExcellentAttrVisibility = value > 0;
            (ExcellentImage1, ExcellentImage2, ExcellentImage3) = (value > 0, value > 1, value > 2);
        }
    }

    /// <param name="root">where the tip opens; the uppermost root without one</param>
    public static void ShowItem(int itemId, Transform? root = null)
    {
        root = root != null ? root : UINodesManager.TopUIRoot;
        if (BackpackManager.Instance.GetItem(itemId)?.tab == GoodsTab.Equiment)
        {
            Compare(itemId, root, (tip, depth) => tip.RefreshUI(itemId, depth));
        }
        else if (BackpackManager.Instance.GetItem(itemId) != null && UIManagerControl.Instance.OpenUI("ItemTipUI", root) != null)
        {
            Instance!.Refresh(itemId);
        }
    }

    /// <summary>One piece of the player's own, by its id.</summary>
    public static void ShowEquipItem(int itemID, long equipUId, Transform? root = null) =>
        Compare(itemID, root != null ? root : UINodesManager.TopUIRoot, (tip, depth) => tip.RefreshUI(itemID, equipUId, depth));

    /// <summary>What somebody else wears.</summary>
    public static void ShowEquipItem(int itemId, WearEquipInfo equipData, Transform? root = null) =>
        Compare(itemId, root != null ? root : UINodesManager.MiddleUIRoot, (tip, depth) => tip.RefreshUI(equipData, depth));

    public static DisplayType GetPreviewType(int id, out string fashionId)
    {
        var item = BackpackManager.Instance.GetItem(id);
        fashionId = item?.fashionId ?? "";
        return fashionId.Length > 0 ? DisplayType.Fashion : (DisplayType)(item?.CheckType ?? 0);
    }

    /// <summary>Of the model on the ground.</summary>
    public static int GetModelIdByItemId(int itemId) => BackpackManager.Instance.GetItem(itemId)?.modelId ?? 0;

    public void Refresh(int itemId)
    {
        m_itemId = itemId;
        BtnPreviewVisibility = GetPreviewType(itemId, out _) != DisplayType.None;
        ItemLv = "";
        if (BackpackManager.Instance.GetItem(itemId) is not { } item)
        {
            return;
        }
        ItemFrame = GameDataUtils.GetItemFrame(item);
        ItemIcon = GameDataUtils.GetItemIcon(item);
        ItemName = GameDataUtils.GetItemName(item);
        if (EntityWorld.Instance.EntSelf?.Lv < item.minLv)
        {
            ItemLv = Words.Of(LevelNeeded, item.minLv);
        }
        var owned = TextColorMgr.GetTextWithColor($"{BackpackManager.Instance.OnGetGoodCount(itemId)}", TextColorMgr.RGB.COC_Orange);
        ItemNum = TextColorMgr.GetTextWithColor(Words.Of(OwnedText, " " + owned), OwnedColor);
        ItemProfession = GameDataUtils.GetItemProfession(item);
        ItemStepVisibility = item.step > 0;
        ItemStepText = Words.Of(StepText, item.step);
        ExcellentCount = item.gogok;
        TextItems.Clear();
        TextItems.Add((BackpackManager.Instance.GetItemAttr(item) ?? []).Select(line => new OOItem2Text { Content = TextColorMgr.GetTextWithColor(line, LineColor) }));
        Desc = Describe(item.describeId1, DescColor);
        AttrDesc = Describe(item.describeId2, AttrDescColor);
    }

    public void Close() => UIManagerControl.Instance.HideUI("ItemTipUI");

    public void OnBtnPreview()
    {
        if (GetPreviewType(m_itemId, out _) != DisplayType.None)
        {
            LinkNavigationManager.OpenItemPreviewUI(m_itemId, UINodesManager.TopUIRoot);
            Close();
        }
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    private static void Compare(int itemId, Transform root, Action<EquipCompareTipUI, int> show)
    {
        if (BackpackManager.Instance.GetItem(itemId) != null && UIManagerControl.Instance.OpenUI("EquipCompareTipUI", root) is EquipCompareTipUI tip)
        {
            show(tip, root.GetComponentInParent<Canvas>()?.SortingOrder ?? 0);
        }
    }

    private static string Describe(int text, string color) =>
        text < 1 ? "" : TextColorMgr.GetTextWithColor(Words.Of(text), color);

    /// <summary>What the view with the model of an item needs.</summary>
    public class PreviewData
    {
        public int itemId;
        public int modelId;
        public string fashionId = "";
        public DisplayType displayType;
        public string title = "";
        public string originText = "";

        /// <summary>Rings of light need a picture without transparency.</summary>
        public bool IsRTNoAlphaMat => displayType == DisplayType.Aureole;

        /// <summary>Null for an unknown item.</summary>
        public static PreviewData? GetPreviewData(int itemId) => BackpackManager.Instance.GetItem(itemId) is not { } item ? null : new()
        {
            itemId = itemId,
            displayType = GetPreviewType(itemId, out var fashionId),
            fashionId = fashionId,
            title = Words.Of(item.name),
            modelId = item.ModelId,
        };
    }
}
