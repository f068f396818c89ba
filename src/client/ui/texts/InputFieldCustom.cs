namespace Game;

/// <summary>An input field that tells its view when it is clicked.</summary>
public class InputFieldCustom : InputField
{
    public ButtonCustom.VoidDelegateObj onClickCustom;

    public override void OnPointerClick(PointerEvent e)
    {
        base.OnPointerClick(e);
        onClickCustom?.Invoke(SceneObject);
    }
}

/// <summary>The input field that views bind.</summary>
public class InputFieldCustom0 : InputField;
