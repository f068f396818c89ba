using System.Globalization;
using Package;

namespace Game;

/// <summary>
/// Fights of two at certain hours. Who wins keeps his wounds and is matched again; the row of his victories is what counts.
/// </summary>
public class GangFightManager : BaseSubSystemManager
{
    private const string MatchView = "MatchUI";

    /// <summary>Seconds: the player decides how long he waits.</summary>
    private const int LongestSearch = 10000;

    private bool open;
    private TimeSpan opensAt;
    private TimeSpan closesAt;

    public static GangFightManager Instance { get; } = new();

    /// <summary>The opponent of the current match.</summary>
    public GangFightMatchRoleSummary? gangFightMatchRoleSummary { get; private set; }

    /// <summary>The longest rows of victories, the first one first.</summary>
    public List<CombatWinRankingsItem> CombatWinRankingsItems { get; } = [];

    /// <summary>What has been fought, the latest last.</summary>
    public List<FightRecord> FightRecord { get; } = [];

    /// <summary>Victories one after another, until now.</summary>
    public int combatWin { get; private set; }

    public int topCombatWin { get; private set; }

    public int totalWin { get; private set; }

    public int historyCombatWin { get; private set; }

    /// <summary>How the role's last fight ended.</summary>
    public GangFightBattleResult? gangFightBattleResult { get; private set; }

    // Today's hours, as they are read and as the server's clock shows them. They stay the same for days on end.

    public string openTime { get; private set; } = "";

    public string closeTime { get; private set; } = "";

    public DateTime dateTimeOpen => severTime.Date + opensAt;

    public DateTime dateTimeClose => severTime.Date + closesAt;

    public bool isMatching { get; private set; }

    /// <summary>Back in town the role is matched again.</summary>
    public bool IsWinLastFight { get; set; }

    public static DateTime severTime => TimeManager.Instance.PreciseServerTime;

    private static bool IsActivityOpen => ActivityCenterManager.Instance.CheckActivityIsOpen((int)ActivityType.GangFight);

    private bool IsWithinHours => severTime >= dateTimeOpen && severTime <= dateTimeClose;

    public bool CheckGangFightIsOpen() => IsActivityOpen || IsWithinHours;

    public void SendStartGangFight() => SendEntry(new StartGangFightingReq());

    /// <summary>The role doesn't wait for an opponent any longer.</summary>
    public void CancelGangFighting() => VitalSend(new CancelGangFightingReq());

    public void QueryCombatWinRankingsInfo() => Ask(new QueryCombatWinRankingsInfoReq());

    public void QueryFightRecordInfo() => Ask(new QueryFightRecordInfoReq());

    /// <summary>Out of the place of the fight. In an undecided one it gives up.</summary>
    public void SendExitFromGangFightFieldReq()
    {
        gangFightBattleResult?.winnerId = 0;
        VitalSend(new ExitFromGangFightFieldReq());
    }

    /// <summary>Reads the hours; what isn't one changes nothing.</summary>
    public void SetGangFightOpenTime()
    {
        if (TryReadTime(openTime, out var from) && TryReadTime(closeTime, out var to))
        {
            (opensAt, closesAt) = (from, to);
            open = IsWithinHours;
        }
    }

    /// <summary>Shows the opponent. Who has won and still stands in the field meets him there.</summary>
    public void OpenGangFightMatchingFinishUI()
    {
        EndMatching();
        UIManagerControl.Instance.UnLoadUIPrefab("MatchingTimeCalUI");
        (LinkNavigationManager.OpenInFrontOfTown("GangFightMatchingFinishUI") as GangFightMatchingFinishUI)?.RefreshUI();
        if (InstanceManager.CurrentInstanceType == InstanceType.GangFight && gangFightBattleResult?.winnerId == EntityWorld.Instance.EntSelf?.ID)
        {
            EntityWorld.Instance.EntSelf?.ReloadServerBattleState();
            InstanceManager.SetIsWaitingEnter(true);
        }
        else
        {
            InstanceManager.ChangeInstanceManager(GangFightInstance.Instance, false);
        }
    }

