using GameData;
using Package;

namespace Game;

/// <summary>The defence of the zero city: how it is graded, who may still go today, and what the city throws from its walls.</summary>
public sealed class DefendZeroManager : BaseSubSystemManager
{
    private const int NoTimesText = 530043;

    private int mLastUseSkillId;

    private DefendZeroManager()
    {
    }

    public static DefendZeroManager Instance { get; } = new();

    /// <summary>Entries that have been used today.</summary>
    public int DefendTimes { get; private set; }

    /// <summary>Entries on a day.</summary>
    public int MaxTimes { get; private set; }

    /// <summary>By skill: the server's second from which on it can be used again.</summary>
    public Dictionary<int, int> SkillCountDown { get; } = [];

    /// <summary>Those that have been used in this fight, and cost something from now on.</summary>
    public HashSet<int> SkillFirstTime { get; } = [];

    /// <summary>Texts.</summary>
    public List<int> SystemDesc { get; private set; } = [];

    /// <summary>What has to be left for each grade, in per cent, the best first.</summary>
    public List<int> LevelLimit { get; private set; } = [];

    public List<int> SkillIds { get; private set; } = [];

    /// <summary>Says what the next wound costs.</summary>
    public string BattleDesc { get; private set; } = "";

    /// <summary>Diamonds.</summary>
    public int SkillCost { get; private set; }

    public static guardDungeon? GetDefendZeroData(int dungeonID) => DataReader<guardDungeon>.DataList.FirstOrDefault(row => row.id == dungeonID);

    public override void Init()
    {
        base.Init();
        SetTaskOtherData();
    }

    public override void Release()
    {
        SkillCountDown.Clear();
        SkillFirstTime.Clear();
        (DefendTimes, mLastUseSkillId) = (0, 0);
    }

    public void SetTaskOtherData()
    {
        BattleDesc = Words.Of(GetIntOtherData("battleDes"));
        SkillCost = GetIntOtherData("skillCost");
        MaxTimes = GetIntOtherData("enterTimes");
        LevelLimit = GetIntsOtherList("lowerLimit");
        SystemDesc = GetIntsOtherList("des");
        SkillIds = GetIntsOtherList("skillId");
    }

    /// <summary>For a team that is set to one of its dungeons.</summary>
    public void SendEnterZeroCityReq(int dungeonID) => SendEnterZerocityReq(GetDefendZeroData(dungeonID));

    public void SendEnterZerocityReq(guardDungeon? data)
    {
        if (data != null)
        {
            Log.Info($"请求进入[{data.id}]守护零城副本");
            SendEntry(new EnterZerocityReq { dungeonId = data.id });
        }
    }

    public void SendLeaveZerocityReq()
    {
        Log.Info("请求离开守护零城副本");
        VitalSend(new LeaveZerocityReq());
    }

    public void SendDefendZerocityUseSkillReq(int skillId)
    {
        Log.Info("请求使用技能:" + skillId);
        mLastUseSkillId = skillId;
        VitalSend(new DefendZerocityUseSkillReq { skillCfgId = skillId });
    }

    protected override void AddListener()
    {
        NetworkManager.AddListenEvent<EnterZerocityRes>(OnEnterZerocityRes, ServerType.Data);
        Answer<LeaveZerocityRes>(static _ => Log.Info("返回离开守护零城副本"), InstanceManager.OnExitRefused);
        Answer<DefendZerocityInfoNty>(down => DefendTimes = down.todayPlayerTimes);
        Answer<DefendZerocitySettleNty>(static down => DefendZeroInstance.Instance.GetInstanceResult(down));
        Answer<DefendZerocityUseSkillRes>(_ =>
        {
            SkillFirstTime.Add(mLastUseSkillId);
            Log.Info("返回使用技能");
        });
        Answer<DefendZerocityUseSkillCdNty>(OnDefendZerocityUseSkillCdNty);
    }

    private static int GetIntOtherData(string key) => GameDataUtils.ToNumber(GameTables.Instance.Row<guardBasic>(key)?.value);

    private static List<int> GetIntsOtherList(string key) => [.. (GameTables.Instance.Row<guardBasic>(key)?.value ?? "").Split(';').Select(GameDataUtils.ToNumber)];

    /// <summary>The others are asked first.</summary>
    private static void OnEnterZerocityRes(short state, EnterZerocityRes? down)
    {
        switch (state)
        {
            case Status.SUCCESS:
                Log.Info("返回进入守护零城副本");
                TeamBasicManager.Instance.OnChallengeSuccessCallBack(DungeonType.ENUM.DefendZerocity, 0, TeamBasicManager.Instance.CdTime, null);
                break;
            case Status.TEAM_MEMBER_CHALLENGE_TIMES_LIMIT:
                Toast.Show(NoTimesText, down?.roleName ?? "");
                break;
            default:
                StateManager.Instance.StateShow(state, 0);
                break;
        }
    }

    private void OnDefendZerocityUseSkillCdNty(DefendZerocityUseSkillCdNty down)
    {
        SkillCountDown[down.skillCfgId] = down.nextUseCD;
        EventDispatcher.Broadcast(EventNames.DefendZeroSkillCDNty, down.skillCfgId);
        Log.Info($"守护零城技能CD广播, skillId:{down.skillCfgId}, nextCD:{down.nextUseCD}");
    }
}
