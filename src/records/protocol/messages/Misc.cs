namespace Package;

[ProtoContract, ForSend(1800), ForRecv(1800)]
public class SaveGuideInfoReq : Record
{
    public const short OP = 1800;

    [ProtoMember(1, IsRequired = true)] public int guideGroupId { get; set; }
}

[ProtoContract, ForSend(663), ForRecv(663)]
public class SaveGuideInfoRes : Record
{
    public const short OP = 663;
}

[ProtoContract, ForSend(783), ForRecv(783)]
public class SaveNotCompleteReq : Record
{
    public const short OP = 783;

    [ProtoMember(1, IsRequired = true)] public int guideGroupId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int guideStep { get; set; }
}

[ProtoContract, ForSend(1801), ForRecv(1801)]
public class SaveNotCompleteRes : Record
{
    public const short OP = 1801;
}

[ProtoContract, ForSend(749), ForRecv(749)]
public class SearchGuildInfoReq : Record
{
    public const short OP = 749;

    [ProtoMember(1, IsRequired = true)] public string name { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int nPage { get; set; } = 1;
    [ProtoMember(3)] public bool canJoin { get; set; }
}

[ProtoContract, ForSend(751), ForRecv(751)]
public class SearchGuildInfoRes : Record
{
    public const short OP = 751;

    [ProtoMember(1)] public List<GuildBriefInfo> guildInfos { get; } = [];
    [ProtoMember(2), DefaultValue(1)] public int nPage { get; set; } = 1;
}

[ProtoContract, ForSend(253), ForRecv(253)]
public class SearchTreasureLoginPush : Record
{
    public const short OP = 253;

    [ProtoMember(1)] public List<TreasureMapInfo> treasureMapInfos { get; } = [];
}

[ProtoContract, ForSend(248), ForRecv(248)]
public class SearchTreasureReq : Record
{
    public const short OP = 248;

    [ProtoMember(1, IsRequired = true)] public int mapIdx { get; set; }
    [ProtoMember(2, IsRequired = true)] public int pointIdx { get; set; }
}

[ProtoContract, ForSend(2671), ForRecv(2671)]
public class SearchTreasureRes : Record
{
    public const short OP = 2671;

    [ProtoMember(1)] public int mapIdx { get; set; }
    [ProtoMember(2)] public int pointIdx { get; set; }
}

[ProtoContract, ForSend(22001), ForRecv(22001)]
public class SVipLoginPush : Record
{
    public const short OP = 22001;

    [ProtoMember(1)] public List<SVipRewardInfo> rewards { get; } = [];
}

[ProtoContract, ForSend(22002), ForRecv(22002)]
public class SVipLvAndExpPush : Record
{
    public const short OP = 22002;

    [ProtoMember(1, IsRequired = true)] public int svipLv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int svipExp { get; set; }
}

[ProtoContract]
public class SVipRewardInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int vipLv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int vipExp { get; set; }
    [ProtoMember(3)] public List<SVipReward> daily_rewards { get; } = [];
    [ProtoMember(4, IsRequired = true)] public int title_id { get; set; }
    [ProtoMember(5)] public List<SVipReward> upgrade_rewards { get; } = [];
    [ProtoMember(6)] public List<int> effects { get; } = [];
    [ProtoMember(7, IsRequired = true)] public int icon { get; set; }
    [ProtoMember(8, IsRequired = true)] public int model_type { get; set; }
    [ProtoMember(9, IsRequired = true)] public int model_id { get; set; }
}

[ProtoContract]
public class SVipReward : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int num { get; set; }
}

[ProtoContract, ForSend(570), ForRecv(570)]
public class SignLoginPush : Record
{
    public const short OP = 570;

    [ProtoMember(1)] public MonthSignInfo monthSignInfo { get; set; }
    [ProtoMember(2)] public List<MonthTotalInfo> monthTotalInfo { get; } = [];
}

[ProtoContract, ForSend(587), ForRecv(587)]
public class SignChangedNty : Record
{
    public const short OP = 587;

    [ProtoMember(1)] public MonthSignInfo monthSignInfo { get; set; }
}

[ProtoContract, ForSend(294), ForRecv(294)]
public class SignReq : Record
{
    public const short OP = 294;

