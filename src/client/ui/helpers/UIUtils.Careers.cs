/*
 * Turns a career's row in ZhuanZhiJiChuPeiZhi into sprites and names. Methods with a profession
 * parameter serve any career, while the Self ones use the player's own through SelfCareer. Sprites
 * go through OfCareer, which falls back to the null sprite when there is no row; the two string
 * methods fall back to empty text.
 */
using GameData;

namespace Game;

public static partial class UIUtils
{
    /// <summary>
    /// 0 while the player's entity doesn't exist, so the lookup then asks for row 0.
    /// </summary>
    private static int SelfCareer => EntityWorld.Instance.EntSelf?.TypeID ?? 0;

    public static SpriteRenderer? GetRoleHeadIcon(int profession) => OfCareer(profession, row => GameDataUtils.GetIcon(row.jobPic1));

    public static SpriteRenderer? GetRoleSmallIcon(int profession) => OfCareer(profession, row => ResourceManager.GetIconSprite(row.jobPic4));

    /// <summary>The name of the sprite, empty for an unknown career.</summary>
    public static string GetRolePVPImage(int profession) => FindCareer(profession)?.jobPic3 ?? "";

    public static string GetRoleName(int profession) =>
        FindCareer(profession) is { } row ? Words.Of(row.jobName) : "";

    public static SpriteRenderer? GetRoleSelfBodyImage() => OfCareer(SelfCareer, row => GameDataUtils.GetIcon(row.jobPic));

    public static SpriteRenderer? GetRoleSelfMenuIcon() => OfCareer(SelfCareer, row => ResourceManager.GetIconSprite(row.jobPic2));

    public static SpriteRenderer? GetRoleSelfChangeCareerImage() => OfCareer(SelfCareer, row => ResourceManager.GetIconSprite(row.jobPic5));

    public static SpriteRenderer? GetRoleSelfNameBg() => OfCareer(SelfCareer, row => ResourceManager.GetIconSprite(row.jobNameBg));

    public static SpriteRenderer? GetRoleSelfName() => OfCareer(SelfCareer, row => ResourceManager.GetIconSprite(row.jobNameImage));

    private static ZhuanZhiJiChuPeiZhi? FindCareer(int profession) =>
        GameTables.Instance.Row<ZhuanZhiJiChuPeiZhi>(profession);

    /// <summary>
    /// Runs find only when a row exists, so the lambdas passed in needn't check for null.
    /// </summary>
    private static SpriteRenderer? OfCareer(int profession, Func<ZhuanZhiJiChuPeiZhi, SpriteRenderer?> find) =>
        FindCareer(profession) is { } row ? find(row) : ResourceManagerBase.GetNullSprite();
}
