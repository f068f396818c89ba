namespace Foundation.Core.Databinding;

/// <summary>Beside a button binder: what the button's command gets.</summary>
public class ButtonParamater : BindingBase
{
    public enum ParamaterTypeEnum
    {
        /// <summary>What the context shows, such as the row that the button stands in.</summary>
        Context = 0,
        Static = 1,

        /// <summary>A member of the model, read when the button is pressed.</summary>
        Binding = 2,
        SceneObject = 3,
    }

    public BindingInfo ParameterBinding = new();
    public ParamaterTypeEnum ParamaterType;

    /// <summary>The command converts it to what it takes.</summary>
    public string StaticParamater = "";

    public override void InitBinding()
    {
    }

    public object? GetValue() => ParamaterType switch
    {
        ParamaterTypeEnum.Context => Context?.DataInstance,
        ParamaterTypeEnum.Static => StaticParamater,
        ParamaterTypeEnum.Binding => GetValue(ParameterBinding.MemberName),
        ParamaterTypeEnum.SceneObject => SceneObject,
        _ => null,
    };

    public bool HasParamaterBinding() => ParamaterType == ParamaterTypeEnum.Binding;
}
