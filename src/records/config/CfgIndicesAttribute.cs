using System.Reflection;

namespace GameData;

/// <summary>Names the columns by which a table is looked up.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class CfgIndicesAttribute(params string[] fieldNames) : Attribute
{
    public List<string> FieldNames { get; } = [.. fieldNames];

    public bool HasField(MemberInfo member) => member is PropertyInfo && HasField(member.Name);

    public bool HasField(string fieldName) => FieldNames.Contains(fieldName);
}
