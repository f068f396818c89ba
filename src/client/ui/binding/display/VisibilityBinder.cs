namespace Foundation.Core.Databinding;

/// <summary>
/// Shows and hides its targets. Without a target it hides its own object, and then can't show it again: put it on an
/// object that stays visible.
/// </summary>
public class VisibilityBinder : BindingBase
{
    [Saved] private List<SceneObject> _Targets;
    [Saved] private SceneObject _Target;
    [Saved] private SceneObject _InverseTarget;
    public BindingInfo ValueBinding = new();

    public List<SceneObject> Targets
    {
        get => _Targets ??= [];
        set => _Targets = value;
    }

    public SceneObject Target
    {
        get => _Target;
        set => _Target = value;
    }

    /// <summary>Visible while the others aren't.</summary>
    public SceneObject InverseTarget
    {
        get => _InverseTarget;
        set => _InverseTarget = value;
    }

    public override void InitBinding() => ValueBinding.Action = UpdateState;

    public void UpdateState(object? value)
    {
        var isVisible = value != null && (bool)value;
        if (_Target == null && _InverseTarget == null && _Targets is not { Count: > 0 })
        {
            SceneObject.SetActive(isVisible);
            return;
        }
        SetActive(_Target, isVisible);
        SetActive(_InverseTarget, !isVisible);
        for (var i = 0; i < _Targets?.Count; i++)
        {
            SetActive(_Targets[i], isVisible);
        }
    }

    private static void SetActive(SceneObject? target, bool isActive)
    {
        if (target != null)
        {
            target.SetActive(isActive);
        }
    }
}
