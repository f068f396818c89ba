using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>
/// Parts of views that are used by name. A piece holds one element; {value} in it is what the use gives, or the
/// default beside the piece's name. Everything else that the use says goes to that element, its children to the slot.
/// </summary>
public sealed partial class Pieces
{
    public const string Folder = "views/pieces";

    private readonly Dictionary<string, Element> pieces = [];

    public Pieces(SourceFolder folder, string pieceFolder = Folder)
    {
        foreach (var piece in folder.Files(pieceFolder, ".txt").SelectMany(file => MarkupReader.Read(folder, file)))
        {
            if (piece.Kind != "piece" || piece.Children.Count != 1)
            {
                throw piece.Wrong("here stands 'piece NAME', with one element below it");
            }
            if (!pieces.TryAdd(piece.Name, piece))
            {
                throw piece.Wrong($"there is a piece '{piece.Name}' in {pieces[piece.Name].File} already");
            }
        }
    }

    public IEnumerable<string> Names => pieces.Keys;

    /// <summary>What the element stands for: itself, unless it uses a piece.</summary>
    public Element Expand(Element use)
    {
        for (var depth = 0; pieces.TryGetValue(use.Kind, out var piece); depth++)
        {
            if (depth > 8)
            {
                throw use.Wrong($"the piece '{use.Kind}' uses itself");
            }
            use = Fill(piece, use);
        }
        return use;
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Opening();

    private static Element Fill(Element piece, Element use)
    {
        string Value(string name) => name switch
        {
            "name" => use.Name,
            "text" => use.Text ?? piece.Text ?? "",
            Repetition.Number => $"{{{Repetition.Number}}}",
            _ => use.Values.GetValueOrDefault(name) ?? piece.Values.GetValueOrDefault(name)
                ?? throw piece.Wrong($"{{{name}}} has no default beside the piece's name"),
        };
        string Replace(string text) => Opening().Replace(text, match => Value(match.Groups[1].Value));

        var inner = piece.Children[0];
        var values = inner.Values.ToDictionary(v => v.Key, v => Replace(v.Value));
        foreach (var (name, value) in use.Values.Where(v => !piece.Values.ContainsKey(v.Key)))
        {
            values[name] = value;
        }
        var words = inner.Words.Select(Replace).Union(use.Words.Skip(1)).ToList();
        var root = new Element(use.File, use.Line, inner.Kind) { Words = words, Values = values, Text = inner.Text is null ? null : Replace(inner.Text) };
        var hasSlot = false;
        foreach (var child in inner.Children)
        {
            Add(root, child, Replace, use, ref hasSlot);
        }
        if (!hasSlot)
        {
            root.Children.AddRange(use.Children);
        }
        return root;
    }

    private static void Add(Element parent, Element source, Func<string, string> replace, Element use, ref bool hasSlot)
    {
        if (source.Kind == "slot")
        {
            hasSlot = true;
            parent.Children.AddRange(use.Children);
            return;
        }
        if (source.Values.TryGetValue("if", out var condition) && replace(condition) is "" or "no")
        {
            return;
        }
        var copy = new Element(source.File, source.Line, source.Kind)
        {
            Words = source.Words.ConvertAll(w => replace(w)),
            Values = source.Values.Where(v => v.Key != "if").ToDictionary(v => v.Key, v => replace(v.Value)),
            Text = source.Text is null ? null : replace(source.Text),
        };
        parent.Children.Add(copy);
        foreach (var child in source.Children)
        {
            Add(copy, child, replace, use, ref hasSlot);
        }
    }
}
