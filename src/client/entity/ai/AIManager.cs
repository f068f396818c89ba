using AIMind;
using AIRuntime;

namespace EntitySubSystem;

/// <summary>A mind: its behaviour tree decides every few moments, and this asks and does what the tree wants.</summary>
public abstract partial class AIManager : SubSystem, IAIManager, IAIProc
{
    private Command? aiRoot;
    private uint timerID;
    private bool isThinking;

    /// <summary>How long it lets things run before it decides anew: so many thoughts, then so many seconds.</summary>
    protected int moveSkipThinkCount;
    protected float moveSkipTime;

    public string AIType { get; set; } = "";

    public int ThinkInterval { get; set; }

    protected bool IsActive { get; private set; }

    protected bool IsFirstActive { get; private set; } = true;

    /// <summary>Milliseconds before its first thought.</summary>
    protected virtual int ThinkDelay => 0;

    /// <summary>Thinks also while all others are held.</summary>
    protected virtual bool IsFree => false;

    public override void OnDestroy()
    {
        Deactive();
        base.OnDestroy();
    }

    public virtual void Active()
    {
        if (IsActive)
        {
            return;
        }
        GetAIDataByType();
        aiRoot = AIType.Length > 0 ? BTLoader.GetBehaviorTree(AIType) : null;
        if (aiRoot == null)
        {
            return;
        }
        IsActive = true;
        isThinking = IsFree || InstanceManager.IsAIThinking;
        owner.GetConditionManager()?.RegistThinkCondition([.. FindNodes<CheckConditionNode>().Select(node => node.ConditionID)]);
        timerID = TimerHeap.AddTimer((uint)ThinkDelay, ThinkInterval, Think);
        IsFirstActive = false;
    }

    public virtual void Deactive()
    {
        if (!IsActive)
        {
            return;
        }
        IsActive = false;
        (moveSkipThinkCount, moveSkipTime) = (0, 0);
        TimerHeap.DelTimer(timerID);
        owner.Actor?.StopAIMove();
    }

    public void TryThink() => Think();

    public void ResetAIManager() => IsFirstActive = true;

    public bool IsAIActive() => IsActive;

    protected override void AddListeners()
    {
        Listen(AIManagerEvent.PauseAI, PauseThink);
        Listen(AIManagerEvent.ResumeAI, () => isThinking = true);
    }

    /// <summary>Finds the tree and the interval of its kind.</summary>
    protected abstract void GetAIDataByType();

    protected bool ContainAINode<T>() where T : Command => FindNodes<T>().Any();

    /// <summary>A thought can wake it again: what it does may be what it waits for.</summary>
    private void Think()
    {
        if (IsActive && isThinking)
        {
            aiRoot!.Proc(this);
        }
    }

    private void PauseThink()
    {
        if (IsActive && isThinking)
        {
            owner.Actor?.StopAIMove();
        }
        isThinking = false;
    }

    private IEnumerable<T> FindNodes<T>() where T : Command => aiRoot == null ? [] : FindNodes(aiRoot).OfType<T>();

    private static IEnumerable<Command> FindNodes(Command node) => node.Children.SelectMany(FindNodes).Prepend(node);
}
