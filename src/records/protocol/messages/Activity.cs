/*
 * These are the activity messages of the protocol and the records nested in them, laid out for
 * protobuf-net. Messages that carry ForSend or ForRecv repeat the same number in OP; the member
 * numbers inside a message are its wire format, so members may be renamed but not renumbered.
 * Requests, replies and pushes share nested records such as TargetTaskInfo, ItemBriefInfo and
 * ActivityInfo, so a change to one of those reaches several messages. The classes hold data and no
 * logic, except that the enum properties pass an assigned value through Listed before they keep
 * it.
 */
namespace Package;

/// <summary>
/// The number 1299 stands in ForSend, ForRecv and OP alike; change the three together, or the
/// constant and the attributes will name different messages.
/// </summary>
[ProtoContract, ForSend(1299), ForRecv(1299)]
public class FirstOpenReq : Record
{
    public const short OP = 1299;

    /// <summary>
    /// IsRequired makes protobuf-net write the member even at zero: a typeId of 0 goes out as the
    /// bytes 08 00, where an optional int would be left out.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
}

[ProtoContract, ForSend(8721), ForRecv(8721)]
public class FirstOpenRes : Record
{
    /// <summary>
    /// The message has no members, so its body is zero bytes long and the message number alone
    /// carries the answer.
    /// </summary>
    public const short OP = 8721;
}

[ProtoContract, ForSend(4368), ForRecv(4368)]
public class ReceivePrizeReq : Record
{
    public const short OP = 4368;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    /// <summary>
    /// This one is optional, so zero is not written and reads back as zero; a reader can't tell a
    /// zero that was set from a value that was never set.
    /// </summary>
    [ProtoMember(2)] public int activityItemId { get; set; }
}

[ProtoContract, ForSend(657), ForRecv(657)]
public class ReceivePrizeRes : Record
{
    public const short OP = 657;
}

[ProtoContract, ForSend(5521), ForRecv(5521)]
public class GetUpdateAwardReq : Record
{
    public const short OP = 5521;

    [ProtoMember(1)] public int acId { get; set; }
}

[ProtoContract, ForSend(5522), ForRecv(5522)]
public class GetUpdateAwardRes : Record
{
    public const short OP = 5522;
}

[ProtoContract, ForSend(6652), ForRecv(6652)]
public class DownLoadFinishReq : Record
{
    public const short OP = 6652;

    [ProtoMember(1)] public int acId { get; set; }
}

[ProtoContract, ForSend(6642), ForRecv(6642)]
public class DownLoadFinishRes : Record
{
    public const short OP = 6642;
}

[ProtoContract, ForSend(19202), ForRecv(19202)]
public class GetActTemplateInfoReq : Record
{
    public const short OP = 19202;

    /// <summary>
    /// The DefaultValue and the initial value must stay equal: the writer drops a string equal to
    /// the first, and the reader then keeps the second.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string tab_name { get; set; } = "";
}

[ProtoContract, ForSend(19203), ForRecv(19203)]
public class GetActTemplateInfoRes : Record
{
    public const short OP = 19203;

    /// <summary>
    /// The list has no setter; protobuf-net adds the items it reads to the list made here. An empty
    /// list writes nothing, so empty and absent look the same to a reader.
    /// </summary>
    [ProtoMember(1)] public List<ActTemplateTabs> tabs { get; } = [];
    [ProtoMember(2, IsRequired = true)] public int title { get; set; }
    /// <summary>
    /// A required string has no initial value, so it is null until set. Protobuf has no null, and a
    /// null string is left out even though the member is required.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public string start_time { get; set; }
    [ProtoMember(4, IsRequired = true)] public string end_time { get; set; }
    [ProtoMember(5)] public int tips { get; set; }
    [ProtoMember(6), DefaultValue("")] public string skin { get; set; } = "";
    [ProtoMember(7)] public List<ActTemplateTasks> tasks { get; } = [];
    /// <summary>
    /// Null until set or read. A null leaves the member off the wire, while an object whose
    /// counters are all zero is still written, as a nested message of length zero.
    /// </summary>
    [ProtoMember(8)] public ActTemplateCompletionAction completion_action { get; set; }
}

[ProtoContract, ForSend(19204), ForRecv(19204)]
public class DrawActTemplateRewardReq : Record
{
    public const short OP = 19204;

