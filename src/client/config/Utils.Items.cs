using System.Globalization;
using GameData;

namespace Game;

public static partial class Utils
{
    /// <summary>The number of an item; gold and experience are counted short.</summary>
    public static string GetItemNum(int templateId, long value)
    {
        const int Gold = 15;
        const int Experience = 16;
        var isCurrency = GameTables.Instance.Row<Items>(templateId)?.secondType is Gold or Experience;
        return isCurrency ? SwitchChineseValue(value) : value.ToString(CultureInfo.InvariantCulture);
    }
}
