using System.Globalization;
using GameData;

namespace Game;

/// <summary>The numbers among the settings of the whole game.</summary>
public static class GlobalNumbers
{
    /// <summary>0 for a setting that the table doesn't have.</summary>
    public static float Get(string key) =>
        DataReader<GlobalParams>.Get(key) is { } row ? float.Parse(row.value, CultureInfo.InvariantCulture) : 0;
}
