/*
 * Keeps the requests for friendship that are still open. Each BuddyInfos message is merged into
 * the list, and the flag set afterwards tells the listeners whether any request is left.
 */
using Package;

namespace Game;

/// <summary>The role's friends and those who want to be.</summary>
public partial class FriendManager : BaseSubSystemManager
{
    private readonly List<BuddyInfo> Asks = [];

    public static FriendManager Instance { get; } = new();

    /// <summary>Somebody waits for an answer.</summary>
    public bool IsAsksTipOn
    {
        get;
        private set
        {
            // Stored before the broadcasts, so listeners that read the property see the new value.
            // They are told on every set, even if nothing changed.
            field = value;
            EventDispatcher.Broadcast(FriendManagerEvents.IsAsksTipOn, value);
            EventDispatcher.Broadcast(FriendManagerEvents.FriendBadgeTip, value);
        }
    }

    public override void Release()
    {
        Asks.Clear();
        IsAsksTipOn = false;
    }

    protected override void AddListener() => Answer<BuddyInfos>(down =>
    {
        // Old entries go if they come again or have become friends; the rest stay. With 5 and 7
        // known, applicants 7 and 8 and friend 5, the list ends as 7, 8.
        Asks.RemoveAll(known => down.applicants.Exists(news => news.id == known.id) || down.buddies.Exists(friend => friend.id == known.id));
        Asks.AddRange(down.applicants);
        IsAsksTipOn = Asks.Count > 0;
    });
}

/// <summary>Each with whether it is so (bool).</summary>
public static class FriendManagerEvents
{
    public const string IsAsksTipOn = "FriendManagerEvents.IsAsksTipOn";
    public const string FriendBadgeTip = "FriendManagerEvents.FriendBadgeTip";
}
