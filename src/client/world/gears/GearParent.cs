using GameData;

namespace Game;

/// <summary>A part of a scene that instances move: gates that open, bridges that rise. Each hears of its own number.</summary>
public partial class GearParent : Behaviour
{
    // Each with the number of the gears that are meant.

    public const string Active = "Active";
    public const string Deactive = "Deactive";
    public const string StateUp = "StateUp";
    public const string StateDown = "StateDown";

    /// <summary>Tells gears what to do, each in its time.</summary>
    public static void TriggerGearEvent(int eventID)
    {
        if (DataReader<JiGuanShiJianBiao>.Get(eventID) is not { } row)
        {
            return;
        }
        row.active.ForEach(pair => Schedule(Active, pair.key, pair.value));
        row.deactive.ForEach(pair => Schedule(Deactive, pair.key, pair.value));
        row.stateUp.ForEach(pair => Schedule(StateUp, pair.key, pair.value));
        row.stateDown.ForEach(pair => Schedule(StateDown, pair.key, pair.value));
    }

    /// <param name="delay">milliseconds</param>
    private static void Schedule(string order, int gear, int delay) => TimerHeap.AddTimer((uint)delay, 0, () => EventDispatcher.Broadcast(order, gear));
}
