/*
 * Works out which attributes a piece of equipment can roll, how large they become and what washing
 * costs. Pool gives the ids that suit the piece and career, and Value turns one of them and a
 * rolled share into an amount, with OfCareer supplying the career's factor. All of it is read from
 * table rows, and nothing is rolled or stored here.
 */
#nullable enable

using GameData;

namespace Rules;

/// <summary>The attributes that are rolled for a piece of equipment.</summary>
public static class ExcellentAttributes
{
    /// <summary>
    /// Careers with a column of their own in OfCareer; all others share the third.
    /// </summary>
    private const int Spirit = 8;
    private const int Lance = 7;

    /// <summary>Those that a piece can get, for a career.</summary>
    public static List<int> Pool(ITables tables, zZhuangBeiPeiZhiBiao piece, int career)
    {
        // Only the first row for this position and career counts; without one the pool is empty.
        // An id also needs a level within the piece's step and a weight above 0, so level 3 is
        // left out at step 2.
        var part = tables.All<XBuWeiShuXingCanShu>().FirstOrDefault(row => row.part == piece.position && row.job == career);
        return part == null ? [] : part.attrid.FindAll(id => id > 0
            && tables.Row<XZhiYeXiShuYuShuXingDengJi>(id) is { } factors && factors.level <= piece.step
            && tables.Row<XXiLianShuXingKu>(id) is { weight: > 0 });
    }

    /// <param name="share">of the most that the attribute can be: 0.5 to 1</param>
    public static long Value(ITables tables, zZhuangBeiPeiZhiBiao piece, int career, int attribute, float share)
    {
        // A missing row gives 0 here and in the other factors, which makes the whole value 0.
        var most = tables.Row<XXiLianShuXingKu>(attribute)?.maxValue ?? 0;
        var quality = tables.Row<XPinZhiXiShu>(piece.quality)?.qualityValue ?? 0;
        var step = tables.Row<XXiLianDengJiXiShu>(piece.step)?.levelValue ?? 0;
        // The cast drops the fraction: a share of 0.5 of 201, with all other factors 1, gives 100.
        return (long)(share * most * quality * OfCareer(tables, attribute, career) * step);
    }

    /// <summary>What washing one of them costs.</summary>
    public static List<(int Item, long Count)> WashPrice(zZhuangBeiPeiZhiBiao piece) =>
    [
        .. from part in piece.materialIdAndNum.Split(';', StringSplitOptions.RemoveEmptyEntries)
           let numbers = part.Split(':')
           select (int.Parse(numbers[0]), long.Parse(numbers[1])),
    ];

    /// <summary>
    /// An attribute without a row gives 0 for any career, so Value gives 0 too.
    /// </summary>
    public static float OfCareer(ITables tables, int attribute, int career) =>
        tables.Row<XZhiYeXiShuYuShuXingDengJi>(attribute) is not { } factors ? 0 : career switch
        {
            Spirit => factors.jianhaoJobValue,
            Lance => factors.jixieshiJobValue,
            _ => factors.kuangzhanshiJobValue,
        };
}
