using GameData;

namespace Game;

/// <summary>What the player owns.</summary>
public partial class BackpackManager
{
    /// <summary>By template.</summary>
    internal readonly Dictionary<int, long> counts = new();

    public static BackpackManager Instance { get; } = new();

    /// <summary>Null for an unknown item.</summary>
    public Items GetItem(int templateId) => DataReader<Items>.Contains(templateId) ? DataReader<Items>.Get(templateId) : null;

    /// <summary>Over all stacks.</summary>
    public long OnGetGoodCount(int templateId) => counts.GetValueOrDefault(templateId);
}
