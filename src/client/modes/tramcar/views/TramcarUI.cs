using GameData;
using Package;

namespace Game;

/// <summary>The yard of the carts: the roads, the loads with what they pay, and who comes along.</summary>
public partial class TramcarUI : UIBase<TramcarUI>
{
    private const int Title = 783001; // IconCode
    private const int Token = 71034;
    private const int FirstWanted = 2; // nobody waits for the plainest load
    private const int FriendTime = 10; // seconds
    private const int ChosenFx = 4801;
    private const int FxDepth = 2001;

    // Words.
    private const int TipText = 513665;
    private const int HelpTitle = 513666;
    private const int HelpText = 513663;
    private const int NoRobberyText = 530560;
    private const int BestText = 530549;
    private const int NotBetterText = 530550;
    private const int NotYetText = 511617;
    private const int OutgrownText = 511618;
    private const int TokenText = 530561;
    private const int TimesText = 530562;

    private ListPool mMapContent;
    private ListPool mTramcarPanel;
    private Dropdown mSelectQuality;
    private Toggle mUntilRefresh;
    private KuangCheDiTuPeiZhi? mLastSelectMap;
    private TramcarCountDownUI? mCountDownUI;
    private int mFxId;

    /// <summary>The road that was chosen last, also before the view was closed.</summary>
    public static int LastSelectMapId { get; private set; }

    /// <summary>So many loads there are, of which the last one is the best.</summary>
    public static int ITEM_COUNT => Loads.Count;

    private static TramcarManager Manager => TramcarManager.Instance;

    private static List<KuangCheDiTuPeiZhi> Maps => DataReader<KuangCheDiTuPeiZhi>.DataList;

    private static List<KuangChePinZhi> Loads => DataReader<KuangChePinZhi>.DataList;

    protected override void Preprocessing() => isEndNav = true;

    protected override void InitUI()
    {
        base.InitUI();
        mMapContent = FindComponent<ListPool>("MapContent");
        mTramcarPanel = FindComponent<ListPool>("Grid");
        mUntilRefresh = FindComponent<Toggle>("UntilRefresh");
        mSelectQuality = FindComponent<Dropdown>("QualityDropdown");
        mSelectQuality.SetOptions(Manager.TRAMCAR_NAME[FirstWanted..]);
        On("btnNotice", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
        On("btnLoot", OnClickLootRoom);
        On("btnAddFriend", Manager.SendGetFriendProtectListReq);
        On("btnKickFriend", OnClickKickFreind);
        OnSingle("BtnRefresh", OnClickRefresh);
        OnSingle("BtnStart", OnClickStart);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OpenTramcarUI, RefreshUI);
        Listen<bool>(EventNames.RefreshTramcarUI, _ => RefreshTramcar());
        Listen(EventNames.TramcarProtectFightNty, RefreshUI); // another cart may have come
        ListenWhileShown(EventNames.OpenTramcarFriendList, static () => TramcarFriendUI.OpenView());
        ListenWhileShown(ParticularCityAttrChangedEvent.LvChanged, ShowRewards);
        Listen(EventNames.InviteFriendSuccess, OnInviteFriendSuccess);
        Listen(EventNames.TramcarInviteFriendNty, CheckTramcarInviteMessage);
    }

