using System.Collections;
using System.Runtime.CompilerServices;

namespace Foundation.Core;

/// <summary>The base of row models: a bound property is one line, <c>public string Name { get; set => Set(ref field, value); }</c>.</summary>
public abstract class ObservableObject : IObservableModel, IDisposable
{
    private ModelBinder? _binder;
    private ObservableMessage? _bindingMessage;

    protected ObservableObject()
    {
        _bindingMessage = new ObservableMessage { Sender = this };
        _binder = new ModelBinder(this, null);
    }

    public event Action<ObservableMessage> OnBindingUpdate;

    public void NotifyProperty(string memberName, object? paramater) => RaiseBindingUpdate(memberName, paramater);

    public virtual void RaiseBindingUpdate(string memberName, object? paramater)
    {
        if (OnBindingUpdate != null)
        {
            _bindingMessage?.Send(OnBindingUpdate, memberName, paramater);
        }
    }

    /// <summary>Announces a value to who listens to the object's own binder, and sets nothing.</summary>
    public void SetValue(string memberName, object? paramater) => _binder?.RaiseBindingUpdate(memberName, paramater);

    public virtual object? GetValue(string memberName) => _binder?.GetValue(memberName);

    public virtual object? GetValue(string memberName, object? paramater) => _binder?.GetValue(memberName, paramater);

    public virtual void Command(string memberName) => _binder?.Command(memberName);

    public virtual void Command(string memberName, object? paramater) => _binder?.Command(memberName, paramater);

    public Routine? StartCoroutine(IEnumerator routine) => TaskManager.StartRoutine(routine);

    public void StopCoroutine(IEnumerator routine) => TaskManager.StopRoutine(routine);

    public virtual void Dispose()
    {
        _binder?.Dispose();
        _bindingMessage?.Dispose();
        _binder = null;
        _bindingMessage = null;
    }

    /// <summary>What the setter of a bound property does.</summary>
    protected void Set<T>(ref T stored, T value, [CallerMemberName] string memberName = "")
    {
        stored = value;
        NotifyProperty(memberName, ObservableMessage.Box(value));
    }
}
