namespace Game;

/// <summary>A component that listens to events from its creation until it is destroyed, also while it is inactive.</summary>
public class BaseEventListener : Behaviour
{
    protected bool IsAddListenersSuccess;

    protected override void Awake() => AddListenersWhenAwake();

    protected override void OnDestroy()
    {
        if (IsAddListenersSuccess)
        {
            IsAddListenersSuccess = false;
            RemoveListeners();
        }
    }

    protected virtual void AddListeners()
    {
    }

    protected virtual void RemoveListeners()
    {
    }

    protected void AddListenersWhenAwake()
    {
        if (!IsAddListenersSuccess)
        {
            AddListeners();
            IsAddListenersSuccess = true;
        }
    }
}