    [ProtoMember(1, IsRequired = true)] public string activity_id { get; set; }
}

[ProtoContract, ForSend(19205), ForRecv(19205)]
public class DrawActTemplateRewardRes : Record
{
    public const short OP = 19205;

    [ProtoMember(1, IsRequired = true)] public string activity_id { get; set; }
    /// <summary>
    /// The number is 8, not 2, the same number that completion_action has in GetActTemplateInfoRes.
    /// Closing the gap would change the wire format.
    /// </summary>
    [ProtoMember(8)] public ActTemplateCompletionAction completion_action { get; set; }
}

/// <summary>
/// The counters are optional, so those at zero take no bytes. Both the template info reply and the
/// reward reply carry this record.
/// </summary>
[ProtoContract]
public class ActTemplateCompletionAction : Record
{
    [ProtoMember(1)] public int login_count { get; set; }
    [ProtoMember(2)] public int recharge_diamonds { get; set; }
    [ProtoMember(3)] public int recharge_count { get; set; }
    [ProtoMember(4)] public int consume_diamonds { get; set; }
    [ProtoMember(5)] public int consume_count { get; set; }
    [ProtoMember(6)] public int zero_city { get; set; }
    [ProtoMember(7)] public int kill_boss { get; set; }
    [ProtoMember(8)] public int cumulative_activity { get; set; }
    [ProtoMember(9)] public List<ActTemplateExchangeRecords> exchange_records { get; } = [];
    [ProtoMember(10)] public int recharge_days { get; set; }
}

/// <summary>
/// This message has ForRecv but no ForSend, unlike the other numbered messages here, which have
/// both.
/// </summary>
[ProtoContract, ForRecv(20101)]
public class LoginTipsRes : Record
{
    public const short OP = 20101;

    [ProtoMember(1)] public List<LoginTipsMainLabel2> labels { get; } = [];
}

/// <summary>
/// The reply nests two levels, main labels and their subLabels. In both, name is an int and not a
/// text, unlike the string picture and webLink below.
/// </summary>
[ProtoContract]
public class LoginTipsMainLabel2 : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int name { get; set; }
    [ProtoMember(3)] public List<LoginTipsSubLabel2> subLabels { get; } = [];
}

[ProtoContract]
public class LoginTipsSubLabel2 : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int name { get; set; }
    [ProtoMember(3, IsRequired = true)] public string picture { get; set; }
    [ProtoMember(4, IsRequired = true)] public int desc { get; set; }
    [ProtoMember(5, IsRequired = true)] public string startTime { get; set; }
    [ProtoMember(6, IsRequired = true)] public string endTime { get; set; }
    /// <summary>
    /// The @ only lets C# accept a keyword as a name; the property is called goto, and on the wire
    /// it is just number 7.
    /// </summary>
    [ProtoMember(7, IsRequired = true)] public int @goto { get; set; }
    [ProtoMember(8, IsRequired = true)] public string webLink { get; set; }
}

[ProtoContract, ForSend(151), ForRecv(151)]
public class OpenServerActStatusNty : Record
{
    public const short OP = 151;

    /// <summary>
    /// Being required, a false is written too, so a closed state is stated and not merely implied
    /// by a missing member.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isOpenActivity { get; set; }
    [ProtoMember(2)] public List<int> unLockActTypes { get; } = [];
    [ProtoMember(3)] public int nowDay { get; set; }
    [ProtoMember(4)] public List<TargetTaskInfo> targetInfos { get; } = [];
}

[ProtoContract, ForSend(966), ForRecv(966)]
public class GetOpenServerActInfoReq : Record
{
    public const short OP = 966;

    /// <summary>
    /// The setter stores what Listed returns, also when protobuf-net sets the property while
    /// reading. Until the first assignment the value is 0, which names no acType because the enum
    /// starts at 1, and being required that 0 would be written as it is.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public OpenServerType.acType activityType { get; set => field = Listed(value); }
}

[ProtoContract, ForSend(152), ForRecv(152)]
public class GetOpenServerActInfoRes : Record
{
    public const short OP = 152;

    /// <summary>
    /// The reply repeats the activityType of the request's layout, so a reader can tell which
    /// activity the ranks and targets belong to without remembering its last request.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public OpenServerType.acType activityType { get; set => field = Listed(value); }
    [ProtoMember(2)] public int myRankNum { get; set; }
    [ProtoMember(3)] public List<TargetTaskInfo> targetInfos { get; } = [];
    [ProtoMember(4)] public List<RankingRoleInfo> role { get; } = [];
    [ProtoMember(5)] public long myScore { get; set; }
}

