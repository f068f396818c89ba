using GameData;
using Package;

namespace Game;

/// <summary>The plan that pays back with every level: its price, and a reward for each step.</summary>
public class GrowUpPlanUI : UIBase<GrowUpPlanUI>
{
    private const int StepText = 513175;
    private const int AheadText = 513257;
    private const int VipText = 513179;
    private const int TipTitle = 621264;
    private const int VipQuestion = 513171;
    private const int VipNeeded = 513178;
    private const int ToVip = 513181;
    private const int NotNow = 513182;
    private const int BuyQuestion = 530290;
    private const int Cancel = 505113;
    private const int Confirm = 505114;

    private ListPool steps;

    private static GrowUpPlanManager Manager => GrowUpPlanManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        steps = FindComponent<ListPool>("Grid");
        On("BtnBuy", OnClickBtnBuy);
    }

    protected override void AddListeners() => Listen<int>(EventNames.UpdateGrowUpPlanReward, _ => UpdatePanel());

    protected override void UpdateDataUI()
    {
        Manager.IsOpened = true;
        EventDispatcher.Broadcast(EventNames.ClearGrowUpPlanRecommendTip);
        UpdatePanel();
    }

    private static StageState StateOf(GrowthPlanListPush.Items step) =>
        step.hasGetPrize ? StageState.Claimed : step.canGetFlag ? StageState.ToBeClaimed : StageState.Ahead;

    private void UpdatePanel()
    {
        if (Manager.GetGrowUpPlanData() is not { } plan)
        {
            return;
        }
        foreach (var part in (string[])["BtnBuy", "Price"])
        {
            ShowPart(part, !plan.hasBuy);
        }
        ShowPart("TextHaveBuy", plan.hasBuy);
        ShowPart("TextVipLevel", plan.vipLv > 0 && !plan.hasBuy);
        SetText("TextVipLevel", Words.Of(VipText, plan.vipLv));
        SetText("TextDiamond", "x" + plan.price);
        StageItem.ShowAll(steps,
        [
            .. plan.item.OrderBy(static step => StateOf(step) switch { StageState.ToBeClaimed => 0, StageState.Ahead => 1, _ => 2 })
                .ThenBy(static step => step.roleLv)
                .Select(step => Describe(plan.typeId, step)),
        ]);
    }

    private static Stage Describe(int typeId, GrowthPlanListPush.Items step)
    {
        var row = GameTables.Instance.Row<ChengChangJiHua>(step.roleLv);
        return new Stage(
            Words.Of(StepText, step.roleLv), [.. row?.ItemId.Zip(row.ItemNum) ?? []], StateOf(step), () => Manager.SendGetRewardReq(typeId, step.roleLv))
        {
            Ahead = Words.Of(AheadText, step.roleLv),
        };
    }

    private static void OnClickBtnBuy()
    {
        var needed = Manager.GetGrowUpPlanData()?.vipLv ?? 0;
        if (EntityWorld.Instance.EntSelf?.VipLv < needed)
        {
            DialogBoxUIViewModel.Instance.ShowAsOKCancel(
                Words.Of(TipTitle),
                Words.Of(VipQuestion, VIPManager.Instance.GetNeedDiamondsToVIP(needed), needed),
                LinkNavigationManager.OpenVIPUI2Privilege,
                null,
                Words.Of(ToVip),
                Words.Of(NotNow));
            Toast.Show(VipNeeded, needed);
            return;
        }
        Dialog.Ask(BuyQuestion, Manager.SendBuyPlanReq, yesButton: Confirm, noButton: Cancel);
    }
}
