namespace ContentBuilder;

/// <summary>What the builder remembers of a finished bundle.</summary>
public sealed class BundleRecord
{
    /// <summary>Stands for the sources as they were; empty after a build that found mistakes.</summary>
    public string Key { get; set; } = "";

    public string Hash { get; set; } = "";

    public int Length { get; set; }

    /// <summary>The name of the atlas that the bundle holds, if it holds one.</summary>
    public string? Atlas { get; set; }

    public List<string> Assets { get; init; } = [];

    /// <summary>Short names, and what the game finds behind them.</summary>
    public Dictionary<string, string> Names { get; init; } = [];

    public List<AssetUse> Uses { get; init; } = [];

    /// <summary>The tables that it holds, with what others call their rows.</summary>
    public Dictionary<string, List<string>> Rows { get; init; } = [];

    /// <summary>What its own rows name.</summary>
    public List<RowUse> RowUses { get; init; } = [];

    /// <summary>Component classes that the game doesn't have yet, each with its place.</summary>
    public List<string> MissingClasses { get; init; } = [];
}

/// <summary>A place in the sources that needs an asset.</summary>
public sealed record AssetUse(string Asset, string File, int Line);

/// <summary>A column that names a row of a table, or an asset where there is no table.</summary>
public sealed record RowUse(string Column, string? Table, string Name, string File, int Line);
