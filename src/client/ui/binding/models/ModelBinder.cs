using System.Collections;
using System.Reflection;

namespace Foundation.Core;

/// <summary>Reads and commands an object by the names of its members, so that any object can be bound.</summary>
public class ModelBinder : IObservableModel, IDisposable
{
    private readonly ObservableMessage _bindingMessage = new();
    private readonly Type _myType;
    private object? _instance;
    private IObservableModel? _bindableInstance;

    /// <summary>Who listens to it also hears what the object itself announces.</summary>
    public ModelBinder(object instance) : this(instance, instance as IObservableModel)
    {
    }

    internal ModelBinder(object instance, IObservableModel? source)
    {
        _instance = instance;
        _myType = instance.GetType();
        _bindableInstance = source;
        if (_bindableInstance != null)
        {
            _bindableInstance.OnBindingUpdate += Forward;
        }
    }

    public event Action<ObservableMessage> OnBindingUpdate;

    /// <summary>The type whose members the names refer to.</summary>
    internal Type ModelType => _myType;

    public virtual void NotifyProperty(string propertyName, object? propValue) => RaiseBindingUpdate(propertyName, propValue);

    public virtual void RaiseBindingUpdate(string memberName, object? paramater)
    {
        if (OnBindingUpdate != null && _instance != null)
        {
            _bindingMessage.Sender = this;
            _bindingMessage.Send(OnBindingUpdate, memberName, paramater);
        }
    }

    public virtual object? GetValue(string memberName)
    {
        var member = _instance == null ? null : ReflectionExt.FindMember(_myType, memberName);
        return member == null ? null : ReflectionExt.GetMemberValue(member, _instance);
    }

    public virtual object? GetValue(string memberName, object? paramater)
    {
        var method = _instance == null ? null : _myType.GetMethod(memberName);
        if (method == null)
        {
            return null;
        }
        if (paramater == null)
        {
            return ReflectionExt.GetMemberValue(method, _instance);
        }
        var type = ReflectionExt.GetParamaterType(method);
        return type == null ? GetValue(memberName) : ReflectionExt.Call(method, _instance, ConverterHelper.ConvertTo(type, paramater));
    }

    public virtual void Command(string memberName) => Command(memberName, null);

    public virtual void Command(string memberName, object? paramater)
    {
        if (_instance == null)
        {
            return;
        }
        var member = ReflectionExt.FindMember(_myType, memberName);
        if (member == null)
        {
            Log.Error($"Member not found ! {memberName} {_myType.Name}");
            return;
        }
        var value = ConverterHelper.ConvertTo(ReflectionExt.GetParamaterType(member), paramater);
        if (member is MethodInfo method && method.ReturnType == typeof(IEnumerator))
        {
            StartRoutine(method, value);
        }
        else
        {
            ReflectionExt.SetMemberValue(member, _instance, value);
        }
    }

    public virtual void Dispose()
    {
        _bindingMessage.Dispose();
        if (_bindableInstance != null)
        {
            _bindableInstance.OnBindingUpdate -= Forward;
        }
        _instance = null;
        _bindableInstance = null;
    }

    private void StartRoutine(MethodInfo method, object? value)
    {
        var host = _instance as Behaviour;
        if (host != null && !host.SceneObject.ActiveInHierarchy)
        {
            Log.Error($"Behaviour is inactive ! {host.Name} can't start {_myType.Name}.{method.Name}");
            return;
        }
        var routine = (IEnumerator)(value == null ? ReflectionExt.Call(method, _instance) : ReflectionExt.Call(method, _instance, value))!;
        if (host != null)
        {
            host.StartRoutine(routine);
        }
        else
        {
            TaskManager.StartRoutine(routine);
        }
    }

    private void Forward(ObservableMessage message) => OnBindingUpdate?.Invoke(message);
}
