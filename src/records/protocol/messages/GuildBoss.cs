namespace Package;

[ProtoContract, ForSend(64), ForRecv(64)]
public class GuildBossInfoReq : Record
{
    public const short OP = 64;
}

[ProtoContract, ForSend(65), ForRecv(65)]
public class GuildBossInfoRes : Record
{
    public const short OP = 65;

    [ProtoMember(1, IsRequired = true)] public int guildFund { get; set; }
    [ProtoMember(2, IsRequired = true)] public bool challenging { get; set; }
    [ProtoMember(3)] public int canKillBossCD { get; set; }
    [ProtoMember(4)] public int willChallengeBossTimes { get; set; }
    [ProtoMember(5)] public int canCallTimes { get; set; }
    [ProtoMember(6)] public GuildBossInfo bossInfo { get; set; }
    [ProtoMember(7)] public List<GuildBossHurtInfo> hurtInfos { get; } = [];
    [ProtoMember(8)] public long fatal2BossRoleId { get; set; }
    [ProtoMember(9)] public int rmCleanTimes { get; set; }
    [ProtoMember(10)] public int openCD { get; set; }
    [ProtoMember(12)] public int nextCanCallDt { get; set; }
}

[ProtoContract]
public class GuildBossInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int bossId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long bossHp { get; set; }
    [ProtoMember(3, IsRequired = true)] public long bossHpLmt { get; set; }
    [ProtoMember(4, IsRequired = true)] public int endCD { get; set; }
}

[ProtoContract]
public class GuildBossHurtInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string roleName { get; set; }
    [ProtoMember(3, IsRequired = true)] public long hurtValue { get; set; }
}

[ProtoContract, ForSend(75), ForRecv(75)]
public class GuildBossRefreshNty : Record
{
    public const short OP = 75;

    [ProtoMember(1)] public bool guildBossStatus { get; set; }
}

[ProtoContract, ForSend(71), ForRecv(71)]
public class CleanGuildBossCdReq : Record
{
    public const short OP = 71;
}

[ProtoContract, ForSend(72), ForRecv(72)]
public class CleanGuildBossCdRes : Record
{
    public const short OP = 72;

    [ProtoMember(1)] public int rmCleanTimes { get; set; }
}

[ProtoContract, ForSend(73), ForRecv(73)]
public class ExitGuildBossBattleReq : Record
{
    public const short OP = 73;
}

[ProtoContract, ForSend(74), ForRecv(74)]
public class ExitGuildBossBattleRes : Record
{
    public const short OP = 74;

    [ProtoMember(1)] public int canKillBossCD { get; set; }
}

[ProtoContract]
public class GuildBossFsAddDungeonNty : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string fieldId { get; set; }
    [ProtoMember(3, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int bossId { get; set; }
    [ProtoMember(5, IsRequired = true)] public long bossHp { get; set; }
}

[ProtoContract]
public class GuildBossFsDestroyRoomNty : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
}

[ProtoContract]
public class GuildBossFsLegalizeBossHpNty : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long bossHp { get; set; }
}

[ProtoContract]
public class GuildBossFsRemoveDungeonNty : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract]
public class GuildBossFsRoleMakeHurtNty : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2)] public List<GuildBossHurtInfo> hurtInfo { get; } = [];

    [ProtoContract]
    public class GuildBossHurtInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int hurt { get; set; }
    }
}

[ProtoContract, ForSend(3861), ForRecv(3861)]
public class QueryGuildStorageInfoReq : Record
{
    public const short OP = 3861;
}

[ProtoContract, ForSend(3872), ForRecv(3872)]
public class QueryGuildStorageInfoRes : Record
{
    public const short OP = 3872;

    [ProtoMember(1)] public GuildStorageInfo storageInfos { get; set; }
    [ProtoMember(2)] public PersonalInfo personalInfo { get; set; }
}

[ProtoContract]
public class GuildStorageInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public GuildStorageBaseInfo baseInfo { get; set; }
    [ProtoMember(2)] public List<GuildLogTrace> logTraces { get; } = [];
    [ProtoMember(3)] public List<EquipSimpleInfo> equipsInfo { get; } = [];
}

[ProtoContract]
public class GuildStorageBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int capacity { get; set; }
    [ProtoMember(3, IsRequired = true)] public int size { get; set; }
    [ProtoMember(4)] public List<ItemBriefInfo> items { get; } = [];
    [ProtoMember(5)] public int exchanges { get; set; }
}

[ProtoContract]
public class PersonalInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int points { get; set; }
    [ProtoMember(2, IsRequired = true)] public int exchanges { get; set; }
}

