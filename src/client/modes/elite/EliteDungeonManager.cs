using GameData;
using Package;

namespace Game;

/// <summary>
/// Fights of teams against elites, which stand in arenas and have several grades each. The server opens arenas and grades;
/// so many wins pay, and that many more when it is time for it.
/// </summary>
public sealed partial class EliteDungeonManager : BaseSubSystemManager, ITeamRuleManager
{
    private const int NoPrizeTimesText = 530087;
    private const int ConfirmText = 505114;
    private const int LevelText = 505029;
    private const int DungeonLimitText = 516131;
    private const string MatchingLevelKey = "matchingLv";

    private int matchingLv;

    private EliteDungeonManager()
    {
    }

    public static EliteDungeonManager Instance { get; } = new();

    /// <summary>The arenas by their numbers.</summary>
    public Dictionary<int, MapInfo> EliteMapInfoDic { get; } = [];

    /// <summary>Every grade that the server has opened.</summary>
    public List<EliteCopyInfo> EliteCopyInfoList { get; } = [];

    /// <summary>Every elite, in the order of the table.</summary>
    public List<EliteDataInfo> EliteDataList { get; } = [];

    /// <summary>So many wins pay now.</summary>
    public int RestGetRewardTimes { get; private set; }

    /// <summary>The grade that was asked for or looked at last.</summary>
    public int eliteCfgID { get; set; }

    /// <summary>A grade that the player hasn't been told of yet; -1 for none.</summary>
    public int newOpenCfgID { get; set; } = -1;

    /// <summary>Those who are put together aren't further apart than this.</summary>
    public int MatchingLv
    {
        get => matchingLv >= 1 ? matchingLv : matchingLv = GameTables.Instance.Row<JJingYingFuBenPeiZhi>(MatchingLevelKey)?.num ?? 0;
        set => matchingLv = value;
    }

    public override void Release()
    {
        EliteMapInfoDic.Clear();
        EliteCopyInfoList.Clear();
        EliteDataList.Clear();
        RestGetRewardTimes = 0;
        newOpenCfgID = -1;
    }

    /// <param name="id">the arena</param>
    public void SendEliteCopyInfoReq(int id) => Ask(new GetEliteCopyInfoReq { mapId = id });

    public void SendEliteChallengeReq(int id)
    {
        eliteCfgID = id;
        Log.Info("挑战的精英副本配置ID为--------" + id);
        SendEntry(new EliteChallengeReq { copyId = id });
    }

    public void SendEliteExitReq() => VitalSend(new EliteExitReq());

    public bool CheckCopyIsOpen(int eliteCfgID) => EliteCopyInfoList.Exists(copy => copy.copyId == eliteCfgID);

    /// <summary>Leads the team into the fight, if the wins still pay and no pet has to stay outside.</summary>
    public void CheckCanStarFight(int copyCfgID)
    {
        if (RestGetRewardTimes < 1)
        {
            Dialog.Tell(NoPrizeTimesText, button: ConfirmText);
            return;
        }
        InstanceManagerUI.InstanceID = DataReader<JingYingFuBenPeiZhi>.Get(copyCfgID)?.copyId ?? 0;
        if (InstanceManagerUI.IsPetLimit())
        {
            return;
        }
        TeamBasicManager.Instance.OnClickStart(DungeonType.ENUM.Elite, null, () => SendEliteChallengeReq(copyCfgID));
    }

    public int GetVIPCanGetPrizeTimesMax() => VIPPrivilegeManager.Instance.GetPrizeTimes();

    /// <summary>Where the strongest of an arena's elites stands that the role can dare.</summary>
    public int GetCanStarFightBossIndex(int AreanaID)
    {
        var bosses = DataReader<JingYingFuBenPeiZhi>.DataList.Where(row => row.map == AreanaID).DistinctBy(row => row.bossName).ToList();
        return Math.Max(0, bosses.FindLastIndex(row => row.power <= EntityWorld.Instance.EntSelf?.Lv));
    }

    /// <summary>Where the hardest of these grades stands that is open.</summary>
    public int GetCanChallegeRankIndex(List<int>? eliteCfgList) => Math.Max(0, eliteCfgList?.FindLastIndex(CheckCopyIsOpen) ?? 0);

    public void OnMakeTeam(DungeonType.ENUM dungeonType, List<int> dungeonParams, int systemID) =>
        TeamBasicManager.Instance.OnMakeTeamByDungeonType(dungeonType, dungeonParams, systemID);

