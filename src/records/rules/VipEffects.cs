#nullable enable

using GameData;

namespace Rules;

/// <summary>What a VIP level, a card, or a trial of one grants.</summary>
public static class VipEffects
{
    /// <summary>Levels without one of their own have that of the next lower one. Level 0 hands nothing on.</summary>
    public static VipXiaoGuo? OfLevel(ITables tables, int type, int level)
    {
        for (; level > 0; level--)
        {
            if (tables.Row<VipDengJi>(level) is { } row && First(tables, row.effect, type) is { } effect)
            {
                return effect;
            }
        }
        return null;
    }

    /// <summary>Of the trial card: the last one counts.</summary>
    public static VipXiaoGuo? OfTrial(ITables tables, int type)
    {
        VipXiaoGuo? last = null;
        foreach (var id in tables.All<vipTiYanQia>() is [var card, ..] ? card.effect : [])
        {
            if (tables.Row<VipXiaoGuo>(id) is { } effect && effect.type == type)
            {
                last = effect;
            }
        }
        return last;
    }

    public static VipXiaoGuo? First(ITables tables, List<int> effects, int type)
    {
        foreach (var id in effects)
        {
            if (tables.Row<VipXiaoGuo>(id) is { } effect && effect.type == type)
            {
                return effect;
            }
        }
        return null;
    }

    /// <summary>
    /// By the level, which needs a running card, by the cards themselves and by a running trial: the one that grants most; -1 has
    /// no end.
    /// </summary>
    /// <param name="cards">the kinds that run</param>
    public static VipXiaoGuo? Own(ITables tables, int type, int level, bool isCardOn, IEnumerable<int> cards, bool isTrialOn) => cards
        .Select(card => First(tables, tables.Row<VipXianShiQia>(card)?.timeLimit ?? [], type))
        .Append(isTrialOn ? OfTrial(tables, type) : null)
        .Append(isCardOn ? OfLevel(tables, type, level) : null)
        .MaxBy(static effect => (uint?)effect?.value1);
}
