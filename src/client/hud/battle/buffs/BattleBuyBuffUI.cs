/*
 * Offers one blessing at a time. RefreshUI keeps the offered row in mData, the confirm button
 * sends that row's id, and the success event runs RefreshUI again to move on to the next.
 */
using GameData;

namespace Game;

/// <summary>Sells blessings for the fight for experience, one after another.</summary>
public class BattleBuyBuffUI : UIBase<BattleBuyBuffUI>
{
    private const string DescriptionKey = "buffDescId";

    private FZengYibuffPeiZhi? mData;

    /// <summary>The next one. After the last one the button is dull.</summary>
    public void RefreshUI()
    {
        // Rows are numbered from 1 in buying order: after 2 purchases row 3 is offered.
        // CurBuffCount must therefore be raised before the success event is sent. Past the last
        // row the result is null.
        mData = DataReader<FZengYibuffPeiZhi>.Get(SpecialFightManager.Instance.CurBuffCount + 1);
        FindTransform("BtnConfirmFg").SceneObject.SetActive(mData != null);
        if (mData == null)
        {
            return;
        }
        ResourceManager.SetSprite(FindComponent<Image>("SpecialBuffIcon"), GameDataUtils.GetIcon(mData.icon));
        ResourceManager.SetSprite(FindComponent<Image>("CoinIcon"), GameDataUtils.GetIcon(DataReader<Items>.Get(mData.coinType)?.littleIcon ?? 0));
        SetText("SpecialBuffCount", mData.id.ToString());
        SetText("SpecialBuffName", Words.Of(mData.buffName));
        SetText("SpecialBuffEffect", Words.Of(mData.descId));
        SetText("txDesc", Words.Of(DataReader<FJingYanFuBenPeiZhi>.Get(DescriptionKey)?.num ?? 0));
        SetText("txPrice", "x" + mData.price);
    }

    protected override void InitUI()
    {
        base.InitUI();
        // The id is read at the moment of the press, so one listener serves each blessing in turn.
        OnSingle("BtnConfirm", () => SpecialFightManager.Instance.BuyExperienceCopyBuffReq(mData?.id ?? 0));
    }

    protected override void AddListeners() => Listen(EventNames.BuySpecialBuffSuccess, RefreshUI);

    protected override void UpdateDataUI() => RefreshUI();
}
