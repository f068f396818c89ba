using GameData;

namespace Rules;

/// <summary>What the board of bounties shows and the server goes by.</summary>
public static class BountyRules
{
    public const int Brackets = 4;

    /// <summary>Of opening a box now. A begun minute counts as a whole one.</summary>
    public static int PriceOf(TimeSpan left, int cost, int minutes) =>
        (int)(cost * ((int)left.TotalMinutes + (left.Seconds > 0 ? 1 : 0)) / (double)minutes + 0.99999);

    /// <summary>From 0; <see cref="Brackets"/> for a score outside of all.</summary>
    /// <param name="read">the row of a key</param>
    public static int BracketOf(int score, Func<string, XuanShangJiFenDuan> read)
    {
        for (var i = 0; i < Brackets; i++)
        {
            if (read($"dropId{i + 1}") is { } row && row.low < score && score <= row.high)
            {
                return i;
            }
        }
        return Brackets;
    }

    /// <summary>What a box for stars holds for each bracket.</summary>
    public static (List<int> Items, List<long> Counts)[] ContentsOf(ShengLiBaoXiang row) =>
        [(row.item1, row.num1), (row.item2, row.num2), (row.item3, row.num3), (row.item4, row.num4)];

    public static (List<int> Items, List<long> Counts)[] ContentsOf(JinJiShengLiBaoXiang row) =>
        [(row.item1, row.num1), (row.item2, row.num2), (row.item3, row.num3), (row.item4, row.num4)];
}
