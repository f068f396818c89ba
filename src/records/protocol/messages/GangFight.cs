/*
 * Defines protobuf-net messages for three kinds of player combat: gang fights, the pyramid PvP
 * event, and grabbing experience from offline players. Gang fight messages cover matching, the
 * battle result, win rankings and fight records. Pyramid messages announce the current step,
 * deliver rankings and let a player open score awards by idx. The grab messages list targets as
 * CanGrabInfo and then name one by roleId. Several query replies are empty, and the rows have a
 * message type of their own. These types only hold data, so rules such as who won or what may be
 * claimed must be enforced by the code that uses them.
 */
namespace Package;

[ProtoContract, ForSend(892), ForRecv(892)]
public class GangFightPersonalInfo : Record
{
    public const short OP = 892;

    [ProtoMember(1, IsRequired = true)] public int combatWin { get; set; }
    [ProtoMember(2, IsRequired = true)] public int totalWin { get; set; }
    [ProtoMember(3, IsRequired = true)] public int topCombatWin { get; set; }
    [ProtoMember(4)] public int historyCombatWin { get; set; }
    /// <summary>
    /// Times travel as text in this message, and nothing here parses or checks the format, so both
    /// ends must agree on it.
    /// </summary>
    [ProtoMember(5), DefaultValue("")] public string openTime { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string closeTime { get; set; } = "";
}

[ProtoContract, ForSend(1074), ForRecv(1074)]
public class GangFightMatchRoleSummary : Record
{
    public const short OP = 1074;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(5, IsRequired = true)] public int modelId { get; set; }
    /// <summary>
    /// Two pairs of health values share this message: currHp and maxHp go with the role described
    /// by roleId and name, while selfCurrHp and selfMaxHp are kept apart from them. Mixing the
    /// pairs compiles, since they are all int.
    /// </summary>
    [ProtoMember(6, IsRequired = true)] public int currHp { get; set; }
    [ProtoMember(7, IsRequired = true)] public int maxHp { get; set; }
    [ProtoMember(8, IsRequired = true)] public int combatWin { get; set; }
    [ProtoMember(9, IsRequired = true)] public int vipLv { get; set; }
    /// <summary>
    /// An enum passed through Listed on assignment, whereas BuddyInfo and PyramidPvpRankRole hold
    /// career as a plain int, so copying between them needs a cast.
    /// </summary>
    [ProtoMember(10, IsRequired = true)] public CareerType.CT career { get; set => field = Listed(value); }
    [ProtoMember(11, IsRequired = true)] public int selfCurrHp { get; set; }
    [ProtoMember(12, IsRequired = true)] public int selfMaxHp { get; set; }
    [ProtoMember(13)] public List<PetInfo> petInfo { get; } = [];

    [ProtoContract]
    public class PetInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int petId { get; set; }
        [ProtoMember(2)] public int petLv { get; set; }
        /// <summary>
        /// Left out at 0, so index 0 and an index that was never set look the same to the reader.
        /// </summary>
        [ProtoMember(3)] public int petIdx { get; set; }
    }
}

[ProtoContract, ForSend(710), ForRecv(710)]
public class GangFightMatchFail : Record
{
    public const short OP = 710;

    /// <summary>
    /// A bare number with no enum here to name its values. A reason of 0 is not written, so it
    /// cannot be told from a missing one.
    /// </summary>
    [ProtoMember(1)] public int reason { get; set; }
}

[ProtoContract, ForSend(903), ForRecv(903)]
public class GangFightBattleResult : Record
{
    public const short OP = 903;

    [ProtoMember(1, IsRequired = true)] public long toRoleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string toName { get; set; }
    [ProtoMember(3, IsRequired = true)] public int toLv { get; set; }
    /// <summary>
    /// Last and current counts are sent for both sides, so a reader can show the change without
    /// earlier state: last 3 and current 4 means one more. Nothing here checks that the counts
    /// agree with winnerId.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public int toLastCombatWinCount { get; set; }
    [ProtoMember(5, IsRequired = true)] public int toCurrCombatWinCount { get; set; }
    [ProtoMember(6, IsRequired = true)] public int fromLastCombatWinCount { get; set; }
    [ProtoMember(7, IsRequired = true)] public int fromCurrCombatWinCount { get; set; }
    /// <summary>
    /// The message has toRoleId but no matching id for the "from" side. Comparing winnerId with
    /// toRoleId tells whether the "to" side won.
    /// </summary>
    [ProtoMember(8, IsRequired = true)] public long winnerId { get; set; }
    [ProtoMember(9, IsRequired = true)] public int elapseSec { get; set; }
    [ProtoMember(10)] public List<ItemBriefInfo> reward { get; } = [];
    [ProtoMember(11)] public List<ItemBriefInfo> rewardExt { get; } = [];
    [ProtoMember(12)] public bool forceExist { get; set; }
}

[ProtoContract, ForSend(792), ForRecv(792)]
public class GangFightExitBattle : Record
{
    public const short OP = 792;
}

