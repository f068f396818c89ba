using GameData;
using Package;

namespace Game;

public class ActivityTossDiscountItem : BaseUIBehaviour, IChoice
{
    private const int FullPrice = 100;
    private const int DiscountText = 530149;
    private const int LowestText = 731404;

    public bool Selected
    {
        set => ShowPart("Frame", value);
    }

    public void Show(DiscountItemsInfo info)
    {
        if (GameTables.Instance.Row<ShangPin>(info.id) is not { } row)
        {
            return;
        }
        FindComponent<ItemCell>("Item").Show(row.goodsPool);
        SetText("ItemCount", row.num > 1 ? $"{row.num}" : "");
        SetText("Name", GameDataUtils.GetItemName(row.goodsPool));
        SetText("Price", $"{StorePrices.Reduce(row.diamond, (int)info.discount)}");
        SetText("Lowest", Words.Of(LowestText, row.discount[^1] / 10f));
        ShowPart("Badge", info.discount < FullPrice);
        SetText("BadgeText", $"{info.discount / 10}{Words.Of(DiscountText)}");
        ShowPart("SoldOut", info.num < 1);
    }
}
