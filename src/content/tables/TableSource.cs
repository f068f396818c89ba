using Records;

namespace ContentBuilder;

/// <summary>A table, from all files that have rows of it.</summary>
public sealed class TableSource(string table, IEnumerable<string> files) : BundleSource("data/" + table, files)
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        void Note(TableLine line, string text) => output.Try(() => throw new MistakeException(line.File, line.Number, text));
        var lines = Files.SelectMany(file => TableFile.Read(file, folder.ReadLines(file), Note).GetValueOrDefault(table, []));
        var shape = new TableShape(table);
        output.AddText(AssetPaths.Tables + table, shape.Write(TableText.Read(shape, lines, Note)));
    }
}

/// <summary>The tables that nobody has written yet: the game reads them as empty ones.</summary>
public sealed class EmptyTables(IEnumerable<string> tables) : BundleSource("data/empty", tables.Select(t => $"tables/{t}.txt"))
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var file in Files)
        {
            output.AddText(AssetPaths.Tables + Path.GetFileNameWithoutExtension(file), []);
        }
    }
}

/// <summary>A file in which no table can be found: its name is misspelt.</summary>
public sealed class NoTable(string file) : BundleSource("data/none", file)
{
    public override void Build(SourceFolder folder, BundleOutput output) =>
        output.Try(() => throw new MistakeException(file, 1, $"there is no table {Path.GetFileNameWithoutExtension(file)}"));
}
