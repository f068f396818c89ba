using GameData;
using Package;

namespace Game;

// Guides that wait for their turn, and how far the player came with each.
public partial class GuideManager
{
    private static readonly string[] Offers = ["HolidayUI", "PrivilegeUI", "FirstPayGiftUI"];

    private readonly List<GuideIdPriority> m_listOfQueue = [];
    private readonly List<GuideInfo> m_listOfComplete = [];

    /// <summary>After a defeat the player is left alone in town for so long, in milliseconds of his time.</summary>
    private const int DefeatRest = 60 * 1000;

    private bool IsCheckQueueLock;
    private uint restTimer;
    private bool is_guide_finish_flag;

    /// <summary>A guide goes on behind the step that was recorded last.</summary>
    private readonly record struct GuideIdPriority(int Group, int RecordStep, int Priority);

    /// <summary>Begins the first guide whose view is there.</summary>
    /// <param name="ui_opened">false: a view is about to open, or covers everything. Nothing begins then</param>
    /// <param name="isFromGodWeapon">the presentations of god weapons, which go first, are over</param>
    public void CheckQueue(bool ui_opened, bool isFromGodWeapon)
    {
        if (IsCheckQueueLock || !SystemConfig.IsGuideSystemOn
            || (!isFromGodWeapon && GodWeaponManager.Instance.TownPlayQueue.Count > 0 && GodWeaponManager.Instance.PlayGodWeaponEffect()))
        {
            return;
        }
        if (!ui_opened)
        {
            m_listOfQueue.ForEach(entry =>
            {
                if (IsGuideValidToExecute(entry.Group))
                {
                    HideFirst(entry.Group, entry.RecordStep + 1);
                }
            });
        }
        if (guide_lock || out_system_lock)
        {
            return;
        }
        if (ui_opened && TakeNext() is { } next)
        {
            (guide_group, guide_step) = (next.Group, next.RecordStep);
            BeginGuide();
        }
        else
        {
            UIQueueManager.Instance.CheckQueue(PopCondition.NoGuide);
        }
    }

    /// <summary>A window in front of everything asks for the player.</summary>
    /// <param name="own">doesn't count</param>
    public static bool IsBehindWindow(string? own = null) =>
        IsCoveredBy(UINodesManager.MiddleUIRoot, own) || IsCoveredBy(UINodesManager.TopUIRoot, own) || IsCoveredBy(UINodesManager.T2RootOfSpecial, own);

    /// <summary>Nobody who has just lost wants to hear what else there is to do.</summary>
    public void RestAfterDefeat()
    {
        EndRest();
        restTimer = TimerHeap.AddRealTimer(DefeatRest, () =>
        {
            restTimer = 0;
            CheckQueue(true, false);
        });
    }

    private void EndRest()
    {
        TimerHeap.DelTimer(restTimer);
        restTimer = 0;
    }

    /// <summary>What a window has covered comes again when the player can see it.</summary>
    public void StepBackIfCovered()
    {
        if (!step_attempt_lock && !LockMode.IsLockScreen(CurrentStep) && IsCovered())
        {
            StepBack();
        }
    }

    /// <summary>A window or a talk of a quest comes first, and the guide again behind it. A step that has the whole screen keeps it.</summary>
    public void StepBackFor(string view)
    {
        var isAboutIt = DataReader<GuideStep>.DataList.Exists(step => step.group == guide_group && step.widgetId > 0 && WidgetSystem.FindNameOfUIByWidget(step.widgetId) == view);
        if (!isAboutIt && !LockMode.IsLockScreen(CurrentStep))
        {
            StepBack();
        }
    }

    private void StepBack()
    {
        if (GameTables.Instance.Row<Guide>(guide_group) is not { } guide)
        {
            return;
        }
        var (isFinished, next) = (is_guide_finish_flag, step_attempt_lock ? guide_step + 1 : guide_step);
        StopAlone();
        if (!isFinished)
        {
            AddToQueue(guide, next - 1);
        }
    }

    /// <summary>None while something else wants an answer: the guide keeps its place until it has gone.</summary>
    private GuideIdPriority? TakeNext()
    {
        if (m_listOfQueue.Count == 0 || (restTimer > 0 && Self is { IsInBattle: false }) || UIQueueManager.Instance.IsBusy || IsCovered()
            || TownUI.Instance is { IsSettling: true } || UIManagerControl.Instance.IsOpen("UpgradeUI") || Array.Exists(Offers, UIManagerControl.Instance.IsOpen))
        {
            return null;
        }
        IsCheckQueueLock = true; // looking for its button can open a part of the town
        var index = m_listOfQueue.FindIndex(entry => IsGuideValidToExecute(entry.Group) && IsGuideCanBegin(entry.Group, entry.RecordStep + 1));
        IsCheckQueueLock = false;
        if (index < 0)
        {
            return null;
        }
        var next = m_listOfQueue[index];
        m_listOfQueue.RemoveAt(index);
        return next;
    }