    [ProtoMember(1, IsRequired = true)] public int signFlag { get; set; }
}

[ProtoContract, ForSend(296), ForRecv(296)]
public class SignRes : Record
{
    public const short OP = 296;

    [ProtoMember(1)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract]
public class ServerMonthSignInfo : Record
{
    [ProtoMember(1)] public int signMonth { get; set; }
    [ProtoMember(2)] public float lastSignTime { get; set; }
    [ProtoMember(3)] public int totalSignNum { get; set; }
}

[ProtoContract, ForSend(3771), ForRecv(3771)]
public class SendMailReq : Record
{
    public const short OP = 3771;

    [ProtoMember(1, IsRequired = true)] public MailInfo msg { get; set; }
}

[ProtoContract, ForSend(3772), ForRecv(3772)]
public class SendMailRes : Record
{
    public const short OP = 3772;
}

[ProtoContract, ForSend(632), ForRecv(632)]
public class SendFashionInfo : Record
{
    public const short OP = 632;

    [ProtoMember(1)] public List<FashionInfo> Info { get; } = [];
    [ProtoMember(2)] public List<string> wearFashion { get; } = [];
}

[ProtoContract, ForSend(147), ForRecv(147)]
public class SendGivingFashion : Record
{
    public const short OP = 147;

    [ProtoMember(1), DefaultValue("")] public string fashionId { get; set; } = "";
}

[ProtoContract, ForSend(141), ForRecv(141)]
public class SendFashionOverdue : Record
{
    public const short OP = 141;

    [ProtoMember(1), DefaultValue("")] public string fashionId { get; set; } = "";
}

[ProtoContract, ForSend(547), ForRecv(547)]
public class SetUpGuildReq : Record
{
    public const short OP = 547;

    [ProtoMember(1, IsRequired = true)] public string name { get; set; }
    [ProtoMember(2)] public int roleMinLv { get; set; }
    [ProtoMember(3), DefaultValue(true)] public bool verify { get; set; } = true;
    [ProtoMember(4), DefaultValue("")] public string notice { get; set; } = "";
}

[ProtoContract, ForSend(549), ForRecv(549)]
public class SetUpGuildRes : Record
{
    public const short OP = 549;

    [ProtoMember(1)] public long guildId { get; set; }
    [ProtoMember(2)] public int coolDown { get; set; }
}

[ProtoContract, ForSend(5938), ForRecv(5938)]
public class SmeltEquipReq : Record
{
    public const short OP = 5938;

    [ProtoMember(1)] public List<DecomposeEquipInfo> equipInfo { get; } = [];
}

[ProtoContract, ForSend(5939), ForRecv(5939)]
public class SmeltEquipRes : Record
{
    public const short OP = 5939;

    [ProtoMember(1)] public List<long> equipIds { get; } = [];
    [ProtoMember(2)] public List<ItemBriefInfo> itemInfo { get; } = [];
}

[ProtoContract, ForSend(669), ForRecv(669)]
public class SetFormationReq : Record
{
    public const short OP = 669;

    [ProtoMember(1, IsRequired = true)] public PetFormation formation { get; set; }
}

[ProtoContract, ForSend(671), ForRecv(671)]
public class SetFormationRes : Record
{
    public const short OP = 671;

    [ProtoMember(1, IsRequired = true)] public PetFormation formation { get; set; }
    [ProtoMember(2)] public bool firstFlag { get; set; }
}

[ProtoContract, ForSend(7631), ForRecv(7631)]
public class SetCurFormationIdReq : Record
{
    public const short OP = 7631;

    [ProtoMember(1, IsRequired = true)] public int formationId { get; set; }
}

[ProtoContract, ForSend(1297), ForRecv(1297)]
public class SetCurFormationIdRes : Record
{
    public const short OP = 1297;

    [ProtoMember(1, IsRequired = true)] public int formationId { get; set; }
}

[ProtoContract, ForSend(870), ForRecv(870)]
public class SkillPointChangedNty : Record
{
    public const short OP = 870;