[ProtoContract, ForSend(1065), ForRecv(1065)]
public class GetOpenServerActRewardReq : Record
{
    public const short OP = 1065;

    [ProtoMember(1, IsRequired = true)] public OpenServerType.acType activityType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int targetID { get; set; }
}

[ProtoContract, ForSend(1067), ForRecv(1067)]
public class GetOpenServerActRewardRes : Record
{
    public const short OP = 1067;

    [ProtoMember(1, IsRequired = true)] public OpenServerType.acType activityType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int targetID { get; set; }
    /// <summary>
    /// ItemBriefInfo is also the item record of GetCrazyAwardRes; a new required member there would
    /// grow both replies.
    /// </summary>
    [ProtoMember(3)] public List<ItemBriefInfo> rewards { get; } = [];
}

[ProtoContract]
public class RankingRoleInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public int number { get; set; }
    [ProtoMember(4)] public long value { get; set; }
}

/// <summary>
/// The class has no members of its own and serves as the scope of the enum, which is why the
/// messages spell the type as OpenServerType.acType.
/// </summary>
[ProtoContract]
public class OpenServerType : Record
{
    public enum acType
    {
        Level = 1,
        Wings = 2,
        PetFighting = 3,
        GodWeapon = 4,
        GemLv = 5,
        Recharge = 6,
        RoleFighting = 7,
    }
}

/// <summary>
/// These numbers are not those of OpenServerType.acType, though names recur: PetFighting is 3 in
/// both, but GodWeapon is 7 here and 4 there. Convert by name, never by a cast.
/// </summary>
[ProtoContract]
public class RankingType : Record
{
    public enum ENUM
    {
        Lv = 1,
        Fighting = 2,
        PetFighting = 3,
        Equip = 4,
        Mounts = 5,
        Magic = 6,
        GodWeapon = 7,
        Friendship = 8,
    }
}

[ProtoContract, ForSend(7753), ForRecv(7753)]
public class MayInfoLoginPush : Record
{
    public const short OP = 7753;

    /// <summary>
    /// The same AllCrazyInfo records come again in MayCrazyInfoNty, so code that takes the entries
    /// can serve both messages.
    /// </summary>
    [ProtoMember(1)] public List<AllCrazyInfo> infos { get; } = [];
    [ProtoMember(2)] public int remainGiftCount { get; set; }
    [ProtoMember(3)] public int vitalityValue { get; set; }
    [ProtoMember(4)] public bool runFlag { get; set; }
    [ProtoMember(5)] public int activityType { get; set; }
    [ProtoMember(6)] public List<WuYiDaFangSong> wuYiDaFangSongItems { get; } = [];
    [ProtoMember(7)] public List<WuYiDaLiBao> wuYiDaLiBaoItems { get; } = [];
    [ProtoMember(8)] public List<WuYiHeiFanTian> wuYiHeiFanTianItems { get; } = [];
    [ProtoMember(9)] public List<WuYiPaiHangBang> wuYiPaiHangBangItems { get; } = [];
    [ProtoMember(10), DefaultValue("")] public string lowlimit { get; set; } = "";

