/*
 * Defines the protobuf-net messages for rankings, arena challenges, PVP fields and multi-player
 * PVP matches, as data holders whose only logic is the Listed call in two enum setters. A type
 * with ForSend and ForRecv travels on its own, under the number those attributes share with its OP
 * constant. ProtoContract alone marks parts such as RankingsItem, which is carried inside
 * RankingsInfo. On the wire a member is known by its ProtoMember tag, so a property may be renamed
 * or moved, but its tag and type must stay as the other end expects them.
 */
namespace Package;

/// <summary>
/// Has no members, so the body is empty and the message number is the whole content. That number is
/// written three times, in ForSend, ForRecv and OP, as separate literals the compiler does not
/// compare; change all three together.
/// </summary>
[ProtoContract, ForSend(895), ForRecv(895)]
public class QueryRankingsInfoReq : Record
{
    public const short OP = 895;
}

[ProtoContract, ForSend(897), ForRecv(897)]
public class QueryRankingsInfoRes : Record
{
    public const short OP = 897;
}

[ProtoContract, ForSend(527), ForRecv(527)]
public class RankingsInfo : Record
{
    public const short OP = 527;

    /// <summary>
    /// Get-only, so the serializer adds entries to this list instead of replacing it. Reading 3
    /// items into an object that already holds 2 leaves 5, so read into a new object.
    /// </summary>
    [ProtoMember(1)] public List<RankingsItem> items { get; } = [];
}

[ProtoContract]
public class RankingsItem : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    /// <summary>
    /// Has no initialiser and is null until set; IsRequired governs what is written and does not
    /// supply a name.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int score { get; set; }
    [ProtoMember(5, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(6, IsRequired = true)] public int modelId { get; set; }
    /// <summary>
    /// Not required, so 0 is left off the wire and read back as 0; a reader cannot tell an unset
    /// value from a real 0. The required numbers above are written even when they are 0.
    /// </summary>
    [ProtoMember(7)] public int game_id { get; set; }
}

[ProtoContract, ForSend(1164), ForRecv(1164)]
public class QueryChallengeRecordInfoReq : Record
{
    public const short OP = 1164;
}

[ProtoContract, ForSend(1166), ForRecv(1166)]
public class QueryChallengeRecordInfoRes : Record
{
    public const short OP = 1166;
}

[ProtoContract, ForSend(539), ForRecv(539)]
public class MatchRoleInfo : Record
{
    public const short OP = 539;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public long fighting { get; set; }
    /// <summary>
    /// The setter passes the value through Listed before storing it, also while a message is being
    /// read, because the serializer assigns through the property. A career that was never assigned
    /// keeps the enum's 0 without having gone through Listed.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public CareerType.CT career { get; set => field = Listed(value); }
    [ProtoMember(5, IsRequired = true)] public int score { get; set; }
    [ProtoMember(6, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(7)] public List<ArenaMirrorPet> petInfos { get; } = [];
    [ProtoMember(8)] public int game_id { get; set; }
}

[ProtoContract, ForSend(613), ForRecv(613)]
public class MatchFailNotice : Record
{
    public const short OP = 613;

    /// <summary>
    /// A reason of 0 produces an empty body, and the receiver then sees the 0 of a new object.
    /// </summary>
    [ProtoMember(1)] public int reason { get; set; }
}

[ProtoContract, ForSend(878), ForRecv(878)]
public class ExitAreaBattleReq : Record
{
    public const short OP = 878;
}

[ProtoContract, ForSend(890), ForRecv(890)]
public class ExitAreaBattleRes : Record
{
    public const short OP = 890;
}

/// <summary>
/// Plain int pair shared by pet skills, role skills and gem entries. What key and value mean
/// depends on the list that holds them, so a change made for one use reaches the other two.
/// </summary>
[ProtoContract]
public class KeyAndValue : Record
{
    [ProtoMember(1, IsRequired = true)] public int key { get; set; }
    [ProtoMember(2, IsRequired = true)] public int value { get; set; }
}

[ProtoContract, ForSend(622), ForRecv(622)]
public class EnterPVPFieldReq : Record
{
    public const short OP = 622;
}

[ProtoContract, ForSend(624), ForRecv(624)]
public class EnterPVPFieldRes : Record
{
    public const short OP = 624;
}

[ProtoContract, ForSend(605), ForRecv(605)]
public class LeavePVPFieldReq : Record
{
    public const short OP = 605;
}

/// <summary>
/// The request is 605 and this reply 3002. Reply numbers follow no formula (622 goes with 624, 170
/// with 162), so take them from OP and do not compute them.
/// </summary>
[ProtoContract, ForSend(3002), ForRecv(3002)]
public class LeavePVPFieldRes : Record
{
    public const short OP = 3002;
}

[ProtoContract, ForSend(738), ForRecv(738)]
public class ReliveInPVPFieldReq : Record
{
    public const short OP = 738;
}

[ProtoContract, ForSend(740), ForRecv(740)]
public class ReliveInPVPFieldRes : Record
{
    public const short OP = 740;
}

[ProtoContract, ForSend(793), ForRecv(793)]
public class EnterBattleFieldReq : Record
{
    public const short OP = 793;

