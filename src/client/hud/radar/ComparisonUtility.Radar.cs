namespace Game;

public static partial class ComparisonUtility
{
    public static readonly IComparer<RadarItemMessage> RadarItemComparison =
        Comparer<RadarItemMessage>.Create((x, y) => x.sortWeight.CompareTo(y.sortWeight));
}
