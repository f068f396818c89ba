namespace Game;

/// <summary>A prize: its icon and how many of it; a press tells more.</summary>
public class SCPrizeList : BaseUIBehaviour
{
    private int item;

    public void UpdateItem(int item, int num)
    {
        this.item = item;
        ResourceManager.SetSprite(FindComponent<Image>("goldIcon"), GameDataUtils.GetItemIcon(item));
        SetText("goldNum", num > 0 ? num.ToString() : "");
    }

    protected override void InitUI()
    {
        base.InitUI();
        GetComponent<ButtonCustom>()!.onClickCustom = _ => ItemTipUIViewModel.ShowItem(item);
    }
}
