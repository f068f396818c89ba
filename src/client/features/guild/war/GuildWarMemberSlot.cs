/*
 * Fills one slot from a member's name, level and career icon; a null member gives the text for a
 * free place, level 0 and a hidden icon.
 */
using Package;

namespace Game;

/// <summary>Somebody at a mine, or a free place.</summary>
public class GuildWarMemberSlot : BaseUIBehaviour
{
    private const int FreeText = 530139;

    public void Show(MemberInfo? member)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        SetText("RoleName", member?.name ?? Words.Of(FreeText));
        SetText("RoleLV", member == null ? "0" : $"Lv{member.lv}");
        ShowPart("RoleIconImg", member != null);
        // The icon is chosen by career, so a free place has nothing to load.
        if (member != null)
        {
            ResourceManager.SetSprite(FindComponent<Image>("RoleIconImg"), UIUtils.GetRoleSmallIcon(member.career));
        }
    }
}
