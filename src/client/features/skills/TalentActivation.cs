/*
 * Shows an item's picture with the owned and the needed number, such as 3/5, and opens the item's
 * sources on a click.
 */
namespace Game;

/// <summary>An item that a talent costs besides its points.</summary>
public class TalentActivation : BaseUIBehaviour
{
    private int item;

    public void SetItem(int itemId, int needNum)
    {
        item = itemId;
        ResourceManager.SetSprite(FindComponent<Image>("ItemIcon"), GameDataUtils.GetItemLitterIcon(itemId));
        SetText("Num", $"{BackpackManager.Instance.OnGetGoodCount(itemId)}/{needNum}");
    }

    protected override void InitUI()
    {
        base.InitUI();
        // Reads the field at the click, so after another SetItem the same handler opens the new
        // item.
        On("ItemIcon", () => UIManagerControl.Instance.OpenSourceReferenceUI(item, null));
    }
}
