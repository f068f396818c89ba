using System.Runtime.CompilerServices;

namespace Foundation.Core;

/// <summary>
/// The base of a view's model, a component beside the view. A bound property is one line,
/// <c>public string Title { get; set => Set(ref field, value); }</c>; a button calls a public method.
/// </summary>
public abstract class ViewModelBase : BaseEventListener, IObservableModel, IDisposable
{
    private ObservableMessage? _bindingMessage;
    private bool _isDisposed;
    private ModelBinder? _binder;

    public event Action<ObservableMessage> OnBindingUpdate;

    public bool IsApplicationQuit { get; set; }

    /// <summary>Null once the view model is gone.</summary>
    public ModelBinder? Binder => _binder ??= _isDisposed ? null : new ModelBinder(this);

    public void NotifyProperty(string memberName, object? paramater) => RaiseBindingUpdate(memberName, paramater);

    /// <summary>Before the view model is awake it reaches nobody: controls read everything when they are bound.</summary>
    public virtual void RaiseBindingUpdate(string memberName, object? paramater)
    {
        if (OnBindingUpdate != null)
        {
            _bindingMessage?.Send(OnBindingUpdate, memberName, paramater);
        }
    }

    public virtual object? GetValue(string memberName) => Binder?.GetValue(memberName);

    public virtual object? GetValue(string memberName, object? paramater) => Binder?.GetValue(memberName, paramater);

    public virtual void Command(string memberName) => _binder?.Command(memberName);

    public virtual void Command(string memberName, object? paramater) => _binder?.Command(memberName, paramater);

    public virtual void Dispose()
    {
        _isDisposed = true;
        _binder?.Dispose();
        _bindingMessage?.Dispose();
        _binder = null;
        _bindingMessage = null;
    }

    protected override void Awake()
    {
        _bindingMessage = new ObservableMessage { Sender = this };
        _ = Binder;
        AddListenersWhenAwake();
    }

    protected override void OnApplicationQuit() => IsApplicationQuit = true;

    protected override void OnDestroy()
    {
        if (!IsApplicationQuit)
        {
            base.OnDestroy();
            Dispose();
        }
    }

    /// <summary>What the setter of a bound property does.</summary>
    protected void Set<T>(ref T stored, T value, [CallerMemberName] string memberName = "")
    {
        stored = value;
        NotifyProperty(memberName, ObservableMessage.Box(value));
    }
}
