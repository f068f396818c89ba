using Package;

namespace Game;

/// <summary>What the guild keeps for its members, and what the player may take of it.</summary>
public partial class GuildStorageManager : BaseSubSystemManager
{
    public static GuildStorageManager Instance { get; } = new();

    /// <summary>As last sent; null before the storage was opened.</summary>
    public PersonalInfo? GuildStoragePersonalInfo { get; private set; }

    public override void Release() => GuildStoragePersonalInfo = null;

    protected override void AddListener() => Answer<QueryGuildStorageInfoRes>(down => GuildStoragePersonalInfo = down.personalInfo);
}
