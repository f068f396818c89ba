namespace Engine;

/// <summary>
/// Marks what belongs to an object's template: a non-public field, or a plain data class held in a field.
/// Public fields of simple types are part of it without a mark.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class SavedAttribute : Attribute;

/// <summary>Keeps a public field out of templates and copies.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotSavedAttribute : Attribute;