    /// <summary>
    /// Member numbers start at 2 in this and the three other nested records; number 1 is left free,
    /// and moving the members down would break reading by the other side.
    /// </summary>
    [ProtoContract]
    public class WuYiDaFangSong : Record
    {
        [ProtoMember(2, IsRequired = true)] public string key { get; set; }
        [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class WuYiDaLiBao : Record
    {
        [ProtoMember(2, IsRequired = true)] public string key { get; set; }
        [ProtoMember(3)] public List<int> value { get; } = [];
    }

    [ProtoContract]
    public class WuYiHeiFanTian : Record
    {
        [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
        [ProtoMember(3)] public int value { get; set; }
        /// <summary>
        /// itemId and num travel as two separate lists, and the class ties neither their lengths
        /// nor their order; any match by index is up to the code that fills them.
        /// </summary>
        [ProtoMember(4)] public List<int> itemId { get; } = [];
        [ProtoMember(5)] public List<int> num { get; } = [];
    }

    [ProtoContract]
    public class WuYiPaiHangBang : Record
    {
        [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
        [ProtoMember(3)] public List<int> itemId { get; } = [];
        [ProtoMember(4)] public List<int> num { get; } = [];
    }
}

[ProtoContract, ForSend(2518), ForRecv(2518)]
public class MayCrazyInfoNty : Record
{
    public const short OP = 2518;

    [ProtoMember(1)] public List<AllCrazyInfo> info { get; } = [];
    /// <summary>
    /// vitalityValue is number 2 here but 3 in MayInfoLoginPush. Member numbers count within one
    /// message, so bytes of one can't be read as the other.
    /// </summary>
    [ProtoMember(2)] public int vitalityValue { get; set; }
}

[ProtoContract, ForSend(7783), ForRecv(7783)]
public class GetCrazyAwardReq : Record
{
    public const short OP = 7783;

    [ProtoMember(1)] public int cfgId { get; set; }
}

[ProtoContract, ForSend(6675), ForRecv(6675)]
public class GetCrazyAwardRes : Record
{
    public const short OP = 6675;

    [ProtoMember(1)] public List<ItemBriefInfo> items { get; } = [];
    /// <summary>
    /// cfgId is number 1 in GetCrazyAwardReq and 2 here, behind the items.
    /// </summary>
    [ProtoMember(2)] public int cfgId { get; set; }
}

[ProtoContract, ForSend(6676), ForRecv(6676)]
public class GetConsumeRankReq : Record
{
    public const short OP = 6676;
}

[ProtoContract, ForSend(6677), ForRecv(6677)]
public class GetConsumeRankRes : Record
{
    public const short OP = 6677;

    /// <summary>
    /// The one member has number 4, not 1; the number is part of the wire format and has to stay.
    /// </summary>
    [ProtoMember(4)] public List<RankInfo> rankInfo { get; } = [];

    [ProtoContract]
    public class RankInfo : Record
    {
        /// <summary>
        /// Rank and diamonds are required in this list entry, so zeros are written; in
        /// GetPersonalInfoRes the same two names are optional and a zero is left out.
        /// </summary>
        [ProtoMember(1, IsRequired = true)] public int rank { get; set; }
        [ProtoMember(2, IsRequired = true)] public string roleName { get; set; }
        [ProtoMember(3, IsRequired = true)] public int diamonds { get; set; }
    }
}

[ProtoContract, ForSend(6678), ForRecv(6678)]
public class GetPersonalInfoReq : Record
{
    public const short OP = 6678;
}

[ProtoContract, ForSend(6679), ForRecv(6679)]
public class GetPersonalInfoRes : Record
{
    public const short OP = 6679;

    [ProtoMember(1)] public int rank { get; set; }
    [ProtoMember(2)] public int diamonds { get; set; }
}

/// <summary>
/// The name has no Req ending, but its rankType is matched by the one in GetVitalityRankRes.
/// </summary>
[ProtoContract, ForSend(18090), ForRecv(18090)]
public class GetVitalityRank : Record
{
    public const short OP = 18090;

    [ProtoMember(1)] public int rankType { get; set; }
}

[ProtoContract, ForSend(18091), ForRecv(18091)]
public class GetVitalityRankRes : Record
{
    public const short OP = 18091;

    /// <summary>
    /// Required here and optional in GetVitalityRank: a type of 0 is missing from the request's
    /// bytes but written in the reply. Both read as 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int rankType { get; set; }
    [ProtoMember(2)] public List<VitalityRankInfo> rankInfo { get; } = [];
    [ProtoMember(3)] public int myRank { get; set; }
    [ProtoMember(4)] public int myScore { get; set; }
    [ProtoMember(5)] public int refreshTime { get; set; }
}

[ProtoContract, ForSend(18092), ForRecv(18092)]
public class WorshipInfoPush : Record
{
    public const short OP = 18092;

    [ProtoMember(1)] public long roleId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(4), DefaultValue("")] public string guildName { get; set; } = "";
    [ProtoMember(5)] public int roleType { get; set; }
    [ProtoMember(6)] public int gameId { get; set; }
    [ProtoMember(7)] public int type { get; set; }
}

[ProtoContract, ForSend(261), ForRecv(261)]
public class GetTreasureMapReq : Record
{
    public const short OP = 261;

    [ProtoMember(1, IsRequired = true)] public long uId { get; set; }
    /// <summary>
    /// Left unset, count is not written and reads as 0, not 1, so a sender that means one has to
    /// set it.
    /// </summary>
    [ProtoMember(2)] public int count { get; set; }
}

[ProtoContract, ForSend(263), ForRecv(263)]
public class GetTreasureMapRes : Record
{
    public const short OP = 263;
}

[ProtoContract, ForSend(2299), ForRecv(2299)]
public class AbandonTreasureReq : Record
{
    public const short OP = 2299;

    [ProtoMember(1, IsRequired = true)] public int mapIdx { get; set; }
}

[ProtoContract, ForSend(249), ForRecv(249)]
public class AbandonTreasureRes : Record
{
    public const short OP = 249;

    /// <summary>
    /// The request's mapIdx is required and this one is not. Index 0 is therefore left out here and
    /// still reads back as 0.
    /// </summary>
    [ProtoMember(1)] public int mapIdx { get; set; }
}

[ProtoContract]
public class ItemBriefInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
    /// <summary>
    /// The count is a long, while itemCount in AwardInfo and num in ActTemplateRewards are ints, so
    /// copying from here to there needs a range check.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public long count { get; set; }
    [ProtoMember(3)] public long uId { get; set; }
}

[ProtoContract]
public class TreasurePoint : Record
{
    [ProtoMember(1, IsRequired = true)] public int idx { get; set; }
    [ProtoMember(2, IsRequired = true)] public int taskId { get; set; }
    /// <summary>
    /// Ready equals the DefaultValue and is not written; the reader keeps the initial value, so it
    /// gets Ready back. The initial value goes straight into the backing field, without the setter
    /// and its call of Listed. Without it the field would start at 0, which names no PointStatus.
    /// </summary>
    [ProtoMember(3), DefaultValue(PointStatus.Ready)] public PointStatus status { get; set => field = Listed(value); } = PointStatus.Ready;

