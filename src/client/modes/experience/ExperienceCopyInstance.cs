using Package;

namespace Game;

/// <summary>The fight for experience, wave after wave. It can't be lost: the waves survived count.</summary>
public sealed class ExperienceCopyInstance : BattleInstanceParent<ResultExperienceCopyNty>
{
    private const int QuitTitle = 501002;
    private const int QuitText = 513529;
    private const int ResultDelay = 1000; // milliseconds

    /// <summary>The result is due, or shown.</summary>
    private bool mIsShowPass;

    private ExperienceCopyInstance() => Type = InstanceType.ExperienceCopy;

    public static ExperienceCopyInstance Instance { get; } = new();

    // The role as it came.

    public int BeforeLevel { get; private set; }

    public long BeforeExp { get; private set; }

    public long BeforeExpLmt { get; private set; }

    protected override Action QuitAction => Leave;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void AddInstanceListeners()
    {
        mIsShowPass = false;
        Listen<bool>(EventNames.ShowPayUI, OnShowPayUI);
    }

    public override void GetInstanceResult(ResultExperienceCopyNty result)
    {
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        InstanceManager.InstanceWin();
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        UIManagerControl.Instance.HideUI("BattleUI");
        mIsShowPass = true;
        InstanceManager.After(ResultDelay, ShowResultUI);
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        InstanceManager.StopAllClientAI(true);
        OpenLoseUI(Leave);
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        view.ShowSpecialBuffUI(true);
        view.ShowSpecialInstanceBattleUI(true);
        view.InitSpecialInstanceBattleUI();
        var batch = InstanceManager.CurrentInstanceBatch;
        view.ShowRewardPreviewUI(true, RewardPreviewUI.CopyType.EXP, SpecialFightManager.Instance.GetTotalExp(batch - 1), SpecialFightManager.Instance.GetBatchExp(batch));
        if (EntityWorld.Instance.EntSelf is { } self && BeforeLevel == 0)
        {
            (BeforeLevel, BeforeExp, BeforeExpLmt) = (self.Lv, self.Exp, self.ExpLmt);
        }
    }

    public override void ReleaseData()
    {
        base.ReleaseData();
        SpecialFightManager.Instance.ResetBuffs();
        BeforeLevel = 0;
    }

    private static void Leave() => SpecialFightManager.Instance.ExitExperienceReq(false);

    private void ShowResultUI()
    {
        UIManagerControl.Instance.HideUI("BattleBuyBuffUI");
        if (OpenPassUI(InstanceResultType.Result, Leave) is not { } view || InstanceResult is not { } result)
        {
            return;
        }
        var exp = result.item.Where(static drop => drop.typeId == SpecialItem.Exp).Sum(static drop => drop.count);
        view.BtnMultipleVisibility = exp > 0;
        view.BtnTipTextVisibility = true;
        view.PassTimeVisibility = false;
        view.UpdateExperienceCopyUI(result.rewardBatch, exp, BeforeLevel, BeforeExp);
        view.MultipleCallback = static () => SpecialFightManager.Instance.SendGetExperienceCopyReward(true);
    }

    /// <summary>The view of privileges covers the fight; what it has hidden comes back when it closes.</summary>
    private void OnShowPayUI(bool isShow)
    {
        if (isShow || UIManagerControl.Instance.IsOpen("BattleUI") || UIManagerControl.Instance.IsOpen("CommonBattlePassUI"))
        {
            return;
        }
        if (mIsShowPass)
        {
            ShowResultUI();
        }
        else
        {
            ShowBattleUI();
        }
    }
}
