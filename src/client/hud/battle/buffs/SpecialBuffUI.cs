/*
 * Shows the icon, name and count of the current blessing, and opens the buying view when pressed.
 * RefreshUI reads the count anew from SpecialFightManager whenever the object is enabled or a
 * purchase succeeds, so no count is kept here.
 */
using GameData;

namespace Game;

/// <summary>The blessing that the fight for experience has reached, and the way to the next.</summary>
public class SpecialBuffUI : BaseUIBehaviour
{
    private const int GlowFx = 902;
    private const int GlowDepth = 2001;

    private int glow;

    public void Glow()
    {
        // Once PlaySpine has given a nonzero id, further calls do nothing, so glows don't pile up.
        if (glow == 0)
        {
            glow = FXSpineManager.Instance.PlaySpine(GlowFx, FindTransform("SpecialBuffIcon"), "BattleUI", GlowDepth);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        GetComponent<ButtonCustom>()!.onClickCustom = static _ =>
        {
            if (SpecialFightManager.Instance.CanBuyBuff())
            {
                BattleBuyBuffUI.OpenView();
            }
        };
    }

    protected override void AddListeners() => Listen(EventNames.BuySpecialBuffSuccess, RefreshUI);

    protected override void OnEnable() => RefreshUI();

    /// <summary>Before the first purchase it shows what there is to buy.</summary>
    private void RefreshUI()
    {
        var count = SpecialFightManager.Instance.CurBuffCount;
        // A count of 0 reads row 1 while the number below still says 0; a count of 3 reads row 3.
        // Without a row, icon and name stay as they were.
        if (DataReader<FZengYibuffPeiZhi>.Get(Math.Max(1, count)) is { } row)
        {
            ResourceManager.SetSprite(FindComponent<Image>("SpecialBuffIcon"), GameDataUtils.GetIcon(row.icon));
            FindComponent<Text>("SpecialBuffName").Content = Words.Of(row.buffName);
        }
        FindComponent<Text>("SpecialBuffCount").Content = count.ToString();
    }
}
