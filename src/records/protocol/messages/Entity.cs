/*
 * Defines the protobuf-net messages that describe roles and other map objects: entering and
 * leaving a map, movement, rotation, appearance, attributes, levels and names. MapObjInfo is the
 * central record; the enter notice, the info notice and AllAttrPush carry it whole, while the
 * smaller notices refer to an object by its long id and send just what changed. Readers therefore
 * need the full record before a move, rotate or decoration notice has something to apply to.
 * Classes with an opcode repeat it in ForSend, ForRecv and OP, which must agree. Several classes
 * hold no fields and only give an enum a scope.
 */
namespace Package;

[ProtoContract, ForSend(266), ForRecv(266)]
public class WorldLvInfoNty : Record
{
    public const short OP = 266;

    /// <summary>
    /// Optional, so level 0 is left off the wire and an empty payload reads back as 0.
    /// </summary>
    [ProtoMember(1)] public int worldLv { get; set; }
}

[ProtoContract, ForSend(766), ForRecv(766)]
public class FightingChangedNty : Record
{
    public const short OP = 766;

    /// <summary>
    /// Both values are required and written even at 0, so a reader can take the change as
    /// newFighting minus oldFighting; 1200 to 1350 is a gain of 150. They are int here, while
    /// SimpleBaseInfo.Fighting is long.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int oldFighting { get; set; }
    [ProtoMember(2, IsRequired = true)] public int newFighting { get; set; }
    /// <summary>
    /// The setter stores what Listed returns. A new object starts at 0, which is Panel, without
    /// passing through the setter.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public FightingType fightingType { get; set => field = Listed(value); }
    [ProtoMember(4)] public bool asTips { get; set; }

    public enum FightingType
    {
        Panel = 0,
        RoleAttr = 1,
        RoleSkill = 2,
        RoleTalent = 3,
        PetInBattle = 4,
    }
}

/// <summary>
/// Element of MapObjectMoveNtyEx. It has the same fields and numbers as MapObjectMoveNty, but it
/// has no opcode and so is not a message in its own right.
/// </summary>
[ProtoContract]
public class MapMoveInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long objId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos toPos { get; set; }
}

[ProtoContract, ForSend(1089), ForRecv(1089)]
public class MapObjDecorationChangedNty : Record
{
    public const short OP = 1089;

    [ProtoMember(1, IsRequired = true)] public long objId { get; set; }
    /// <summary>
    /// Carries a MapObjDecorations object, not a list of differences. Fields the sender leaves at
    /// their defaults arrive as defaults, which a reader cannot tell from values that were not
    /// meant to change.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public MapObjDecorations decorations { get; set; }
}

[ProtoContract]
public class MapObjDecorations : Record
{
    [ProtoMember(1)] public List<int> equipIds { get; } = [];
    /// <summary>
    /// This is a long and petId below is an int, so the two are separate identifiers and should not
    /// be swapped.
    /// </summary>
    [ProtoMember(2)] public long petUUId { get; set; }
    [ProtoMember(3)] public int petId { get; set; }
    [ProtoMember(4)] public int petStar { get; set; }
    [ProtoMember(5)] public int wingId { get; set; }
    /// <summary>
    /// Wings are hidden unless the sender says otherwise. True matches DefaultValue and is left
    /// out, so wingId = 5 with nothing else set still arrives as hidden; showing it takes an
    /// explicit false. Keep the initializer and the attribute equal.
    /// </summary>
    [ProtoMember(6), DefaultValue(true)] public bool wingHidden { get; set; } = true;
    [ProtoMember(7)] public int career { get; set; }
    [ProtoMember(8)] public int wingLv { get; set; }
    [ProtoMember(9)] public List<string> fashions { get; } = [];
    [ProtoMember(10)] public int modelId { get; set; }
    [ProtoMember(11)] public int gogokNum { get; set; }
    [ProtoMember(12)] public List<int> mapParams { get; } = [];
    [ProtoMember(13)] public int holeNum { get; set; }
}

[ProtoContract, ForSend(702), ForRecv(702)]
public class MapObjEnterMapNty : Record
{
    public const short OP = 702;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
    [ProtoMember(2)] public List<MapObjInfo> mapObjs { get; } = [];
}

