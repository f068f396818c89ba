using GameData;

namespace Game;

/// <summary>Buys a piece of fashion, for a month or for good.</summary>
public class BuyFashionUI : UIBase<BuyFashionUI>
{
    private const string Option = "BuyFashionUIDetailBuyGroupItem";

    private TabRow options;
    private int commodityDataID;

    private List<int> Prices => XMarketManager.Instance.GetCommodityInfo(commodityDataID)?.unitPrice ?? [];

    /// <param name="all">what the role in the picture wears</param>
    /// <param name="isEnableBuy">false for what the player has for good</param>
    public void SetData(List<string> all, string id, int commodity, bool isEnableBuy)
    {
        commodityDataID = commodity;
        FindComponent<FashionPreviewCell>("Cell").SetData(all, id, FashionPreviewCellType.None);
        var item = GameTables.Instance.Row<Items>(GameTables.Instance.Row<ShiZhuangXiTong>(id)?.itemsID ?? 0);
        FindComponent<ItemCell>("BuyFashionUIDetailItem").Show(item?.id ?? 0);
        SetText("BuyFashionUIDetailItemName", GameDataUtils.GetItemName(item));
        SetText("BuyFashionUIDetailCareerName", item is null ? "" : UIUtils.GetRoleName(item.career));
        SetText("BuyFashionUIDetailDescText", item is null ? "" : Words.Of(item.describeId1));
        for (var i = 0; i < 2; i++)
        {
            ShowPart(Option + (i + 1), Prices.ElementAtOrDefault(i) > 0);
        }
        options.Choose(Math.Max(0, Prices.FindIndex(static price => price > 0)));
        Enable("BuyFashionUIDetailBuyBtn", isEnableBuy && Prices.Exists(static price => price > 0));
    }

    protected override void InitUI()
    {
        base.InitUI();
        options = FindTabs(Option, rank => SetText("BuyFashionUIDetailCostNum", $"{Prices.ElementAtOrDefault(rank)}"));
        On("BuyFashionUIDetailBuyBtn", () =>
        {
            Close();
            FashionManager.Instance.Buy(commodityDataID, options.Chosen);
        });
    }
}
