/*
 * Defines the payloads exchanged about a guild's boss fight: its current state, calling a boss,
 * entering and leaving the battle, and damage reports. The types only hold data; protobuf-net
 * reads and writes them by member number, so numbers and value types must match at both ends.
 * Where a type has an OP, the same number stands in ForSend and ForRecv, and all three must change
 * together. The GuildBossFs messages have no opcode and carry a guildId in the payload to say
 * which guild they concern.
 */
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
    /// <summary>
    /// No setter, so callers fill the list with Add and protobuf-net appends to this instance. An
    /// empty list writes nothing and arrives empty, not null, whereas a missing bossInfo arrives as
    /// null and needs a check.
    /// </summary>
    [ProtoMember(7)] public List<GuildBossHurtInfo> hurtInfos { get; } = [];
    [ProtoMember(8)] public long fatal2BossRoleId { get; set; }
    [ProtoMember(9)] public int rmCleanTimes { get; set; }
    [ProtoMember(10)] public int openCD { get; set; }
    /// <summary>
    /// Number 11 is not used in this type. Renumbering this member to 11 would make a peer that
    /// still expects 12 skip the value and keep 0.
    /// </summary>
    [ProtoMember(12)] public int nextCanCallDt { get; set; }
}

/// <summary>
/// IsRequired forces even default numbers onto the wire, so a bossHp of 0 is sent as an explicit 0
/// instead of being left out.
/// </summary>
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

    /// <summary>
    /// False is the default and is not written, so a notice with an empty body means false.
    /// </summary>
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

    /// <summary>
    /// Without IsRequired a 0 is left out and the body is empty, while 3 goes out as the bytes 08
    /// 03.
    /// </summary>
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

    /// <summary>
    /// Inside the enclosing class this name hides the namespace-level GuildBossHurtInfo, so the
    /// list above holds this type. The two are not interchangeable on the wire: number 2 is an int
    /// here but a string there, where the damage is a long under number 3.
    /// </summary>
    [ProtoContract]
    public class GuildBossHurtInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int hurt { get; set; }
    }
}

[ProtoContract]
public class PersonalInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int points { get; set; }
    [ProtoMember(2, IsRequired = true)] public int exchanges { get; set; }
}

[ProtoContract, ForSend(70), ForRecv(70)]
public class CallGuildBossReq : Record
{
    public const short OP = 70;

    [ProtoMember(1)] public int bossId { get; set; }
}

[ProtoContract, ForSend(69), ForRecv(69)]
public class CallGuildBossRes : Record
{
    public const short OP = 69;

    [ProtoMember(1)] public int bossId { get; set; }
    [ProtoMember(2)] public int canCallTimes { get; set; }
}

/// <summary>
/// The reply's opcode is 66, below the request's 67, and CallGuildBoss is also reversed (70 and
/// 69). A reply's opcode therefore can't be worked out by adding one.
/// </summary>
[ProtoContract, ForSend(67), ForRecv(67)]
public class ChallengeGuildBossReq : Record
{
    public const short OP = 67;
}

[ProtoContract, ForSend(66), ForRecv(66)]
public class ChallengeGuildBossRes : Record
{
    public const short OP = 66;

    [ProtoMember(1)] public int canKillBossCD { get; set; }
}

[ProtoContract, ForSend(68), ForRecv(68)]
public class ChallengeGuildBossNty : Record
{
    public const short OP = 68;

    [ProtoMember(1, IsRequired = true)] public bool isEnd { get; set; }
    [ProtoMember(2, IsRequired = true)] public long hurtValue { get; set; }
    [ProtoMember(3)] public List<PrizeItemInfo> prizeItems { get; } = [];
    [ProtoMember(4)] public long fatal2BossRoleId { get; set; }

    [ProtoContract]
    public class PrizeItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
        [ProtoMember(2, IsRequired = true)] public long itemCount { get; set; }
    }
}
