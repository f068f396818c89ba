using System.Text.Json;

namespace Game;

public static class SerializeUtility
{
    private static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    /// <summary>Copies every file that matches, at any depth, to the same place below the other folder; what is there is replaced.</summary>
    /// <param name="suffix">A search pattern, such as an asterisk and an extension.</param>
    public static void CopyFiles(string fromDir, string suffix, string toDir)
    {
        foreach (var file in Directory.GetFiles(fromDir, suffix, SearchOption.AllDirectories))
        {
            var target = Path.Combine(toDir, Path.GetRelativePath(fromDir, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target, true);
        }
    }

    /// <summary>The folder that holds a platform's resources on the servers; null for a platform without one.</summary>
    public static string? GetRuntimePlatformFolderName(Platform platform)
    {
        var name = platform switch
        {
            Platform.Android => "android",
            Platform.IPhone => "ios",
            Platform.Desktop when OperatingSystem.IsMacOS() => "osx",
            Platform.Desktop => "windows",
            _ => null,
        };
        if (name is null)
        {
            Log.Info("Target not implemented.");
        }
        return name;
    }

    public static void SerializeToJson(IJsonSerializable data, string path) => File.WriteAllText(path, data.ToJson());

    /// <summary>One element a line.</summary>
    public static void SerializeList<T>(List<T> list, string indexPath) =>
        File.WriteAllLines(indexPath, list.Select(element => element?.ToString() ?? ""));

    /// <summary>Reads what <see cref="XDict{TKey,TValue}.ToJson"/> writes. Null for an empty text, and for a broken one after an error in the log.</summary>
    public static XDict<T, U>? DeserializeXDictFromMemory<T, U>(string? json)
    {
        if (string.IsNullOrEmpty(json))
        {
            return null;
        }
        try
        {
            var dict = JsonSerializer.Deserialize<XDict<T, U>>(json, Fields);
            if (dict?.Keys?.Count == dict?.Values?.Count)
            {
                return dict;
            }
            Log.Error($"a dictionary has {dict?.Keys?.Count} keys for {dict?.Values?.Count} values");
        }
        catch (JsonException e)
        {
            Log.Error($"a dictionary can't be read: {e.Message}");
        }
        return null;
    }

    public static XDict<T, U>? DeserializeXDict<T, U>(string path) => DeserializeXDictFromMemory<T, U>(File.ReadAllText(path));
}
