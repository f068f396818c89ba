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
}
