using GameData;

namespace Game;

/// <summary>The fund that pays back at once and on the days that follow: a page of the VIP window.</summary>
public class InvestUI : UIBase<InvestUI>
{
    private const int AboutText = 787651;
    private const int AtOnceText = 731311;
    private const int DayText = 731312;
    private const int TooEarlyText = 508204;
    private const int DiamondItem = 3;

    private static InvestFundManager Fund => InvestFundManager.Instance;

    private static List<GouMaiXiangGuan> Days => DataReader<GouMaiXiangGuan>.DataList;

    protected override void InitUI()
    {
        base.InitUI();
        SetText("TextDesc", Words.Of(AboutText, Days.Find(static row => row.type == 0)?.nameId ?? 0, Days.Count(static row => row.type > 0), Days.Sum(static row => row.nameId)));
        On("BtnInvest", Buy);
    }

    protected override void AddListeners() => Listen(EventNames.OnInvestPushInfo, RefreshScroll);

    protected override void UpdateDataUI()
    {
        RefreshScroll();
        ScrollToAvailableCell();
    }

    private void RefreshScroll()
    {
        ShowPart("BtnInvest", !Fund.hasBuy);
        StageItem.ShowAll(FindComponent<ListPool>("ScrollList"), [.. Days.Select(static row => new Stage(
            row.type == 0 ? Words.Of(AtOnceText) : Words.Of(DayText, row.type),
            [(DiamondItem, row.nameId)],
            StateOf(row.type),
            () =>
            {
                if (row.type == 0)
                {
                    Fund.SendGetFundDiamondReq();
                }
                else
                {
                    Fund.SendGetFundRewardReq(row.type);
                }
            }))]);
    }

    private void ScrollToAvailableCell()
    {
        var first = Math.Max(0, Days.FindIndex(static row => StateOf(row.type) == StageState.ToBeClaimed));
        ListShifts.SetShift(FindComponent<ScrollRectCustom>("ScrollInvest"), ListShifts.GetShift(ListShifts.Move2Index, first, true));
    }

    private static void Buy()
    {
        if (EntityWorld.Instance.EntSelf!.Lv < InvestFundManager.OpenLevel)
        {
            Toast.Show(TooEarlyText, InvestFundManager.OpenLevel);
        }
        else
        {
            RechargeManager.Instance.BuyFund(RechargeManager.Fund);
        }
    }

    private static StageState StateOf(int day)
    {
        if (day == 0)
        {
            return Fund.hasGet ? StageState.Claimed : Fund.hasBuy ? StageState.ToBeClaimed : StageState.Ahead;
        }
        return Fund.itemList.Find(info => info.Id == day) switch
        {
            { hadGet: true } => StageState.Claimed,
            { overdue: true } => StageState.Lapsed,
            { canGet: true } => StageState.ToBeClaimed,
            _ => StageState.Ahead,
        };
    }
}
