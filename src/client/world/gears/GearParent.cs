/*
 * Carries timed orders from a table row to the gears of a scene. TriggerGearEvent sets a timer for
 * each pair in the row; when it fires, the order is broadcast with a gear number, which each
 * listening gear compares with its own ID. Subclasses react through OnStateChanged and must call
 * the base Awake and OnDestroy when overriding them, or they miss the orders or stay registered.
 */
using GameData;

namespace Game;

/// <summary>A part of a scene that instances move: gates that open, bridges that rise. Each hears of its own number.</summary>
public partial class GearParent : Behaviour
{
    public int ID;

    public bool IsActive { get; private set; }

    public bool IsUp { get; private set; }

    /// <summary>Tells gears what to do, each in its time.</summary>
    public static void TriggerGearEvent(int eventID)
    {
        if (DataReader<JiGuanShiJianBiao>.Get(eventID) is not { } row)
        {
            return;
        }
        // In each pair the key is the gear number and the value the delay: 7 and 1500 in stateUp
        // raise the gears with ID 7 after 1.5 seconds.
        row.active.ForEach(pair => Schedule(GearEvent.Active, pair.key, pair.value));
        row.deactive.ForEach(pair => Schedule(GearEvent.Deactive, pair.key, pair.value));
        row.stateUp.ForEach(pair => Schedule(GearEvent.StateUp, pair.key, pair.value));
        row.stateDown.ForEach(pair => Schedule(GearEvent.StateDown, pair.key, pair.value));
    }

    protected override void Awake()
    {
        EventDispatcher.AddListener<int>(GearEvent.Active, OnActive);
        EventDispatcher.AddListener<int>(GearEvent.Deactive, OnDeactive);
        EventDispatcher.AddListener<int>(GearEvent.StateUp, OnStateUp);
        EventDispatcher.AddListener<int>(GearEvent.StateDown, OnStateDown);
    }

    protected override void OnDestroy()
    {
        EventDispatcher.RemoveListener<int>(GearEvent.Active, OnActive);
        EventDispatcher.RemoveListener<int>(GearEvent.Deactive, OnDeactive);
        EventDispatcher.RemoveListener<int>(GearEvent.StateUp, OnStateUp);
        EventDispatcher.RemoveListener<int>(GearEvent.StateDown, OnStateDown);
    }

    protected virtual void OnStateChanged()
    {
    }

    /// <summary>
    /// Another gear's number leaves the flag as it was; OnStateChanged is not called for it.
    /// </summary>
    private void OnActive(int id) => IsActive |= id == ID;

    private void OnDeactive(int id) => IsActive &= id != ID;

    private void OnStateUp(int id) => SetState(id, true);

    private void OnStateDown(int id) => SetState(id, false);

    private void SetState(int id, bool isUp)
    {
        if (id == ID)
        {
            // Set before the call because overrides read IsUp; a repeated order calls them again.
            IsUp = isUp;
            OnStateChanged();
        }
    }

    /// <param name="delay">milliseconds</param>
    private static void Schedule(string order, int gear, int delay) => TimerHeap.AddTimer((uint)delay, 0, () => EventDispatcher.Broadcast(order, gear));
}
