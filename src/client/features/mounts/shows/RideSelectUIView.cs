using Package;

namespace Game;

/// <summary>Lets the player choose one of his mounts.</summary>
public class RideSelectUIView : UIBase<RideSelectUIView>
{
    private ChoiceList<RideItem, MountInfo> mounts;
    private Action<MountInfo> chosen;

    public static void Open(IEnumerable<MountInfo> offered, Action<MountInfo> chosen)
    {
        if (UIManagerControl.Instance.OpenUI("RideSelectUI", UINodesManager.TopUIRoot) is RideSelectUIView view)
        {
            view.chosen = chosen;
            view.mounts.Show([.. offered]);
            view.ShowPart("NoRide", view.mounts.Chosen == null);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        mounts = new(FindComponent<ListPool>("RideList"), static (cell, mount) => cell.SetItem(mount), static _ => { });
        On("BtnSelect", () =>
        {
            Close();
            if (mounts.Chosen is { } mount)
            {
                chosen(mount);
            }
        });
    }
}