[ProtoContract, ForSend(3871), ForRecv(3871)]
public class GuildStorageChangeNty : Record
{
    public const short OP = 3871;

    [ProtoMember(1)] public GuildStorageInfo storageInfos { get; set; }
}

[ProtoContract, ForSend(3863), ForRecv(3863)]
public class GuildStorageExchangeReq : Record
{
    public const short OP = 3863;

    [ProtoMember(1)] public ItemBriefInfo item { get; set; }
    [ProtoMember(2)] public EquipBriefInfo equip { get; set; }
}

[ProtoContract, ForSend(3864), ForRecv(3864)]
public class GuildStorageExchangeRes : Record
{
    public const short OP = 3864;

    [ProtoMember(1)] public PersonalInfo personalInfo { get; set; }
}

[ProtoContract, ForSend(3867), ForRecv(3867)]
public class GuildStorageDonateEquipReq : Record
{
    public const short OP = 3867;

    [ProtoMember(1)] public List<EquipBriefInfo> equips { get; } = [];
}

[ProtoContract, ForSend(3868), ForRecv(3868)]
public class GuildStorageDonateEquipRes : Record
{
    public const short OP = 3868;

    [ProtoMember(1)] public List<long> donateEquipIds { get; } = [];
    [ProtoMember(2)] public PersonalInfo personalInfo { get; set; }
}

[ProtoContract, ForSend(3869), ForRecv(3869)]
public class GuildStorageDecomposeEquipReq : Record
{
    public const short OP = 3869;

    [ProtoMember(1)] public List<EquipBriefInfo> equips { get; } = [];
}

[ProtoContract, ForSend(3870), ForRecv(3870)]
public class GuildStorageDecomposeEquipRes : Record
{
    public const short OP = 3870;
}

[ProtoContract]
public class EquipBriefInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
}

[ProtoContract, ForSend(7289), ForRecv(7289)]
public class EquipSmeltInfoPush : Record
{
    public const short OP = 7289;

    [ProtoMember(1)] public int dayFund { get; set; }
    [ProtoMember(2)] public int dayBuildTimes { get; set; }
}

[ProtoContract, ForSend(173), ForRecv(173)]
public class GetGuildSkillReq : Record
{
    public const short OP = 173;
}

[ProtoContract, ForSend(174), ForRecv(174)]
public class GetGuildSkillRes : Record
{
    public const short OP = 174;

    [ProtoMember(1)] public List<GuildSkillInfo> skillInfo { get; } = [];
}

[ProtoContract]
public class GuildSkillInfo : Record
{
    [ProtoMember(1)] public int skillId { get; set; }
    [ProtoMember(2)] public int skillLv { get; set; }
}

[ProtoContract, ForSend(3765), ForRecv(3765)]
public class GuildShopPush : Record
{
    public const short OP = 3765;

    [ProtoMember(1)] public GuildShopExtraData data { get; set; }
}

[ProtoContract]
public class GuildShopExtraData : Record
{
    [ProtoMember(1), DefaultValue(true)] public bool refreshFlag { get; set; } = true;
    [ProtoMember(2)] public int refreshLimit { get; set; }
    [ProtoMember(3)] public int useRefreshTime { get; set; }
}

[ProtoContract, ForSend(3889), ForRecv(3889)]
public class QueryGuildShopInfoReq : Record
{
    public const short OP = 3889;
}

[ProtoContract, ForSend(3667), ForRecv(3667)]
public class QueryGuildShopInfoRes : Record
{
    public const short OP = 3667;

    [ProtoMember(1)] public List<CommodityInfo> info { get; } = [];
    [ProtoMember(2)] public int shopLv { get; set; }
    [ProtoMember(3)] public int remainingRefreshTime { get; set; }
    [ProtoMember(4)] public int useRefresh { get; set; }
    [ProtoMember(5)] public int refreshLimit { get; set; }
}

[ProtoContract, ForSend(4897), ForRecv(4897)]
public class CostRefreshGuildShopReq : Record
{
    public const short OP = 4897;
}

[ProtoContract, ForSend(4898), ForRecv(4898)]
public class CostRefreshGuildShopRes : Record
{
    public const short OP = 4898;

    [ProtoMember(1)] public List<CommodityInfo> info { get; } = [];
    [ProtoMember(2)] public int shopLv { get; set; }
    [ProtoMember(3)] public int remainingRefreshTime { get; set; }
    [ProtoMember(4)] public int useRefresh { get; set; }
    [ProtoMember(5)] public int refreshLimit { get; set; }
}
