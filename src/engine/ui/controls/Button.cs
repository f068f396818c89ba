namespace Engine;

/// <summary>Calls its listeners when it is clicked.</summary>
public class Button : Selectable, IPointerClick
{
    public Action? Clicked { get; set; }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Left && IsActiveAndEnabled && IsInteractable)
        {
            Clicked?.Invoke();
        }
    }
}
