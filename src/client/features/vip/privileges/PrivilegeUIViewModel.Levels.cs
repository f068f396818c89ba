/*
 * Fills the pages and buttons of the VIP levels and keeps them in step with the level that is
 * shown. RefreshLevels rebuilds the buttons and the one page list that the mode needs, then turns
 * to shownLevel. TurnTo serves the buttons and the rebuild, while a swipe reports back through
 * SetCurrentPageVIPLv; both ways end in the same marking of buttons and pages.
 */
using GameData;

namespace Game;

/// <summary>What the VIP levels grant: an overview in pictures, and everything in words. Both have a page for each level.</summary>
public partial class PrivilegeUIViewModel
{
    public ObservableCollection<OOVipBtn> VipBtns { get; } = [];

    public ObservableCollection<OOPrivilegePage> PrivilegePages { get; } = [];

    public ObservableCollection<OOPrivilegePageDetail> PrivilegePageDetails { get; } = [];

    public Vector3 PrivilegeShiftType { get; set => Set(ref field, value); }

    public Vector3 PrivilegeDetailShiftType { get; set => Set(ref field, value); }

    /// <summary>
    /// Page i is taken for level i + 1 throughout, so the rows must run 1, 2, 3 without a gap.
    /// </summary>
    private static IEnumerable<VipDengJi> Levels => DataReader<VipDengJi>.DataList.Where(static row => row.level > 0);

    /// <summary>The player has turned to it.</summary>
    /// <param name="pageIndex">from 0</param>
    public void SetCurrentPageVIPLv(int pageIndex)
    {
        // Kept so that a later Refresh comes back to this page.
        shownLevel = pageIndex + 1;
        for (var i = 0; i < VipBtns.Count; i++)
        {
            VipBtns[i].ImageGreyVisibility = i != pageIndex;
        }
        for (var i = 0; i < PrivilegePages.Count; i++)
        {
            // Only the page and its neighbours are switched on: for index 4 these are 3, 4 and 5,
            // so a swipe finds the next one ready.
            PrivilegePages[i].Node2HideVisibility = IsNear(i);
        }
        for (var i = 0; i < PrivilegePageDetails.Count; i++)
        {
            PrivilegePageDetails[i].Node2HideVisibility = IsNear(i);
        }

        bool IsNear(int page) => Math.Abs(page - pageIndex) < 2;
    }

    private void RefreshLevels()
    {
        VipBtns.Clear();
        VipBtns.Add(Levels.Select(row => new OOVipBtn
        {
            BtnName = "VIP " + row.level,
            HasNews = VIPManager.Instance.HasBoxToOpen(row.level),
            callback = () => TurnTo(row.level, false),
        }));
        PrivilegePages.Clear();
        PrivilegePageDetails.Clear();
        if (m_Mode == Mode.Privilege)
        {
            PrivilegePages.Add(Levels.Select(static row => new OOPrivilegePage(row)));
        }
        else
        {
            PrivilegePageDetails.Add(Levels.Select(static row => new OOPrivilegePageDetail(row)));
        }
        // Has to follow the filling, since it marks the new items. It jumps at once, so a refresh
        // doesn't scroll before the player's eyes.
        TurnTo(shownLevel, true);
    }

    private void TurnTo(int level, bool isAtOnce)
    {
        SetCurrentPageVIPLv(level - 1);
        var shift = ListShifts.GetShift(ListShifts.Move2Page, level - 1, isAtOnce);
        if (m_Mode == Mode.Privilege)
        {
            PrivilegeShiftType = shift;
        }
        else
        {
            PrivilegeDetailShiftType = shift;
        }
    }
}
