namespace Game;

/// <summary>An item that a defence has brought; a press tells more.</summary>
public class SpecialInstancePassItem : BaseUIBehaviour
{
    private int item;

    public void SetData(int id, long num)
    {
        item = id;
        ResourceManager.SetSprite(FindComponent<Image>("icon"), GameDataUtils.GetItemIcon(id));
        ResourceManager.SetSprite(FindComponent<Image>("frame"), GameDataUtils.GetItemFrame(id));
        SetText("gooNum", num.ToString());
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("Button", () => ItemTipUIViewModel.ShowItem(item));
    }
}
