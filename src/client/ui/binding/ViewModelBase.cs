namespace Game;

/// <summary>The base of a view's model.</summary>
public partial class ViewModelBase : BaseEventListener;
