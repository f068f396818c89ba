using System.Reflection;

namespace Foundation.Core.Databinding;

/// <summary>What takes part in a binding: a binder, or a context within a context.</summary>
public interface IBindingElement
{
    BindingContext? Context { get; }

    IObservableModel? Model { get; set; }

    void OnBindingMessage(ObservableMessage message);
}

/// <summary>
/// Keeps one control in step with the model of the nearest <see cref="BindingContext"/>. The view names a member for each
/// of its public slots. All slots are read whenever the binder gets its model, which is on every showing; names given
/// later count from the next change on.
/// </summary>
public abstract class BindingBase : Behaviour, IBindingElement
{
    private static readonly Dictionary<Type, FieldInfo[]> SlotsOfTypes = [];

    /// <summary>Its context is used in place of the nearest one.</summary>
    public SceneObject BindingProxy;

    private BindingInfo[] _infoCache;
    private BindingContext? _context;
    private IObservableModel? _model;

    /// <summary>Set when the game ends: nothing is commanded or detached any more.</summary>
    public virtual bool IsApplicationQuit { get; set; }

    public BindingContext? Context
    {
        get => _context;
        set
        {
            if (ReferenceEquals(_context, value))
            {
                return;
            }
            _context?.UnsubscribeBinder(this);
            _context = value;
            _context?.SubscribeBinder(this);
        }
    }

    public IObservableModel? Model
    {
        get => _model;
        set
        {
            if (ReferenceEquals(_model, value))
            {
                return;
            }
            BeforeModelChanged();
            _model = value;
            OnModelChanged();
        }
    }

    /// <summary>Finds the control and gives the value slots their actions.</summary>
    public abstract void InitBinding();

    public void FindContext() => Context = BindingProxy != null
        ? BindingProxy.GetComponent<BindingContext>()
        : this.GetComponenetInParent<BindingContext>();

    public virtual void OnBindingMessage(ObservableMessage message)
    {
        if (_model == null || !Enabled)
        {
            return;
        }
        foreach (var slot in GetBindingInfos())
        {
            if (slot.MemberName != null && slot.MemberName == message.Name)
            {
                Show(slot, message.Value);
            }
        }
    }

    public object? GetValue(string memberName)
    {
        if (_model == null)
        {
            Debuger.Warning($"Model is null ! {Name} {GetType().Name}");
            return null;
        }
        return _model.GetValue(memberName);
    }

    /// <summary>Commands the model: calls the method or sets the value of this name.</summary>
    public void SetValue(string memberName, object? argument)
    {
        if (!Enabled || IsApplicationQuit || string.IsNullOrEmpty(memberName) || _model == null)
        {
            return;
        }
        try
        {
            if (argument == null)
            {
                _model.Command(memberName);
            }
            else
            {
                _model.Command(memberName, argument);
            }
        }
        catch (Exception e)
        {
            Report(memberName, e.Message);
            throw;
        }
    }

    public BindingInfo[] GetBindingInfos() => _infoCache ??= Array.ConvertAll(SlotsOf(GetType()), slot => (BindingInfo)slot.GetValue(this)!);

    protected virtual void BeforeModelChanged()
    {
    }

    /// <summary>Reads all slots. One that fails is logged and keeps none of the others from showing.</summary>
    protected virtual void OnModelChanged()
    {
        if (_model == null || !Enabled)
        {
            return;
        }
        CheckMembers();
        foreach (var slot in GetBindingInfos())
        {
            try
            {
                ReadAgain(slot);
            }
            catch (Exception e)
            {
                Report(slot.MemberName, e.ToString());
            }
        }
    }

    /// <summary>Shows what the model has now.</summary>
    protected void ReadAgain(BindingInfo slot)
    {
        if (_model != null && slot.Action != null && !string.IsNullOrEmpty(slot.MemberName))
        {
            slot.Action(_model.GetValue(slot.MemberName));
        }
    }

    protected override void Awake() => InitBinding();

    protected override void OnEnable() => FindContext();

    protected override void OnDisable() => Detach();

    protected override void OnDestroy() => Detach();

    protected override void OnApplicationQuit() => IsApplicationQuit = true;

    private static FieldInfo[] SlotsOf(Type type)
    {
        if (!SlotsOfTypes.TryGetValue(type, out var slots))
        {
            slots = Array.FindAll(type.GetFields(), static f => f.FieldType == typeof(BindingInfo));
            SlotsOfTypes[type] = slots;
        }
        return slots;
    }

    private void Detach()
    {
        if (!IsApplicationQuit)
        {
            Context = null;
        }
    }

    private void Show(BindingInfo slot, object? value)
    {
        try
        {
            slot.Action?.Invoke(value);
        }
        catch (Exception e)
        {
            Report(slot.MemberName, e.Message);
            throw;
        }
    }

    /// <summary>A misspelt name shows when the view opens, not when its button is pressed.</summary>
    private void CheckMembers()
    {
        var type = (_model as ModelBinder)?.ModelType ?? _model!.GetType();
        foreach (var slot in GetBindingInfos())
        {
            if (string.IsNullOrEmpty(slot.MemberName) || slot.CheckedFor == type)
            {
                continue;
            }
            slot.CheckedFor = type;
            if (ReflectionExt.FindMember(type, slot.MemberName) == null)
            {
                Log.Error($"{WidgetPathManager.GetPathInView(Transform)}: {GetType().Name}: Member not found ! {slot.MemberName} {type.Name}");
            }
        }
    }

    private void Report(string memberName, string trouble) =>
        Log.Error($"{WidgetPathManager.GetPathInView(Transform)}: {GetType().Name} of {memberName} in {_model?.GetType().Name}: {trouble}");

    /// <summary>One value or action of the control, and the member of the model that it stands for.</summary>
    [Saved]
    public sealed class BindingInfo
    {
        public string MemberName;

        /// <summary>Shows a value; none for slots through which the control only commands.</summary>
        public Action<object?> Action;

        internal Type CheckedFor;

        public BindingInfo()
        {
        }

        public BindingInfo(string memberName) => MemberName = memberName;
    }
}
