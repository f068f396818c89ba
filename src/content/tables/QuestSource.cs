/*
 * Reads the quest scripts into a QuestBook and adds a table for each name in QuestBook.Tables.
 * Read first gathers the names that scripts may use from the tables and texts, then reads the
 * scripts against them. TextSource calls it as well, for the texts in the same book.
 */
using Records;

namespace ContentBuilder;

/// <summary>The tables that the quest scripts make. They depend on whoever and whatever the scripts name.</summary>
public sealed class QuestSource(string[] scripts, string[] tables, string[] texts) : BundleSource("data/quests", [.. scripts, .. tables, .. texts])
{
    public const string Folder = "quests";

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        // Each mistake is thrown within a Try of its own, so it is reported at its line and the
        // reading goes on.
        var book = Read(folder, scripts, tables, texts, (line, text) => output.Try(() => throw new MistakeException(line.File, line.Number, text)), out var names);
        output.IsJudged = names.IsWhole;
        foreach (var table in QuestBook.Tables)
        {
            output.AddTable(new TableShape(table), [.. book.RowsOf(table)]);
        }
    }

    /// <summary>Mistakes in tables are reported where these are built.</summary>
    public static QuestBook Read(SourceFolder folder, string[] scripts, string[] tables, string[] texts, Action<TableLine, string> mistake, out QuestNames names)
    {
        // Rows of one table may stand in several files; they are joined under its name.
        var lines = tables.SelectMany(file => TableFile.Read(file, folder.ReadLines(file), static (_, _) => { }))
            .GroupBy(found => found.Key)
            .ToDictionary(table => table.Key, table => table.SelectMany(found => found.Value).ToList());
        names = new QuestNames(lines, texts.SelectMany(folder.ReadLines));
        // Lines count from 1, as mistakes name them.
        return QuestBook.Read(scripts.SelectMany(file => folder.ReadLines(file).Select((text, i) => new TableLine(file, i + 1, text))), names, mistake);
    }
}
