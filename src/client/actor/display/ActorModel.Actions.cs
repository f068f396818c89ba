namespace XEngineActor;

// What it does, one action at a time.
public partial class ActorModel
{
    /// <summary>Runs once, when what a view wanted to see is over.</summary>
    private Action? m_uiDisplaySkillEnd;

    /// <summary>What cut-scenes wait for, by the action.</summary>
    private readonly Dictionary<string, Action> ActionEndCallback = [];

    public string CurActionName { get; private set; } = "";

    /// <summary>False while it waits for an action to play.</summary>
    public bool IsFirstPlayActionEnd { get; private set; } = true;

    public bool IsFirstSetActionEnd { get; private set; }

    public override int GetCurrentActionHash() => GetAnimator()?.CurrentState.PathHash ?? 0;

    /// <summary>The first action shows the model when it plays, every later one at once.</summary>
    public void PreciseSetAction(string actionName)
    {
        CurActionName = actionName;
        if (!IsFirstPlayActionEnd)
        {
            IsFirstPlayActionEnd = true;
            ShowSelf(true);
        }
        if (!IsFirstSetActionEnd)
        {
            IsFirstSetActionEnd = true;
            IsFirstPlayActionEnd = false;
            ShowSelf(false);
        }
        Play(actionName);
    }

    /// <summary>An action of a cut-scene.</summary>
    /// <param name="callback">when it ends, or when another one breaks it off</param>
    public void SetAction(string actionName, Action? callback)
    {
        ExpectEnd(actionName, callback);
        PreciseSetAction(actionName);
    }

    /// <summary>How it enters the view; it is idle afterwards.</summary>
    public void SetBornAction(string actionName, Action? callback = null)
    {
        ExpectEnd(actionName, callback);
        CurActionName = actionName;
        IsFirstPlayActionEnd = false;
        Play(actionName);
    }

    /// <summary>One action from its beginning; it is idle afterwards.</summary>
    /// <param name="actionEnd">runs also when the model can't do that</param>
    public void PlayActionImmediate(string actionName, Action? actionEnd)
    {
        ResetAll();
        m_uiDisplaySkillEnd = actionEnd;
        PlayOrEnd(actionName);
    }

    public void ChangeToIdle() =>
        PreciseSetAction(GetAnimator()?.Controller is { } controller && controller.Name.Contains("city", StringComparison.OrdinalIgnoreCase)
            ? ActionStatusName.IDLE_CITY
            : ActionStatusName.IDLE);

    public override void OnAnimationEnd(AnimationEndCmd cmd)
    {
        switch (ModelType)
        {
            case ActorModelType.CG:
                OnCGAnimationEnd(cmd.actName);
                break;
            case ActorModelType.UI:
                OnUIAnimationEnd(cmd.actName);
                break;
        }
    }

    /// <summary>Who has nothing more to do is idle. The dead stay down, the winner goes on cheering.</summary>
    private void OnCGAnimationEnd(string ended)
    {
        var action = CurActionName;
        TellEnd();
        if (CurActionName == action && action != ActionStatusName.VICTORY && ended != ActionStatusName.DIE
            && DataReader<GameData.Action>.Get(ended) is { loop: 0 })
        {
            SetAction(ActionStatusName.IDLE, null);
        }
    }

    private void OnUIAnimationEnd(string ended)
    {
        if (!ended.StartsWith(ActionStatusName.IDLE, StringComparison.Ordinal) && !ActionStatusName.IsDieAction(ended))
        {
            ResetAll();
            RemoveFxs();
            ChangeToIdle();
        }
        DoUIDisplaySkillEnd();
    }

    private void CheckCanShowModel()
    {
        if (GetAnimator() is { } animator)
        {
            ShowSelf(m_bIsOrnament || animator.CurrentState.IsName(CurActionName));
        }
        else if (m_bIsOrnament)
        {
            ShowSelf(true);
        }
    }

    private void PlayOrEnd(string actionName)
    {
        if (CanPlay(actionName))
        {
            PreciseSetAction(actionName);
            return;
        }
        DoUIDisplaySkillEnd();
        if (ModelType == ActorModelType.UI && !ActionStatusName.IsDieAction(actionName))
        {
            ChangeToIdle();
        }
    }

    private void ExpectEnd(string actionName, Action? callback)
    {
        TellEnd();
        if (callback != null)
        {
            ActionEndCallback[actionName] = callback;
        }
    }

    private void TellEnd()
    {
        if (ActionEndCallback.Remove(CurActionName, out var callback))
        {
            callback();
        }
    }

    /// <summary>The next action may begin in it.</summary>
    private void DoUIDisplaySkillEnd()
    {
        var end = m_uiDisplaySkillEnd;
        m_uiDisplaySkillEnd = null;
        end?.Invoke();
    }

    private bool CanPlay(string actionName) => GetAnimator()?.HasState(actionName) == true;

    private void Play(string actionName)
    {
        if (CanPlay(actionName))
        {
            mAnimator!.Play(actionName);
        }
    }
}
