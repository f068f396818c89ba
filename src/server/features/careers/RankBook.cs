using System.Text.Json.Serialization;

namespace Practice;

/// <summary>How far a role has climbed the ranks of its career. Every career has as many, so that a change of it costs nothing.</summary>
public sealed class RankBook
{
    public const int NotBegun = -1;

    /// <summary>Ranks that it has.</summary>
    public int Rank { get; set; }

    /// <summary>Those that it was honoured for. They come one by one, and only for ranks that it has.</summary>
    public int Honours { get; set; }

    /// <summary>Stages of the next rank that are done.</summary>
    public int Stage { get; set; }

    /// <summary>Of the stage that it stands at.</summary>
    public List<int> Tasks { get; set; } = [];

    /// <summary>When the research of the stage ends, in seconds; 0 when it is over.</summary>
    public int ResearchEnd { get; set; } = NotBegun;

    [JsonIgnore]
    public bool HasBegun => Rank > 0 || Stage > 0 || ResearchEnd != NotBegun;
}
