namespace Game;

/// <summary>The running fight as the player's interface and the settlement see it.</summary>
public partial class BattleBlackboard
{
    public static BattleBlackboard Instance { get; } = new();
}
