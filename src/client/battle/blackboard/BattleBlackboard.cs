namespace Game;

/// <summary>The running fight as the player's interface and the settlement see it.</summary>
public partial class BattleBlackboard
{
    public static BattleBlackboard Instance { get; } = new();

    public bool HasInit { get; set; }

    /// <summary>Null while the fight has no interface; that reads everything from here when it opens.</summary>
    private static BattleUI? View => BattleUI.Instance;

    public void Init()
    {
        if (HasInit)
        {
            return;
        }
        HasInit = true;
        ResetData();
        ReadComboInterval();
    }

    public void Release()
    {
        ResetData();
        HasInit = false;
    }

    /// <summary>For a new fight. Who the player is stays, and so do the points of the last fight until the next role is there.</summary>
    public void ResetData()
    {
        ResetSelf();
        ResetCombo();
        ResetOthers();
        ResetBoss();
        ResetInstance();
    }
}