    public enum PointStatus
    {
        Ready = 1,
        Running = 2,
        Finished = 3,
    }
}

[ProtoContract]
public class TreasureMapInfo : Record
{
    [ProtoMember(1)] public List<TreasurePoint> points { get; } = [];
    [ProtoMember(2, IsRequired = true)] public int treasureCfgId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int idx { get; set; }
}

[ProtoContract, ForSend(3722), ForRecv(3722)]
public class TreasureMapInfoNty : Record
{
    public const short OP = 3722;

    /// <summary>
    /// Null until set or read, since nothing creates it here; check it before using points or idx.
    /// </summary>
    [ProtoMember(1)] public TreasureMapInfo treasureMapInfo { get; set; }
    /// <summary>
    /// A message without this member means Update. For example, Del is written as 2, but Update is
    /// dropped by the writer and comes back from the initial value.
    /// </summary>
    [ProtoMember(2), DefaultValue(NtyStatus.Update)] public NtyStatus ntyStatus { get; set => field = Listed(value); } = NtyStatus.Update;

    /// <summary>
    /// The numbers differ from those of ActivityItemChangeNty.UpdateType.UDT: 1 is Update here and
    /// Del there, and Add is 3 here and 0 there. Never cast one to the other.
    /// </summary>
    public enum NtyStatus
    {
        Update = 1,
        Del = 2,
        Add = 3,
    }
}

/// <summary>
/// It has an OP but neither ForSend nor ForRecv; here it travels as an entry in the list of
/// UpdateAwardPush.
/// </summary>
[ProtoContract]
public class UpdateAcInfo : Record
{
    public const short OP = 478;

    [ProtoMember(1, IsRequired = true)] public int acId { get; set; }
    [ProtoMember(2, IsRequired = true)] public AcStep.STEP status { get; set => field = Listed(value); }

    [ProtoContract]
    public class AcStep : Record
    {
        /// <summary>
        /// Start is 2 in STEP, in ActiveStatus.AS and in ActivityStep.ACT, but Close is 4 here and
        /// 3 in the other two, so the three can't be cast to each other.
        /// </summary>
        public enum STEP
        {
            Ready = 1,
            Start = 2,
            Finish = 3,
            Close = 4,
        }
    }
}

[ProtoContract, ForSend(6266), ForRecv(6266)]
public class UpdateAwardPush : Record
{
    public const short OP = 6266;

    [ProtoMember(1)] public List<UpdateAcInfo> ac { get; } = [];
}

[ProtoContract, ForSend(6265), ForRecv(6265)]
public class UpdateAwardReq : Record
{
    public const short OP = 6265;

