namespace Game;

/// <summary>Holds the fight and lets it go on.</summary>
public static partial class InstanceManager
{
    /// <summary>In fights of the server the client moves nobody but the player's role.</summary>
    public static void StopAllClientAI()
    {
        if (!IsLocalBattle && !IsServerBattle)
        {
            return;
        }
        EventDispatcher.Broadcast(AIManagerEvent.SelfAIDeactive);
        if (IsLocalBattle)
        {
            DeactiveEntityListAI<EntityPlayer>();
            DeactiveEntityListAI<EntityMonster>();
            DeactiveEntityListAI<EntityPet>();
        }
    }

    // What the server says to a fight that is to be held or to go on.

    public static void TryPauseSuccess() => Utils.PauseGame(true);

    public static void TryPauseFailed()
    {
        if (IsLocalBattle)
        {
            LocalBattleHandler.Instance.SetLogicResume();
        }
        else if (!IsServerBattle)
        {
            Utils.PauseGame(false);
        }
    }

    public static void TryResumeSuccess()
    {
        if (IsLocalBattle)
        {
            LocalBattleHandler.Instance.SetLogicResume();
        }
    }

    public static void TryResumeFailed() => Utils.PauseGame(true);

    private static void DeactiveEntityListAI<T>() where T : EntityParent
    {
        foreach (var entity in EntityWorld.Instance.GetEntities<T>().Values.ToArray())
        {
            if (entity.IsClientDominate)
            {
                entity.GetAIManager()?.Deactive();
                entity.Actor?.StopAIMove();
            }
        }
    }
}
