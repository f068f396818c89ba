/*
 * Drives the VIP window: a row of five tabs, three of which show regions of the window itself
 * while the last two open fund pages. A tab press ends in ShowTab, which hands the matching mode
 * to PrivilegeUIViewModel; the view model then fills the properties and lists that DataBinding has
 * tied to the scene. UpdateDataUI asks the server for fresh data and picks the first tab, and the
 * listeners redraw the page or the dots when news arrives. InitUI must have run before a tab is
 * chosen, since it sets the tab row.
 */
using Names = Game.PrivilegeUIViewModel.Names;

namespace Game;

/// <summary>What VIP levels and cards grant, and the counter where one buys for money.</summary>
public class PrivilegeUIView : UIBase<PrivilegeUIView>
{
    private const int FullBarFX = 2206;
    private const int RechargeTab = 2;
    private const int FirstFundTab = 3;

    private TabRow tabs;

    /// <summary>
    /// Set in the view model's Awake. The null-forgiving mark means the view model has to be awake
    /// before InitUI first reads this.
    /// </summary>
    private static PrivilegeUIViewModel Model => PrivilegeUIViewModel.Instance!;

    /// <summary>
    /// RunBar in the view model calls this each time the bar passes a whole level, so one big
    /// purchase can play it several times. One above the window's depth keeps it in front of the
    /// bar.
    /// </summary>
    public void CelebrateFullBar() => FXSpineManager.Instance.PlaySpine(FullBarFX, FindTransform("VIPProgress"), prefabName, uiDepth + 1);

    /// <summary>What must not lie behind it makes way.</summary>
    public override void Show(bool isShow)
    {
        base.Show(isShow);
        EventDispatcher.Broadcast(EventNames.ShowPayUI, isShow);
    }

    protected override void InitUI()
    {
        base.InitUI();
        tabs = FindTabs("CommonBtn", ShowTab);
        // Goes through the tab row and not straight to the view model, because ShowTab has more to
        // do than switch the mode: it hides this very button and closes an open fund page.
        On("BtnRecharge", () => tabs.Choose(RechargeTab));
        var overview = FindComponent<ScrollRectCustom>("PrivilegeSR");
        // Gets the page index from 0. The detail list below shares the handler, since page i means
        // level i + 1 in both.
        overview.OnMoveStopped = Model.SetCurrentPageVIPLv;
        On("PageL", overview.Move2Previous);
        On("PageR", overview.Move2Next);
        FindComponent<ScrollRectCustom>("PrivilegeDetailSR").OnMoveStopped = Model.SetCurrentPageVIPLv;
    }

    protected override void DataBinding()
    {
        // The shift binding lets the view model scroll the list: it sets a vector property and the
        // list moves there. The lists that pass no shift name are not steered this way.
        BindList("RechargeList", "RechargeUnit", Names.Attr_RechargeUnitItems).ShiftBinding.MemberName = Names.Attr_RechargeShiftType;
        BindList("CardList", "CardItem", Names.Attr_LimitCardItems);
        BindList("VipBtnList", "VipBtn", Names.Attr_VipBtns);
        BindList("PrivilegeList", nameof(PrivilegePage), Names.Attr_PrivilegePages).ShiftBinding.MemberName = Names.Attr_PrivilegeShiftType;
        BindList("PrivilegeDetailList", nameof(PrivilegePageDetail), Names.Attr_PrivilegePageDetails).ShiftBinding.MemberName = Names.Attr_PrivilegeDetailShiftType;
        BindList("CardEffectContent", "PrivilegeLine", Names.Attr_CardEffectContent);
        BindVisible("RechargeRegion", Names.Attr_RechargeVisibility);
        BindVisible("PrivilegeRegion", Names.Attr_PrivilegeVisibility);
        BindVisible("PrivilegeDetailRegion", Names.Attr_PrivilegeDetailVisibility);
        BindVisible("PrivilegeLimitRegion", Names.Attr_LimitVisibility);
        BindFill("VIPBarFg", Names.Attr_VIPFillAmount);
        BindText("VIPProgress", Names.Attr_VIPProgress);
        BindText("vipNowLv", Names.Attr_VIPLVNow);
        BindText("VIPExpInfo", Names.Attr_VIPExpInfo);
        BindText("VIPNextNum", Names.Attr_VIPNextNum);
        BindText("TextTitleStr", Names.Attr_TextTitleStr);
        BindText("TextTitleValue", Names.Attr_TextTitleValue);
        BindText("CardPrice", Names.Attr_CardPrice);
        BindSprite("BtnLimitCardBuy", Names.Attr_BuyButton);
    }

