/*
 * Defines the wire messages for careers, passive skills, talents, body refining, elements and
 * advancement, as plain data classes that protobuf-net serializes by member number. A class with
 * ForSend and ForRecv is a packet of its own, and repeats one opcode in both attributes and in OP,
 * so all three change together. Classes without those attributes are parts held by packets, or,
 * like CareerType, just a home for an enum. Lists have no setter and start empty, so the
 * deserializer fills the existing instance. IsRequired makes a zero or false go onto the wire;
 * without it such a value is left out and the reader sees its own default.
 */
namespace Package;

/// <summary>
/// Has no members to serialize, so the body is zero bytes long and the opcode alone carries the
/// meaning.
/// </summary>
[ProtoContract, ForSend(7463), ForRecv(7463)]
public class InChallengeNty : Record
{
    public const short OP = 7463;
}

[ProtoContract, ForSend(880), ForRecv(880)]
public class LightAllKeyPointsNty : Record
{
    public const short OP = 880;

    /// <summary>
    /// An empty list writes nothing, so a receiver cannot tell "no points" from a missing field;
    /// both give an empty list.
    /// </summary>
    [ProtoMember(1)] public List<int> linePointIds { get; } = [];
}

[ProtoContract, ForSend(3435), ForRecv(3435)]
public class NtyReadyChangeCareer : Record
{
    public const short OP = 3435;
}

/// <summary>
/// Works as a packet under 363 and also as an element of PushCareerTask2Client.tasks. Changing a
/// member number here changes the layout of both.
/// </summary>
[ProtoContract, ForSend(363), ForRecv(363)]
public class OneCareer : Record
{
    public const short OP = 363;

    /// <summary>
    /// A plain int, not CareerType.CT, so a number outside that enum passes through here unchecked.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int dstCareer { get; set; }
    [ProtoMember(2)] public List<CareerTask> tasks { get; } = [];
}

[ProtoContract, ForSend(7465), ForRecv(7465)]
public class OutChallengeNty : Record
{
    public const short OP = 7465;
}

/// <summary>
/// Has no opcode because it only travels inside PassiveSkillPush.skill. The three members are
/// required, so level 0 and a false State are written out explicitly.
/// </summary>
[ProtoContract]
public class PassiveSkillInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3, IsRequired = true)] public bool State { get; set; }
}

[ProtoContract, ForSend(730), ForRecv(730)]
public class PassiveSkillPush : Record
{
    public const short OP = 730;

    [ProtoMember(1)] public List<PassiveSkillInfo> skill { get; } = [];
}

[ProtoContract, ForSend(734), ForRecv(734)]
public class PlanLightPointReq : Record
{
    public const short OP = 734;
}

[ProtoContract, ForSend(736), ForRecv(736)]
public class PlanLightPointRes : Record
{
    public const short OP = 736;

    /// <summary>
    /// ZigZag maps 0, -1, 1, -2 to 0, 1, 2, 3, so small negatives stay short. Both ends must agree
    /// on it: a 1 sent this way is stored as 2 and would read as 2 under the plain format.
    /// </summary>
    [ProtoMember(1, DataFormat = DataFormat.ZigZag)] public int plantLightPoint { get; set; }
    /// <summary>
    /// False is the implicit default and is not written; a receiver that finds no member 2 keeps
    /// false.
    /// </summary>
    [ProtoMember(2)] public bool isLastPoint { get; set; }
    [ProtoMember(3)] public int linePointId { get; set; }
}

[ProtoContract, ForSend(5224), ForRecv(5224)]
public class PushCareerTask2Client : Record
{
    public const short OP = 5224;

    /// <summary>
    /// Groups tasks by career: each element names one dstCareer and holds its own task list, giving
    /// two levels of nesting.
    /// </summary>
    [ProtoMember(1)] public List<OneCareer> tasks { get; } = [];
}

[ProtoContract, ForSend(2309), ForRecv(2309)]
public class PushFixedSkill : Record
{
    public const short OP = 2309;

    [ProtoMember(1)] public List<BattleSkillInfo> skills { get; } = [];
}

[ProtoContract, ForSend(5667), ForRecv(5667)]
public class PushHadCareer2Client : Record
{
    public const short OP = 5667;

    [ProtoMember(1)] public List<int> hadCareer { get; } = [];
}

/// <summary>
/// The two numbers use different encodings: id is a plain varint, count is ZigZag. Keep each format
/// with its member when adding or moving fields.
/// </summary>
[ProtoContract]
public class RefineBodyItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int count { get; set; }
}

