/*
 * Turns events of the game into guides that wait in the queue. The listeners set up in
 * ListenToTriggers pass a trigger type and a test of the row's arguments to Trigger, which goes
 * through SortedGuideList and hands the matches to TriggerPass, at once or after a delay.
 * TriggerPass checks the limits of the row, queues the guide and asks CheckQueue whether something
 * can begin. Events that only count within an instance go through TriggerHere first. Finished
 * tasks are remembered, so that repeatable task guides can come again at login or after an
 * instance.
 */
using GameData;

namespace Game;

// What happens in the game and begins a guide.
public partial class GuideManager
{
    /// <summary>
    /// The tables give delays in seconds, the timer takes milliseconds.
    /// </summary>
    private const int Second = 1000;

    private int m_finish_task_id;

    /// <summary>
    /// Below 1 nothing is known yet, so the front task is asked for and kept. If that is below 1
    /// too, the next read asks again.
    /// </summary>
    private int FinishTaskId => m_finish_task_id < 1 ? m_finish_task_id = MainTaskManager.GetFrontTaskId() : m_finish_task_id;

    /// <summary>What a guide without an event of its own waits for has happened.</summary>
    public void TriggerPassOfLogic(int id)
    {
        if (GameTables.Instance.Row<Guide>(id) is { } guide)
        {
            TriggerPass(guide);
        }
    }

    private void ListenToTriggers()
    {
        Listen<int>(EventNames.LevelUp, OnLevel);
        // This event carries no level. It is broadcast after a view has opened, so level guides
        // get another try without a new level.
        Listen(EventNames.LevelNow, () =>
        {
            if (Self is { } self)
            {
                OnLevel(self.Lv);
            }
        });
        Listen<int>(EventNames.TaskFinish, OnTaskFinish);
        Listen<int>(SceneManagerEvent.LoadSceneEnd, _ =>
        {
            // Clearing comes before the search, so it cannot touch what EnterInstance is about to
            // queue.
            ClearInstanceTriggerType();
            HoldFight(CurrentStep);
            TriggerHere(TriggerType.EnterInstance, static guide => guide.args.Contains(InstanceId));
        });
        // Compares with "not less", so a second that is skipped does no harm: arguments 7 and 20
        // match in instance 7 at second 20, and also at 21.
        Listen<int>(EventNames.InstanceOfTime, seconds => TriggerHere(TriggerType.InstanceOfTime, guide => guide.args is [var id, var from, ..] && id == InstanceId && seconds >= from));
        // The arguments are instance, monster, skill and delay. The pattern demands all four, so
        // that Trigger can read the delay at place 3.
        Listen<int, int>(EventNames.MonsterCastSkill, (monster, skill) => TriggerHere(
            TriggerType.InstanceOfSkill, guide => guide.args is [var id, var who, var what, _, ..] && (id, who, what) == (InstanceId, monster, skill), 3));
        Listen<int>(EventNames.MonsterDie, monster => TriggerHere(TriggerType.InstanceOfDie, guide => IsAbout(guide, monster), 2));
        Listen<int>(EventNames.MonsterBorn, monster => TriggerHere(TriggerType.InstanceOfBorn, guide => IsAbout(guide, monster), 2));
        Listen(EventNames.BossEnterTired, () => TriggerHere(TriggerType.InstanceOfBossTired, static guide => guide.args is [var id, _, ..] && id == InstanceId, 1));
        Listen(EventNames.InstanceOfActPoint, () => TriggerHere(
            TriggerType.InstanceOfPetCDOK, static guide => guide.args is [var id, var pet, ..] && id == InstanceId && PetManager.Instance.InBattleContainsPet(pet)));
        Listen(EventNames.InstanceWin, () => TriggerHere(TriggerType.InstanceWin, static guide => guide.args.Contains(InstanceId)));
        Listen(EventNames.InstanceExit, OnInstanceExit);
        Listen<int>(EventNames.RuneInlayFull, pet => Trigger(TriggerType.RuneInlayFull, guide => guide.args.Contains(pet)));
        Listen<int>(EventNames.PetUpStarOn, pet => Trigger(TriggerType.PetUpStarOn, guide => guide.args.Contains(pet)));
        Listen<int>(EventNames.PetActivateOn, pet => Trigger(TriggerType.PetActivateOn, guide => guide.args.Contains(pet)));
        Listen<int>(EventNames.EquipCombineOn, piece => Trigger(TriggerType.EquipCombineOn, guide => guide.args.Contains(piece)));
        Listen(EventNames.BountyExistProduction, () => Trigger(TriggerType.BountyExistProduction, static _ => true));
        // A row matches when one of the gifts in its arguments can be taken now.
        Listen(Game.EventNames.LoginGiftProgressTip, () => Trigger(TriggerType.GiftWaiting, HasOccasion));
        Listen(EventNames.OnEndNav, () =>
        {
            if (Self is { IsInBattle: false })
            {
                Trigger(TriggerType.EndNav, static _ => true);
            }
        });
        Listen(CityManagerEvent.ReTriggerTaskOfLogin, () => ReTriggerGuideOfTask(FinishTaskId));
    }

