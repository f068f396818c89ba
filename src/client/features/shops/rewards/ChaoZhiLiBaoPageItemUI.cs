/*
 * Fills one row from a pack: its reward cells, the title behind them, the price and the buy
 * button. InitUI has to find the cell pool before RefreshItem uses it. RefreshItem can run again
 * on the same row, since it assigns the click handler instead of adding one.
 */
using Package;

namespace Game;

/// <summary>A pack: what is in it, and what it costs.</summary>
public class ChaoZhiLiBaoPageItemUI : BaseUIBehaviour
{
    private const int Bought = 1;
    private const int TitleText = 360081;
    private const int BuyText = 508013;
    private const int BoughtText = 360087;
    private const int ClosedText = 731501;

    private ListPool things;

    public void RefreshItem(RechargeActivitySuperGiftbagItemInfo pack, Action buy)
    {
        things.Create(pack.itemIds.Count, index => things.GetItemComponent<GiftRewardItem>(index).SetItem(pack.itemIds[index], pack.nums[index]));
        SetText("Title", Words.Of(TitleText, pack.price));
        ((RectTransform)FindTransform("Title")).AnchoredPosition = StageItem.BehindCells(pack.itemIds.Count);
        SetText("PriceText", $"{pack.price}");
        var canBuy = pack.isBuy == 0;
        var button = FindComponent<ButtonCustom>("BtnGet");
        button.Enabled = canBuy;
        button.onClickCustom = _ => buy();
        ResourceManager.SetSprite(FindComponent<Image>("BtnGet"), ButtonColorMgr.GetButton(canBuy ? ButtonColorMgr.BTN.ORANGE : ButtonColorMgr.BTN.GRAY));
        // An isBuy of 0 offers the pack, 1 says that it is bought, and another number, such as 2,
        // that it is closed.
        SetText("Text", Words.Of(canBuy ? BuyText : pack.isBuy == Bought ? BoughtText : ClosedText));
    }

    protected override void InitUI()
    {
        base.InitUI();
        things = FindComponent<ListPool>("Cells");
    }
}