[ProtoContract]
public class MapObjInfo : Record
{
    /// <summary>
    /// Required, so Role, which is 0, is still written. The setter stores what Listed returns.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public MapObjectType.ENUM objType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public long id { get; set; }
    [ProtoMember(3)] public long ownerId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(5)] public int modelId { get; set; }
    /// <summary>
    /// Marked MayBeMissing as well as IsRequired, as are pos and vector below. None of the three
    /// has an initializer, so each is null until it is set or read from the wire.
    /// </summary>
    [ProtoMember(6, IsRequired = true), MayBeMissing] public string name { get; set; }
    [ProtoMember(7)] public int rankValue { get; set; }
    [ProtoMember(8)] public int game_id { get; set; }
    /// <summary>
    /// Numbers jump from 8 to 12 here, and again before 20, 28 and 31. The numbers are the wire
    /// format, so do not close the gaps to tidy them.
    /// </summary>
    [ProtoMember(12)] public int titleId { get; set; }
    [ProtoMember(13)] public GuildInfo guildInfo { get; set; }
    [ProtoMember(20)] public int mapLayer { get; set; }
    [ProtoMember(21, IsRequired = true), MayBeMissing] public Pos pos { get; set; }
    [ProtoMember(22, IsRequired = true), MayBeMissing] public Vector2 vector { get; set; }
    [ProtoMember(28)] public MapObjDecorations decorations { get; set; }
    /// <summary>
    /// cityInfo, otherInfo and battleInfo are optional sub-messages that are null when not sent.
    /// Nothing in this class ties them to objType or keeps more than one from being set, so check
    /// for null before reading one.
    /// </summary>
    [ProtoMember(31)] public CityBaseInfo cityInfo { get; set; }
    [ProtoMember(32)] public SimpleBaseInfo otherInfo { get; set; }
    [ProtoMember(33)] public BattleBaseInfo battleInfo { get; set; }
    [ProtoMember(34)] public int holeNum { get; set; }
}

[ProtoContract, ForSend(533), ForRecv(533)]
public class MapObjInfoNty : Record
{
    public const short OP = 533;

    /// <summary>
    /// Same list as in MapObjEnterMapNty but without a mapId, so the reader has to know the map
    /// from elsewhere.
    /// </summary>
    [ProtoMember(1)] public List<MapObjInfo> mapObjs { get; } = [];
}

[ProtoContract, ForSend(685), ForRecv(685)]
public class MapObjLeaveMapNty : Record
{
    public const short OP = 685;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
    /// <summary>
    /// Leaving needs only ids, matched against MapObjInfo.id from the enter notice.
    /// </summary>
    [ProtoMember(2)] public List<long> objIds { get; } = [];
}

[ProtoContract, ForSend(683), ForRecv(683)]
public class MapObjectMoveNty : Record
{
    public const short OP = 683;

    [ProtoMember(1, IsRequired = true)] public long objId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos toPos { get; set; }
}

/// <summary>
/// Same fields and numbers as MapObjectMoveNty, but a separate type with opcode 686 instead of 683.
/// Code registered for one opcode does not cover the other, so a change to move handling has to
/// consider both, as well as the batched 759.
/// </summary>
[ProtoContract, ForSend(686), ForRecv(686)]
public class MapObjectMoveNty2 : Record
{
    public const short OP = 686;

    [ProtoMember(1, IsRequired = true)] public long objId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos toPos { get; set; }
}

[ProtoContract, ForSend(759), ForRecv(759)]
public class MapObjectMoveNtyEx : Record
{
    public const short OP = 759;

    [ProtoMember(1)] public List<MapMoveInfo> infos { get; } = [];
}

[ProtoContract, ForSend(781), ForRecv(781)]
public class MapObjectRotateNty : Record
{
    public const short OP = 781;

    [ProtoMember(1, IsRequired = true)] public long objId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Vector2 vector { get; set; }
}

/// <summary>
/// Batched form of MapObjectRotateNty: one message holds a list of id and vector pairs. An empty
/// list is possible and means there is nothing to turn.
/// </summary>
[ProtoContract, ForSend(857), ForRecv(857)]
public class MapObjectRotateNtyEx : Record
{
    public const short OP = 857;

    [ProtoMember(1)] public List<MapRotateInfo> infos { get; } = [];
}

[ProtoContract]
public class MapRotateInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long objId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Vector2 vector { get; set; }
}

[ProtoContract, ForSend(820), ForRecv(820)]
public class RoleAfterLevelUpNty : Record
{
    public const short OP = 820;

    /// <summary>
    /// Fields come in old and new pairs, with the old value on the odd number and the new one on
    /// the even number after it. They are optional, so a 0 is left off the wire and reads back as
    /// 0; oldHp missing and newHp 500 is a rise of 500.
    /// </summary>
    [ProtoMember(1)] public int oldLv { get; set; }
    [ProtoMember(2)] public int newLv { get; set; }
    [ProtoMember(3)] public int oldFighting { get; set; }
    [ProtoMember(4)] public int newFighting { get; set; }
    [ProtoMember(5)] public int oldEnergy { get; set; }
    [ProtoMember(6)] public int newEnergy { get; set; }
    [ProtoMember(7)] public int oldAttack { get; set; }
    [ProtoMember(8)] public int newAttack { get; set; }
    [ProtoMember(9)] public int oldDefence { get; set; }
    [ProtoMember(10)] public int newDefence { get; set; }
    [ProtoMember(11)] public int oldHp { get; set; }
    [ProtoMember(12)] public int newHp { get; set; }
}

