using GameData;

namespace Game;

/// <summary>The fund for those who change their career: a page of the VIP window.</summary>
public class InvestUI2 : UIBase<InvestUI2>
{
    private const int GoalText = 731313;

    /// <summary>What could be claimed when the page was opened is first. A claim moves nothing away below the finger.</summary>
    private List<ZhuanZhiJiJin> steps = [];

    private static InvestFundManager2 Fund => InvestFundManager2.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnInvest", static () => RechargeManager.Instance.BuyFund(RechargeManager.CareerFund));
    }

    protected override void AddListeners() => Listen(EventNames.OnInvestPushInfo2, RefreshScroll);

    protected override void UpdateDataUI()
    {
        steps = [.. DataReader<ZhuanZhiJiJin>.DataList.OrderBy(static row => StageItem.RankOf(StateOf(row)))];
        RefreshScroll();
        ListShifts.SetShift(FindComponent<ScrollRectCustom>("ScrollInvest"), ListShifts.GetShift(ListShifts.Move2First, 0, true));
    }

    private void RefreshScroll()
    {
        ShowPart("BtnInvest", !Fund.hasBuy);
        StageItem.ShowAll(FindComponent<ListPool>("ScrollList"), [.. steps.Select(static row => new Stage(
            Words.Of(GoalText, row.param),
            [.. row.itemId.Zip(row.num, static (item, count) => (item, (long)count))],
            StateOf(row),
            () => Fund.SendGetFundRewardReq(row.id)))]);
    }

    private static StageState StateOf(ZhuanZhiJiJin row) => (StageState)(Fund.itemList.Find(info => info.itemId == row.id)?.flag ?? 0);
}