    [ProtoMember(1)] public int acId { get; set; }
}

/// <summary>
/// The reply's number, 6264, is one below the request's 6265, whereas GetUpdateAwardRes is one
/// above its request. No rule links the two, so look numbers up through OP.
/// </summary>
[ProtoContract, ForSend(6264), ForRecv(6264)]
public class UpdateAwardRes : Record
{
    public const short OP = 6264;
}

[ProtoContract]
public class VitalityRankInfo : Record
{
    [ProtoMember(1)] public int rank { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public int profession { get; set; }
    [ProtoMember(4)] public int score { get; set; }
    [ProtoMember(5)] public int itemId { get; set; }
}

[ProtoContract, ForSend(19201), ForRecv(19201)]
public class ActTemplatePush : Record
{
    public const short OP = 19201;

    [ProtoMember(1, IsRequired = true)] public bool is_open { get; set; }
    [ProtoMember(2), DefaultValue("")] public string skin { get; set; } = "";
}

[ProtoContract, ForSend(19206), ForRecv(19206)]
public class ActTemplateRedDotsHintPush : Record
{
    public const short OP = 19206;

    /// <summary>
    /// The tabs are the same record as in GetActTemplateInfoRes, so name can be used to find the
    /// tab that an earlier reply brought.
    /// </summary>
    [ProtoMember(1)] public List<ActTemplateTabs> tabs { get; } = [];
}

[ProtoContract]
public class ActTemplateTabs : Record
{
    [ProtoMember(1, IsRequired = true)] public string name { get; set; }
    [ProtoMember(2)] public bool is_active { get; set; }
    [ProtoMember(3)] public bool red_dots_hint { get; set; }
    [ProtoMember(4)] public int title { get; set; }
}

/// <summary>
/// A task holds its rewards and conditions, and a condition its extra_infos, so one
/// GetActTemplateInfoRes brings the whole tree and no second request is needed for the details.
/// </summary>
[ProtoContract]
public class ActTemplateTasks : Record
{
    [ProtoMember(1, IsRequired = true)] public string id { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3)] public List<ActTemplateRewards> rewards { get; } = [];
    [ProtoMember(4)] public List<ActTemplateConditions> conditions { get; } = [];
    /// <summary>
    /// Zero is a real state here but is not written, so an open task arrives without this member
    /// and reads as 0.
    /// </summary>
    [ProtoMember(5)] public int status { get; set; } // 0 open, 1 done, 2 drawn
}

[ProtoContract]
public class ActTemplateConditions : Record
{
    [ProtoMember(1, IsRequired = true)] public string name { get; set; }
    /// <summary>
    /// A missing member reads as 0 and so also means no limit.
    /// </summary>
    [ProtoMember(2)] public int num { get; set; } // 0: no limit
    [ProtoMember(3)] public List<ActTemplateExtraInfos> extra_infos { get; } = [];
}

[ProtoContract]
public class ActTemplateExtraInfos : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public class ActTemplateRewards : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public class ActTemplateExchangeRecords : Record
{
    /// <summary>
    /// The id is a string here, as in ActTemplateTasks, while the ids in ActTemplateRewards and
    /// ActTemplateExtraInfos are ints.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public string id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public class ActiveCenterInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Until set this is 0, which is not in the AS enum; set it before writing, because a required
    /// member goes out whatever it holds.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public ActiveStatus.AS status { get; set => field = Listed(value); }
    /// <summary>
    /// Only zero is left off the wire. No limit, as -1, is written, so a missing member means that
    /// no times remain, not that there is no limit.
    /// </summary>
    [ProtoMember(3)] public int remainTimes { get; set; } // -1: no limit

    [ProtoContract]
    public class ActiveStatus : Record
    {
        public enum AS
        {
            Wait = 1,
            Start = 2,
            Close = 3,
            NotOpen = 4,
            PrepareOpen = 5,
        }
    }
}

[ProtoContract, ForSend(8829), ForRecv(8829)]
public class ActiveCenterLoginPush : Record
{
    public const short OP = 8829;

