using GameData;

namespace Game;

/// <summary>The hunting grounds: the maps by level, and the areas of the chosen one.</summary>
public class HuntUI : UIBase<HuntUI>
{
    private const int Title = 110046; // IconCode
    private const int NotYetText = 511617;
    private const int OutgrownText = 511618;
    private const int HoursText = 511632;
    private const int TimeLeftText = 511633;
    private const int NoPurchaseText = 511628;
    private const int NoTimeText = 511626;
    private const int HelpTitle = 511635;
    private const int HelpText = 511631;
    private const int AvengerText = 530354;
    private const int NoPrivilegeText = 511620;
    private const int VipLevelText = 511621;

    private ListPool mMapContent;
    private ListPool mAreaPanel;
    private ListPool mRewardPanel;
    private GuaJiDiTuPeiZhi? selected;

    /// <summary>Of the map that was chosen last, also before the view was closed.</summary>
    public static int LastSelectMapId { get; private set; }

    private static HuntManager Manager => HuntManager.Instance;

    private static List<GuaJiDiTuPeiZhi> Maps => DataReader<GuaJiDiTuPeiZhi>.DataList;

    /// <summary>As by a press on it: a closed one says why.</summary>
    public bool OpenHuntCityById(int cityId)
    {
        Log.Info($"进入地图[{cityId}]");
        return GameTables.Instance.Row<GuaJiDiTuPeiZhi>(cityId) is { } map && OnClickCity(map);
    }

    protected override void InitUI()
    {
        base.InitUI();
        mMapContent = FindComponent<ListPool>("MapContent");
        mAreaPanel = FindComponent<ListPool>("AreaPanel");
        mRewardPanel = FindComponent<ListPool>("RewardPanel");
        On("btnInstruction", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
        On("btnAddTime", static () => OfferTime(NoPurchaseText));
        On("btnRank", OnClickRank);
        On("btnAvenger", static () => Toast.Show(AvengerText));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.GetHuntRoomList, OnOpenRoomsUI);
        Listen(EventNames.HuntInfosPush, RefreshTimes);
    }

