namespace Game;

/// <summary>A thing that a fight has brought, room for one, or room that a higher VIP level opens.</summary>
public class BattleBackpackItemUnit : BaseUIBehaviour
{
    /// <summary>0 is an empty cell.</summary>
    public void SetItem(int itemID, long num)
    {
        ShowItem(true);
        var cell = FindTransform("BattleBackpackItem").SceneObject;
        ItemShow.SetItem(cell, itemID, num == 0 ? ItemShow.NoCount : num);
        cell.GetComponent<ButtonCustom>()!.Enabled = itemID != 0;
    }

    public void ShowLock(string text)
    {
        ShowItem(false);
        FindComponent<Text>("BattleBackpackNullDetailText").Content = text;
    }

    private void ShowItem(bool isShow)
    {
        FindTransform("BattleBackpackItem").SceneObject.SetActive(isShow);
        FindTransform("BattleBackpackNullDetail").SceneObject.SetActive(!isShow);
    }
}
