using GameData;
using Package;
using InsType = Game.DungeonManager.InsType;

namespace Game;

/// <summary>A stage of the story. The client runs it; trials of weapons and fights of tasks are run by it as well.</summary>
public sealed class DungeonNormalInstance : BattleInstanceParent<ChallengeResult>
{
    /// <summary>How a task fight is won that doesn't say it.</summary>
    private const int UsualTarget = 5;

    /// <summary>Milliseconds.</summary>
    private const int WeaponIntro = 4000;

    private DungeonNormalInstance() => Type = InstanceType.DungeonNormal;

    public static DungeonNormalInstance Instance { get; } = new();

    protected override Action QuitAction => static () => LocalInstanceHandler.Instance.Finish(false);

    private static InsType Kind => DungeonManager.Instance.DungeonInstanceType;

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

    /// <summary>Who tries a weapon looks at it first.</summary>
    public override void SetCommonLogic()
    {
        if (Kind != InsType.WEAPON)
        {
            LocalInstanceHandler.Instance.Start();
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
        InstanceManager.StopAllClientAI(true);
        InstanceManager.SetInstanceDrop(result.items.ConvertAll(static item => KeyValuePair.Create(item.cfgId, item.count)));
        if (EntityWorld.Instance.EntSelf is { IsInBattle: true })
        {
            (IsWon ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
        }
    }

    public override void ShowWinPose()
    {
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        if (Kind == InsType.FIELD)
        {
            return;
        }
        if (OpenPassUI(InstanceResultType.Win, DungeonManager.Instance.SendExitDungeonReq) is { } view)
        {
            view.UpdateDungeonRewards(InstanceResult?.items);
        }
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        if (Kind is InsType.FIELD or InsType.WEAPON)
        {
            return;
        }
        OpenLoseUI(DungeonManager.Instance.SendExitDungeonReq);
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
        if (Kind == InsType.WEAPON)
        {
            InstanceManager.After(WeaponIntro, () =>
            {
                BattleTimeManager.Instance.ClientSetBattleTime(InstanceData?.time ?? 0);
                LocalInstanceHandler.Instance.Start();
            });
        }
    }
}
