namespace Rules;

/// <summary>The dice of a fight. Whoever starts from the same seed throws the same numbers.</summary>
public sealed class BattleCalculatorRandom
{
    private ulong defaultNext;
    private ulong next;

    public BattleCalculatorRandom(ulong seed, int count = 0) => ResetSeed(seed, count);

    /// <summary>After so many throws the sequence starts again.</summary>
    public int MaxIndex { get; private set; }

    /// <summary>The place of the next throw in the sequence.</summary>
    public int Index { get; private set; }

    /// <param name="count">below 1 the sequence has no end</param>
    public void ResetSeed(ulong seed, int count = 0)
    {
        MaxIndex = count >= 1 ? count : int.MaxValue;
        Index = 0;
        next = defaultNext = seed;
    }

    /// <summary>From <paramref name="min"/> up to, but not including, <paramref name="max"/>.</summary>
    public int Next(int min, int max)
    {
        if (max <= min)
        {
            return min;
        }
        next = next * 1103515245 + 12345;
        var result = min + (int)((next >> 32) & 0x7fffffff) % (max - min);
        Index++;
        if (Index >= MaxIndex)
        {
            Index = 0;
            next = defaultNext;
        }
        return result;
    }
}