    [ProtoMember(1)] public List<ActiveCenterInfo> activeInfos { get; } = [];
    [ProtoMember(2)] public long serverTime { get; set; }
}

/// <summary>
/// The members and their numbers are the same as in ActiveCenterLoginPush; the message number alone
/// tells the two apart, so keep both layouts in step.
/// </summary>
[ProtoContract, ForSend(8830), ForRecv(8830)]
public class ActiveChangeNty : Record
{
    public const short OP = 8830;

    [ProtoMember(1)] public List<ActiveCenterInfo> activeInfos { get; } = [];
    [ProtoMember(2)] public long serverTime { get; set; }
}

/// <summary>
/// The request has no body, and its reply brings just serverTime, without the activeInfos of the
/// two messages above.
/// </summary>
[ProtoContract, ForSend(8831), ForRecv(8831)]
public class ActiveCenterPushReq : Record
{
    public const short OP = 8831;
}

[ProtoContract, ForSend(8832), ForRecv(8832)]
public class ActiveCenterPushRes : Record
{
    public const short OP = 8832;

    [ProtoMember(1)] public long serverTime { get; set; }
}

[ProtoContract]
public class ActivityInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public bool canGetFlag { get; set; }
    [ProtoMember(3)] public bool firstOpen { get; set; }
    [ProtoMember(4)] public bool overdueFlag { get; set; }
}

[ProtoContract, ForSend(778), ForRecv(778)]
public class ActivityLoginPush : Record
{
    public const short OP = 778;

    [ProtoMember(1)] public List<ActivityInfo> activitiesInfo { get; } = [];
    /// <summary>
    /// The start day and the timeouts come with this message but not with ActivityChangeNty, which
    /// brings the activity records alone; a receiver has to keep them from here.
    /// </summary>
    [ProtoMember(2)] public int startDay { get; set; }
    [ProtoMember(3)] public List<int> endTimeouts { get; } = []; // seconds
}

[ProtoContract, ForSend(6713), ForRecv(6713)]
public class ActivityChangeNty : Record
{
    public const short OP = 6713;

    [ProtoMember(1)] public List<ActivityInfo> activitiesInfo { get; } = [];
}

[ProtoContract]
public class ActivityItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public int activityId { get; set; }
    [ProtoMember(3)] public bool canGetFlag { get; set; }
    [ProtoMember(4, IsRequired = true)] public ActivityStep.ACT status { get; set => field = Listed(value); }
    [ProtoMember(5)] public List<int> timeout { get; } = [];
    [ProtoMember(6)] public List<int> progress { get; } = [];
    [ProtoMember(7)] public bool hasGetPrize { get; set; }
    /// <summary>
    /// Null until set or read, and a null is not written, so a reader has to expect an item without
    /// it. DayInfo holds a list of the same type.
    /// </summary>
    [ProtoMember(8)] public RawInfo rawInfo { get; set; }

    [ProtoContract]
    public class ActivityStep : Record
    {
        public enum ACT
        {
            Ready = 1,
            Start = 2,
            Close = 3,
        }
    }
}

[ProtoContract, ForSend(922), ForRecv(922)]
public class ActivityItemChangeNty : Record
{
    public const short OP = 922;

    [ProtoMember(1)] public List<ActivityItemInfo> activitiesInfo { get; } = [];
    /// <summary>
    /// Add is 0, the value the property has before it is set. Without IsRequired an Add would be
    /// left out; with it, the 0 is written and the kind of change is always stated.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public UpdateType.UDT updateType { get; set => field = Listed(value); }

    [ProtoContract]
    public class UpdateType : Record
    {
        /// <summary>
        /// The numbers go 0, 1, 3; 2 names no member, so don't loop over them as a run.
        /// </summary>
        public enum UDT
        {
            Add = 0,
            Del = 1,
            Update = 3,
        }
    }
}

[ProtoContract, ForSend(805), ForRecv(805)]
public class ActivityUpdateInfo : Record
{
    public const short OP = 805;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int startDay { get; set; }
}

[ProtoContract]
public class AllCrazyInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
    /// <summary>
    /// Any other state, such as 0, has no name here; a 0 is left out by the writer and read back as
    /// 0.
    /// </summary>
    [ProtoMember(2)] public int status { get; set; } // 1 done, 2 drawn
}

[ProtoContract]
public class AwardInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(2)] public int itemCount { get; set; }
    [ProtoMember(3, IsRequired = true)] public ItemFirstType.IFT itemFirstType { get; set => field = Listed(value); }
    [ProtoMember(4)] public bool hadFlag { get; set; }
    [ProtoMember(5)] public int petCfgId { get; set; }
    [ProtoMember(6)] public int petOldStar { get; set; }
}

