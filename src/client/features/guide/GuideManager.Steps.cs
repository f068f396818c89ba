/*
 * Runs a guide step by step: guide_step is the last step that has begun, and DealStep tries the
 * row numbered one higher. JustDoDealStep starts this from BeginGuide and OnNextStep, and timers
 * repeat the attempt while Begin answers false. Steps that wait for something go through
 * BeginStep, which opens the view and moves guide_step on. Steps that need no answer go through
 * PassBy, whose NextStep broadcast can begin the following step before it returns, so guide_group
 * and guide_step may have changed after Begin. When no row is left, the guide is stored as
 * complete and stopped.
 */
using GameData;

namespace Game;

// The steps of the guide that runs, one after another.
public partial class GuideManager
{
    private const int FIND_WIDGET_MAX_SECOND = 15;
    private const int RetryInterval = 500; // milliseconds of the player's time, as the others: a step may slow the game down
    private const int fault_tolerant_time = 5 * 60 * 1000;
    private const int EffectDepth = 10004;

    /// <summary>
    /// StopGuide stops all five, the first two through EndRetries; one left running would fire into
    /// the next guide.
    /// </summary>
    private uint dealStep_timer_id, dealStepMax_timer_id, automaticTime_timer_id, fault_tolerant_timer_id, mintime_lock_timer_id;

    /// <summary>
    /// Set with |=, so that a later false doesn't erase an earlier loan; StopGuide gives the row
    /// back once and clears it.
    /// </summary>
    private bool hasOpenedRow;

    /// <summary>Why the last step couldn't begin.</summary>
    private string obstacle = "";

    public void DebugIfNeed()
    {
        if (obstacle.Length > 0)
        {
            Log.Error("==>[指引错误状态]:" + obstacle);
        }
    }

    /// <summary>A step whose button isn't there is tried again for a while; then the player may go his own way.</summary>
    private void JustDoDealStep()
    {
        EndRetries();
        // After a step that passed by, the timers may already belong to the retries of the next
        // one, so success leaves them alone.
        if (DealStep() || !guide_lock)
        {
            return;
        }
        dealStep_timer_id = TimerHeap.AddRealTimer(RetryInterval, Retry);
        // Ends without storing the guide as complete. The step in the message is the last that
        // began: 2 means that step 3 couldn't.
        dealStepMax_timer_id = TimerHeap.AddRealTimer(FIND_WIDGET_MAX_SECOND * Second, () =>
        {
            Log.Info($"步骤指引超时, 判定为无法正确执行该步骤, guide = {guide_group}, step = {guide_step}: {obstacle}");
            StopGuide();
        });
    }

    private void Retry()
    {
        if (!DealStep())
        {
            // Only the attempt is renewed; the limit of 15 seconds still counts from the first
            // failure.
            dealStep_timer_id = TimerHeap.AddRealTimer(RetryInterval, Retry);
        }
    }

    private bool DealStep()
    {
        // Tells StepBack that guide_step is one behind: while step 4 is tried, guide_step is 3,
        // and the guide is queued with 3 so that 4 comes again.
        step_attempt_lock = true;
        if (FindStep(guide_group, guide_step + 1) is not { } step)
        {
            // Cleared first, because ending the guide frees guide_lock, which can begin a queued
            // guide that sets this again.
            step_attempt_lock = false;
            StopGuideOfFinish();
            return true;
        }
        var group = guide_group;
        if (!Begin(step))
        {
            return false;
        }
        EventDispatcher.Broadcast(EventNames.ResetInvalidClick);
        if (guide_lock)
        {
            EventDispatcher.Broadcast(EventNames.StepSuccess);
        }
        // If step 3 passed by and 4 has begun, guide_step is 4, and 3 must not overwrite its hold
        // and sound. If 4 still waits for its button, guide_step is 3 and those of 3 apply.
        if ((guide_group, guide_step) == (group, step.step)) // otherwise the next one has begun already
        {
            HoldFight(step);
            DealAudio(step.audioId);
        }
        return true;
    }

