using ContentBuilder;

namespace Game.Tests.Content;

/// <summary>A small folder of sources that is built into another, both gone afterwards.</summary>
public sealed class ContentFolder : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("content-").FullName;

    public ContentFolder(params (string File, string Text)[] files)
    {
        Write(Style.File, "colour gold=#e9c46f paper=#f6ecd6 shade=#0a0e1a\nletters body=20");
        foreach (var (file, text) in files)
        {
            Write(file, text);
        }
    }

    /// <summary>Counts the bundles that the last build made anew.</summary>
    public int BuiltCount { get; private set; }

    public string OutputPath => Path.Combine(root, "out", "content");

    public void Write(string file, string text)
    {
        var path = Path.Combine(root, "content", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        File.WriteAllText(path, text);
    }

    public string Read(string file) => File.ReadAllText(Path.Combine(root, "content", file));

    public void Delete(string file) => File.Delete(Path.Combine(root, "content", file));

    /// <summary>The mistakes that were found.</summary>
    /// <param name="gameAssembly">whose classes the content is checked against</param>
    public string[] Build(string gameAssembly = null)
    {
        var source = new SourceFolder(Path.Combine(root, "content"));
        var builder = new Builder(source, new OutputFolder(OutputPath, "windows"), "test");
        // Painting what all models share takes half a second.
        var hasModels = ((string[])["models", "scenes", "effects"]).Any(kind => source.Files(kind, "").Length > 0);
        var mistakes = builder.Run([.. Plan.Make(source, gameAssembly).Where(part => hasModels || part.Bundle != "model/parts")]);
        BuiltCount = builder.BuiltCount;
        return [.. mistakes.Select(m => m.ToString())];
    }

    public AssetBundle Load(string bundle) => AssetBundle.LoadFile(Path.Combine(OutputPath, "assets", "windows", bundle + ".vbnd"));

    public string ReadList(string name) => File.ReadAllText(Path.Combine(OutputPath, "StreamingAssets", name));

    public void Dispose() => Directory.Delete(root, true);
}
