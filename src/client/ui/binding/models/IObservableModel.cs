namespace Foundation.Core;

/// <summary>What controls show and change by the names of its members.</summary>
public interface IObservableModel
{
    /// <summary>Told every value that is set, also one equal to the last.</summary>
    event Action<ObservableMessage> OnBindingUpdate;

    void RaiseBindingUpdate(string memberName, object? paramater);

    /// <summary>Null when there is no such member; a method is called for its result.</summary>
    object? GetValue(string memberName);

    object? GetValue(string memberName, object? paramater);

    /// <summary>Calls the method, or sets the property or field, of this name.</summary>
    void Command(string memberName);

    void Command(string memberName, object? paramater);
}

/// <summary>
/// A member's new value. A model has one message and fills it anew for every notification:
/// take what you need during the call.
/// </summary>
public sealed class ObservableMessage : IDisposable
{
    private static readonly object True = true;
    private static readonly object False = false;

    public object? Sender;
    public string? Name;
    public object? Value;

    private int sendings;

    public T? CastValue<T>() => (T?)Value;

    public override string ToString() => $"BindingMessage {Name} {Value}";

    public void Dispose()
    {
        Sender = null;
        Name = null;
        Value = null;
    }

    /// <summary>What a listener sets meanwhile is told at once; the listeners that are left then still hear of the first change.</summary>
    internal void Send(Action<ObservableMessage> listeners, string name, object? value)
    {
        var (outerName, outerValue) = (Name, Value);
        (Name, Value) = (name, value);
        sendings++;
        try
        {
            listeners(this);
        }
        finally
        {
            if (--sendings > 0)
            {
                (Name, Value) = (outerName, outerValue);
            }
        }
    }

    /// <summary>Switches are what changes most often; they travel without garbage.</summary>
    internal static object? Box<T>(T value) => value is bool isOn ? isOn ? True : False : value;
}
