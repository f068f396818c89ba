using GameData;
using Package;
using InsType = Game.DungeonManager.InsType;

namespace Game;

/// <summary>A stage of the story. The client runs it; trials of weapons and fights of tasks are run by it as well.</summary>
public sealed class DungeonNormalInstance : BattleInstanceParent<ChallengeResult>
{
    /// <summary>How a task fight is won that doesn't say it.</summary>
    private const int UsualTarget = 5;

    private const int LeadFriends = 4;

    // Milliseconds.
    private const int WeaponIntro = 4000;
    private const int WinDelay = 4000;

    private DungeonNormalInstance() => Type = InstanceType.DungeonNormal;

    public static DungeonNormalInstance Instance { get; } = new();

    protected override Action QuitAction => DungeonManager.Instance.GiveUp;

    /// <summary>Stages to which no quest leads tell their story until they are won.</summary>
    protected override bool IsStoryDue => base.IsStoryDue || IsNewStage;

    private bool IsNewStage => Kind == InsType.MAIN && !DungeonManager.Instance.IsFinish(InstanceDataID);

    private bool HasTimeline => InstanceData is { timeLine: > 0 } && (MainTaskManager.Instance.IsGoingTask(InstanceDataID) || IsNewStage);

    /// <summary>Its task goes home when that has been seen.</summary>
    public bool HasClosingScene => InstanceData is { timeLine: > 0 and var timeline } && TimelineGlobal.HasEnding(timeline);

    private static InsType Kind => DungeonManager.Instance.DungeonInstanceType;

    private static TaskProgressUI? ProgressUI => UIManagerControl.Instance.GetUIIfExist("TaskProgressUI") as TaskProgressUI;

    private bool IsWon => InstanceResult?.winnerId == EntityWorld.Instance.EntSelf?.ID;

    public override void EnterBattleField()
    {
        base.EnterBattleField();
        InstanceManager.IsShowInstanceDrop = InstanceManager.IsShowMonsterDrop = true;
    }

    public override void LoadSceneStart(int lastSceneID, int nextSceneID)
    {
        LocalBattleHandler.Instance.SetData(null);
        if (InstanceData is not { } row)
        {
            return;
        }
        if (Kind == InsType.FIELD)
        {
            LocalInstanceHandler.Instance.SetData(row, [row.completeTarget == 0 ? UsualTarget : row.completeTarget], DungeonManager.Instance.DungeonTarget, 0);
        }
        else
        {
            LocalInstanceHandler.Instance.SetData(row, 0);
        }
    }

    /// <summary>Nobody else has to be waited for.</summary>
    public override void SendClientLoadDoneReq(int sceneID) => InstanceManager.SendClientLoadDoneResp(new BattleLoadInfo());

    public override void PlayOpeningCG(int timeline, Action onPlayerCGEnd) => PlayTimeline(timeline, 0, onPlayerCGEnd);

    public override List<int> GetPreloadCGModelIDs() => HasTimeline ? TimelineGlobal.GetNpcModelIds(InstanceData!.timeLine) : [];

    public override List<int> GetPreloadCGComicIDs() => HasTimeline ? TimelineGlobal.GetComicIds(InstanceData!.timeLine) : [];

    /// <summary>Who tries a weapon looks at it first.</summary>
    public override void SetCommonLogic()
    {
        if (Kind != InsType.WEAPON)
        {
            LocalInstanceHandler.Instance.Start();
        }
        if (Kind == InsType.FIELD && InstanceData is { completeTarget: LeadFriends } row && DungeonManager.Instance.DungeonTarget is [_, var goal, ..])
        {
            DungeonManager.Instance.ShowTaskEffect(row.scene, goal);
        }
    }

    public override void SetTime()
    {
        base.SetTime();
        BattleTimeManager.Instance.ClientSetBattleTime(Kind == InsType.WEAPON ? 0 : InstanceData?.time ?? 0);
    }

    /// <summary>It plays no part in the fight, so a second one changes nothing.</summary>
    public override void GetInstanceResult(ChallengeResult result)
    {
        if (InstanceManager.CurrentInstanceType != Type || InstanceResult != null)
        {
            return;
        }
        base.GetInstanceResult(result);
        if (Kind != InsType.FIELD)
        {
            ProgressUI?.ProgressPanel.SetActive(false);
        }
        InstanceManager.StopAllClientAI(true);
        InstanceManager.SetInstanceDrop(result.items.ConvertAll(static item => KeyValuePair.Create(item.cfgId, item.count)));
        if (EntityWorld.Instance.EntSelf is { IsInBattle: true })
        {
            (IsWon ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
        }
    }

    public override void BossInitEnd(EntityMonster boss)
    {
        base.BossInitEnd(boss);
        OpenProgress()?.SetLayout(boss.MonsterRank == EntityParent.MonsterRankType.Boss);
    }

    public override void PlayEndingCG(int timeline, Action onPlayerCGEnd)
    {
        FakeDrop.DeleteAllFakeDrop();
        PlayTimeline(timeline, 1, onPlayerCGEnd);
    }

    public override void ShowWinPose()
    {
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        if (Kind != InsType.FIELD)
        {
            ProgressUI?.PlayFinishSpine(Kind, IsWon);
            InstanceManager.After(WinDelay, ShowRewards);
        }
        else if (HasClosingScene)
        {
            DungeonManager.Instance.SendExitDungeonReq();
        }
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        if (Kind == InsType.WEAPON)
        {
            ProgressUI?.PlayFinishSpine(Kind, IsWon);
        }
        if (Kind is InsType.FIELD or InsType.WEAPON)
        {
            return;
        }
        UIManagerControl.Instance.HideUI("TaskProgressUI");
        var dungeons = DungeonManager.Instance;
        OpenLoseUI(dungeons.SendExitDungeonReq, again: IsNewStage && DungeonManager.IsFirstStage(InstanceDataID) ? dungeons.SendReChallengeReq : null);
    }

    public override void ResetBattleFieldResp()
    {
        if (InstanceData is not { serverBorn: 1 })
        {
            DungeonManager.Instance.BeginAnew();
        }
    }

    /// <summary>Those of a task are there when its story has been told.</summary>
    public override bool IsShowMonsterBorn(int monsterID) =>
        !InstanceManager.IsCurrentInstanceWithTask || DataReader<Monster>.Get(monsterID) is not { birthAction: 1 };

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        var progress = OpenProgress();
        if (Kind == InsType.WEAPON)
        {
            progress?.PlayWeaponEffect(DungeonManager.Instance.WeaponModelId);
            InstanceManager.After(WeaponIntro, () =>
            {
                BattleTimeManager.Instance.ClientSetBattleTime(InstanceData?.time ?? 0);
                LocalInstanceHandler.Instance.Start();
            });
        }
    }

    private static TaskProgressUI? OpenProgress() =>
        TaskProgressUI.OpenView();

    private void ShowRewards()
    {
        if (OpenPassUI(InstanceResultType.Win, DungeonManager.Instance.SendExitDungeonReq) is not { } view)
        {
            return;
        }
        view.UpdateDungeonRewards(InstanceResult?.items);
        if (Kind == InsType.WEAPON)
        {
            view.NormalRewardVisibility = false;
            view.WeaponRewardId = DungeonManager.Instance.WeaponModelId;
        }
    }
}
