using System.Text.Json.Serialization;

namespace Practice;

/// <summary>The equipment of a role by the part where it is worn, in the records that its client gets.</summary>
public sealed class Wardrobe
{
    private const int Nothing = -1;

    public List<EquipLib> Parts { get; } = [];

    [JsonIgnore]
    public IEnumerable<EquipSimpleInfo> Worn => Parts.Select(WornOn).OfType<EquipSimpleInfo>();

    /// <summary>Pieces that its client has not heard of yet, and those that are gone.</summary>
    [JsonIgnore]
    internal List<EquipSimpleInfo> New { get; } = [];

    [JsonIgnore]
    internal List<EquipSimpleInfo> Gone { get; } = [];

    /// <summary>Who takes pieces that nobody has chosen begins with those for which least was done: they are the first in this order.</summary>
    public static (bool, int, int, int) CareFor(EquipSimpleInfo piece) => (piece.suitId > 0, piece.star, piece.enchantAttrs.Count, piece.position);

    public static EquipSimpleInfo? WornOn(EquipLib part) => part.equips.Find(piece => piece.equipId == part.wearingId);

    public EquipLib Part(int position)
    {
        var part = Parts.Find(part => (int)part.type == position);
        if (part == null)
        {
            Parts.Add(part = new EquipLib { type = (EquipLibType.ELT)position, wearingId = Nothing });
        }
        return part;
    }

    internal void Add(int position, EquipSimpleInfo piece)
    {
        Part(position).equips.Add(piece);
        New.Add(piece);
    }

    internal void Remove(long id)
    {
        foreach (var part in Parts)
        {
            if (part.equips.Find(piece => piece.equipId == id) is { } piece)
            {
                part.equips.Remove(piece);
                if (!New.Remove(piece)) // its client never heard of it
                {
                    Gone.Add(piece);
                }
            }
        }
    }
}
