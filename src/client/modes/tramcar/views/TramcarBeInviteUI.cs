/*
 * Lists the invitations kept in TramcarManager.InviteMessage as TramcarFriendItem rows and sends
 * the player's yes or no through the manager. UpdateDataUI and the invitation event both rebuild
 * the rows, and a press on one goes through the shared answer delegate to OnClickItem. A no is
 * settled here at once; a yes leaves the panel open until TramcarInviteAnswerRes brings true.
 */
namespace Game;

/// <summary>Friends who ask the player to help with their carts, the newest first.</summary>
public class TramcarBeInviteUI : UIBase<TramcarBeInviteUI>
{
    private ListPool mInvitePanel;
    private Action<(bool IsAgree, TramcarFriendItem Item)> answer;
    private Toggle mDontShowAgain;

    private static TramcarManager Manager => TramcarManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        mInvitePanel = FindComponent<ListPool>("Grid");
        // Built here and not in a field initializer, because OnClickItem is an instance method.
        // One delegate serves all rows.
        answer = Single<(bool IsAgree, TramcarFriendItem Item)>(press => OnClickItem(press.IsAgree, press.Item));
        mDontShowAgain = FindComponent<Toggle>("DontShowAgain");
        mDontShowAgain.ValueChanged += static value => Manager.IsDontShowAgainBeInvite = value;
        On("BtnAllReject", () =>
        {
            Manager.InviteMessage.Clear();
            Show(false);
        });
    }

    protected override void AddListeners()
    {
        Listen(EventNames.TramcarInviteFriendNty, RefreshInviteList);
        Listen<bool>(EventNames.TramcarInviteAnswerRes, isAgree =>
        {
            if (isAgree)
            {
                Show(false);
            }
        });
    }

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        mDontShowAgain.IsOn = Manager.IsDontShowAgainBeInvite;
        RefreshInviteList();
    }

    /// <summary>Who is no friend any more asks in vain.</summary>
    private void RefreshInviteList()
    {
        var friends = FriendManager.Instance.GetFriends();
        // InviteMessage runs oldest first. AsEnumerable picks LINQ's Reverse, which leaves the
        // list as it is; the list's own Reverse would turn the manager's order round in place.
        var invitations = Manager.InviteMessage.AsEnumerable().Reverse()
            .Select(invitation => (invitation.quality, Friend: friends.Find(friend => friend.id == invitation.roleId)))
            .Where(static row => row.Friend != null)
            .ToList();
        mInvitePanel.Create(invitations.Count, index =>
        {
            var item = mInvitePanel.GetItemComponent<TramcarFriendItem>(index);
            item.SetData(invitations[index].quality, invitations[index].Friend!);
            // Assigned, not added, so that a row that is filled again doesn't answer twice.
            item.InviteEventHandler = (isAgree, pressed) => answer((isAgree, pressed));
        });
    }

    private void OnClickItem(bool isAgree, TramcarFriendItem item)
    {
        var friend = item.Info!;
        Manager.SendFriendProtectAnswerReq(friend.id, isAgree, friend.name);
        if (!isAgree)
        {
            Manager.InviteMessage.RemoveAll(invitation => invitation.roleId == friend.id);
            RefreshInviteList();
            if (Manager.InviteMessage.Count == 0)
            {
                Show(false);
            }
        }
    }
}
