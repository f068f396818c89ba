namespace Foundation.Core.Databinding;

/// <summary>Runs the view's own code on a value of the model, for instance to start an effect.</summary>
public class ActionBinder : BindingBase
{
    public BindingInfo CallActionOfBoolBinding = new();
    public BindingInfo CallActionOfVec3Binding = new();
    public Action<bool> actoncall_bool;
    public Action<Vector3> actoncall_vec3;

    public override void InitBinding()
    {
        CallActionOfBoolBinding.Action = CallActionOfBool;
        CallActionOfVec3Binding.Action = CallActionOfVec3;
    }

    public void CallActionOfBool(object? value)
    {
        if (value != null)
        {
            actoncall_bool?.Invoke((bool)value);
        }
    }

    public void CallActionOfVec3(object? value)
    {
        if (value != null)
        {
            actoncall_vec3?.Invoke((Vector3)value);
        }
    }
}
