/*
 * Binds a button both ways: the model's value decides whether it is interactable, while pointer
 * down and up write true and false to the model's pressed member.
 */
namespace Foundation.Core.Databinding;

/// <summary>Tells the model whether its button is pressed.</summary>
public class ButtonValueBinder : BindingBase, IPointerDown, IPointerUp
{
    [NotSaved] public Button Button;
    [NotSaved] public ButtonParamater Paramater;
    public BindingInfo EnabledBinding = new();
    public BindingInfo IsPressedBinding = new();

    public override void InitBinding()
    {
        Paramater = GetComponent<ButtonParamater>()!;
        Button = GetComponent<Button>()!;
        EnabledBinding.Action = UpdateState;
    }

    public void UpdateState(object? value)
    {
        // Null leaves the button as it was; another value must be a boxed bool, or the cast
        // throws.
        if (Button != null && value != null)
        {
            Button.Interactable = (bool)value;
        }
    }

    public virtual void OnPointerDown(PointerEvent e) => SetValue(IsPressedBinding.MemberName, true);

    public virtual void OnPointerUp(PointerEvent e) => SetValue(IsPressedBinding.MemberName, false);
}
