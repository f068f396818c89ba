using Package;

namespace Game;

/// <summary>
/// The tower: how far the player has climbed, with how much health, and the floor on display with its doors. The views read it
/// here and hear of changes by the events of <see cref="SlaySpirePresenter"/>.
/// </summary>
public sealed partial class SlaySpireManager : BaseSubSystemManager, IChallenge
{
    /// <summary>A boss waits on each floor that this divides.</summary>
    private const int BossFloors = 10;

    /// <summary>Floors above the player's that the view lists.</summary>
    private const int FloorsAhead = 8;

    private readonly List<DropItem> m_dropItems = [];
    private readonly List<SecretAreaRankInfo> m_RankInfoList = [];
    private KillingTowerFloorInfo? _currentFloorInfo;
    private int _currentLevel = -1;
    private int _currentDigOre = -1;
    private int _prophesyTimes;
    private int _challengeTimes;

    /// <summary>The player's own floor lies behind him, too: there is none above.</summary>
    private bool isAtTheTop;

    private SlaySpireManager()
    {
    }

    public static SlaySpireManager Instance { get; } = new();

    /// <summary>The one on display. There is none until the server has told of one.</summary>
    public KillingTowerFloorInfo CurrentFloorInfo
    {
        get => _currentFloorInfo ?? throw new InvalidOperationException("服务器未下发数据");
        private set
        {
            _currentFloorInfo = value ?? throw new InvalidOperationException("服务器下发数据为null");
            ProphesyTimes = value.openDoorTimes;
        }
    }

    public int CurrentSelect => CurrentFloorInfo.floor;

    /// <summary>The highest floor that the player has reached, and fights on next; -1 before the server has told.</summary>
    public int CurrentLevel
    {
        get => _currentLevel;
        private set
        {
            if (value < 1 || value > MaxLevelCount)
            {
                Log.Error("下发层数有误：" + value);
            }
            _currentLevel = value;
        }
    }

    public int MaxLevelCount { get; private set; }

    /// <summary>One pool of health for all fights of a climb.</summary>
    public long CurHp { get; private set; }

    public long MaxHp { get; private set; }

    /// <summary>Up to this floor a climb that begins anew may be skipped.</summary>
    public int SweepLevel { get; private set; }

    /// <summary>A drop rule.</summary>
    public int PassRewardId => CurrentFloorInfo.passReward;

    public bool IsCurrentBossLevel => CurrentSelect != 0 && CurrentSelect % BossFloors == 0;

    public bool IsCurrentPass => IsPassed(CurrentSelect);

    public FirstPassInfo? FirstPassInfo => CurrentFloorInfo.firstPass;

    public FastPassInfo? FastPassInfo => CurrentFloorInfo.fastPass;

    public List<PredictDoorInfo> DoorInfos => CurrentFloorInfo.doorInfo;

    public List<KillingTowerBuffInfo> BuffInfos => CurrentFloorInfo.addBuffInfo;

    public List<KillingTowerBuffInfo> DeBuffInfos => CurrentFloorInfo.reduceBuffInfo;

    /// <summary>The floor of the player's own ore point; below 1 for none. Those who hear of a change still see the one before.</summary>
    public int CurrentDigOre
    {
        get => _currentDigOre;
        private set
        {
            EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnSetCanOre, value);
            _currentDigOre = value;
        }
    }

    /// <summary>The door that the player has touched last; -1 for none.</summary>
    public int CurrentSelectDoor { get; set; } = -1;

    /// <summary>Who holds the ore point behind that door.</summary>
    public KillingTowerGrabRoleInfo? DoorResInfo => DoorInfos.ElementAtOrDefault(CurrentSelectDoor)?.grabRoleInfo;

    /// <summary>Doors of the floor that the player may still look behind for nothing.</summary>
    public int ProphesyTimes
    {
        get => _prophesyTimes;
        private set
        {
            _prophesyTimes = value;
            EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnUpdateTimesRes, SlaySpireUI.ProphesyKind, value);
        }
    }

    public int ChallengeTimes
    {
        get => _challengeTimes;
        private set
        {
            _challengeTimes = value;
            EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnUpdateTimesRes, SlaySpireUI.ChallengeKind, value);
        }
    }

    public override void Release()
    {
        _currentFloorInfo = null;
        _currentLevel = _currentDigOre = CurrentSelectDoor = -1;
        MaxLevelCount = SweepLevel = _prophesyTimes = _challengeTimes = 0;
        CurHp = MaxHp = 0;
        isAtTheTop = false;
    }

    public bool IsPassed(int floor) => floor < CurrentLevel || (floor == CurrentLevel && isAtTheTop);

    public void OpenSlaySpireUI() => SlaySpireUI.OpenView();

    public int GetInitLevelsCount() => Math.Min(CurrentLevel + FloorsAhead, MaxLevelCount);

    /// <summary>What a drop rule gives for certain. The list is used again at the next call.</summary>
    public List<DropItem> GetRewardList(int id)
    {
        m_dropItems.Clear();
        m_dropItems.AddRange(FirstPayManager.GetRewardItems(id).Select(static reward => new DropItem { typeId = reward.Item, count = reward.Count }));
        return m_dropItems;
    }

    /// <summary>What a look behind a further door of the floor costs.</summary>
    public void GetCostItem(out int id, out int num) => (id, num) = (CurrentFloorInfo.costItemId, CurrentFloorInfo.costItemNum);

    /// <summary>For the common window of rankings. The rows are used again at the next call.</summary>
    public List<SecretAreaRankInfo> CopyToInfoList(List<KillingTowerRankInfo> rankInfo)
    {
        while (m_RankInfoList.Count < rankInfo.Count)
        {
            m_RankInfoList.Add(new SecretAreaRankInfo());
        }
        for (var i = 0; i < rankInfo.Count; i++)
        {
            CopyTo(rankInfo[i], m_RankInfoList[i]);
        }
        return m_RankInfoList.GetRange(0, rankInfo.Count);
    }

    public void CreateTeamReq() => SendCreateTeamReq();

    public void DisbandTeamReq() => SendDisbandTeamReq();

    public int GetChaLevel() => CurrentSelect;

    public int GetAssistList() => 1;

    private static void CopyTo(KillingTowerRankInfo from, SecretAreaRankInfo to)
    {
        to.roleId = from.roleId;
        to.name = from.name;
        to.lv = from.lv;
        to.fighting = from.fighting;
        to.maxClearBatch = from.maxClearBatch;
        to.clearCostTime = from.clearCostTime;
        to.rank = from.rank;
    }
}
