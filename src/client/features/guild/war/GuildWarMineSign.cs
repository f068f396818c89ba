/*
 * Draws one mine of the war map: the head counts of both guilds and an icon for its owner. Wire
 * has to come first, since it wakes the view and ties the button, while Show may then be repeated
 * with every new brief.
 */
using Package;
using MineState = Game.GuildWarManager.MineState;

namespace Game;

/// <summary>A mine on the map of the war.</summary>
public class GuildWarMineSign : BaseUIBehaviour
{
    /// <summary>Where what marks it as the chosen one belongs.</summary>
    public Transform Mark => FindTransform("ResourceMark");

    public void Wire(Action press)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        On("ResourceButton", press);
    }

    /// <param name="isGreat">the one in the middle has signs of its own</param>
    public void Show(GuildWarResBriefNty.GuildWarResBrief brief, MineState state, bool isGreat)
    {
        // Own guild to the left, the other to the right.
        SetText("ResourceTitleL", $"{brief.myMemberCount}");
        SetText("ResourceTitleR", $"{brief.faceMemberCount}");
        ResourceManager.SetIconSprite(FindComponent<Image>("ResourceButton"), GetMinePointImageName(state, isGreat));
        // The great mine shows its owner by icon alone; its caption is not recoloured.
        if (!isGreat)
        {
            SetMinePointText(state);
        }
    }

    /// <summary>
    /// Anything but My and Enemy counts as unowned. An enemy mine gives "df_ziyuandian", or
    /// "zj_ziyuandian_1" if it is the great one.
    /// </summary>
    private static string GetMinePointImageName(MineState mineState, bool isGreat) => mineState switch
    {
        MineState.My => isGreat ? "zj_ziyuandian_2" : "zf_ziyuandian",
        MineState.Enemy => isGreat ? "zj_ziyuandian_1" : "df_ziyuandian",
        _ => isGreat ? "zj_ziyuandian" : "gg_ziyuandian",
    };

    private void SetMinePointText(MineState mineState)
    {
        var name = FindTransform("ResourceText");
        // Two colours for the gradient from top to bottom and one for the outline; either
        // component may be missing from the caption.
        var (top, bottom, rim) = mineState switch
        {
            MineState.My => (Color.FromBytes(235, 255, 219), Color.FromBytes(127, 255, 93), Color.FromBytes(58, 135, 28)),
            MineState.Enemy => (Color.FromBytes(255, 221, 216), Color.FromBytes(255, 102, 116), Color.FromBytes(164, 36, 54)),
            _ => (Color.FromBytes(255, 252, 208), Color.FromBytes(255, 245, 85), Color.FromBytes(159, 97, 37)),
        };
        if (name.GetComponent<Gradient>() is { } gradient)
        {
            (gradient.topColor, gradient.bottomColor) = (top, bottom);
        }
        name.GetComponent<Outline>()?.EffectColor = rim;
    }
}
