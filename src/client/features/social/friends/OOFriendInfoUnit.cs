using Package;

namespace Game;

/// <summary>Somebody in one of the lists of the friends' window. His kind says what can be done with him.</summary>
public partial class OOFriendInfoUnit : ObservableObject
{
    public enum UnitType
    {
        Friend = 0,

        /// <summary>Wants to be a friend.</summary>
        Ask = 1,

        /// <summary>Was searched for or proposed.</summary>
        AddNotFriend = 2,
        AddIsFriend = 3,
        Black = 4,
    }

    /// <summary>Whoever was answered leaves the list, and the next one takes his place below the finger.</summary>
    private static readonly Action<Action> Once = BaseUIBehaviour.Single<Action>(static press => press());

    public long FriendUID { get; init; }

    public bool IsFriendRecommend { get; init; }

    public SpriteRenderer? FriendIcon { get; set => Set(ref field, value); }

    /// <summary>One of <see cref="ImageColorMgr.HSVId"/>.</summary>
    public int FriendIconHSV { get; set => Set(ref field, value); }

    public string FriendName { get; set => Set(ref field, value); } = "";

    public bool HasVip { get; set => Set(ref field, value); }

    public SpriteRenderer? VIPLevel1 { get; set => Set(ref field, value); }

    public SpriteRenderer? VIPLevel2 { get; set => Set(ref field, value); }

    public string Level { get; set => Set(ref field, value); } = "";

    public string BattlePower { get; set => Set(ref field, value); } = "";

    public bool BtnCheckVisibility { get; set => Set(ref field, value); }

    public bool BtnChatVisibility { get; set => Set(ref field, value); }

    public bool BtnAgreeVisibility { get; set => Set(ref field, value); }

    public bool BtnRefuseVisibility { get; set => Set(ref field, value); }

    public bool BtnRemoveVisibility { get; set => Set(ref field, value); }

    public bool BtnChatEnable { get; set => Set(ref field, value); }

    /// <summary>The menu to put beside the row.</summary>
    public Transform? BtnTopsTransform { get; set => Set(ref field, value); }

    /// <summary>Lets the row leave its list.</summary>
    public bool CallAction { get => false; set => NotifyProperty(Names.Attr_CallAction, value); }

    public UnitType UnitStatus
    {
        get;
        init
        {
            field = value;
            BtnChatEnable = true;
            BtnCheckVisibility = value is UnitType.Friend or UnitType.AddNotFriend or UnitType.AddIsFriend;
            BtnChatVisibility = value == UnitType.Friend;
            BtnAgreeVisibility = value is UnitType.Ask or UnitType.AddNotFriend or UnitType.AddIsFriend;
            BtnRefuseVisibility = value == UnitType.Ask;
            BtnRemoveVisibility = value == UnitType.Black;
        }
    }

    /// <summary>True while he is in the game.</summary>
    public bool OffLineStatus
    {
        get => BtnChatEnable;
        init
        {
            BtnChatEnable = value || UnitStatus != UnitType.Friend;
            FriendIconHSV = value ? ImageColorMgr.HSVId.Normal : ImageColorMgr.HSVId.WhiteBlack;
        }
    }

    public static OOFriendInfoUnit Of(BuddyInfo info, UnitType kind, bool isRecommended = false) => new()
    {
        UnitStatus = kind,
        FriendUID = info.id,
        FriendIcon = UIUtils.GetRoleSmallIcon(info.career),
        FriendName = info.name,
        OffLineStatus = info.online,
        IsFriendRecommend = isRecommended,
        HasVip = info.vipLv > 0,
        VIPLevel1 = GameDataUtils.GetNumIcon10(info.vipLv, NumType.Yellow_light),
        VIPLevel2 = GameDataUtils.GetNumIcon1(info.vipLv, NumType.Yellow_light),
        Level = $"Lv.{info.lv}",
        BattlePower = info.fighting.ToString(),
    };

    public void OnBtnUp()
    {
        List<ButtonInfoData> buttons = UnitStatus switch
        {
            UnitType.Friend => [PopButtonTabsManager.GetButtonData2Black(FriendUID), PopButtonTabsManager.GetButtonData2Delete(FriendUID)],
            UnitType.Ask or UnitType.Black => [PopButtonTabsManager.GetButtonData2Show(FriendUID)],
            _ => [],
        };
        if (UnitStatus == UnitType.Friend && SystemOpenManager.IsSystemOn(SystemID.TownTeam))
        {
            buttons.Add(PopButtonTabsManager.GetButtonData2TeamInvite(FriendUID));
        }
        if (buttons.Count > 0)
        {
            PopButtonsAdjustUIViewModel.Open(UINodesManager.MiddleUIRoot!);
            BtnTopsTransform = PopButtonsAdjustUIViewModel.Instance.Transform;
            PopButtonsAdjustUIViewModel.Instance.SetButtonInfos(buttons);
        }
    }

    public void OnBtnCheck() => FriendManager.Instance.SendFindBuddy(FriendUID);

    public void OnBtnChat()
    {
        FriendUIView.Instance?.Close();
        UIStackManager.Instance.PopTownUI();
        ChatManager.Instance.OpenChatUI2ChannelPrivate(FriendUID, FriendName);
    }

    public void OnBtnAgree() => Once(() =>
    {
        if (UnitStatus == UnitType.Ask)
        {
            FriendManager.Instance.SendApproveApplicant(FriendUID);
        }
        else
        {
            FriendManager.Instance.SendAddBuddy(FriendUID, IsFriendRecommend); // who is a friend already is told so
        }
    });

    public void OnBtnRefuse() => Once(() => FriendManager.Instance.SendIgnoreApplicant(FriendUID));

    public void OnBtnRemove() => Once(() => FriendManager.Instance.SendExcludeFromBlackList(FriendUID));
}
