/*
 * Draws one of the cheaper goods and counts down its time. Show has to come first, as it sets the
 * goods that the countdown and the click work on. Update then compares the seconds left with those
 * on display and rewrites the text only when they differ. A click opens the buy window, whose
 * callback sends the purchase.
 */
using Package;

namespace Game;

/// <summary>Something that is cheaper for a while: both prices, how often it can be bought, and how long.</summary>
public class LimitTimeShoppingUnit : BaseUIBehaviour
{
    private const int TooLateText = 530501;
    private const int Over = 1000007; // a colour

    /// <summary>
    /// Null until the first Show; Update checks for that, because it can run earlier.
    /// </summary>
    private SingleGoods good;
    private int shownSeconds;

    public void Show(SingleGoods shown)
    {
        good = shown;
        GameDataUtils.SetItem(good.goodsInfo.cfgId, FindComponent<Image>("ItemFrame"), FindComponent<Image>("ItemIcon"), FindComponent<Text>("ItemName"));
        SetText("ItemNum", $"{good.goodsInfo.count}");
        SetText("PriceRealNum", $"x{good.priceInfo.originalCost}");
        SetText("PriceNowNum", $"x{good.priceInfo.price}");
        var left = LimitTimeMarketManager.Instance.GetRemainBuyCount(good.goodsNumber);
        SetText("CountNum", $"{left}");
        ShowPart("ItemFlag", left < 1);
        // Written without comparing, so that a row reused for other goods gets its text and colour
        // at once.
        SetRemainTime(RemainingSeconds);
    }

    protected override void InitUI()
    {
        base.InitUI();
        GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickButton();
    }

    /// <summary>
    /// Measured against limitSecond of the goods, while the manager's filter uses beginUtc and
    /// endUtc.
    /// </summary>
    private int RemainingSeconds => TimeManager.Instance.GetRemainSecond(good.limitSecond);

    protected override void Update()
    {
        if (good != null && RemainingSeconds is var seconds && seconds != shownSeconds)
        {
            SetRemainTime(seconds);
        }
    }

    private void SetRemainTime(int seconds)
    {
        shownSeconds = seconds;
        var time = TimeConverter.GetTime(seconds, TimeFormat.HHMMSS);
        SetText("TimeNum", seconds < 1 ? TextColorMgr.GetColorByID(time, Over) : time);
    }

    private void OnClickButton()
    {
        // Checked at the click, since the row may still be on display after its time has run out.
        if (RemainingSeconds < 1)
        {
            Toast.Show(TooLateText);
            return;
        }
        BuyUIViewModel.Open(_ => LimitTimeMarketManager.Instance.SendTimeLimitedSalesBuy(good.goodsNumber)).RefreshInfo(good.goodsInfo.cfgId, good.goodsInfo.count, good.priceInfo.price, MoneyType.Diamond);
    }
}
