namespace Package;

[ProtoContract]
public class RunedStoneInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2)] public List<RunedStone> runedStones { get; } = [];
    [ProtoMember(3)] public int embedGroupId { get; set; } // 0: none
}

[ProtoContract, ForSend(54), ForRecv(54)]
public class RunedStoneLoginPush : Record
{
    public const short OP = 54;

    [ProtoMember(1)] public List<RunedStoneInfo> stoneInfos { get; } = [];
}

[ProtoContract, ForSend(2301), ForRecv(2301)]
public class RunedStoneEmbedReq : Record
{
    public const short OP = 2301;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
}

[ProtoContract, ForSend(764), ForRecv(764)]
public class RunedStoneEmbedRes : Record
{
    public const short OP = 764;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
}

[ProtoContract, ForSend(2302), ForRecv(2302)]
public class RunedStoneUpgradeReq : Record
{
    public const short OP = 2302;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int runedStoneCfgId { get; set; }
    [ProtoMember(3)] public int protectedStoneCfgId { get; set; }
}

[ProtoContract, ForSend(2303), ForRecv(2303)]
public class RunedStoneUpgradeRes : Record
{
    public const short OP = 2303;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int runedStoneCfgId { get; set; }
    [ProtoMember(3)] public int runedStoneLv { get; set; }
}

[ProtoContract]
public class SkillTrainInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int number { get; set; }
    [ProtoMember(2)] public int skillLv { get; set; }
    [ProtoMember(3)] public int maxLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int skillGroupId { get; set; }
    [ProtoMember(5, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(6)] public bool isEquip1 { get; set; }
    [ProtoMember(7)] public bool isEquip2 { get; set; }
    [ProtoMember(8)] public bool isEquip3 { get; set; }
}

[ProtoContract, ForSend(2111), ForRecv(2111)]
public class SkillTrainLoginPush : Record
{
    public const short OP = 2111;

    [ProtoMember(1)] public List<SkillTrainInfo> skills { get; } = [];
}

[ProtoContract, ForSend(1628), ForRecv(1628)]
public class SkillTrainChangeNty : Record
{
    public const short OP = 1628;

    [ProtoMember(1)] public List<SkillTrainInfo> skills { get; } = [];
}

[ProtoContract, ForSend(1829), ForRecv(1829)]
public class SkillUpReq : Record
{
    public const short OP = 1829;

    [ProtoMember(1, IsRequired = true)] public int sortNum { get; set; }
}

[ProtoContract, ForSend(1782), ForRecv(1782)]
public class SkillUpRes : Record
{
    public const short OP = 1782;
}

[ProtoContract]
public class SkillNotchInfo : Record
{
    [ProtoMember(1)] public int skillId { get; set; } // 0: empty
    [ProtoMember(2)] public int skillNumber { get; set; }
}

[ProtoContract]
public class SkillConfigInfo : Record
{
    public const short OP = 635;

    [ProtoMember(1, IsRequired = true)] public int skillConfigNum { get; set; }
    [ProtoMember(2)] public SkillNotchInfo notch1 { get; set; }
    [ProtoMember(3)] public SkillNotchInfo notch2 { get; set; }
    [ProtoMember(4)] public SkillNotchInfo notch3 { get; set; }
}

[ProtoContract, ForSend(1035), ForRecv(1035)]
public class SkillConfigInfoLoginPush : Record
{
    public const short OP = 1035;

    [ProtoMember(1)] public List<SkillConfigInfo> infos { get; } = [];
}

[ProtoContract, ForSend(2883), ForRecv(2883)]
public class SkillConfigInfoChangeNty : Record
{
    public const short OP = 2883;

    [ProtoMember(1)] public List<SkillConfigInfo> infos { get; } = [];
}

[ProtoContract, ForSend(1722), ForRecv(1722)]
public class SkillConfigReq : Record
{
    public const short OP = 1722;

    [ProtoMember(1, IsRequired = true)] public int sourceNum { get; set; }
    [ProtoMember(2, IsRequired = true)] public int index { get; set; }
    [ProtoMember(3, IsRequired = true)] public int skillConfigNum { get; set; }
}

[ProtoContract, ForSend(1292), ForRecv(1292)]
public class SkillConfigRes : Record
{
    public const short OP = 1292;
}

