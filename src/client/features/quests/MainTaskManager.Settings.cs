using GameData;

namespace Game;

/// <summary>What the tables set for all tasks. Scripts read some that nobody else does.</summary>
public partial class MainTaskManager
{
    private List<ZhuChengPeiZhi> mAllCityDatas = [];

    /// <summary>Rounds of the ring a day, before those for VIPs.</summary>
    public int ConstRingMaxTimes { get; private set; }

    // Fly shoes: how many a jump takes, milliseconds between two, metres that are worth one.

    public int UseFlyShoeCount { get; private set; } = 1;

    public int FlyShoeCD { get; private set; }

    public float UseFlyShoeMinDist { get; private set; } = 1;

    // Twice the reward for diamonds.

    public int UseDiamondMult { get; private set; }

    public int UseDiamondCount { get; private set; }

    public int UseExtraDiamondMult { get; private set; }

    public int UseExtraDiamondCount { get; private set; }

    /// <summary>From this level on the change of the career comes first.</summary>
    public int CareerMaxLevel { get; private set; }

    /// <summary>Below this level a new task of the story ends what runs by itself.</summary>
    public int AutoFreeLevel { get; private set; }

    /// <summary>Milliseconds until the details of a task are confirmed by themselves.</summary>
    public int AutoTaskTime { get; private set; }

    /// <summary>Who hands out the tasks of the board; 0 where there is no board.</summary>
    public int ZeroTaskNpcId { get; private set; }

    public int ZeroMaxTimes { get; private set; }

    public int ZeroTaskFreeMaxTimes { get; private set; }

    public int ZeroTaskMaxCountDown { get; private set; }

    public List<int>? ZeroTaskRefreshItem { get; private set; }

    /// <summary>The kinds of task that go on by themselves.</summary>
    public List<int>? AutoTaskType { get; private set; }

    /// <summary>The kinds of task, the uppermost first.</summary>
    public List<int>? TaskSortRult { get; private set; }

    /// <summary>The features that help who lacks levels.</summary>
    public List<int>? TipsSystems { get; private set; }

    private void ReadSettings()
    {
        ConstRingMaxTimes = ReadNumber("challengeNum");
        UseFlyShoeCount = ReadNumber("flyExpend");
        FlyShoeCD = ReadNumber("respondTime");
        UseFlyShoeMinDist = ReadNumber("transmissionDistance");
        UseDiamondMult = ReadNumber("routineCoefficient");
        UseDiamondCount = ReadNumber("routinePrice");
        UseExtraDiamondMult = ReadNumber("additionalCoefficient");
        UseExtraDiamondCount = ReadNumber("additionalPrice");
        CareerMaxLevel = ReadNumber("forceLv");
        AutoFreeLevel = ReadNumber("freeLv");
        AutoTaskTime = ReadNumber("waitTime");
        ZeroTaskNpcId = ReadNumber("receiveNpc");
        ZeroMaxTimes = ReadNumber("performNum");
        ZeroTaskFreeMaxTimes = ReadNumber("freeRefresh");
        ZeroTaskMaxCountDown = ReadNumber("countDown");
        AutoTaskType = ReadList("automaticType");
        TaskSortRult = ReadList("array");
        TipsSystems = ReadList("systemId");
        ZeroTaskRefreshItem = ReadList("refreshCard");
    }

    private static string? ReadSetting(string key) => GameTables.Instance.Row<PaoHuanRenWuPeiZhi>(key)?.value;

    private static int ReadNumber(string key) => GameDataUtils.ToNumber(ReadSetting(key));

    private static List<int>? ReadList(string key) => ReadSetting(key)?.Split(';').Select(GameDataUtils.ToNumber).ToList();
}
