using Package;

namespace Game;

/// <summary>An inlaid gem: it can be taken off, or become a greater one.</summary>
public class GemSingleUI : UIBase<GemSingleUI>
{
    private const int NeedsLevelText = 509011;
    private const int ShownAttributes = 2;

    private EquipLibType.ELT part;
    private int hole;

    public static void Open(EquipLibType.ELT part, int hole)
    {
        if (OpenView() is { } view)
        {
            (view.part, view.hole) = (part, hole);
            view.Show(GemGlobal.GetGemInfo(part, hole)?.typeId ?? 0);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("btnUndress", () => GemManager.Instance.SendGemSysTakeoffReq(part, hole));
        On("btnRaise", () => GemComposeUI.Open(part, hole));
    }

    private void Show(int item)
    {
        var row = BackpackManager.Instance.GetItem(item);
        FindComponent<ItemCell>("imgGrid").Show(item);
        SetText("texName", GameDataUtils.GetItemName(item));
        SetText("texLv", GemGlobal.IsGemEnoughLv(item) ? "" : Words.Of(NeedsLevelText, row?.minLv ?? 0));
        SetText("texAttr0", string.Join('\n', GemGlobal.GetStrAttrs(item).Take(ShownAttributes)));
        SetText("texDesc", GameDataUtils.GetItemDesc1(row));
        ShowPart("btnRaise", GemGlobal.GetAfterId(item) > 0);
    }
}
