using ContentBuilder;

namespace Game.Tests;

/// <summary>The game's own content, built as its sources are now.</summary>
public static class BuiltContent
{
    private static readonly Lazy<string> Built = new(static () => Build(Path.Combine(Checkout.Root, "out", "content"), "windows"));

    public static string Folder => Built.Value;

    /// <summary>The same content for another platform: the builder finds all bundles made.</summary>
    public static void CopyTo(string folder, string platform)
    {
        Copy(Path.Combine(Folder, "assets", "windows"), Path.Combine(folder, "assets", platform));
        Copy(Path.Combine(Folder, "StreamingAssets"), Path.Combine(folder, "StreamingAssets"));
        File.Copy(Path.Combine(Folder, "..", "content-index.json"), Path.Combine(folder, "..", "content-index.json"));
        File.Delete(Path.Combine(folder, "StreamingAssets", Catalog.BundleMap));
        Build(folder, platform);
    }

    private static string Build(string folder, string platform)
    {
        var source = new SourceFolder(Checkout.Content);
        Assert.True(IconLibrary.Install(source));
        var builder = new Builder(source, new OutputFolder(folder, platform), ToolStamp.Current);
        // The file that the builder is given by hand too, or each would build the other's views again.
        var game = Path.Combine(Checkout.Root, "src/client/bin/Debug/net10.0/Client.dll");
        Complaints.None(builder.Run(Plan.Make(source, game)).Select(static mistake => mistake.ToString()));
        return folder;
    }

    private static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy));
            File.Copy(file, copy);
        }
    }
}
