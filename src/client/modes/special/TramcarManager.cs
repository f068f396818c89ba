using Package;

namespace Game;

/// <summary>Carts of ore on their way, and friends who ask for help with theirs.</summary>
public partial class TramcarManager : BaseSubSystemManager
{
    public static TramcarManager Instance { get; } = new();

    /// <summary>The player wants no more questions.</summary>
    public bool IsDontShowAgainBeInvite { get; set; }

    /// <summary>One of each friend.</summary>
    public List<InviteProtectNty> InviteMessage { get; } = [];

    public override void Release()
    {
        IsDontShowAgainBeInvite = false;
        InviteMessage.Clear();
    }

    protected override void AddListener() => Answer<InviteProtectNty>(down =>
    {
        if (!InviteMessage.Exists(known => known.roleId == down.roleId))
        {
            InviteMessage.Add(down);
        }
        EventDispatcher.Broadcast(EventNames.TramcarInviteFriendNty);
    });
}
