/*
 * Joins the records of the bundles into one picture: which bundle holds an asset, which needs stay
 * unmet, and the lists by which the game finds things. The constructor builds two lookups from the
 * records, the owner of an asset name and an ordinal order of bundles, and the methods only read
 * them. The searches for mistakes return queries that run when enumerated, while Write makes its
 * lists at once. Records must be complete beforehand, since assets added later would have no
 * owner.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using Engine;

namespace ContentBuilder;

/// <summary>Where every asset lies, what needs it, and the lists that tell the game.</summary>
public sealed class Catalog(IReadOnlyDictionary<string, BundleRecord> bundles)
{
    public const string BundleMap = "abmap.txt";
    private const string NameTable = "resources2json.txt";
    private const string ViewAtlases = "preload_uibase2json.txt";
    private const string AtlasListKey = "UiAtlas_KEY";
    private const string ManifestAsset = "AssetBundleManifest";
    private const string MapFolder = "Assets/Resources/";

    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly Dictionary<string, string> owners = FindOwners(bundles);
    /// <summary>
    /// Sorted by ordinal value, so that the map, names and manifest don't follow the chance order
    /// of the records.
    /// </summary>
    private readonly string[] order = [.. bundles.Keys.Order(StringComparer.Ordinal)];

    public IEnumerable<Mistake> FindMistakes() =>
        from bundle in bundles.Values
        from use in bundle.Uses
        where !owners.ContainsKey(use.Asset)
        select new Mistake(use.File, use.Line, Describe(use.Asset));

    /// <summary>The game looks assets up by their names alone.</summary>
    public IEnumerable<Mistake> FindDoubles() =>
        from bundle in order
        from same in bundles[bundle].Assets.GroupBy(static asset => asset, StringComparer.OrdinalIgnoreCase)
        where owners[same.Key] != bundle || same.Count() > 1
        select new Mistake(bundle, 1, owners[same.Key] != bundle ? $"'{same.Key}' stands in {owners[same.Key]}, too" : $"'{same.Key}' stands in it twice");

    /// <summary>What rows name and nobody has. Tables whose own mistakes are still to be mended can't be judged.</summary>
    public IEnumerable<Mistake> FindMissingRows()
    {
        // A bundle with an empty key had mistakes, so its rows may be incomplete: it neither
        // vouches for a table nor has its own row names checked.
        var sound = bundles.Values.Where(bundle => bundle.Key.Length > 0).ToList();
        // A table must lie in one sound bundle only, for ToDictionary throws on a second one of
        // the same name.
        var rows = sound.SelectMany(bundle => bundle.Rows).ToDictionary(table => table.Key, table => table.Value.ToHashSet());
        // Short names count from bundles with mistakes, too. A use without a table is met by such
        // a name or by an asset; one with a table is reported only if that table is known here and
        // lacks the row.
        var names = bundles.Values.SelectMany(bundle => bundle.Names.Keys).ToHashSet();
        return
            from bundle in sound
            from use in bundle.RowUses
            where use.Table is null ? !names.Contains(use.Name) && !owners.ContainsKey(use.Name) : rows.TryGetValue(use.Table, out var known) && !known.Contains(use.Name)
            select new Mistake(use.File, use.Line, $"{use.Column}: there is no {use.Table ?? "asset"} {use.Name}");
    }

    public void Write(OutputFolder output)
    {
        output.WriteList(BundleMap, JsonSerializer.SerializeToUtf8Bytes(MakeMap(), Readable));
        output.WriteList(NameTable, JsonSerializer.SerializeToUtf8Bytes(MakeNames(), Readable));
        output.WriteList(ViewAtlases, JsonSerializer.SerializeToUtf8Bytes(MakeViewAtlases(), Readable));
        output.Write(output.Platform, MakeManifest());
    }

    private static Dictionary<string, string> FindOwners(IReadOnlyDictionary<string, BundleRecord> bundles)
    {
        var owners = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var (bundle, record) in bundles)
        {
            foreach (var asset in record.Assets)
            {
                // Of two bundles with the same asset the later one wins, and FindDoubles then
                // reports the earlier one.
                owners[asset] = bundle;
            }
        }
        return owners;
    }

    private static string Describe(string asset) =>
        asset.StartsWith(AssetPaths.Sprites, StringComparison.Ordinal)
            ? $"there is no picture '{asset[AssetPaths.Sprites.Length..]}': draw it, or name its kind in a list of pictures/"
            : $"there is no asset '{asset}'";

    private object MakeMap()
    {
        // Keys and Values are both drawn from this one list, so an asset and its place stand at
        // the same position in both.
        var entries = order.SelectMany(bundle => bundles[bundle].Assets.Select(asset => (Bundle: bundle, Asset: asset))).ToList();
        return new
        {
            Keys = entries.Select(e => MapFolder + e.Asset),
            Values = entries.Select(e => new
            {
                filename = OutputFolder.FileNameOf(e.Bundle),
                hash = bundles[e.Bundle].Hash,
                package = 0,
                offset = 0,
                length = bundles[e.Bundle].Length,
            }),
        };
    }

    private SortedDictionary<string, string> MakeNames()
    {
        var names = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var bundle in order)
        {
            foreach (var (name, value) in bundles[bundle].Names)
            {
                // The first bundle in ordinal order keeps a name that several claim.
                names.TryAdd(name, value);
            }
        }
        // Set after the loop, so it replaces a bundle's name of the same key. Atlases a and b give
        // "a;b;".
        names[AtlasListKey] = string.Concat(order.Select(b => bundles[b].Atlas).OfType<string>().Select(atlas => atlas + ";"));
        return names;
    }

    /// <summary>A view's pictures appear with it when their atlases are loaded before.</summary>
    private SortedDictionary<string, string> MakeViewAtlases()
    {
        var views = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var record in bundles.Values)
        {
            // An atlas in the view's own bundle counts as well, since NeededBundles doesn't leave
            // out the asker.
            var atlases = NeededBundles(record).Select(b => bundles[b].Atlas).OfType<string>().ToList();
            if (atlases.Count == 0)
            {
                continue;
            }
            foreach (var view in record.Assets.Where(a => a.StartsWith(AssetPaths.Views, StringComparison.Ordinal)))
            {
                views[view[AssetPaths.Views.Length..]] = string.Join(';', atlases);
            }
        }
        return views;
    }

    private byte[] MakeManifest()
    {
        var manifest = new BundleManifest();
        foreach (var bundle in order)
        {
            // A bundle that uses its own assets must not be listed as depending on itself.
            manifest.Add(OutputFolder.FileNameOf(bundle), NeededBundles(bundles[bundle]).Where(b => b != bundle).Select(OutputFolder.FileNameOf));
        }
        var bytes = new MemoryStream();
        var writer = new AssetBundle.Writer();
        writer.Add(ManifestAsset, AssetFormats.Manifest, manifest.Write);
        writer.Save(bytes);
        return bytes.ToArray();
    }

    /// <summary>
    /// Assets without an owner give null, which OfType drops; FindMistakes reports those.
    /// </summary>
    private IEnumerable<string> NeededBundles(BundleRecord record) =>
        record.Uses.Select(use => owners.GetValueOrDefault(use.Asset)).OfType<string>().Distinct();
}
