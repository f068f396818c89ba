using GameData;
using Records;

namespace ContentBuilder;

/// <summary>The table of views, from the first lines of the views themselves: view NAME CLASS type=full root=top hides.</summary>
public sealed class ViewTable(string[] files) : BundleSource("data/" + nameof(UINameTable), files)
{
    private const int FirstFreeId = 100_000;

    private enum ViewType
    {
        None = 0,
        Full = 1,
        Pop = 2,
    }

    private enum ViewRoot
    {
        Normal = 0,
        Middle = 1,
        Top = 2,
        T2 = 3,
        T3 = 4,
        T4 = 5,
    }

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        var rows = new SortedDictionary<int, UINameTable>();
        foreach (var view in Files.SelectMany(file => MarkupReader.Read(folder, file)).Where(v => v.Kind == "view"))
        {
            output.Try(() =>
            {
                var row = ReadRow(view);
                if (!rows.TryAdd(row.id, row))
                {
                    throw view.Wrong(rows[row.id].name == view.Name
                        ? $"there is a view {view.Name} already, in {Files.First(f => folder.ReadLines(f).Any(l => l.StartsWith($"view {view.Name} ", StringComparison.Ordinal)))}"
                        : $"the id {row.id} belongs to {rows[row.id].name}: give {view.Name} another with id=…");
                }
            });
        }
        output.AddText(AssetPaths.Tables + nameof(UINameTable), new TableShape(nameof(UINameTable)).Write(rows.Values));
    }

    private static UINameTable ReadRow(Element view) => new()
    {
        id = view.Whole("id", IdOf(view.Name)),
        name = view.Name,
        type = (int)view.Choice("type", ViewType.None),
        parent = (int)view.Choice("root", ViewRoot.Normal),
        hideTheVisible = view.Words.Contains("hides") ? 1 : 0,
    };

    /// <summary>The same for a name in every build, so that other tables may refer to it.</summary>
    private static int IdOf(string name) => FirstFreeId + (int)(name.Aggregate(2166136261u, static (hash, c) => (hash ^ c) * 16777619) % 900_000);
}
