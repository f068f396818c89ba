/*
 * Fills a pooled grid with item stacks. The SetItem overloads work out how many cells to create
 * and what each one holds, and Fill creates them or shows a text in place of an empty grid. The
 * overload with lockInfo also splits the cells into open and locked ones by the player's VIP
 * level.
 */
namespace Game;

/// <summary>What a fight has brought so far, or will bring. In some modes a part of the room is for patrons.</summary>
public class BattleBackpackUI : UIBase<BattleBackpackUI>
{
    private const int LineLength = 5;
    private const int FewestCells = 20;
    private const int LockedText = 511613;

    private ListPool listPool;
    private Text BattleBackpackUITip;
    private Text BattleBackpackUISRTip;

    public void SetTitleName(string text) => FindComponent<Text>("BattleBackpackUITitleName").Content = text;

    /// <summary>A line above the things.</summary>
    public void ShowTips(bool isShow, string text = "")
    {
        BattleBackpackUITip.SceneObject.SetActive(isShow);
        BattleBackpackUITip.Content = text;
    }

    public void SetItem(XDict<int, long>? allItems, string nullText) =>
        SetItem([.. (allItems?.Keys ?? []).Select((item, index) => (item, allItems!.Values[index]))], nullText);

    /// <param name="stacks">a cell each</param>
    /// <param name="nullText">where there is nothing to show</param>
    public void SetItem(IReadOnlyList<(int Id, long Count)> stacks, string nullText)
    {
        // Rounds up to full lines with a minimum of 20 cells: 7 stacks give 20 cells, 23 give 25,
        // and none give 0, which brings up the text instead.
        var cells = stacks.Count == 0 ? 0 : Math.Max(FewestCells, (stacks.Count + LineLength - 1) / LineLength * LineLength);
        Fill(cells, nullText, (cell, index) => ShowStack(cell, stacks, index));
    }

    /// <param name="stacks">a cell each</param>
    /// <param name="lockInfo">how many cells are open from each VIP level on, the lowest first</param>
    public void SetItem(IReadOnlyList<(int Id, long Count)> stacks, XDict<int, int> lockInfo, string nullText)
    {
        // With no player entity the level counts as the highest, so no cell is locked.
        var level = EntityWorld.Instance.EntSelf?.VipLv ?? int.MaxValue;
        // Keys must ascend and values are running totals, not additions. With levels 0, 3, 6
        // opening 10, 15, 20 cells, level 4 reaches the second entry and has 15 open.
        var reached = lockInfo.Keys.FindLastIndex(needed => needed <= level);
        var open = reached < 0 ? 0 : lockInfo.Values[reached];
        Fill(lockInfo.Count > 0 ? lockInfo.Values[^1] : 0, nullText, (cell, index) =>
        {
            if (index < open)
            {
                ShowStack(cell, stacks, index);
            }
            else
            {
                // Finds the first level whose total covers this cell: in a table of 10, 15, 20
                // cells, index 17 belongs to the third entry. The grid is as long as the last
                // total, so a match exists for each locked cell.
                var opening = lockInfo.Keys[lockInfo.Values.FindIndex(cells => cells > index)];
                cell.ShowLock(Words.Of(LockedText, opening));
            }
        });
    }

    protected override void InitUI()
    {
        base.InitUI();
        listPool = FindComponent<ListPool>("Cells");
        BattleBackpackUITip = FindComponent<Text>("BattleBackpackUITip");
        BattleBackpackUISRTip = FindComponent<Text>("BattleBackpackUISRTip");
    }

    private static void ShowStack(BattleBackpackItemUnit cell, IReadOnlyList<(int Id, long Count)> stacks, int index)
    {
        // Past the last stack the default pair has id 0, which the cell draws as empty.
        var (id, count) = index < stacks.Count ? stacks[index] : default;
        cell.SetItem(id, count);
    }

    private void Fill(int cells, string nullText, Action<BattleBackpackItemUnit, int> show)
    {
        BattleBackpackUISRTip.SceneObject.SetActive(cells == 0);
        BattleBackpackUISRTip.Content = nullText;
        listPool.Create(cells, index => show(listPool.GetItemComponent<BattleBackpackItemUnit>(index), index));
    }
}
