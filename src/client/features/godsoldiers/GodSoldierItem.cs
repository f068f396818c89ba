namespace Game;

/// <summary>Food for the divine arms, and how much of it there is.</summary>
public class GodSoldierItem : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => ShowPart("Select", value);
    }

    public void SetData(int itemId)
    {
        FindComponent<ItemCell>("StuffItem").Show(itemId);
        SetText("StuffItemText", BackpackManager.Instance.OnGetGoodCount(itemId).ToString());
    }
}
