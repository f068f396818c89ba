#nullable enable

using GameData;

namespace Rules;

/// <summary>What attributes are worth in one number. Client and server round alike: in single precision, cut off at the end.</summary>
public static class FightingPower
{
    public static long Of(ITables tables, IEnumerable<(int Type, long Value)> attributes)
    {
        var sum = 0f;
        foreach (var (type, value) in attributes)
        {
            sum += Term(tables, type, value);
        }
        return (long)sum;
    }

    /// <summary>Of a piece of equipment with what was rolled for it. Both halves are cut off by themselves.</summary>
    public static int OfPiece(ITables tables, int equipment, IEnumerable<(int Type, long Value)> rolled)
    {
        var sum = 0f;
        if (tables.Row<zZhuangBeiPeiZhiBiao>(equipment) is { } piece && tables.Row<Attrs>(piece.attrBaseValue) is { } plain)
        {
            foreach (var (type, value) in plain.attrs.Zip(plain.values))
            {
                sum += PieceTerm(tables, type, value);
            }
        }
        sum = (int)sum;
        foreach (var (type, value) in rolled)
        {
            sum += PieceTerm(tables, type, value);
        }
        return (int)sum;
    }

    private static float Term(ITables tables, int type, long value) =>
        tables.Row<ZhanDouLiBiaoZhun>(type) is { } standard ? standard.unit * value * standard.unitFightPower : 0;

    private static float PieceTerm(ITables tables, int type, long value) =>
        tables.Row<ZhanDouLiBiaoZhun>(type) is { } standard ? standard.unit * value * standard.unitFightPower * standard.equitFightPower : 0;
}
