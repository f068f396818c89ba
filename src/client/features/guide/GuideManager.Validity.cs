/*
 * Holds the tests that a guide must pass. The digits in the method names tell which limits are
 * combined: 1 level, 2 finished task, 3 number of times, 4 preceding guide, 5 and 6 the instance
 * and the guide whose completion rules it out. TriggerPass uses the tests for queueing;
 * IsGuideValidToExecute then looks at the limits again together with the occasion, and
 * IsGuideCanBegin at the views on the screen. A developer's m_isgm lifts the limits and the
 * occasion, but not the test of the views.
 */
using GameData;

namespace Game;

// Whether a guide may wait, and whether it may begin.
public partial class GuideManager
{
    /// <summary>
    /// Names of prefabs that may be open along with the town without counting as something that
    /// covers it.
    /// </summary>
    private static readonly string[] ViewsOfTown = ["TownUI", "CurrenciesUI", "ChatTipUI"];

    public bool IsGuideComplete(int group) => CompletedTimes(group) > 0;

    /// <summary>
    /// A guide without a record counts as completed 0 times.
    /// </summary>
    private int CompletedTimes(int group) => m_listOfComplete.Find(done => done.guideGroupId == group)?.completeTimes ?? 0;

    /// <summary>By the operator of its row: the same, more, less, not less, not more.</summary>
    private static bool IsOperatorOfArgsPass(Guide guide, int wanted, int actual) => guide.Operator switch
    {
        0 => actual == wanted,
        1 => actual > wanted,
        2 => actual < wanted,
        3 => actual >= wanted,
        4 => actual <= wanted,
        _ => false,
    };

    /// <summary>
    /// Both ends belong to the range: 10 and 20 let levels 10 to 20 pass. Fewer than two numbers
    /// mean no limit; with a range but no player entity the test fails.
    /// </summary>
    private static bool LimitPassOfLevel(Guide guide) => guide.levelRange is not [var from, var to, ..] || (Self is { } self && self.Lv >= from && self.Lv <= to);

    /// <summary>
    /// Passes until the task is finished, and below 1 there is no limit. The limits for instance
    /// and guide work the same way.
    /// </summary>
    private static bool LimitPassOfTask(Guide guide) => guide.finishTaskId < 1 || !MainTaskManager.Instance.IsFinishedTask(guide.finishTaskId);

    /// <summary>
    /// 0 means any number of times. With 3 a guide passes after two completions and fails after
    /// three; a negative number counts as 1.
    /// </summary>
    private bool LimitPassOfGuideTimes(Guide guide) => guide.guideTimes == 0 || CompletedTimes(guide.id) < Math.Max(guide.guideTimes, 1);

    /// <summary>
    /// One completed guide out of the list is enough.
    /// </summary>
    private bool LimitPassOfPreposeGuide(Guide guide) => guide.preguide.Count == 0 || guide.preguide.Exists(IsGuideComplete);

    private static bool LimitPassOfInstance(Guide guide) => guide.finishInstanceId <= 0 || !DungeonManager.Instance.IsFinish(guide.finishInstanceId);

    private bool LimitPassOfGuideFinished(Guide guide) => guide.finishGuideId < 1 || !IsGuideComplete(guide.finishGuideId);

    private bool IsGuideValid12356(Guide guide) => m_isgm
        || (LimitPassOfLevel(guide) && LimitPassOfTask(guide) && LimitPassOfGuideTimes(guide) && LimitPassOfInstance(guide) && LimitPassOfGuideFinished(guide));

    private bool IsGuideValid123456(Guide guide) => m_isgm || (IsGuideValid12356(guide) && LimitPassOfPreposeGuide(guide));

    /// <summary>
    /// Used in battle, where the finished task, instance and guide are not looked at.
    /// </summary>
    private bool IsGuideValid134(Guide guide) => m_isgm || (LimitPassOfLevel(guide) && LimitPassOfGuideTimes(guide) && LimitPassOfPreposeGuide(guide));

