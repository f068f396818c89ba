namespace Practice;

/// <summary>How often a role has done something today, and bought more of it. The next day begins with a new one.</summary>
public sealed class Daily
{
    public int Used { get; set; }
    public int Bought { get; set; }

    /// <param name="what">a name that no other feature takes</param>
    public static Daily Of(Player player, [StoredName] string what)
    {
        var counts = player.Role.Own<DailyCounts>();
        int today = player.Server.Time.Day;
        if (counts.Day != today)
        {
            counts.Day = today;
            counts.Kinds.Clear();
        }
        if (!counts.Kinds.TryGetValue(what, out var daily))
        {
            counts.Kinds[what] = daily = new Daily();
        }
        return daily;
    }

    /// <param name="free">how often without paying</param>
    /// <param name="more">how often more for each purchase</param>
    public int Left(int free, int more = 1) => Math.Max(0, free + (Bought * more) - Used);

    /// <summary>Throws the `Refusal` for who would pay for another one while he has one left: the question may have stood over midnight.</summary>
    public void CheckUsedUp(int free, int more = 1)
    {
        if (Left(free, more) > 0)
        {
            throw new Refusal(Status.DUNGEON_REMAINING_CHALLENGE_TIMES_NON_ZERO);
        }
    }

    /// <summary>Pays for the next purchase, or throws the `Refusal`.</summary>
    /// <param name="kind">as the table of prices numbers them</param>
    /// <param name="most">purchases a day</param>
    /// <param name="refusal">for those who have made them all</param>
    public void Buy(Player player, int kind, int most, int refusal)
    {
        var price = player.Server.Content.Rows<LeiXingXiaoHaoBiao>(kind).FirstOrDefault(row => row.resetTime == Bought + 1);
        if (Bought >= most || price == null)
        {
            throw new Refusal(refusal);
        }

        player.Pay(price.needGoodtype, price.needGoodNum);
        Bought++;
    }
}

/// <summary>All that a role has counted today.</summary>
public sealed class DailyCounts
{
    public int Day { get; set; }
    public Dictionary<string, Daily> Kinds { get; set; } = [];
}