    public void OnChallengeRes()
    {
        TeamBasicManager.Instance.OnChallengeSuccessCallBack(DungeonType.ENUM.Elite, eliteCfgID, TeamBasicManager.Instance.CdTime, null);
    }

    /// <summary>Elites are only fought by teams that know each other.</summary>
    public void OnMatchRes(int countDown, bool isOrder, Action? callBack)
    {
    }

    /// <summary>As above.</summary>
    public void OnMatchFailedCallBack()
    {
    }

    protected override void AddListener()
    {
        Answer<EliteCopyPush>(OnEliteCopyPush);
        Answer<GetEliteCopyInfoRes>(OnGetEliteCopyInfoRes);
        Answer<EliteChangeNty>(OnEliteChangeNty);
        Answer<MapChangeNty>(OnMapChangeNty);
        Answer<EliteCanGetPrizeTimesNty>(down =>
        {
            RestGetRewardTimes = down.remainTimes;
            EventDispatcher.Broadcast(EventNames.EliteCopyMiscChange);
        });
        NetworkManager.AddListenEvent<EliteChallengeRes>(OnEliteChallengeRes, ServerType.Data);
        Answer<EliteBattleResultNty>(static down =>
        {
            InstanceManager.StopAllClientAI(true);
            DungeonEliteInstance.Instance.GetInstanceResult(down);
        });
        Answer<EliteExitRes>(static _ => InstanceManager.ChangeInstanceManager(CityInstance.Instance, false), InstanceManager.OnExitRefused);
        Listen(ParticularCityAttrChangedEvent.VipLvChanged, static () => EventDispatcher.Broadcast(EventNames.EliteCopyMiscChange));
    }

    private void OnEliteCopyPush(EliteCopyPush down)
    {
        down.info.ForEach(map => EliteMapInfoDic[map.mapId] = map);
        SetEliteDataList();
    }

    private void SetEliteDataList()
    {
        foreach (var row in DataReader<JingYingFuBenPeiZhi>.DataList)
        {
            var boss = FindBoss(row);
            if (boss == null)
            {
                EliteDataList.Add(boss = new EliteDataInfo(row));
            }
            if (!boss.cfgIDList.Contains(row.id))
            {
                boss.cfgIDList.Add(row.id);
            }
        }
        EliteCopyInfoList.ForEach(UpdateToEliteDataList);
    }

    private EliteDataInfo? FindBoss(JingYingFuBenPeiZhi row) => EliteDataList.Find(boss => boss.BossID == row.bossName && boss.ArenaID == row.map);

    private void UpdateToEliteDataList(EliteCopyInfo info)
    {
        if (DataReader<JingYingFuBenPeiZhi>.Get(info.copyId) is { } row)
        {
            FindBoss(row)?.eliteCopyInfoDic[info.copyId] = info;
        }
    }

    private void Learn(EliteCopyInfo info)
    {
        var place = EliteCopyInfoList.FindIndex(copy => copy.copyId == info.copyId);
        if (place < 0)
        {
            EliteCopyInfoList.Add(info);
        }
        else
        {
            EliteCopyInfoList[place] = info;
        }
        UpdateToEliteDataList(info);
    }

    private void OnGetEliteCopyInfoRes(GetEliteCopyInfoRes down)
    {
        down.info.ForEach(Learn);
        EventDispatcher.Broadcast(EventNames.UpdataEliteInfo);
    }

    private void OnEliteChangeNty(EliteChangeNty down)
    {
        newOpenCfgID = down.info.copyId;
        Learn(down.info);
        EventDispatcher.Broadcast(EventNames.UpdataEliteInfo);
    }

    private void OnMapChangeNty(MapChangeNty down)
    {
        Log.Info($"OnMapChangeNty,mapId:{down.info.mapId}isOpen : {down.info.openFlag}");
        EliteMapInfoDic[down.info.mapId] = down.info;
        EventDispatcher.Broadcast(EventNames.EliteMapChange);
    }

    private void OnEliteChallengeRes(short state, EliteChallengeRes? down)
    {
        if (state == Status.ROLE_LEVEL_LIMIT && DataReader<JingYingFuBenPeiZhi>.Get(eliteCfgID) is { } row)
        {
            Toast.Show(LevelText, row.level);
        }
        else if (state == Status.ELITE_DUNGEON_LIMIT)
        {
            Toast.Show(DungeonLimitText);
        }
        else if (state == Status.SUCCESS)
        {
            OnChallengeRes();
        }
        else
        {
            TeamReasons.Show(state, down?.reasons, true);
        }
    }
}
