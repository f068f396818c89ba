/*
 * Shows the shelves as tabs and the chosen one's packs on the page beside them. Tabs reads the
 * recharge manager's current data at each use, so nothing is copied here. Choosing a tab ends in
 * OnClickPageTab, which refuses a locked shelf or clears its mark and fills the page.
 */
using Package;

namespace Game;

/// <summary>Packs for diamonds, on up to seven shelves. A shelf is marked until the player has looked at it.</summary>
public class ChaoZhiLiBaoUI : UIBase<ChaoZhiLiBaoUI>
{
    private const int LockedText = 360088;

    private ChoiceList<ActivityTabItem, RechargeActivitySuperGiftbagTabInfo> shelves;

    private static List<RechargeActivitySuperGiftbagTabInfo> Tabs => RechargeManager.Instance.m_RechargeActivitySuperGiftbagDataRes?.tabs ?? [];

    protected override void InitUI()
    {
        base.InitUI();
        shelves = new(FindComponent<ListPool>("Shelves"), static (tab, shelf) =>
        {
            tab.SetName(shelf.name);
            tab.IsNew = RechargeManager.Instance.HasNewPacks(Tabs.IndexOf(shelf));
        }, OnClickPageTab);
    }

    protected override void AddListeners()
    {
        Listen<int>(EventNames.OperateActivityTipsUpdate, type =>
        {
            if (type == OperateActivityTypeID.ChaoZhiLiBaoUI)
            {
                // The choice is matched by type, because an update may have brought new shelf
                // objects in another order.
                shelves.Show(Tabs, Tabs.FindIndex(shelf => shelf.type == shelves.Chosen?.type));
            }
        });
        Listen(ParticularCityAttrChangedEvent.DiamondChanged, static () => OperateActivityManager.Instance.UpdateActivityRedTips(OperateActivityTypeID.ChaoZhiLiBaoUI));
    }

    /// <summary>A link leads to one of the shelves.</summary>
    protected override void UpdateDataUI() => shelves.Show(Tabs, UIBaseHelp.GetCustomData(prefabName) is int link ? link - SystemID.OpenHaoLiChaoZhiLiBaoTab1 : 0);

    private void OnClickPageTab(RechargeActivitySuperGiftbagTabInfo shelf)
    {
        // The refusal needs an open first shelf to go back to. If the first is locked as well, the
        // check is passed over and the locked shelf is shown, so that the fallback can't be
        // refused in turn.
        if (shelf.isLock != 0 && Tabs[0].isLock == 0)
        {
            Toast.Show(LockedText, shelf.isLock);
            shelves.Show(Tabs);
            return;
        }
        var place = Tabs.IndexOf(shelf);
        RechargeManager.Instance.ForgetNewPacks(place);
        FindComponent<ListPool>("Shelves").GetItemComponent<ActivityTabItem>(place)?.IsNew = false; // it may still be on its way
        FindComponent<ChaoZhiLiBaoPageUI>("Page").RefreshItemList(shelf);
    }
}
