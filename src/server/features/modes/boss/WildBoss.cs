namespace Practice;

/// <summary>A boss as it walks about in a field.</summary>
/// <param name="number">by which clients know it</param>
/// <param name="kind">the monster's row</param>
/// <param name="places">where it turns up, in centimetres</param>
public sealed class WildBoss(int number, YeWaiBOSSXinXi row, int kind, int map, IReadOnlyList<(float X, float Y)> places)
{
    public int Number => number;
    public YeWaiBOSSXinXi Row => row;
    public int Kind => kind;
    public int Map => map;
    public IReadOnlyList<(float X, float Y)> Places => places;
    public bool IsForTeams => row.TeamBoss == 1;

    public WildBossStatus.ENUM Status { get; internal set; } = WildBossStatus.ENUM.Born;
    public int Level { get; internal set; } = row.Lv[0];
    public (float X, float Y) Place { get; internal set; } = places[0];

    /// <summary>When a dead one comes back, in seconds since 1970.</summary>
    public int BackAt { get; internal set; }

    /// <summary>The last one.</summary>
    public Fight? Fight { get; internal set; }

    /// <summary>A team whose turn it is thinks whether it is ready. The others wait.</summary>
    public bool IsPromised { get; internal set; }

    internal List<Player> Queue { get; } = [];

    internal Pos Pos => new() { x = Place.X, y = Place.Y };

    internal WildBossInfo Info => new()
    {
        idx = number,
        bossCode = kind,
        pos = Pos,
        status = (int)Status,
        bossLv = Level,
        isGroupBoss = IsForTeams,
        bossCfgId = row.Id,
    };
}