    [ProtoMember(1, IsRequired = true)] public int petSkillPoint { get; set; }
    [ProtoMember(2, IsRequired = true)] public int residueRecoverTime { get; set; }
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

[ProtoContract]
public class StrongerInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    [ProtoMember(2)] public int score { get; set; }
}

[ProtoContract, ForSend(679), ForRecv(679)]
public class StrongLoginPush : Record
{
    public const short OP = 679;

    [ProtoMember(1)] public List<StrongerInfo> strongerInfos { get; } = [];
}

[ProtoContract, ForSend(674), ForRecv(674)]
public class StrongerInfoReq : Record
{
    public const short OP = 674;
}

[ProtoContract, ForSend(677), ForRecv(677)]
public class StrongerInfoRes : Record
{
    public const short OP = 677;

    [ProtoMember(1)] public List<StrongerInfo> strongerInfos { get; } = [];
}

[ProtoContract, ForSend(967), ForRecv(967)]
public class StrongerInfoAnyTimeReq : Record
{
    public const short OP = 967;
}

[ProtoContract, ForSend(968), ForRecv(968)]
public class StrongerInfoAnyTimeRes : Record
{
    public const short OP = 968;

    [ProtoMember(1)] public List<StrongerInfo> strongerInfos { get; } = [];
}

[ProtoContract]
public class StrongerPowerType : Record
{
    public enum PowerType
    {
        EQUIPQUALITY = 1,
        INTENSIFYLEVEL = 2,
        GEMLEVEL = 3,
        SKILLLEVEL = 4,
        PETLEVEL = 5,
        PETSTAR = 6,
        PETSKILL = 7,
    }
}

[ProtoContract, ForSend(554), ForRecv(554)]
public class StringTipNty : Record
{
    public const short OP = 554;

    [ProtoMember(1)] public List<int> types { get; } = [];
    [ProtoMember(2)] public List<string> strings { get; } = [];
}

[ProtoContract, ForSend(56), ForRecv(56)]
public class SetMessagePushReq : Record
{
    public const short OP = 56;

    [ProtoMember(1)] public List<ItemSetting> setting { get; } = [];
}

[ProtoContract, ForSend(57), ForRecv(57)]
public class SetMessagePushRes : Record
{
    public const short OP = 57;
}

[ProtoContract, ForSend(18085), ForRecv(18085)]
public class SetPhoneNumReq : Record
{
    public const short OP = 18085;

    [ProtoMember(1, IsRequired = true)] public string phoneNum { get; set; }
}

[ProtoContract, ForSend(18086), ForRecv(18086)]
public class SetPhoneNumRes : Record
{
    public const short OP = 18086;
}

[ProtoContract]
public class SuitActiveIndexId : Record
{
    [ProtoMember(1)] public List<int> indexId { get; } = [];
}

[ProtoContract]
public class SuitInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int suitGroupId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int num { get; set; }
}

[ProtoContract, ForSend(5763), ForRecv(5763)]
public class SystemRecoveryReq : Record
{
    public const short OP = 5763;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int count { get; set; } = 1;
}

[ProtoContract, ForSend(5782), ForRecv(5782)]
public class SystemRecoveryRes : Record
{
    public const short OP = 5782;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> itemInfo { get; } = [];
}

[ProtoContract]
public class TargetTaskInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int targetID { get; set; }
    [ProtoMember(2, IsRequired = true)] public GetRewardStatus status { get; set => field = Listed(value); }

    public enum GetRewardStatus
    {
        Available = 1,
        HadGet = 2,
        Unavailable = 3,
        NotGet = 4,
    }
}

[ProtoContract]
public class Tab : Record
{
    public enum TAB
    {
        RoleGrow = 1,
        PlayPass = 2,
        EquipForming = 3,
        PetTrain = 4,
    }
}

[ProtoContract]
public class SubTab : Record
{
    public const short OP = 233;

    public enum ST
    {
        Lv = 1,
        Fighting = 2,
        EliteDungeon = 3,
        StrengthenEquip = 4,
        DressGem = 5,
        UpStartEquip = 6,
        PetLv = 7,
        PetUpStage = 8,
    }
}

[ProtoContract]
public class Template : Record
{
    [ProtoMember(1, IsRequired = true)] public int Type { get; set; }
    [ProtoMember(2)] public int Id { get; set; }
}

