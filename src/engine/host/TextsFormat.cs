using System.Text.Json.Serialization;

namespace Engine;

/// <summary>Reads texts by their names without looking at types first, which would hold up the start.</summary>
[JsonSerializable(typeof(Dictionary<string, string>))]
public sealed partial class TextsFormat : JsonSerializerContext;
