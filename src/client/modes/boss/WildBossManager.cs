using GameData;
using Package;

namespace Game;

/// <summary>Where a boss of the fields came into the world, in metres.</summary>
public record WildBossData(int BossCode, int Lv, float positionX, float positionZ);

/// <summary>The bosses that walk in the fields, and the queue before them.</summary>
public partial class WildBossManager : BaseSubSystemManager
{
    private const int Dead = 3;

    private WildBossQueueUpNty? queue;

    /// <summary>The one that the role stands before; 0 without one.</summary>
    private int bossEnterID;

    public static WildBossManager Instance { get; } = new();

    /// <summary>Those of the scene by the server's number.</summary>
    public XDict<int, WildBossData> BossData { get; } = new();

    public bool IsWaitForUI => bossEnterID >= 1 && BossData.ContainsKey(bossEnterID);

    public bool IsSingleBossWaiting => queue is { queueCount: >= 0, teamBoss: false };

    public bool IsMultiBossWaiting => queue is { queueCount: >= 0, teamBoss: true };

    public int SingleBossWaitingNum => IsSingleBossWaiting ? queue!.queueCount : -1;

    public int MultiBossWaitingNum => IsMultiBossWaiting ? queue!.queueCount : -1;

    public int SingleBossWaitingBossRank => GameTables.Instance.Row<YeWaiBOSSJieJi>(queue?.bossLv ?? 0)?.SingleRank ?? 0;

    public int MultiBossWaitingBossRank => GameTables.Instance.Row<YeWaiBOSSJieJi>(queue?.bossLv ?? 0)?.ManyRank ?? 0;

    public string SingleBossWaitingBossName => NameOf(queue?.bossCode ?? 0);

    public string MultiBossWaitingBossName => NameOf(queue?.bossCode ?? 0);

    /// <summary>The role has come to a boss.</summary>
    public void ShowChallengeBubble(int id)
    {
        bossEnterID = id;
        TownUI.Instance?.ShowWildBossBubble(true, OnClickChallengeUI);
    }

    public void HideChallengeUI()
    {
        bossEnterID = 0;
        TownUI.Instance?.ShowWildBossBubble(false, null);
    }

    /// <summary>Asks whether the role dares.</summary>
    public void OnClickChallengeUI()
    {
        if (!BossData.ContainsKey(bossEnterID))
        {
            UIManagerControl.Instance.ShowToastText(GameDataUtils.GetChineseContent(505161));
            return;
        }
        var (id, boss) = (bossEnterID, BossData[bossEnterID]);
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            GameDataUtils.GetChineseContent(505190),
            string.Format(GameDataUtils.GetChineseContent(505159), NameOf(boss.BossCode)),
            null,
            () => NetworkManager.Send(new ChallengeWildBossReq { idx = id }, ServerType.Depend),
            GameDataUtils.GetChineseContent(621272),
            GameDataUtils.GetChineseContent(621271));
    }

    public override void Release()
    {
        (queue, bossEnterID) = (null, 0);
        BossData.Clear();
    }

    protected override void AddListener()
    {
        Answer<WildBossInfoNty>(down =>
        {
            foreach (var boss in down.bossInfo.Where(boss => boss.status != Dead && boss.bossCode != 0 && !BossData.ContainsKey(boss.idx)))
            {
                BossData.Add(boss.idx, new WildBossData(boss.bossCode, boss.bossLv, boss.pos.x * 0.01f, boss.pos.y * 0.01f));
            }
        });
        Answer<WildBossUpdateNty>(down =>
        {
            if (down.updateValue == Dead)
            {
                BossData.Remove(down.idx);
            }
        });
        Answer<WildBossQueueUpNty>(OnWildBossQueueUpNty);
        Listen(SceneManagerEvent.ClearSceneDependentLogic, BossData.Clear);
    }

    private static string NameOf(int monster) => GameTables.Instance.Row<Monster>(monster) is { } row ? GameDataUtils.GetChineseContent(row.name) : "";

    private void OnWildBossQueueUpNty(WildBossQueueUpNty down)
    {
        queue = down;
        EventDispatcher.Broadcast(
            down.teamBoss ? WildBossManagerEvent.OnMultiWaitingNumChanged : WildBossManagerEvent.OnSingleWaitingNumChanged,
            down.teamBoss ? MultiBossWaitingBossRank : SingleBossWaitingBossRank,
            NameOf(down.bossCode),
            down.queueCount);
    }
}
