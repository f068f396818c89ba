/*
 * Defines the protobuf-net messages for an exploration mode built around blocks, mines, energy and
 * pets. A login push carries the starting state, request and response pairs carry actions, and the
 * Nty classes report later changes to parts of that state. A class with an opcode states it in
 * ForSend, ForRecv and OP, and the three numbers have to be changed together. Classes without an
 * opcode, such as BlockInfo and MineInfo, are building blocks carried inside other messages. A
 * field is known on the wire by its ProtoMember number, so renaming a property does not affect
 * peers but renumbering it does.
 */
namespace Package;

[ProtoContract, ForSend(886), ForRecv(886)]
public class ElementCopyLoginPush : Record
{
    public const short OP = 886;

    [ProtoMember(1, IsRequired = true)] public string lastBlock { get; set; }
    /// <summary>
    /// IsRequired makes protobuf-net write this int even when it is 0. An optional int is left out
    /// at 0, and the reader then sees 0 because that is the value a new object starts with.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int exploreEnergy { get; set; }
    [ProtoMember(3, IsRequired = true)] public int purchaseNum { get; set; }
    [ProtoMember(4, IsRequired = true)] public int residueRecoverTime { get; set; }
    /// <summary>
    /// The list has no setter and starts empty, and deserializing adds into it. A push with no
    /// mines therefore gives an empty list, not null.
    /// </summary>
    [ProtoMember(5)] public List<string> mineBlockId { get; } = [];
    [ProtoMember(6)] public List<ExploreLog> exploreLogs { get; } = [];
    [ProtoMember(7)] public List<BlockInfo> activateBlocks { get; } = [];
    [ProtoMember(8)] public List<PropertyInfo> playerProperty { get; } = [];
    [ProtoMember(9)] public List<PropertyInfo> petProperty { get; } = [];
    [ProtoMember(10)] public List<MinePetInfo> minePetInfos { get; } = [];
}

[ProtoContract, ForSend(652), ForRecv(652)]
public class ExploreBlockReq : Record
{
    public const short OP = 652;

    [ProtoMember(1, IsRequired = true)] public string sourceBlockId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string targetBlockId { get; set; }
}

/// <summary>
/// The reply opcode cannot be worked out from the request opcode. Here it is 652 and 654, but
/// AcceptDebrisReq is 619 with a reply of 1650, and EvacuatePetReq is 1790 with a reply of 598.
/// </summary>
[ProtoContract, ForSend(654), ForRecv(654)]
public class ExploreBlockRes : Record
{
    public const short OP = 654;

    [ProtoMember(1)] public List<BlockInfo> newOpenBlocks { get; } = [];
}

[ProtoContract, ForSend(1807), ForRecv(1807)]
public class LastBlockChangedNty : Record
{
    public const short OP = 1807;

    [ProtoMember(1, IsRequired = true)] public string blockId { get; set; }
}

[ProtoContract, ForSend(1013), ForRecv(1013)]
public class ExploreEnergyChangedNty : Record
{
    public const short OP = 1013;

    /// <summary>
    /// Carries the same two values as the login push under other numbers: exploreEnergy is 1 here
    /// and 2 there, residueRecoverTime is 2 here and 4 there.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int exploreEnergy { get; set; }
    [ProtoMember(2, IsRequired = true)] public int residueRecoverTime { get; set; }
    /// <summary>
    /// The initializer and DefaultValue must stay equal. True is left off the wire and the reader's
    /// initializer restores it; false is written explicitly. Changing only one of them would make a
    /// missing field read as the wrong value.
    /// </summary>
    [ProtoMember(3), DefaultValue(true)] public bool IsNeedReplaceFlag { get; set; } = true;
}

[ProtoContract, ForSend(1027), ForRecv(1027)]
public class RecoveryToFullEnergyReq : Record
{
    public const short OP = 1027;
}

[ProtoContract, ForSend(1029), ForRecv(1029)]
public class RecoveryToFullEnergyRes : Record
{
    public const short OP = 1029;

    /// <summary>
    /// Optional, unlike purchaseNum in the login push, so a count of 0 is not written and reads
    /// back as 0.
    /// </summary>
    [ProtoMember(1)] public int purchaseNum { get; set; }
}

[ProtoContract, ForSend(1777), ForRecv(1777)]
public class ExploreLogChangedNty : Record
{
    public const short OP = 1777;

    [ProtoMember(1)] public List<ExploreLog> exploreLogs { get; } = [];
}

[ProtoContract, ForSend(819), ForRecv(819)]
public class PropertyChangedNty : Record
{
    public const short OP = 819;

    /// <summary>
    /// The @ only escapes the C# keyword; the property is named object. The setter stores what
    /// Listed returns. The field is required, so PLAYER, which is 0, is still written.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public ObjectType.ObjectKind @object { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<PropertyInfo> propertyInfo { get; } = [];
}

[ProtoContract, ForSend(1174), ForRecv(1174)]
public class ElementCopyBattleResultNty : Record
{
    public const short OP = 1174;

    [ProtoMember(1, IsRequired = true)] public bool result { get; set; }
    [ProtoMember(2)] public List<CopyReward> copyRewards { get; } = [];
}

[ProtoContract, ForSend(789), ForRecv(789)]
public class ExitElementCopyReq : Record
{
    public const short OP = 789;
}

[ProtoContract, ForSend(791), ForRecv(791)]
public class ExitElementCopyRes : Record
{
    public const short OP = 791;
}