    [ProtoMember(1)] public long echoData { get; set; }
}

[ProtoContract, ForSend(795), ForRecv(795)]
public class EnterBattleFieldRes : Record
{
    public const short OP = 795;

    [ProtoMember(1, IsRequired = true)] public string fieldId { get; set; }
    /// <summary>
    /// Sits at tag 3 here but at tag 1 in EnterBattleFieldReq, so the value has to be carried over
    /// by property, not by tag. Tag 2 is unassigned in this message; protobuf allows such gaps.
    /// </summary>
    [ProtoMember(3)] public long echoData { get; set; }
}

[ProtoContract, ForSend(487), ForRecv(487)]
public class LeaveTeamReq : Record
{
    public const short OP = 487;

    /// <summary>
    /// Unsigned, unlike the long role ids in these messages. C# has no implicit conversion between
    /// ulong and long, so mixing the two needs a cast.
    /// </summary>
    [ProtoMember(1)] public ulong teamId { get; set; }
}

[ProtoContract, ForSend(489), ForRecv(489)]
public class LeaveTeamRes : Record
{
    public const short OP = 489;
}

[ProtoContract, ForSend(169), ForRecv(169)]
public class MultiPvpBeginMatchReq : Record
{
    public const short OP = 169;
}

[ProtoContract, ForSend(167), ForRecv(167)]
public class MultiPvpBeginMatchRes : Record
{
    public const short OP = 167;
}

[ProtoContract, ForSend(170), ForRecv(170)]
public class LeaveMultiPvpReq : Record
{
    public const short OP = 170;
}

[ProtoContract, ForSend(162), ForRecv(162)]
public class LeaveMultiPvpRes : Record
{
    public const short OP = 162;
}

[ProtoContract, ForSend(934), ForRecv(934)]
public class MultiPvpBattleInfoNty : Record
{
    public const short OP = 934;

    [ProtoMember(1)] public List<MultiPvpBattleInfo> infoList { get; } = [];

    /// <summary>
    /// Both members are optional. An entry with camp 0 and killCount 0 has an empty body yet still
    /// counts as an entry: it takes two bytes, key 10 (tag 1, length-delimited) and length 0.
    /// </summary>
    [ProtoContract]
    public class MultiPvpBattleInfo : Record
    {
        [ProtoMember(1)] public int camp { get; set; }
        [ProtoMember(2)] public int killCount { get; set; }
    }
}

/// <summary>
/// Carries no role id, so the receiver has to know from context whose counts these are.
/// </summary>
[ProtoContract, ForSend(166), ForRecv(166)]
public class MultiPvpRoleInfoUpdateNty : Record
{
    public const short OP = 166;

    [ProtoMember(1)] public int killCount { get; set; }
    [ProtoMember(2)] public int deathCount { get; set; }
}

[ProtoContract, ForSend(196), ForRecv(196)]
public class MultiPvpBattleKillNty : Record
{
    public const short OP = 196;

    /// <summary>
    /// The initialiser and DefaultValue must agree. A value equal to the default is not written,
    /// and the receiver then keeps what the initialiser gave; if only one were changed, an omitted
    /// name would come back as a different one.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string killerName { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string deadName { get; set; } = "";
}

[ProtoContract, ForSend(197), ForRecv(197)]
public class MultiPvpBattleComboNty : Record
{
    public const short OP = 197;

    /// <summary>
    /// Tags begin at 2 in this message. Renumbering combo to 1 would hide it from a peer that still
    /// reads tag 2.
    /// </summary>
    [ProtoMember(2)] public int combo { get; set; }
    [ProtoMember(3), DefaultValue("")] public string roleName { get; set; } = "";
}

[ProtoContract, ForSend(165), ForRecv(165)]
public class MultiPvpSettleNty : Record
{
    public const short OP = 165;

