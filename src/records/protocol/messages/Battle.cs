namespace Package;

[ProtoContract]
public class BattleBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public MapObjectType.ENUM wrapType { get; set => field = Listed(value); }
    [ProtoMember(5, IsRequired = true)] public int camp { get; set; }
    [ProtoMember(6)] public bool clientDrive { get; set; }
    [ProtoMember(10, IsRequired = true)] public PublicBaseInfo publicBaseInfo { get; set; }
    [ProtoMember(11, IsRequired = true)] public BattleBaseAttr battleBaseAttr { get; set; }
    [ProtoMember(102)] public int ownedListIdx { get; set; }
    [ProtoMember(103)] public List<long> ownedIds { get; } = [];
    [ProtoMember(120)] public List<BattleSkillInfo> skills { get; } = [];
    [ProtoMember(121)] public List<BattleSkillExtend> skillExs { get; } = [];
    [ProtoMember(130)] public long finalOwnerId { get; set; }
    [ProtoMember(200)] public bool isLoading { get; set; }
    [ProtoMember(201)] public bool isFit { get; set; }
    [ProtoMember(202)] public bool isInFit { get; set; }
    [ProtoMember(203), DefaultValue(true)] public bool isFighting { get; set; } = true;
    [ProtoMember(204)] public bool isFixed { get; set; }
    [ProtoMember(205)] public bool isStatic { get; set; }
    [ProtoMember(206)] public bool isTaunt { get; set; }
    [ProtoMember(207)] public bool isSuperArmor { get; set; }
    [ProtoMember(208)] public bool isIgnoreDmgFormula { get; set; }
    [ProtoMember(209)] public bool isCloseRenderer { get; set; }
    [ProtoMember(210)] public bool isStun { get; set; }
    [ProtoMember(211)] public bool isMoveCast { get; set; }
    [ProtoMember(212)] public bool isAssaulting { get; set; }
    [ProtoMember(213)] public bool isKnocking { get; set; }
    [ProtoMember(214)] public bool isSuspended { get; set; }
    [ProtoMember(215)] public bool isSkillManaging { get; set; }
    [ProtoMember(216)] public bool isSkillPressing { get; set; }
    [ProtoMember(217)] public bool isBorning { get; set; }
    [ProtoMember(250)] public bool isBoss { get; set; }
    [ProtoMember(300)] public int pressingSkillId { get; set; }
    [ProtoMember(301)] public int reliveTimes { get; set; }
}

[ProtoContract]
public class BattleBaseAttr : Record
{
    [ProtoMember(25, IsRequired = true)] public int BuffMoveSpeedMulPosAmend { get; set; }
    [ProtoMember(26, IsRequired = true)] public int BuffActSpeedMulPosAmend { get; set; }
    [ProtoMember(27, IsRequired = true)] public int SkillTreatScaleBOAtk { get; set; }
    [ProtoMember(28, IsRequired = true)] public int SkillTreatScaleBOHpLmt { get; set; }
    [ProtoMember(29, IsRequired = true)] public int SkillNmlDmgScale { get; set; }
    [ProtoMember(30, IsRequired = true)] public int SkillNmlDmgAddAmend { get; set; }
    [ProtoMember(31, IsRequired = true)] public int SkillHolyDmgScaleBOMaxHp { get; set; }
    [ProtoMember(32, IsRequired = true)] public int SkillHolyDmgScaleBOCurHp { get; set; }
    [ProtoMember(33, IsRequired = true)] public int Affinity { get; set; }
    [ProtoMember(34, IsRequired = true)] public int OnlineTime { get; set; }
    [ProtoMember(35, IsRequired = true)] public int ActPointLmt { get; set; }
    [ProtoMember(36, IsRequired = true)] public int ActPoint { get; set; }
    [ProtoMember(37, IsRequired = true)] public long Hp { get; set; }
    [ProtoMember(38)] public int Vp { get; set; }
    [ProtoMember(40)] public int SkillIgnoreDefenceHurt { get; set; }
}

[ProtoContract, ForSend(573), ForRecv(573)]
public class BattleLoadInfo : Record
{
    public const short OP = 573;

    [ProtoMember(1, IsRequired = true)] public int unloadRoleCount { get; set; }
    [ProtoMember(2, IsRequired = true)] public int loadTimeout { get; set; }
}

[ProtoContract, ForSend(817), ForRecv(817)]
public class BattleFieldResetNty : Record
{
    public const short OP = 817;

    [ProtoMember(1)] public List<MapObjInfo> objs { get; } = [];
}

[ProtoContract, ForSend(905), ForRecv(905)]
public class BattleDropItemInfoNty : Record
{
    public const short OP = 905;

    [ProtoMember(1)] public List<DropItemInfo> dropItemInfo { get; } = [];
    [ProtoMember(2)] public long roleId { get; set; }

    [ProtoContract]
    public class DropItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public DropItem dropItems { get; set; }
        [ProtoMember(2), DefaultValue(1)] public int operatorType { get; set; } = 1;
    }
}

[ProtoContract, ForSend(222), ForRecv(222)]
public class BattleCollectItemAddNty : Record
{
    public const short OP = 222;

    [ProtoMember(1)] public List<CollectionInfo> infoList { get; } = [];

    [ProtoContract]
    public class CollectionInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public DropItem dropItems { get; set; }
        [ProtoMember(2, IsRequired = true)] public int idx { get; set; }
        [ProtoMember(3, IsRequired = true)] public Pos pos { get; set; }
    }
}

[ProtoContract, ForSend(1141), ForRecv(1141)]
public class BattleCollectItemRemoveNty : Record
{
    public const short OP = 1141;

    [ProtoMember(1)] public List<int> removeIdxList { get; } = [];
}

