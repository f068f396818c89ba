using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace ContentBuilder;

/// <summary>Builds the bundles whose sources changed, side by side, then the lists by which the game finds everything.</summary>
public sealed class Builder(SourceFolder folder, OutputFolder output, string toolStamp)
{
    /// <summary>What the game reads as it is.</summary>
    private const string PlainFiles = "files";

    private readonly ConcurrentBag<Mistake> mistakes = [];
    private int builtCount;

    public int BuiltCount => builtCount;

    /// <summary>Component classes that content uses and the game lacks.</summary>
    public IReadOnlyList<string> MissingClasses { get; private set; } = [];

    /// <summary>The mistakes in order of place; none when all went well.</summary>
    public List<Mistake> Run(IReadOnlyList<BundleSource> sources)
    {
        using var turn = output.TakeTurn();
        sources = DropTwins(sources);
        var index = output.ReadIndex();
        var next = new ConcurrentDictionary<string, BundleRecord>();
        Parallel.ForEach(sources, source =>
        {
            if (BuildIfChanged(source, index.GetValueOrDefault(source.Bundle)) is { } record)
            {
                next[source.Bundle] = record;
            }
        });
        MissingClasses = [.. next.Values.SelectMany(r => r.MissingClasses).Distinct().Order(StringComparer.Ordinal)];
        var gone = index.Keys.Where(bundle => !next.ContainsKey(bundle)).ToList();
        gone.ForEach(output.Delete);
        var catalog = new Catalog(next);
        foreach (var mistake in catalog.FindMistakes().Concat(catalog.FindDoubles()).Concat(catalog.FindMissingRows()))
        {
            mistakes.Add(mistake);
        }
        catalog.Write(output);
        if (builtCount > 0 || gone.Count > 0)
        {
            output.WriteIndex(next);
        }
        foreach (var file in folder.Files(PlainFiles, ""))
        {
            output.WriteList(file[(PlainFiles.Length + 1)..], File.ReadAllBytes(folder.PathOf(file)));
        }
        return [.. mistakes.Distinct().OrderBy(m => m.File, StringComparer.Ordinal).ThenBy(m => m.Line)];
    }

    /// <summary>Two files of one name would make one bundle, and the game would lack what is in the other.</summary>
    private IReadOnlyList<BundleSource> DropTwins(IReadOnlyList<BundleSource> sources)
    {
        var known = new Dictionary<string, BundleSource>();
        foreach (var source in sources)
        {
            if (!known.TryAdd(source.Bundle, source))
            {
                mistakes.Add(new Mistake(source.Files[0], 1, $"another file has this name: {known[source.Bundle].Files[0]}"));
            }
        }
        return [.. known.Values];
    }

    private BundleRecord? BuildIfChanged(BundleSource source, BundleRecord? old)
    {
        var key = KeyOf(source);
        if (old?.Key == key && output.Has(source.Bundle, old.Hash))
        {
            return old;
        }
        Interlocked.Increment(ref builtCount);
        var result = new BundleOutput();
        result.Try(() => source.Build(folder, result));
        if (!result.IsJudged)
        {
            return Outdated(old);
        }
        if (result.Mistakes.Count > 0)
        {
            result.Mistakes.ForEach(mistakes.Add);
            return Outdated(old);
        }
        var bytes = result.ToBytes();
        result.Record.Key = key;
        result.Record.Hash = Convert.ToHexStringLower(MD5.HashData(bytes));
        result.Record.Length = bytes.Length;
        output.Write(source.Bundle, bytes);
        foreach (var (name, file) in result.PlainFiles)
        {
            output.WriteList(name, file);
        }
        return result.Record;
    }

    /// <summary>The game goes on with the last good bundle; the next build tries again.</summary>
    private static BundleRecord? Outdated(BundleRecord? old)
    {
        if (old is not null)
        {
            old.Key = "";
        }
        return old;
    }

    private string KeyOf(BundleSource source)
    {
        var text = new StringBuilder(toolStamp).Append(source.UsesRecords ? ToolStamp.Records : "");
        foreach (var file in source.Files)
        {
            text.Append('\n').Append(folder.Stamp(file));
        }
        return Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text.ToString())));
    }
}