    public override void Release()
    {
        gangFightMatchRoleSummary = null;
        CombatWinRankingsItems.Clear();
        FightRecord.Clear();
        open = isMatching = IsWinLastFight = false;
    }

    protected override void AddListener()
    {
        Answer<StartGangFightingRes>(_ => OnStarted());
        Answer<CancelGangFightingRes>(static _ => EventDispatcher.Broadcast(EventNames.OnGetCancelGangFightingRes));
        Answer<QueryCombatWinRankingsInfoRes>(static _ => { });
        Answer<QueryFightRecordInfoRes>(static _ => { });
        Answer<ExitFromGangFightFieldRes>(static _ => { }, InstanceManager.OnExitRefused);
        Answer<GangFightMatchFail>(_ => EndMatching());
        Answer<GangFightExitBattle>(static _ => EventDispatcher.Broadcast(EventNames.OnGetGangFightExitBattle));
        Answer<CombatWinRankingsInfo>(down =>
        {
            Refill(CombatWinRankingsItems, down.items);
            EventDispatcher.Broadcast(EventNames.OnGetCombatWinRankingsInfo);
        });
        Answer<FightRecordList>(down =>
        {
            Refill(FightRecord, down.records);
            EventDispatcher.Broadcast(EventNames.OnGetFightRecordList);
        });
        Answer<GangFightPersonalInfo>(down =>
        {
            (combatWin, topCombatWin, totalWin, historyCombatWin) = (down.combatWin, down.topCombatWin, down.totalWin, down.historyCombatWin);
            (openTime, closeTime) = (down.openTime, down.closeTime);
            SetGangFightOpenTime();
            EventDispatcher.Broadcast(EventNames.OnGetGangFightPersonalInfo);
        });
        Answer<GangFightMatchRoleSummary>(down =>
        {
            gangFightMatchRoleSummary = down;
            OpenGangFightMatchingFinishUI();
        });
        Answer<GangFightBattleResult>(down =>
        {
            gangFightBattleResult = down;
            if (!down.forceExist)
            {
                GangFightInstance.Instance.GetInstanceResult(down);
            }
        });
        Listen<int>(SceneManagerEvent.LoadSceneEnd, LoadSceneEnd);
        Listen(EventNames.ActivityAnnounce, OnActivityAnnounce);
    }

    private static void Refill<T>(List<T> list, List<T> news)
    {
        list.Clear();
        list.AddRange(news);
    }

    private static bool TryReadTime(string text, out TimeSpan time) =>
        TimeSpan.TryParseExact(text, @"h\:m", CultureInfo.InvariantCulture, out time);

    private void OnStarted()
    {
        if (CheckGangFightIsOpen() && LinkNavigationManager.OpenInFrontOfTown(MatchView) is MatchUI view)
        {
            view.SetDataCanle(LongestSearch, true, Cancel, Cancel);
            isMatching = true;
        }

        void Cancel()
        {
            CancelGangFighting();
            isMatching = false;
        }
    }

    private void EndMatching()
    {
        isMatching = false;
        (UIManagerControl.Instance.GetUIIfExist(MatchView) as MatchUI)?.CloseMatchUI();
    }

    /// <summary>Who has won goes on as soon as he is in town.</summary>
    private void LoadSceneEnd(int sceneID)
    {
        if (IsWinLastFight && MySceneManager.IsMainScene(sceneID))
        {
            IsWinLastFight = false;
            SendStartGangFight();
        }
    }

    private void OnActivityAnnounce()
    {
        if (open && !IsActivityOpen)
        {
            EventDispatcher.Broadcast(EventNames.CloseGangfight);
            if (isMatching)
            {
                EndMatching();
            }
        }
        open = IsActivityOpen;
    }
}
