namespace Game;

/// <summary>What the command line says of this run.</summary>
public class LaunchOptions
{
    public const string Usage = "usage: [--server WEB-ADDRESS] [--content FOLDER] [--data FOLDER]";

    /// <summary>The web address of the server list and the updates.</summary>
    public string? Server;

    /// <summary>The built content.</summary>
    public string? Content;

    /// <summary>Where the player's settings and downloads are kept.</summary>
    public string? Data;

    public HostOptions Host => new()
    {
        Title = "九霄剑歌",
        StorageFile = Path.Combine(Data ?? Application.PersistentDataPath, "settings.json"),
    };

    /// <summary>Null when an option is unknown or lacks its value.</summary>
    public static LaunchOptions? Parse(string[] args)
    {
        var options = new LaunchOptions();
        for (var i = 0; i < args.Length; i += 2)
        {
            var value = i + 1 < args.Length ? args[i + 1] : null;
            switch (args[i])
            {
                case "--server" when value != null:
                    options.Server = value;
                    break;
                case "--content" when value != null:
                    options.Content = value;
                    break;
                case "--data" when value != null:
                    options.Data = value;
                    break;
                default:
                    return null;
            }
        }
        return options;
    }

    public void Apply()
    {
        Application.DataPath = Content ?? Application.DataPath;
        Application.PersistentDataPath = Data ?? Application.PersistentDataPath;
        Directory.CreateDirectory(Application.PersistentDataPath);
        if (Server != null)
        {
            AppConst.UseServer(Server);
        }
    }
}
