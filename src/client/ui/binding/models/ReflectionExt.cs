using System.Reflection;

namespace Foundation.Core;

/// <summary>Members by name. What goes wrong inside a member reaches the caller as it is.</summary>
public static class ReflectionExt
{
    private const MemberTypes Bindable = MemberTypes.Method | MemberTypes.Property | MemberTypes.Field;
    private const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static;
    private const BindingFlags Hidden = BindingFlags.NonPublic | BindingFlags.Instance;

    private static readonly Dictionary<(Type, string), MemberInfo?> Members = [];

    /// <summary>The first public method, property or field of this name; looked up once for each type.</summary>
    public static MemberInfo? FindMember(Type type, string memberName)
    {
        if (!Members.TryGetValue((type, memberName), out var member))
        {
            member = type.GetMember(memberName, Bindable, Public).FirstOrDefault();
            Members[(type, memberName)] = member;
        }
        return member;
    }

    /// <summary>What a command's argument must be; null for a method without parameters.</summary>
    public static Type? GetParamaterType(MemberInfo member) => member switch
    {
        MethodInfo method => method.GetParameters().FirstOrDefault()?.ParameterType,
        PropertyInfo property => property.PropertyType,
        FieldInfo field => field.FieldType,
        _ => null,
    };

    public static Type? GetMemberType(MemberInfo member) => member is MethodInfo method ? method.ReturnType : GetParamaterType(member);

    public static object? GetMemberValue(MemberInfo? member, object? instance) => member switch
    {
        MethodInfo method => Call(method, instance),
        PropertyInfo property => property.GetValue(instance, BindingFlags.DoNotWrapExceptions, null, null, null),
        FieldInfo field => field.GetValue(instance),
        _ => null,
    };

    public static object? GetMemberValue(object instance, string propertyName) =>
        GetMemberValue(FindMember(instance.GetType(), propertyName), instance);

    public static T? GetMemberValue<T>(MemberInfo? member, object? instance) => (T?)GetMemberValue(member, instance);

    /// <summary>Calls a method, with the value if it has a parameter.</summary>
    public static void SetMemberValue(MemberInfo member, object instance, object? value)
    {
        switch (member)
        {
            case MethodInfo method when method.GetParameters().Length > 0:
                Call(method, instance, value);
                break;
            case MethodInfo method:
                Call(method, instance);
                break;
            case PropertyInfo property:
                property.SetValue(instance, value, BindingFlags.DoNotWrapExceptions, null, null, null);
                break;
            case FieldInfo field:
                field.SetValue(instance, value);
                break;
        }
    }

    /// <summary>The attribute of a member that isn't public.</summary>
    public static T? GetAttribute<T>(object instance, string memberName) where T : Attribute =>
        instance.GetType().GetMember(memberName, Hidden).FirstOrDefault() is { } member ? GetAttribute<T>(member) : null;

    public static T? GetAttribute<T>(MemberInfo member) where T : Attribute => member.GetCustomAttributes<T>(true).FirstOrDefault();

    public static bool HasAttribute<T>(MemberInfo member) where T : Attribute => member.IsDefined(typeof(T), true);

    internal static object? Call(MethodInfo method, object? instance, params object?[] arguments) =>
        method.Invoke(instance, BindingFlags.DoNotWrapExceptions, null, arguments, null);
}
