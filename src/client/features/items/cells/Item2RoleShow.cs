using Package;

namespace Game;

/// <summary>A piece that another player wears.</summary>
public class Item2RoleShow : BaseUIBehaviour
{
    private const int GlowDepth = 2000;

    private int glow;

    public int ItemID { get; private set; }

    public int EquipType { get; private set; }

    public WearEquipInfo? EquipData { get; private set; }

    private ItemCell Cell => field ??= GetComponentInChildren<ItemCell>(true)!;

    /// <param name="equipData">null for a part where nothing is worn</param>
    public void ShowEquipItem(WearEquipInfo? equipData)
    {
        FXSpineManager.Instance.DeleteSpine(glow, true);
        EquipData = equipData;
        Cell.SceneObject.SetActive(equipData != null);
        if (equipData == null)
        {
            return;
        }
        (ItemID, EquipType) = (equipData.id, equipData.type);
        Cell.Show(ItemID);
        if (Cell.Item == null)
        {
            return;
        }
        var excellent = equipData.excellentAttrs.Count(attr => attr.color >= 1);
        Cell.ShowMarks(excellent);
        Cell.count.Content = equipData.lv > 0 ? "+" + equipData.lv : "";
        glow = EquipGlobal.GetEquipIconFX(ItemID, excellent, Cell.icon.Transform, "RoleShowItem", GlowDepth);
    }

    protected override void InitUI() => GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickItem();

    private void OnClickItem()
    {
        if (EquipData == null)
        {
            return;
        }
        if (Cell.IsEquipment)
        {
            ItemTipUIViewModel.ShowEquipItem(ItemID, EquipData);
        }
        else
        {
            ItemTipUIViewModel.ShowItem(ItemID);
        }
    }
}
