/*
 * Carries text both ways between the model and an input field. UpdateText writes the model's value
 * into the field, and Update compares the field with oldText on each frame to find what was typed.
 * Both directions store the text in oldText, so a text that came from the model isn't sent back as
 * typed.
 */
namespace Foundation.Core.Databinding;

/// <summary>Keeps a text of the model and its input field in step: what is typed arrives within a frame.</summary>
public class InputFieldBinder : BindingBase
{
    [NotSaved] public InputField Target;
    public BindingInfo TextBinding = new();

    /// <summary>Called when the field is left.</summary>
    public BindingInfo SubmitBinding = new();

    public BindingInfo EnabledBinding = new();

    private string oldText = "";

    public override void InitBinding()
    {
        Target = GetComponent<InputField>()!;
        TextBinding.Action = UpdateText;
        EnabledBinding.Action = UpdateState;
        if (Target != null)
        {
            Target.EditEnded += SubmitText;
        }
    }

    public void SetCharacterLimit(int limit)
    {
        // Looks the field up itself, so it doesn't depend on InitBinding having run.
        if (GetComponent<InputField>() is { } field)
        {
            field.CharacterLimit = limit;
        }
    }

    public void SetContentType(ContentType type)
    {
        if (GetComponent<InputField>() is { } field)
        {
            field.ContentType = type;
        }
    }

    public void UpdateText(object? value)
    {
        if (Target != null)
        {
            oldText = value?.ToString() ?? "";
            Target.Text = oldText;
        }
    }

    public void UpdateState(object? value)
    {
        if (Target != null && value != null)
        {
            Target.Enabled = (bool)value;
        }
    }

    /// <summary>
    /// Passes null, not the text, which travels through TextBinding.
    /// </summary>
    public void SubmitText(string text) => SetValue(SubmitBinding.MemberName, null);

    protected override void Update()
    {
        if (Target == null || Target.Text == oldText)
        {
            return;
        }
        if (Target.Text.Contains('\t'))
        {
            // The cleaned text is compared on the next frame: if only a tab was typed it equals
            // oldText again, and the model hears nothing.
            Target.Text = Target.Text.Replace("\t", "");
            return;
        }
        // Stored before the call: should the model answer through UpdateText with a changed text,
        // that one must remain in oldText.
        oldText = Target.Text;
        SetValue(TextBinding.MemberName, oldText);
    }
}

/// <summary>The same for the game's own input field.</summary>
public class InputFieldCustomBinder : InputFieldBinder;
