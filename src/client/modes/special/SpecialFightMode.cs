namespace Game;

/// <summary>The fights behind one window. The first three have the numbers of the server's own modes.</summary>
public enum SpecialFightMode
{
    None = 0,
    Hold = 1,
    Protect = 2,
    Save = 3,
    Expericence = 4,
}

public enum SpecialFightModeGroup
{
    None = 0,
    Defend = 1,
    Expericence = 2,
}

/// <summary>What the server says of the fight for experience today.</summary>
public sealed class SpecialFightInfo
{
    public SpecialFightMode m_Mode { get; init; }

    /// <summary>Entries that are left.</summary>
    public int m_RestTimes { get; init; }

    /// <summary>Entries that were bought.</summary>
    public int m_ExtendTimes { get; init; }

    /// <summary>Bought for the next run.</summary>
    public List<int> m_BuffIds { get; init; } = [];

    public int m_InstanceID { get; init; }
}

/// <summary>What the tables say of a special fight.</summary>
public sealed class SpecialFightCommonTableData
{
    public int dungeonID { get; init; }

    /// <summary>One for each further entry of a day.</summary>
    public List<int> priceList { get; } = [];

    public List<int> itemIDs { get; } = [];

    public List<int> itemNums { get; } = [];

    public int picture { get; init; }

    public int descID { get; init; }

    /// <summary>All four have a table of this form.</summary>
    internal static SpecialFightCommonTableData Read<T>(Func<T, int> number, Func<T, List<int>> list) where T : class
    {
        var data = new SpecialFightCommonTableData { dungeonID = Number("dungeonId"), picture = Number("picture"), descID = Number("descId") };
        data.priceList.AddRange(List("price"));
        data.itemIDs.AddRange(List("ItemIds"));
        data.itemNums.AddRange(List("ItemNum"));
        return data;

        int Number(string key) => GameTables.Instance.Row<T>(key) is { } row ? number(row) : 0;

        List<int> List(string key) => GameTables.Instance.Row<T>(key) is { } row ? list(row) : [];
    }
}
