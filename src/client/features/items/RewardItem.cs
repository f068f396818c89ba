/*
 * Fills a cell's icon, frame and count from an item id, finding the parts by name among its
 * children at each call.
 */
namespace Game;

/// <summary>The usual cell of an item with its count.</summary>
public class RewardItem : Behaviour
{
    public int m_itemId;

    public void SetRewardItem(int itemId, long num)
    {
        m_itemId = itemId;
        ResourceManager.SetSprite(Part<Image>("RewardItemIcon"), GameDataUtils.GetItemIcon(itemId));
        ResourceManager.SetSprite(Part<Image>("RewardItemFrame"), GameDataUtils.GetItemFrame(itemId));
        // A count below 1 leaves the text empty.
        Part<Text>("RewardItemText").Content = num < 1 ? "" : Utils.GetItemNum(itemId, num);
    }

    private T Part<T>(string name) where T : class => Transform.Find(name).GetComponent<T>();
}
