namespace Game;

/// <summary>Takes the event at the end of a panel's clip.</summary>
public class UIAnimatorEventReceiver : Behaviour
{
    public Action CallBackOfEnd;

    public void EventEnd() => CallBackOfEnd?.Invoke();
}