[ProtoContract, ForSend(768), ForRecv(768)]
public class RoleAttrChangedNty : Record
{
    public const short OP = 768;

    /// <summary>
    /// Optional here, unlike objType in MapObjInfo, so Role (0) is not written and a missing type
    /// reads as Role.
    /// </summary>
    [ProtoMember(1)] public MapObjectType.ENUM type { get; set => field = Listed(value); }
    [ProtoMember(2)] public long id { get; set; }
    [ProtoMember(3)] public List<AttrPair> attrs { get; } = [];

    /// <summary>
    /// DisplayAttrChangedNty nests its own AttrPair with the same two fields. They are distinct C#
    /// types, so an entry must be copied field by field to move between the two messages.
    /// </summary>
    [ProtoContract]
    public class AttrPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int attrType { get; set; }
        [ProtoMember(2, IsRequired = true)] public long attrValue { get; set; }
    }
}

[ProtoContract]
public class RoleGenderType : Record
{
    public enum GENDER_TYPE
    {
        MALE = 0,
        FEMALE = 1,
    }
}

[ProtoContract]
public class RoleInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string roleName { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public long exp { get; set; }
    [ProtoMember(5, IsRequired = true)] public long expLmt { get; set; }
    [ProtoMember(6, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(7, IsRequired = true)] public int modelId { get; set; }
    [ProtoMember(8)] public CityBaseInfo cityInfo { get; set; }
    /// <summary>
    /// Required, so MALE, which is 0, is written and not just implied.
    /// </summary>
    [ProtoMember(12, IsRequired = true)] public RoleGenderType.GENDER_TYPE gender { get; set => field = Listed(value); }
    [ProtoMember(13)] public int rankValue { get; set; }
    [ProtoMember(14)] public int game_id { get; set; }
    /// <summary>
    /// Field numbers from 16 up need a two-byte key on the wire, against one byte for 1 to 15.
    /// Number 66 with a length-delimited value gives the key 66 * 8 + 2 = 530, which is past the
    /// one-byte limit of 127.
    /// </summary>
    [ProtoMember(66)] public List<BattleSkillInfo> skills { get; } = [];
    /// <summary>
    /// Differs from loginTime on the next number by one letter. Both are int, so the compiler will
    /// not catch a mix-up.
    /// </summary>
    [ProtoMember(100)] public int loginTimes { get; set; }
    [ProtoMember(101)] public int loginTime { get; set; }
    [ProtoMember(102)] public int lastLoginTime { get; set; }
    [ProtoMember(103)] public int lastLogoutTime { get; set; }
    [ProtoMember(120)] public int mapId { get; set; }
    [ProtoMember(121)] public Pos pos { get; set; }
    [ProtoMember(122)] public Vector2 vector { get; set; }
    [ProtoMember(123)] public bool isFirstLogin { get; set; }
}

[ProtoContract, ForSend(807), ForRecv(807)]
public class RoleLayerChangedNty : Record
{
    public const short OP = 807;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int layer { get; set; }
}

[ProtoContract, ForSend(672), ForRecv(672)]
public class RoleLevelUpBcast : Record
{
    public const short OP = 672;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int oldLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int newLv { get; set; }
}

[ProtoContract, ForSend(9001), ForRecv(9001)]
public class RoleResumeListReq : Record
{
    public const short OP = 9001;
}

[ProtoContract, ForSend(9002), ForRecv(9002)]
public class RoleResumeListRes : Record
{
    public const short OP = 9002;

    [ProtoMember(1)] public List<MemberResume> buddyRoleList { get; } = [];
    [ProtoMember(2)] public List<MemberResume> guildRoleList { get; } = [];
}

[ProtoContract]
public class CityBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public PublicBaseInfo baseInfo { get; set; }
    /// <summary>
    /// The members numbered 1 to 9 are required, so their numbers go out even at 0. Those from 10
    /// on are optional and are left out at 0.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Energy { get; set; }
    [ProtoMember(3, IsRequired = true)] public int EnergyLmt { get; set; }
    /// <summary>
    /// Exp, ExpLmt and Gold are long while the other amounts are int, so copying one of them into
    /// an int can overflow.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public long Exp { get; set; }
    [ProtoMember(5, IsRequired = true)] public long ExpLmt { get; set; }
    [ProtoMember(6, IsRequired = true)] public int Diamond { get; set; }
    [ProtoMember(7, IsRequired = true)] public long Gold { get; set; }
    [ProtoMember(8, IsRequired = true)] public int RechargeDiamond { get; set; }
    [ProtoMember(9, IsRequired = true)] public int Honor { get; set; }
    [ProtoMember(10)] public int CompetitiveCurrency { get; set; }
    [ProtoMember(11)] public int SkillPoint { get; set; }
    [ProtoMember(12)] public int Reputation { get; set; }
    [ProtoMember(13)] public int CrossCompetitiveCurrency { get; set; }
    [ProtoMember(14)] public int FriendshipValue { get; set; }
}

