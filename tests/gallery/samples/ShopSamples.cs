using Game;
using GameData;
using Package;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ShopSamples : ISamples
{
    private const int Fish = 51021;
    private const int Box = 20003;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["ShoppingUI"] = static () =>
        {
            var shop = new GetShopInfos { shopId = MarketShopID.FleaShop, remainingRefreshTime = 8000, remainRefresh = 3 };
            shop.commodities.AddRange(DataReader<ShangPinBiao>.DataList.Take(12).Select(static (row, i) => new CommodityInfo
            {
                commodityId = row.commodityId,
                itemId = row.resId,
                itemNum = row.resNum,
                unitPrice = row.unitPrice,
                moneyType = row.moneyType,
                sell = i == 4,
            }));
            UIManagerControl.Instance.OpenUI("ShoppingUI");
            ShoppingUIViewModel.Instance.RefreshShop(shop);
        },
        ["ShoppingUI.Arena"] = static () => LinkNavigationManager.OpenPVPShopUI(false),
        ["XShopUI"] = static () => XMarketManager.Instance.OpenShop(0),
        ["DiamondBuyUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("DiamondBuyUI");
            DiamondBuyUI.Instance!.SetShowItem(ResourceManager.GetIconSprite("diamonds_2"), "300钻石", "￥30", static () => { });
        },
        ["BoxBuyUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("BoxBuyUI");
            BoxBuyUI.Instance!.SetShowItem(Box, "￥3", static () => { });
        },
        ["InvestFundUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("InvestFundUI");
            var fund = new FundListPush { price = 680 };
            fund.item.AddRange(Enumerable.Range(1, 7).Select(static day => new FundListPush.Items { days = day, itemNum = 100 * day, canGetFlag = day < 4, hasGetPrize = day < 3 }));
            InvestFundUI.Instance!.Fill(fund);
        },
        ["VIPLevelUPUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("VIPLevelUPUI");
            VIPLevelUpUI.Instance!.SetVIPlv(0);
        },
        ["RechargeGiftUI"] = static () => OpenRewards(OperateActivityTypeID.RechargeGift),
        ["ConsumeGiftUI"] = static () => OpenRewards(OperateActivityTypeID.ConsumeGift),
        ["LianXuChongZhiUI"] = static () => OpenRewards(OperateActivityTypeID.LianXuChongZhiUI),
        ["MeiZhouChongZhiUI"] = static () => OpenRewards(OperateActivityTypeID.MeiZhouChongZhiUI),
        ["ChaoZhiLiBaoUI"] = static () => OpenRewards(OperateActivityTypeID.ChaoZhiLiBaoUI),
        ["LimitTimeShoppingUI"] = static () => OpenRewards(OperateActivityTypeID.LimitTimeShopping),
        ["TreasureUI"] = static () =>
        {
            VIPManager.Instance.VipEffectInfos.ForEach(static effect => effect.opened = true);
            TreasureUIViewModel.OpenTreasure(3, VIPPrivilegeManager.Instance.VIP2FirstObtainTreasure(3)!);
        },
        ["PrivilegeUI.Stars"] = static () =>
        {
            OpenPrivileges("");
            PrivilegeUIViewModel.Instance!.LimitCardItems[0].OnButtonClick();
        },
        ["PrivilegeUI.Levels"] = static () => OpenPrivileges(nameof(PrivilegeUIViewModel.OnBtnVipLv)),
        ["PrivilegeUI.Overview"] = static () =>
        {
            VIPManager.Instance.VipEffectInfos.ForEach(static effect => effect.opened = true);
            OpenPrivileges(nameof(PrivilegeUIViewModel.OnBtnVipLv));
            PrivilegeUIViewModel.Instance!.SwitchMode(PrivilegeUIViewModel.Mode.Privilege, 3);
        },
        ["PrivilegeUI.Recharge"] = static () => OpenPrivileges(nameof(PrivilegeUIViewModel.OnBtnRechargeUp)),
        ["PrivilegeUI.Fund"] = static () => OpenPrivileges("OnBtnInvest"),
        ["PrivilegeUI.CareerFund"] = static () => OpenPrivileges("OnBtnInvest2"),
        ["SuperVIP"] = LinkNavigationManager.OpenSuperVIPUI,
        ["BuyUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("BuyUI");
            BuyUIViewModel.Instance.BuyNumberAdjustOn = true;
            BuyUIViewModel.Instance.RefreshInfo(Fish, 5, 20, MoneyType.Diamond);
        },
    };

    private static void OpenPrivileges(string page)
    {
        UIBaseHelp.AddCustomData("PrivilegeUI", page);
        UIManagerControl.Instance.OpenUI("PrivilegeUI");
    }

    /// <summary>Something was recharged.</summary>
    private static void OpenRewards(int page)
    {
        Samples.Server.Do(static server =>
        {
            server.Players[0].Did(DeedKind.Recharged, 2, 340);
        });
        EventDispatcher.Broadcast(EventNames.OpenActivityUI, page);
    }
}
