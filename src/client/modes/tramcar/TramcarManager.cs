using GameData;
using Package;

namespace Game;

/// <summary>Carts on their way: one's own, a friend's, and those of others that one is after.</summary>
public sealed partial class TramcarManager : BaseSubSystemManager
{
    private const int FirstName = 513667;
    private const int Qualities = 5;

    // Milliseconds.
    private const uint LootRefreshTime = 5000;
    private const uint InviteTime = 1000;

    private const int AfterInvitation = 530135;

    private uint mLootRefreshLockId;
    private uint mInviteLockId;

    /// <summary>Who helped when the server last told.</summary>
    private long mLastFriendId;

    /// <summary>What the player last said to a friend.</summary>
    private bool hasAgreed;

    private TramcarManager()
    {
    }

    public static TramcarManager Instance { get; } = new();

    /// <summary>The road that the rewards belong to; 0 before the first answer.</summary>
    public int CurMapId { get; private set; }

    /// <summary>Of the player's own cart, from 1 to 5.</summary>
    public int CurQuality { get; private set; }

    /// <summary>Of the cart that the player robs; 0 in all other fights.</summary>
    public int CurLootQulity { get; private set; }

    /// <summary>So often robbers have had something of the cart in the running fight.</summary>
    public int Robberies { get; private set; }

    /// <summary>The player has said yes to a friend.</summary>
    public bool IsProtecting { get; private set; }

    /// <summary>The second in which the player last robbed a cart.</summary>
    public int LootCountDown { get; private set; }

    /// <summary>The player wants no more questions.</summary>
    public bool IsDontShowAgainBeInvite { get; set; }

    /// <summary>One of each friend, the oldest first.</summary>
    public List<InviteProtectNty> InviteMessage { get; } = [];

    /// <summary>Null before the server has told.</summary>
    public ProtectFightInfo? FightInfo { get; private set; }

    /// <summary>What the road pays for a load of 100 per cent.</summary>
    public XDict<int, long>? TramcarRewards { get; private set; }

    public List<TramcarRoomInfo>? TramcarLootInfos { get; private set; }

    public List<FriendProtectFightInfo>? TramcarFriendInfos { get; private set; }

    /// <summary>So often a cart can be robbed on its way.</summary>
    public int BeLootLimit { get; private set; }

    /// <summary>Per cent that each robbery costs.</summary>
    public int LootDeduct { get; private set; }

    /// <summary>Diamonds for the best cart.</summary>
    public int UseDiamond { get; private set; }

    /// <summary>The VIP level that may buy it.</summary>
    public int BastTramcarVip { get; private set; }

    /// <summary>Seconds from one robbery to the next.</summary>
    public int LootTimeLimit { get; private set; }

    /// <summary>Seconds that one has for it.</summary>
    public int LootFightTime { get; private set; }

    /// <summary>By quality; nothing at 0.</summary>
    public string[] TRAMCAR_NAME { get; private set; } = [];

    /// <summary>For a while after the list of carts was asked for it isn't asked for again.</summary>
    public bool LootRefreshLock
    {
        get;
        set
        {
            TimerHeap.DelTimer(mLootRefreshLockId);
            field = value;
            mLootRefreshLockId = value ? TimerHeap.AddTimer(LootRefreshTime, 0, () => LootRefreshLock = false) : 0;
        }
    }

    /// <summary>The same after a friend was asked to help.</summary>
    public bool InviteLock
    {
        get;
        set
        {
            TimerHeap.DelTimer(mInviteLockId);
            field = value;
            mInviteLockId = value ? TimerHeap.AddTimer(InviteTime, 0, () => InviteLock = false) : 0;
        }
    }

    /// <summary>The row of the load that the running fight is about.</summary>
    public KuangChePinZhi? CurrentLoad => GameTables.Instance.Row<KuangChePinZhi>(CurLootQulity < 1 ? CurQuality : CurLootQulity);

    public override void Init()
    {
        base.Init();
        SetTaskOtherData();
        if (TRAMCAR_NAME.Length == 0)
        {
            TRAMCAR_NAME = ["", .. Enumerable.Range(FirstName, Qualities).Select(static text => Words.Of(text))];
        }
    }

