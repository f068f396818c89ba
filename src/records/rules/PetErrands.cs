#nullable enable

using System.Globalization;
using GameData;

namespace Rules;

/// <summary>How likely pets come back from an errand with what they were sent for.</summary>
public sealed class PetErrands(ITables tables)
{
    public const int MostPets = 3;

    private readonly int forFitting = NumberOf(tables, "base");
    private readonly int forStar = NumberOf(tables, "quality");
    private readonly int leastForFitting = NumberOf(tables, "basefit");
    private readonly int forOthers = NumberOf(tables, "nofit");
    private readonly int most = NumberOf(tables, "limit");

    /// <summary>Per cent.</summary>
    /// <param name="quality">the stars that the errand suits</param>
    /// <param name="pets">those who go: whether it suits them, and their stars</param>
    public int Chance(int quality, IEnumerable<(bool IsFitting, int Star)> pets) => Math.Clamp(
        pets.Sum(pet => pet.IsFitting ? Math.Max(forFitting + forStar * (pet.Star - quality), leastForFitting) : forOthers), 0, most);

    public static int NumberOf(ITables tables, string name) =>
        tables.Row<ChongWuRenWuPeiZhi>(name)?.value.FirstOrDefault() is { } text ? (int)float.Parse(text, CultureInfo.InvariantCulture) : 0;
}
