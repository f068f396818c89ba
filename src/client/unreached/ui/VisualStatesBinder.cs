using System.Globalization;

namespace Foundation.Core.Databinding;

/// <summary>How a state's own number must relate to the bound one for its target to show.</summary>
public enum CompareConditionEnum
{
    Equal = 0,
    Greater = 1,
    GreaterOrEqual = 2,
    Less = 3,
    LessOrEqual = 4,
}

/// <summary>Shows each target whose state fits the value: as text in any letter case, or compared as whole numbers.</summary>
public class VisualStatesBinder : BindingBase
{
    public List<StateValue> Targets = [];
    public bool IntConvert;
    public CompareConditionEnum CompareCondition;
    public BindingInfo ValueBinding = new();

    public override void InitBinding() => ValueBinding.Action = UpdateState;

    public void UpdateState(object? value)
    {
        foreach (var state in Targets)
        {
            state.Target.SetActive(IntConvert ? Fits(state, value) : VisualStateBinder.IsState(value, state.Value));
        }
    }

    private bool Fits(StateValue state, object? value)
    {
        var own = int.Parse(state.Value, CultureInfo.InvariantCulture);
        var bound = value == null ? 0 : (int)value;
        return CompareCondition switch
        {
            CompareConditionEnum.Equal => own == bound,
            CompareConditionEnum.Greater => own > bound,
            CompareConditionEnum.GreaterOrEqual => own >= bound,
            CompareConditionEnum.Less => own < bound,
            CompareConditionEnum.LessOrEqual => own <= bound,
            _ => false,
        };
    }

    [Saved]
    public class StateValue
    {
        public SceneObject Target;
        public string Value;
    }
}
