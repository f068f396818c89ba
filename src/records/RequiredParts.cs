using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Records;

/// <summary>Required by the form, yet peers leave it out where there is nothing to say. Who reads it reckons with null.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class MayBeMissingAttribute : Attribute;

/// <summary>
/// The texts and records that a type can't do without. The serialiser leaves missing ones null, which no reader expects;
/// a missing number is 0 and does no harm.
/// </summary>
internal sealed class RequiredParts
{
    private static readonly ConcurrentDictionary<Type, RequiredParts> Known = [];

    private readonly List<(PropertyInfo Property, bool IsRequired, RequiredParts Inner)> parts = [];

    private RequiredParts(Type type)
    {
        foreach (var property in type.GetProperties().Where(static property => !property.PropertyType.IsValueType))
        {
            if (property.GetCustomAttribute<ProtoMemberAttribute>() is not { } member)
            {
                continue;
            }
            var held = property.PropertyType.IsGenericType ? property.PropertyType.GenericTypeArguments[0] : property.PropertyType;
            var inner = held.IsSubclassOf(typeof(Record)) ? Of(held) : null;
            var isRequired = member.IsRequired && !property.IsDefined(typeof(MayBeMissingAttribute));
            if (isRequired || inner is { parts.Count: > 0 })
            {
                parts.Add((property, isRequired, inner));
            }
        }
    }

    public static RequiredParts Of(Type type) => Known.GetOrAdd(type, static type => new RequiredParts(type));

    /// <summary>Throws an `InvalidDataException` for the first that is missing.</summary>
    public void Demand(object record)
    {
        foreach (var (property, isRequired, inner) in parts)
        {
            switch (property.GetValue(record))
            {
                case null when isRequired:
                    throw new InvalidDataException($"{record.GetType().Name} without {property.Name}");
                case IList list when inner != null:
                    for (var i = 0; i < list.Count; i++)
                    {
                        inner.Demand(list[i]!);
                    }
                    break;
                case Record part:
                    inner?.Demand(part);
                    break;
            }
        }
    }
}
