namespace Game;

/// <summary>The treasure box of a stage; the last one is the greatest. Only what can be taken has its colours.</summary>
public class BaoBoxItemUnit : BaseUIBehaviour
{
    private const int Looks = 6;

    /// <param name="behind">how many boxes follow</param>
    public void SetValue(Stage stage, int behind, int target)
    {
        var isOpen = stage.State == StageState.Claimed;
        var box = FindComponent<Image>("BaoBoxImg");
        ResourceManager.SetSprite(box, ResourceManager.GetIconSprite($"dailytask_icon_bag{(2 * Math.Max(1, Looks - behind)) - (isOpen ? 0 : 1)}"));
        ImageColorMgr.SetImageColor(box, stage.State != StageState.ToBeClaimed);
        SetText("Value", target.ToString());
        ShowPart("Ready", stage.State == StageState.ToBeClaimed);
        FindComponent<ButtonCustom>("BaoBoxImg").onClickCustom = _ => StageRewardUI.Open(this, stage);
        StageRewardUI.Renew(this, stage);
    }
}
