namespace Game;

/// <summary>Asks the player to rate the game in its store, for some diamonds.</summary>
public class FiveStarScoreUI : UIBase<FiveStarScoreUI>
{
    private const int Question = 530836;
    private const string Store = "Google Play";

    public void SetDiamondCounts(int diamondCounts)
    {
        if (diamondCounts >= 0)
        {
            SetText("number", $"{diamondCounts}");
            SetText("Content", Words.Of(Question, Store, diamondCounts));
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("GotoStore", OnClickBtnGotoStore);
        On("Cancel", Close);
    }

    protected override void UpdateDataUI() => SetDiamondCounts(UIBaseHelp.GetCustomData("FiveStarScoreUI") as int? ?? -1);

    private void OnClickBtnGotoStore()
    {
        Close();
        Application.OpenUrl(GameManager.Instance.AppUrl);
        MainTaskManager.Instance.SendEvaluationRewardReq();
    }
}
