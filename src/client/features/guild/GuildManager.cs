using Package;

namespace Game;

/// <summary>The player's guild.</summary>
public partial class GuildManager : BaseSubSystemManager
{
    public static GuildManager Instance { get; } = new();

    /// <summary>Null for who is in none.</summary>
    public GuildBaseInfo? MyGuildnfo { get; private set; }

    public MemberInfo? MyMemberInfo { get; private set; }

    public bool IsJoinInGuild() => MyGuildnfo != null;

    public void SendKickOffGuildMember(long roleId) => NetworkManager.Send(new KickOffGuildMemberReq { roleId = roleId }, ServerType.Depend);

    public override void Release() => (MyGuildnfo, MyMemberInfo) = (null, null);

    protected override void AddListener() => Answer<GuildInfoNty>(OnGuildInfoNty);

    private void OnGuildInfoNty(GuildInfoNty down)
    {
        (MyGuildnfo, MyMemberInfo) = (down.baseInfo, down.memberInfo);
        EventDispatcher.Broadcast(EventNames.OnGuildInfoNty);
    }
}
