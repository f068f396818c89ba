using Package;

namespace Game;

/// <summary>The player's guild.</summary>
public partial class GuildManager
{
    public static GuildManager Instance { get; } = new();

    public void SendKickOffGuildMember(long roleId) => NetworkManager.Send(new KickOffGuildMemberReq { roleId = roleId }, ServerType.Depend);
}
