#nullable enable

using GameData;
using Package;

namespace Rules;

/// <summary>What the storage of a guild takes, and what it counts for it.</summary>
public static class StorageRules
{
    /// <summary>The least quality of what it takes.</summary>
    public const int Orange = 5;

    /// <summary>Attributes that must be as good as they can be.</summary>
    public const int FewestBest = 2;

    public static bool Takes(ITables tables, EquipSimpleInfo piece) =>
        !piece.binding && tables.Row<Items>(piece.cfgId)?.color >= Orange && SuitRules.CountBest(piece) >= FewestBest;

    /// <summary>Points of a member for these pieces, by their rows.</summary>
    /// <param name="isDonation">given, not taken</param>
    public static int Points(ITables tables, IEnumerable<int> pieces, bool isDonation) =>
        pieces.Sum(id => tables.Row<zZhuangBeiPeiZhiBiao>(id)?.donationAndExchange.ElementAtOrDefault(isDonation ? 0 : 1) ?? 0);

    /// <summary>What the guild gets for breaking them up.</summary>
    public static int Fund(ITables tables, IEnumerable<int> pieces) => pieces.Sum(id => tables.Row<zZhuangBeiPeiZhiBiao>(id)?.breakDownValue ?? 0);
}
