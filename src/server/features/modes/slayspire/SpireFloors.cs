using System.Globalization;

namespace Practice;

/// <summary>What each floor of the tower has: drawn by the seed of a climb, so that it is the same whenever one looks.</summary>
internal sealed class SpireFloors(GameContent content)
{
    public const int Doors = 4;

    /// <summary>A boss waits on each floor that this divides.</summary>
    public const int BossFloors = 10;

    private const int Buff = 1;
    private const int Debuff = 2;
    private const int SlotsOfKind = 2;

    public int Top => Setting("floors");

    public int Setting(string key) => int.Parse(content.Row<KillingTower>(key)?.value ?? "0", CultureInfo.InvariantCulture);

    public static bool IsOfBoss(int floor) => floor % BossFloors == 0;

    /// <summary>The highest floor that a role of this level may fight on.</summary>
    public int OpenTo(int level) => content.All<KillingTowerOpenLv>().Where(row => row.lv <= level).Select(static row => row.floor).DefaultIfEmpty().Max();

    /// <summary>No two of a kind on a floor, but on those of bosses there is nothing else.</summary>
    public List<KillingTowerPredictDoor> DoorsOf(int seed, int floor)
    {
        var dice = new Random(HashCode(seed, floor));
        var doors = content.All<KillingTowerPredictDoor>().Where(row => row.floor == (IsOfBoss(floor) ? BossFloors : 0)).ToArray();
        dice.Shuffle(doors);
        return [.. (IsOfBoss(floor) ? doors : doors.DistinctBy(static door => door.doorType)).Take(Doors)];
    }

    /// <summary>Those for the role first, then those against its foes.</summary>
    public List<Slot> SlotsOf(int seed, int floor)
    {
        var dice = new Random(HashCode(seed, floor) + 1);
        int grade = (floor - 1) / BossFloors;
        return [.. Draw(Buff), .. Draw(Debuff)];

        IEnumerable<Slot> Draw(int kind)
        {
            var rows = content.All<KillingTowerBuff>().Where(row => row.operateType == kind && row.floor <= floor).ToArray();
            dice.Shuffle(rows);
            return rows.Take(SlotsOfKind).Select((row, index) => new Slot(row, index, Math.Min(grade, row.buffEffect.Count - 1)));
        }
    }

    // Not the runtime's: it differs from start to start.
    private static int HashCode(int seed, int floor) => unchecked((seed * 397) ^ (floor * 7919));
}

/// <param name="Index">its place among those of its kind</param>
/// <param name="Grade">the higher the floor, the more it does and takes</param>
internal sealed record Slot(KillingTowerBuff Row, int Index, int Grade)
{
    public const int ByLevel = 1;

    public bool IsForRole => Row.operateType == 1;

    public bool NeedsLevel => Row.resourceCondition == ByLevel;

    public int Need => Row.resourceValue[Grade];

    /// <summary>The thing that it takes; 0 for none.</summary>
    public int Thing => Row.resourceList.FirstOrDefault();

    /// <summary>A row of attributes.</summary>
    public int Help => Row.buffId[Grade];

    public KillingTowerBuffInfo Describe(int has, bool isOn) => new()
    {
        index = Index,
        buffIndex = Row.id,
        buffType = Row.operateType,
        resCondition = Row.resourceCondition,
        resMaxValue = Need,
        resId = Thing,
        resValue = has,
        isAdd = isOn,
        buffEffect = Row.buffEffect[Grade],
    };
}
