using Records;

namespace ContentBuilder;

/// <summary>A table, from all files that have rows of it.</summary>
/// <param name="attributes">the files with sets of attributes, where its rows may have to be compared by them</param>
public class TableSource(string table, IEnumerable<string> files, params IEnumerable<string> attributes) : BundleSource("data/" + table, files.Union(attributes))
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        void Note(TableLine line, string text) => output.Try(() => throw new MistakeException(line.File, line.Number, text));
        var lines = Files.SelectMany(file => TableFile.Read(file, folder.ReadLines(file), Note).GetValueOrDefault(table, []));
        var shape = new TableShape(table);
        var rows = TableText.ReadWithLines(shape, lines, Note);
        output.AddTable(shape, [.. rows.Select(found => found.Row)]);
        if (Upgrades.Has(table))
        {
            var sets = attributes.SelectMany(file => TableFile.RowsOf<GameData.Attrs>(file, folder.ReadLines(file)));
            Upgrades.FindMistakes(table, rows, sets).ToList().ForEach(mistake => Note(mistake.Line, mistake.Text));
        }
        var references = new RowReferences(shape);
        output.Record.RowUses.AddRange(rows
            .SelectMany(found => references.In(found.Row).Select(named => new RowUse(named.Column, named.Table, named.Name, found.Line.File, found.Line.Number)))
            .DistinctBy(use => (use.Table, use.Name)));
    }
}

/// <summary>The tables that nobody has written yet: the game reads them as empty ones.</summary>
public sealed class EmptyTables(IEnumerable<string> tables) : BundleSource("data/empty", tables.Select(t => $"tables/{t}.txt"))
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var file in Files)
        {
            output.AddTable(new TableShape(Path.GetFileNameWithoutExtension(file)), []);
        }
    }
}

/// <summary>A file in which no table can be found: its name is misspelt.</summary>
public sealed class NoTable(string file) : BundleSource("data/none", file)
{
    public override void Build(SourceFolder folder, BundleOutput output) =>
        output.Try(() => throw new MistakeException(
            file,
            1,
            $"there is no table {Path.GetFileNameWithoutExtension(file)}; a new one needs its row class in src/records/config/records"));
}