    [ProtoMember(1)] public List<MultiPvpRoleInfo> infoList { get; } = [];
    [ProtoMember(2, IsRequired = true)] public bool isWin { get; set; }
    [ProtoMember(3)] public List<DropItem> rewards { get; } = [];
}

/// <summary>
/// Has an OP but neither ForSend nor ForRecv. It travels as an element of
/// MultiPvpSettleNty.infoList, where only its tagged members are written and the number plays no
/// part.
/// </summary>
[ProtoContract]
public class MultiPvpRoleInfo : Record
{
    public const short OP = 707;

    [ProtoMember(1)] public long roleId { get; set; }
    [ProtoMember(2)] public int killCount { get; set; }
    [ProtoMember(3)] public int deathCount { get; set; }
    [ProtoMember(4)] public int score { get; set; }
    [ProtoMember(5)] public int killBossCount { get; set; }
    [ProtoMember(6)] public int maxCombo { get; set; }
    [ProtoMember(7)] public int camp { get; set; }
    [ProtoMember(8), DefaultValue("")] public string roleName { get; set; } = "";
    [ProtoMember(9)] public int roleLv { get; set; }
    /// <summary>
    /// A plain int that stores whatever number arrives, whereas MatchRoleInfo sends its career
    /// through Listed.
    /// </summary>
    [ProtoMember(10)] public int career { get; set; }
    [ProtoMember(11)] public int game_id { get; set; }
}

/// <summary>
/// Used by the settle message and also by the battle drop and collection messages, so its tags bind
/// all of them. count is a long, so totals should be kept in long as well.
/// </summary>
[ProtoContract]
public class DropItem : Record
{
    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long count { get; set; }
}

[ProtoContract]
public class DropType : Record
{
    /// <summary>
    /// The numbers are written out, so inserting a member cannot shift the later ones. 8 is
    /// unassigned and 0 has no name, so a default DT equals none of the members.
    /// </summary>
    public enum DT
    {
        Dungeon = 1,
        Gift = 2,
        TaskPrize = 3,
        DailyTaskPrize = 4,
        Vip = 5,
        LevelUp = 6,
        LuckDraw = 7,
        Activity = 9,
        Achievement = 10,
        Production = 11,
        HitMouse = 12,
        GuildQuestion = 13,
        GuildField = 14,
        PlatformGift = 15,
        GuildEquipBuild = 16,
        GangFight = 17,
        RedPacket = 18,
        Treasure = 19,
        SetPhoneNum = 20,
    }
}

[ProtoContract, ForSend(184), ForRecv(184)]
public class MultiPvpDailyRewardInfoNty : Record
{
    public const short OP = 184;

    [ProtoMember(1)] public List<MultiPvpRewardInfo> dailyReward { get; } = [];

    [ProtoContract]
    public class MultiPvpRewardInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int rewardId { get; set; }
        /// <summary>
        /// Required, so false is sent as a stated value and not implied by absence.
        /// </summary>
        [ProtoMember(2, IsRequired = true)] public bool getFlag { get; set; }
        [ProtoMember(3, IsRequired = true)] public int process { get; set; }
    }
}

[ProtoContract, ForSend(188), ForRecv(188)]
public class MultiPvpGetDailyRewardReq : Record
{
    public const short OP = 188;

    [ProtoMember(1, IsRequired = true)] public int rewardType { get; set; }
}

[ProtoContract, ForSend(185), ForRecv(185)]
public class MultiPvpGetDailyRewardRes : Record
{
    public const short OP = 185;

    [ProtoMember(1)] public List<ItemBriefInfo> rewardList { get; } = [];
}

[ProtoContract, ForSend(164), ForRecv(164)]
public class MultiPvpReliveReq : Record
{
    public const short OP = 164;
}

[ProtoContract, ForSend(163), ForRecv(163)]
public class MultiPvpReliveRes : Record
{
    public const short OP = 163;
}

[ProtoContract, ForSend(362), ForRecv(362)]
public class ArenaInfo : Record
{
    public const short OP = 362;

    /// <summary>
    /// Required, so the 0 that stands for no rank is written out too.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int rank { get; set; } // 0: none
    [ProtoMember(2, IsRequired = true)] public int score { get; set; }
    [ProtoMember(3, IsRequired = true)] public int totalWinCount { get; set; }
    [ProtoMember(4, IsRequired = true)] public int combatWinCount { get; set; }
    [ProtoMember(5)] public int rewardNum { get; set; }
}

[ProtoContract, ForSend(1115), ForRecv(1115)]
public class ArenaChallengeBattleResult : Record
{
    public const short OP = 1115;

