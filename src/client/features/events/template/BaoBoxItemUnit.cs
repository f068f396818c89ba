namespace Game;

/// <summary>The treasure box of a stage; greater ones behind the first.</summary>
public class BaoBoxItemUnit : BaseUIBehaviour
{
    private const int Looks = 6;

    public void SetValue(Stage stage, int number, int target)
    {
        var isOpen = stage.State == StageState.Claimed;
        ResourceManager.SetSprite(FindComponent<Image>("BaoBoxImg"), ResourceManager.GetIconSprite("dailytask_icon_bag" + ((2 * Math.Min(Looks, number + 1)) - (isOpen ? 0 : 1))));
        SetText("Value", target.ToString());
        ShowPart("Ready", stage.State == StageState.ToBeClaimed);
        FindComponent<ButtonCustom>("BaoBoxImg").onClickCustom = _ => StageRewardUI.Open(stage);
    }
}
