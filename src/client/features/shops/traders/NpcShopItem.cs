using Package;

namespace Game;

public class NpcShopItem : BaseUIBehaviour, IChoice
{
    private const int ReputationText = 530386;
    private const int StockText = 530387;
    private const int Lacking = 1000007; // a colour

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
        SetText("Reputation", goods.reputation > 0 ? Words.Of(ReputationText) + DescribeReputation(goods.reputation) : "");
        ShowPart("ImageState2", NpcPrices.CanTake(goods));
        ShowPart("ImageState3", goods.stock == 0);
    }

    private static string DescribeReputation(int needed) =>
        EntityWorld.Instance.EntSelf?.Reputation < needed ? TextColorMgr.GetColorByID($"{needed}", Lacking) : $"{needed}";
}