[ProtoContract, ForSend(543), ForRecv(543)]
public class ReqRefineBody : Record
{
    public const short OP = 543;

    /// <summary>
    /// Several item stacks go in one request; each entry pairs an item id with its count.
    /// </summary>
    [ProtoMember(1)] public List<RefineBodyItemInfo> itemInfo { get; } = [];
}

/// <summary>
/// Members 1 to 3 match ResRefineBody in number, type and format, while isMaxStage exists only
/// here. A change to the shared three usually has to be made in both classes.
/// </summary>
[ProtoContract, ForSend(716), ForRecv(716)]
public class ResOpenRefineBody : Record
{
    public const short OP = 716;

    [ProtoMember(1, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int curExp { get; set; }
    [ProtoMember(2, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int stage { get; set; }
    [ProtoMember(3)] public List<BrightPoint> brightPoint { get; } = [];
    /// <summary>
    /// Left out when false, so a receiver without this member treats the stage as not the last.
    /// </summary>
    [ProtoMember(4)] public bool isMaxStage { get; set; }
}

/// <summary>
/// Carries the state after refining but no maximum flag; a receiver that needs isMaxStage gets it
/// from ResOpenRefineBody.
/// </summary>
[ProtoContract, ForSend(545), ForRecv(545)]
public class ResRefineBody : Record
{
    public const short OP = 545;

    [ProtoMember(1, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int curExp { get; set; }
    [ProtoMember(2, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int stage { get; set; }
    [ProtoMember(3)] public List<BrightPoint> brightPoint { get; } = [];
}

/// <summary>
/// Carries before and after values side by side so the receiver can work out each difference
/// itself. Old values have odd member numbers and new ones even. No member is required, so a stat
/// of 0 is omitted and reads back as 0.
/// </summary>
[ProtoContract, ForSend(8776), ForRecv(8776)]
public class RoleChangeCareerNty : Record
{
    public const short OP = 8776;

    /// <summary>
    /// Fighting and hp are long while the other stats are int; narrowing them would cut off values
    /// above 2,147,483,647.
    /// </summary>
    [ProtoMember(1)] public long oldFighting { get; set; }
    [ProtoMember(2)] public long newFighting { get; set; }
    [ProtoMember(3)] public int oldAttack { get; set; }
    [ProtoMember(4)] public int newAttack { get; set; }
    [ProtoMember(5)] public int oldDefence { get; set; }
    [ProtoMember(6)] public int newDefence { get; set; }
    [ProtoMember(7)] public long oldHp { get; set; }
    [ProtoMember(8)] public long newHp { get; set; }
    [ProtoMember(9)] public int oldParryRatio { get; set; }
    [ProtoMember(10)] public int newParryRatio { get; set; }
    [ProtoMember(11)] public int oldCritRatio { get; set; }
    [ProtoMember(12)] public int newCritRatio { get; set; }
}

/// <summary>
/// The reply to this request is 2797, one lower than 2798, so a reply opcode cannot be found by
/// adding one to the request.
/// </summary>
[ProtoContract, ForSend(2798), ForRecv(2798)]
public class RoleTalentActivateReq : Record
{
    public const short OP = 2798;

    [ProtoMember(1, IsRequired = true)] public int talentCfgId { get; set; }
}

[ProtoContract, ForSend(2797), ForRecv(2797)]
public class RoleTalentActivateRes : Record
{
    public const short OP = 2797;

    /// <summary>
    /// A null talent is not written, and the receiver then also holds null, so check it before
    /// reading cfgId or lv.
    /// </summary>
    [ProtoMember(1)] public RoleTalentInfo talent { get; set; }
}

/// <summary>
/// Shared by the activate, upgrade and reset replies and by the login-style push, so a new or
/// renumbered member affects all four.
/// </summary>
[ProtoContract]
public class RoleTalentInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
}

/// <summary>
/// Holds the whole talent picture: the list, the unspent points and the reset count.
/// RoleTalentPointNty carries the points alone, for when the list need not be sent again.
/// </summary>
[ProtoContract, ForSend(2799), ForRecv(2799)]
public class RoleTalentInfoPush : Record
{
    public const short OP = 2799;

    [ProtoMember(1)] public List<RoleTalentInfo> talents { get; } = [];
    [ProtoMember(2, IsRequired = true)] public int talentPoints { get; set; }
    [ProtoMember(3, IsRequired = true)] public int resetTalentCount { get; set; }
}

[ProtoContract, ForSend(2792), ForRecv(2792)]
public class RoleTalentPointNty : Record
{
    public const short OP = 2792;

    [ProtoMember(1, IsRequired = true)] public int talentPoints { get; set; }
}

[ProtoContract, ForSend(2794), ForRecv(2794)]
public class RoleTalentResetReq : Record
{
    public const short OP = 2794;

    [ProtoMember(1, IsRequired = true)] public int talentCfgId { get; set; }
}

[ProtoContract, ForSend(2793), ForRecv(2793)]
public class RoleTalentResetRes : Record
{
    public const short OP = 2793;

    [ProtoMember(1)] public List<RoleTalentInfo> talent { get; } = [];
    /// <summary>
    /// Not required here, unlike in RoleTalentInfoPush, yet both read the same: a count of 0 is
    /// omitted and the receiver's int is already 0.
    /// </summary>
    [ProtoMember(2)] public int resetTalentCount { get; set; }
}

[ProtoContract, ForSend(2796), ForRecv(2796)]
public class RoleTalentUpgradeReq : Record
{
    public const short OP = 2796;

    [ProtoMember(1, IsRequired = true)] public int talentCfgId { get; set; }
}

[ProtoContract, ForSend(2795), ForRecv(2795)]
public class RoleTalentUpgradeRes : Record
{
    public const short OP = 2795;

    [ProtoMember(1)] public RoleTalentInfo talent { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
}

/// <summary>
/// A separate type from the RunedStoneInfo used by RunedStoneChangedNty. Only groupId is optional;
/// when it is 0 it stays off the wire.
/// </summary>
[ProtoContract]
public class RunedStone : Record
{
    [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public int groupId { get; set; }
}

[ProtoContract, ForSend(53), ForRecv(53)]
public class RunedStoneChangedNty : Record
{
    public const short OP = 53;

    /// <summary>
    /// The setter passes the value through Listed before storing it. One changeType covers the
    /// whole stoneInfos list, so additions and removals need separate messages. Until it is set the
    /// value is 0, which names no ChangeType.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public ChangeType changeType { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<RunedStoneInfo> stoneInfos { get; } = [];

    public enum ChangeType
    {
        Add = 1,
        Update = 2,
        Remove = 3,
    }
}

[ProtoContract, ForSend(723), ForRecv(723)]
public class ElementChangedNty : Record
{
    public const short OP = 723;

    [ProtoMember(1)] public List<ElementInfo> elems { get; } = [];
}

/// <summary>
/// The same element shape serves the login push and the change notice. All members are optional, so
/// level 0 or a false upgradable is simply absent from the bytes.
/// </summary>
[ProtoContract]
public class ElementInfo : Record
{
    [ProtoMember(1)] public int elemId { get; set; }
    [ProtoMember(2)] public int elemLv { get; set; }
    [ProtoMember(3)] public int elemMaxLv { get; set; }
    [ProtoMember(4)] public bool upgradable { get; set; }
}

[ProtoContract, ForSend(706), ForRecv(706)]
public class ElementLoginPush : Record
{
    public const short OP = 706;

    [ProtoMember(1)] public List<ElementInfo> elems { get; } = [];
}

[ProtoContract, ForSend(514), ForRecv(514)]
public class ElementUpReq : Record
{
    public const short OP = 514;

    [ProtoMember(1)] public int elemId { get; set; }
}

/// <summary>
/// Declares no fields, so the new level is not in this reply; ElementChangedNty is the message that
/// carries changed ElementInfo entries.
/// </summary>
[ProtoContract, ForSend(516), ForRecv(516)]
public class ElementUpRes : Record
{
    public const short OP = 516;
}

/// <summary>
/// Holds no data of its own and exists to scope the CT enum, which ChangeCareerReq sends.
/// </summary>
[ProtoContract]
public class CareerType : Record
{
    /// <summary>
    /// These numbers are what goes on the wire, so append new careers and do not renumber. Counting
    /// starts at 1, leaving 0 to mean that nothing was set.
    /// </summary>
    public enum CT
    {
        Swordsman = 1,
        Gunman = 2,
        SwordSister = 3,
        MadWarrior = 4,
        ShieldWarrior = 5,
        Hammer = 6,
        Engineer = 7,
        Thug = 8,
        KnifeHoly = 9,
    }
}

[ProtoContract, ForSend(5441), ForRecv(5441)]
public class ChangeCareerReq : Record
{
    public const short OP = 5441;

    /// <summary>
    /// Assignments pass through Listed, including those made by the deserializer, which uses the
    /// property setter. The reply returns the career as a plain int in dstCareer.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public CareerType.CT career { get; set => field = Listed(value); }
}

[ProtoContract, ForSend(5442), ForRecv(5442)]
public class ChangeCareerRes : Record
{
    public const short OP = 5442;

    [ProtoMember(1)] public int dstCareer { get; set; }
}

/// <summary>
/// Is both a packet under 3218 and the element type of OneCareer.tasks. Inside the list only its
/// members are written, not the opcode.
/// </summary>
[ProtoContract, ForSend(3218), ForRecv(3218)]
public class CareerTask : Record
{
    public const short OP = 3218;

    [ProtoMember(1, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int count { get; set; }
    /// <summary>
    /// The DefaultValue and the initializer must stay equal. TaskReceived is skipped when writing,
    /// and the reader gets it back from its own initializer. The initializer fills the backing
    /// field directly, so Listed runs only on later assignments.
    /// </summary>
    [ProtoMember(3), DefaultValue(TaskStatus.TaskReceived)] public TaskStatus status { get; set => field = Listed(value); } = TaskStatus.TaskReceived;

    public enum TaskStatus
    {
        TaskReceived = 1,
        WaittingCommit = 2,
        Finish = 3,
    }
}

[ProtoContract]
public class CareerAdvancedInfo : Record
{
    [ProtoMember(1)] public int advancedCfgId { get; set; }
    [ProtoMember(2)] public int stageCfgId { get; set; }
    [ProtoMember(3)] public List<int> finishedTaskId { get; } = [];
    /// <summary>
    /// An int has room for seconds but not for milliseconds, so convert before assigning or
    /// comparing. The 0 case is omitted when written and reads back as 0.
    /// </summary>
    [ProtoMember(4)] public int curResearchEndTime { get; set; } // seconds since 1970; 0: none runs
}

[ProtoContract, ForSend(3821), ForRecv(3821)]
public class CareerAdvancedPush : Record
{
    public const short OP = 3821;

    /// <summary>
    /// The only member is number 2. The number, not the position, identifies a field, so
    /// renumbering it to 1 would make existing peers miss it.
    /// </summary>
    [ProtoMember(2)] public CareerAdvancedInfo careerAdvancedInfo { get; set; }
}

[ProtoContract, ForSend(2249), ForRecv(2249)]
public class BuySkillConfigReq : Record
{
    public const short OP = 2249;

    [ProtoMember(1, IsRequired = true)] public int skillConfigNum { get; set; }
}

[ProtoContract, ForSend(7623), ForRecv(7623)]
public class BuySkillConfigRes : Record
{
    public const short OP = 7623;
}

[ProtoContract, ForSend(27271), ForRecv(27271)]
public class ReqOpenRefineBody : Record
{
    public const short OP = 27271;
}

[ProtoContract, ForSend(7321), ForRecv(7321)]
public class AdvancedOccupationLoginPush : Record
{
    public const short OP = 7321;

    [ProtoMember(1, IsRequired = true)] public int advancedTimes { get; set; }
}

[ProtoContract, ForSend(3843), ForRecv(3843)]
public class AdvancedOccupationNty : Record
{
    public const short OP = 3843;

    [ProtoMember(1, IsRequired = true)] public int advancedTimes { get; set; }
}

[ProtoContract, ForSend(2310), ForRecv(2310)]
public class AdvancedOccupationReq : Record
{
    public const short OP = 2310;

    [ProtoMember(1, IsRequired = true)] public int advancedStep { get; set; }
}

[ProtoContract, ForSend(2992), ForRecv(2992)]
public class AdvancedOccupationRes : Record
{
    public const short OP = 2992;
}

[ProtoContract, ForSend(2618), ForRecv(2618)]
public class AdvanceFinishedNty : Record
{
    public const short OP = 2618;

    [ProtoMember(1, IsRequired = true)] public int curAdvancedCfgId { get; set; }
    /// <summary>
    /// Both -1 values must match: -1 is skipped when writing and restored by the reader's
    /// initializer. A next id of 0 differs from the default, so it is written and stays distinct
    /// from -1.
    /// </summary>
    [ProtoMember(2), DefaultValue(-1)] public int nextAdvancedCfgId { get; set; } = -1;
}

/// <summary>
/// Used by both refine-body replies. Both members are required, so index 0 is sent as an explicit
/// zero.
/// </summary>
[ProtoContract]
public class BrightPoint : Record
{
    [ProtoMember(1, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int pointId { get; set; }
    [ProtoMember(2, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int index { get; set; }
}
