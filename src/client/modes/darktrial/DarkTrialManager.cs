using GameData;
using Package;

namespace Game;

/// <summary>Trials that a team enters together: how often they have paid today, and how fast each was passed at best.</summary>
public sealed class DarkTrialManager : BaseSubSystemManager, ITeamRuleManager
{
    private const DungeonType.ENUM Type = DungeonType.ENUM.MultiPve;

    // Words.
    private const int NotLeaderText = 516124;
    private const int MakeTeamQuestion = 50724;
    private const int CancelText = 50725;
    private const int MakeTeamText = 50726;
    private const int UnpaidQuestion = 50740;
    private const int GoAnywayText = 50741;
    private const int StayText = 50742;

    /// <summary>The grade of the best time, by instance.</summary>
    private readonly XDict<int, int> instanceRank = new();

    private int curInstanceID;

    private DarkTrialManager()
    {
    }

    public static DarkTrialManager Instance { get; } = new();

    /// <summary>Runs that have paid today.</summary>
    public int RemainTimes { get; private set; }

    /// <summary>Runs that pay on a day.</summary>
    public int MaxTimes => int.TryParse(GameTables.Instance.Row<DarkTrial>("AwardNum")?.value, out var times) ? times : 0;

    /// <summary>The grades of an instance, the best first.</summary>
    public static List<DarkLevel> GetRanks(int instanceID) => [.. DataReader<DarkLevel>.DataList.Where(row => row.Id == instanceID).OrderBy(static row => row.Lv)];

    /// <param name="passTime">seconds; a grade takes fewer than its own</param>
    public static int GetRankByPassTime(List<DarkLevel> ranks, int passTime) =>
        (ranks.Find(row => row.Time > passTime) ?? ranks.LastOrDefault())?.Lv ?? InstanceParent.NoRank;

    public override void Release()
    {
        instanceRank.Clear();
        (RemainTimes, curInstanceID) = (0, 0);
    }

    /// <summary>Only leaders begin one. Who has no team is offered to make it.</summary>
    public void StartDarkTrial(int instanceID)
    {
        curInstanceID = instanceID;
        if (EntityWorld.Instance.EntSelf == null)
        {
            return;
        }
        if (!TeamBasicManager.Instance.IsHaveTeam())
        {
            Dialog.Ask(
                MakeTeamQuestion,
                () => OnMakeTeam(Type, [instanceID], SystemID.MultiPVE),
                yesButton: MakeTeamText,
                noButton: CancelText);
        }
        else if (TeamBasicManager.Instance.IsTeamLeader())
        {
            EnterDarkTrial(instanceID);
        }
        else
        {
            Toast.Show(NotLeaderText);
        }
    }

    public void EnterDarkTrial(int instanceID)
    {
        if (RemainTimes < MaxTimes)
        {
            Enter();
            return;
        }
        Dialog.Ask(Words.Of(UnpaidQuestion, MaxTimes), Enter, yesButton: GoAnywayText, noButton: StayText, canTapAway: false);

        void Enter() => InstanceManager.SecurityCheck(
            InstanceType.DarkTrial, () => SendEntry(new EnterMultiPveReq { dungeonId = instanceID }), null);
    }

    public void ExitDarkTrial() => VitalSend(new LeaveMultiPveReq());

    public void SeekTeam(int instanceID)
    {
        curInstanceID = instanceID;
        TeamBasicManager.Instance.OpenSeekTeamUI(Type, instanceID, null);
    }

    /// <summary>A leader's team is for this instance from now on.</summary>
    public void ShowMyTeam(int instanceID)
    {
        curInstanceID = instanceID;
        TeamBasicManager.Instance.ShowTeamFor(Type, [instanceID]);
    }

    public int GetInstanceRank(int instanceID) => instanceRank.TryGetValue(instanceID, out var rank) ? rank : InstanceParent.NoRank;

    public void OnMatchRes(int countDown, bool isOrder, Action? callBack)
    {
    }

    public void OnMatchFailedCallBack()
    {
    }

    public void OnChallengeRes() => TeamBasicManager.Instance.OnChallengeSuccessCallBack(Type, curInstanceID, TeamBasicManager.Instance.CdTime, null);

    public void OnMakeTeam(DungeonType.ENUM dungeonType, List<int> dungeonParams, int systemID) =>
        TeamBasicManager.Instance.OnMakeTeamByDungeonType(dungeonType, dungeonParams, systemID);

    protected override void AddListener()
    {
        Answer<MultiPveInfoNty>(down =>
        {
            RemainTimes = down.todayPlayerTimes;
            DarkTrialUI.Instance?.UpdateData();
        });
        Answer<MultiPveBestRecordInfoNty>(down =>
        {
            foreach (var record in down.records)
            {
                instanceRank[record.dungeonId] = GetRankByPassTime(GetRanks(record.dungeonId), record.passTime);
            }
            DarkTrialUI.Instance?.UpdateData();
        });
        Answer<EnterMultiPveRes>(_ => OnChallengeRes());
        Answer<MultiPveSettleNty>(static down => DarkTrialInstance.Instance.GetInstanceResult(down));
        Answer<LeaveMultiPveRes>(static _ => { }, InstanceManager.OnExitRefused);
    }
}