    protected override void EventsBinding() => BindClick("BtnLimitCardBuy", Names.Event_OnBtnLimitCardBuy);

    protected override void AddListeners()
    {
        // Refresh returns at once while the window is inactive, so an event that comes then does
        // no harm.
        Listen(RechargeManager.EventNames.RechargeGoodsInfoUpdate, Model.Refresh);
        Listen(RechargeManager.EventNames.SuccessSeen, Model.Congratulate);
        Listen(RechargeManager.EventNames.OnPayTipChange, ShowDots);
        Listen(RechargeManager.EventNames.OnPayTipChange2, ShowDots);
        Listen(EventNames.VipTimeLimitNty, Model.Refresh);
        Listen(EventNames.VipTimeLimitNty, ShowDots);
        Listen(ParticularCityAttrChangedEvent.VipLvChanged, Model.Refresh);
    }

    protected override void UpdateDataUI()
    {
        // Nothing waits for these answers. The tab chosen below is drawn with what the managers
        // hold now, and the listeners refresh it later.
        VIPManager.Instance.SendPushVip();
        VIPManager.Instance.SendLimitCardTimeReq();
        RechargeManager.Instance.SendRechargeGoodsReq();
        FirstPayManager.Instance.StateTOVIP = FirstPayManager.Instance.State;
        // The custom data is the name of the button that led here. "OnBtnInvest2" gives tab 4 and
        // so the second fund; an unknown or missing name falls to 0, the cards.
        tabs.Choose(UIBaseHelp.GetCustomData(prefabName) switch
        {
            nameof(PrivilegeUIViewModel.OnBtnRechargeUp) => RechargeTab,
            nameof(PrivilegeUIViewModel.OnBtnVipLv) => 1,
            "OnBtnInvest" => FirstFundTab,
            "OnBtnInvest2" => 4,
            _ => 0,
        });
        ShowDots();
    }

    private void ShowTab(int tab)
    {
        ShowPart("BtnRecharge", tab != RechargeTab);
        ShowPart("Own", tab < FirstFundTab); // funds have a head of their own
        if (tab is 0 or FirstFundTab)
        {
            EventDispatcher.Broadcast(EventNames.HuaweiLocalPriceTips);
        }
        // Both fund tabs share one mode, in which the view model hides its four regions and
        // refreshes only the level on top.
        Model.SwitchMode(tab switch
        {
            0 => PrivilegeUIViewModel.Mode.Limit,
            1 => PrivilegeUIViewModel.Mode.PrivilegeDetail,
            2 => PrivilegeUIViewModel.Mode.Recharge,
            _ => PrivilegeUIViewModel.Mode.Invest,
        });
        // Tabs 0 to 2 are regions of this window, so a fund page left open would lie over them.
        if (tab < FirstFundTab)
        {
            ClosePage();
            return;
        }
        OpenPage(tab == FirstFundTab ? "InvestUI" : "InvestUI2", "Funds");
        // Opening the page counts as having seen the offer, so its can-buy flag is dropped. The
        // dot may stay, because ShowDots also looks at what can be collected.
        if (tab == FirstFundTab)
        {
            InvestFundManager.Instance.SetTipOfCanBuy(false);
        }
        else
        {
            InvestFundManager2.Instance.SetTipOfCanBuy(false);
        }
    }

    private void ShowDots()
    {
        // The dots are numbered from 1 and the tabs from 0, so BtnTips5 belongs to tab 4.
        ShowPart("BtnTips2", VIPManager.Instance.GetCanShowTips());
        ShowPart("BtnTips3", RechargeManager.Instance.IsShowTipsOfBox);
        // The pattern also gives false when there is no manager instance, which hides the dot.
        ShowPart("BtnTips4", InvestFundManager.Instance is { IsShowTipsOfCanBuy: true } or { IsShowTipsOfCanGet: true });
        ShowPart("BtnTips5", InvestFundManager2.Instance is { IsShowTipsOfCanBuy: true } or { IsShowTipsOfCanGet: true });
    }
}
