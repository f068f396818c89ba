/*
 * Carries a button's click to a method of the model, and the model's enabled state back to the
 * button. InitBinding finds the components and subscribes Call, which hands SetValue the method's
 * name and the argument from GetArgument. UpdateState runs when the enabled value arrives.
 */
namespace Foundation.Core.Databinding;

/// <summary>Calls a method of the model when its button is clicked.</summary>
public class ButtonBinder : BindingBase
{
    [NotSaved] public Button Button;
    [NotSaved] public ButtonParamater Paramater;

    /// <summary>Turn grey together with the button.</summary>
    public List<Image> TargetImages = [];

    /// <summary>A disabled button is grey and takes no clicks.</summary>
    public BindingInfo EnabledBinding = new();

    public BindingInfo OnClickBinding = new();

    public override void InitBinding()
    {
        Paramater = GetComponent<ButtonParamater>()!;
        Button = GetComponent<Button>()!;
        EnabledBinding.Action = UpdateState;
        // Comes last because it needs Button. Subclasses override it to listen to other events.
        ListenToButton();
    }

    public void Call()
    {
        // Checked here and not only by the button, because subclasses reach Call without its click
        // event.
        if (UIStateSystem.IsEventSystemLock(false) || Button is not { IsInteractable: true })
        {
            return;
        }
        SoundManager.PlayUI(SceneObject);
        SetValue(OnClickBinding.MemberName, GetArgument());
    }

    public void UpdateState(object? value)
    {
        // Null leaves the button as it is.
        if (value == null || Button == null)
        {
            return;
        }
        var isEnabled = (bool)value;
        Button.Enabled = isEnabled;
        ImageColorMgr.SetImageColor(Button.TargetGraphic as Image, !isEnabled);
        foreach (var image in TargetImages)
        {
            ImageColorMgr.SetImageColor(image, !isEnabled);
        }
    }

    protected virtual void ListenToButton()
    {
        if (Button == null)
        {
            Log.Error($"{WidgetPathManager.GetPathInView(Transform)} is no button: {OnClickBinding.MemberName} will never be called");
            return;
        }
        Button.Clicked += Call;
    }

    /// <summary>
    /// Read anew at each call, so the argument is the one valid at the click; null without a
    /// ButtonParamater.
    /// </summary>
    protected object? GetArgument() => Paramater != null ? Paramater.GetValue() : null;
}
