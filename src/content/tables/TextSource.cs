/*
 * Gathers the game's texts from text files and quest scripts into one table. Build passes each
 * line to Read, which splits it into id and text, and Add keeps the row unless its id is taken.
 * Rows and places collect over the whole Build, across files, so an object is meant for a single
 * one.
 */
using System.Globalization;
using GameData;
using Records;

namespace ContentBuilder;

/// <summary>
/// The game's texts: an id, a blank, the text; \n stays as it is, the game breaks the line. "630001.. 赵 钱 孙" gives each word
/// an id of its own, counting up. What the quests tell comes from their scripts.
/// </summary>
public sealed class TextSource(string[] files, string[] scripts, string[] tables) : BundleSource("data/" + nameof(ChineseData), [.. files, .. scripts, .. (scripts.Length > 0 ? tables : [])])
{
    /// <summary>
    /// Where each id stood first, for the message about a second one.
    /// </summary>
    private readonly Dictionary<int, (string File, int Line)> places = [];
    private readonly List<object> rows = [];

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var file in files)
        {
            var lines = folder.ReadLines(file);
            for (var i = 0; i < lines.Length; i++)
            {
                var number = i + 1;
                // Empty lines and those with # are skipped, but still counted in the number.
                if (lines[i].Trim() is { Length: > 0 } line && !line.StartsWith('#'))
                {
                    output.Try(() => Read(line, file, number));
                }
            }
        }
        if (scripts.Length > 0)
        {
            // Mistakes in the scripts are dropped here, since QuestSource reports them; otherwise
            // they would come twice.
            rows.AddRange(QuestSource.Read(folder, scripts, tables, files, static (_, _) => { }, out _).Texts);
        }
        output.AddTable(new TableShape(nameof(ChineseData)), rows);
    }

    private void Read(string line, string file, int number)
    {
        // Only the first blank divides, later ones belong to the text. An id alone gets an empty
        // text.
        var blank = line.IndexOf(' ');
        var key = blank < 0 ? line : line[..blank];
        var text = blank < 0 ? "" : line[(blank + 1)..];
        var isRange = key.EndsWith("..", StringComparison.Ordinal);
        if (!int.TryParse(isRange ? key[..^2] : key, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var id))
        {
            throw new MistakeException(file, number, $"a line starts with the text's id, not with '{key}'");
        }
        if (!isRange)
        {
            Add(id, text, file, number);
            return;
        }
        // "630001.. 赵 钱 孙" gives 630001 to 630003. If one id is taken, the words before it keep
        // their rows and the rest of the line is left out.
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            Add(id++, word, file, number);
        }
    }

    private void Add(int id, string text, string file, int line)
    {
        // TryAdd leaves the first place as it was, so the message can point to it.
        if (!places.TryAdd(id, (file, line)))
        {
            throw new MistakeException(file, line, $"text {id} stands in {places[id].File}:{places[id].Line} already");
        }
        rows.Add(new ChineseData { id = id, content = text });
    }
}
