using System.Reflection;

namespace Game;

/// <summary>
/// Reaches features by their class names, so that what leads to a feature can be there before it.
/// Once a feature exists, call it directly.
/// </summary>
public static class Feature
{
    private const BindingFlags Members =
        BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy | BindingFlags.DoNotWrapExceptions;

    /// <summary>A dot leads into a nested class.</summary>
    public static Type? Find(string name) => typeof(Feature).Assembly.GetType("Game." + name.Replace('.', '+'));

    /// <summary>Calls a static operation or one of the class's instance; false when there is none.</summary>
    public static bool TryCall(string name, string operation, params object?[] arguments)
    {
        var method = Find(name)?.GetMethods(Members).FirstOrDefault(m => m.Name == operation && Takes(m.GetParameters(), arguments));
        var instance = method == null || method.IsStatic ? null : InstanceOf(method.ReflectedType!);
        if (method == null || (!method.IsStatic && instance == null))
        {
            return false;
        }
        object?[] all = [.. arguments, .. method.GetParameters().Skip(arguments.Length).Select(static parameter => parameter.DefaultValue)];
        method.Invoke(instance, Members, null, all, null);
        return true;
    }

    /// <summary>What a field or property holds, or an operation without arguments answers.</summary>
    public static T? Get<T>(string name, string member)
    {
        if (Find(name) is not { } type)
        {
            return default;
        }
        var method = type.GetMethod(member, Members, Type.EmptyTypes) ?? type.GetProperty(member, Members)?.GetMethod;
        var field = type.GetField(member, Members);
        var target = method?.IsStatic == true || field?.IsStatic == true ? null : InstanceOf(type);
        return (method?.Invoke(target, null) ?? field?.GetValue(target)) is T value ? value : default;
    }

    /// <summary>Gives an object a component that the build may have.</summary>
    public static void Attach(SceneObject owner, string name)
    {
        if (Find(name) is { } type && owner.GetComponent(type) is null)
        {
            owner.AddComponent(type);
        }
    }

    public static void Set(string name, string field, object? value)
    {
        if (Find(name)?.GetField(field, Members) is { IsStatic: true } found)
        {
            found.SetValue(null, value);
        }
    }

    private static bool Takes(ParameterInfo[] parameters, object?[] arguments) => parameters.Length >= arguments.Length
        && parameters.Skip(arguments.Length).All(static parameter => parameter.IsOptional)
        && arguments.Zip(parameters).All(static pair => pair.First == null || pair.Second.ParameterType.IsInstanceOfType(pair.First));

    private static object? InstanceOf(Type type) =>
        type.GetProperty("Instance", Members)?.GetValue(null) ?? type.GetField("Instance", Members)?.GetValue(null);
}
