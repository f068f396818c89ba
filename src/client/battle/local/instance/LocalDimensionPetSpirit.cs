using Package;

namespace Game;

/// <summary>A pet that its owner can call into the fight, and what the two give each other meanwhile.</summary>
public sealed class LocalDimensionPetSpirit(MapObjInfo info) : LocalDimensionSpirit(info)
{
    public int TypeID { get; } = info.typeId;

    /// <summary>From which it is made at its first summons.</summary>
    public MapObjInfo InitialData { get; } = info;

    /// <summary>It has been made. Also true while it waits to be called again.</summary>
    public bool IsSummoned { get; set; }

    /// <summary>The owner has what the first summons gives. Death takes it, also from who comes back to life by other means.</summary>
    public bool IsHelpingOwner { get; set; }

    /// <summary>It sends the owner's other pets away.</summary>
    public bool IsSummonMonopolize { get; init; }

    /// <summary>Seconds that it stays.</summary>
    public float ExistTime { get; init; }

    /// <summary>Sends it away then.</summary>
    public uint SleepTimer { get; set; }

    /// <summary>The owner's skill that calls it.</summary>
    public BattleSkillInfo? SummonSkillInfo { get; init; }

    /// <summary>With which the owner changes into it while it is there.</summary>
    public BattleSkillInfo? FuseRitualSkillInfo { get; init; }

    public IReadOnlyList<int> TalentIDs { get; init; } = [];

    // Rows of attributes: for the owner from the first summons on, and by the talents of those who fight on the same side
    // for the owner and for itself.

    public IReadOnlyList<int> SummonOwnerAttrChangeData { get; init; } = [];

    public XDict<int, int> CheckOwnerAttrChangeData { get; init; } = new();

    public XDict<int, int> CheckSelfAttrChangeData { get; init; } = new();

    /// <summary>Those that count now.</summary>
    public List<int> CurrentCheckOwnerAttr { get; } = [];

    public List<int> CurrentCheckSelfAttr { get; } = [];
}