    /// <returns>false when it has to be tried again</returns>
    private bool Begin(GuideStep step)
    {
        obstacle = "";
        // Hiding needs neither the end of loading nor an open view, so these two checks let it
        // through.
        if (step.type != StepType.WidgetsOff && UIManagerControl.Instance.IsOpen("LoadingUI"))
        {
            obstacle = "LoadingUI打开中";
            return false;
        }
        if (step.type != StepType.WidgetsOff && step.triggerUI > 0 && !WidgetSystem.IsUIOpen(step.triggerUI))
        {
            obstacle = $"triggerUI = {step.triggerUI}";
            return false;
        }
        switch (step.type)
        {
            case StepType.Finger_None or StepType.Finger_InstructionRole or StepType.Finger_InstructionBubble:
                return Point(step);
            case StepType.InstructionRole or StepType.InstructionBubble:
                return Speak(step);
            case StepType.SystemOpen:
                if (GameTables.Instance.Row<SystemOpen>(step.systemId) is not { } system)
                {
                    // Skips the step: false leads to a retry, which then takes the row after it.
                    guide_step++;
                    obstacle = $"systemId = {step.systemId}";
                    return false;
                }
                GuideLocks.HoldsTaskDetails = true;
                hasOpenedRow |= TownUI.Instance?.ForceOpenRightBottom() == true;
                BeginStep(step).SetSystemOpen(system);
                return true;
            case StepType.WidgetsOff or StepType.WidgetsOn:
                if (!SwitchWidgets(step, step.type == StepType.WidgetsOn))
                {
                    obstacle = step.type == StepType.WidgetsOn ? "StepWidgetsOn中" : "StepWidgetsOff中";
                    return false;
                }
                PassBy();
                return true;
            case StepType.Spine:
                if (Find(step) is not { } host)
                {
                    return false;
                }
                for (var i = 0; i < step.effectId.Count; i++)
                {
                    // Starts above the 10002 that DepthOfGuide gives a lifted button; the second
                    // effect gets 10005.
                    FXSpineManager.Instance.PlaySpine(step.effectId[i], host, "", EffectDepth + i);
                }
                PassBy();
                return true;
            case StepType.SkillOpenInBattle:
                if (Find(step) is not { } skill)
                {
                    return false;
                }
                BeginStep(step).SetSkillOpen(skill, GuideUIView.PlaceOf(step));
                return true;
            case StepType.ImageShow:
                BeginStep(step).SetImageShowUI(step);
                return true;
            default:
                return true;
        }
    }

    private bool Point(GuideStep step)
    {
        if (Find(step) is not { } widget)
        {
            return false;
        }
        var view = BeginStep(step);
        view.SetFingerUI(widget, LockMode.IsLockScreen(step));
        if (step.type != StepType.Finger_None)
        {
            view.Say(step);
        }
        // These two modes don't wait for one button, so none is hooked. Otherwise the press is
        // awaited on lightWidgetId if that is found, else on the widget under the finger.
        if (step.successMode is not [StepSuccessMode.ClickAll or StepSuccessMode.AutomaticTime, ..])
        {
            GuideFocusWidget.Focus((FindWidget_FaultTip(step.lightWidgetId, false) ?? widget).SceneObject, LockMode.IsLockScreen(step));
        }
        // The five minutes start again with each step that points; steps that only speak don't
        // renew them.
        FaultTolerant();
        SetLockOfMintime(step);
        return true;
    }

    private bool Speak(GuideStep step)
    {
        // Without a widgetId the words stand alone; with one, they wait until it is found.
        var subject = step.widgetId > 0 ? Find(step) : null;
        if (step.widgetId > 0 && subject == null)
        {
            return false;
        }
        var view = BeginStep(step);
        if (subject != null)
        {
            view.SpeakOf(subject);
        }
        view.Say(step);
        SetLockOfMintime(step);
        return true;
    }

