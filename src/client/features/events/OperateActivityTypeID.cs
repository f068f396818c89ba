namespace Game;

/// <summary>The kinds of operating activities, and the view that is the page of each.</summary>
public static class OperateActivityTypeID
{
    public const int RechargeGift = 1;
    public const int Activity7Day = 2;
    public const int OpenServer = 4;
    public const int UpdateGift = 5;
    public const int ConsumeGift = 6;
    public const int InvestFund = 7;
    public const int GrowUpPlan = 8;
    public const int LimitTimeShopping = 10;
    public const int ChaoZhiLiBaoUI = 11;
    public const int LianXuChongZhiUI = 12;
    public const int MeiZhouChongZhiUI = 13;
    public const int NewLianXuChongZhiUI = 14;

    /// <summary>Empty for a kind without a page.</summary>
    public static string GetUI(int id) => id switch
    {
        RechargeGift => "RechargeGiftUI",
        Activity7Day => "Activity7Day",
        OpenServer => "ServeLoginUI",
        ConsumeGift => "ConsumeGiftUI",
        InvestFund => "InvestFundUI",
        GrowUpPlan => "GrowUpPlanUI",
        LimitTimeShopping => "LimitTimeShoppingUI",
        ChaoZhiLiBaoUI => "ChaoZhiLiBaoUI",
        LianXuChongZhiUI => "LianXuChongZhiUI",
        MeiZhouChongZhiUI => "MeiZhouChongZhiUI",
        NewLianXuChongZhiUI => "NewLianXuChongZhiUI",
        _ => "",
    };
}
