using System.Text.Json;
using System.Text.Json.Serialization;

namespace Practice;

/// <summary>The world in one file of text, written whole or not at all.</summary>
public static class WorldFile
{
    internal static readonly JsonSerializerOptions Json = new()
    {
        WriteIndented = true,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        PreferredObjectCreationHandling = JsonObjectCreationHandling.Populate, // the records' lists have no setter
    };

    public static World Read(string path)
    {
        if (!File.Exists(path))
            return new World();
        try
        {
            return JsonSerializer.Deserialize<World>(File.ReadAllBytes(path), Json)!;
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"{path}({e.LineNumber + 1}): {e.Message}", e);
        }
    }

    public static void Write(World world, string path)
    {
        world.StoreOwned();
        world.Roles.ForEach(role => role.StoreOwned());
        string unfinished = path + ".new";
        using (var file = File.Create(unfinished))
        {
            JsonSerializer.Serialize(file, world, Json);
            file.Flush(flushToDisk: true);
        }
        File.Move(unfinished, path, overwrite: true);
    }
}
