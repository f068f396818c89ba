using GameData;

namespace Game;

/// <summary>A blessing: bought, for sale, or still behind another one.</summary>
public class SpecialInstanceBuffItem : BaseUIBehaviour
{
    private const int Title = 502327;
    private const int Question = 502328;
    private const int CancelButton = 500012;
    private const int BuyButton = 500011;

    private FZengYibuffPeiZhi config;

    public void UpdateItem(FZengYibuffPeiZhi config)
    {
        this.config = config;
        ResourceManager.SetSprite(FindComponent<Image>("ImageBuffIcon"), GameDataUtils.GetIcon(config.icon));
        ResourceManager.SetSprite(FindComponent<Image>("ImageIconCost"), GameDataUtils.GetItemLitterIcon(config.coinType));
        SetText("TextCost", "x" + config.price);
        SetText("TextBuffName", Words.Of(config.descId));
    }

    /// <param name="isNext">those behind it are bought later</param>
    public void setSelect(bool isSelect, bool isNext)
    {
        ShowPart("ImageSelect", isSelect);
        ShowPart("TextBuffUsing", isSelect);
        ShowPart("Cost", !isSelect);
        FindComponent<ButtonCustom>("ImageBg1").Enabled = isNext;
        FindComponent<Image>("ImageBuffIcon").Color = isSelect || isNext ? Color.White : Color.Gray;
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("ImageBg1", OnCellBtnClick);
    }

    private void OnCellBtnClick() => Dialog.Ask(
        Words.Of(Question, config.price + GameDataUtils.GetItemName(config.coinType, false)),
        () => SpecialFightManager.Instance.BuyExperienceCopyBuffReq(config.id),
        yesButton: BuyButton, noButton: CancelButton, title: Title);
}
