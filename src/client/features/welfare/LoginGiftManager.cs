using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>Why the window of the gifts opens: the value is the gift that it shows.</summary>
public enum LoginGiftOpenType
{
    None = 0,
    ChangeRoleType = 0,
    MountType = 3,
}

/// <summary>Gifts for certain levels and days, one behind the other.</summary>
public sealed class LoginGiftManager : BaseSubSystemManager
{
    private const int FirstRank = 0;
    private const int None = -1;
    private const int NotYet = 530094;
    private const int PreviewTitle = 513163;
    private const int RewardTitle = 530030;

    private int m_currentShowGiftBagID;

    private LoginGiftManager()
    {
    }

    public static LoginGiftManager Instance { get; } = new();

    /// <summary>Null before the server has told. It names only those that have been reached.</summary>
    public List<LevelGiftInfo>? LevelGiftInfoList { get; private set; }

    /// <summary>On how many days the role has come.</summary>
    public int RoleSignDay { get; private set; }

    /// <summary>The gift that the window shows first.</summary>
    public int OpenShowIndex { get; set; }

    /// <summary>The gift that the town shows: the first to be taken, or the next to come; -1 without one.</summary>
    public int GetCurrentShowBagID() => m_currentShowGiftBagID;

    public LevelGiftInfo? GetLevelGiftInfoByID(int id) => LevelGiftInfoList?.Find(info => info.bagId == id);

    public bool IsCanGetRewardByID(int bagID) => GetLevelGiftInfoByID(bagID) is { Status: LevelGiftInfo.ENUM.canGet };

    /// <summary>The gift for the first rank needs no server to be reached.</summary>
    public static bool CheckHadRankUpChange(int bagID) => bagID == FirstRank && RankUpChangeManager.Instance.CurRank >= 1;

    /// <summary>One of them can be taken.</summary>
    public bool CheckCanGetRewardTip() =>
        SystemOpenManager.IsSystemOn(SystemID.LoginGiftUI) && LevelGiftInfoList?.Exists(static info => info.Status == LevelGiftInfo.ENUM.canGet) == true;

    /// <summary>One of those that everybody gets is still to come.</summary>
    public bool ShowLoginGiftEntrance() => DataReader<DengJiDengLu>.DataList.Exists(
        gift => gift.Reward == 0 && GetLevelGiftInfoByID(gift.Key) is not { Status: LevelGiftInfo.ENUM.hasGet });

    /// <summary>The system where a gift is earned that can't be taken here; -1 for all others.</summary>
    public static int GetLinkSystemID(int cfgID)
    {
        foreach (var entry in GameTables.Instance.Row<GlobalParams>("change_Job")?.value.Split(';') ?? [])
        {
            if (entry.Split(',') is [var gift, var system, ..] && Read(gift) == cfgID && Read(system) is { } id)
            {
                return id;
            }
        }
        return None;

        static int? Read(string number) => double.TryParse(number, CultureInfo.InvariantCulture, out var value) ? (int)value : null;
    }

    public void SendOpenLevelGiftBagReq(int bagID)
    {
        if (bagID < 1 || !IsCanGetRewardByID(bagID))
        {
            Toast.Show(NotYet);
            return;
        }
        Log.Info("请求领取等级奖励ID为========" + bagID);
        VitalSend(new OpenLevelGiftBagReq { bagId = bagID });
    }

    /// <param name="isPre">what will come, not what has come</param>
    public static bool ShowRewardUIByID(int cfgID, bool isPre)
    {
        if (GameTables.Instance.Row<DengJiDengLu>(cfgID) is not { } gift)
        {
            return false;
        }
        var items = gift.ItemId.Count > 0 ? [.. gift.ItemId.Zip(gift.ItemNum)]
            : gift.Drop > 0 ? DropUtil.GetDropGoodsByDropID(gift.Drop)
            : [];
        if (items.Count > 0 && LinkNavigationManager.OpenRewardUI(UINodesManager.TopUIRoot) is RewardUI view)
        {
            view.SetRewardItem(Words.Of(isPre ? PreviewTitle : RewardTitle), items, true, false, null);
        }
        return true;
    }

    public void OpenLoginGiftUI(LoginGiftOpenType openType)
    {
        if (SystemOpenManager.IsSystemClickOpen(SystemID.LoginGiftUI, 0, true))
        {
            OpenShowIndex = openType != LoginGiftOpenType.None ? (int)openType
                : GuideManager.Instance.GiftOfGuide is > 0 and var led ? led // an older one may wait as well
                : m_currentShowGiftBagID;
            LoginGiftUI.OpenView();
        }
    }

    public override void Release()
    {
        LevelGiftInfoList = null;
        m_currentShowGiftBagID = RoleSignDay = 0;
    }

    protected override void AddListener()
    {
        Answer<LevelGiftBagInfoNty>(down =>
        {
            LevelGiftInfoList = down.bags;
            m_currentShowGiftBagID = FindNext();
            EventDispatcher.Broadcast(EventNames.LoginGiftProgressTip);
        });
        Answer<OpenLevelGiftBagRes>(OnOpenLevelGiftBagRes);
        Answer<RoleSignCountNty>(OnRoleSignCountNty);
    }

    private int FindNext()
    {
        var ahead = new List<int>();
        foreach (var gift in DataReader<DengJiDengLu>.DataList.Select(static gift => gift.Key))
        {
            if (GetLevelGiftInfoByID(gift) == null)
            {
                ahead.Add(gift);
            }
            else if (IsCanGetRewardByID(gift) && (gift != FirstRank || ahead.Count == 0))
            {
                return gift;
            }
        }
        return ahead is [var first, var second, ..] && CheckHadRankUpChange(first) ? second : ahead.FirstOrDefault(None);
    }

    private void OnOpenLevelGiftBagRes(OpenLevelGiftBagRes down)
    {
        GetLevelGiftInfoByID(down.bagId)?.Status = LevelGiftInfo.ENUM.hasGet;
        m_currentShowGiftBagID = FindNext();
        ShowRewardUIByID(down.bagId, false);
        EventDispatcher.Broadcast(EventNames.LoginGiftProgressHongDianTip, down.bagId);
    }

    /// <summary>The publisher hears of each number of days once.</summary>
    private void OnRoleSignCountNty(RoleSignCountNty down)
    {
        RoleSignDay = down.signCount;
        EventDispatcher.Broadcast(EventNames.OnRoleSignNty);
        var key = $"Key_Logindays{EntityWorld.Instance.EntSelf?.ID}{down.signCount}";
        if (LocalStorage.GetInt(key) == 0)
        {
            LocalStorage.SetInt(key, 1);
            EventDispatcher.Broadcast(EventNames.LOGIN_DAYS_POINT, down.signCount);
        }
    }
}