[ProtoContract, ForSend(576), ForRecv(576)]
public class CommonInfoNty : Record
{
    public const short OP = 576;

    /// <summary>
    /// Two lists exist because the value type differs: kvs1 holds int values and kvs2 holds
    /// strings. Both use KVType.ENUM as key, so a reader has to look in the list that fits the
    /// value it wants.
    /// </summary>
    [ProtoMember(1)] public List<CommonKV1> kvs1 { get; } = [];
    [ProtoMember(2)] public List<CommonKV2> kvs2 { get; } = [];
}

[ProtoContract]
public class CommonKV1 : Record
{
    /// <summary>
    /// Required, so the key TransformId, which is 0, is still written.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public KVType.ENUM ck { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int cv { get; set; }
}

[ProtoContract]
public class CommonKV2 : Record
{
    [ProtoMember(1, IsRequired = true)] public KVType.ENUM ck { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public string cv { get; set; }
}

[ProtoContract, ForSend(915), ForRecv(915)]
public class DisplayAttrChangedNty : Record
{
    public const short OP = 915;

    [ProtoMember(1)] public MapObjectType.ENUM type { get; set => field = Listed(value); }
    [ProtoMember(2)] public long id { get; set; }
    [ProtoMember(3)] public List<AttrPair> attrs { get; } = [];

    [ProtoContract]
    public class AttrPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int attrType { get; set; }
        [ProtoMember(2, IsRequired = true)] public long attrValue { get; set; }
    }
}

[ProtoContract]
public class MapObjectType : Record
{
    public enum ENUM
    {
        Role = 0,
        Monster = 1,
        Pet = 2,
        Soldier = 3,
        Map = 4,
        OtherType = 5,
    }
}

[ProtoContract]
public class KVType : Record
{
    public enum ENUM
    {
        TransformId = 0,
    }
}

[ProtoContract]
public class ObjectType : Record
{
    /// <summary>
    /// Numbered differently from the other kind enums: PET is 1 here, while Pet is 2 in
    /// MapObjectType and EntityType. Convert by name, not by cast.
    /// </summary>
    public enum ObjectKind
    {
        PLAYER = 0,
        PET = 1,
    }
}

[ProtoContract, ForSend(236), ForRecv(236)]
public class OnNameChangeNty : Record
{
    public const short OP = 236;

    [ProtoMember(1), DefaultValue("")] public string newName { get; set; } = "";
    [ProtoMember(2)] public long roleId { get; set; }
}

[ProtoContract]
public class Direction : Record
{
    /// <summary>
    /// Values run counter-clockwise from east in steps of 45 degrees, so the angle is value * 45:
    /// WEST_SOUTH is 5 * 45 = 225. The opposite direction is (value + 4) % 8, which takes
    /// WEST_NORTH (3) to EAST_SOUTH (7).
    /// </summary>
    public enum ENUM
    {
        EAST = 0,
        EAST_NORTH = 1,
        NORTH = 2,
        WEST_NORTH = 3,
        WEST = 4,
        WEST_SOUTH = 5,
        SOUTH = 6,
        EAST_SOUTH = 7,
    }
}

[ProtoContract]
public class EntityType : Record
{
    /// <summary>
    /// Starts at 1, so an unset value of 0 has no name. Do not cast to MapObjectType.ENUM: Role is
    /// 1 here, but 1 means Monster there.
    /// </summary>
    public enum ET
    {
        Role = 1,
        Pet = 2,
    }
}

[ProtoContract]
public class SimpleBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int MoveSpeed { get; set; }
    [ProtoMember(2, IsRequired = true)] public int AtkSpeed { get; set; }
    [ProtoMember(3, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public long Fighting { get; set; }
    [ProtoMember(5, IsRequired = true)] public int VipLv { get; set; }
}

[ProtoContract, ForSend(3434), ForRecv(3434)]
public class AllAttrPush : Record
{
    public const short OP = 3434;

    /// <summary>
    /// Optional sub-message, null when the sender leaves it out.
    /// </summary>
    [ProtoMember(1)] public MapObjInfo info { get; set; }
}

[ProtoContract]
public class AreaType : Record
{
    /// <summary>
    /// Starts at 1, so the default value 0 matches none of the names and has to be handled as
    /// unset.
    /// </summary>
    public enum AT
    {
        Safe = 1,
        Chaos = 2,
        Vip = 3,
    }
}
