using Package;

namespace Game;

/// <summary>The boss that a guild calls for its members.</summary>
public partial class GuildBossManager : BaseSubSystemManager
{
    public static GuildBossManager Instance { get; } = new();

    /// <summary>It is there.</summary>
    public bool IsCallGuildBoss { get; private set; }

    public override void Release() => IsCallGuildBoss = false;

    protected override void AddListener() => Answer<GuildBossRefreshNty>(down =>
    {
        IsCallGuildBoss = down.guildBossStatus;
        EventDispatcher.Broadcast(EventNames.OnGuildBossStatusNty);
    });
}
