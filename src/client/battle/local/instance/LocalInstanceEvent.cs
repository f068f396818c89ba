namespace Game;

/// <summary>What happens in an instance that the client runs.</summary>
public static class LocalInstanceEvent
{
    /// <summary>Its type (int).</summary>
    public const string LocalInstanceMonsterDie = "LocalInstanceEvent.LocalInstanceMonsterDie";

    /// <summary>Whether it is won (bool).</summary>
    public const string LocalInstanceFinish = "LocalInstanceEvent.LocalInstanceFinish";

    /// <summary>The first monsters of a group come, with the text of its row (string): the weather that they bring.</summary>
    public const string DirectlyRefreshBegin = "LocalInstanceEvent.DirectlyRefreshBegin";

    /// <summary>A pet of the player begins to fight, or dies (<see cref="EntityPet"/>).</summary>
    public const string MarkSelfPet = "LocalInstanceEvent.SetSelfPet";
    public const string UnmarkSelfPet = "LocalInstanceEvent.ResetSelfPet";

    /// <summary>A monster that the client made has died of something else than a blow: its id (long) and type (int).</summary>
    public const string SetMonsterDie = "LocalInstanceEvent.SetMosnterDie";
}
