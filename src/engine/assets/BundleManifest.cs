namespace Engine;

/// <summary>Which bundles each bundle needs directly.</summary>
public sealed class BundleManifest : EngineObject
{
    private readonly Dictionary<string, string[]> needs = new(StringComparer.OrdinalIgnoreCase);

    public IEnumerable<string> AllBundles => needs.Keys;

    public void Add(string bundle, IEnumerable<string> needed) => needs[bundle] = [.. needed];

    /// <summary>Everything that the bundle needs, directly or not, what is needed first in front.</summary>
    public string[] GetAllDependencies(string bundle)
    {
        var found = new List<string>();
        Collect(bundle, found, [bundle]);
        return [.. found];
    }

    public static BundleManifest Read(BinaryReader reader)
    {
        var manifest = new BundleManifest();
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var bundle = reader.ReadString();
            var needed = new string[reader.ReadUInt16()];
            for (var i = 0; i < needed.Length; i++)
            {
                needed[i] = reader.ReadString();
            }
            manifest.needs[bundle] = needed;
        }
        return manifest;
    }

    public void Write(BinaryWriter writer)
    {
        writer.Write(needs.Count);
        foreach (var (bundle, needed) in needs)
        {
            writer.Write(bundle);
            writer.Write((ushort)needed.Length);
            foreach (var name in needed)
            {
                writer.Write(name);
            }
        }
    }

    private void Collect(string bundle, List<string> found, HashSet<string> seen)
    {
        foreach (var needed in needs.GetValueOrDefault(bundle, []))
        {
            if (seen.Add(needed))
            {
                Collect(needed, found, seen);
                found.Add(needed);
            }
        }
    }
}
