namespace Game;

/// <summary>The game's button: it asks the input lock, clicks audibly and hands its own object to the view.</summary>
public class ButtonCustom : Button
{
    public delegate void VoidDelegateObj(SceneObject go);

    public delegate void VoidDelegateEventData(PointerEvent eventData);

    /// <summary>Views assign it; it runs whether the button is interactable or not.</summary>
    public VoidDelegateObj onClickCustom;

    public VoidDelegateEventData onClickEventData;

    public SelectionState currentSeletionState;

    /// <summary>What the view wants to find again in its handler: an item, an id, a row.</summary>
    public object CustomerData { get; set; }

    /// <summary>Only the look: the button still reacts.</summary>
    public void SetDisableColor(bool disable)
    {
        if (GetComponent<Image>() is { } image)
        {
            image.Color = disable ? Color.Gray : Color.White;
        }
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (UIStateSystem.IsEventSystemLock(false))
        {
            return;
        }
        base.OnPointerClick(e);
        if (onClickCustom != null)
        {
            SoundManager.PlayUI(SceneObject);
            onClickCustom(SceneObject);
        }
        onClickEventData?.Invoke(e);
        UIStateSystem.LockOfClickInterval(0);
    }

    /// <summary>While a finger rests on the button it keeps looking pressed.</summary>
    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        var isHeld = state == SelectionState.Highlighted && currentSeletionState == SelectionState.Pressed
            && (Input.TouchCount > 0 || Input.GetMouseButton(0))
            && EventSystem.Current is { } events && events.Selected == SceneObject;
        currentSeletionState = state;
        if (!isHeld)
        {
            base.DoStateTransition(state, instant);
        }
    }
}
