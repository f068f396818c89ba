using System.IO.Compression;
using System.Text;

namespace Engine;

/// <summary>
/// An archive of assets. Assets find what they refer to by path in all bundles that are loaded,
/// so the bundles that a bundle depends on come first.
/// </summary>
public sealed class AssetBundle : EngineObject
{
    private const uint Mark = 0x444e4256;
    private const int Version = 1;

    /// <summary>Milliseconds.</summary>
    private const int Moment = 2;

    private static readonly Dictionary<string, (AssetBundle Bundle, Entry Entry)> ByPath = new(StringComparer.OrdinalIgnoreCase);

    private readonly Dictionary<string, Entry> byName = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<Entry> entries = [];
    private readonly byte[] data;

    private AssetBundle(string name, byte[] data)
    {
        Name = name;
        this.data = data;
    }

    public IEnumerable<string> AssetPaths => entries.Select(e => e.Path);

    /// <summary>Null when the file is missing or damaged; the log says which.</summary>
    public static AssetBundle? LoadFile(string path)
    {
        try
        {
            return LoadMemory(File.ReadAllBytes(path), Path.GetFileName(path));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"the bundle '{path}' can't be read: {e.Message}");
            return null;
        }
    }

    public static AssetBundle? LoadMemory(byte[] bytes, string name)
    {
        var bundle = new AssetBundle(name, bytes);
        try
        {
            bundle.ReadIndex();
        }
        catch (Exception e) when (e is IOException or InvalidDataException or ArgumentException)
        {
            Log.Error($"the bundle '{name}' is damaged: {e.Message}");
            return null;
        }
        foreach (var entry in bundle.entries)
        {
            ByPath[entry.Path] = (bundle, entry);
            bundle.byName.TryAdd(entry.Path[(entry.Path.LastIndexOf('/') + 1)..], entry);
        }
        return bundle;
    }

    /// <summary>
    /// Reads the file on a worker thread. Most are there in a moment, and needn't wait for the next frame; without a window
    /// all are, for frames pass faster than any disk reads.
    /// </summary>
    public static BundleRequest LoadFileAsync(string path)
    {
        var reading = Task.Run(() => ReadFile(path));
        reading.Wait(EngineHost.HasWindow ? Moment : Timeout.Infinite);
        return new BundleRequest(reading, Path.GetFileName(path));
    }

    public static BundleRequest LoadMemoryAsync(byte[] bytes, string name) => new(Task.FromResult<byte[]?>(bytes), name);

    /// <summary>An asset of any loaded bundle by its path, read on first use.</summary>
    public static EngineObject? Find(string path, Type type) =>
        ByPath.TryGetValue(path, out var found) ? found.Bundle.Load(found.Entry, type) : null;

    public static T? Find<T>(string path) where T : EngineObject => (T?)Find(path, typeof(T));

    public bool Contains(string name) => byName.ContainsKey(name);

    /// <summary>The asset by its file name without folders, or null when there is none of that name and type.</summary>
    public EngineObject? LoadAsset(string name, Type type) => byName.TryGetValue(name, out var entry) ? Load(entry, type) : null;

    /// <summary>The asset of this bundle at a full path.</summary>
    public EngineObject? LoadPath(string path, Type type) =>
        entries.Find(e => e.Path.Equals(path, StringComparison.OrdinalIgnoreCase)) is { } entry ? Load(entry, type) : null;

    public T? LoadAsset<T>(string name) where T : EngineObject => (T?)LoadAsset(name, typeof(T));

    /// <summary>Lets the archive go; assets already taken from it stay unless <paramref name="destroyAssets"/>.</summary>
    public void Unload(bool destroyAssets)
    {
        if (IsDestroyed)
        {
            return;
        }
        foreach (var entry in entries)
        {
            if (ByPath.TryGetValue(entry.Path, out var found) && ReferenceEquals(found.Bundle, this))
            {
                ByPath.Remove(entry.Path);
            }
            if (destroyAssets)
            {
                DestroyNow(entry.Asset);
            }
            entry.Asset = null;
        }
        IsDestroyed = true;
    }

    /// <summary>Forgets every loaded bundle, for the next run in the same process.</summary>
    internal static void Reset() => ByPath.Clear();

    private static byte[]? ReadFile(string path)
    {
        try
        {
            return File.ReadAllBytes(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"the bundle '{path}' can't be read: {e.Message}");
            return null;
        }
    }

    private void ReadIndex()
    {
        using var reader = new BinaryReader(new MemoryStream(data), Encoding.UTF8);
        if (data.Length < 12 || reader.ReadUInt32() != Mark || reader.ReadInt32() != Version)
        {
            throw new InvalidDataException("it is no bundle of this version");
        }
        var count = reader.ReadInt32();
        for (var i = 0; i < count; i++)
        {
            var entry = new Entry(reader.ReadString(), reader.ReadString(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadBoolean());
            if (entry.Offset < 0 || entry.Length < 0 || (long)entry.Offset + entry.Length > data.Length)
            {
                throw new InvalidDataException($"'{entry.Path}' lies behind its end");
            }
            entries.Add(entry);
        }
    }

    private EngineObject? Load(Entry entry, Type type)
    {
        var kind = AssetFormats.TypeOf(entry.Kind);
        if (kind is null)
        {
            Log.Error($"'{entry.Path}' in '{Name}' is of the unknown kind '{entry.Kind}'");
            return null;
        }
        if (!type.IsAssignableFrom(kind))
        {
            return null;
        }
        if (entry.Asset == null)
        {
            entry.Asset = Read(entry);
        }
        return entry.Asset;
    }

    private EngineObject? Read(Entry entry)
    {
        try
        {
            var bytes = new MemoryStream(data, entry.Offset, entry.Length);
            using var reader = new BinaryReader(entry.IsPacked ? Unpack(bytes) : bytes, Encoding.UTF8);
            return AssetFormats.Read(entry.Kind, reader, entry.Path);
        }
        catch (Exception e)
        {
            Log.Error($"the asset '{entry.Path}' in '{Name}' is damaged: {e.Message}");
            return null;
        }
    }

    /// <summary>Whole, since readers check their counts against what is left.</summary>
    private static MemoryStream Unpack(Stream packed)
    {
        var plain = new MemoryStream();
        using var zlib = new ZLibStream(packed, CompressionMode.Decompress);
        zlib.CopyTo(plain);
        plain.Position = 0;
        return plain;
    }

    private sealed record Entry(string Path, string Kind, int Offset, int Length, bool IsPacked)
    {
        public EngineObject? Asset { get; set; }
    }

    /// <summary>Collects assets and writes them as one bundle file.</summary>
    public sealed class Writer
    {
        private readonly List<(string Path, string Kind, byte[] Bytes, bool IsPacked)> assets = [];

        /// <summary>Packing is for what isn't compressed in itself.</summary>
        public void Add(string path, string kind, Action<BinaryWriter> write, bool pack = true)
        {
            var plain = new MemoryStream();
            using (var writer = new BinaryWriter(plain, Encoding.UTF8, true))
            {
                write(writer);
            }
            assets.Add((path, kind, pack ? Pack(plain) : plain.ToArray(), pack));
        }

        public void Save(Stream output)
        {
            var index = new MemoryStream();
            WriteIndex(index, 0);
            var start = (int)index.Length;
            index.SetLength(0);
            WriteIndex(index, start);
            index.WriteTo(output);
            foreach (var asset in assets)
            {
                output.Write(asset.Bytes);
            }
        }

        private static byte[] Pack(MemoryStream plain)
        {
            var packed = new MemoryStream();
            using (var zlib = new ZLibStream(packed, CompressionLevel.Optimal, true))
            {
                plain.WriteTo(zlib);
            }
            return packed.ToArray();
        }

        private void WriteIndex(Stream output, int offset)
        {
            using var writer = new BinaryWriter(output, Encoding.UTF8, true);
            writer.Write(Mark);
            writer.Write(Version);
            writer.Write(assets.Count);
            foreach (var asset in assets)
            {
                writer.Write(asset.Path);
                writer.Write(asset.Kind);
                writer.Write(offset);
                writer.Write(asset.Bytes.Length);
                writer.Write(asset.IsPacked);
                offset += asset.Bytes.Length;
            }
        }
    }
}

/// <summary>A bundle that is being read; a routine can yield it.</summary>
public sealed class BundleRequest(Task<byte[]?> bytes, string name) : Wait
{
    private AssetBundle? bundle;
    private bool isOpened;

    public override bool IsOver => bytes.IsCompleted;

    /// <summary>Null until the file is read, and when it can't be.</summary>
    public AssetBundle? Bundle
    {
        get
        {
            if (!isOpened && bytes.IsCompleted)
            {
                isOpened = true;
                bundle = bytes.Result is { } read ? AssetBundle.LoadMemory(read, name) : null;
            }
            return bundle;
        }
    }
}
