/*
 * Holds the texts that InputUnit binds and passes its button click to Action2Callback; disabling
 * clears only Input, so title, label and callback stay.
 */
namespace Game;

public partial class InputUnitViewModel : ViewModelBase
{
    public Action Action2Callback;

    public string Input { get; set => Set(ref field, value); }

    public string Title { get; set => Set(ref field, value); }

    public string BtnText { get; set => Set(ref field, value); }

    public void OnBtnCommitUp() => Action2Callback?.Invoke();

    /// <summary>The next opening begins with an empty field.</summary>
    protected override void OnDisable() => Input = "";
}
