/*
 * Fills one slot from the table row of its enchantment, or shows it as empty.
 */
using GameData;
using Package;

namespace Game;

/// <summary>A place for an enchantment, with the one that is in it.</summary>
public class EnchantmentSlot : Behaviour
{
    public ItemCell cell;
    public Text itemName;
    public Text itemAttr;
    public Text itemAttrRange;
    public SceneObject filled;
    public SceneObject empty;
    public SceneObject badge;

    public void Show(ExcellentAttr? attr, bool hasNews)
    {
        // Null is looked up as id 0; whatever finds no row counts as an empty slot.
        var row = GameTables.Instance.Row<FuMoDaoJuShuXing>(attr?.attrId ?? 0);
        filled.SetActive(row is not null);
        empty.SetActive(row is null);
        badge.SetActive(hasNews);
        if (row is not null)
        {
            cell.Show(row.id);
            itemName.Content = GameDataUtils.GetItemName(row.id);
            itemAttr.Content = EquipGlobal.GetEnchantmentDesc(attr);
            // A range written as "5;10" in the table reads "5-10" here.
            itemAttrRange.Content = $"（{row.describe.Replace(';', '-')}）";
        }
    }
}