[ProtoContract, ForSend(451), ForRecv(451)]
public class MineInfoReq : Record
{
    public const short OP = 451;
}

[ProtoContract, ForSend(453), ForRecv(453)]
public class MineInfoRes : Record
{
    public const short OP = 453;

    [ProtoMember(1)] public List<MineInfo> mineInfos { get; } = [];
}

[ProtoContract, ForSend(619), ForRecv(619)]
public class AcceptDebrisReq : Record
{
    public const short OP = 619;

    [ProtoMember(1, IsRequired = true)] public string mineBlockId { get; set; }
}

[ProtoContract, ForSend(1650), ForRecv(1650)]
public class AccepttDebrisRes : Record
{
    public const short OP = 1650;

    [ProtoMember(1, IsRequired = true)] public MineInfo mineInfo { get; set; }
}

[ProtoContract, ForSend(1790), ForRecv(1790)]
public class EvacuatePetReq : Record
{
    public const short OP = 1790;

    [ProtoMember(1, IsRequired = true)] public string mineBlockId { get; set; }
}

/// <summary>
/// The reply has no fields, so a caller that needs the block must keep the mineBlockId it sent.
/// </summary>
[ProtoContract, ForSend(598), ForRecv(598)]
public class EvacuatePetRes : Record
{
    public const short OP = 598;
}

[ProtoContract, ForSend(1799), ForRecv(1799)]
public class MineInfoChangedNty : Record
{
    public const short OP = 1799;

    /// <summary>
    /// Entries pair a block with a pet and nothing more. Debris, star and mine type are found in
    /// MineInfo, which MineInfoRes delivers.
    /// </summary>
    [ProtoMember(1)] public List<MinePetInfo> minePetinfos { get; } = [];
}

[ProtoContract, ForSend(1811), ForRecv(1811)]
public class MineInfoResidueTimeChangeNty : Record
{
    public const short OP = 1811;

    [ProtoMember(1)] public List<MineInfoResidueTime> mineInfoResidueTimes { get; } = [];
}

[ProtoContract]
public class MineInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public string blockId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int lastModifyTime { get; set; }
    [ProtoMember(3, IsRequired = true)] public long petId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int mineType { get; set; }
    [ProtoMember(5, IsRequired = true)] public int petStar { get; set; }
    [ProtoMember(6)] public List<DebrisInfo> debrisInfos { get; } = [];
}

[ProtoContract]
public class MineInfoResidueTime : Record
{
    [ProtoMember(1, IsRequired = true)] public string blockId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int residueTime { get; set; }
    /// <summary>
    /// Uses number 6, as debrisInfos does in MineInfo, and leaves 3 to 5 empty. Keep the gap, since
    /// closing it would change the wire format.
    /// </summary>
    [ProtoMember(6)] public List<DebrisInfo> debrisInfos { get; } = [];
}

[ProtoContract]
public class MinePetInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public string blockId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long petId { get; set; }
}

[ProtoContract]
public class DebrisInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int debrisId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int debrisNum { get; set; }
}

[ProtoContract]
public class PropertyInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int propertyId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int propertyValue { get; set; }
}

[ProtoContract]
public class ExploreLog : Record
{
    [ProtoMember(1, IsRequired = true)] public int logType { get; set; }
    [ProtoMember(2, IsRequired = true)] public string content { get; set; }
}

[ProtoContract]
public class CopyReward : Record
{
    [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(2)] public int itemNum { get; set; }
}

/// <summary>
/// Has no fields of its own and only gives the enum a scope, which is why BlockInfo refers to
/// RandomIncidentType.IncidentType.
/// </summary>
[ProtoContract]
public class RandomIncidentType : Record
{
    public enum IncidentType
    {
        /// <summary>
        /// Zero is TOOL, not EMPTY, so a BlockInfo whose incidentType was not set reads as TOOL. A
        /// block without an incident needs EMPTY, 6, set explicitly.
        /// </summary>
        TOOL = 0,
        MONSTER = 1,
        MINE = 2,
        ROADBLOCK = 3,
        PETPROPERTY = 4,
        PLAYERPROPERTY = 5,
        EMPTY = 6,
        RECOVRYENERGY = 7,
    }
}

[ProtoContract]
public class DBElementInfo : Record
{
    [ProtoMember(1)] public int elemId { get; set; }
    [ProtoMember(2)] public int elemLv { get; set; }
}

[ProtoContract, ForSend(1751), ForRecv(1751)]
public class SelectPetToMiningReq : Record
{
    public const short OP = 1751;

    [ProtoMember(1, IsRequired = true)] public string mineBlockId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long petId { get; set; }
}

[ProtoContract, ForSend(1752), ForRecv(1752)]
public class SelectPetToMiningRes : Record
{
    public const short OP = 1752;
}

[ProtoContract]
public class BlockInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public string blockId { get; set; }
    [ProtoMember(2)] public bool isChallenge { get; set; }
    /// <summary>
    /// Optional, so TOOL (0) is left off the wire while MONSTER is written as 1. A reader cannot
    /// tell a block sent with TOOL from one whose type was left unset.
    /// </summary>
    [ProtoMember(3)] public RandomIncidentType.IncidentType incidentType { get; set => field = Listed(value); }
    [ProtoMember(4)] public int incidentTypeId { get; set; }
}

[ProtoContract, ForSend(913), ForRecv(913)]
public class BlockStatusChangedNty : Record
{
    public const short OP = 913;

    [ProtoMember(1)] public List<BlockInfo> blockInfo { get; } = [];
}
