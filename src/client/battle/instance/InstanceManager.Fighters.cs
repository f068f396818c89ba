namespace Game;

/// <summary>What happens to those who fight goes to the mode first.</summary>
public static partial class InstanceManager
{
    public static float CurrentCollectDropTime => CurrentInstance.CurrentCollectDropTime;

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

    public static void BossInitEnd(EntityMonster boss) => CurrentInstance.BossInitEnd(boss);

    public static bool IsShowMonsterBorn(int monsterID) => CurrentInstance.IsShowMonsterBorn(monsterID);

    public static bool IsShowPlayerAimMark(bool isSameCamp) => CurrentInstance.IsShowPlayerAimMark(isSameCamp);

    public static bool IsShowPetAimMark(bool isSameCamp) => CurrentInstance.IsShowPetAimMark(isSameCamp);
}