    /// <summary>A window asks for the player, other than the one that the step is about, or a card of the town does. News that pass by don't.</summary>
    private bool IsCovered()
    {
        var own = CurrentStep is { triggerUI: > 0 } step ? WidgetSystem.FindNameOfUIById(step.triggerUI) : null;
        return TownUI.Instance is { IsProposing: true } || IsBehindWindow(own);
    }

    private static bool IsCoveredBy(Transform? root, string? own)
    {
        for (var i = 0; i < root?.ChildCount; i++)
        {
            if (root.GetChild(i).SceneObject is { ActiveSelf: true } child && child.GetComponent<UIBase>() is { } view
                && view.prefabName != own && (view.isMask || view.uiType == UIType.FullScreen))
            {
                return true;
            }
        }
        return false;
    }

    private bool IsInQueue(Guide guide) => m_listOfQueue.Exists(entry => entry.Group == guide.id);

    /// <summary>Behind those of the same priority.</summary>
    private void AddToQueue(Guide guide, int step)
    {
        if (!IsInQueue(guide))
        {
            var place = m_listOfQueue.FindIndex(entry => entry.Priority < guide.priority);
            m_listOfQueue.Insert(place < 0 ? m_listOfQueue.Count : place, new GuideIdPriority(guide.id, step, guide.priority));
        }
    }

    private void BeginGuide()
    {
        MainTaskManager.Instance.AutoTaskId = 0;
        guide_lock = true;
        is_guide_finish_flag = false;
        if (GameTables.Instance.Row<Guide>(guide_group) is { stopAutoRun: 1 } && Self?.CheckCancelNavToNPC() == true)
        {
            MainTaskManager.Instance.StopToNPC(true);
        }
        FaultTolerant();
        JustDoDealStep();
    }

    /// <summary>What the guide hides at its beginning is hidden as soon as it waits.</summary>
    private static void HideFirst(int group, int step)
    {
        if (FindStep(group, step) is { type: StepType.WidgetsOff } row)
        {
            SwitchWidgets(row, false);
        }
    }

    /// <summary>The fight is over: what was to be said in it needn't be any more.</summary>
    private void ClearInstanceTriggerType()
    {
        if (Self is { IsInBattle: false })
        {
            m_listOfQueue.RemoveAll(static entry => TriggerType.IsInstanceTriggerType(entry.Group));
        }
    }

    private void SetGuideStatOfStepSuccess(int step)
    {
        if (GameTables.Instance.Row<Guide>(guide_group) is not { } guide || is_guide_finish_flag || FindStep(guide_group, step) is not { } row)
        {
            return;
        }
        if (row.step_finish == 1)
        {
            StoreGuideComplete();
        }
        else if (row.step_record == 1)
        {
            SendSaveNotComplete(guide, step);
        }
    }

    private void StoreGuideComplete()
    {
        if (guide_group < 1 || is_guide_finish_flag)
        {
            return;
        }
        is_guide_finish_flag = true;
        StoreGuideComplete(guide_group);
    }

    private void StoreGuideComplete(int group)
    {
        VitalSend(new SaveGuideInfoReq { guideGroupId = group });
        if (m_listOfComplete.Find(done => done.guideGroupId == group) is not { } info)
        {
            info = new GuideInfo { guideGroupId = group };
            m_listOfComplete.Add(info);
        }
        info.completeTimes++;
    }

    /// <summary>Guides of fights begin anew with their fight.</summary>
    private static void SendSaveNotComplete(Guide guide, int step)
    {
        if (guide.triggerType is TriggerType.Level or TriggerType.Task or TriggerType.NoInstance_GuideFinished)
        {
            VitalSend(new SaveNotCompleteReq { guideGroupId = guide.id, guideStep = step });
        }
    }

    private void OnGuideLoginPush(GuideLoginPush down)
    {
        m_listOfComplete.Clear();
        m_listOfComplete.AddRange(down.guideInfos);
        foreach (var begun in down.notCompleteGuideGroupInfos)
        {
            if (GameTables.Instance.Row<Guide>(begun.guideGroupId) is { } guide)
            {
                AddToQueue(guide, begun.completeTimes);
            }
        }
    }
}
