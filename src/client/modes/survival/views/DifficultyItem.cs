namespace Game;

/// <summary>A stage of the survival challenge: done, next or still ahead.</summary>
public class DifficultyItem : BaseUIBehaviour
{
    private const string Done = "tzfb_mark1";
    private const string Next = "tzfb_mark2";
    private const string Ahead = "tzfb_mark3";

    private Text number;
    private Image flag;

    public void updateItem(int stage)
    {
        var manager = SurvivalManager.Instance;
        number.Content = stage.ToString();
        ResourceManager.SetIconSprite(flag, stage > manager.StageCurr ? Ahead : stage == manager.StageCurr && !manager.IsPassAll ? Next : Done);
    }

    protected override void InitUI()
    {
        base.InitUI();
        number = FindComponent<Text>("Text");
        flag = FindComponent<Image>("Flag");
    }
}
