using System.Collections.Concurrent;

namespace ContentBuilder;

/// <summary>Reads lists of pictures: a line names a shape of pictures/shapes, the pictures to make of it and its open values.</summary>
public sealed class DrawingSet(SourceFolder folder)
{
    public const string ShapeFolder = "pictures/shapes";

    private readonly ConcurrentDictionary<string, Drawing> drawings = [];
    private readonly Lazy<Style> style = new(() => Style.Read(folder));
    private readonly IconLibrary icons = new(folder);

    public List<Picture> DrawList(string file, BundleOutput output) => Draw(folder.Has(file) ? MarkupReader.Read(folder, file) : [], output);

    public List<Picture> Draw(List<Element> lines, BundleOutput output)
    {
        var pictures = new List<Picture>[lines.Count];
        Parallel.For(0, lines.Count, i =>
        {
            pictures[i] = [];
            output.Try(() =>
            {
                var drawing = Find($"{ShapeFolder}/{lines[i].Kind}.svg", lines[i]);
                pictures[i].AddRange(NamesOf(lines[i]).Select(p => drawing.Draw(p.Name, p.Text, lines[i], style.Value, icons)));
            });
        });
        lines.ForEach(output.CheckValues);
        return [.. pictures.SelectMany(p => p)];
    }

    /// <summary>digit_* "0123" stands for digit_0 to digit_3, each with its letter.</summary>
    private static IEnumerable<(string Name, string? Text)> NamesOf(Element line) => line.Words.SelectMany(name =>
        name.EndsWith('*') && line.Text is { } letters
            ? letters.Select(letter => (name[..^1] + letter, (string?)letter.ToString()))
            : [(name, line.Text)]);

    /// <summary>A shape with the values of the element that uses it.</summary>
    public Picture Draw(string shape, Element use) => Find($"{ShapeFolder}/{shape}.svg", use).Draw(shape, null, use, style.Value, icons);

    /// <summary>A drawing that is one picture.</summary>
    public Picture DrawFile(string file)
    {
        var use = new Element(file, 1, "svg");
        return Find(file, use).Draw(Path.GetFileNameWithoutExtension(file), null, use, style.Value, icons);
    }

    private Drawing Find(string file, Element use)
    {
        if (!folder.Has(file))
        {
            throw use.Wrong($"there is no shape '{Path.GetFileNameWithoutExtension(file)}' in {ShapeFolder}");
        }
        return drawings.GetOrAdd(file, f => new Drawing(f, File.ReadAllText(folder.PathOf(f))));
    }
}
