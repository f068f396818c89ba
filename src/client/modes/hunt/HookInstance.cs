using GameData;
using Package;

namespace Game;

/// <summary>
/// A room of a hunting ground: waves without end for all who are there, until the time is over or one has had enough. In peace
/// hunters leave each other alone; whoever changes has to wait before he can change back.
/// </summary>
public sealed class HookInstance : BattleInstanceParent<SettleHookNty>
{
    private const int QuitTitle = 510109;
    private const int QuitText = 511627;
    private const int PlayersText = 511638;
    private const int BossText = 511611;

    private const int Unknown = -1;
    private const float WaveToastTime = 5;
    private const int updatePlayerInterval = 1000; // milliseconds
    private const int autoExitTime = 10; // seconds

    private static readonly Vector2 TaskPlace = new(0, 250);

    /// <summary>Seconds before who has left the peace can go back to it.</summary>
    private readonly int PeaceModeDefaultCD = HuntManager.GetIntOtherData("cdTime");

    /// <summary>Seconds before who has come into it can leave it.</summary>
    private readonly int PKModeDefaultCD = HuntManager.GetIntOtherData("cdTime1");

    /// <summary>More experience for each one who is there, in percent; the first entry is for nobody.</summary>
    private readonly List<int> playerNumToExpRatio = [0];

    // Changes before the fight's interface was there: when the next one is possible, in the server's seconds.
    private int peaceModeCDEnd;
    private int pkModeCDEnd;

    private readonly LootBag bag = new();
    private BattleUI? battleUI;
    private uint updatePlayerTimer;

    private HookInstance()
    {
        Type = InstanceType.Hook;
        playerNumToExpRatio.AddRange(ReadList("expRatio").Select(static ratio => ratio / 10));
    }

    public static HookInstance Instance { get; } = new();

    public int CurWave { get; private set; } = Unknown;

    /// <summary>That the boss of the area comes, in thousandths.</summary>
    public int CurBossProperty { get; private set; } = Unknown;

    public static bool IsSelfPeaceMode => EntityWorld.Instance.EntSelf is { } self && IsCampPeace(self.Camp);

    public static bool IsSelfRevenger => EntityWorld.Instance.EntSelf is { } self && IsCampRevenge(self.Camp);

    public static bool IsSelfPKMode => EntityWorld.Instance.EntSelf is { } self && IsCampPK(self.Camp);

    /// <summary>Nobody can leave the peace there.</summary>
    public static bool CurRoomInPeace => CurrentArea is { areaType: (int)HuntAreaItem.AreaType.NORMAL };

    protected override Action QuitAction => InitiativeExitHookInstance;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    private static GuaJiQuYuPeiZhi? CurrentArea => GameTables.Instance.Row<GuaJiQuYuPeiZhi>(HuntManager.Instance.AreaId);

    public static bool IsCampPeace(int camp) => camp == Camps.Peace;

    public static bool IsCampRevenge(int camp) => camp == Camps.Revenger;

    public static bool IsCampPK(int camp) => !IsCampPeace(camp) && !IsCampRevenge(camp);

    public static void ChangePKMode() => NetworkManager.VitalSend(new ChangeModeReq { isPk = true }, ServerType.Depend);

    public static void ChangePeaceMode() => NetworkManager.VitalSend(new ChangeModeReq { isPk = false }, ServerType.Depend);

    /// <summary>The server settles the stay; the room is left behind its result.</summary>
    public static void InitiativeExitHookInstance() => NetworkManager.VitalSend(new ActiveSettleNty(), ServerType.Depend);

    public override void AddInstanceListeners()
    {
        Answer<ChangeModeRes>(static _ => { });
        Answer<HookRoleBatchInfoNty>(down =>
        {
            (CurWave, CurBossProperty) = (down.batch, down.bossRefreshRate);
            UpdateWave();
            UpdateBossProperty();
        });
        Answer<SettleHookNty>(down =>
        {
            GetInstanceResult(down);
            UIManagerControl.Instance.HideUI("TaskProgressUI");
        });
    }

    public override void ReleaseData()
    {
        base.ReleaseData();
        (peaceModeCDEnd, pkModeCDEnd) = (0, 0);
        (CurWave, CurBossProperty) = (Unknown, Unknown);
        battleUI = null;
        bag.Clear();
    }

    public override void SelfCampChanged(int oldCamp, int newCamp)
    {
        if (IsCampPeace(oldCamp) && IsCampPK(newCamp))
        {
            peaceModeCDEnd = TimeManager.Instance.PreciseServerSecond + PeaceModeDefaultCD;
            ShowMode();
        }
        else if (oldCamp >= Camps.FirstHunter && IsCampPeace(newCamp)) // who comes from elsewhere hasn't fought anybody
        {
            pkModeCDEnd = TimeManager.Instance.PreciseServerSecond + PKModeDefaultCD;
            ShowMode();
        }
    }

    // Others come and go here: none of them is a mate.

    public override void PlayerInitEnd(EntityPlayer player)
    {
    }

    public override void PlayerHpChange(EntityPlayer player)
    {
    }

    public override void PlayerHpLmtChange(EntityPlayer player)
    {
    }

    public override void GetNewRealTimeDrop(XDict<int, long> newRealTimeDrop) => bag.Add(newRealTimeDrop);

    public override void UpdateRealTimeDrop(XDict<int, long> realTimeDrop)
    {
        bag.Fill(realTimeDrop);
        ShowGains();
    }