    public override void Release()
    {
        CurMapId = CurQuality = CurLootQulity = LootCountDown = Robberies = 0;
        IsProtecting = IsDontShowAgainBeInvite = LootRefreshLock = InviteLock = false;
        mLastFriendId = 0;
        (FightInfo, TramcarRewards, TramcarLootInfos, TramcarFriendInfos) = (null, null, null, null);
        InviteMessage.Clear();
    }

    /// <summary>The first value of a setting; 0 for one that isn't there.</summary>
    public int GetIntOtherData(string key) =>
        GameDataUtils.ToNumber(GameTables.Instance.Row<HuSongKuangCheXinXi>(key)?.value.FirstOrDefault());

    public void SendOpenTramcarPanelReq(int mapid)
    {
        Log.Info($"请求[{mapid}]矿车列表");
        VitalSend(new OpenTramcarPanelReq { mapId = mapid });
    }

    /// <param name="quality">0 for one draw; others are drawn for until they come</param>
    /// <param name="isUseDiamond">buys it</param>
    public void SendRefreshTramcarReq(int quality, bool isUseDiamond)
    {
        if (IsUnderWay<RefreshTramcarReq>())
        {
            return; // a second press on a slow link would be another wish, and paid, too
        }
        Log.Info(quality < 1 ? "请求刷新矿车" : $"请求刷新矿车品质:{quality}");
        VitalSend(new RefreshTramcarReq { targetQuality = quality, useDiamond = isUseDiamond });
    }

    public void SendGetFriendProtectListReq()
    {
        Log.Info("请求矿车好友列表");
        VitalSend(new GetFriendProtectListReq());
    }

    public void SendInviteFriendReq(long role_id)
    {
        if (!InviteLock)
        {
            InviteLock = true;
            Log.Info($"请求邀请好友:{role_id}");
            VitalSend(new InviteFriendReq { roleId = role_id });
        }
    }

    public void SendFriendProtectAnswerReq(long roleId, bool isDeal, string roleName)
    {
        Log.Info($"您[{(isDeal ? "接受" : "拒绝")}]了好友[{roleName}]的邀请护送");
        hasAgreed = isDeal;
        var answer = new FriendProtectAnswerReq { inviteRoleId = roleId, answerFlag = isDeal };
        if (isDeal)
        {
            (CurLootQulity, IsProtecting) = (0, true); // a no to one friend takes back no yes to another
            SendEntry(answer);
        }
        else
        {
            VitalSend(answer);
        }
    }

    public void SendDelFriendHelpReq()
    {
        Log.Info("请求剔除护送矿车队友");
        VitalSend(new DelFriendHelpReq());
    }

    public void SendProtectFightReq(int map_id) => InstanceManager.SecurityCheck(
        InstanceType.Tramcar,
        () =>
        {
            Log.Info($"请求进入护送矿车[{map_id}]副本");
            (CurLootQulity, IsProtecting, Robberies) = (0, false, 0);
            SendEntry(new ProtectFightReq { mapId = map_id });
        },
        null);

    public void SendExitProtectFightReq()
    {
        Log.Info("请求退出护送矿车副本");
        VitalSend(new ExitProtectFightReq());
    }

    public void SendOpenGrabPanelReq(int mapid)
    {
        if (!LootRefreshLock)
        {
            LootRefreshLock = true;
            Log.Info($"请求抢夺[{mapid}]矿车列表");
            VitalSend(new OpenGrabPanelReq { mapId = mapid });
        }
    }

    public void SendEnterGrabReq(int map_id, long role_id, int quality) => InstanceManager.SecurityCheck(
        InstanceType.Tramcar,
        () =>
        {
            Log.Info($"请求抢夺地图[{map_id}]玩家[{role_id}]的矿车");
            (CurLootQulity, IsProtecting) = (quality, false);
            SendEntry(new EnterGrabReq { mapId = map_id, roleId = role_id });
        },
        null);

    private void SetTaskOtherData()
    {
        BeLootLimit = GetIntOtherData("oncefightlimits");
        LootDeduct = GetIntOtherData("RewardReductionPCT");
        UseDiamond = GetIntOtherData("diamond");
        BastTramcarVip = GetIntOtherData("viplimits");
        LootTimeLimit = GetIntOtherData("fightCD");
        LootFightTime = GetIntOtherData("fighttime");
    }
}
