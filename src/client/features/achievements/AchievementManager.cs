using GameData;
using Package;

namespace Game;

/// <summary>What the player has reached in the long run, with a reward for each. The server counts; here stands what it told last.</summary>
public sealed class AchievementManager : BaseSubSystemManager
{
    public const string RefreshAchievementInfoEvent = "RefreshAchievementInfo";

    public const int InProgress = 0;
    public const int CanClaim = 1;
    public const int Claimed = 2;

    private const int ClaimedText = 513103;

    private static readonly int[] ShownFirst = [CanClaim, InProgress, Claimed];

    private readonly Dictionary<int, AchievementItemInfo> OwnIdMap = [];

    private AchievementManager()
    {
    }

    public static AchievementManager Instance { get; } = new();

    /// <summary>In the order in which they are shown.</summary>
    public OrderedDictionary<int, AchievementItemInfo> AllIdList { get; } = [];

    public bool CanClaimAny => AllIdList.Values.Any(static info => info.isAccept == CanClaim);

    public override void Init()
    {
        base.Init();
        RefreshAchievementInfo();
    }

    /// <summary>They stay until the next login brings others.</summary>
    public override void Release()
    {
    }

    /// <summary>Takes the reward.</summary>
    public void SendAcceptAwardReq(int id) => VitalSend(new acceptAchievementAwardReq { achievementId = id });

    public void RefreshAchievementInfo()
    {
        AllIdList.Clear();
        var known = OwnIdMap.Values.Select(static info => (Info: info, Row: FindRow(info.achievementId))).Where(static entry => entry.Row != null).ToList();
        foreach (var state in ShownFirst)
        {
            foreach (var (info, _) in known.Where(entry => entry.Info.isAccept == state).OrderBy(static entry => entry.Row!.sort))
            {
                AllIdList.Add(info.achievementId, info);
            }
        }
        EventDispatcher.Broadcast(RefreshAchievementInfoEvent);
    }

    public void BroadcastTipsEvent() => EventDispatcher.Broadcast(
        EventNames.OnTipsStateChange, TipsEvents.ButtonTipsModuleAchievement, CanClaimAny);

    protected override void AddListener()
    {
        Answer<AchievementLoginPush>(down =>
        {
            OwnIdMap.Clear();
            Take(down.achievementItemInfos);
        });
        Answer<AchievementItemChangedNty>(down => Take(down.achievementItemInfos));
        Answer<acceptAchievementAwardRes>(OnAcceptAchievementAwardRes, _ => RefreshAchievementInfo());
    }

    private static Achievement? FindRow(int id)
    {
        var row = GameTables.Instance.Row<Achievement>(id);
        if (row == null)
        {
            Log.Error("GameData.Achievement no find id = " + id);
        }
        return row;
    }

    private void Take(List<AchievementItemInfo> news)
    {
        news.ForEach(info => OwnIdMap[info.achievementId] = info);
        RefreshAchievementInfo();
        BroadcastTipsEvent();
    }

    /// <summary>The next one of the chain takes its place.</summary>
    private void OnAcceptAchievementAwardRes(acceptAchievementAwardRes down)
    {
        UIManagerControl.Instance.ShowToastText(Words.Of(ClaimedText), 1, 2);
        OwnIdMap.Remove(down.achievementId);
        Take(down.achievementItemInfo is { achievementId: not 0 } next ? [next] : []);
    }
}
