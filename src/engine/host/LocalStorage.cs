using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>Small values kept from run to run in one file, which is replaced whole.</summary>
public static class LocalStorage
{
    private static readonly Lock Gate = new();
    private static Dictionary<string, string>? values;
    private static bool isChanged;

    /// <summary>None: the values live in memory only, as tests want it.</summary>
    public static string? File { get; private set; }

    public static bool HasKey(string key)
    {
        lock (Gate)
        {
            return Values.ContainsKey(key);
        }
    }

    public static string GetString(string key, string fallback = "")
    {
        lock (Gate)
        {
            return Values.GetValueOrDefault(key, fallback);
        }
    }

    public static int GetInt(string key, int fallback = 0) =>
        int.TryParse(GetString(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public static void SetString(string key, string value)
    {
        lock (Gate)
        {
            Values[key] = value ?? "";
            isChanged = true;
        }
    }

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static void DeleteAll()
    {
        lock (Gate)
        {
            Values.Clear();
            isChanged = true;
        }
    }

    public static void Save()
    {
        lock (Gate)
        {
            if (File is null || !isChanged)
            {
                return;
            }
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(File)!);
                System.IO.File.WriteAllText(File + ".new", JsonSerializer.Serialize(Values, TextsFormat.Default.DictionaryStringString));
                System.IO.File.Move(File + ".new", File, true);
                isChanged = false;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Error($"the settings can't be saved in '{File}': {e.Message}");
            }
        }
    }

    internal static void Open(string? file)
    {
        lock (Gate)
        {
            File = file;
            values = null;
            isChanged = false;
        }
    }

    private static Dictionary<string, string> Values => values ??= Read();

    private static Dictionary<string, string> Read()
    {
        if (File is null || !System.IO.File.Exists(File))
        {
            return [];
        }
        try
        {
            return JsonSerializer.Deserialize(System.IO.File.ReadAllText(File), TextsFormat.Default.DictionaryStringString) ?? [];
        }
        catch (Exception e) when (e is JsonException or IOException)
        {
            Log.Error($"the settings in '{File}' can't be read and start anew: {e.Message}");
            return [];
        }
    }
}