[ProtoContract, ForSend(1028), ForRecv(1028)]
public class ExitFromGangFightFieldReq : Record
{
    public const short OP = 1028;
}

[ProtoContract, ForSend(1030), ForRecv(1030)]
public class ExitFromGangFightFieldRes : Record
{
    public const short OP = 1030;
}

[ProtoContract, ForSend(1274), ForRecv(1274)]
public class QueryCombatWinRankingsInfoReq : Record
{
    public const short OP = 1274;
}

/// <summary>
/// Has no rows; the type that carries rankings is CombatWinRankingsInfo, op 906. Code waiting for
/// data must handle that op as well as this one.
/// </summary>
[ProtoContract, ForSend(1276), ForRecv(1276)]
public class QueryCombatWinRankingsInfoRes : Record
{
    public const short OP = 1276;
}

[ProtoContract, ForSend(906), ForRecv(906)]
public class CombatWinRankingsInfo : Record
{
    public const short OP = 906;

    [ProtoMember(1)] public List<CombatWinRankingsItem> items { get; } = [];
}

/// <summary>
/// Has no rank member, unlike PyramidPvpRankRole, so any placing has to come from the order of
/// items or be worked out from winCount.
/// </summary>
[ProtoContract]
public class CombatWinRankingsItem : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int modelId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(5, IsRequired = true)] public int winCount { get; set; }
    [ProtoMember(6, IsRequired = true)] public long fighting { get; set; }
}

[ProtoContract, ForSend(999), ForRecv(999)]
public class QueryFightRecordInfoReq : Record
{
    public const short OP = 999;
}

/// <summary>
/// Split like the rankings query: this reply is empty, and the rows belong to FightRecordList, op
/// 647.
/// </summary>
[ProtoContract, ForSend(1001), ForRecv(1001)]
public class QueryFightRecordInfoRes : Record
{
    public const short OP = 1001;
}

[ProtoContract, ForSend(647), ForRecv(647)]
public class FightRecordList : Record
{
    public const short OP = 647;

    [ProtoMember(1)] public List<FightRecord> records { get; } = [];
}

[ProtoContract, ForSend(269), ForRecv(269)]
public class PyramidPvpStepNty : Record
{
    public const short OP = 269;

    /// <summary>
    /// NotOpen is skipped on writing and restored by the initializer. It is 1, not 0, so without
    /// the initializer a skipped step would read as a value STEP does not name.
    /// </summary>
    [ProtoMember(1), DefaultValue(STEP.NotOpen)] public STEP step { get; set => field = Listed(value); } = STEP.NotOpen;

    /// <summary>
    /// Values rise with the event, and round n begins at 2n and ends at 2n + 1: the third round
    /// begins at 6 and ends at 7. Code that compares steps by size depends on this order.
    /// </summary>
    public enum STEP
    {
        NotOpen = 1,
        FirstBegin = 2,
        FirstEnd = 3,
        SecondBegin = 4,
        SecondEnd = 5,
        ThirdBegin = 6,
        ThirdEnd = 7,
        IsClose = 8,
    }
}

[ProtoContract, ForSend(273), ForRecv(273)]
public class GetPyramidPvpRankReq : Record
{
    public const short OP = 273;
}

[ProtoContract, ForSend(274), ForRecv(274)]
public class GetPyramidPvpRankRes : Record
{
    public const short OP = 274;

    [ProtoMember(1)] public List<PyramidPvpRankRole> rankList { get; } = [];
    /// <summary>
    /// A single row kept apart from rankList; it is null when the reply leaves it out, so check it
    /// before reading score or rank.
    /// </summary>
    [ProtoMember(2)] public PyramidPvpRankRole ownerRank { get; set; }
    [ProtoMember(3)] public List<PyramidPvpScoreAwardInfo> scoreAward { get; } = [];
}

/// <summary>
/// Shared by the rank reply and PyramidPvpRoomRankNty, so a change to a tag or type here affects
/// both.
/// </summary>
[ProtoContract]
public class PyramidPvpRankRole : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2)] public int career { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(4)] public int score { get; set; }
    [ProtoMember(5)] public int rank { get; set; }
    [ProtoMember(6)] public long roleId { get; set; }
    [ProtoMember(7)] public int game_id { get; set; }
}

[ProtoContract]
public class PyramidPvpScoreAwardInfo : Record
{
    [ProtoMember(1)] public int idx { get; set; }
    /// <summary>
    /// Inside this class the name Enum means the nested type and hides System.Enum; write
    /// System.Enum in full if its helpers are needed here. NotGet is the default and is skipped on
    /// writing.
    /// </summary>
    [ProtoMember(2), DefaultValue(Enum.NotGet)] public Enum Status { get; set => field = Listed(value); } = Enum.NotGet;

    public enum Enum
    {
        NotGet = 1,
        CanGet = 2,
        HasGet = 3,
    }
}

[ProtoContract, ForSend(280), ForRecv(280)]
public class OpenPyramidPvpScoreAwardReq : Record
{
    public const short OP = 280;

