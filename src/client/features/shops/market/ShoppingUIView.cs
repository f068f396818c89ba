using GameData;
using Names = Game.ShoppingUIViewModel.Names;

namespace Game;

/// <summary>The window of the markets: who keeps the shop, what one can spend there, and its goods.</summary>
public class ShoppingUIView : UIBase<ShoppingUIView>
{
    private const int TimeText = 508010;
    private const int TimesText = 508033;

    private ScrollRectCustom goods;

    protected override void InitUI()
    {
        base.InitUI();
        SetText("RefreshTimeName", Words.Of(TimeText));
        SetText("RemainRefreshTimesName", Words.Of(TimesText));
        goods = FindComponent<ScrollRectCustom>("Show1ItemSR");
        goods.OnPageChanged = ShowPage;
        On("BtnSwitch", ShowOtherShops);
        On("BtnLocalServer", static () => MarketManager.Instance.SwitchPVPShop(MarketShopID.ArenaShop));
        On("BtnKuaFu", static () => MarketManager.Instance.SwitchPVPShop(MarketShopID.KuaFuArenaShop));
    }

    protected override void DataBinding()
    {
        var pages = BindList("Show1ItemList", "ShoppingPage", Names.Attr_ItemList1);
        pages.ShiftBinding.MemberName = Names.Attr_ShiftType;
        BindText("MarketName", Names.Attr_MarketName);
        BindVisible("CurrentCoin", Names.Attr_CurrentCoinVisibility);
        BindSprite("CurrentCoinIcon", Names.Attr_CurrentCoinIcon);
        BindText("CurrentCoinNum", Names.Attr_CurrentCoinNum);
        BindText("RefreshTime", Names.Attr_RefreshTime);
        BindVisible("RemainRefreshTimesRegion", Names.Attr_RemainRefreshTimesRegion);
        BindText("RemainRefreshTimes", Names.Attr_RemainRefreshTimes);
        BindVisible("BtnRefresh", Names.Attr_BtnRefreshVisibility);
        BindText("BtnRefreshName", Names.Attr_BtnRefreshName);
        BindSprite("RefreshCoinIcon", Names.Attr_RefreshCoinIcon);
        BindText("RefreshCoinNum", Names.Attr_RefreshCoinNum);
    }

    protected override void EventsBinding()
    {
        BindClick("ArrowL", Names.Event_OnArrowLUp);
        BindClick("ArrowR", Names.Event_OnArrowRUp);
        BindClick("BtnRefresh", Names.Event_OnBtnRefreshUp);
    }

    protected override void AddListeners()
    {
        Listen<int>(MarketManagerEvents.ShopTypeSwitch, _ => MarkArenaShop());
        Listen(ParticularCityAttrChangedEvent.DiamondChanged, RefreshShop);
        Listen(ParticularCityAttrChangedEvent.GoldChanged, RefreshShop);
        Listen(ParticularCityAttrChangedEvent.CompetitiveCurrencyChanged, RefreshShop);
        Listen(ParticularCityAttrChangedEvent.KuaFuCompetitiveCurrencyChanged, RefreshShop);
    }

    protected override void UpdateDataUI()
    {
        UIManagerControl.Instance.OpenUI("PageUI", FindTransform("Node2Page"));
        ShowPart("BtnSwitch", BaseMarketManager.CurrentManagerInstance is MarketManager && MarketShopID.GetShopIds().Count > 1);
        MarkArenaShop();
        ShowPage(0);
    }

    private static void RefreshShop() => BaseMarketManager.CurrentManagerInstance?.RefreshShop();

    /// <summary>The arena has a shop at home and one where servers meet, each with a money of its own.</summary>
    private void MarkArenaShop()
    {
        var shop = BaseMarketManager.CurrentManagerInstance is MarketManager market ? market.CurrentShopID : 0;
        ShowPart("ArenaShops", shop is MarketShopID.ArenaShop or MarketShopID.KuaFuArenaShop);
        Mark("BtnLocalServer", shop == MarketShopID.ArenaShop);
        Mark("BtnKuaFu", shop == MarketShopID.KuaFuArenaShop);

        void Mark(string button, bool isShown) => ResourceManager.SetIconSprite(FindComponent<Image>(button), isShown ? "cebiananniu1" : "cebiananniu2");
    }

    private void ShowPage(int page)
    {
        ShoppingUIViewModel.Instance.CurrentPageIndex = page;
        PageUIView.Instance?.SetPage(goods.GetPageNum(), page);
    }

    private void ShowOtherShops()
    {
        PopButtonsUIViewModel.Open(FindTransform("Node2SwitchShops"));
        PopButtonsUIViewModel.Instance.SetButtonInfos([.. DataReader<ShangChengBiao>.DataList.Select(static row => new ButtonInfoData
        {
            buttonName = Words.Of(row.heading),
            color = ButtonColorMgr.BTN.YELLOW,
            onCall = () => MarketManager.Instance.OpenShop(row.shopId),
        })]);
    }
}

/// <summary>Six lots.</summary>
public class ShoppingPage : BaseUIBehaviour
{
    protected override void DataBinding() => BindList("ItemList", "ShoppingUnit", OOShoppingPage.Names.Attr_Items);
}

public class ShoppingUnit : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("ItemFrame", OOShoppingUnit.Names.Attr_ItemFrame);
        BindSprite("ItemIcon", OOShoppingUnit.Names.Attr_ItemIcon);
        BindText("ItemName", OOShoppingUnit.Names.Attr_ItemName);
        BindText("ItemNum", OOShoppingUnit.Names.Attr_ItemNum);
        BindVisible("ItemFlagIconBg", OOShoppingUnit.Names.Attr_ItemFlagIconBg);
        BindSprite("CoinIcon", OOShoppingUnit.Names.Attr_CoinIcon);
        BindText("PriceNow", OOShoppingUnit.Names.Attr_PriceNow);
        BindVisible("PVPLevel", OOShoppingUnit.Names.Attr_HasPVPLevel);
        BindSprite("PVPIcon", OOShoppingUnit.Names.Attr_PVPIcon);
        BindText("PVPName", OOShoppingUnit.Names.Attr_PVPName);
        BindVisible("Tip", OOShoppingUnit.Names.Attr_TipShow);
    }

    protected override void EventsBinding() => BindClick(".", OOShoppingUnit.Names.Event_OnBtnBuyUp).EnabledBinding.MemberName = OOShoppingUnit.Names.Attr_EnableBtnBuy;
}
