namespace Game;

/// <summary>The titles that the player has earned.</summary>
public partial class TitleManager
{
    private int ownCurrId;

    public static TitleManager Instance { get; } = new();

    /// <summary>The one that is worn, or 0.</summary>
    public int OwnCurrId
    {
        get => ownCurrId;
        set
        {
            ownCurrId = value;
            if (EntityWorld.Instance.EntSelf is { } self)
            {
                EventDispatcher.Broadcast(BillboardManager.EventNames.Title, self.ID, value);
            }
        }
    }
}
