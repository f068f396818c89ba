using System.Reflection;

namespace Game;

/// <summary>Something that commands can be sent to.</summary>
public interface ICommandReceiver;

/// <summary>Hands commands to actors, at once. A handler may send further commands; they are done before it goes on.</summary>
public static class CommandCenter
{
    private static readonly Dictionary<Type, Action<Actor, BaseCommand>> Handlers = FindHandlers();

    /// <summary>Commands nest, so each delivery takes a list of its own.</summary>
    private static readonly Stack<List<Actor>> SpareLists = [];

    /// <param name="t">the root of an actor's model; nobody hears what is sent to a part of it</param>
    public static void ExecuteCommand(Transform t, BaseCommand command)
    {
        if (!t || !t.SceneObject.ActiveInHierarchy)
        {
            return;
        }
        var actors = SpareLists.TryPop(out var spare) ? spare : [];
        t.SceneObject.GetComponents(actors);
        foreach (var actor in actors)
        {
            Deliver(actor, command);
        }
        actors.Clear();
        SpareLists.Push(actors);
    }

    private static void Deliver(Actor actor, BaseCommand command)
    {
        if (!actor || !actor.Enabled)
        {
            return;
        }
        try
        {
            EventFunction(actor, command);
        }
        catch (Exception e)
        {
            Log.Exception(e, actor);
        }
    }

    /// <summary>The command's own class counts, not those it derives from.</summary>
    private static void EventFunction(Actor handler, BaseCommand command) => Handlers[command.GetType()](handler, command);

    private static Dictionary<Type, Action<Actor, BaseCommand>> FindHandlers()
    {
        var handlers = new Dictionary<Type, Action<Actor, BaseCommand>>();
        var bind = typeof(CommandCenter).GetMethod(nameof(Bind), BindingFlags.NonPublic | BindingFlags.Static)!;
        foreach (var method in typeof(Actor).GetMethods())
        {
            if (method.GetParameters() is [{ ParameterType: var type }] && type.IsSubclassOf(typeof(BaseCommand)))
            {
                handlers.Add(type, (Action<Actor, BaseCommand>)bind.MakeGenericMethod(type).Invoke(null, [method])!);
            }
        }
        return handlers;
    }

    private static Action<Actor, BaseCommand> Bind<T>(MethodInfo method) where T : BaseCommand
    {
        var handler = method.CreateDelegate<Action<Actor, T>>();
        return (actor, command) => handler(actor, (T)command);
    }
}
