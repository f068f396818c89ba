namespace Rules;

/// <summary>What goods of the store cost, whose price depends on how many one has bought.</summary>
public static class StorePrices
{
    /// <param name="tenths">of the price that the first, second … one costs; the last holds for all others. None: the full price</param>
    /// <param name="before">bought already</param>
    public static long Sum(int price, IReadOnlyList<int> tenths, int before, int count)
    {
        if (tenths.Count == 0)
        {
            return (long)price * count;
        }
        long sum = 0;
        for (var bought = before; bought < before + count; bought++)
        {
            if (bought >= tenths.Count - 1)
            {
                return sum + ((long)price * tenths[^1] / 10 * (before + count - bought));
            }
            sum += (long)price * tenths[bought] / 10;
        }
        return sum;
    }

    /// <summary>A part of a price; what is left of a diamond is paid as a whole one.</summary>
    public static int Reduce(int price, int percent) => ((price * percent) + 99) / 100;
}
