using Game;

namespace Foundation.Core;

/// <summary>Joins the binders below it to a view model.</summary>
public partial class BindingContext : Behaviour
{
    public enum BindingContextMode
    {
        None = 0,
        MonoBinding = 1,
        MockBinding = 2,
        PropBinding = 3,
    }

    [NotSaved] public BindingContextMode ContextMode;

    public ViewModelBase ViewModel { get; set; }

    public void OnEnableSelf()
    {
    }
}
