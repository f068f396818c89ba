namespace Practice;

public enum DeedKind
{
    /// <summary>A stage was won; the id is the instance's.</summary>
    StageWon,

    /// <summary>Monsters of this kind were killed.</summary>
    MonsterKilled,

    /// <summary>The amount is the new level, the id the one before: there may be others between.</summary>
    LevelReached,

    /// <summary>So many of this item came in.</summary>
    ItemGot,

    /// <summary>So many of this item became what they bring: a pet, a mount, a costume.</summary>
    ItemUsed,

    /// <summary>So much of the money that this item stands for was paid.</summary>
    MoneySpent,

    /// <summary>The equipment at this part was strengthened; the amount is the part's new level.</summary>
    PieceStrengthened,

    /// <summary>Equipment was put on.</summary>
    PieceWorn,

    /// <summary>A task of the main line was done; the id is the task's.</summary>
    MainTaskDone,

    /// <summary>A task of another line was done; the id is the task's.</summary>
    SideTaskDone,

    /// <summary>The role came into the game.</summary>
    LoggedIn,

    /// <summary>A feature was used as it is meant to be: the id is its `SystemID`. Daily tasks count it.</summary>
    SystemUsed,

    /// <summary>A task of the day was done; the amount is the activity of today.</summary>
    BecameActive,

    /// <summary>A god weapon is the role's; the id is its own.</summary>
    GodWeaponGot,

    /// <summary>The role has the career with this id now. Features tell the client again what goes by careers.</summary>
    CareerChanged,

    /// <summary>The role has a guild now.</summary>
    GuildJoined,

    /// <summary>A boss of the fields was slain; the id is the monster's, the amount 0 for who has helped: the world hears of one.</summary>
    BossSlain,

    /// <summary>The amount is the new VIP level.</summary>
    VipReached,

    /// <summary>Something was bought for real money; the id is the goods', the amount what it counts in diamonds.</summary>
    Recharged,
}

/// <summary>Something that a player has done, for quests, titles and whatever else counts it.</summary>
public readonly record struct Deed(DeedKind Kind, int Id, long Amount);
