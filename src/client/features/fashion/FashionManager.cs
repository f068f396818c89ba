using GameData;
using Package;

namespace Game;

/// <summary>What the player has of costumes, looks of weapons and wings, and which of them are worn.</summary>
public partial class FashionManager : BaseSubSystemManager
{
    private const int NoWingsText = 1005021;
    private const string NameColor = "fffae6";
    private const string ValueColor = "f95f4f";

    /// <summary>In the server's order.</summary>
    private readonly List<FashionData> fashionImformation = [];

    private readonly Dictionary<FashionDataSelete, string> dressingFashionData = [];

    public static FashionManager Instance { get; } = new();

    public static class EventNames
    {
        /// <summary>What the player has or wears.</summary>
        public const string Changed = "FashionManager.Changed";
    }

    public FashionData? Find(string id) => fashionImformation.Find(fashion => fashion.dataID == id);

    /// <summary>Empty for a place where nothing is worn.</summary>
    public string GetDressingFashionID(FashionDataSelete kind) => dressingFashionData.GetValueOrDefault(kind, "");

    /// <summary>All that is worn, but this in its place.</summary>
    public List<string> GetPreviewFashionDataID(string id)
    {
        var kind = KindOf(id);
        return [.. dressingFashionData.Where(worn => worn.Key != kind && worn.Value.Length > 0).Select(static worn => worn.Value), .. id.Length > 0 ? new[] { id } : []];
    }

    /// <summary>A tab of the wardrobe: the new ones first, then the player's others, those whose time is over, and what could be had.</summary>
    public List<FashionData> GetFixAllFashionDataList(FashionDataSelete kind, List<string> news)
    {
        var owned = fashionImformation.FindAll(fashion => KindOf(fashion.dataID) == kind);
        return
        [
            .. owned.OrderBy(fashion => fashion.state == FashionDataState.Expired ? 2 : news.Contains(fashion.dataID) ? 0 : 1),
            .. DataReader<ShiZhuangXiTong>.DataList.Where(row => row.kind == (int)kind && CompareCareer(row) && Find(row.ID) == null)
                .Select(static row => new FashionData(row.ID, FashionData.TimeEternal, FashionDataState.None, true)),
        ];
    }

    public static bool CompareCareer(ShiZhuangXiTong fashionData) => GameTables.Instance.Row<Items>(fashionData.itemsID) is { } item
        && (item.career is 0 or 999 || item.career == EntityWorld.Instance.EntSelf?.TypeID);

    public bool IsHasEternalFashion(string id) =>
        Find(id) is { state: FashionDataState.Dressing or FashionDataState.Own, time: FashionData.TimeEternal };

    public bool IsHasEternalFashion(int commodity) => IsHasEternalFashion(GameDataUtils.GetFashionIDByCommodityID(commodity));

    /// <summary>What all of it gives together, a line for each attribute.</summary>
    public string GetAllFashionAttr()
    {
        var sum = new OrderedDictionary<int, long>();
        foreach (var row in fashionImformation.Where(static fashion => fashion is { isAddAttr: true, state: FashionDataState.Own or FashionDataState.Dressing })
            .Select(static fashion => GameTables.Instance.Row<Attrs>(RowOf(fashion.dataID)?.gainProperty ?? 0)).OfType<Attrs>())
        {
            foreach (var (type, value) in row.attrs.Zip(row.values))
            {
                sum[type] = sum.GetValueOrDefault(type) + value;
            }
        }
        return string.Join("\n", sum.Select(static gain => AttrUtility.GetDesc((GameData.AttrType)gain.Key, gain.Value, " +", NameColor, ValueColor, false)));
    }

    public void Dress(string id)
    {
        if (KindOf(id) == FashionDataSelete.Wing && !WingManager.IsWingSysOnAndActivation())
        {
            Toast.Show(NoWingsText);
            return;
        }
        Send(id);
    }

    public void Undress(string id) => Send(id);

