using System.Text.Encodings.Web;
using System.Text.Json;

namespace Game;

public interface IJsonSerializable
{
    string ToJson();
}

public static class ExportJsonTools
{
    // Files of our own: Chinese texts stay readable in them.
    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Writes the table as one line, in place of what the file held.</summary>
    public static void ExportJSON<T>(string absPath, Dictionary<string, T> hashTable) =>
        File.WriteAllText(absPath, JsonSerializer.Serialize(hashTable, Readable) + Environment.NewLine);
}

public static partial class Utils
{
    /// <summary>Reads the file's first line only, which is what <see cref="ExportJsonTools.ExportJSON"/> writes.</summary>
    public static Dictionary<string, object?>? ReadFromJson(string absPath) => ReadFromMemory(File.ReadLines(absPath).FirstOrDefault());

    /// <summary>
    /// The members of a JSON object, or null for anything else. Their values are text, long, double, bool, null,
    /// a list of such values or another table.
    /// </summary>
    public static Dictionary<string, object?>? ReadFromMemory(string? text)
    {
        try
        {
            using var json = JsonDocument.Parse(text ?? "");
            return Value(json.RootElement) as Dictionary<string, object?>;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static object? Value(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.Object => Members(json),
        JsonValueKind.Array => json.EnumerateArray().Select(Value).ToList(),
        JsonValueKind.String => json.GetString(),
        JsonValueKind.Number => json.TryGetInt64(out var whole) ? (object)whole : json.GetDouble(),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => null,
    };

    private static Dictionary<string, object?> Members(JsonElement json)
    {
        var members = new Dictionary<string, object?>();
        foreach (var member in json.EnumerateObject())
        {
            members[member.Name] = Value(member.Value);
        }
        return members;
    }
}
