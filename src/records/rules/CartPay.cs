#nullable enable

namespace Rules;

/// <summary>What a cart pays. The client shows it, the server gives it.</summary>
public static class CartPay
{
    /// <param name="worth">of the load, per cent</param>
    public static long Of(long count, int worth) => count * worth / 100;

    /// <summary>Counts in thousandths.</summary>
    /// <param name="deduction">per cent that each robbery costs</param>
    public static long Of(long count, int worth, int robberies, int deduction)
    {
        var left = Math.Max(0, 100 - (robberies * deduction)) * 0.01f;
        var factor = (long)(worth * 0.01f * left * 1000);
        return count * factor / 1000;
    }
}