    /// <param name="rank">which of its prices</param>
    public void Buy(int commodity, int rank) => XMarketManager.Instance.BuyFashion(commodity, rank);

    public void OpenFashionUI(FashionDataSelete kind)
    {
        UIBaseHelp.AddCustomData("FashionUI", kind);
        LinkNavigationManager.OpenInFrontOfTown("FashionUI");
    }

    /// <summary>One piece on the player's role, with what can be done with it.</summary>
    public void OpenFashionPreviewUI(string id)
    {
        if (RowOf(id) is { } row)
        {
            FashionPreviewUI.Open(UINodesManager.MiddleUIRoot)?.SetPreview(GetPreviewFashionDataID(id), id, Find(id)?.state switch
            {
                FashionDataState.Dressing => FashionPreviewCellType.Undress,
                FashionDataState.Own => FashionPreviewCellType.Dress,
                _ when row.mallID == 0 => FashionPreviewCellType.None,
                null => FashionPreviewCellType.Buy,
                _ => FashionPreviewCellType.Renewal,
            });
        }
    }

    /// <summary>What a thing looks like: fashion on the player's role, ornaments at all their levels, others by themselves.</summary>
    public void OpenItemPreviewUI(int itemId, Transform root)
    {
        if (ItemTipUIViewModel.PreviewData.GetPreviewData(itemId) is not { } data)
        {
            return;
        }
        if (OrnamentMgrManager.FindBinFileMagicByModelID(data.modelId) is { } ornament)
        {
            OrnamentPreviewUI.Open(ornament, root);
            return;
        }
        if (FashionPreviewUI.Open(root) is not { } view)
        {
            return;
        }
        if (data.fashionId.Length > 0)
        {
            view.SetPreview(GetPreviewFashionDataID(data.fashionId), data.fashionId, FashionPreviewCellType.None);
        }
        else
        {
            view.SetItemModelPreview(data);
        }
    }

    public void OpenBuyFashionUI(string id)
    {
        if (RowOf(id) is { mallID: > 0 and var commodity })
        {
            XMarketManager.Instance.CheckFashionServerData(() => (LinkNavigationManager.OpenInFrontOfTown("BuyFashionUI") as BuyFashionUI)?.SetData(
                GetPreviewFashionDataID(id), id, commodity, !IsHasEternalFashion(id)));
        }
    }

    public void OpenBuyFashionUI(int commodity) => OpenBuyFashionUI(GameDataUtils.GetFashionIDByCommodityID(commodity));

    public override void Release()
    {
        fashionImformation.Clear();
        dressingFashionData.Clear();
        newFashionDataIDs.Clear();
        timeoutFashionDataIDs.Clear();
    }

    protected override void AddListener()
    {
        Answer<SendFashionInfo>(OnGetFashionInfo);
        Answer<UpFashionRes>(static _ => { }); // what is worn comes with the list
        AddRecommendationListeners();
    }

    private static void Send(string id) => VitalSend(new UpFashionReq { fashionId = id });

    private static ShiZhuangXiTong? RowOf(string id) => GameTables.Instance.Row<ShiZhuangXiTong>(id);

    private static FashionDataSelete KindOf(string id) => (FashionDataSelete)(RowOf(id)?.kind ?? 0);

    private void OnGetFashionInfo(SendFashionInfo down)
    {
        fashionImformation.Clear();
        fashionImformation.AddRange(down.Info.DistinctBy(static fashion => fashion.fashionId).Select(static fashion => new FashionData(
            fashion.fashionId,
            fashion.times,
            fashion.isWear ? FashionDataState.Dressing : fashion.times == 0 ? FashionDataState.Expired : FashionDataState.Own,
            fashion.hasEffect)));
        for (var kind = FashionDataSelete.Clothes; kind <= FashionDataSelete.Wing; kind++)
        {
            dressingFashionData[kind] = down.wearFashion.ElementAtOrDefault((int)kind - 1) ?? "";
        }
        EventDispatcher.Broadcast(EventNames.Changed);
    }
}
