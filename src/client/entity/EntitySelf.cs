namespace Game;

/// <summary>The player's own role.</summary>
public partial class EntitySelf : EntityParent
{
    private bool isSynchronizingServerBattle;

    /// <summary>After a reconnect, until the server's battle has been caught up with.</summary>
    public bool IsSynchronizingServerBattle
    {
        get => isSynchronizingServerBattle;
        set
        {
            var hasEnded = isSynchronizingServerBattle && !value;
            isSynchronizingServerBattle = value;
            if (hasEnded)
            {
                NetworkService.Instance.CurDataServerReconnector?.EndSynchronizeServerBattle();
            }
        }
    }

    private bool isNavigatingToNPC;

    /// <summary>Ends a walk to an NPC; true when there was one.</summary>
    public bool CheckCancelNavToNPC()
    {
        var wasWalking = isNavigatingToNPC;
        isNavigatingToNPC = false;
        return wasWalking;
    }
}
