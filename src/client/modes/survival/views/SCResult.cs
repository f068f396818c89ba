using Package;

namespace Game;

/// <summary>What a survival challenge has come to, in a panel of its own. Fights end in the common window; a feature may open this one.</summary>
public class SCResult : UIBase<SCResult>
{
    private const int FirstStageText = 512053;
    private const int LastStageText = 512054;

    public void UpdateSCWinUI(SecretAreaChallengeResultNty result)
    {
        ShowPart("BtnStatisticsNode", true);
        SetText("Start", Words.Of(FirstStageText, result.startStage));
        SetText("End", Words.Of(LastStageText, result.endStage));
        SetText("ExpNum", CountOf(SpecialItem.Exp));
        SetText("GoldNum", CountOf(SpecialItem.Gold));
        var items = result.copyRewards.FindAll(static reward => reward.cfgId is not (SpecialItem.Exp or SpecialItem.Gold));
        var cells = FindComponent<ListPool>("ItemContent");
        cells.Create(items.Count, index => cells.GetItemComponent<RewardItem>(index).SetRewardItem(items[index].cfgId, items[index].count));

        string CountOf(int currency) => (result.copyRewards.Find(reward => reward.cfgId == currency)?.count ?? 0).ToString();
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnExit", static () => SurvivalManager.Instance.SendExitSecretAreaChallengeReq());
        On("BtnStatisticsNode", static () => InstanceDamageCal.OpenView());
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        InstanceManager.StopAllClientAI(true);
        SetAsLastSibling();
        Utils.WinSetting(true);
    }

    protected override void OnDisable()
    {
        Utils.WinSetting(false);
        base.OnDisable();
    }
}
