namespace Foundation.Core.Databinding;

/// <summary>Shows its targets while the value, as text in any letter case, is the one that they stand for.</summary>
public class VisualStateBinder : BindingBase
{
    public SceneObject[] Targets = [];
    public string ValidState = "";
    public BindingInfo ValueBinding = new();

    public override void InitBinding() => ValueBinding.Action = UpdateState;

    public void UpdateState(object? value)
    {
        var isShown = IsState(value, ValidState);
        foreach (var target in Targets)
        {
            target.SetActive(isShown);
        }
    }

    internal static bool IsState(object? value, string state) =>
        value != null && string.Equals(value.ToString(), state, StringComparison.OrdinalIgnoreCase);
}
