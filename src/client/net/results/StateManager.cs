namespace Game;

/// <summary>Shows the player why the server said no.</summary>
public sealed class StateManager
{
    public static StateManager Instance { get; } = new();

    /// <param name="itemID">the item that is lacking, where the code says that one is</param>
    public void StateShow(short stateID, int itemID)
    {
        Log.Error($"状态错误：错误码为: {stateID} {Status.GetStatusDesc(stateID)}");
        Notices.Toast(Status.GetStatusDesc(stateID));
    }
}
