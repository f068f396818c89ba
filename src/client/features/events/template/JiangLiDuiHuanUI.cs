using Package;

namespace Game;

/// <summary>Things of the event against others.</summary>
public class JiangLiDuiHuanUI : TemplatePageUI<JiangLiDuiHuanUI>
{
    protected override bool IsForMoney => false;

    protected override void AddListeners()
    {
        base.AddListeners();
        Listen(EventNames.OnUpdateGoods, RefreshUI);
    }

    protected override string Describe(ActTemplateTasks task, ActTemplateCompletionAction done) => "";

    protected override void Show(GetActTemplateInfoRes info, IReadOnlyList<Stage> stages) =>
        Rows.Create(info.tasks.Count, index => Rows.GetItemComponent<JiangLiDuiHuanUIItem>(index).SetItem(info.tasks[index]));
}

/// <summary>What an exchange takes and brings, and how often it was made.</summary>
public class JiangLiDuiHuanUIItem : BaseUIBehaviour
{
    private const int ExchangeText = 201305060;
    private const int UnlimitedText = 201305061;
    private const int LimitedText = 201305062;

    private ListPool costs = null!;
    private ListPool gains = null!;

    public void SetItem(ActTemplateTasks offer)
    {
        var price = offer.conditions.FirstOrDefault()?.extra_infos ?? [];
        var limit = offer.conditions.Find(static condition => condition.name == UtilityActManager.Limit)?.num ?? 0;
        costs.Create(price.Count, index => CostItemShow.SetItem(costs.Items[index]!, price[index].id, price[index].num));
        gains.Create(offer.rewards.Count, index => gains.GetItemComponent<GiftRewardItem>(index).SetItem(offer.rewards[index].id, offer.rewards[index].num));
        SetText("Times", limit > 0 ? Words.Of(LimitedText, $"({UtilityActManager.Instance.TimesExchanged(offer)}/{limit})") : Words.Of(UnlimitedText));
        SetText("BtnGetText", Words.Of(ExchangeText));
        var canPay = price.TrueForAll(static cost => ItemCost.IsEnough(cost.id, cost.num));
        ResourceManager.SetSprite(FindComponent<Image>("BtnGet"), ButtonColorMgr.GetButton(canPay ? ButtonColorMgr.BTN.ORANGE : ButtonColorMgr.BTN.YELLOW));
        Enable("BtnGet", offer.status == (int)StageState.ToBeClaimed);
        FindComponent<ButtonCustom>("BtnGet").onClickCustom = _ =>
        {
            if (ItemCost.CanPay(price.Select(static cost => (cost.id, (long)cost.num))))
            {
                UtilityActManager.Instance.SendDrawActTemplateRewardReq(offer.id);
            }
        };
    }

    protected override void InitUI()
    {
        base.InitUI();
        costs = FindComponent<ListPool>("Costs");
        gains = FindComponent<ListPool>("Gains");
    }
}
