using System.Globalization;
using Engine;
using Records;

namespace ContentBuilder;

/// <summary>Collects a bundle's assets and the mistakes found on the way.</summary>
public sealed class BundleOutput
{
    private readonly AssetBundle.Writer writer = new();
    private readonly HashSet<string> uses = [];

    public BundleRecord Record { get; } = new();

    public List<Mistake> Mistakes { get; } = [];

    /// <summary>False when mistakes elsewhere have to be mended first: its own are kept back, and the last good bundle stays.</summary>
    public bool IsJudged { get; set; } = true;

    /// <summary>Files that lie beside the bundles, by name.</summary>
    public Dictionary<string, byte[]> PlainFiles { get; } = [];

    /// <summary>Packing is for what isn't compressed in itself.</summary>
    public void Add(string path, string kind, Action<BinaryWriter> write, bool pack = true)
    {
        writer.Add(path, kind, write, pack);
        Record.Assets.Add(path);
    }

    /// <summary>Other tables may name its rows.</summary>
    public void AddTable(TableShape shape, IReadOnlyCollection<object> rows)
    {
        Record.Rows[shape.Name] = [.. rows.Select(row => Convert.ToString(shape.LookedUpBy.GetValue(row), CultureInfo.InvariantCulture) ?? "").Distinct()];
        AddText(AssetPaths.Tables + shape.Name, shape.Write(rows));
    }

    public void AddText(string path, byte[] text) => Add(path, AssetFormats.Text, w =>
    {
        w.Write(text.Length);
        w.Write(text);
    });

    /// <summary>Lets the game find the asset by a short name.</summary>
    public void Name(string name, string path) => Record.Names.TryAdd(name, path);

    /// <summary>The bundle that holds the asset is loaded before this one.</summary>
    public string Use(string asset, Element at)
    {
        if (uses.Add(asset))
        {
            Record.Uses.Add(new AssetUse(asset, at.File, at.Line));
        }
        return asset;
    }

    /// <summary>The value must be a row of the table, unless it is 0.</summary>
    public void Refer(string value, string table, int row, Element at)
    {
        if (row != 0)
        {
            Record.RowUses.Add(new RowUse(value, table, row.ToString(CultureInfo.InvariantCulture), at.File, at.Line));
        }
    }

    /// <summary>The game makes rows of the template, which any view may bring.</summary>
    public void ReferToTemplate(string value, string template, Element at) =>
        Record.RowUses.Add(new RowUse(value, null, template + AssetPaths.TemplateEnding, at.File, at.Line));

    /// <summary>Runs a step that may meet a mistake; the steps after it still run and report theirs.</summary>
    public void Try(Action step)
    {
        try
        {
            step();
        }
        catch (MistakeException e)
        {
            lock (Mistakes)
            {
                Mistakes.Add(e.Mistake);
            }
        }
    }

    public void CheckValues(Element element)
    {
        foreach (var name in element.Unasked)
        {
            Mistakes.Add(new Mistake(element.File, element.Line, $"{element.Kind} has no value '{name}'"));
        }
    }

    public void CheckFlags(Element element)
    {
        foreach (var flag in element.UnaskedFlags)
        {
            Mistakes.Add(new Mistake(element.File, element.Line, $"{element.Kind} has no flag '{flag}'"));
        }
    }

    public byte[] ToBytes()
    {
        var bytes = new MemoryStream();
        writer.Save(bytes);
        return bytes.ToArray();
    }
}
