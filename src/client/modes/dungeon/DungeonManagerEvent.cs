namespace Game;

/// <summary>What is told about stages and what they give.</summary>
public static partial class DungeonManagerEvent
{
    public const string OnGetDropItems = nameof(OnGetDropItems);
}
