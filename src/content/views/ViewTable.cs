using GameData;
using Records;

namespace ContentBuilder;

/// <summary>
/// The table of views, from the first lines of the views themselves: view NAME CLASS type=full root=top hides. And those of
/// their widgets that have a sound= of their own or a widget= number, by which other tables refer to them.
/// </summary>
public sealed class ViewTable(string[] files, ViewKit kit, IEnumerable<string> shared) : BundleSource("data/" + nameof(UINameTable), [.. files, .. shared])
{
    private const int FirstFreeId = 100_000;

    private readonly SortedDictionary<int, UIWidgetTable> widgets = [];
    private readonly List<Audio2UI> sounds = [];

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
        foreach (var view in files.SelectMany(file => MarkupReader.Read(folder, file)).Where(v => v.Kind == "view"))
        {
            output.Try(() =>
            {
                var row = ReadRow(view);
                if (!rows.TryAdd(row.id, row))
                {
                    throw view.Wrong(rows[row.id].name == view.Name
                        ? $"there is a view {view.Name} already, in {files.First(f => folder.ReadLines(f).Any(l => l.StartsWith($"view {view.Name} ", StringComparison.Ordinal)))}"
                        : $"the id {row.id} belongs to {rows[row.id].name}: give {view.Name} another with id=…");
                }
                AddWidgetsIn(row, view, output);
            });
        }
        output.AddTable(new TableShape(nameof(UINameTable)), rows.Values);
        output.AddTable(new TableShape(nameof(UIWidgetTable)), widgets.Values);
        output.AddTable(new TableShape(nameof(Audio2UI)), sounds);
    }

    private static UINameTable ReadRow(Element view) => new()
    {
        id = view.Whole("id", IdOf(view.Name)),
        name = view.Name,
        type = (int)view.Choice("type", ViewType.None),
        parent = (int)view.Choice("root", ViewRoot.Normal),
        hideTheVisible = view.Words.Contains("hides") ? 1 : 0,
    };

    private void AddWidgets(UINameTable view, Element use, BundleOutput output)
    {
        var element = kit.Pieces.Expand(use);
        if (element.Has("sound") || element.Get("widget", "").Length > 0) // pieces pass on an empty one
        {
            AddWidget(view, element);
            output.Refer("sound", nameof(Audio), element.Whole("sound", 0), use);
        }
        AddWidgetsIn(view, element, output);
    }

    private void AddWidgetsIn(UINameTable view, Element element, BundleOutput output)
    {
        foreach (var child in element.Children.SelectMany(Repetition.Unfold))
        {
            AddWidgets(view, child, output);
        }
    }

    /// <summary>Widgets of one name in one view share their row.</summary>
    private void AddWidget(UINameTable view, Element element)
    {
        var name = element.Get("name", element.Name);
        if (element.Has("panel"))
        {
            name += ';' + element.Get("panel", "");
        }
        var id = element.Whole("widget", IdOf($"{view.name}/{name}"));
        if (!widgets.TryAdd(id, new UIWidgetTable { id = id, uiId = view.id, widgetName = name })
            && (widgets[id].uiId, widgets[id].widgetName) != (view.id, name))
        {
            throw element.Wrong($"the number {id} belongs to {widgets[id].widgetName}: give {name} another with widget=…");
        }
        if (element.Has("sound"))
        {
            sounds.Add(new Audio2UI { id = sounds.Count + 1, widgetId = id, audioId = element.Whole("sound", 0) });
        }
    }

    /// <summary>The same for a name in every build, so that other tables may refer to it.</summary>
    private static int IdOf(string name) => FirstFreeId + (int)(name.Aggregate(2166136261u, static (hash, c) => (hash ^ c) * 16777619) % 900_000);
}
