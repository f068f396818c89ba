using GameData;

namespace Game;

/// <summary>The fund that pays back at once and on the days that follow: a page of the VIP window.</summary>
public class InvestUI : UIBase<InvestUI>
{
    private const int AtOnceText = 731311;
    private const int DayText = 731312;
    private const int TooEarlyText = 508204;
    private const int DiamondItem = 3;

    private static InvestFundManager Fund => InvestFundManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnInvest", Buy);
    }

    protected override void AddListeners() => Listen(EventNames.OnInvestPushInfo, UpdateDataUI);

    protected override void UpdateDataUI()
    {
        ShowPart("BtnInvest", !Fund.hasBuy);
        StageItem.ShowClaimableFirst(FindComponent<ListPool>("ScrollList"), DataReader<GouMaiXiangGuan>.DataList.Select(static row => new Stage(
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
            })));
    }

    private static void Buy()
    {
        if (EntityWorld.Instance.EntSelf!.Lv < InvestFundManager.OpenLevel)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(TooEarlyText, InvestFundManager.OpenLevel));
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
            { hadGet: true } or { overdue: true } => StageState.Claimed,
            { canGet: true } => StageState.ToBeClaimed,
            _ => StageState.Ahead,
        };
    }
}