[ProtoContract]
public class SetSkillFormation : Record
{
    [ProtoMember(1, IsRequired = true)] public int skillConfigNum { get; set; }
    [ProtoMember(2, IsRequired = true)] public int tType { get; set; }
}

[ProtoContract, ForSend(5666), ForRecv(5666)]
public class SkillFormationLoginPush : Record
{
    public const short OP = 5666;

    [ProtoMember(1)] public List<SetSkillFormation> infos { get; } = [];
}

[ProtoContract, ForSend(1998), ForRecv(1998)]
public class SetSkillFormationChangeNty : Record
{
    public const short OP = 1998;

    [ProtoMember(1)] public List<SetSkillFormation> infos { get; } = [];
}

[ProtoContract, ForSend(7892), ForRecv(7892)]
public class SetSkillFormationReq : Record
{
    public const short OP = 7892;

    [ProtoMember(1, IsRequired = true)] public int skillConfigNum { get; set; }
    [ProtoMember(2, IsRequired = true)] public int tType { get; set; }
}

[ProtoContract, ForSend(4521), ForRecv(4521)]
public class SetSkillFormationRes : Record
{
    public const short OP = 4521;
}

[ProtoContract]
public class SkillInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
}

[ProtoContract, ForSend(621), ForRecv(621)]
public class SkillLoginPush : Record
{
    public const short OP = 621;

    [ProtoMember(1)] public List<SkillInfo> skills { get; } = [];
}

[ProtoContract, ForSend(638), ForRecv(638)]
public class SkillChangedNty : Record
{
    public const short OP = 638;

    [ProtoMember(1)] public List<SkillInfo> skills { get; } = [];
}

[ProtoContract, ForSend(1672), ForRecv(1672)]
public class SkillUnblockReq : Record
{
    public const short OP = 1672;

    [ProtoMember(1, IsRequired = true)] public int sortNum { get; set; }
}

[ProtoContract, ForSend(1213), ForRecv(1213)]
public class SkillUnblockRes : Record
{
    public const short OP = 1213;
}

[ProtoContract, ForSend(5339), ForRecv(5339)]
public class SelectCareerReq : Record
{
    public const short OP = 5339;

    [ProtoMember(1, IsRequired = true)] public CareerType.CT career { get; set => field = Listed(value); }
}

[ProtoContract, ForSend(5338), ForRecv(5338)]
public class SelectCareerRes : Record
{
    public const short OP = 5338;
}

[ProtoContract, ForSend(2843), ForRecv(2843)]
public class StageChangeNty : Record
{
    public const short OP = 2843;

    [ProtoMember(1)] public int stageCfgId { get; set; }
    [ProtoMember(2)] public int finishedTaskId { get; set; }
}

[ProtoContract, ForSend(3547), ForRecv(3547)]
public class StageFinishedNty : Record
{
    public const short OP = 3547;

    [ProtoMember(1, IsRequired = true)] public int curStageCfgId { get; set; }
    [ProtoMember(2)] public int nextStageCfgId { get; set; }
}

[ProtoContract]
public class StageInfoEx : Record
{
    [ProtoMember(1)] public int stageCfgId { get; set; }
    [ProtoMember(2)] public List<int> finishedTaskId { get; } = [];
}

[ProtoContract]
public class DBSkillNotchInfo : Record
{
    public const short OP = 630;

    [ProtoMember(1, IsRequired = true)] public int notchId { get; set; }
    [ProtoMember(2)] public int skillNumber { get; set; }
}

[ProtoContract]
public class DBSkillTrainInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int number { get; set; }
    [ProtoMember(2)] public int skillLv { get; set; }
    [ProtoMember(3)] public bool isEquip1 { get; set; }
    [ProtoMember(4)] public bool isEquip2 { get; set; }
    [ProtoMember(5)] public bool isEquip3 { get; set; }
}

[ProtoContract, ForSend(870), ForRecv(870)]
public class SkillPointChangedNty : Record
{
    public const short OP = 870;

    [ProtoMember(1, IsRequired = true)] public int petSkillPoint { get; set; }
    [ProtoMember(2, IsRequired = true)] public int residueRecoverTime { get; set; } // seconds
}
