namespace Game;

/// <summary>
/// Something good is to be worn. While it still lies in a gift, the way leads there, and to the fights that bring more for who
/// has broken it up: the role's view would have nothing to offer.
/// </summary>
public class DressTask(Package.Task task) : LinkTask(task, SystemID.Role, -1)
{
    private static bool IsStillPacked => BackpackManager.Instance.AllGoods[GoodsTab.Prop].Exists(static goods => goods.LocalItem is { } item && BackpackManager.IsWaiting(item));

    protected override void LinkSystemById(int id)
    {
        if (EquipmentManager.Instance.CheckCanChangeEquipAllPos())
        {
            base.LinkSystemById(id);
        }
        else if (IsStillPacked)
        {
            LinkNavigationManager.OpenBackpackUI(null);
        }
        else
        {
            InstanceManagerUI.OpenTheLastInstanceSelectUI(InstanceType.DungeonNormal);
        }
    }
}
