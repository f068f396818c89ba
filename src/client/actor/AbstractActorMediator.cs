namespace Game;

/// <summary>Something that colleagues work for.</summary>
public interface IInvoker;

public interface ILifeTimeObject
{
    void OnCreate();

    void OnDestroy();
}

/// <summary>A part of an actor that minds one matter.</summary>
public abstract class AbstractColleague : ILifeTimeObject
{
    /// <summary>Null while it works for nobody.</summary>
    protected IInvoker? mediator { get; private set; }

    public void setMediator(IInvoker? mediator) => this.mediator = mediator;

    public abstract void OnCreate();

    public abstract void OnDestroy();
}

/// <summary>A component with colleagues, one of each class.</summary>
public abstract class AbstractActorMediator : Behaviour, IInvoker
{
    /// <summary>In the order in which they came.</summary>
    protected readonly XDict<Type, AbstractColleague> colleagues = new();

    public void addColleague(AbstractColleague c)
    {
        c.setMediator(this);
        c.OnCreate();
        colleagues.Add(c.GetType(), c);
    }

    public void deleteColleague(Type type)
    {
        var colleague = colleagues[type];
        colleague.setMediator(null);
        colleague.OnDestroy();
        colleagues.Remove(type);
    }
}
