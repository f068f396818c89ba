namespace ContentBuilder;

/// <summary>Which files make which bundle.</summary>
public static class Plan
{
    public static List<BundleSource> Make(SourceFolder folder) =>
        [.. Tables(folder), .. Pictures(folder)];

    private static IEnumerable<BundleSource> Tables(SourceFolder folder)
    {
        var files = folder.Files("tables", ".txt");
        var written = files.Select(Path.GetFileNameWithoutExtension).OfType<string>().ToHashSet();
        written.Add(nameof(GameData.ChineseData));
        yield return new TextSource(folder.Files("texts", ".txt"));
        yield return new EmptyTables(TableShape.AllTables.Where(table => !written.Contains(table)));
        foreach (var file in files)
        {
            yield return new TableSource(Path.GetFileNameWithoutExtension(file), file);
        }
    }

    /// <summary>An atlas is a list, a folder of drawings of the same name, or both.</summary>
    private static IEnumerable<BundleSource> Pictures(SourceFolder folder)
    {
        var drawings = new DrawingSet(folder);
        var shared = folder.Files(DrawingSet.ShapeFolder, ".svg").Append(Style.File).ToArray();
        var files = folder.Files("pictures", "").Where(f => !f.StartsWith(DrawingSet.ShapeFolder, StringComparison.Ordinal));
        foreach (var atlas in files.GroupBy(f => Path.ChangeExtension(f.Split('/')[1], null)))
        {
            yield return new AtlasSource(atlas.Key, drawings, [.. atlas, .. shared]);
        }
        foreach (var file in folder.Files("textures", ".svg"))
        {
            yield return new TextureSource(Path.GetFileNameWithoutExtension(file), drawings, [file, Style.File]);
        }
    }
}
