using GameData;

namespace Game;

/// <summary>The orders in which several features show their rows.</summary>
public static partial class ComparisonUtility
{
    /// <summary>The better colour first, then the higher step.</summary>
    public static readonly IComparer<Items> ItemComparison = Comparer<Items>.Create((x, y) =>
    {
        if (x is null || y is null)
        {
            Log.Error("ItemComparer比较对象为空");
            return 0;
        }
        return x.color != y.color ? y.color.CompareTo(x.color) : y.step.CompareTo(x.step);
    });

    public static readonly IComparer<ZhuChengPeiZhi> CityDataComparison = Comparer<ZhuChengPeiZhi>.Create((x, y) =>
    {
        if (x is null || y is null)
        {
            Log.Error("CityDataComparer比较对象为空");
            return 0;
        }
        return x.sort.CompareTo(y.sort);
    });

    public static readonly IComparer<DarkLevel> DarkLevelComparison = Comparer<DarkLevel>.Create((x, y) => x.Lv.CompareTo(y.Lv));
}
