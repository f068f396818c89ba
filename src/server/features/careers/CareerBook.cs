using System.Text.Json.Serialization;

namespace Practice;

/// <summary>Which careers a role has had, and how far it is on the way to its first other one.</summary>
public sealed class CareerBook
{
    public List<int> Had { get; set; } = [];

    /// <summary>What was done for each career that was chosen, by task.</summary>
    public Dictionary<int, Dictionary<int, int>> Tasks { get; set; } = [];

    /// <summary>Has seen in a fight what another career is like.</summary>
    public bool HasTried { get; set; }

    [JsonIgnore]
    public bool HasChanged => Had.Count > 0;
}
