/*
 * Fills a detail view from its arguments: the icon, title, name and description are looked up by
 * number, while the effect text arrives ready-made because the caller composes it.
 */
namespace Game;

/// <summary>Tells what a blessing does.</summary>
public class BattleBuffDetailUI : UIBase<BattleBuffDetailUI>
{
    /// <summary>Icon and texts by their numbers.</summary>
    public void SetData(int iconID, int titleID, int nameID, string effectText, int descID)
    {
        ResourceManager.SetSprite(FindComponent<Image>("BattleBuffDetailUIBuffInfoIconFG"), GameDataUtils.GetIcon(iconID));
        Write("TitleText", Words.Of(titleID));
        Write("BuffInfoName", Words.Of(nameID));
        Write("BuffInfoEffectText", effectText);
        Write("DescText", Words.Of(descID));
    }

    /// <summary>
    /// Parts share a prefix, so "DescText" finds "BattleBuffDetailUIDescText".
    /// </summary>
    private void Write(string part, string text) => FindComponent<Text>("BattleBuffDetailUI" + part).Content = text;
}
