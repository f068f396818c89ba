namespace Game.Tests;

/// <summary>Where the sources of code and content lie.</summary>
public static class Checkout
{
    public static string Root { get; } = Find(AppContext.BaseDirectory);

    public static string Content => Path.Combine(Root, "content");

    private static string Find(string folder) => File.Exists(Path.Combine(folder, "Game.slnx")) ? folder : Find(Path.GetDirectoryName(folder)!);
}
