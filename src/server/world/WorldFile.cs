using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Practice;

/// <summary>The world in one file of text, written whole or not at all, and by one server at a time.</summary>
public sealed class WorldFile : IDisposable
{
    public static readonly JsonSerializerOptions Json = new()
    {
        WriteIndented = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals, // one such number would end all saving
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        PreferredObjectCreationHandling = JsonObjectCreationHandling.Populate, // the records' lists have no setter
    };

    private readonly string path;
    private readonly Journal log;
    private readonly FileStream inUse;

    public WorldFile(string path, Journal log)
    {
        this.path = path;
        this.log = log;
        string sign = path + ".lock";
        try
        {
            inUse = new FileStream(sign, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
        }
        catch (IOException e) when (File.Exists(sign))
        {
            throw new IOException($"The game is already open: a server plays in {path}.", e);
        }
    }

    /// <summary>None if there is no file yet.</summary>
    public World? Read()
    {
        if (!File.Exists(path))
        {
            return null;
        }

        try
        {
            return JsonSerializer.Deserialize<World>(File.ReadAllBytes(path), Json);
        }
        catch (JsonException e)
        {
            Dispose();
            throw new InvalidDataException($"{path}({e.LineNumber + 1}): {e.Message}", e);
        }
    }

    public void Write(World world)
    {
        world.Own<GuildRoster>().All.ForEach(guild => guild.StoreOwned(log));
        world.StoreOwned(log);
        world.Roles.ForEach(role => role.StoreOwned(log));
        string unfinished = path + ".new";
        using (var file = File.Create(unfinished))
        {
            JsonSerializer.Serialize(file, world, Json);
            file.Flush(flushToDisk: true);
        }
        File.Move(unfinished, path, overwrite: true);
    }

    public void Dispose() => inUse.Dispose();
}