    /// <summary>The road that was chosen last, as long as the role fits there.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        SetText("txMultTips", Words.Of(TipText));
        Select(Maps.Find(static map => map.id == LastSelectMapId && IsOpen(map)) ?? Maps.Find(IsOpen) ?? Maps[0]);
        ShowRewards();
        if (Manager.CurMapId != LastSelectMapId)
        {
            Manager.SendOpenTramcarPanelReq(LastSelectMapId);
        }
    }

    private static bool IsOpen(KuangCheDiTuPeiZhi map) => HuntMapItem.StateOf(map.minLv, map.maxLv) == HuntMapItem.State.OPEN;

    private void OnClickCity(HuntMapItem item)
    {
        switch (item.CurState)
        {
            case HuntMapItem.State.OPEN:
                Select((KuangCheDiTuPeiZhi)item.Data);
                break;
            case HuntMapItem.State.LOW:
                Toast.Show(OutgrownText);
                break;
            default:
                Toast.Show(NotYetText);
                break;
        }
    }

    private void Select(KuangCheDiTuPeiZhi map)
    {
        (mLastSelectMap, LastSelectMapId) = (map, map.id);
        ResourceManager.SetTexture(FindComponent<RawImage>("Place"), map.miniMap);
        var name = FindComponent<Image>("MapName");
        ResourceManager.SetSprite(name, GameDataUtils.GetIcon(map.title));
        name.SetNativeSize();
        mMapContent.Create(Maps.Count, FillMap);
    }

    private void FillMap(int index)
    {
        var (item, map) = (mMapContent.GetItemComponent<HuntMapItem>(index), Maps[index]);
        item.SetData(map.id, map.minLv, map.maxLv, map.name, map);
        item.IsSelect = map == mLastSelectMap;
        item.EventHandler = OnClickCity;
    }

    /// <summary>The role's level counts.</summary>
    private void ShowRewards()
    {
        Manager.InitData(Manager.CurMapId);
        RefreshUI();
    }

    private void RefreshUI()
    {
        RefreshInfoPanel();
        RefreshTramcarList(false);
    }

    private void RefreshTramcar()
    {
        RefreshInfoPanel();
        RefreshTramcarList(true);
    }

    private void RefreshTramcarList(bool isShowEffect) => mTramcarPanel.Create(Loads.Count, index =>
    {
        var item = mTramcarPanel.GetItemComponent<TramcarItem>(index);
        item.SetData(Loads[index], Manager.TramcarRewards);
        item.IsSelect = Loads[index].quality == Manager.CurQuality;
        if (item.IsSelect && isShowEffect)
        {
            mFxId = FXSpineManager.Instance.ReplaySpine(mFxId, ChosenFx, item.Transform, "TramcarUI", FxDepth);
        }
    });

    private void RefreshInfoPanel()
    {
        ShowNumber("txPackNumber", TokenText, BackpackManager.Instance.OnGetGoodCount(Token));
        ResourceManager.SetSprite(FindComponent<Image>("SelfIcon"), UIUtils.GetRoleSmallIcon(EntityWorld.Instance.EntSelf?.TypeID ?? 0));
        var helper = Manager.FightInfo?.helpRoleId > 0 ? FindFriend(Manager.FightInfo.helpRoleId) : null;
        ShowPart("FriendIcon", helper != null);
        ShowPart("btnAddFriend", !(Manager.FightInfo?.helpRoleId > 0));
        ShowPart("btnKickFriend", Manager.FightInfo?.helpRoleId > 0);
        if (helper != null)
        {
            ResourceManager.SetSprite(FindComponent<Image>("FriendIcon"), UIUtils.GetRoleSmallIcon(helper.career));
        }
        if (Manager.FightInfo is { } info)
        {
            ShowNumber("txTodayTimes", TimesText, info.todayProtectTimes);
        }
    }

    private void ShowNumber(string part, int name, long number) => SetText(part, $"{Words.Of(name)}\n<color=#fdb22f>{number}</color>");

    private BuddyInfo? FindFriend(long id)
    {
        if (FriendManager.Instance.GetFriends().Find(friend => friend.id == id) is { } found)
        {
            return found;
        }
        Log.Info($"<color=red>Error:</color>矿车邀请列表里没好友:{id}");
        return null;
    }

    /// <summary>Up to a load for which it may take many slips, if the player wants so.</summary>
    private void OnClickRefresh()
    {
        if (Manager.CurQuality >= ITEM_COUNT)
        {
            Toast.Show(BestText);
            return;
        }
        var target = 0;
        if (mUntilRefresh.IsOn)
        {
            mUntilRefresh.IsOn = false;
            target = mSelectQuality.Value + FirstWanted;
            if (Manager.CurQuality >= target)
            {
                Toast.Show(NotBetterText);
                return;
            }
        }
        Manager.SendRefreshTramcarReq(target, false);
    }

    private void OnClickStart()
    {
        mCountDownUI?.RemoveTramcarCountDown();
        Manager.SendProtectFightReq(LastSelectMapId);
    }

    private void OnClickKickFreind()
    {
        mCountDownUI?.RemoveTramcarCountDown();
        Manager.SendDelFriendHelpReq();
    }

    private static void OnClickLootRoom()
    {
        if (Manager.FightInfo is not { todayGrabTimes: > 0 })
        {
            Toast.Show(NoRobberyText);
            return;
        }
        TramcarLootUI.OpenView();
    }

    /// <summary>Who helps doesn't wait for long.</summary>
    private void OnInviteFriendSuccess()
    {
        mCountDownUI = UIManagerControl.Instance.OpenUI("TramcarCountDownUI", Transform) as TramcarCountDownUI;
        mCountDownUI?.Open(FriendTime, Manager.SendDelFriendHelpReq);
    }

    private void CheckTramcarInviteMessage()
    {
        if (IsActiveAndEnabled && Manager is { IsDontShowAgainBeInvite: false, InviteMessage.Count: > 0 })
        {
            TramcarBeInviteUI.OpenView();
        }
    }
}
