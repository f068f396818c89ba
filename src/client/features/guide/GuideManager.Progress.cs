using GameData;

namespace Game;

// What ends a step, and what ends a guide.
public partial class GuideManager
{
    private const float SlowTime = 0.1f;
    private const float interval_time_scale = 0.2f;
    private const int SpeedUpInterval = 50; // milliseconds

    private uint time_scale_to_1_timer_id, checkCurrent_timer_id;
    private bool isSlow;

    /// <summary>The running guide counts as done.</summary>
    public void StopGuideOfFinish()
    {
        StoreGuideComplete();
        StopGuide();
    }

    /// <summary>Ends the running guide if it belongs to the fight that the player leaves.</summary>
    public void StopGuideIfInstance()
    {
        if (guide_group > 0 && TriggerType.IsInstanceTriggerType(guide_group))
        {
            StopGuide();
        }
    }

    /// <summary>
    /// A view closes. If the open step was about it, the guide ends; but the press that closed the view may have been
    /// the one that the step waited for, which shows only after it.
    /// </summary>
    public void CheckCurrentGuide()
    {
        if (guide_lock)
        {
            TimerHeap.DelTimer(checkCurrent_timer_id);
            checkCurrent_timer_id = TimerHeap.AddTimer(0, 0, EndWithItsView);
        }
    }

    /// <summary>The next one may begin at once.</summary>
    public void StopGuide()
    {
        var ended = guide_group;
        if (ended > 0)
        {
            TriggerHere(TriggerType.Instance_GuideFinished, guide => guide.args.Contains(ended));
            Trigger(TriggerType.NoInstance_GuideFinished, guide => guide.args.Contains(ended));
        }
        if (GuideUIView.Instance is { SceneObject.ActiveSelf: true } view)
        {
            view.Show(false);
        }
        GuideFocusWidget.Release();
        EndRetries();
        Array.ForEach([fault_tolerant_timer_id, mintime_lock_timer_id, automaticTime_timer_id], TimerHeap.DelTimer);
        HoldFight(null);
        ShowWhatWasHidden();
        if (hasOpenedRow)
        {
            hasOpenedRow = false;
            TownUI.Instance?.GiveBackRightBottom();
        }
        guide_group = guide_step = 0;
        obstacle = "";
        mintime_lock = finger_move_lock = uidrag_lock = step_attempt_lock = GuideLocks.HoldsTaskDetails = false;
        EventDispatcher.Broadcast(EventNames.BroadOfEndGuide);
        guide_lock = false;
    }

    /// <summary>Who leaves early gets the buttons that a later step would have shown again.</summary>
    private void ShowWhatWasHidden()
    {
        foreach (var step in DataReader<GuideStep>.DataList)
        {
            if (step.group == guide_group && step.step > guide_step && step.type == StepType.WidgetsOn)
            {
                SwitchWidgets(step, true);
            }
        }
    }

    /// <summary>What the words at the beginning were about is shown when their view is there again.</summary>
    private void EndWithItsView()
    {
        if (step_attempt_lock || CurrentStep is not { triggerUI: > 0 } step || LockMode.IsLockScreen(step) || WidgetSystem.IsUIOpen(step.triggerUI))
        {
            return;
        }
        if (step is { step: 1, type: StepType.InstructionRole or StepType.InstructionBubble } && GameTables.Instance.Row<Guide>(guide_group) is { } guide)
        {
            StopGuide();
            AddToQueue(guide, step.step);
        }
        else
        {
            StopGuideOfFinish();
        }
    }

    /// <summary>The player has pressed what the step points at.</summary>
    private void OnTriggerFocusWidget()
    {
        switch (CurrentStep?.successMode)
        {
            case [StepSuccessMode.TriggerButton or StepSuccessMode.ClickAll, ..]:
                EventDispatcher.Broadcast(EventNames.NextStep);
                break;
            case [StepSuccessMode.TalkUIOpen, ..]:
                GuideUIView.Instance?.JustLockScreen();
                break;
        }
    }

    /// <param name="mode">what has happened, of <see cref="StepSuccessMode"/></param>
    /// <param name="task">that is finished</param>
    private void OnNextStepIfSuccess(int mode, int task)
    {
        if (CurrentStep?.successMode is not [var wanted, .. var arguments] || wanted != mode)
        {
            return;
        }
        if (mode == StepSuccessMode.TaskFinish && arguments is [])
        {
            Log.Error($"指引错误[StepSuccessMode.TaskFinish], successMode size = 1, group = {guide_group}, step = {guide_step}");
            return;
        }
        if (mode != StepSuccessMode.TaskFinish || arguments[0] == task)
        {
            GuideUIView.Instance?.Show(false);
            OnNextStep();
        }
    }

    private void OnNextStep()
    {
        TimerHeap.DelTimer(automaticTime_timer_id);
        GuideFocusWidget.Release();
        SetGuideStatOfStepSuccess(guide_step);
        GuideUIView.IsTriggerNextStep = false;
        if (guide_group != 0)
        {
            EventDispatcher.Broadcast(EventNames.StepBegin);
            GuideLocks.HoldsTaskDetails = false;
            JustDoDealStep();
        }
    }

    /// <summary>As long as a step has the screen in a fight, the fight stands still, or goes slowly.</summary>
    private void HoldFight(GuideStep? step)
    {
        var isFighting = Self is { IsInBattle: true };
        var isHeld = isFighting && LockMode.IsLockScreen(step);
        if (isHeld != instance_time_lock)
        {
            Utils.SetInstanceLock(isHeld);
            instance_time_lock = isHeld;
        }
        var wasSlow = isSlow;
        isSlow = isFighting && LockMode.IsSlow(step);
        if (wasSlow && !isSlow)
        {
            SetTimeScaleTo1Linear();
        }
        SlowDownIfNeeded();
    }

    private void SlowDownIfNeeded()
    {
        if (isSlow && !finger_move_lock && Self is { IsInBattle: true })
        {
            TimerHeap.DelTimer(time_scale_to_1_timer_id);
            FrameClock.TimeScale = SlowTime;
        }
    }

    private void SetTimeScaleTo1Linear()
    {
        TimerHeap.DelTimer(time_scale_to_1_timer_id);
        time_scale_to_1_timer_id = TimerHeap.AddTimer(0, SpeedUpInterval, () =>
        {
            FrameClock.TimeScale = MathF.Min(1, FrameClock.TimeScale + interval_time_scale);
            if (FrameClock.TimeScale >= 1)
            {
                TimerHeap.DelTimer(time_scale_to_1_timer_id);
            }
        });
    }

    /// <param name="audioId">0: as it is, -1: silence</param>
    private static void DealAudio(int audioId)
    {
        var sounds = SoundManager.Instance;
        if (audioId == -1 && sounds.NPCIsGuideAudio)
        {
            SoundManager.SetBGMFade(true);
            sounds.NPCIsGuideAudio = false;
            sounds.StopNPCAudio();
        }
        else if (audioId > 0)
        {
            SoundManager.SetBGMFade(false);
            sounds.NPCIsGuideAudio = true;
            sounds.PlayNpcAudio(audioId);
        }
    }
}
