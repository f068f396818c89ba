namespace Game;

/// <summary>A reward by its icon and number. Pages of activities lay it into their rows.</summary>
public class GiftRewardItem : BaseUIBehaviour
{
    private Image frame;
    private Image icon;
    private Text num;

    /// <summary>For scripts, which fill a cell before it wakes.</summary>
    public void AwakeSelf() => AwakeBase(BindingContext.BindingContextMode.None, false);

    /// <param name="marks">how many of the best attributes it shall be shown with</param>
    public void SetItem(int itemId, long itemNum, int marks = 0)
    {
        GameDataUtils.SetItem(itemId, frame, icon);
        num.Content = itemNum > 1 ? Utils.GetItemNum(itemId, itemNum) : "";
        ItemCell.ShowMarks(FindTransform("Marks"), marks);
        GetComponent<ButtonCustom>()?.onClickCustom = _ => ItemTipUIViewModel.ShowItem(itemId);
    }

    protected override void InitUI()
    {
        base.InitUI();
        frame = FindComponent<Image>("Frame");
        icon = FindComponent<Image>("Icon");
        num = FindComponent<Text>("Num");
    }
}
