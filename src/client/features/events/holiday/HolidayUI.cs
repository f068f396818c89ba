/*
 * Shows the feast as four tabs with a panel each, drawing its data from HolidayActivityManager.
 * UpdateDataUI sets the dress, names, price and countdown and then chooses the first tab; ShowPage
 * switches the panels and Fill writes the content of the chosen one. Server answers come back as
 * events, and Refresh fills the page again only if it is the one on view. The tabs, the panels and
 * HolidayTabState share one order, which all of them have to keep.
 */
namespace Game;

/// <summary>The feast of the season, a page for each of its four parts.</summary>
public class HolidayUI : UIBase<HolidayUI>
{
    private const int SecondDress = 2;
    private const int UsualHeader = 1006021;
    private const int RechargeTitle = 530081;
    private const int SecondRechargeTitle = 530600;
    private const int TimeText = 1008001;
    private const int OverText = 530143;
    private const int LeftText = 530349;
    private const int SoldOutText = 788202;
    private const int PoorTitle = 510106;
    private const int PoorQuestion = 510107;
    private const int SumText = 1008011;
    private const int PlaceText = 530350;
    private const int NoPlaceText = 1008012;
    private const int VitalityText = 1008006;

    /// <summary>
    /// By tab index: entry 0 belongs to Tab_1 and to RechargeGift, whose number is 1.
    /// </summary>
    private static readonly string[] Panels = ["RechargeGiftTrans", "BoxGiftTrans", "ActiveRankTrans", "RechargeRankTrans"];

    private TabRow tabs;
    /// <summary>
    /// Null when the feast has no time left or the view is disabled.
    /// </summary>
    private TimeCountDown? countDown;

    /// <summary>The pages in their order.</summary>
    public enum HolidayTabState
    {
        None = 0,
        RechargeGift = 1,
        BoxGift = 2,
        ActiveGift = 3,
        RechargeRank = 4,
    }

    private static HolidayActivityManager Manager => HolidayActivityManager.Instance;

    /// <summary>
    /// 0 when no price has been sent, as the list is then empty.
    /// </summary>
    private static int CostNum => Manager.GetBoxGiftCfgDataValue("price").FirstOrDefault();

    /// <summary>
    /// False without a player, since a comparison with null doesn't hold.
    /// </summary>
    private static bool CanPay => EntityWorld.Instance.EntSelf?.Diamond >= CostNum;

    /// <summary>
    /// The tabs count from 0 and the enum from 1, so Chosen 3 is RechargeRank.
    /// </summary>
    private HolidayTabState Page => (HolidayTabState)(tabs.Chosen + 1);

    protected override void InitUI()
    {
        base.InitUI();
        tabs = FindTabs("Tab_", _ => ShowPage());
        OnSingle("BuyBoxBtn", BuyBox);
        On("GoToRechargeBtn", static () => LinkNavigationManager.OpenVIPUI2Recharge(true));
        On("GoToDailyTaskBtn", () =>
        {
            Close();
            LinkNavigationManager.OpenDailyTaskUI();
        });
    }

    protected override void AddListeners()
    {
        // The ranking and the player's own place come in two separate answers, in either order, so
        // each of them fills the page.
        Listen(EventNames.OnGetConsumeRankRes, () => Refresh(HolidayTabState.RechargeRank));
        Listen(EventNames.OnGetPersonalInfoRes, () => Refresh(HolidayTabState.RechargeRank));
        Listen(EventNames.OnMayCrazyInfoNty, () => Refresh(HolidayTabState.ActiveGift));
        Listen<int>(EventNames.OnGetCrazyAwardRes, _ => Refresh(HolidayTabState.ActiveGift));
        Listen(EventNames.OnBuyGiftRes, () => Refresh(HolidayTabState.BoxGift));
        // The color of the price depends on the diamonds, so it has to follow them while the view
        // is open.
        Listen(ParticularCityAttrChangedEvent.DiamondChanged, ShowPrice);
    }

    protected override void UpdateDataUI()
    {
        ShowDress(Manager.ActivityType == SecondDress);
        // The names in the list count from 0, the tabs in the view from 1.
        foreach (var (index, name) in Manager.GetHolidayTabList().Index())
        {
            FindTransform($"Tab_{index + 1}").GetComponent<TabItemBase>()!.SetName(name);
        }
        SetText("RechargeGiftTipText", $"{Words.Of(1008002)}\n{Words.Of(1008003)}");
        SetText("RechargeLimitTipText", Words.Of(1008009, Manager.LowLimit));
        ShowPrice();
        // The view can be filled again while a countdown runs; the old one would otherwise go on
        // calling ShowTime beside the new one.
        countDown?.Dispose();
        // ShowTime serves both callbacks, for the ticks and for the end. It asks the manager
        // itself whether time is left, so it needn't know which of them called.
        countDown = Manager.GetRemainActivityTimeCountDown() is > 0 and var left ? new TimeCountDown(left, TimeFormat.HHMMSS, ShowTime, ShowTime, true) : null;
        // Comes last, because ShowPage, the callback of the tabs, reads the countdown through
        // ShowTime.
        tabs.Choose(0);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Stops the ticks, which would go on writing into a view that isn't shown. UpdateDataUI
        // makes a new countdown.
        countDown?.Dispose();
        countDown = null;
    }

