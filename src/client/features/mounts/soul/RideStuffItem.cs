namespace Game;

/// <summary>Food of the soul, or what it breaks through with.</summary>
public class RideStuffItem : BaseUIBehaviour, IChoice
{
    public bool Selected { set => ShowPart("Select", value); }

    /// <param name="needed">0 shows only how much there is</param>
    public void SetItem(int itemId, int needed = 0)
    {
        FindComponent<ItemCell>("StuffItem").Show(itemId);
        SetText("StuffItemText", needed > 0 ? ItemCost.Text(itemId, needed) : BackpackManager.Instance.OnGetGoodCount(itemId).ToString());
    }
}
