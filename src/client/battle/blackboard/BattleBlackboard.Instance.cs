namespace Game;

/// <summary>What an instance that the client runs is settled by.</summary>
public partial class BattleBlackboard
{
    private readonly Dictionary<int, int> deadMonserCount = [];

    public bool IsWinEnd { get; set; }

    /// <summary>Seconds.</summary>
    public int FinishTime { get; set; }

    // The friends whom the player had to guard.

    public bool IsAnyNPCDead { get; set; }

    public bool IsAllNPCDead { get; set; }

    public bool IsAllNPCArrived { get; set; }

    /// <summary>All monsters that had to die have died.</summary>
    public bool IsKillCountDownEnd { get; set; }

    /// <summary>How many have died of each type.</summary>
    public Dictionary<int, int> DeadMonserCount => new(deadMonserCount);

    /// <summary>Another one has died: its type.</summary>
    public int MonsterDead
    {
        set => deadMonserCount[value] = deadMonserCount.GetValueOrDefault(value) + 1;
    }

    private void ResetInstance()
    {
        IsWinEnd = IsAnyNPCDead = IsAllNPCDead = IsAllNPCArrived = IsKillCountDownEnd = false;
        FinishTime = 0;
        deadMonserCount.Clear();
    }
}