[ProtoContract]
public class TestType : Record
{
    public enum TT
    {
        SET_ROLE_LV = 1,
        SET_PET_LV = 2,
        ADD_EXP = 3,
        USE_ITEM = 4,
        ENTER_COPY = 5,
        ClI_DRV_COPY_ST = 6,
    }
}

[ProtoContract, ForSend(328), ForRecv(328)]
public class TestNty : Record
{
    public const short OP = 328;

    [ProtoMember(1, IsRequired = true)] public TestType.TT opType { get; set => field = Listed(value); }
    [ProtoMember(2)] public int intParam { get; set; }
    [ProtoMember(3), DefaultValue("")] public string strParam { get; set; } = "";
}

[ProtoContract, ForSend(309), ForRecv(309)]
public class TestReq : Record
{
    public const short OP = 309;

    [ProtoMember(1, IsRequired = true)] public TestType.TT opType { get; set => field = Listed(value); }
    [ProtoMember(2)] public int intParam { get; set; }
    [ProtoMember(3)] public int i3 { get; set; }
    [ProtoMember(4)] public int i4 { get; set; }
    [ProtoMember(5)] public int i5 { get; set; }
    [ProtoMember(6)] public int i6 { get; set; }
    [ProtoMember(7)] public int i7 { get; set; }
    [ProtoMember(8)] public int i8 { get; set; }
    [ProtoMember(9)] public int i9 { get; set; }
    [ProtoMember(10)] public int i10 { get; set; }
    [ProtoMember(13), DefaultValue("")] public string strParam { get; set; } = "";
    [ProtoMember(14), DefaultValue("")] public string s2 { get; set; } = "";
}

[ProtoContract, ForSend(311), ForRecv(311)]
public class TestRes : Record
{
    public const short OP = 311;
}

[ProtoContract, ForSend(1162), ForRecv(1162)]
public class TestClientReq : Record
{
    public const short OP = 1162;
}

[ProtoContract, ForSend(1153), ForRecv(1153)]
public class TestClientRes : Record
{
    public const short OP = 1153;

    [ProtoMember(1)] public List<ItemInfo> items { get; } = [];

    [ProtoContract]
    public class ItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int id { get; set; }
        [ProtoMember(2, IsRequired = true)] public int count { get; set; }
        [ProtoMember(3, IsRequired = true)] public string desc { get; set; }
    }
}

[ProtoContract, ForSend(4485), ForRecv(4485)]
public class TraceBossReq : Record
{
    public const short OP = 4485;

    [ProtoMember(1, IsRequired = true)] public int labelId { get; set; }
    [ProtoMember(2), DefaultValue(true)] public bool opFlag { get; set; } = true;
}

[ProtoContract, ForSend(4486), ForRecv(4486)]
public class TraceBossRes : Record
{
    public const short OP = 4486;

    [ProtoMember(1, IsRequired = true)] public int labelId { get; set; }
}

[ProtoContract]
public class TraceBossInfo : Record
{
    [ProtoMember(1)] public int labelId { get; set; }
    [ProtoMember(2), DefaultValue(-1)] public int nextTime { get; set; } = -1;
}

[ProtoContract, ForSend(2839), ForRecv(2839)]
public class TraceBossLabelInfoPush : Record
{
    public const short OP = 2839;

    [ProtoMember(1)] public List<TraceBossInfo> info { get; } = [];
    [ProtoMember(2)] public List<int> traceLabelId { get; } = [];
}

[ProtoContract]
public class TramcarRoomInfo : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2)] public int quality { get; set; }
    [ProtoMember(3)] public int deadlineTime { get; set; }
    [ProtoMember(4)] public long roleId { get; set; }
    [ProtoMember(5)] public int roleLv { get; set; }
    [ProtoMember(6)] public bool isFriend { get; set; }
    [ProtoMember(7)] public bool isEnemy { get; set; }
    [ProtoMember(8)] public bool isGrab { get; set; }
    [ProtoMember(9)] public int career { get; set; }
    [ProtoMember(10)] public int fighting { get; set; }
    [ProtoMember(11)] public int createTime { get; set; }
}

