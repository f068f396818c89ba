namespace Game;

/// <summary>Marker files in the persistent data folder that switch off steps of the start; only their presence counts.</summary>
public sealed class SwitchFile
{
    public enum FileName
    {
        /// <summary>Report asset bundles that fail to load.</summary>
        ABCheck = 0,
        /// <summary>Treat the client as up to date.</summary>
        NoUpdate = 1,
    }

    public static SwitchFile Instance { get; } = new();

    public string GetFilePath(FileName name) => PathUtil.Combine(PathSystem.PersistentDataPath, name.ToString());

    public bool IsFileExist(FileName name) => File.Exists(GetFilePath(name));

    public void CreateFile(FileName name) => FileHelper.CreateIfNotExist(GetFilePath(name));
}
