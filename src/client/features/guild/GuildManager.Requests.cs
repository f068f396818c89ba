using Package;

namespace Game;

/// <summary>What the player asks of the server for his guild.</summary>
public partial class GuildManager
{
    private const int AlreadyInText = 530061;

    public void SendGetGuildInfoReq() => Ask(new GetGuildInfoReq());

    public void SendSetUpGuildReq(string name, int roleMinLv, bool verify, string notice) =>
        VitalSend(new SetUpGuildReq { name = name, roleMinLv = roleMinLv, verify = verify, notice = notice });

    /// <summary>What stays as it was isn't sent. A blank takes the notice away.</summary>
    public void SendInviteSettingReq(int roleMinLv, bool verify, string notice)
    {
        var ask = new InviteSettingReq { verify = verify };
        if (MyGuildInviteSetting is { } setting && setting.roleMinLv != roleMinLv)
        {
            ask.roleMinLv = roleMinLv;
        }
        if (MyGuildnfo is { } guild && guild.notice != notice)
        {
            ask.notice = notice == "" ? " " : notice;
        }
        VitalSend(ask);
    }

    /// <param name="page">from 1</param>
    public void SendQueryGuildInfoReq(int page, bool canJoin) =>
        Ask(new QueryGuildInfoReq { fromIndex = (page - 1) * Npage, toIndex = (page * Npage) - 1, canJoin = canJoin });

    public void SendSearchGuildInfoReq(string searchName, int page, bool showCanjoin) =>
        Ask(new SearchGuildInfoReq { name = searchName, nPage = page, canJoin = showCanjoin });

    public void SendMakeAnApplicationForAGuild(long guildId) => VitalSend(new MakeAnApplicationForAGuildReq { guildId = guildId });

    /// <summary>Into the guild of somebody met in town.</summary>
    public void SendJoinInToGuildByRoleID(long roleID)
    {
        if (!SystemOpenManager.IsSystemClickOpen(SystemID.Guild, 0, true))
        {
            return;
        }
        if (IsJoinInGuild())
        {
            Toast.Show(AlreadyInText);
            return;
        }
        VitalSend(new JoinGuildByRoleReq { roleId = roleID });
    }

    public void SendQueryApplicantInfoReq() => Ask(new QueryApplicantInfoReq());

    public void SendAcceptGuildApplicant(List<long> roleIds)
    {
        if (roleIds.Count > 0)
        {
            Remove2ApplicationPlayers(roleIds);
            VitalSend(new AcceptGuildApplicantReq { roleId = { roleIds } });
        }
    }

    public void SendRefuseGuildApplicant(List<long> roleIds)
    {
        if (roleIds.Count > 0)
        {
            Remove2ApplicationPlayers(roleIds);
            VitalSend(new RefuseGuildApplicantReq { roleId = { roleIds } });
        }
    }

    public void SendKickOffGuildMember(long roleId) => VitalSend(new KickOffGuildMemberReq { roleId = roleId });

    public void SendAppointMemberReq(long roleID, MemberTitleType.MTT title) => VitalSend(new AppointMemberReq { roleId = roleID, title = title });

    public void SendGuildTitleSetReq(bool isHide) => VitalSend(new GuildTitleSetReq { hidden = isHide });

    public void SendGuildExitReq() => VitalSend(new GuildExitReq());

    public void SendDissolveGuildReq()
    {
        if (MyGuildnfo is { } guild)
        {
            VitalSend(new DissolveGuildReq { guildId = guild.guildId });
        }
    }

    public void SendUpgradeGuildReq() => VitalSend(new UpgradeGuildReq());

    public void SendGuildBuildReq(GuildBuildType.GBT type) => VitalSend(new GuildBuildReq { buildType = type });

    public void SendGetGuildLogReq(int nPage) => Ask(new GetGuildLogReq { nPage = nPage });

    private void Remove2ApplicationPlayers(List<long> roleIds) => ApplicationPlayers?.RemoveAll(player => roleIds.Contains(player.roleId));
}