[ProtoContract]
public class TramcarInfo : Record
{
    [ProtoMember(1)] public int quality { get; set; }
    [ProtoMember(2)] public List<DropItem> item { get; } = [];
}

[ProtoContract]
public class TypeInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<ChapterInfo> chapters { get; } = [];
}

[ProtoContract, ForSend(168), ForRecv(168)]
public class TutorialMsg : Record
{
    public const short OP = 168;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public Info info { get; set; }

    [ProtoContract]
    public class Info : Record
    {
        [ProtoMember(1, IsRequired = true)] public string brief_info { get; set; }
        [ProtoMember(2, IsRequired = true)] public string info { get; set; }
    }
}

[ProtoContract, ForSend(457), ForRecv(457)]
public class AddEffectReq : Record
{
    public const short OP = 457;

    [ProtoMember(1, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int effectId { get; set; }
    [ProtoMember(3, IsRequired = true)] public long uniqueId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(5, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(6, IsRequired = true)] public Vector2 vector { get; set; }
    [ProtoMember(7)] public List<EffectTargetInfo> targets { get; } = [];
}

[ProtoContract, ForSend(459), ForRecv(459)]
public class AddEffectRes : Record
{
    public const short OP = 459;

    [ProtoMember(1, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int effectId { get; set; }
    [ProtoMember(3, IsRequired = true)] public long uniqueId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int skillId { get; set; }
}

[ProtoContract, ForSend(449), ForRecv(449)]
public class AssaultReq : Record
{
    public const short OP = 449;

    [ProtoMember(1, IsRequired = true)] public Pos curPos { get; set; }
    [ProtoMember(2, IsRequired = true)] public Vector2 curVector { get; set; }
    [ProtoMember(3, IsRequired = true)] public Pos toPos { get; set; }
}

[ProtoContract, ForSend(81), ForRecv(81)]
public class AssaultRes : Record
{
    public const short OP = 81;
}

[ProtoContract, ForSend(3434), ForRecv(3434)]
public class AllAttrPush : Record
{
    public const short OP = 3434;

    [ProtoMember(1)] public MapObjInfo info { get; set; }
}

[ProtoContract]
public class AttrType : Record
{
    public enum AT
    {
        HP = 0,
        ATTACK = 1,
        DEFENCE = 2,
        CRIT = 3,
        HIT = 4,
        DEX = 5,
        PENETRATION = 6,
        VIGOUR = 7,
        PARRY = 8,
        AFFINITY = 9,
        FIGHTING = 10,
        ACTION_POINT = 11,
    }
}

[ProtoContract]
public class AreaType : Record
{
    public enum AT
    {
        Safe = 1,
        Chaos = 2,
        Vip = 3,
    }
}

[ProtoContract, ForSend(160), ForRecv(160)]
public class ActiveSettleNty : Record
{
    public const short OP = 160;
}

[ProtoContract, ForSend(1386), ForRecv(1386)]
public class AllDungeonChallengeTimesResetNty : Record
{
    public const short OP = 1386;
}

[ProtoContract, ForSend(4068), ForRecv(4068)]
public class AppointJoinTeamInfoReq : Record
{
    public const short OP = 4068;

    [ProtoMember(1, IsRequired = true)] public int teamId { get; set; }
}

[ProtoContract, ForSend(4069), ForRecv(4069)]
public class AppointJoinTeamInfoRes : Record
{
    public const short OP = 4069;

    [ProtoMember(1, IsRequired = true)] public int teamId { get; set; }
    [ProtoMember(2)] public int cdTime { get; set; }
}

[ProtoContract, ForSend(4083), ForRecv(4083)]
public class AppointJoinTeamInfoNty : Record
{
    public const short OP = 4083;

    [ProtoMember(1, IsRequired = true)] public MemberResume resume { get; set; }
}

[ProtoContract, ForSend(5121), ForRecv(5121)]
public class AutoAgreedSettingReq : Record
{
    public const short OP = 5121;

    [ProtoMember(1)] public bool autoAgreed { get; set; }
}

[ProtoContract, ForSend(6372), ForRecv(6372)]
public class AutoAgreedSettingRes : Record
{
    public const short OP = 6372;

    [ProtoMember(1)] public bool autoAgreed { get; set; }
}

[ProtoContract, ForSend(505), ForRecv(505)]
public class AutoMatchReq : Record
{
    public const short OP = 505;

    [ProtoMember(1, IsRequired = true)] public AutoMatchType.ENUM matchType { get; set => field = Listed(value); }
}

[ProtoContract]
public class AutoMatchType : Record
{
    public enum ENUM
    {
        Rule1 = 1,
        Rule2 = 10,
    }
}

[ProtoContract, ForSend(208), ForRecv(208)]
public class AutoMatchRes : Record
{
    public const short OP = 208;
}

[ProtoContract, ForSend(209), ForRecv(209)]
public class AutoMatchNty : Record
{
    public const short OP = 209;

    [ProtoMember(1)] public int retCode { get; set; }
}

[ProtoContract, ForSend(602), ForRecv(602)]
public class AnswerMatchReq : Record
{
    public const short OP = 602;

    [ProtoMember(1, IsRequired = true)] public bool stopMatching { get; set; }
}

[ProtoContract, ForSend(456), ForRecv(456)]
public class AnswerMatchRes : Record
{
    public const short OP = 456;
}

[ProtoContract]
public class AssistInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long role_id { get; set; }
    [ProtoMember(2)] public int way { get; set; }
    [ProtoMember(3)] public int copy_type { get; set; }
    [ProtoMember(4)] public int timestamp { get; set; }
    [ProtoMember(5)] public int game_id { get; set; }
}

[ProtoContract, ForSend(431), ForRecv(431)]
public class AddBuddyReq : Record
{
    public const short OP = 431;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2)] public bool newBuddy { get; set; }
}

[ProtoContract, ForSend(433), ForRecv(433)]
public class AddBuddyRes : Record
{
    public const short OP = 433;
}

[ProtoContract, ForSend(847), ForRecv(847)]
public class ApproveApplicantReq : Record
{
    public const short OP = 847;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
}

[ProtoContract, ForSend(849), ForRecv(849)]
public class ApproveApplicantRes : Record
{
    public const short OP = 849;