[ProtoContract]
public class AwardRecordInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2)] public int lastAwardTime { get; set; }
}

[ProtoContract, ForSend(6391), ForRecv(6391)]
public class RemoveAcPush : Record
{
    public const short OP = 6391;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
}

[ProtoContract]
public class DBAchievementItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int linkSystem { get; set; }
    /// <summary>
    /// Required, yet null until set; a null is left off the wire, so the writer has to fill it in
    /// for the record to be complete.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public AchievementItemInfo info { get; set; }
}

[ProtoContract]
public class DBActiveCenterInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int remainTimes { get; set; }
    [ProtoMember(3)] public bool runFlag { get; set; }
    /// <summary>
    /// This is a plain int, so a value is kept as given, without the pass through Listed that
    /// ActiveCenterInfo.status has.
    /// </summary>
    [ProtoMember(4)] public int runStatus { get; set; }
}

[ProtoContract]
public class DBActivityItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public int activityId { get; set; }
    [ProtoMember(3)] public List<int> roleIds { get; } = [];
}

[ProtoContract]
public class DBLuckDrawInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int drawId { get; set; }
    [ProtoMember(2)] public bool open { get; set; }
    [ProtoMember(3)] public int drawedTimes { get; set; }
    [ProtoMember(4)] public List<DrawResultInfo> resultInfos { get; } = [];
    /// <summary>
    /// Here the dropped value is -1, not 0: a time of 0 is written, and a record without the member
    /// reads back as -1. Changing the initial value alone to 0 would turn each stored -1 into 0 on
    /// reading.
    /// </summary>
    [ProtoMember(5), DefaultValue(-1)] public int lastRefreshTime { get; set; } = -1;
    [ProtoMember(6)] public int hadTimes { get; set; }
    [ProtoMember(7)] public int diamondTimes { get; set; }
}

/// <summary>
/// It has an OP but neither ForSend nor ForRecv, as do UpdateAcInfo and SubTab.
/// </summary>
[ProtoContract]
public class DayInfo : Record
{
    public const short OP = 279;

    [ProtoMember(1, IsRequired = true)] public int startDay { get; set; }
    [ProtoMember(2)] public List<RawInfo> rawInfo { get; } = [];
}

[ProtoContract]
public class DbAc : Record
{
    /// <summary>
    /// Optional here, unlike typeId in DBActivityItemInfo, so a type of 0 leaves no trace in the
    /// bytes and reads back as 0.
    /// </summary>
    [ProtoMember(1)] public int typeId { get; set; }
    [ProtoMember(2)] public List<DbAcItem> acItemInfo { get; } = [];
    [ProtoMember(3)] public int curData { get; set; }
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
    /// <summary>
    /// Both indexes are required, so the first map and point, at index 0, are written like the
    /// others, and -1 stays distinct from them.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int pointIdx { get; set; } // -1: all are dug
}

[ProtoContract, ForSend(2671), ForRecv(2671)]
public class SearchTreasureRes : Record
{
    public const short OP = 2671;

    [ProtoMember(1)] public int mapIdx { get; set; }
    /// <summary>
    /// Optional, unlike in the request: point 0 is left out and reads as 0, while -1 is written.
    /// </summary>
    [ProtoMember(2)] public int pointIdx { get; set; }
}

[ProtoContract]
public class TargetTaskInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int targetID { get; set; }
    /// <summary>
    /// Passed through Listed on assignment; the starting 0 is outside GetRewardStatus, so whoever
    /// builds the record for the open server messages has to set a status.
    /// </summary>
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

/// <summary>
/// Like Tab, this has no serialized members and gives its enum a scope. Lv and Fighting have the
/// same numbers, 1 and 2, as in RankingType.ENUM, but the lists part from 3 on.
/// </summary>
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
    /// <summary>
    /// Type is written even at 0, while an Id of 0 is left out, so a record with both at zero takes
    /// two bytes.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int Type { get; set; }
    [ProtoMember(2)] public int Id { get; set; }
}

/// <summary>
/// The message has no members; its arrival is all that it tells.
/// </summary>
[ProtoContract, ForSend(160), ForRecv(160)]
public class ActiveSettleNty : Record
{
    public const short OP = 160;
}
