using Names = Game.XShopUIViewModel.Names;

namespace Game;

/// <summary>The store for diamonds.</summary>
public class XShopUIView : UIBase<XShopUIView>
{
    private const int TitlePicture = 120803;
    private const int KeeperText = 508044;
    private const int RefillText = 530707;
    private const int HelpTitle = 530743;
    private const int HelpText = 530744;

    protected override void InitUI()
    {
        base.InitUI();
        SetText("RoleSayName", Words.Of(KeeperText));
        SetText("RefreshPriceText", Words.Of(RefillText));
        On("Goto", XMarketManager.Instance.RequestRefreshVIPShop);
        On("IntroductionBtn", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
    }

    protected override void DataBinding()
    {
        BindList("ButtonShops", "ButtonToggle2XShopSub", Names.Attr_ButtonShops);
        BindList("Show1ItemList", "XShoppingUnit", Names.Attr_ItemList);
        BindList("VipBtnList", "VipBtn", Names.Attr_VipBtns);
        BindList("Show2ItemList", "XShoppingUnit", Names.Attr_ItemList2);
        BindText("BuyTimeName", Names.Attr_BuyTimeName);
        BindText("RefreshTime", Names.Attr_RefreshTime);
        BindText("RefreshNum", Names.Attr_RefreshNum);
        BindText("RefreshPrice", Names.Attr_RefreshPrice);
        BindVisible("VIPShopRegion", Names.Attr_IsVipShop).InverseTarget = FindTransform("ItemRegion").SceneObject;
        BindVisible("RegionRefreshNum", Names.Attr_CanRefill);
        BindVisible("RegionRefreshPrice", Names.Attr_CanRefill);
    }

    protected override void AddListeners() => ListenWhileShown(ParticularCityAttrChangedEvent.VipLvChanged, XMarketManager.Instance.RefreshShopOnOpen);

    protected override void UpdateDataUI() => CurrenciesUIViewModel.ShowFor(this, TitlePicture);
}
