namespace Game;

/// <summary>What a fight has brought, for a result that shows it.</summary>
public class PassUICommonDrop
{
    public long exp { get; set; }

    public long gold { get; set; }

    /// <summary>Ids and counts of the rest, in the order in which it fell.</summary>
    public List<KeyValuePair<int, long>> item { get; } = [];
}
