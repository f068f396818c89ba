namespace Game.Tests;

/// <summary>The folders of a game that a test starts: its content and the player's files. What lies in them goes at the end.</summary>
public sealed class GameFolder : IDisposable
{
    private readonly string contentBefore = Application.DataPath;
    private readonly string userBefore = Application.PersistentDataPath;

    /// <param name="content">one that is built already</param>
    public GameFolder(string content = null)
    {
        Use(content ?? Content, User);
        Directory.CreateDirectory(User);
    }

    public string Content { get; } = Directory.CreateTempSubdirectory("game-").FullName;

    public string User => Path.Combine(Content, "user");

    public void Dispose()
    {
        Use(contentBefore, userBefore);
        Directory.Delete(Content, true);
    }

    private static void Use(string content, string user)
    {
        Application.DataPath = content;
        Application.PersistentDataPath = user;
        AppConst.ResourcePath = null;
        PathSystem.Init();
    }
}