    private void ShowDress(bool isSecond)
    {
        SetText("Title", isSecond ? "" : Words.Of(UsualHeader));
        ShowPart("HeaderWordBg", isSecond);
        ResourceManager.SetSprite(FindComponent<Image>("HeaderWordBg"), ResourceManager.GetIconSprite("z_zi_62"));
        ResourceManager.SetTexture(FindComponent<RawImage>("ThirdBG"), isSecond ? "shengdianditu_hefu" : "offer_dawn");
        SetText("RechargeTitleText", Words.Of(isSecond ? SecondRechargeTitle : RechargeTitle));
    }

    private void Refresh(HolidayTabState page)
    {
        // The badge sits on the tabs and not on a page, so it is updated even if the answer
        // concerns a page that isn't on view.
        ShowPart("ActiveBadge", Manager.CheckCanShowRedPoint());
        if (IsActiveAndEnabled && Page == page)
        {
            Fill();
        }
    }

    private void ShowPage()
    {
        foreach (var (index, panel) in Panels.Index())
        {
            ShowPart(panel, index == tabs.Chosen);
        }
        ShowPart("Place", Page is HolidayTabState.RechargeGift or HolidayTabState.BoxGift);
        ShowPart("ActiveBadge", Manager.CheckCanShowRedPoint());
        ShowTime();
        if (Page == HolidayTabState.RechargeRank)
        {
            // Asked anew on each visit, as others change the ranking. Fill below shows what is
            // already known, and Refresh replaces it when the answers come.
            Manager.SendGetConsumeRankReq();
            Manager.SendGetPersonalInfoReq();
        }
        Fill();
    }

    private void ShowTime()
    {
        // The manager counts whole seconds, so with 0.4 seconds left it already gives 0 and the
        // text says that the feast is over, even if the countdown still exists.
        var left = countDown is { } running && Manager.GetRemainActivityTimeCountDown() > 0 ? running.GetTime() : Words.Of(OverText);
        SetText("ActivityRemainTimeText", Words.Of(TimeText, left));
    }

    private void Fill()
    {
        switch (Page)
        {
            case HolidayTabState.RechargeGift:
                ShowThings("RechargeThings", Manager.GetRechargeGiftRewards());
                break;
            case HolidayTabState.BoxGift:
                SetText("RemainBuyTimesText", Words.Of(LeftText) + Manager.RemainBuyBoxTimes);
                ShowThings("BoxThings", Manager.GetBoxGiftCfgDataValue("displayId"));
                break;
            case HolidayTabState.ActiveGift:
                SetText("CurrentActiveValueText", Words.Of(VitalityText) + Manager.VitalityValue);
                ShowRows("ActiveListPool", Manager.WuYiHeiFanTian, static (row, reward) => row.Show(reward));
                break;
            case HolidayTabState.RechargeRank:
                // Both are needed: enough recharged and a real rank. With a limit of 1000, a sum
                // of 900 at rank 3 shows no place, and so does a sum of 1200 at rank 0.
                var isIn = Manager.MyRechargeNum >= Manager.LowLimit && Manager.MyRechargeRank >= 1;
                SetText("AllCostNumText", Words.Of(SumText, Manager.MyRechargeNum));
                SetText("MyRankNameText", Words.Of(PlaceText) + (isIn ? $"{Manager.MyRechargeRank}" : Words.Of(NoPlaceText)));
                // Close goes along so that the row can shut this view before it opens the market.
                ShowRows("RechargeRankListPool", Manager.WuYiPaiHangBang, (row, reward) => row.Show(reward, Close));
                break;
        }
    }

    private void ShowThings(string list, List<int> things)
    {
        var cells = FindComponent<ListPool>(list);
        cells.Create(things.Count, index => cells.GetItemComponent<RewardItem>(index).SetRewardItem(things[index], 0));
    }

    /// <summary>
    /// T lets both kinds of rows share the code; the caller's function picks the fitting Show of
    /// HolidayItem.
    /// </summary>
    private void ShowRows<T>(string list, List<T> rows, Action<HolidayItem, T> show)
    {
        var cells = FindComponent<ListPool>(list);
        cells.Create(rows.Count, index => show(cells.GetItemComponent<HolidayItem>(index), rows[index]));
    }

    private void ShowPrice() => SetText("ButtonAreaNum", CanPay ? $"x{CostNum}" : TextColorMgr.GetColor($"x{CostNum}", "ff0000", ""));

    private void BuyBox()
    {
        // Sold out is tested first, so nobody is sent to recharge for a box that can't be bought
        // any more.
        if (Manager.RemainBuyBoxTimes < 1)
        {
            Toast.Show(SoldOutText);
        }
        else if (CanPay)
        {
            // Nothing is changed here. The remaining number falls when the answer brings items,
            // and the event then refreshes the page.
            Manager.SendBuyGiftReq();
        }
        else if (SystemConfig.IsOpenPay)
        {
            Dialog.Ask(PoorQuestion, static () => LinkNavigationManager.OpenVIPUI2Recharge(true), title: PoorTitle);
        }
        else
        {
            // Where paying is closed there is nowhere to lead the player, so the dialog's title
            // alone serves as the message.
            Toast.Show(PoorTitle);
        }
    }
}
