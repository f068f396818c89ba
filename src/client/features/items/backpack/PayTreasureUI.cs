/*
 * Shows the contents and price of a chest and runs the caller's action once the player presses OK.
 * Open hands both item and action to SetShowItem; nothing is sent from here, as the backpack
 * passes its own sending in as the action.
 */
using GameData;

namespace Game;

/// <summary>What a chest that costs something can hold, and its price, before the player opens it.</summary>
public class PayTreasureUI : UIBase<PayTreasureUI>
{
    private const int CostText = 517003;

    private Action? callBack;

    public static void Open(int itemId, Action callback)
    {
        if (OpenView() is { } view)
        {
            view.SetShowItem(itemId, callback);
        }
    }

    public void SetShowItem(int itemId, Action callback)
    {
        callBack = callback;
        if (BackpackManager.Instance.GetItem(itemId) is not { } item)
        {
            return;
        }
        SetUITextContentIfExist("Title", item.name);
        ShowContent(item);
        var price = ShowPrice("OriginalPrice", item.originalPrice.Select(pair => (pair.key, pair.value)));
        // The discounted price wins: 100 and 80 give 80 in the cost text, 100 alone gives 100, and
        // with neither the text is empty. Both groups are still shown if both prices exist.
        price = ShowPrice("DiscountedPrice", item.discountedPrice.Select(pair => (pair.key, pair.value))) ?? price;
        SetUITextContentIfExist(FindComponent<Text>("Cost"), price == null ? "" : Words.Of(CostText, price));
    }

    protected override void InitUI()
    {
        base.InitUI();
        FindComponent<ButtonCustom>("BtnOK").onClickCustom = _ =>
        {
            Close();
            callBack?.Invoke();
        };
    }

    private void ShowContent(Items item)
    {
        var things = DropUtil.GetGoodsOfChest(item);
        var list = FindComponent<ListPool>("Things");
        list.Create(things.Count, i => list.GetItemComponent<RewardItem>(i).SetRewardItem(things[i].Item, things[i].Count));
    }

    /// <summary>Null when the chest has no such price.</summary>
    private string? ShowPrice(string group, IEnumerable<(int Item, string Count)> price)
    {
        // Only the first entry is used. An empty price gives item 0, which hides the group and
        // returns null.
        var (item, count) = price.FirstOrDefault();
        FindTransform(group).SceneObject.SetActive(item > 0);
        if (item < 1)
        {
            return null;
        }
        ResourceManager.SetSprite(FindComponent<Image>(group + "Icon"), GameDataUtils.GetItemLitterIcon(item));
        SetUITextContentIfExist(FindComponent<Text>(group + "Text"), count);
        return count;
    }
}
