namespace ContentBuilder;

/// <summary>The source files of one bundle and how they become its assets.</summary>
public abstract class BundleSource(string bundle, params IEnumerable<string> files)
{
    /// <summary>The bundle's file name without ending.</summary>
    public string Bundle { get; } = bundle.ToLowerInvariant();

    /// <summary>Everything that the result depends on.</summary>
    public string[] Files { get; } = [.. files];

    /// <summary>Whether it depends on how tables and messages look, too.</summary>
    public virtual bool UsesRecords => true;

    public abstract void Build(SourceFolder folder, BundleOutput output);
}
