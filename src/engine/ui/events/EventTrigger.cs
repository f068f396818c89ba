namespace Engine;

/// <summary>
/// Takes every pointer and selection event of its object; classes made from it override what they want.
/// Drags and the wheel pass to the objects above unless the class says that it takes them.
/// </summary>
public class EventTrigger : Behaviour, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick,
    IBeginDrag, IDrag, IEndDrag, IPrepareDrag, IDrop, IScroll, ISelect, IDeselect, IUpdateSelected, ICancel
{
    public virtual bool TakesDrag => false;

    public virtual bool TakesScroll => false;

    public virtual void OnPointerEnter(PointerEvent e)
    {
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
    }

    public virtual void OnPrepareDrag(PointerEvent e)
    {
    }

    public virtual void OnBeginDrag(PointerEvent e)
    {
    }

    public virtual void OnDrag(PointerEvent e)
    {
    }

    public virtual void OnEndDrag(PointerEvent e)
    {
    }

    public virtual void OnDrop(PointerEvent e)
    {
    }

    public virtual void OnScroll(PointerEvent e)
    {
    }

    public virtual void OnSelect()
    {
    }

    public virtual void OnDeselect()
    {
    }

    public virtual void OnUpdateSelected()
    {
    }

    public virtual void OnCancel()
    {
    }
}
