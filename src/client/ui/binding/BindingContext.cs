namespace Foundation.Core.Databinding;

/// <summary>
/// Holds the model that the binders below it show: a view's view model, or a row of a list. Every view and item template has one.
/// </summary>
public class BindingContext : Behaviour, IBindingElement
{
    public enum BindingContextMode
    {
        None = 0,

        /// <summary>The view model.</summary>
        MonoBinding = 1,

        /// <summary>What <see cref="DataInstance"/> is set to, such as a list's row.</summary>
        MockBinding = 2,

        /// <summary>A member of the outer context's model.</summary>
        PropBinding = 3,
    }

    public BindingContextMode ContextMode;

    public ViewModelBase ViewModel;

    [Saved] private string _propertyName;

    private readonly Action<ObservableMessage> relay;
    private object? _dataInstance;
    private BindingContext? _parentContext;
    private IObservableModel? _model;
    private int walks;

    public BindingContext() => relay = RelayBindingUpdate;

    /// <summary>The data instance, or what makes a plain object readable by names.</summary>
    public IObservableModel? BindableContext { get; private set; }

    public bool IsWrappedBinder { get; private set; }

    /// <summary>Binders and inner contexts in the order in which they came.</summary>
    public List<IBindingElement> Binders { get; private set; } = [];

    public object? DataInstance
    {
        get => _dataInstance;
        set
        {
            if (ReferenceEquals(_dataInstance, value))
            {
                return;
            }
            LetGo();
            _dataInstance = value;
            if (value == null)
            {
                return;
            }
            BindableContext = value as IObservableModel;
            if (BindableContext == null)
            {
                BindableContext = new ModelBinder(value);
                IsWrappedBinder = true;
            }
            BindableContext.OnBindingUpdate += relay;
            Deliver(BindableContext);
        }
    }

    public BindingContext? Context
    {
        get => _parentContext;
        set
        {
            if (ReferenceEquals(_parentContext, value))
            {
                return;
            }
            _parentContext?.UnsubscribeBinder(this);
            _parentContext = value;
            _parentContext?.SubscribeBinder(this);
        }
    }

    public IObservableModel? Model
    {
        get => _model;
        set
        {
            if (!ReferenceEquals(_model, value))
            {
                _model = value;
                InitialValue();
            }
        }
    }

    /// <summary>The outer model's member that is shown here.</summary>
    public string PropertyName
    {
        get => _propertyName;
        set
        {
            if (_propertyName != value)
            {
                _propertyName = value;
                InitialValue();
            }
        }
    }

    /// <summary>Finds the model; for who changed the mode or the view model.</summary>
    public void OnEnableSelf() => FindModel();

    public void SubscribeBinder(IBindingElement element)
    {
        if (!Binders.Contains(element))
        {
            UnsharedBinders().Add(element);
        }
        element.Model = BindableContext;
    }

    public void UnsubscribeBinder(IBindingElement element)
    {
        element.Model = null;
        UnsharedBinders().Remove(element);
    }

    public void ClearBinders() => UnsharedBinders().Clear();

    public void RelayBindingUpdate(ObservableMessage message) => Walk(static (element, message) => element.OnBindingMessage(message), message);

    public void OnBindingMessage(ObservableMessage message)
    {
        if (message.Name == _propertyName)
        {
            DataInstance = message.Value;
        }
    }

    public void InitialValue()
    {
        if (!string.IsNullOrEmpty(_propertyName) && _model != null)
        {
            DataInstance = _model.GetValue(_propertyName);
        }
    }

    protected override void OnEnable() => FindModel();

    protected override void OnDisable() => Context = null;

    protected override void OnDestroy()
    {
        Context = null;
        DataInstance = null;
    }

    private void FindModel()
    {
        if (ContextMode == BindingContextMode.PropBinding)
        {
            Context = this.GetComponenetInParent<BindingContext>(true);
            return;
        }
        Context = null;
        if (ContextMode == BindingContextMode.MonoBinding)
        {
            DataInstance = ViewModel;
        }
        else if (ContextMode == BindingContextMode.None)
        {
            DataInstance = null;
        }
    }

    private void LetGo()
    {
        if (BindableContext == null)
        {
            return;
        }
        BindableContext.OnBindingUpdate -= relay;
        if (IsWrappedBinder)
        {
            ((ModelBinder)BindableContext).Dispose();
        }
        BindableContext = null;
        IsWrappedBinder = false;
        Deliver(null);
    }

    private void Deliver(IObservableModel? model) => Walk(static (element, delivery) =>
    {
        if (ReferenceEquals(element.Context, delivery.Context))
        {
            element.Model = delivery.Model;
        }
    }, (Context: this, Model: model));

    /// <summary>Visits the elements that are here now; they may come and go meanwhile.</summary>
    private void Walk<T>(Action<IBindingElement, T> visit, T argument)
    {
        var walked = Binders;
        walks++;
        try
        {
            for (var i = 0; i < walked.Count; i++)
            {
                visit(walked[i], argument);
            }
        }
        finally
        {
            if (ReferenceEquals(walked, Binders))
            {
                walks--;
            }
        }
    }

    /// <summary>The list to change: another one while the present one is being walked.</summary>
    private List<IBindingElement> UnsharedBinders()
    {
        if (walks > 0)
        {
            Binders = [.. Binders];
            walks = 0;
        }
        return Binders;
    }
}