    /// <summary>
    /// The idx of a PyramidPvpScoreAwardInfo row has the same name and type. An idx of 0 is not
    /// written and reads back as 0, so a forgotten idx looks like a request for 0.
    /// </summary>
    [ProtoMember(1)] public int idx { get; set; }
}

[ProtoContract, ForSend(282), ForRecv(282)]
public class OpenPyramidPvpScoreAwardRes : Record
{
    public const short OP = 282;

    [ProtoMember(1)] public int idx { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> reward { get; } = [];
}

[ProtoContract, ForSend(286), ForRecv(286)]
public class PyramidPvpMyRankNty : Record
{
    public const short OP = 286;

    [ProtoMember(1)] public int score { get; set; }
    [ProtoMember(2)] public int rank { get; set; }
}

[ProtoContract, ForSend(270), ForRecv(270)]
public class PyramidPvpRoomRankNty : Record
{
    public const short OP = 270;

    [ProtoMember(1)] public List<PyramidPvpRankRole> rankList { get; } = [];
}

/// <summary>
/// Same byte layout as PyramidPvpMyRankNty, but tag 2 is count here and rank there. Reading one as
/// the other gives a believable number and no error, so choose the type by op: 271 here, 286 there.
/// </summary>
[ProtoContract, ForSend(271), ForRecv(271)]
public class PyramidPvpRoomOwnerRankNty : Record
{
    public const short OP = 271;

    [ProtoMember(1)] public int score { get; set; }
    [ProtoMember(2)] public int count { get; set; }
}

[ProtoContract, ForSend(275), ForRecv(275)]
public class EnterPyramidPvpBattleReq : Record
{
    public const short OP = 275;
}

[ProtoContract, ForSend(276), ForRecv(276)]
public class EnterPyramidPvpBattleRes : Record
{
    public const short OP = 276;
}

[ProtoContract, ForSend(277), ForRecv(277)]
public class LeavePyramidPvpBattleReq : Record
{
    public const short OP = 277;
}

[ProtoContract, ForSend(278), ForRecv(278)]
public class LeavePyramidPvpBattleRes : Record
{
    public const short OP = 278;
}

[ProtoContract, ForSend(18080), ForRecv(18080)]
public class OffLineCanGrabInfoReq : Record
{
    public const short OP = 18080;
}

[ProtoContract, ForSend(18081), ForRecv(18081)]
public class OffLineCanGrabInfoRes : Record
{
    public const short OP = 18081;

    [ProtoMember(1)] public List<CanGrabInfo> canGrabInfo { get; } = [];
    /// <summary>
    /// Sent next to maxCanGrabTimes as two independent numbers; nothing here keeps this one within
    /// the maximum.
    /// </summary>
    [ProtoMember(2)] public int canGrabTimes { get; set; }
    [ProtoMember(3)] public int maxCanGrabTimes { get; set; }
    [ProtoMember(4)] public int GrabWinExp { get; set; }
}

[ProtoContract, ForSend(18082), ForRecv(18082)]
public class OffLineGrabReq : Record
{
    public const short OP = 18082;

    /// <summary>
    /// Required, so it is written even when left at 0; set it from the chosen CanGrabInfo row
    /// before sending.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(18083), ForRecv(18083)]
public class OffLineGrabRes : Record
{
    public const short OP = 18083;

    [ProtoMember(1)] public long roleId { get; set; }
    [ProtoMember(2)] public int grabExp { get; set; }
}

[ProtoContract, ForSend(859), ForRecv(859)]
public class StartGangFightingReq : Record
{
    public const short OP = 859;
}

[ProtoContract, ForSend(861), ForRecv(861)]
public class StartGangFightingRes : Record
{
    public const short OP = 861;
}

/// <summary>
/// Has its own op pair, 856 and 858, just below the start pair 859 and 861, so take care not to
/// swap 858 and 859 when editing.
/// </summary>
[ProtoContract, ForSend(856), ForRecv(856)]
public class CancelGangFightingReq : Record
{
    public const short OP = 856;
}

[ProtoContract, ForSend(858), ForRecv(858)]
public class CancelGangFightingRes : Record
{
    public const short OP = 858;
}

[ProtoContract]
public class CanGrabInfo : Record
{
    [ProtoMember(1)] public long roleId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string roleName { get; set; } = "";
    [ProtoMember(3)] public int roleType { get; set; }
    [ProtoMember(4)] public int roleLv { get; set; }
    /// <summary>
    /// One hour is 3600. A value of 0 is left out of the bytes and reads back as 0.
    /// </summary>
    [ProtoMember(5)] public int offlineTime { get; set; } // seconds
    [ProtoMember(6)] public long offlineExp { get; set; }
    /// <summary>
    /// False is not written, so a row without this field reads as not flagged.
    /// </summary>
    [ProtoMember(7)] public bool grabFlag { get; set; }
    [ProtoMember(8)] public int fight { get; set; }
    [ProtoMember(9)] public long grabExp { get; set; }
}
