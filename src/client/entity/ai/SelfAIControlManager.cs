using System.Globalization;
using GameData;

namespace Game;

public static class SelfAIControlManagerEvent
{
    /// <summary>The fight's view counts down until it switches the automatic fight on by itself: this ends the count, the other begins it.</summary>
    public const string StopAutoSetUIAuto = "SelfAIControlManagerEvent.StopAutoSetUIAuto";
    public const string StartAutoSetUIAuto = "SelfAIControlManagerEvent.StartAutoSetUIAuto";
}

/// <summary>
/// Lets the role fight by itself. The player's hand goes first: while he drags the stick or holds a button, the role waits,
/// and goes on a moment after he let go.
/// </summary>
public class SelfAIControlManager : BaseSubSystemManager
{
    private bool isUIAuto;
    private int manualCount;
    private int beginDragTimes, finishDragTimes, buttonDownTimes, buttonUpTimes;
    private uint recoverAITimerID;

    /// <summary>Milliseconds.</summary>
    private uint recoverAITime = 500;

    public static SelfAIControlManager Instance { get; } = new();

    /// <summary>The button for it is on.</summary>
    public bool IsUIAuto
    {
        get => isUIAuto;
        set
        {
            Log.Info($"=====IsUIAuto: {value} {manualCount}");
            isUIAuto = value;
            TimerHeap.DelTimer(recoverAITimerID);
            if (manualCount != 0)
            {
                return;
            }
            EventDispatcher.Broadcast(value ? AIManagerEvent.SelfAIActive : AIManagerEvent.SelfAIDeactive);
            if (!value)
            {
                EventDispatcher.Broadcast(SelfAIControlManagerEvent.StartAutoSetUIAuto);
            }
        }
    }

    /// <summary>How many things the player does right now.</summary>
    public int ManualCount
    {
        get => manualCount;
        set
        {
            if (manualCount == 0 && value > 0)
            {
                StopBattleAI();
            }
            manualCount = value;
            if (value != 0)
            {
                EventDispatcher.Broadcast(SelfAIControlManagerEvent.StopAutoSetUIAuto);
                return;
            }
            RecoverBattleAI();
            if (!isUIAuto)
            {
                EventDispatcher.Broadcast(SelfAIControlManagerEvent.StartAutoSetUIAuto);
            }
        }
    }

    public override void Init()
    {
        base.Init();
        if (DataReader<GlobalParams>.Get("recoverAITime") is { } row)
        {
            recoverAITime = (uint)float.Parse(row.value, CultureInfo.InvariantCulture);
        }
    }

    public override void Release()
    {
        IsUIAuto = false;
        TimerHeap.DelTimer(recoverAITimerID);
    }

    /// <summary>What the player's hand has done, for those who look for a role that never fights by itself again.</summary>
    public string Hands => $"beginDragTimes: {beginDragTimes} finishDragTimes: {finishDragTimes} buttonDownTimes: {buttonDownTimes} buttonUpTimes: {buttonUpTimes}";

    public void OnBeginDrag()
    {
        beginDragTimes++;
        ManualCount++;
    }

    public void OnFinishDrag()
    {
        finishDragTimes++;
        ManualCount--;
    }

    public void OnButtonDown()
    {
        buttonDownTimes++;
        ManualCount++;
    }

    public void OnButtonUp()
    {
        buttonUpTimes++;
        ManualCount--;
    }

    protected override void AddListener()
    {
    }

    private void StopBattleAI()
    {
        TimerHeap.DelTimer(recoverAITimerID);
        EventDispatcher.Broadcast(SelfAIControlManagerEvent.StopAutoSetUIAuto);
        EventDispatcher.Broadcast(AIManagerEvent.SelfAIDeactive);
    }

    private void RecoverBattleAI() => recoverAITimerID = TimerHeap.AddTimer(recoverAITime, 0, () =>
    {
        if (isUIAuto)
        {
            EventDispatcher.Broadcast(AIManagerEvent.SelfAIActive);
        }
    });
}
