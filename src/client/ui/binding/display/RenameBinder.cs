namespace Foundation.Core.Databinding;

/// <summary>Names its object by a number, so that the guide can point at it.</summary>
public class RenameBinder : BindingBase
{
    public string prefix = "";
    public BindingInfo RenameBinding = new();

    public override void InitBinding() => RenameBinding.Action = Rename;

    public void Rename(object? value)
    {
        if (value != null)
        {
            SceneObject.Name = $"{prefix}{(int)value}";
        }
    }
}
