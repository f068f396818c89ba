using GameData;
using Package;

namespace Game;

/// <summary>
/// Leads new players by hand: something happens, a guide waits in the queue until its view is there, and its steps point at
/// one button after another. The server remembers how far they came.
/// </summary>
public sealed partial class GuideManager : BaseSubSystemManager, IViewGuide
{
    private const int SwitchedOff = 530059;

    private readonly TimerHeapCustom m_TimerHeapCustom = new();

    /// <summary>By priority; each event looks through them in this order.</summary>
    private List<Guide> SortedGuideList = [];

    /// <summary>A developer wants to see one, whatever stands against it.</summary>
    private bool m_isgm;

    private GuideManager()
    {
    }

    public static GuideManager Instance { get; } = new();

    /// <summary>The guide that runs; 0 for none.</summary>
    public int guide_group { get; private set; }

    /// <summary>Its last step that has begun.</summary>
    public int guide_step
    {
        get;
        private set
        {
            field = value;
            uidrag_lock = value != 0 && (FindStep(guide_group, value) is { } step ? step.listDragOn == 0 && LockMode.IsLockScreen(step) : uidrag_lock);
        }
    }

    private GuideStep? CurrentStep => FindStep(guide_group, guide_step);

    private static EntitySelf? Self => EntityWorld.Instance.EntSelf;

    private static int InstanceId => InstanceManager.CurrentInstanceData?.id ?? 0;

    public override void Init()
    {
        base.Init();
        UIManagerControl.Guide = this;
        SortedGuideList = [.. DataReader<Guide>.DataList.OrderByDescending(static guide => guide.priority).ThenBy(static guide => guide.id)];
    }

    /// <summary>What the player is being led to; 0 without one.</summary>
    public int GiftOfGuide => GameTables.Instance.Row<Guide>(guide_group) is { triggerType: TriggerType.GiftWaiting } guide
        ? guide.args.Find(LoginGiftManager.Instance.IsCanGetRewardByID)
        : 0;

    public override void Release()
    {
        ReleaseAllLocks();
        EndRest();
        m_listOfQueue.Clear();
        m_listOfComplete.Clear();
        m_finish_task_id = 0;
    }

    /// <summary>Shows a guide as soon as its view is there.</summary>
    public void TriggerPassOfGM(int id)
    {
        if (FindForDeveloper(id) is { } guide)
        {
            TriggerPass(guide);
        }
    }

    /// <summary>Shows a guide in place of the running one.</summary>
    public void TriggerPassOfGMNow(int id)
    {
        if (FindForDeveloper(id) != null)
        {
            StopAlone();
            (guide_group, guide_step) = (id, 0);
            BeginGuide();
        }
    }

    public void StopGM() => m_isgm = false;

    public void StopGuideOfGM()
    {
        m_listOfQueue.Clear();
        StopGuide();
    }

    public string PrintMessage()
    {
        var text = $"指引调试日志： group = {guide_group}, step = {guide_step}\n指引调试日志： lock = {guide_lock}"
            + string.Concat(m_listOfQueue.Select(static entry => $"指引调试日志：  [队列中]指引id = {entry.Group}\n"))
            + string.Concat(m_listOfComplete.Select(static done => $"指引调试日志： [已完成]指引id = {done.guideGroupId}\n"));
        Log.Warning(text);
        DebugIfNeed();
        return text;
    }

    protected override void AddListener()
    {
        Answer<GuideLoginPush>(OnGuideLoginPush);
        Answer<SaveGuideInfoRes>(static _ => { });
        Answer<SaveNotCompleteRes>(static _ => { });
        Listen(EventNames.NextStep, OnNextStep);
        Listen(EventNames.TriggerFocusWidget, OnTriggerFocusWidget);
        Listen(TalkUI.TalkUIClose, () => OnNextStepIfSuccess(StepSuccessMode.TalkUIOpen, 0));
        ListenToTriggers();
    }

    /// <summary>None of those that wait takes its place.</summary>
    private void StopAlone()
    {
        IsCheckQueueLock = true;
        StopGuide();
        IsCheckQueueLock = false;
    }

    private static GuideStep? FindStep(int group, int step) =>
        group == 0 ? null : DataReader<GuideStep>.DataList.Find(row => row.group == group && row.step == step);

    private Guide? FindForDeveloper(int id)
    {
        if (!SystemConfig.IsGuideSystemOn)
        {
            Toast.Show(SwitchedOff);
            return null;
        }
        var guide = GameTables.Instance.Row<Guide>(id);
        m_isgm |= guide != null;
        return guide;
    }
}