[ProtoContract]
public class BattleDmgTreatRcd : Record
{
    [ProtoMember(1, IsRequired = true)] public ENUM type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public bool isActive { get; set; }
    [ProtoMember(3, IsRequired = true)] public long ownerId { get; set; }
    [ProtoMember(4, IsRequired = true)] public long targetId { get; set; }
    [ProtoMember(5, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(6)] public int fitPetTypeId { get; set; }
    [ProtoMember(7)] public long val { get; set; }

    public enum ENUM
    {
        Dmg = 0,
        Treat = 1,
    }
}

[ProtoContract]
public class BattleDmgTreatRcds : Record
{
    [ProtoMember(1)] public List<BattleDmgTreatRcd> actives { get; } = [];
    [ProtoMember(2)] public List<BattleDmgTreatRcd> inActives { get; } = [];
}

[ProtoContract, ForSend(7334), ForRecv(7334)]
public class BattleOperationReq : Record
{
    public const short OP = 7334;

    [ProtoMember(1, IsRequired = true)] public int operationId { get; set; }
    [ProtoMember(2), DefaultValue(101)] public int dungeonType { get; set; } = 101;
}

[ProtoContract, ForSend(3335), ForRecv(3335)]
public class BattleOperationRes : Record
{
    public const short OP = 3335;

    [ProtoMember(1, IsRequired = true)] public int operationId { get; set; }
}

[ProtoContract, ForSend(990), ForRecv(990)]
public class BattlePickCollectionReq : Record
{
    public const short OP = 990;

    [ProtoMember(1, IsRequired = true)] public int pickIdx { get; set; }
}

[ProtoContract, ForSend(217), ForRecv(217)]
public class BattlePickCollectionRes : Record
{
    public const short OP = 217;
}

[ProtoContract, ForSend(190), ForRecv(190)]
public class BattleReliveReq : Record
{
    public const short OP = 190;
}

[ProtoContract, ForSend(161), ForRecv(161)]
public class BattleReliveRes : Record
{
    public const short OP = 161;
}

[ProtoContract, ForSend(1131), ForRecv(1131)]
public class BattleReconnCacheConfirmReq : Record
{
    public const short OP = 1131;
}

[ProtoContract, ForSend(947), ForRecv(947)]
public class BattleReconnCacheEndNty : Record
{
    public const short OP = 947;

    [ProtoMember(1, IsRequired = true)] public bool isRoleManaging { get; set; }
}

[ProtoContract]
public class BattleTimeInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int battleBeginTick { get; set; }
    [ProtoMember(2, IsRequired = true)] public int battleEndTick { get; set; }
    [ProtoMember(3, IsRequired = true)] public int serverTick { get; set; }
}

[ProtoContract, ForSend(731), ForRecv(731)]
public class BattleTimeInfoNty : Record
{
    public const short OP = 731;

    [ProtoMember(1, IsRequired = true)] public BattleTimeInfo timeInfo { get; set; }
}

[ProtoContract, ForSend(3809), ForRecv(3809)]
public class BattleTimeInfoReq : Record
{
    public const short OP = 3809;
}

[ProtoContract, ForSend(3810), ForRecv(3810)]
public class BattleTimeInfoRes : Record
{
    public const short OP = 3810;

    [ProtoMember(1, IsRequired = true)] public BattleTimeInfo timeInfo { get; set; }
}

[ProtoContract]
public class BattleVertifyInfo : Record
{
    [ProtoMember(1)] public List<long> randIndex { get; } = [];
    [ProtoMember(2)] public long casterHp { get; set; }
    [ProtoMember(3)] public long targetHp { get; set; }
    [ProtoMember(4), DefaultValue("")] public string testStr { get; set; } = "";
}

[ProtoContract]
public class BattleSkillInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int skillIdx { get; set; }
    [ProtoMember(3), DefaultValue(1)] public int skillLv { get; set; } = 1;
    [ProtoMember(4)] public List<BattleSkillAttrAdd> attrAdd { get; } = [];
}

[ProtoContract]
public class BattleSkillAttrAdd : Record
{
    [ProtoMember(1, IsRequired = true)] public int attrType { get; set; }
    [ProtoMember(2)] public int multiAdd { get; set; }
    [ProtoMember(3)] public int addiAdd { get; set; }
}

[ProtoContract]
public class BattleSkillExtend : Record
{
    [ProtoMember(1, IsRequired = true)] public int skillType { get; set; }
    [ProtoMember(2)] public int cdOffset { get; set; }
    [ProtoMember(3)] public int actPointOffset { get; set; }
    [ProtoMember(4)] public int existTimeOffset { get; set; }
}

[ProtoContract]
public class CampType : Record
{
    public enum ENUM
    {
        Natural = 0,
        PlayerLeft = 1,
        PlayerRight = 2,
        Monster = 3,
    }
}

[ProtoContract]
public class BattleFieldT : Record
{
    public enum BFT
    {
        FrontEnd = 0,
        BackEnd = 1,
        Mixed = 2,
    }
}

[ProtoContract]
public class BattleFieldLogicType : Record
{
    public enum BFLT
    {
        Normal = 1,
        Elite = 2,
        Arena = 3,
        Gang = 4,
        Pve = 5,
        GuildWar = 6,
        Survival = 7,
        ElementCopy = 8,
        PVP = 9,
        FirstBattle = 10,
        Defend = 11,
        Bounty = 12,
        MainCityMirror = 13,
        WildBoss = 14,
        ExperienceCopy = 15,
        WildBossSvr = 16,
        GuildBoss = 17,
        Hook = 18,
        MultiPvp = 19,
        WorldBoss = 20,
        PyramidPvp = 21,
        DefendZerocity = 22,
        KillingTower = 23,
    }
}
