using System.Runtime.CompilerServices;

namespace Game;

/// <summary>The base of a view's model.</summary>
public partial class ViewModelBase : BaseEventListener
{
    /// <summary>Tells the bound controls that a member has a new value.</summary>
    public void NotifyProperty(string memberName, object paramater)
    {
    }

    /// <summary>What the setter of a bound property does.</summary>
    protected void Set<T>(ref T stored, T value, [CallerMemberName] string memberName = null)
    {
        stored = value;
        NotifyProperty(memberName, value);
    }
}
