namespace Game;

/// <summary>What the command line says of this run.</summary>
public class LaunchOptions
{
    public const string Usage = "usage: [--server WEB-ADDRESS] [--content FOLDER] [--data FOLDER] [--developer]";

    public const string Title = "九霄剑歌";

    /// <summary>The web address of the server list and the updates.</summary>
    public string? Server;

    /// <summary>The built content.</summary>
    public string? Content;

    /// <summary>Where the player's settings and downloads are kept.</summary>
    public string? Data;

    /// <summary>With the console and the views that developers try the game with.</summary>
    public bool IsForDevelopers;

    public HostOptions Host => new()
    {
        Title = Title,
        StorageFile = Path.Combine(Data ?? Application.PersistentDataPath, "settings.json"),
    };

    /// <summary>Null when an option is unknown or lacks its value.</summary>
    public static LaunchOptions? Parse(string[] args)
    {
        var options = new LaunchOptions();
        var words = new Queue<string>(args);
        while (words.TryDequeue(out var option))
        {
            if (option == "--developer")
            {
                options.IsForDevelopers = true;
                continue;
            }
            if (!words.TryDequeue(out var value))
            {
                return null;
            }
            switch (option)
            {
                case "--server":
                    options.Server = value;
                    break;
                case "--content":
                    options.Content = value;
                    break;
                case "--data":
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
        ClientGMManager.IsForDevelopers = IsForDevelopers;
        if (Server != null)
        {
            AppConst.UseServer(Server);
        }
    }
}
