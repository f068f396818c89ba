#nullable enable

using GameData;

namespace Rules;

/// <summary>What pets need to grow. Stars count from 1; awakening fills slots, ten for each of its own stars.</summary>
public static class PetGrowth
{
    public const int SlotsOfStar = 10;

    /// <summary>The star from which on a pet can awaken.</summary>
    public const int AwakeningStar = 6;

    /// <summary>Talents that wait for awakening stars have this much more as their condition.</summary>
    private const int Awakened = 100;

    // The time as a pet.
    private const int SecondsAsFirst = 7;
    private const int SecondsPerAffinity = 120;
    private const int LevelsOfForm = 180;

    /// <summary>Fragments that lead to a star: the pet's own for the first ones, then those that all pets share. None for a star that it can't reach.</summary>
    public static (int Item, int Count) FragmentsFor(Pet row, int star)
    {
        var senior = star - row.needFragment.Count;
        return star < 1 || senior > row.needSeniorFragment.Count ? default
            : senior < 1 ? (row.fragmentId, row.needFragment[star - 1])
            : (row.seniorFragmentId, row.needSeniorFragment[senior - 1]);
    }

    /// <summary>It wants no fragments: it joins a role that has its level, and nobody can call it before.</summary>
    public static bool ComesByItself(Pet row) => row.needFragment.FirstOrDefault() == 0;

    public static int GoldFor(Pet row, int star) => star > 0 && star <= row.upstarNeedGold.Count ? row.upstarNeedGold[star - 1] : 0;

    /// <param name="start">of the talent in the pet's row</param>
    /// <param name="holes">filled slots</param>
    public static bool IsOpen(int start, int star, int holes) => start > Awakened ? holes / SlotsOfStar >= start - Awakened : star >= start;

    /// <summary>What leads a talent to this level; null for one that it can't reach.</summary>
    public static TianFuDengJiGuiZe? LevelOf(ITables tables, int rule, int level) => tables.Row<TianFuDengJiGuiZe>($"{rule}_{level}");

    /// <summary>What filling the slot takes, and gives in all from then on.</summary>
    public static PetAwaken? SlotOf(ITables tables, int pet, int number) =>
        tables.All<PetAwaken>().FirstOrDefault(row => row.id == pet && row.holeNum == number);

    /// <summary>Where a pet is with so much experience since its level began. Beyond the highest one that it may have, experience waits.</summary>
    public static (int Level, long Exp) After(ITables tables, int level, long exp, int most)
    {
        while (level < most && tables.Row<GenericAttribute>(level) is { petExp: > 0 and var limit } && exp >= limit && tables.Row<GenericAttribute>(level + 1) != null)
        {
            exp -= limit;
            level++;
        }
        return (level, exp);
    }

    /// <summary>As far as its owner, and fed for the next level, too.</summary>
    /// <param name="most">the highest level that it may have</param>
    public static bool IsFull(ITables tables, int level, long exp, int most) => level >= most && exp >= (tables.Row<GenericAttribute>(level)?.petExp ?? 0);

    /// <summary>What it looks like. Every second awakening star brings another model.</summary>
    /// <param name="star">one beyond the list looks like the first</param>
    public static int ModelOf(Pet row, int star, int awakeningStar)
    {
        int stage = (awakeningStar - 1) / 2;
        return awakeningStar > 0 && stage < row.awakenModel.Count ? row.awakenModel[stage]
            : star >= 1 && star <= row.model.Count ? row.model[star - 1]
            : row.model.FirstOrDefault();
    }

    /// <summary>
    /// How close it is to its owner. That decides how long he can be it, and higher levels alone would shorten the time: so it
    /// grows with the level for as long as before, and with stars and awakening for a second more each.
    /// </summary>
    public static int AffinityOf(int level, int star, int awakeningStar)
    {
        int seconds = SecondsAsFirst + star + awakeningStar;
        return (seconds * (level + LevelsOfForm) + SecondsPerAffinity - 1) / SecondsPerAffinity;
    }

    /// <summary>Whole seconds for which its owner can be it.</summary>
    public static int SecondsAsPet(int affinity, int level) => affinity * SecondsPerAffinity / (level + LevelsOfForm);

    /// <summary>A list by stars; the last entry holds for all higher ones.</summary>
    public static int AtStar(List<int> byStar, int star) => byStar.Count == 0 ? 0 : byStar[Math.Clamp(star, 1, byStar.Count) - 1];
}
