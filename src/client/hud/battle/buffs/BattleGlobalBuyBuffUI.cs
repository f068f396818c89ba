/*
 * Shows one blessing with its icon, flag and name, and either an offer with its price or a button
 * that has another answer. InitUI ties the button to whatever clickBuyCallBack holds at the moment
 * of the press, so SetData only has to swap that field when the offer changes.
 */
using GameData;

namespace Game;

/// <summary>Sells the next step of a blessing.</summary>
public class BattleGlobalBuyBuffUI : UIBase<BattleGlobalBuyBuffUI>
{
    private const int PriceText = 7000035;

    private Action? clickBuyCallBack;

    /// <param name="offer">null when there is no next step: the button then says why</param>
    public void SetData(int icon, string flagText, int name, BuffOffer? offer, Action? refuse)
    {
        ResourceManager.SetSprite(FindComponent<Image>("BattleGlobalBuyBuffUIBuffIconFG"), GameDataUtils.GetIcon(icon));
        Write("BuffIconFlagNum", flagText);
        Write("BuffName", Words.Of(name));
        FindTransform("BattleGlobalBuyBuffUIBuyBtnFG").SceneObject.SetActive(offer != null);
        // Without an offer a press runs refuse, and with neither it does nothing.
        clickBuyCallBack = offer?.buy ?? refuse;
        if (offer != null)
        {
            Write("BuffEffect", offer.effectText);
            Write("Desc", Words.Of(offer.desc));
            // A coin type without a row in Items falls back to icon 0.
            ResourceManager.SetSprite(FindComponent<Image>("BattleGlobalBuyBuffUIPriceIcon"), GameDataUtils.GetIcon(DataReader<Items>.Get(offer.coinType)?.littleIcon ?? 0));
            Write("PriceNum", Words.Of(PriceText, offer.coinCount));
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("BattleGlobalBuyBuffUIBuyBtn", () => clickBuyCallBack?.Invoke());
    }

    private void Write(string part, string text) => FindComponent<Text>("BattleGlobalBuyBuffUI" + part).Content = text;
}
