namespace Game;

/// <summary>One pair of collected wings on the player's role: to be had, to be worn or to be taken off.</summary>
public class WingPreviewOneUI : UIBase<WingPreviewOneUI>
{
    public static void Open(int wingId)
    {
        if (WingManager.GetWingInfo(wingId) is not { } row || LinkNavigationManager.OpenInFrontOfTown("WingPreviewOneUI") is not WingPreviewOneUI view)
        {
            return;
        }
        var cell = view.FindComponent<WingPreviewCell>("Cell");
        var gains = AttrUtility.GetAllStandardAddDesc(WingManager.GetWingLvInfo(wingId, 1)?.templateId ?? 0);
        cell.Show(row.model, TextColorMgr.GetColorByQuality(row.name, row.color), string.Join("  ", gains));
        if (WingManager.GetWingLv(wingId) == 0)
        {
            cell.ShowWay(row);
        }
        else if (WingManager.IsWorn(wingId))
        {
            cell.ShowButton("btnUndress", () => view.Wear(0));
        }
        else
        {
            cell.ShowButton("btnWear", () => view.Wear(wingId));
        }
    }

    private void Wear(int wingId)
    {
        WingManager.Instance.SendWingWearReq(wingId);
        Close();
    }
}
