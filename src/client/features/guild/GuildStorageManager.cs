using GameData;
using Package;

namespace Game;

/// <summary>What the guild keeps for its members, and what the player may take of it.</summary>
public partial class GuildStorageManager : BaseSubSystemManager
{
    public static GuildStorageManager Instance { get; } = new();

    /// <summary>As last sent; null before the storage was opened.</summary>
    public PersonalInfo? GuildStoragePersonalInfo { get; private set; }

    /// <summary>What the storage counts for these pieces.</summary>
    /// <param name="isDonation">given, not taken</param>
    public int GetEquipsTotalPoint(List<int> cfgIds, bool isDonation) =>
        cfgIds.Sum(id => GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(id)?.donationAndExchange.ElementAtOrDefault(isDonation ? 0 : 1) ?? 0);

    public override void Release() => GuildStoragePersonalInfo = null;

    protected override void AddListener() => Answer<QueryGuildStorageInfoRes>(down => GuildStoragePersonalInfo = down.personalInfo);
}
