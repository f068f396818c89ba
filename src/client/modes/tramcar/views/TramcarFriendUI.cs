/*
 * Offers the player's friends as helpers by joining the friend list with the help counts in
 * TramcarManager.TramcarFriendInfos. Each event that changes one of the two lists runs
 * RefreshFriendList, which sorts and fills the rows anew. A press on a row goes to the manager,
 * which ignores it while its InviteLock is set.
 */
using GameData;

namespace Game;

/// <summary>Whom the player can ask for help with the cart: who can come stands first, then whom nobody knows, then who can't any more.</summary>
public class TramcarFriendUI : UIBase<TramcarFriendUI>
{
    private ListPool mFriendPanel;

    protected override void InitUI()
    {
        base.InitUI();
        mFriendPanel = FindComponent<ListPool>("Grid");
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateFriendList, RefreshFriendList);
        Listen(EventNames.OpenTramcarFriendList, RefreshFriendList);
        Listen(EventNames.InviteFriendSuccess, () => Show(false));
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, TramcarManager.Instance.SendGetFriendProtectListReq); // all can help again
    }

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        FriendManager.Instance.SendRefreshBuddyInfo();
        RefreshFriendList();
    }

    private void RefreshFriendList()
    {
        var infos = TramcarManager.Instance.TramcarFriendInfos;
        // Without counts from the server the list stays empty. A friend with no entry gets Unknown
        // (-1), so counts of 2, -1 and 0 rank as 0, 1 and 2; within a rank the strongest comes
        // first.
        var friends = infos == null ? [] : FriendManager.Instance.GetFriends()
            .Select(friend => (Friend: friend, Times: infos.Find(info => info.roleId == friend.id)?.todayHelpProtectTimes ?? TramcarFriendItem.Unknown))
            .OrderBy(static row => row.Times > 0 ? 0 : row.Times == TramcarFriendItem.Unknown ? 1 : 2)
            .ThenByDescending(static row => row.Friend.fighting)
            .ToList();
        var road = GameTables.Instance.Row<KuangCheDiTuPeiZhi>(TramcarUI.LastSelectMapId);
        ShowPart("NoFriends", friends.Count == 0);
        mFriendPanel.Create(friends.Count, index =>
        {
            var item = mFriendPanel.GetItemComponent<TramcarFriendItem>(index);
            // With no row for the road both limits are 0, so a friend of level 30 counts as too
            // high and is barred.
            item.SetData(friends[index].Friend, friends[index].Times, road?.minLv ?? 0, road?.maxLv ?? 0);
            item.EventHandler = OnClickInvite;
        });
    }

    private static void OnClickInvite(TramcarFriendItem item) => TramcarManager.Instance.SendInviteFriendReq(item.Info!.id);
}
