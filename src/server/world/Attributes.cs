/*
 * Keeps one total for each attribute type, with 0 for a type that was never set, and copies the
 * totals into records by the names of their properties. The Add methods build on the indexer, and
 * Fill asks FieldsOf which properties of a record match a type.
 */
using Records;
using PropertyInfo = System.Reflection.PropertyInfo;

namespace Practice;

/// <summary>The numbers of a role, summed up from all that gives it some.</summary>
public sealed class Attributes : IAttrValues
{
    /// <summary>
    /// Shared by all instances, so that reflection runs once for each record type; FieldsOf locks
    /// it.
    /// </summary>
    private static readonly Dictionary<Type, List<(PropertyInfo Field, AttrType Type)>> Fields = [];
    private readonly Dictionary<AttrType, long> values = [];

    public long this[AttrType type]
    {
        get => values.GetValueOrDefault(type);
        set => values[type] = value;
    }

    public IEnumerable<AttrType> Types => values.Keys;

    public long GetValue(AttrType type) => this[type];

    public void Add(AttrType type, long value) => this[type] += value;

    /// <summary>A row of attributes, so many times.</summary>
    public void Add(Attrs? row, int times = 1)
    {
        // A null row adds nothing, and of two uneven lists the longer one's rest is ignored.
        for (int i = 0; row != null && i < Math.Min(row.attrs.Count, row.values.Count); i++)
        {
            // Cast before multiplying, so the product is worked out as a long.
            Add((AttrType)row.attrs[i], (long)row.values[i] * times);
        }
    }

    public void Add(IEnumerable<ExcellentAttr> attributes)
    {
        foreach (var attribute in attributes)
        {
            Add((AttrType)attribute.attrId, attribute.value);
        }
    }

    /// <summary>A base number with the per mille on top of it.</summary>
    public long Amended(AttrType type, AttrType amend) => (long)((this[amend] * 0.001 + 1) * this[type]);

    /// <summary>Writes what a record has fields for.</summary>
    public T Fill<T>(T record) where T : Record
    {
        foreach (var (field, type) in FieldsOf(typeof(T)))
        {
            long value = this[type];
            // A property that is not a long gets an int held to its range: 3,000,000,000 is
            // written as 2,147,483,647.
            field.SetValue(record, field.PropertyType == typeof(long) ? value : (object)(int)Math.Clamp(value, int.MinValue, int.MaxValue));
        }
        return record;
    }

    private static List<(PropertyInfo Field, AttrType Type)> FieldsOf(Type record)
    {
        lock (Fields)
        {
            if (!Fields.TryGetValue(record, out var fields))
            {
                // Properties without an attribute come back from TypeOf as 0 and are left out.
                fields = [.. record.GetProperties().Select(field => (field, TypeOf(field.Name))).Where(pair => pair.Item2 != 0)];
                Fields.Add(record, fields);
            }
            return fields;
        }
    }

    /// <summary>
    /// Three properties are named differently from their attributes; the others are matched by
    /// name, whatever the case.
    /// </summary>
    private static AttrType TypeOf(string field) => field switch
    {
        nameof(SimpleBaseInfo.AtkSpeed) => AttrType.ActSpeed,
        nameof(CityBaseInfo.CrossCompetitiveCurrency) => AttrType.KuaFuCompetitiveCurrency,
        nameof(CityBaseInfo.FriendshipValue) => AttrType.FriendshipPoint,
        _ => Enum.TryParse<AttrType>(field, true, out var type) ? type : 0,
    };
}