    /// <summary>
    /// A new object holds 0, which is Win, so the sender has to assign Fail (1) or Even (2)
    /// explicitly. Because the member is required, Win is still written despite being 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public BattleResult status { get; set => field = Listed(value); }
    /// <summary>
    /// Old, gained and new score are independent values. The class derives none from the others, so
    /// the sender fills all three and keeps them consistent.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int oldScore { get; set; }
    [ProtoMember(3, IsRequired = true)] public int gainScore { get; set; }
    [ProtoMember(4, IsRequired = true)] public int newScore { get; set; }
    [ProtoMember(5, IsRequired = true)] public int combatWinCount { get; set; }
    [ProtoMember(6)] public int competitiveCurrency { get; set; }
    [ProtoMember(7)] public int crossCompetitiveCurrency { get; set; }

    public enum BattleResult
    {
        Win = 0,
        Fail = 1,
        Even = 2,
    }
}

[ProtoContract]
public class ArenaMirrorPet : Record
{
    [ProtoMember(1, IsRequired = true)] public long petId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int star { get; set; }
    [ProtoMember(5)] public List<KeyAndValue> skills { get; } = [];
}

/// <summary>
/// Root of a tree: the role holds pets, equipment and gems, and pets and gems hold KeyAndValue
/// lists of their own. An empty list writes nothing and arrives as an empty list, so readers can
/// loop without a null check.
/// </summary>
[ProtoContract]
public class ArenaMirrorRole : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3, IsRequired = true)] public int career { get; set; }
    [ProtoMember(4, IsRequired = true)] public int titleId { get; set; }
    [ProtoMember(5, IsRequired = true)] public int petYoke { get; set; }
    [ProtoMember(6, IsRequired = true)] public string name { get; set; }
    [ProtoMember(7)] public List<ArenaMirrorPet> arenaMirrorPets { get; } = [];
    [ProtoMember(8)] public List<MirrorEquip> mirrorEquips { get; } = [];
    [ProtoMember(9)] public List<MirrorGem> mirrorGems { get; } = [];
    [ProtoMember(10)] public List<KeyAndValue> skills { get; } = [];
}

[ProtoContract, ForSend(867), ForRecv(867)]
public class ArenaRoomDestoryReq : Record
{
    public const short OP = 867;
}

[ProtoContract, ForSend(868), ForRecv(868)]
public class ArenaRoomDestoryRes : Record
{
    public const short OP = 868;

    /// <summary>
    /// True is both the starting value and the one left off the wire, so an empty body means true.
    /// False is written as two bytes, 08 00.
    /// </summary>
    [ProtoMember(1), DefaultValue(true)] public bool isInitiative { get; set; } = true;
}

[ProtoContract]
public class MirrorEquip : Record
{
    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    [ProtoMember(2, IsRequired = true)] public int equipId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
}

[ProtoContract]
public class MirrorGem : Record
{
    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    [ProtoMember(2)] public List<KeyAndValue> keyAndValues { get; } = [];
}

[ProtoContract, ForSend(832), ForRecv(832)]
public class StartChallengingReq : Record
{
    public const short OP = 832;
}

[ProtoContract, ForSend(834), ForRecv(834)]
public class StartChallengingRes : Record
{
    public const short OP = 834;
}

[ProtoContract]
public class ChallengeRecord : Record
{
    [ProtoMember(1, IsRequired = true)] public long fromId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string fromName { get; set; }
    [ProtoMember(3, IsRequired = true)] public long toId { get; set; }
    [ProtoMember(4, IsRequired = true)] public string toName { get; set; }
    /// <summary>
    /// Names the winner by id, so a reader compares it with fromId and toId to learn which side
    /// won.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public long winnerId { get; set; }
    [ProtoMember(6, IsRequired = true)] public int score { get; set; }
    /// <summary>
    /// The type states neither unit nor starting point for this number, so both ends have to agree
    /// on them.
    /// </summary>
    [ProtoMember(7, IsRequired = true)] public long date { get; set; }
}

[ProtoContract, ForSend(796), ForRecv(796)]
public class ChallengeRecordInfo : Record
{
    public const short OP = 796;

    [ProtoMember(1)] public List<ChallengeRecord> records { get; } = [];
}

[ProtoContract, ForSend(829), ForRecv(829)]
public class CancelChallengingReq : Record
{
    public const short OP = 829;
}

[ProtoContract, ForSend(831), ForRecv(831)]
public class CancelChallengingRes : Record
{
    public const short OP = 831;
}
