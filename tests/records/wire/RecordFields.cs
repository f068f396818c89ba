/*
 * Reads by reflection what record classes declare, and fills records with random values for the
 * tests. RecordField.Of lists the fields of a type, and both the schema and the random records are
 * built from that list. Random and Value call each other for records within records, with depth as
 * the limit. The same seed gives the same record again.
 */
using System.Reflection;
using ProtoBuf;

namespace Records.Tests;

/// <summary>A field of a record class, as its marks declare it.</summary>
public sealed record RecordField(PropertyInfo Property, ProtoMemberAttribute Mark)
{
    public int Tag => Mark.Tag;

    public bool IsRequired => Mark.IsRequired;

    /// <summary>
    /// Being generic is the whole test, so a byte array counts as a single value.
    /// </summary>
    public bool IsList => Property.PropertyType.IsGenericType;

    /// <summary>Of one element, where the field is a list.</summary>
    public Type Type => IsList ? Property.PropertyType.GenericTypeArguments[0] : Property.PropertyType;

    /// <summary>
    /// Each public property needs a ProtoMember mark, as Tag reads it without a check for null.
    /// </summary>
    public static List<RecordField> Of(Type record) =>
        record.GetProperties()
            .Select(property => new RecordField(property, property.GetCustomAttribute<ProtoMemberAttribute>()))
            .OrderBy(field => field.Tag)
            .ToList();
}

public static class AllRecords
{
    public static List<Type> Of(string space) =>
        typeof(Record).Assembly.GetTypes().Where(type => type.Namespace == space && type.IsSubclassOf(typeof(Record))).ToList();

    /// <summary>With most of its fields set, and those of the records it holds.</summary>
    public static Record Random(Type type, Random random, int depth = 1)
    {
        var record = (Record)Activator.CreateInstance(type);
        foreach (var field in RecordField.Of(type))
        {
            // Ends the recursion, also for types that hold themselves: at depth 1 a record gets
            // inner records, but those get none of their own, not even required ones.
            if (field.Type.IsSubclassOf(typeof(Record)) && depth == 0)
            {
                continue;
            }
            if (field.IsList)
            {
                // The record must have created its list itself, since only elements are added
                // here.
                var list = (System.Collections.IList)field.Property.GetValue(record);
                for (var i = random.Next(3); i > 0; i--)
                {
                    list.Add(Value(field.Type, random, depth));
                }
            }
            else if (field.IsRequired || random.Next(4) > 0)
            {
                field.Property.SetValue(record, Value(field.Type, random, depth));
            }
        }
        return record;
    }

    private static object Value(Type type, Random random, int depth) => type switch
    {
        { IsEnum: true } => random.GetItems(type.GetEnumValues().Cast<object>().ToArray(), 1)[0],
        _ when type == typeof(int) => (int)Number(random),
        _ when type == typeof(long) => Number(random),
        _ when type == typeof(uint) => (uint)Number(random),
        _ when type == typeof(ulong) => (ulong)Number(random),
        _ when type == typeof(float) => random.Next(2) == 0 ? random.Next(-9, 9) : (float)(random.NextDouble() * 1e6 - 5e5),
        _ when type == typeof(bool) => random.Next(2) == 0,
        _ when type == typeof(string) => random.GetItems(["", "server", "中文 \"text\"\n", "\\ 𝄞"], 1)[0],
        _ when type == typeof(byte[]) => BitConverter.GetBytes(random.NextInt64()),
        _ => Random(type, random, depth - 1),
    };

    /// <summary>
    /// Mixes values near zero, ints of both signs and the whole range of long, as varints differ in
    /// length with size and sign. Callers cast to narrower types, which keeps the low bits: -1
    /// becomes 4294967295 as a uint.
    /// </summary>
    private static long Number(Random random) => random.Next(4) switch
    {
        0 => random.Next(-2, 3),
        1 => random.Next(),
        2 => -random.Next(),
        _ => random.NextInt64(long.MinValue, long.MaxValue),
    };
}
