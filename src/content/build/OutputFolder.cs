using System.Security.Cryptography;
using System.Text.Json;

namespace ContentBuilder;

/// <summary>The finished content, laid out as the game looks for it, and the builder's own notes beside it.</summary>
public sealed class OutputFolder(string root, string platform)
{
    private const string Ending = ".vbnd";

    private readonly string bundles = Path.Combine(root, "assets", platform);
    private readonly string packaged = Path.Combine(root, "StreamingAssets");
    private readonly string index = Path.Combine(root, "..", "content-index.json");

    public string Platform { get; } = platform;

    public IEnumerable<string> Bundles => Directory.EnumerateFiles(bundles, "*" + Ending, SearchOption.AllDirectories);

    public static string FileNameOf(string bundle) => bundle + Ending;

    /// <summary>Lets one builder at a time into the folder, of this process or another; disposing the turn ends it.</summary>
    public IDisposable TakeTurn()
    {
        var file = index + ".lock";
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        while (true)
        {
            try
            {
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (File.Exists(file))
            {
                Thread.Sleep(100);
            }
        }
    }

    /// <summary>Whole, as it was written: a damaged bundle is built again.</summary>
    public bool Has(string bundle, string hash) =>
        File.Exists(PathOf(bundle)) && Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(PathOf(bundle)))) == hash;

    public void Write(string bundle, byte[] bytes)
    {
        var path = PathOf(bundle);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        Replace(path, bytes);
    }

    public void Delete(string bundle) => File.Delete(PathOf(bundle));

    /// <summary>A file beside the bundles.</summary>
    public void WriteList(string name, byte[] bytes)
    {
        var path = Path.Combine(packaged, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        Replace(path, bytes);
    }

    public Dictionary<string, BundleRecord> ReadIndex()
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, BundleRecord>>(File.ReadAllBytes(index)) ?? [];
        }
        catch (Exception e) when (e is IOException or JsonException)
        {
            return [];
        }
    }

    public void WriteIndex(IReadOnlyDictionary<string, BundleRecord> records) =>
        Replace(index, JsonSerializer.SerializeToUtf8Bytes(records));

    private string PathOf(string bundle) => Path.Combine(bundles, FileNameOf(bundle));

    /// <summary>A running game never sees half a file, and an unchanged one stays as it is.</summary>
    private static void Replace(string path, byte[] bytes)
    {
        if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes))
        {
            return;
        }
        var draft = path + ".new";
        File.WriteAllBytes(draft, bytes);
        File.Move(draft, path, true);
    }
}
