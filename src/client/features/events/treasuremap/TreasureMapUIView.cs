using GameData;
using Package;
using static Package.TreasurePoint.PointStatus;

namespace Game;

/// <summary>The player's treasure maps, and where the chosen one leads.</summary>
public class TreasureMapUIView : UIBase<TreasureMapUIView>
{
    /// <summary>Side of the map's picture.</summary>
    private const float map_size = 512;

    private const int RestText = 530564;
    private const int ReadyText = 530106;
    private const int RunningText = 530566;
    private const int FinishedText = 530565;
    private const int AbandonText = 530563;
    private const int KeepText = 50742;
    private const int GiveUpText = 621599;
    private const int NoMapsText = 1010009;
    private const int PackedText = 1010011;

    private ChoiceList<RideItem, TreasureMapInfo> maps;
    private ListPool rewards;
    private UIPool flags;

    /// <summary>Also while the view is closed; 0 before the first choice.</summary>
    public static int mBagSelectedMapId { get; private set; }

    private static TreasureMapManager Manager => TreasureMapManager.Instance;

    public static void SetBagSelected(int mapId)
    {
        mBagSelectedMapId = mapId;
        Instance?.RefreshUI();
    }

    public void RefreshUI()
    {
        var held = Manager.GetTreasureMapInfos();
        ShowPart("Foreground", held.Count == 0);
        SetText("NoTip", Words.Of(BackpackManager.Instance.AllGoods[GoodsTab.TreasureMap].Count > 0 ? PackedText : NoMapsText));
        foreach (var part in (ReadOnlySpan<string>)["Map", "MapName", "RewardItemListName", "RewardItemListBG"])
        {
            ShowPart(part, held.Count > 0);
        }
        Enable("BtnTreasure", held.Count > 0);
        Enable("BtnQuit", held.Count > 0);
        maps.Show([.. held], held.FindIndex(static map => map.idx == mBagSelectedMapId));
    }

    protected override void Preprocessing() => ButtonCloseName = "BtnClose";

    protected override void InitUI()
    {
        base.InitUI();
        maps = new(FindComponent<ListPool>("BagItemList"), ShowCell, SetMapInfo);
        rewards = FindComponent<ListPool>("RewardItemList");
        flags = new UIPool("TreasureMapPoint", FindTransform("FlagPoints"), false);
        OnSingle("BtnTreasure", () =>
        {
            Close(); // the role sets out
            Manager.SendSearchTreasure(mBagSelectedMapId);
        });
        On("BtnQuit", static () => Dialog.Ask(AbandonText, static () => Manager.SendAbandonTreasure(mBagSelectedMapId), yesButton: GiveUpText, noButton: KeepText));
        On("BtnGO", () => PopButtonTabsManager.Open(FindTransform("BtnGO"), FindWaysToMaps()));
    }

    /// <summary>It isn't in the list of open views: a role that is on its way goes on.</summary>
    protected override void OnEnable()
    {
    }

    protected override void UpdateDataUI() => RefreshUI();

    private static void ShowCell(RideItem cell, TreasureMapInfo map)
    {
        if (GameTables.Instance.Row<CangBaoTu>(map.treasureCfgId) is { } row)
        {
            cell.SetItem(row.items, "");
        }
    }

    private void SetMapInfo(TreasureMapInfo map)
    {
        mBagSelectedMapId = map.idx;
        if (GameTables.Instance.Row<CangBaoTu>(map.treasureCfgId) is not { } row)
        {
            return;
        }
        ResourceManager.SetTexture(FindComponent<RawImage>("RadarMap"), row.map);
        SetText("MapName", GameDataUtils.GetItemName(row.items));
        SetText("RestTimes", Words.Of(RestText, TreasureMapManager.GetRestTimes(map), row.time));
        SetRewards(row, TreasureMapManager.GetTaskId(map));
        DoRefreshPoints(row, map);
    }

    private void SetRewards(CangBaoTu row, int taskId)
    {
        var place = GameTables.Instance.Row<RenWuPeiZhi>(taskId) is { } task ? Math.Max(0, row.type.IndexOf(task.type)) : 0;
        if (place >= row.reward.Count)
        {
            Log.Error($"奖励掉落索引越界, index = {place}");
            return;
        }
        var drops = DropUtil.GetDropsByRuleId(row.reward[place]);
        rewards.Create(drops.Count, index => rewards.GetItemComponent<RewardItem>(index).SetRewardItem(drops[index].goodsId, 0));
    }

    /// <summary>The places of a kind of map stand in the order of its points.</summary>
    private void DoRefreshPoints(CangBaoTu row, TreasureMapInfo map)
    {
        flags.ReUseAll();
        var places = DataReader<CangBaoTuZuoBiao>.DataList.Where(place => place.type == row.id);
        foreach (var (place, point) in places.Zip(map.points))
        {
            var flag = flags.Get()!;
            ((RectTransform)flag.Transform).AnchoredPosition = new Vector2(place.point[0], place.point[1]) * map_size;
            var (text, color) = point.status switch
            {
                Finished => (FinishedText, "65EC22"),
                Running => (RunningText, "FEE432"),
                _ => (ReadyText, "ffffff"),
            };
            flag.GetComponentInChildren<Text>()!.Content = TextColorMgr.GetColor(Words.Of(text), color, "");
        }
    }

    private List<ButtonInfoData> FindWaysToMaps() =>
    [
        PopButtonTabsManager.GetButtonDataZeroCityTask(Close),
        PopButtonTabsManager.GetButtonDataRewardTask(Close),
        PopButtonTabsManager.GetButtonDataTreasure2(Close),
        PopButtonTabsManager.GetButtonDataXMarket(Close),
    ];
}
