namespace Engine;

/// <summary>Calls its listeners when it is clicked.</summary>
public class Button : Selectable, IPointerClick, ISubmit
{
    public Action? Clicked { get; set; }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Left)
        {
            Press();
        }
    }

    public virtual void OnSubmit() => Press();

    private void Press()
    {
        if (IsActiveAndEnabled && IsInteractable)
        {
            Clicked?.Invoke();
        }
    }
}
