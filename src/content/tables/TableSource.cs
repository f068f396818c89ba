using Records;

namespace ContentBuilder;

/// <summary>A table as people write it. Tables with the same rows share a file: A+B.txt.</summary>
public sealed class TableSource(string file) : BundleSource("data/" + Path.GetFileNameWithoutExtension(file), file)
{
    public static string[] TablesOf(string file) => Path.GetFileNameWithoutExtension(file).Split('+');

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var table in TablesOf(file))
        {
            if (!TableShape.Exists(table))
            {
                throw new MistakeException(file, 1, $"there is no table {table}");
            }
            var shape = new TableShape(table);
            var rows = TableText.Read(shape, folder.ReadLines(file), (line, text) => output.Try(() => throw new MistakeException(file, line, text)));
            output.AddText(AssetPaths.Tables + table, shape.Write(rows));
        }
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