    [ProtoMember(1)] public long id { get; set; }
}

[ProtoContract, ForSend(631), ForRecv(631)]
public class ApprovalNotice : Record
{
    public const short OP = 631;

    [ProtoMember(1, IsRequired = true)] public string name { get; set; }
}

[ProtoContract]
public class ArticleContent : Record
{
    [ProtoMember(1, IsRequired = true)] public string text { get; set; }
    [ProtoMember(2)] public List<DetailInfo> items { get; } = [];
}

[ProtoContract]
public class Audience : Record
{
    [ProtoMember(1, IsRequired = true)] public ChannelType.CT type { get; set => field = Listed(value); }
    [ProtoMember(2)] public long id { get; set; }
}

[ProtoContract, ForSend(7748), ForRecv(7748)]
public class BreakReq : Record
{
    public const short OP = 7748;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    [ProtoMember(3)] public int breakTimes { get; set; }
}

[ProtoContract, ForSend(7749), ForRecv(7749)]
public class BreakRes : Record
{
    public const short OP = 7749;

    [ProtoMember(1)] public MountInfo mountInfo { get; set; }
}

[ProtoContract]
public class BrightPoint : Record
{
    [ProtoMember(1, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int pointId { get; set; }
    [ProtoMember(2, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int index { get; set; }
}

[ProtoContract]
public class BroadcastMail : Record
{
    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2, IsRequired = true)] public string title { get; set; }
    [ProtoMember(3, IsRequired = true)] public ArticleContent content { get; set; }
    [ProtoMember(4)] public long startTime { get; set; }
    [ProtoMember(5)] public long endTime { get; set; }
    [ProtoMember(6)] public List<long> roleIds { get; } = [];
    [ProtoMember(7)] public MailRecvCond cond { get; set; }
    [ProtoMember(8), DefaultValue(true)] public bool allFlag { get; set; } = true;
}

[ProtoContract]
public class BroadcastType : Record
{
    public const short OP = 576;

    public enum Type
    {
        Title = 1,
        Guild = 2,
    }
}

[ProtoContract]
public class ChallengeRecord : Record
{
    [ProtoMember(1, IsRequired = true)] public long fromId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string fromName { get; set; }
    [ProtoMember(3, IsRequired = true)] public long toId { get; set; }
    [ProtoMember(4, IsRequired = true)] public string toName { get; set; }
    [ProtoMember(5, IsRequired = true)] public long winnerId { get; set; }
    [ProtoMember(6, IsRequired = true)] public int score { get; set; }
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
    [ProtoMember(5)] public int offlineTime { get; set; }
    [ProtoMember(6)] public long offlineExp { get; set; }
    [ProtoMember(7)] public bool grabFlag { get; set; }
    [ProtoMember(8)] public int fight { get; set; }
    [ProtoMember(9)] public long grabExp { get; set; }
}

[ProtoContract, ForSend(210), ForRecv(210)]
public class CancelAutoMatchReq : Record
{
    public const short OP = 210;
}

[ProtoContract, ForSend(214), ForRecv(214)]
public class CancelAutoMatchRes : Record
{
    public const short OP = 214;
}

[ProtoContract, ForSend(4011), ForRecv(4011)]
public class BuildTeamReq : Record
{
    public const short OP = 4011;

    [ProtoMember(1, IsRequired = true)] public TeamType.ENUM teamType { get; set => field = Listed(value); }
    [ProtoMember(2)] public int dungeonId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string dungeonName { get; set; } = "";
}

[ProtoContract, ForSend(4012), ForRecv(4012)]
public class BuildTeamRes : Record
{
    public const short OP = 4012;

    [ProtoMember(1, IsRequired = true)] public TeamType.ENUM teamType { get; set => field = Listed(value); }
    [ProtoMember(2)] public ulong teamId { get; set; }
    [ProtoMember(3)] public int dungeonId { get; set; }
    [ProtoMember(4), DefaultValue("")] public string dungeonName { get; set; } = "";
}

[ProtoContract, ForSend(776), ForRecv(776)]
public class ChangeTeamLeaderNty : Record
{
    public const short OP = 776;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2)] public ulong teamId { get; set; }
}

[ProtoContract, ForSend(177), ForRecv(177)]
public class CancelLoginReq : Record
{
    public const short OP = 177;
}

[ProtoContract, ForSend(574), ForRecv(574)]
public class CancelLoginRes : Record
{
    public const short OP = 574;
}

[ProtoContract, ForSend(4830), ForRecv(4830)]
public class BuildEquipReq : Record
{
    public const short OP = 4830;

    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
}

[ProtoContract, ForSend(4839), ForRecv(4839)]
public class BuildEquipRes : Record
{
    public const short OP = 4839;

