namespace GameData;

/// <summary>Several rows of the table have the same key: they are looked for by further columns too.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class RepeatedKeyAttribute : Attribute;