    private GuideUIView BeginStep(GuideStep step)
    {
        // The limit has to go as soon as the step begins, or it would stop the guide in the middle
        // of it.
        EndRetries();
        step_attempt_lock = false;
        guide_step++;
        UIManagerControl.Instance.OpenUI("GuideUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
        // Relies on OpenUI having set Instance by the time it returns.
        var view = GuideUIView.Instance!;
        TimerHeap.DelTimer(automaticTime_timer_id);
        view.LockScreen(LockMode.IsLockScreen(step), step.successMode.FirstOrDefault(), step.skipPosition);
        // AutomaticTime gets its timer even with a liveTime of 0, other modes only above 0. An
        // empty successMode gets none, so EndByTime can read its first entry.
        if (step.successMode is [var mode, ..] && (mode == StepSuccessMode.AutomaticTime || step.liveTime > 0))
        {
            automaticTime_timer_id = TimerHeap.AddRealTimer((uint)(step.liveTime * Second), () => EndByTime(step));
        }
        return view;
    }

    /// <summary>Who has something else in mind than an open step asks for isn't asked again.</summary>
    private void EndByTime(GuideStep step)
    {
        // A locked screen must be led on to the next step. An open step that went unanswered
        // stores the whole guide as complete.
        if (LockMode.IsLockScreen(step) || step.successMode[0] is StepSuccessMode.AutomaticTime or StepSuccessMode.ClickAll)
        {
            GuideUIView.Instance?.Show(false);
            EventDispatcher.Broadcast(EventNames.NextStep);
        }
        else
        {
            StopGuideOfFinish();
        }
    }

    /// <summary>A step that the player needn't answer.</summary>
    private void PassBy()
    {
        guide_step++;
        EventDispatcher.Broadcast(EventNames.NextStep);
    }

    private void SetLockOfMintime(GuideStep step)
    {
        if (step.minTime > 0)
        {
            mintime_lock = true;
            // Otherwise the timer of an earlier step could end this step's lock too soon.
            TimerHeap.DelTimer(mintime_lock_timer_id);
            mintime_lock_timer_id = TimerHeap.AddRealTimer((uint)(step.minTime * Second), () => mintime_lock = false);
        }
    }

    /// <summary>Whatever went wrong, no guide lasts for ever.</summary>
    private void FaultTolerant()
    {
        TimerHeap.DelTimer(fault_tolerant_timer_id);
        fault_tolerant_timer_id = TimerHeap.AddRealTimer(fault_tolerant_time, StopGuide);
    }

    private void EndRetries()
    {
        TimerHeap.DelTimer(dealStep_timer_id);
        TimerHeap.DelTimer(dealStepMax_timer_id);
    }

    private Transform? Find(GuideStep step)
    {
        // A widgetId of 0 or less counts as not found, so such a step is retried until the limit.
        var widget = FindWidget_FaultTip(step.widgetId, false);
        obstacle = widget == null ? $"找不到控件, widgetId = {step.widgetId}" : "";
        return widget;
    }

    /// <summary>In town it opens the row in which the button hides.</summary>
    private Transform? FindWidget_FaultTip(int widgetId, bool isOnlyIfShown)
    {
        if (widgetId <= 0 || GuideFindWidgetOnUI(widgetId, true) is not { } widget)
        {
            return null;
        }
        if (WidgetSystem.FindNameOfUIByWidget(widgetId) == "TownUI" && (!isOnlyIfShown || widget.SceneObject.ActiveSelf))
        {
            hasOpenedRow |= TownUI.Instance!.LendRightBottom(widget);
        }
        return widget;
    }

    /// <summary>What lies beside the task's description isn't covered by it.</summary>
    private static Transform? GuideFindWidgetOnUI(int widgetId, bool activeSelf)
    {
        var widget = WidgetSystem.FindWidgetOnUI(widgetId, activeSelf);
        if (widget != null)
        {
            // Looking up has this side effect only when the widget is found; of several in a row,
            // the last one found decides.
            GuideLocks.HoldsTaskDetails = WidgetSystem.FindNameOfUIByWidget(widgetId) != "TaskDescUI";
            if (GuideLocks.HoldsTaskDetails)
            {
                UIManagerControl.Instance.HideUI("TaskDescUI");
            }
        }
        return widget;
    }

    /// <returns>whether any of them is there</returns>
    private static bool SwitchWidgets(GuideStep step, bool isOn)
    {
        // The list is made before anything is switched, so each lookup runs once and sees the
        // state from before.
        var found = step.dynamicWidgets.Select(id => GuideFindWidgetOnUI(id, isOn)).OfType<Transform>().ToList();
        found.ForEach(widget => widget.SceneObject.SetActive(isOn));
        // One of three is enough, and the missing two aren't tried again. An empty list succeeds
        // too, or the step would be retried in vain.
        return found.Count > 0 || step.dynamicWidgets.Count == 0;
    }
}