    /// <summary>Shows the map that was chosen last as long as the role fits there, or the one that a link leads to.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        Select(Maps.Find(static map => map.id == LastSelectMapId && IsOpen(map)) ?? Maps.Find(IsOpen) ?? Maps[0]);
        if (UIBaseHelp.GetCustomData("HuntUI") is int and > 0 and var map)
        {
            OpenHuntCityById(map);
        }
    }

    private static bool IsOpen(GuaJiDiTuPeiZhi map) => StateOf(map) == HuntMapItem.State.OPEN;

    private static HuntMapItem.State StateOf(GuaJiDiTuPeiZhi map) => HuntMapItem.StateOf(map.minLv, map.maxLv);

    private bool OnClickCity(GuaJiDiTuPeiZhi map)
    {
        switch (StateOf(map))
        {
            case HuntMapItem.State.OPEN:
                Select(map);
                return true;
            case HuntMapItem.State.LOW:
                Toast.Show(OutgrownText);
                return false;
            default:
                Toast.Show(NotYetText);
                return false;
        }
    }

    private void Select(GuaJiDiTuPeiZhi map)
    {
        (selected, LastSelectMapId) = (map, map.id);
        var name = FindComponent<Image>("MapName");
        ResourceManager.SetSprite(name, GameDataUtils.GetIcon(map.title));
        name.SetNativeSize();
        mMapContent.Create(Maps.Count, FillMap);
        RefreshLeftPanel(map);
    }

    private void FillMap(int index)
    {
        var (item, map) = (mMapContent.GetItemComponent<HuntMapItem>(index), Maps[index]);
        item.SetData(map.id, map.minLv, map.maxLv, map.name, map);
        item.IsSelect = map == selected;
        item.EventHandler = pressed => OnClickCity((GuaJiDiTuPeiZhi)pressed.Data);
    }

    /// <summary>The next press on an area asks for its rooms anew.</summary>
    private void RefreshLeftPanel(GuaJiDiTuPeiZhi map)
    {
        ResourceManager.SetTexture(FindComponent<RawImage>("RadarMap"), map.miniMap);
        var areas = AreasOf(map);
        mAreaPanel.Create(areas.Count, index =>
        {
            var item = mAreaPanel.GetItemComponent<HuntAreaItem>(index);
            item.SetData(areas[index]);
            item.EventHandler = OnClickArea;
            ((RectTransform)item.Transform).AnchoredPosition = areas[index].coordinates is [var x, var y, ..] ? new Vector2(x, y) : Vector2.Zero;
        });
        RefreshTimes();
        mRewardPanel.Create(map.drop.Count, index => mRewardPanel.GetItemComponent<RewardItem>(index).SetRewardItem(map.drop[index], ItemShow.NoCount));
        Manager.ClearCD();
    }

    private void RefreshTimes()
    {
        SetText("txTimeTips", Words.Of(HoursText, Manager.CloseTime, Manager.OpenTime));
        var left = Manager.RemainTime < 1
            ? "<color=red>00:00:00</color>"
            : $"<color=#2ae70b>{TimeConverter.GetTime(Manager.RemainTime, TimeFormat.DHHMM_Chinese)}</color>";
        SetText("txCurTime", Words.Of(TimeLeftText) + left);
    }

    private static List<GuaJiQuYuPeiZhi> AreasOf(GuaJiDiTuPeiZhi map) => [.. map.area.Select(GameTables.Instance.Row<GuaJiQuYuPeiZhi>).OfType<GuaJiQuYuPeiZhi>()];

    /// <summary>The rooms of the area that was looked at last, or of the map's first.</summary>
    private void OnClickRank()
    {
        if (Manager.AreaType == 0 && AreasOf(selected!) is [var first, ..])
        {
            Manager.SetAreaData(first);
            Manager.SendEnterMapUiReq(first.setMap, first.id, first.areaType);
        }
        UIManagerControl.Instance.OpenUI("HuntRankUI");
    }

    private void OnClickArea(GuaJiQuYuPeiZhi data)
    {
        if (Manager.RemainTime < 1)
        {
            OfferTime(NoTimeText);
        }
        else if ((HuntAreaItem.AreaType)data.areaType is HuntAreaItem.AreaType.NORMAL or HuntAreaItem.AreaType.CHAOS
            || (data.areaType == (int)HuntAreaItem.AreaType.VIP && IsLetIn(data)))
        {
            ShowRooms(data);
        }
    }

    private static void OfferTime(int refusal)
    {
        if (Manager.LeftBuyTimes < 1)
        {
            Toast.Show(refusal);
        }
        else
        {
            HuntBuyTimeUI.OpenView();
        }
    }

    /// <summary>Who isn't learns how to become one who is.</summary>
    private static bool IsLetIn(GuaJiQuYuPeiZhi data)
    {
        if (!VIPManager.Instance.IsVIPPrivilegeOn())
        {
            Dialog.Ask(NoPrivilegeText, LinkNavigationManager.OpenVIPUI2VipLimit);
            return false;
        }
        if (EntityWorld.Instance.EntSelf?.VipLv < data.condition)
        {
            Dialog.Ask(VipLevelText, static () => LinkNavigationManager.OpenVIPUI2Recharge(true));
            return false;
        }
        return true;
    }

    private static void ShowRooms(GuaJiQuYuPeiZhi data)
    {
        if (Manager.IsFresh(data))
        {
            Manager.SetAreaData(data);
            UIManagerControl.Instance.OpenUI("HuntRoomUI");
            return;
        }
        Manager.SendEnterMapUiReq(data.setMap, data.id, data.areaType);
    }

    /// <summary>The other view of rooms may have asked for them, or the player has left the map before a late answer.</summary>
    private void OnOpenRoomsUI()
    {
        if (!SceneObject.ActiveInHierarchy)
        {
            return;
        }
        if (!UIManagerControl.Instance.IsOpen("HuntRoomUI") && !UIManagerControl.Instance.IsOpen("HuntRankUI"))
        {
            UIManagerControl.Instance.OpenUI("HuntRoomUI");
        }
    }
}
