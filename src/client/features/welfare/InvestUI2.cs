using GameData;

namespace Game;

/// <summary>The fund for those who change their career: a page of the VIP window.</summary>
public class InvestUI2 : UIBase<InvestUI2>
{
    private const int GoalText = 731313;

    private static InvestFundManager2 Fund => InvestFundManager2.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnInvest", static () => RechargeManager.Instance.BuyFund(RechargeManager.CareerFund));
    }

    protected override void AddListeners() => Listen(EventNames.OnInvestPushInfo2, UpdateDataUI);

    protected override void UpdateDataUI()
    {
        ShowPart("BtnInvest", !Fund.hasBuy);
        StageItem.ShowClaimableFirst(FindComponent<ListPool>("ScrollList"), DataReader<ZhuanZhiJiJin>.DataList.Select(static row => new Stage(
            Words.Of(GoalText, row.param),
            [.. row.itemId.Zip(row.num, static (item, count) => (item, (long)count))],
            (StageState)(Fund.itemList.Find(info => info.itemId == row.id)?.flag ?? 0),
            () => Fund.SendGetFundRewardReq(row.id))));
    }
}
