/*
 * Describes one offer on the recharge page and what a press on it does. Each of the three
 * factories, for diamonds, a chest and a month card, works out icon, name and price once, then
 * uses them both for the bound texts and in the press action. A press leads to a purchase dialog,
 * or to a toast when the offer can't be had now. The texts can't change after creation, so a
 * refresh of the page builds new units; RechargeUnit only binds them to the scene.
 */
using GameData;
using Package;
using Names = Game.OORechargeUnit.Names;

namespace Game;

/// <summary>Diamonds, a chest, or a card that brings some every day.</summary>
public partial class OORechargeUnit(Action press) : ObservableObject
{
    private const int FirstText = 508001;
    private const int MoreText = 508000;
    private const int VipText = 508002;
    private const int DiamondsText = 508008;
    private const int LeftText = 530732;
    private const int NoneLeftText = 530731;
    private const int NoMoreTodayText = 517002;
    private const int DailyText = 513002;
    private const int EveryDayText = 513004;
    private const int DaysLeftText = 513005;
    private const int RunsText = 513006;
    /// <summary>
    /// A chest has no diamond amount to judge the VIP level by, so its price stands in: 6 in money
    /// counts as 60. The cast to int drops a fraction.
    /// </summary>
    private const int ExperienceOfMoney = 10;

    public SpriteRenderer? BigIcon { get; private init; }

    public string DiamondNum { get; private init; } = "";

    public string PriceNum { get; private init; } = "";

    /// <summary>What comes on top, or how much is left.</summary>
    public string ExtraNum { get; private init; } = "";

    public string VIPTipNum { get; private init; } = "";

    /// <summary>A month card that can be bought stands out.</summary>
    public bool RefreshFXOfMonthCard { get; private init; }

    private static RechargeManager Manager => RechargeManager.Instance;

    public static OORechargeUnit OfDiamonds(RechargeGoodsInfo goods)
    {
        var (icon, name, price) = (GameDataUtils.GetIcon(goods.diamondsIcon), Words.Of(DiamondsText, goods.diamonds), Manager.ooGetRechargeUnitPrice(goods));
        return new(() => Ask(icon, name, price, () => Manager.ExecutionToRechargeDiamond(goods.ID)))
        {
            // In the extra text the bonus for a first purchase goes before the usual one; with
            // neither it is empty.
            BigIcon = icon,
            DiamondNum = name,
            PriceNum = price,
            ExtraNum = goods.firstDiamonds > 0 && Manager.IsFirstRecharge(goods.ID) ? Words.Of(FirstText) : goods.addDiamonds > 0 ? Words.Of(MoreText, goods.addDiamonds) : "",
            VIPTipNum = TellVip(goods.diamonds),
        };
    }

    public static OORechargeUnit OfBox(RechargeGoodsInfo goods)
    {
        // Needs at least one drop; the refresh of the recharge page sends only such goods here.
        // The number left is read once, so a press judges by the count at the last refresh.
        var (box, left, price) = (goods.dropID[0].key, Manager.GetBoxesLeft(goods.ID), Manager.ooGetRechargeUnitPrice(goods));
        return new(() =>
        {
            if (left < 1)
            {
                Toast.Show(NoMoreTodayText);
                return;
            }
            // The view must be open before its Instance is used, and the same goes for Ask below.
            BoxBuyUI.OpenView();
            BoxBuyUI.Instance!.SetShowItem(box, price, () => Manager.ExecutionToRechargeDiamond(goods.ID));
        })
        {
            BigIcon = GameDataUtils.GetItemIcon(box),
            DiamondNum = GameDataUtils.GetItemName(box, false),
            PriceNum = price,
            ExtraNum = left > 0 ? Words.Of(LeftText, left) : Words.Of(NoneLeftText),
            VIPTipNum = TellVip((int)(goods.rmb * ExperienceOfMoney)),
        };
    }

    public static OORechargeUnit OfMonthCard(YueQia row)
    {
        var (icon, name, price) = (ResourceManager.GetIconSprite("icon_yueka"), Words.Of(row.name), RechargeManager.DescribePrice(row.rmb));
        var card = Manager.GetMonthCardInfo(row.ID);
        // No information counts as not running, so such a card is offered for sale.
        var isRunning = card is { hadBuyFlag: true };
        return new(() =>
        {
            if (isRunning)
            {
                Toast.Show(RunsText);
            }
            else
            {
                Ask(icon, name, price, () => Manager.SendBuyMonthCard(row.ID));
            }
        })
        {
            // While a card runs, the price gives way to the daily diamonds and the extra text to
            // the days left, and the VIP hint and the effect are off.
            BigIcon = icon,
            DiamondNum = name,
            PriceNum = isRunning ? Words.Of(EveryDayText, row.everydayDiamonds) : price,
            ExtraNum = isRunning ? Words.Of(DaysLeftText, card!.remainGetTimes) : Words.Of(DailyText, row.diamonds, row.everydayDiamonds),
            VIPTipNum = isRunning ? "" : TellVip(row.diamonds),
            RefreshFXOfMonthCard = !isRunning,
        };
    }

    public void OnBtnUp() => press();

    /// <summary>
    /// Tells only of a rise: a player at VIP 3 reads of 5 if the purchase takes him there, but
    /// nothing if he would stay at 3. The own entity must exist.
    /// </summary>
    private static string TellVip(int diamonds) =>
        VIPManager.Instance.ReachVIPLevel(diamonds) is var level && level > EntityWorld.Instance.EntSelf!.VipLv ? Words.Of(VipText, level) : "";

    private static void Ask(SpriteRenderer? icon, string what, string price, Action buy)
    {
        DiamondBuyUI.OpenView();
        DiamondBuyUI.Instance!.SetShowItem(icon, what, price, buy);
    }
}

public class RechargeUnit : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("DiamondIcon", Names.Attr_BigIcon);
        BindText("DiamondNum", Names.Attr_DiamondNum);
        BindText("PriceNum", Names.Attr_PriceNum);
        BindText("ExtraNum", Names.Attr_ExtraNum);
        BindText("VIPTipNum", Names.Attr_VIPTipNum);
        BindVisible("MonthCardFX", Names.Attr_RefreshFXOfMonthCard);
    }

    protected override void EventsBinding() => BindClick(".", Names.Event_OnBtnUp);
}
