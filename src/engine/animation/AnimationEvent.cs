/*
 * Delivers a clip's call to the methods of that name on the components of the animator's object.
 * Send makes one event and passes it to each component in turn; Find looks up the method for the
 * component's type, and Bind searches for it by reflection the first time. GetArgument decides
 * which signatures fit and what part of the event they receive.
 */
using System.Reflection;

namespace Engine;

/// <summary>
/// A call from an animation, as the receiving method gets it. Methods are found by name on the components of the
/// animator's object; they take this record, one of its parameters, or nothing.
/// </summary>
public sealed class AnimationEvent
{
    /// <summary>
    /// A null entry records that the type has no fitting method, which saves searching again at
    /// each call.
    /// </summary>
    private static readonly Dictionary<(Type Type, string Function), Action<Component, AnimationEvent>?> Methods = [];

    private readonly string objectName;

    private AnimationEvent(Animator animator, ClipEvent call, AnimatorStateInfo state)
    {
        (Animator, State, objectName) = (animator, state, call.ObjectName);
        (FunctionName, StringParameter, FloatParameter, IntParameter) = (call.Function, call.Text, call.Number, call.Whole);
    }

    public Animator Animator { get; }

    /// <summary>The state that it comes from.</summary>
    public AnimatorStateInfo State { get; }

    public string FunctionName { get; }

    public string StringParameter { get; }

    public float FloatParameter { get; }

    public int IntParameter { get; }

    /// <summary>
    /// Looked up by name at each read, so receivers that don't ask for it cost no search.
    /// </summary>
    public EngineObject? ObjectParameter => objectName.Length == 0 ? null : AssetBundle.Find<EngineObject>(objectName);

    internal static void Send(Animator animator, ClipEvent call, AnimatorStateInfo state)
    {
        var sent = new AnimationEvent(animator, call, state);
        var components = animator.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            // The try sits inside the loop so that a receiver that throws is logged and the
            // remaining components still get the call.
            try
            {
                Find(component.GetType(), call.Function)?.Invoke(component, sent);
            }
            catch (Exception e)
            {
                Log.Exception(e, component);
            }
        }
    }

    private static Action<Component, AnimationEvent>? Find(Type type, string function)
    {
        if (!Methods.TryGetValue((type, function), out var call))
        {
            call = Bind(type, function);
            Methods[(type, function)] = call;
        }
        return call;
    }

    private static Action<Component, AnimationEvent>? Bind(Type type, string function)
    {
        // DeclaredOnly with the walk up the base types also reaches private methods of base
        // classes, which reflection on the derived type leaves out.
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        // Begins at the most derived type, so its method comes before one of the same name in a
        // base class, and stops short of Component's own methods.
        for (var t = type; t is not null && t != typeof(Component); t = t.BaseType)
        {
            foreach (var method in t.GetMethods(Own))
            {
                // An overload whose parameters don't fit is passed over and the search goes on.
                if (method.Name == function && GetArgument(method) is { } argument)
                {
                    // Without DoNotWrapExceptions, Send would log a TargetInvocationException
                    // around the one that the method threw.
                    return (component, sent) => method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, argument(sent), null);
                }
            }
        }
        return null;
    }

    private static Func<AnimationEvent, object?[]>? GetArgument(MethodInfo method)
    {
        var parameters = method.GetParameters();
        if (parameters.Length == 0)
        {
            return static _ => [];
        }
        if (parameters.Length > 1)
        {
            return null;
        }
        // The test for EngineObject accepts that type and what it derives from, such as object,
        // but no subclass: a parameter of type AnimationClip doesn't fit.
        return parameters[0].ParameterType switch
        {
            var t when t == typeof(AnimationEvent) => static e => [e],
            var t when t == typeof(string) => static e => [e.StringParameter],
            var t when t == typeof(float) => static e => [e.FloatParameter],
            var t when t == typeof(int) => static e => [e.IntParameter],
            var t when t.IsAssignableFrom(typeof(EngineObject)) => static e => [e.ObjectParameter],
            _ => null,
        };
    }
}
