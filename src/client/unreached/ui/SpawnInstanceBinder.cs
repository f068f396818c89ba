namespace Foundation.Core.Databinding;

/// <summary>Shows a copy of the template that the model names, one at a time.</summary>
public class SpawnInstanceBinder : BindingBase
{
    /// <summary>Where the copy appears; without it at the origin.</summary>
    public Transform Target;

    [NotSaved] public SceneObject? instance;
    public BindingInfo ValueBinding = new();

    /// <summary>Calls the operation DisplayMode of every component of the copy that has one.</summary>
    public bool DisplayMode;

    public bool MakeChild;

    public override void InitBinding() => ValueBinding.Action = UpdateState;

    public void UpdateState(object? value)
    {
        if (instance != null)
        {
            Destroy(instance);
            instance = null;
        }
        if (value == null)
        {
            return;
        }
        instance = Instantiate((SceneObject)value);
        Place(instance.Transform);
        if (DisplayMode)
        {
            ViewTools.Execute<Component>(instance, nameof(DisplayMode));
        }
    }

    private void Place(Transform copy)
    {
        copy.Position = Target != null ? Target.Position : Vector3.Zero;
        copy.Rotation = Target != null ? Target.Rotation : Quaternion.Identity;
        if (Target != null && MakeChild)
        {
            copy.SetParent(Target, true);
        }
    }
}
