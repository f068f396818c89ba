using GameData;
using Package;

namespace Game;

/// <summary>Chooses something to enchant one slot of the worn piece with.</summary>
public class EquipEnchantmentUI : UIBase<EquipEnchantmentUI>
{
    private const int FitsText = 530240;
    private const int OldText = 530241;
    private const int NewText = 530243;
    private const int KeepText = 530244;
    private const int TakeText = 530245;

    private ChoiceList<PetID, int> goods;

    public EquipLibType.ELT CurrentPos { get; private set; }

    public int CurrentSlot { get; private set; }

    public static void Open(EquipLibType.ELT part, int slot) =>
        (UIManagerControl.Instance.OpenUI("EquipEnchantMentUI") as EquipEnchantmentUI)?.RefreshUI(part, slot);

    public void RefreshUI(EquipLibType.ELT part, int slot)
    {
        (CurrentPos, CurrentSlot) = (part, slot);
        Fill(0);
    }

    /// <summary>The player chooses between the old one and what came out.</summary>
    public static void OnEnchantmentEquipRes(EquipLib part, ExcellentAttr old, ExcellentAttr now)
    {
        var dialog = UIManagerControl.Instance.OpenUI("DialogoEnchantmentUI") as DialogEnchantmentUI;
        dialog?.ShowLeftAndRight(
            Words.Of(OldText) + EquipGlobal.GetEnchantmentDesc(old),
            Words.Of(NewText) + EquipGlobal.GetEnchantmentDesc(now),
            null,
            () => EquipmentManager.Instance.SendEnchantEquipResultAckReq((int)part.type, part.wearingId, now),
            Words.Of(KeepText),
            Words.Of(TakeText));
        Instance?.Fill(Instance.goods.Chosen);
    }

    protected override void InitUI()
    {
        base.InitUI();
        goods = new(FindComponent<ListPool>("scrollLayout"), static (cell, item) => cell.SetItemData(item), ShowChosen);
        OnSingle("btnReplace", OnClickEnchantmentBtn);
    }

    protected override void AddListeners() => Listen<int>(EventNames.OnEnchantEquipResultAckRes, _ => Close());

    /// <param name="chosen">stays so while there is any left of it</param>
    private void Fill(int chosen)
    {
        var items = EquipGlobal.GetCanEnchantmentGoods(CurrentPos, CurrentSlot).ConvertAll(stack => stack.GetItemId());
        ShowPart("NoEnchantmentTip", items.Count == 0);
        ShowPart("HaveChantment", items.Count > 0);
        goods.Show(items, items.IndexOf(chosen));
    }

    private void ShowChosen(int item)
    {
        var row = GameTables.Instance.Row<FuMoDaoJuShuXing>(item);
        SetText("texName", GameDataUtils.GetItemName(item));
        SetText("texDesc", $"{GameDataUtils.GetItemDesc1(BackpackManager.Instance.GetItem(item))}\n\n{Words.Of(FitsText)}{EquipGlobal.GetCanEnchantmentPosDesc(item)}");
        SetText("texAttr0", row is null ? "" : $"{AttrUtility.GetAttrName(row.runeAttr)}   {TextColorMgr.GetTextWithColor(row.describe.Replace(";", " - "), TextColorMgr.RGB.COC_Orange)}");
    }

    private void OnClickEnchantmentBtn()
    {
        if (EquipGlobal.GetWearingEquipSimpleInfoByPos(CurrentPos) is { } piece && goods.Chosen > 0)
        {
            EquipmentManager.Instance.SendEnchantEquipReq((int)CurrentPos, CurrentSlot, goods.Chosen, piece.equipId);
        }
    }
}
