/*
 * Shows the enchantments of the worn piece and opens the view that changes them. Slots are found
 * by name until one is missing, so EnchantmentItem1 and its followers must be numbered without a
 * gap.
 */
using GameData;

namespace Game;

// Enchantments of the piece, each in a slot of its own.
public partial class EquipDetailedUI
{
    private const int EnchantedFX = 154;

    private void InitEnchantment()
    {
        for (var i = 0; FindIfExist($"EnchantmentItem{i + 1}") is { } slot; i++)
        {
            // Each handler needs its own copy; the loop variable would have its last value by the
            // time of a click. The part, however, is read at the click.
            var index = i;
            slot.GetComponent<ButtonCustom>()!.onClickCustom = _ => EquipEnchantmentUI.Open(currentSelectPos, index);
        }
    }

    private void RefreshRightEnchantment()
    {
        if (Worn is not { } piece || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is not { } row)
        {
            return;
        }
        var canHave = row.enchantNum > 0 && row.level >= EquipGlobal.GetCanEnchantmentMinLv();
        ShowPart("CanNotEnchantmentText", !canHave);
        ShowPart("EnchantmentContent", canHave);
        for (var i = 0; FindIfExist($"EnchantmentItem{i + 1}") is { } slot; i++)
        {
            slot.SceneObject.SetActive(i < row.enchantNum);
            ShowPart($"NotEnchantment{i + 1}", i >= row.enchantNum);
            // A slot beyond the enchantments gets null and looks empty.
            slot.GetComponent<EnchantmentSlot>()!.Show(piece.enchantAttrs.ElementAtOrDefault(i), Manager.CheckCanShowEnchantmentTipBySlotIndex(i, currentSelectPos));
        }
    }

    private void OnEnchantEquipResultAckRes(int slot)
    {
        if (currentEquipDetailedUIState == EquipDetailedUIState.EquipEnchantment)
        {
            RefreshPiece();
            // Slots count from 0 and names from 1: slot 0 plays on EnchantmentItem1.
            Play(EnchantedFX, $"EnchantmentItem{slot + 1}");
        }
    }
}
