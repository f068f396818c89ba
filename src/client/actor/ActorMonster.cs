using GameData;

namespace Game;

/// <summary>A monster that fights.</summary>
public partial class ActorMonster : ActorParentContainer<EntityMonster>
{
    private const string IntroductionView = "SlowMotionIntroductionUI";

    /// <summary>Those that the log has been told of.</summary>
    private static readonly HashSet<string> unknownActions = [];

    private uint introductionTimer;

    /// <summary>It stands still while the player reads its name.</summary>
    private bool isInIntroduction;
    private bool isInEntrance;

    protected override bool TurnsByItself => true;

    /// <summary>Parts move with the animations of their body.</summary>
    public override void ResetController()
    {
        if (!body)
        {
            SetController(true);
        }
    }

    /// <summary>Elites and bosses are harder to interrupt.</summary>
    public override void InitActionPriorityTable()
    {
        ActionPriorityTable.Clear();
        switch (theEntity.MonsterRank)
        {
            case EntityParent.MonsterRankType.Elite:
                DataReader<ActionElite>.DataList.ForEach(row => ActionPriorityTable.Add(row.action, row.priority));
                break;
            case EntityParent.MonsterRankType.Boss:
                DataReader<ActionBoss>.DataList.ForEach(row => ActionPriorityTable.Add(row.action, row.priority));
                break;
            default:
                DataReader<GameData.ActionMonster>.DataList.ForEach(row => ActionPriorityTable.Add(row.action, row.priority));
                break;
        }
    }

    public override int GetOriginalPriority(string name)
    {
        var (table, priority) = theEntity.MonsterRank switch
        {
            EntityParent.MonsterRankType.Elite => (nameof(ActionElite), GameTables.Instance.Row<ActionElite>(name)?.priority),
            EntityParent.MonsterRankType.Boss => (nameof(ActionBoss), GameTables.Instance.Row<ActionBoss>(name)?.priority),
            _ => (nameof(GameData.ActionMonster), GameTables.Instance.Row<GameData.ActionMonster>(name)?.priority),
        };
        if (priority == null && unknownActions.Add(table + name))
        {
            Log.Error($"{table} 不存在 {name}");
        }
        return priority ?? 0;
    }

    public override void OnActionStatusEnter(ActionStatusEnterCmd cmd)
    {
        base.OnActionStatusEnter(cmd);
        EventDispatcher.BroadcastAsync(EventNames.BattleDialogTrigger, BattleDialogType.Action, theEntity, CurActionStatus);
    }

    public override void OnShowTexture(ShowTextureCmd cmd) => ShowParts(cmd.textureNames, true);

    public override void OnHideTexture(HideTextureCmd cmd) => ShowParts(cmd.textureNames, false);

    public override void OnCheckCombo(CheckComboCmd cmd) => IsUnderCombo = true;

    /// <summary>Hurt enough, it fights in another way. The event names the kind of monster that is meant.</summary>
    public override void OnChangeAI(ChangeAICmd cmd)
    {
        foreach (var monster in theEntity.AllParts)
        {
            if (cmd.args.IntParameter == monster.TypeID && monster.GetAIManager() is { } ai)
            {
                ai.Deactive();
                (ai.AIType, ai.ThinkInterval) = (cmd.args.StringParameter, (int)cmd.args.FloatParameter);
                ai.Active();
            }
        }
    }

    /// <summary>The camera shows its entrance, and nothing else is on the screen.</summary>
    public override void OnTweenCamera(TweenCameraCmd cmd)
    {
        if (CameraRevolve.instance is not { } camera || !EntityWorld.Instance.IsEntitySelfInBattle)
        {
            return;
        }
        if (cmd.data is not { } data)
        {
            Log.Error($"OnTweenCamera data == null: {theEntity.ModelID}");
            return;
        }
        HideGame(true);
        camera.Init(FixTransform, data.pos, Rotations.FromEuler(data.rot), cmd.time);
    }

    public override void OnSlowMotionIntroduction(SlowMotionIntroductionCmd cmd)
    {
        EndIntroduction();
        isInIntroduction = true;
        UpdateActionSpeed();
        if (SlowMotionIntroductionUI.OpenView() is { } view)
        {
            view.SetInit(theEntity.Name);
        }
        introductionTimer = TimerHeap.AddTimer((uint)cmd.time, 0, EndIntroduction);
    }

    public override void UpdateActionSpeed()
    {
        base.UpdateActionSpeed();
        if (isInIntroduction)
        {
            RealActionSpeed = 0;
        }
    }

    public override void ClearData()
    {
        EndIntroduction();
        HideGame(false);
        base.ClearData();
    }

    public override void DeadToDestroy()
    {
        EndIntroduction();
        base.DeadToDestroy();
    }

    protected override void BornAnimationEnd()
    {
        base.BornAnimationEnd();
        if (HasEntrance())
        {
            HideGame(false);
            EventDispatcher.Broadcast(CameraEvent.BossBornEnd, FixTransform);
        }
    }

    /// <summary>What has ended on the animations of a body may be the death of one of its parts.</summary>
    protected override void DeadAnimationEnd()
    {
        var shown = body ? body : this;
        var dead = shown.dyingPart ? shown.dyingPart : this;
        shown.dyingPart = null;
        dead.LeaveAfterDeath();
    }

    private void LeaveAfterDeath()
    {
        if (theEntity.IsCloseRenderer || theEntity.IsLasting)
        {
            base.DeadAnimationEnd();
            return;
        }
        FadePieces();
        FadeOut(base.DeadAnimationEnd);
    }

    private void EndIntroduction()
    {
        if (isInIntroduction)
        {
            TimerHeap.DelTimer(introductionTimer);
            isInIntroduction = false;
            UpdateActionSpeed();
            UIManagerControl.Instance.HideUI(IntroductionView);
        }
    }

    /// <summary>Who leaves in the middle of his entrance gives the screen back all the same.</summary>
    private void HideGame(bool isHidden)
    {
        if (isInEntrance != isHidden)
        {
            isInEntrance = isHidden;
            UIManagerControl.Instance.FakeHideAllUI(isHidden, UINodeBit.BitDefault);
        }
    }

    private bool HasEntrance() =>
        FixAnimator?.Controller?.Find(ActionStatusName.BORN)?.Clip.Events.Any(call => call.Function == nameof(ActorEventReceiver.TweenCamera)) == true;

    private void ShowParts(string names, bool isShown)
    {
        foreach (var name in names.Split(','))
        {
            XUtility.RecursiveFindTransform(FixTransform, name)?.SceneObject.SetActive(isShown);
        }
    }
}