    public override void GetInstanceResult(SettleHookNty result)
    {
        if (InstanceManager.CurrentInstanceType == Type)
        {
            base.GetInstanceResult(result);
            InstanceManager.InstanceWin();
        }
    }

    /// <summary>Revengers have no results to look at: they leave at once.</summary>
    public override void ShowWinUI()
    {
        base.ShowWinUI();
        if (IsSelfRevenger || InstanceResult?.settleReason == SettleHookNty.Reason.RS.Revenge)
        {
            ExitHookInstance();
        }
        else
        {
            ShowHookQuitUI();
        }
    }

    public override void ExitBattleField()
    {
        TimerHeap.DelTimer(updatePlayerTimer);
        base.ExitBattleField();
    }

    protected override void ShowPanels(BattleUI view)
    {
        battleUI = view;
        view.ShowBattleTimeUI(true);
        view.ShowArea(true);
        view.SetAreaName(HuntManager.Instance.RoomName);
        view.ShowPlayerNum(true);
        TimerHeap.DelTimer(updatePlayerTimer);
        updatePlayerTimer = TimerHeap.AddTimer(0, updatePlayerInterval, UpdatePlayerNum);
        if (CurWave >= 0)
        {
            view.ShowBatchText(true);
            view.SetBatchTextNum(CurWave);
        }
        UpdateBossProperty();
        view.ShowBattleMode(true);
        view.ChangeModeAction = static isPk =>
        {
            if (isPk)
            {
                ChangePKMode();
            }
            else
            {
                ChangePeaceMode();
            }
        };
        ShowMode();
        ShowGains();
        view.ShowBackpackBtn(true);
        BattleTimeManager.Instance.ServerSetBattleTime(HuntManager.Instance.EnterTick);
        ShowTaskProgress();
    }

    private static IEnumerable<int> ReadList(string key) =>
        HuntManager.GetStringOtherData(key).Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);

    private static void ExitHookInstance() => HuntManager.Instance.SendExitRoomReq();

    private void ShowGains()
    {
        if (EntityWorld.Instance.EntSelf != null)
        {
            battleUI?.ShowRewardPreviewUI(true, RewardPreviewUI.CopyType.HOOK, bag.fixRealTimeExp, CurrentArea?.exp ?? 0);
        }
    }

    /// <summary>What the player could change to, or how long he has to wait for it.</summary>
    private void ShowMode()
    {
        if (battleUI is not { } view)
        {
            return;
        }
        view.ShowPeaceModeBtn(false);
        view.ShowPeaceModeCD(false);
        view.ShowPKModeBtn(false);
        view.ShowPKModeCD(false);
        var now = TimeManager.Instance.PreciseServerSecond;
        if (IsSelfPeaceMode && !CurRoomInPeace)
        {
            view.ShowPKModeCD(now < pkModeCDEnd);
            view.SetPKModeCD(PKModeDefaultCD, (float)(pkModeCDEnd - now) / Math.Max(1, PKModeDefaultCD));
        }
        else if (IsSelfPKMode)
        {
            view.ShowPeaceModeCD(now < peaceModeCDEnd);
            view.SetPeaceModeCD(PeaceModeDefaultCD, (float)(peaceModeCDEnd - now) / Math.Max(1, PeaceModeDefaultCD));
        }
    }

    private void UpdateWave()
    {
        battleUI?.ShowBatchText(true);
        battleUI?.SetBatchTextNum(CurWave);
        if (InstanceResult == null && InstanceData is { waveShow: > 0 and var text }) // those who stay hunt on behind it
        {
            UIManagerControl.Instance.ShowBattleToastText(Words.Of(text, CurWave), WaveToastTime);
        }
    }

    private void UpdateBossProperty()
    {
        if (!CurRoomInPeace && CurBossProperty >= 0 && battleUI is { } view)
        {
            view.ShowBossProbability(true);
            view.SetBossProbabilityText(Words.Of(BossText, CurBossProperty * 0.1m));
        }
    }

    private void UpdatePlayerNum()
    {
        var here = EntityWorld.Instance.AllEntities.Values.Count(static entity => entity is { IsDead: false } and (EntitySelf or EntityPlayer));
        here = Math.Min(here, playerNumToExpRatio.Count - 1);
        battleUI?.SetPlayerNum(Words.Of(PlayersText, here, playerNumToExpRatio[here]));
    }

    /// <summary>The first of the player's tasks that asks for a hunt here.</summary>
    private static void ShowTaskProgress()
    {
        var task = MainTaskManager.Instance.TaskMap.Values.FirstOrDefault(static task =>
            task is LinkTask { Task.status: Package.Task.TaskStatus.TaskReceived }
            && (task.Data?.type == 18 || (task is { Data.type: 21 or 22, Targets: [_, var map, ..] } && map == HuntManager.Instance.MapId)));
        if (task == null)
        {
            return;
        }
        TaskProgressUI.OpenByTaskId = task.Task.taskId;
        TaskProgressUI.OpenView()?.SetLayout(TaskPlace);
    }

    private void ShowHookQuitUI()
    {
        InstanceManager.StopAllClientAI(true);
        if (OpenPassUI(InstanceResultType.Result, ExitHookInstance, autoExitTime) is { } view)
        {
            view.UpdateHookReward(bag.fixRealTimeExp, bag.fixRealTimeGold, Math.Max(0, CurWave - 1), bag.Open, ExitHookInstance);
        }
        else
        {
            ExitHookInstance();
        }
    }
}