    [ProtoMember(1)] public long equipId { get; set; }
}

[ProtoContract, ForSend(1198), ForRecv(1198)]
public class CancelApplicationForAGuildReq : Record
{
    public const short OP = 1198;

    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
}

[ProtoContract, ForSend(1200), ForRecv(1200)]
public class CancelApplicationForAGuildRes : Record
{
    public const short OP = 1200;

    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
}

[ProtoContract, ForSend(1888), ForRecv(1888)]
public class CancelRefineDataReq : Record
{
    public const short OP = 1888;

    [ProtoMember(1, IsRequired = true)] public int libPosition { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
}

[ProtoContract, ForSend(1997), ForRecv(1997)]
public class CancelRefineDataRes : Record
{
    public const short OP = 1997;
}

[ProtoContract, ForSend(1096), ForRecv(1096)]
public class ChangeMainCityFollowPetReq : Record
{
    public const short OP = 1096;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}

[ProtoContract, ForSend(1098), ForRecv(1098)]
public class ChangeMainCityFollowPetRes : Record
{
    public const short OP = 1098;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}

[ProtoContract, ForSend(7740), ForRecv(7740)]
public class ChangeMountReq : Record
{
    public const short OP = 7740;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
}

[ProtoContract, ForSend(7741), ForRecv(7741)]
public class ChangeMountRes : Record
{
    public const short OP = 7741;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
}

[ProtoContract]
public class ChannelType : Record
{
    public enum CT
    {
        Faction = 0,
        Private = 1,
        SingleWorld = 3,
        World = 4,
        Team = 5,
        System = 6,
        TeamOrg = 7,
    }
}
