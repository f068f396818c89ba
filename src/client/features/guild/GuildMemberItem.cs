using Package;

namespace Game;

/// <summary>A member of the player's guild. A press on his head offers what can be done with him.</summary>
public class GuildMemberItem : BaseUIBehaviour
{
    private MemberInfo? myMemberInfo;

    private bool IsSelf => myMemberInfo?.roleId == EntityWorld.Instance.EntSelf?.ID;

    public void RefreshUI(MemberInfo member)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        myMemberInfo = member;
        var isAway = member.offlineSec >= 0;
        var icon = FindComponent<Image>("ImageIcon");
        ResourceManager.SetSprite(icon, UIUtils.GetRoleSmallIcon(member.career));
        ImageColorMgr.SetImageColor(icon, isAway);
        ShowPart("Away", isAway);
        SetText("Name", member.name);
        ShowPosition(member.title.FirstOrDefault());
        SetText("lv", $"{(IsSelf ? EntityWorld.Instance.EntSelf!.Lv : member.lv)}");
        SetText("fighting", $"{(IsSelf ? EntityWorld.Instance.EntSelf!.Fighting : member.fighting)}");
        FindComponent<VipMark>("VipLevel").Show(!IsSelf ? member.vipLv : VIPManager.Instance.IsVIPPrivilegeOn() ? EntityWorld.Instance.EntSelf!.VipLv : 0);
        SetText("contribution", $"{member.fund}");
        SetText("Status", GuildManager.GetOffLineStatus(member.offlineSec));
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("ImageFrame", OnClickHeadIcon);
    }

    private void ShowPosition(MemberTitleType.MTT title)
    {
        var (top, bottom, rim) = title switch
        {
            MemberTitleType.MTT.Chairman => (Color.FromBytes(255, 243, 58), Color.FromBytes(255, 250, 111), Color.FromBytes(164, 70, 8)),
            MemberTitleType.MTT.ViceChairman => (Color.FromBytes(255, 198, 60), Color.FromBytes(240, 250, 0), Color.FromBytes(160, 104, 56)),
            MemberTitleType.MTT.Manager => (Color.FromBytes(250, 201, 153), Color.FromBytes(255, 220, 57), Color.FromBytes(154, 112, 77)),
            _ => (Color.FromBytes(251, 220, 149), Color.FromBytes(255, 255, 255), Color.FromBytes(161, 119, 83)),
        };
        SetText("Position", GuildManager.GetTitleName(title));
        var gradient = FindComponent<Gradient>("Position");
        (gradient.topColor, gradient.bottomColor) = (top, bottom);
        FindComponent<Outline>("Position").EffectColor = rim;
    }

    private void OnClickHeadIcon()
    {
        if (myMemberInfo is not { } member || IsSelf)
        {
            return;
        }
        var guild = GuildManager.Instance;
        var buttons = PopButtonTabsManager.GetMeeting(member.roleId);
        if (SystemOpenManager.IsSystemOn(SystemID.TownTeam))
        {
            buttons.Add(PopButtonTabsManager.GetButtonData2TeamInvite(member.roleId));
        }
        if (guild.IsAbove(member))
        {
            if (guild.CheckMemberHasPrivilege(GuildPrivilegeState.AppointmenOfChairman)
                || guild.CheckMemberHasPrivilege(GuildPrivilegeState.AppointmenOfViceChairman)
                || guild.CheckMemberHasPrivilege(GuildPrivilegeState.AppointmenOfManager))
            {
                buttons.Add(PopButtonTabsManager.GetButtonData2GuildAppoint(member.roleId));
            }
            if (guild.CheckMemberHasPrivilege(GuildPrivilegeState.AcceptOrRefuseMember))
            {
                buttons.Add(PopButtonTabsManager.GetButtonData2GuildKick(member.roleId, member.name));
            }
        }
        PopButtonTabsManager.Open(FindTransform("ImageFrame"), buttons);
    }
}
