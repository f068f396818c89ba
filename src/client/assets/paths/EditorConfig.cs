using System.Text.Json;

namespace Game;

public class EditorConfigData
{
    /// <summary>Records the names of loaded bundles into the core list of sub-packages.</summary>
    public bool IsLoadRecordEnable { get; set; }

    /// <summary>A folder of built bundles, absolute or below the working folder.</summary>
    public string AssetBundlePath { get; set; } = "";
}

/// <summary>Settings for content makers, read in editor mode only.</summary>
public class EditorConfig : Singleton<EditorConfig>
{
    private static readonly JsonSerializerOptions Pretty = new() { WriteIndented = true };

    public EditorConfigData Data;
    public string ConfigFile;

    public void Init()
    {
        if (!Application.IsEditor || Data != null)
        {
            return;
        }
        ConfigFile = Path.Combine(Directory.GetCurrentDirectory(), "Config/EditorConfig.json");
        Data = File.Exists(ConfigFile) ? Read() : new EditorConfigData();
    }

    public void Save()
    {
        if (Data == null)
        {
            return;
        }
        if (!File.Exists(ConfigFile))
        {
            Log.Error("文件不存在 :" + ConfigFile);
            return;
        }
        File.WriteAllText(ConfigFile, JsonSerializer.Serialize(Data, Pretty));
    }

    private EditorConfigData Read()
    {
        try
        {
            return JsonSerializer.Deserialize<EditorConfigData>(File.ReadAllText(ConfigFile)) ?? new EditorConfigData();
        }
        catch (JsonException e)
        {
            Log.Error($"{ConfigFile}: {e.Message}");
            return new EditorConfigData();
        }
    }
}
