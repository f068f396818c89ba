/*
 * Takes in the server's notices of new levels. One for the player's own role updates its level,
 * goes through Tell to the level-up window, and is then broadcast and submitted to the SDK; one
 * for another role only sets that role's level. The fields untold and told decide whether a notice
 * waits, is merged with an earlier one or refreshes the open window.
 */
using Package;

namespace Game;

/// <summary>Roles reach new levels: the player's own, and those of others in the same town.</summary>
public partial class UpgradeManager : BaseSubSystemManager
{
    /// <summary>What the player hasn't been told yet; levels that come together are told together.</summary>
    private RoleAfterLevelUpNty? untold;

    /// <summary>What the player was told last.</summary>
    private RoleAfterLevelUpNty? told;

    public static UpgradeManager Instance { get; } = new();

    public override void Release() => untold = told = null;

    protected override void AddListener()
    {
        NetworkManager.AddListenEvent<RoleAfterLevelUpNty>(OnGetRoleAfterLevelUpNty, ServerType.Data);
        Answer<RoleLevelUpBcast>(OnGetRoleLevelUpBcast);
    }

    private void OnGetRoleAfterLevelUpNty(short state, RoleAfterLevelUpNty? down)
    {
        if (down is null)
        {
            return;
        }
        // Without an own role nothing is stored or shown, yet the events below still go out.
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            self.Lv = down.newLv;
            Tell(down, self.IsInBattle);
        }
        Log.Info($"主角升级:<color=#ffffff>{down.newLv}</color>");
        EventDispatcher.Broadcast(MEventNames.RoleSelfLevelUp);
        EventDispatcher.Broadcast(GuideManager.EventNames.LevelUp, down.newLv);
        SDKManager.Instance.SubmitExtendData(null, SDKManager.SubmitTypeLevelup, SDKManager.Instance.GetSubmitData());
    }

    private static void OnGetRoleLevelUpBcast(RoleLevelUpBcast down)
    {
        // Ids that are unknown here, or belong to anything but a city player, are passed over.
        if (EntityWorld.Instance.GetEntityByID(down.roleId) is { IsEntityCityPlayerType: true } role)
        {
            role.Lv = down.newLv;
        }
    }

    /// <summary>Not in the middle of a fight, and not before the town is there again: then the loading view closes.</summary>
    private void Tell(RoleAfterLevelUpNty down, bool isInBattle)
    {
        if (untold is { } earlier)
        {
            // ShowUntold is already queued, so the newer notice just replaces the waiting one and
            // takes over its old values: 10 to 11, then 11 to 12, is shown once as 10 to 12.
            Join(earlier, down);
            untold = down;
        }
        else if (told is { } seen && UIManagerControl.Instance.IsOpen("LevelUpUI"))
        {
            // The window is still open, so it is filled again at once, counting from where it
            // began.
            Join(seen, down);
            Show(down);
        }
        else
        {
            untold = down;
            UIQueueManager.Instance.WhenInTown(isInBattle, ShowUntold);
        }
    }

    /// <summary>
    /// Changes down itself; its new values stay, and earlier isn't touched.
    /// </summary>
    private static void Join(RoleAfterLevelUpNty earlier, RoleAfterLevelUpNty down) =>
        (down.oldLv, down.oldFighting, down.oldAttack, down.oldDefence, down.oldHp) =
        (earlier.oldLv, earlier.oldFighting, earlier.oldAttack, earlier.oldDefence, earlier.oldHp);

    private void ShowUntold()
    {
        // Release may have emptied this while the call was waiting; the queue must then be told to
        // go on, as no window opens.
        if (untold is not { } risen)
        {
            UIQueueManager.Instance.GoOn();
            return;
        }
        // Cleared before showing, so that the next notice isn't merged into one that no queued
        // call will show.
        untold = null;
        Show(risen);
    }

    private void Show(RoleAfterLevelUpNty risen)
    {
        told = risen;
        LevelUpUIViewModel.ShowActorUpgrade(
        [
            new(AttrUtility.GetAttrName(AttrType.Lv), risen.oldLv, risen.newLv),
            new(AttrUtility.GetAttrName(AttrType.Fighting), risen.oldFighting, risen.newFighting),
            new(AttrUtility.GetAttrName(AttrType.Atk), risen.oldAttack, risen.newAttack),
            new(AttrUtility.GetAttrName(AttrType.Defence), risen.oldDefence, risen.newDefence),
            new(AttrUtility.GetAttrName(AttrType.HpLmt), risen.oldHp, risen.newHp),
        ]);
    }

    public static class MEventNames
    {
        public const string RoleSelfLevelUp = "UpgradeManager.RoleSelfLevelUp";
    }
}
