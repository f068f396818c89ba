namespace Game;

/// <summary>What happens to those who fight goes to the mode first.</summary>
public static partial class InstanceManager
{
    /// <summary>The fight is shown; who comes now makes an entrance.</summary>
    public static bool IsDebut { get; set; }

    public static void SelfDie()
    {
        CurrentInstance.SelfDie();
        EventDispatcher.Broadcast(InstanceManagerEvent.SelfDie);
    }

    public static void SelfRelive()
    {
        CurrentInstance.SelfRelive();
        EventDispatcher.Broadcast(InstanceManagerEvent.SelfRelive);
    }

    public static void PlayerInitEnd(EntityPlayer player) => CurrentInstance.PlayerInitEnd(player);
}
