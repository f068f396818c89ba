using Records;

namespace ContentBuilder;

/// <summary>The stances and clips of all files, by names that are unique in the whole game, and how actions fade into each other.</summary>
public sealed class ClipLibrary
{
    public const string Folder = "clips";
    public const string FadeTable = "tables/ActionFuse.txt";

    private readonly List<GameData.ActionFuse> fades;

    public ClipLibrary(SourceFolder folder)
    {
        var elements = folder.Files(Folder, ".txt").SelectMany(file => MarkupReader.Read(folder, file)).ToList();
        Stances = Index(elements, "stance");
        Clips = Index(elements, "clip");
        fades = folder.Has(FadeTable) ? TableFile.RowsOf<GameData.ActionFuse>(FadeTable, folder.ReadLines(FadeTable)) : [];
    }

    public IReadOnlyDictionary<string, Element> Stances { get; }

    public IReadOnlyDictionary<string, Element> Clips { get; }

    /// <summary>Which part of the first action the fade into the second takes.</summary>
    public float FindFade(string from, string to) =>
        fades.Find(row => row.action == from) is { } found && typeof(GameData.ActionFuse).GetProperty(to)?.GetValue(found) is float part ? part : 0;

    private static Dictionary<string, Element> Index(IEnumerable<Element> elements, string kind)
    {
        var index = new Dictionary<string, Element>();
        foreach (var element in elements.Where(e => e.Kind == kind))
        {
            if (!index.TryAdd(element.Name, element))
            {
                throw element.Wrong($"there is a {kind} '{element.Name}' in {index[element.Name].File}:{index[element.Name].Line} already");
            }
        }
        return index;
    }
}