    /// <summary>
    /// The third element must exist although it is not compared: it is the delay that Trigger reads
    /// at place 2.
    /// </summary>
    private static bool IsAbout(Guide guide, int monster) => guide.args is [var id, var who, _, ..] && (id, who) == (InstanceId, monster);

    /// <summary>
    /// With operator 3 and a first argument of 10, level 12 passes; with operator 0 only level 10
    /// does.
    /// </summary>
    private void OnLevel(int level) => Trigger(TriggerType.Level, guide => guide.args is [var wanted, ..] && IsOperatorOfArgsPass(guide, wanted, level));

    private void OnTaskFinish(int task)
    {
        if (task < 1)
        {
            return;
        }
        m_finish_task_id = task;
        // The running step hears of the task before new guides are sought for it.
        OnNextStepIfSuccess(StepSuccessMode.TaskFinish, task);
        Trigger(TriggerType.Task, guide => guide.args.Contains(task));
    }

    private void OnInstanceExit()
    {
        if (Self is { IsInBattle: false })
        {
            return;
        }
        ReTriggerGuideOfTask(FinishTaskId);
        TriggerHere(TriggerType.InstanceExit, static guide => guide.args.Contains(InstanceId));
    }

    /// <summary>Guides that may come several times come again with the task that began them.</summary>
    private void ReTriggerGuideOfTask(int task)
    {
        if (!SystemConfig.IsGuideSystemOn)
        {
            return;
        }
        // Goes over a copy, so that the list may change while TriggerPass runs.
        foreach (var done in m_listOfComplete.ToArray())
        {
            if (GameTables.Instance.Row<Guide>(done.guideGroupId) is not { } guide)
            {
                Log.Error("指引: m_listOfComplete指引找不到, groupId = " + done.guideGroupId);
            }
            else if (guide is { off: 0, triggerType: TriggerType.Task } && (task < 1 || guide.args is [var first, ..] && first == task))
            {
                // Only the first argument counts here, while OnTaskFinish accepts the task at any
                // place. A task below 1 lets through all completed task guides that are not off.
                TriggerPass(guide);
            }
        }
    }

    /// <summary>Only within an instance.</summary>
    /// <param name="delayAt">the place among the arguments of the seconds to wait; -1 for none</param>
    private void TriggerHere(int type, Predicate<Guide> isMeant, int delayAt = -1)
    {
        // Outside an instance InstanceId is 0, which a 0 among the arguments would match.
        if (InstanceManager.CurrentInstanceData != null)
        {
            Trigger(type, isMeant, delayAt);
        }
    }

    private void Trigger(int type, Predicate<Guide> isMeant, int delayAt = -1)
    {
        if (!SystemConfig.IsGuideSystemOn)
        {
            return;
        }
        foreach (var guide in SortedGuideList)
        {
            // The type is compared before the test runs, so a test only meets arguments laid out
            // for its own type.
            if (guide.off != 0 || guide.triggerType != type || !isMeant(guide))
            {
                continue;
            }
            if (delayAt < 0 || guide.args[delayAt] < 1)
            {
                TriggerPass(guide);
            }
            else if (IsGuideValid123456(guide))
            {
                // A delay of 2 becomes 2000 milliseconds. TriggerPass checks the limits again when
                // the time is up, as they may have changed by then.
                m_TimerHeapCustom.AddTimer(guide.args[delayAt] * Second, () => TriggerPass(guide));
            }
        }
    }

    private void TriggerPass(Guide guide)
    {
        if (!SystemConfig.IsGuideSystemOn || guide.id == guide_group)
        {
            return;
        }
        if (!m_isgm && FindTaughtSkill(guide) is { } skill)
        {
            // A lesson about a button that was used before is stored as complete instead of shown.
            // For a locked button nothing is stored, so a later event can still bring the lesson.
            if (IsKnown(skill) && !IsGuideComplete(guide.id))
            {
                StoreGuideComplete(guide.id);
            }
            if (IsKnown(skill) || skill.IsLocked)
            {
                return;
            }
        }
        var isValid = IsGuideValidToQueue(guide);
        // A task guide that lacks only its preceding guide is queued as well, but then isValid is
        // false and CheckQueue is not called: it just waits.
        if ((isValid && !IsInQueue(guide)) || (!isValid && IsGuideValidOfSpecial12356(guide)))
        {
            HideFirst(guide.id, 1);
            SendSaveNotComplete(guide, 0);
            AddToQueue(guide, 0);
        }
        if (isValid)
        {
            CheckQueue(true, false);
        }
    }
}
