namespace Engine;

/// <summary>Base of the interfaces by which components take part in input; see <see cref="EventSystem"/>.</summary>
public interface IEventHandler;

public interface IPointerEnter : IEventHandler
{
    void OnPointerEnter(PointerEvent e);
}

public interface IPointerExit : IEventHandler
{
    void OnPointerExit(PointerEvent e);
}

public interface IPointerDown : IEventHandler
{
    void OnPointerDown(PointerEvent e);
}

public interface IPointerUp : IEventHandler
{
    void OnPointerUp(PointerEvent e);
}

public interface IPointerClick : IEventHandler
{
    void OnPointerClick(PointerEvent e);
}

public interface IBeginDrag : IEventHandler
{
    void OnBeginDrag(PointerEvent e);
}

/// <summary>Takes drags. The press that may become one is announced to <see cref="IPrepareDrag"/>.</summary>
public interface IDrag : IEventHandler
{
    /// <summary>False hands the drag to the next object above.</summary>
    bool TakesDrag => true;

    void OnDrag(PointerEvent e);
}

public interface IEndDrag : IEventHandler
{
    void OnEndDrag(PointerEvent e);
}

public interface IPrepareDrag : IEventHandler
{
    void OnPrepareDrag(PointerEvent e);
}

/// <summary>Something dragged was let go over this object.</summary>
public interface IDrop : IEventHandler
{
    void OnDrop(PointerEvent e);
}

public interface IScroll : IEventHandler
{
    bool TakesScroll => true;

    void OnScroll(PointerEvent e);
}

public interface ISelect : IEventHandler
{
    void OnSelect();
}

public interface IDeselect : IEventHandler
{
    void OnDeselect();
}

/// <summary>Told every frame while its object is the selected one.</summary>
public interface IUpdateSelected : IEventHandler
{
    void OnUpdateSelected();
}

/// <summary>The Escape key while its object is the selected one.</summary>
public interface ICancel : IEventHandler
{
    void OnCancel();
}
