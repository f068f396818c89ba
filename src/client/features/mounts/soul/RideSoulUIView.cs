namespace Game;

/// <summary>The mounts that stand in no place of the soul yet. The pressed one goes into the place for which the window was opened.</summary>
public class RideSoulUIView : UIBase<RideSoulUIView>
{
    private ListPool m_mountListPool;

    /// <param name="slot">from 1</param>
    public static void Open(int slot)
    {
        if (UIManagerControl.Instance.OpenUI("RideSoulSelectUI") is RideSoulUIView view)
        {
            view.CreateRideList(slot);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_mountListPool = FindComponent<ListPool>("RideList");
    }

    private void CreateRideList(int slot)
    {
        var mounts = RideManager.Instance.GetMountInfosInList().FindAll(static mount => !RideSoulManager.Instance.MountsAddProper.Exists(place => place.mountId == mount.mountId));
        ShowPart("NoRide", mounts.Count == 0);
        m_mountListPool.Create(mounts.Count, place =>
        {
            var cell = m_mountListPool.GetItemComponent<RideItem>(place);
            cell.SetItem(mounts[place]);
            cell.GetComponentInChildren<ButtonCustom>()!.onClickCustom = _ =>
            {
                Close();
                RideSoulManager.Instance.SendAddSoul(mounts[place].mountId, slot);
            };
        });
    }
}
