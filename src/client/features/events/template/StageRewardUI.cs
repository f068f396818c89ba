namespace Game;

/// <summary>What lies in the treasure box of a stage. Once it is reached it can be taken here.</summary>
public class StageRewardUI : UIBase<StageRewardUI>
{
    private ListPool rewardList = null!;
    private Action take = static () => { };
    private BaoBoxItemUnit? box;

    public static void Open(BaoBoxItemUnit? box, Stage stage)
    {
        if (OpenView() is { } view)
        {
            view.box = box;
            view.Show(stage);
        }
    }

    /// <summary>The stage of the open box may have been taken meanwhile.</summary>
    public static void Renew(BaoBoxItemUnit box, Stage stage)
    {
        if (Instance is { isVisible: true } view && view.box == box)
        {
            view.Show(stage);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        rewardList = FindComponent<ListPool>("RewardList");
        OnSingle("BtnGet", () =>
        {
            Close();
            take();
        });
    }

    private void Show(Stage stage)
    {
        take = stage.Claim;
        SetText("ConditionText", stage.Asks);
        rewardList.Create(stage.Reward.Count, index => ItemShow.SetItem(rewardList.Items[index]!, stage.Reward[index].Item, stage.Reward[index].Count, true));
        ShowPart("Taken", stage.State == StageState.Claimed);
        ShowPart("BtnGet", stage.State != StageState.Claimed);
        Enable("BtnGet", stage.State == StageState.ToBeClaimed);
        SetText("BtnConfirmText", Words.Of(stage.State == StageState.ToBeClaimed ? StageItem.ClaimText : StageItem.AheadText));
    }
}
