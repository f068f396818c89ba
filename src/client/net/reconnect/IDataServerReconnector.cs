namespace Game;

/// <summary>What the game modes see of a link's reconnector.</summary>
public interface IDataServerReconnector
{
    IDataServerReconnectHandler ReconnectHandler { set; }

    bool IsReconnecting { get; }

    /// <summary>The link is back and the server hasn't yet said that it knows us.</summary>
    bool IsSendingVerify { get; }

    void BeginSynchronizeServerBattle();

    void EndSynchronizeServerBattle();
}
