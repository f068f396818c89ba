namespace Game;

/// <summary>A magic gem in an ornament, to be taken out.</summary>
public class MagicGemSingleUI : UIBase<MagicGemSingleUI>
{
    private const int NeedsLevelText = 509011;
    private const int attrMaxCount = 2;

    private int m_CurMagicID;
    private int m_currSlot;
    private int m_currItemId;

    public static void Open(int magic, int slot, int item)
    {
        if (OpenView() is { } view)
        {
            (view.m_CurMagicID, view.m_currSlot, view.m_currItemId) = (magic, slot, item);
            view.RefreshInfo();
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("btnUndress", () => MagicGemManager.Instance.Send_MagicInlayOrRemoveStoneReq(
            m_CurMagicID, MagicGemManager.EMagicBoneOprateType.TearDown, m_currSlot, m_currItemId));
    }

    private void RefreshInfo()
    {
        var row = BackpackManager.Instance.GetItem(m_currItemId);
        FindComponent<ItemCell>("imgGrid").Show(m_currItemId);
        SetText("texName", GameDataUtils.GetItemName(m_currItemId));
        SetText("texLv", MagicGemGlobal.IsGemEnoughLv(m_currItemId) ? "" : Words.Of(NeedsLevelText, row?.minLv ?? 0));
        SetText("texAttr0", string.Join('\n', MagicGemGlobal.GetStrAttrs(m_currItemId).Take(attrMaxCount)));
        SetText("texDesc", GameDataUtils.GetItemDesc1(row));
    }
}
