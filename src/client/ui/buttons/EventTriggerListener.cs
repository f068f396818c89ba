/*
 * Passes pointer, drag and selection events of an object on to delegate fields that a view fills
 * in. A view calls Get for the object and assigns the callbacks it wants; those left null are
 * skipped. Click, press and release first ask UIStateSystem for the lock, while enter, exit, drag
 * and selection go through regardless.
 */
namespace Game;

/// <summary>Pointer callbacks for objects that are no buttons. Presses and clicks are dropped while the interface is locked.</summary>
public class EventTriggerListener : EventTrigger
{
    public delegate void VoidDelegateGameObject(SceneObject go);

    public delegate void VoidDelegateData(PointerEvent eventData);

    public VoidDelegateGameObject onClick;
    public VoidDelegateGameObject onDown;
    public VoidDelegateGameObject onEnter;
    public VoidDelegateGameObject onExit;
    public VoidDelegateGameObject onUp;
    public VoidDelegateGameObject onSelect;
    public VoidDelegateGameObject onUpdateSelect;
    public VoidDelegateData onDrag;
    public VoidDelegateData onBeginDrag;
    public VoidDelegateData onEndDrag;
    public VoidDelegateData onClickData;
    public VoidDelegateData onPointerEnter;
    public VoidDelegateData onPointerExit;
    public VoidDelegateData onPointerDown;
    public VoidDelegateData onPointerUp;

    /// <summary>
    /// One drag callback is enough to make the object take drags; with all three null it reports
    /// false.
    /// </summary>
    public override bool TakesDrag => onDrag != null || onBeginDrag != null || onEndDrag != null;

    public static EventTriggerListener Get(SceneObject go) => XUtility.AddMissingComponent<EventTriggerListener>(go);

    public override void OnPointerClick(PointerEvent e)
    {
        if (UIStateSystem.IsEventSystemLock(false))
        {
            return;
        }
        // The data callback runs before onClick and without a sound, since the sound belongs to
        // onClick. Unlike ButtonCustom, no click interval is started here.
        onClickData?.Invoke(e);
        if (onClick != null)
        {
            SoundManager.PlayUI(SceneObject);
            onClick(SceneObject);
        }
    }

    public override void OnPointerDown(PointerEvent e)
    {
        if (!UIStateSystem.IsEventSystemLock(false))
        {
            onDown?.Invoke(SceneObject);
            onPointerDown?.Invoke(e);
        }
    }

    public override void OnPointerUp(PointerEvent e)
    {
        // The lock is asked again at release, so a lock set while the finger is down drops the
        // release after a press that was delivered.
        if (!UIStateSystem.IsEventSystemLock(false))
        {
            onUp?.Invoke(SceneObject);
            onPointerUp?.Invoke(e);
        }
    }

    public override void OnPointerEnter(PointerEvent e) => onPointerEnter?.Invoke(e);

    public override void OnPointerExit(PointerEvent e)
    {
        onExit?.Invoke(SceneObject);
        onPointerExit?.Invoke(e);
    }

    public override void OnBeginDrag(PointerEvent e) => onBeginDrag?.Invoke(e);

    public override void OnDrag(PointerEvent e) => onDrag?.Invoke(e);

    public override void OnEndDrag(PointerEvent e) => onEndDrag?.Invoke(e);

    public override void OnSelect() => onSelect?.Invoke(SceneObject);

    public override void OnUpdateSelected() => onUpdateSelect?.Invoke(SceneObject);
}
