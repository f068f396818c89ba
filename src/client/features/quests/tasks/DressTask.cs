namespace Game;

/// <summary>Something good is to be worn. While it still lies in a gift, the way leads there: the role's view would have nothing to offer.</summary>
public class DressTask(Package.Task task) : LinkTask(task, SystemID.Role, -1)
{
    private static bool IsStillPacked =>
        !EquipmentManager.Instance.CheckCanChangeEquipAllPos()
        && BackpackManager.Instance.AllGoods[GoodsTab.Prop].Exists(static goods => goods.LocalItem is { } item && BackpackManager.IsWaiting(item));

    protected override void LinkSystemById(int id)
    {
        if (IsStillPacked)
        {
            LinkNavigationManager.OpenBackpackUI(null);
            return;
        }
        base.LinkSystemById(id);
    }
}
