namespace Practice;

/// <summary>As the table of the operating activities numbers them.</summary>
public static class OperatingActivityType
{
    public const int SevenDayGoals = 2;
    public const int LoginGifts = 4;
    public const int GrowthPlan = 8;
    public const int LimitedSale = 10;
}