    /// <summary>
    /// Guides of a fight may be queued before their preceding guide is complete;
    /// IsGuideValidToExecute asks for it later.
    /// </summary>
    private bool IsGuideValidToQueue(Guide guide) => TriggerType.IsInstanceTriggerType(guide.id) ? IsGuideValid12356(guide) : IsGuideValid123456(guide);

    /// <summary>The button that a lesson in a fight is about.</summary>
    private static SkillButton? FindTaughtSkill(Guide guide) => !TriggerType.IsInstanceTriggerType(guide.id) ? null : DataReader<GuideStep>.DataList
        .Where(step => step.group == guide.id && step.widgetId > 0)
        .Select(static step => WidgetSystem.FindWidgetOnUI(step.widgetId, true)?.GetComponent<SkillButton>())
        .FirstOrDefault(static skill => skill != null);

    /// <summary>The player has used it already.</summary>
    private static bool IsKnown(SkillButton skill) => XInputManager.Instance?.HasUsed(skill.KeyIndex) == true;

    /// <summary>It lacks only the guide before it, and waits for that.</summary>
    private bool IsGuideValidOfSpecial12356(Guide guide) => guide.triggerType is TriggerType.Task or TriggerType.NoInstance_GuideFinished && IsGuideValid12356(guide);

    /// <summary>
    /// A group without a row fails, even for a developer.
    /// </summary>
    private bool IsGuideValidToExecute(int group) => GameTables.Instance.Row<Guide>(group) is { } guide
        && (Self is { IsInBattle: true } ? IsGuideValid134(guide) : IsGuideValid123456(guide))
        && (m_isgm || HasOccasion(guide));

    /// <summary>The player could do now what it leads to.</summary>
    private static bool HasOccasion(Guide guide) => guide.triggerType switch
    {
        TriggerType.BountyExistProduction => BountyManager.Instance.HasProductionPos(),
        TriggerType.GiftWaiting => guide.args.Exists(LoginGiftManager.Instance.IsCanGetRewardByID),
        _ => !DataReader<GuideStep>.DataList.Exists(step => step.group == guide.id && step.systemId == SystemID.Skill) || SkillUIManager.Instance.CheckRoleSkillsCanUpgrade(),
    };

    /// <summary>The step's view is there, and nothing lies over it.</summary>
    private bool IsGuideCanBegin(int group, int step) => FindStep(group, step) is { } row && (row.triggerUI < 1 || IsTriggerUIPass(row));

    /// <summary>
    /// For most views it is enough to be open. The town lies beneath others, so there no foreign
    /// view may be active on the normal or middle root, and the button must be fit to point at.
    /// </summary>
    private bool IsTriggerUIPass(GuideStep step) => WidgetSystem.IsUIOpen(step.triggerUI)
        && (WidgetSystem.FindNameOfUIById(step.triggerUI) != "TownUI"
            || (!HasView(UINodesManager.NormalUIRoot!, ViewsOfTown) && !HasView(UINodesManager.MiddleUIRoot!, ["GuideUI"]) && IsWidgetActiveInTownUIPass(step)));

    /// <summary>
    /// Looks at direct children only, and passes over those that are inactive or have no UIBase.
    /// </summary>
    private static bool HasView(Transform root, string[] except)
    {
        for (var i = 0; i < root.ChildCount; i++)
        {
            if (root.GetChild(i).SceneObject is { ActiveSelf: true } child && child.GetComponent<UIBase>() is { } view && !except.Contains(view.prefabName))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>
    /// Once the town exists, only a static widget that is found and switched off holds the step
    /// back.
    /// </summary>
    private bool IsWidgetActiveInTownUIPass(GuideStep step) => step.widgetId <= 0
        || (TownUI.Instance != null
            && (FindWidget_FaultTip(step.widgetId, true) is not { } widget || !WidgetSystem.IsStaticWidget(step.widgetId) || widget.SceneObject.ActiveSelf));
}
