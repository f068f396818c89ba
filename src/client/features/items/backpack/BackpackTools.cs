/*
 * Builds the observable cells for grids of things or mounts. Both public makers start from
 * MakeCell, whose result is an empty place, and return it unchanged when there is nothing to show
 * or no table row for it. Otherwise they mark it as filled and set its frame, icon and texts.
 * Equipment then goes through ShowPiece, which replaces some of these values.
 */
using GameData;
using Package;

namespace Game;

/// <summary>Makes the cells of grids like the backpack's.</summary>
public static class BackpackTools
{
    private const int GradeText = 530437;

    /// <param name="good">null for an empty place</param>
    /// <param name="mode">one of them can be chosen, or many</param>
    public static BackpackObservableItem GetBackpackObservableItem(Goods? good, Action<BackpackObservableItem>? action2ClickItem, int mode)
    {
        var cell = MakeCell(action2ClickItem, mode);
        // Fails for a null stack and for one whose item has no row, so both become an empty place
        // that still carries the click action.
        if (good?.LocalItem is not { } item)
        {
            return cell;
        }
        var uid = good.GetLongId();
        (cell.ItemRootNullOn, cell.id, cell.ItemId) = (false, uid, item.id);
        cell.ItemFrame = GameDataUtils.GetItemFrame(item);
        cell.ItemIcon = GameDataUtils.GetItemIcon(item);
        cell.ItemNum = item.tab == GoodsTab.RideSkill ? Level(RideManager.Instance.GetMountSkillLevel(uid)) : good.GetCount().ToString();
        cell.ItemStep = item.step;
        cell.RedPointOn = BackpackManager.HasRedPoint(item);
        cell.ExcellentCount = item.gogok;
        // Has to follow the general values, because ShowPiece overwrites the marks and, for a
        // suit, the frame.
        if (item.tab == GoodsTab.Equiment)
        {
            ShowPiece(cell);
        }
        return cell;
    }

    /// <param name="mountInfo">null for an empty place</param>
    public static BackpackObservableItem GetRideObservableItem(MountInfo? mountInfo, Action<BackpackObservableItem>? action2ClickItem, int mode)
    {
        var cell = MakeCell(action2ClickItem, mode);
        if (mountInfo == null || GameTables.Instance.Row<ZuoQiDengJie>(mountInfo.cfgId) is not { } grade)
        {
            return cell;
        }
        (cell.ItemRootNullOn, cell.id, cell.ItemId) = (false, mountInfo.cfgId, mountInfo.cfgId);
        cell.ItemFrame = RideManager.GetRideItemFrame(grade);
        cell.ItemIcon = RideManager.GetRideItemIcon(grade);
        cell.ItemNum = Level(mountInfo.lv);
        cell.ItemNumTL = grade.quality + Words.Of(GradeText);
        return cell;
    }

    private static BackpackObservableItem MakeCell(Action<BackpackObservableItem>? action, int mode)
    {
        var cell = new BackpackObservableItem { OnClickItemAction = action };
        // The mode decides which flag SetIsSelected later turns; SelectMany also switches the tick
        // box on.
        cell.SetSelectedMode(mode);
        return cell;
    }

    /// <summary>Whose it is, what was rolled for it, and the frame of the suit that it was forged for.</summary>
    private static void ShowPiece(BackpackObservableItem cell)
    {
        // Set before the lookup below, so this count replaces the row's gogok even when no info on
        // the piece is found.
        cell.ExcellentCount = EquipGlobal.GetExcellentAttrsCountByColor(cell.id, 1);
        if (EquipGlobal.GetEquipSimpleInfoByEquipID(cell.id) is not { } piece)
        {
            return;
        }
        cell.EquipIsBinding = piece.binding;
        // Needs both a positive suitId and a forge row; otherwise the item's usual frame stays.
        if (piece.suitId > 0 && EquipGlobal.GetEquipForgeCfgData(cell.id) is { } suit)
        {
            cell.ItemFrame = ResourceManager.GetIconSprite(suit.frame);
        }
    }

    private static string Level(int level) => "Lv." + level;
}
