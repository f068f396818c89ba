namespace Game;

/// <summary>What cells of rewards and of costs have in common: a tap tells more of the item, and the cell can shine.</summary>
public abstract class ItemCellBase : Behaviour
{
    private const int Highlight = 1107;

    public int m_itemId;

    /// <summary>Of one piece among its like; 0 for any.</summary>
    public long m_uId;

    public int fx_id;

    protected ItemCell Cell => field ??= GetComponentInChildren<ItemCell>(true)!;

    public void StartSpine(string baseui, int depthvalue) =>
        fx_id = FXSpineManager.Instance.ReplaySpine(fx_id, Highlight, Transform, baseui, depthvalue);

    protected override void Awake()
    {
        if (GetComponent<ButtonCustom>() is { } button)
        {
            button.onClickCustom += _ => OnClick();
        }
    }

    protected override void OnDisable()
    {
        FXSpineManager.Instance.DeleteSpine(fx_id, true);
        fx_id = 0;
    }

    protected virtual void OnClick()
    {
        if (Cell.IsEquipment)
        {
            ItemTipUIViewModel.ShowEquipItem(m_itemId, m_uId, null);
        }
        else
        {
            ItemTipUIViewModel.ShowItem(m_itemId, null);
        }
    }

    protected void Show(int itemId, long uid)
    {
        (m_itemId, m_uId) = (itemId, uid);
        Cell.Show(itemId);
        Cell.ShowMarksOfPiece(uid);
    }
}
