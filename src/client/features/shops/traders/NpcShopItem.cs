using Package;

namespace Game;

public class NpcShopItem : BaseUIBehaviour, IChoice
{
    private const int ReputationText = 530386;
    private const int StockText = 530387;

    public bool Selected
    {
        set => ShowPart("SelectPicture", value);
    }

    public void UpdateItem(NpcGoodsInfo goods)
    {
        FindComponent<ItemCell>("SItemIcon").Show(goods.itemId);
        On("Tip", () => ItemTipUIViewModel.ShowItem(goods.itemId));
        SetText("Name", GameDataUtils.GetItemName(goods.itemId));
        SetText("STextNum", goods.itemCount > 1 ? $"{goods.itemCount}" : "");
        SetText("Count", goods.stock < 0 ? "" : Words.Of(StockText) + goods.stock);
        SetText("Reputation", goods.reputation > 0 ? Words.Of(ReputationText) + goods.reputation : "");
        ShowPart("ImageState2", NpcPrices.CanTake(goods));
        ShowPart("ImageState3", goods.stock == 0);
    }
}
