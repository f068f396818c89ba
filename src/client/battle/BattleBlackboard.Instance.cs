namespace Game;

/// <summary>What an instance that the client runs is settled by.</summary>
public partial class BattleBlackboard
{
    private readonly Dictionary<int, int> deadMonserCount = [];
    private readonly List<long> allAttendPet = [];

    public bool IsWinEnd { get; set; }

    /// <summary>Seconds.</summary>
    public int FinishTime { get; set; }

    // The friends whom the player had to guard.

    public bool IsAnyNPCDead { get; set; }

    public bool IsAllNPCDead { get; set; }

    public bool IsAllNPCArrived { get; set; }

    /// <summary>All monsters that had to die have died.</summary>
    public bool IsKillCountDownEnd { get; set; }

    /// <summary>So has the last boss.</summary>
    public bool BossDead { get; set; }

    /// <summary>How many have died of each type.</summary>
    public IReadOnlyDictionary<int, int> DeadMonserCount => deadMonserCount;

    /// <summary>Another one has died: its type.</summary>
    public int MonsterDead
    {
        set => deadMonserCount[value] = deadMonserCount.GetValueOrDefault(value) + 1;
    }

    /// <summary>A pet of the player takes part.</summary>
    public long AttendPet
    {
        set
        {
            if (!allAttendPet.Contains(value))
            {
                allAttendPet.Add(value);
            }
        }
    }
}
