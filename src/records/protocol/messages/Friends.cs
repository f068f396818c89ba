/*
 * Defines protobuf-net messages for the buddy system: recommending, looking up, adding, approving,
 * removing and blacklisting people, along with renaming a role. Requests mostly name a person by a
 * long id, and the replies return data, echo the id or carry nothing. BuddyInfo is the summary
 * shared by the list, invite, lookup and update messages, and BuddyInfoExt adds detailed stats in
 * FindBuddyRes. BuddyInfos holds whole lists, while BuddyUpdateNotice describes changes by kind.
 * Types without an op number are parts of other messages or holders for enums.
 */
namespace Package;

[ProtoContract, ForSend(138), ForRecv(138)]
public class GetRecommendFriendListReq : Record
{
    public const short OP = 138;

    [ProtoMember(1)] public int num { get; set; }
}

[ProtoContract, ForSend(139), ForRecv(139)]
public class GetRecommendFriendListRes : Record
{
    public const short OP = 139;

    [ProtoMember(1)] public List<BuddyInfo> Info { get; } = [];
}

[ProtoContract, ForSend(814), ForRecv(814)]
public class RefreshBuddyInfoReq : Record
{
    public const short OP = 814;
}

/// <summary>
/// Carries no buddy data, so a caller cannot refresh its lists from this reply; the type that holds
/// the full lists is BuddyInfos, op 435.
/// </summary>
[ProtoContract, ForSend(816), ForRecv(816)]
public class RefreshBuddyInfoRes : Record
{
    public const short OP = 816;
}

[ProtoContract, ForSend(761), ForRecv(761)]
public class LookUpBuddyInfoReq : Record
{
    public const short OP = 761;

    [ProtoMember(1, IsRequired = true)] public string name { get; set; }
}

[ProtoContract, ForSend(763), ForRecv(763)]
public class LookUpBuddyInfoRes : Record
{
    public const short OP = 763;

    [ProtoMember(1)] public List<BuddyInfo> buddyInfos { get; } = [];
}

/// <summary>
/// Has ForRecv but no ForSend, unlike the other numbered messages here, so it is marked for one
/// direction.
/// </summary>
[ProtoContract, ForRecv(742)]
public class MakeFriendsNotify : Record
{
    public const short OP = 742;

    [ProtoMember(1, IsRequired = true)] public BuddyInfo info { get; set; }
}

/// <summary>
/// Has the same member name, tag and type as InviteAgreeInfos, so the bytes cannot tell the two
/// apart; the op number does, 495 here against 689 there.
/// </summary>
[ProtoContract, ForSend(495), ForRecv(495)]
public class InviteInfos : Record
{
    public const short OP = 495;

    [ProtoMember(1)] public List<BuddyInfo> otherInviteInfos { get; } = [];
}

[ProtoContract, ForSend(689), ForRecv(689)]
public class InviteAgreeInfos : Record
{
    public const short OP = 689;

    [ProtoMember(1)] public List<BuddyInfo> otherInviteInfos { get; } = [];
}

[ProtoContract]
public class InviteInfo : Record
{
    /// <summary>
    /// OtherInvite is 0, a value protobuf-net would otherwise leave out. IsRequired puts it in the
    /// bytes, so an invite is stated outright and not implied by a missing field.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public InviteType.IMT type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public long id { get; set; }
    [ProtoMember(3, IsRequired = true)] public BuddyInfo buddyInfo { get; set; }
    [ProtoMember(4, IsRequired = true)] public long buildTime { get; set; }
}

[ProtoContract]
public class InviteType : Record
{
    public enum IMT
    {
        OtherInvite = 0,
        OtherAgree = 1,
    }
}

[ProtoContract, ForSend(785), ForRecv(785)]
public class IgnoreApplicantReq : Record
{
    public const short OP = 785;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
}

[ProtoContract, ForSend(787), ForRecv(787)]
public class IgnoreApplicantRes : Record
{
    public const short OP = 787;

    /// <summary>
    /// Optional here though required in the request: an id of 0 is not written and reads back as 0,
    /// the same as no id.
    /// </summary>
    [ProtoMember(1)] public long id { get; set; }
}

[ProtoContract, ForSend(443), ForRecv(443)]
public class DelBuddyReq : Record
{
    public const short OP = 443;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
}

/// <summary>
/// Echoes no id, unlike the blacklist replies, so a caller that must drop the person from its own
/// list has to remember the id it put in DelBuddyReq.
/// </summary>
[ProtoContract, ForSend(445), ForRecv(445)]
public class DelBuddyRes : Record
{
    public const short OP = 445;
}

[ProtoContract, ForSend(750), ForRecv(750)]
public class MoveToBlackListReq : Record
{
    public const short OP = 750;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
}

[ProtoContract, ForSend(752), ForRecv(752)]
public class MoveToBlackListRes : Record
{
    public const short OP = 752;

    [ProtoMember(1)] public long id { get; set; }
    /// <summary>
    /// Stranger is skipped on writing and restored by the initializer. Without the initializer a
    /// skipped relation would read as 0, which BR does not name. The initializer fills the backing
    /// field directly, so Listed sees later assignments but not this first value.
    /// </summary>
    [ProtoMember(2), DefaultValue(BuddyRelation.BR.Stranger)] public BuddyRelation.BR relation { get; set => field = Listed(value); } = BuddyRelation.BR.Stranger;
}

[ProtoContract, ForSend(971), ForRecv(971)]
public class ExcludeFromBlackListReq : Record
{
    public const short OP = 971;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
}

[ProtoContract, ForSend(973), ForRecv(973)]
public class ExcludeFromBlackListRes : Record
{
    public const short OP = 973;

    [ProtoMember(1)] public long id { get; set; }
    [ProtoMember(2), DefaultValue(BuddyRelation.BR.Stranger)] public BuddyRelation.BR relation { get; set => field = Listed(value); } = BuddyRelation.BR.Stranger;
}

[ProtoContract, ForSend(492), ForRecv(492)]
public class FindBuddyReq : Record
{
    public const short OP = 492;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
}

[ProtoContract, ForSend(494), ForRecv(494)]
public class FindBuddyRes : Record
{
    public const short OP = 494;

    /// <summary>
    /// This and infoExt stay null when the reply leaves them out, so test them before use. The
    /// lists in this class are created with the object and can be empty but not null.
    /// </summary>
    [ProtoMember(1)] public BuddyInfo info { get; set; }
    [ProtoMember(2)] public BuddyInfoExt infoExt { get; set; }
    [ProtoMember(3)] public List<WearEquipInfo> equipInfos { get; } = [];
    [ProtoMember(4)] public List<BuddyPetFormation> petFormation { get; } = [];
    [ProtoMember(5)] public List<string> fashionList { get; } = [];
    [ProtoMember(6)] public WearWingInfo wearWing { get; set; }
    [ProtoMember(7)] public int modelId { get; set; }
    [ProtoMember(8)] public List<magicBrief> magicList { get; } = [];
}

[ProtoContract]
public class magicBrief : Record
{
    [ProtoMember(1)] public int magicId { get; set; }
    [ProtoMember(2)] public int magicType { get; set; }
    [ProtoMember(3)] public int magicLv { get; set; }
}

[ProtoContract, ForSend(112), ForRecv(112)]
public class RoleReNameReq : Record
{
    public const short OP = 112;

    [ProtoMember(1, IsRequired = true)] public string newName { get; set; }
}

[ProtoContract, ForSend(113), ForRecv(113)]
public class RoleReNameRes : Record
{
    public const short OP = 113;

    [ProtoMember(1), DefaultValue("")] public string newName { get; set; } = "";
}

/// <summary>
/// Used by many messages here, so a changed tag or type alters the bytes of them all. The first
/// five members are required and are written even at 0, while vipLv and online are left out at 0
/// and false.
/// </summary>
[ProtoContract]
public class BuddyInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int career { get; set; }
    [ProtoMember(4, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(5, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(6)] public int vipLv { get; set; }
    [ProtoMember(7)] public bool online { get; set; }
    [ProtoMember(8), DefaultValue(BuddyRelation.BR.Stranger)] public BuddyRelation.BR relation { get; set => field = Listed(value); } = BuddyRelation.BR.Stranger;
}

[ProtoContract]
public class BuddyRelation : Record
{
    /// <summary>
    /// Plain values, not bit flags, although BuddyBlack (3) equals Buddy (1) combined with
    /// StrangerBlack (2). Compare with ==: a mask test such as (relation &amp; Buddy) != 0 would
    /// also accept BuddyBlack. There is no member for 0.
    /// </summary>
    public enum BR
    {
        Buddy = 1,
        StrangerBlack = 2,
        BuddyBlack = 3,
        Stranger = 4,
    }
}

[ProtoContract, ForSend(435), ForRecv(435)]
public class BuddyInfos : Record
{
    public const short OP = 435;

    /// <summary>
    /// The lists are separate, and each entry also has its own relation. Moving an entry from
    /// buddies to blackLists leaves that relation as it was, so update both.
    /// </summary>
    [ProtoMember(1)] public List<BuddyInfo> buddies { get; } = [];
    [ProtoMember(2)] public List<BuddyInfo> applicants { get; } = [];
    [ProtoMember(3)] public List<BuddyInfo> blackLists { get; } = [];
}

[ProtoContract, ForSend(737), ForRecv(737)]
public class BuddyUpdateNotice : Record
{
    public const short OP = 737;

    /// <summary>
    /// Each entry has its own type and buddies, so one notice can mix kinds, for example an Add
    /// entry with two people followed by a Del entry with one.
    /// </summary>
    [ProtoMember(1)] public List<BuddyUpdateInfo> infos { get; } = [];
}

[ProtoContract]
public class BuddyUpdateInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public BuddyUpdateType.BUT type { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<BuddyInfo> buddies { get; } = [];
}

[ProtoContract]
public class BuddyUpdateType : Record
{
    /// <summary>
    /// The numbers go into the bytes and skip 2, with Update at 3. Don't renumber them to close the
    /// gap or use them as indexes into a three-item array.
    /// </summary>
    public enum BUT
    {
        Add = 0,
        Del = 1,
        Update = 3,
    }
}

/// <summary>
/// No member is required, so a stat of 0 is left out and cannot be told from one that was never
/// filled in. The two experience members are long, while the combat stats are int.
/// </summary>
[ProtoContract]
public class BuddyInfoExt : Record
{
    [ProtoMember(1)] public int hp { get; set; }
    [ProtoMember(2)] public int atk { get; set; }
    [ProtoMember(3)] public int defence { get; set; }
    [ProtoMember(4)] public int pveAtk { get; set; }
    [ProtoMember(5)] public int pvpAtk { get; set; }
    [ProtoMember(6)] public int hitRatio { get; set; }
    [ProtoMember(7)] public int dodgeRatio { get; set; }
    [ProtoMember(8)] public int critRatio { get; set; }
    [ProtoMember(9)] public int decritRatio { get; set; }
    [ProtoMember(10)] public int critHurtAddRatio { get; set; }
    [ProtoMember(11)] public int parryRatio { get; set; }
    [ProtoMember(12)] public int deparryRatio { get; set; }
    [ProtoMember(13)] public int parryHurtDeRatio { get; set; }
    [ProtoMember(14)] public int suckBloodScale { get; set; }
    [ProtoMember(15)] public int hurtAddRatio { get; set; }
    [ProtoMember(16)] public int hurtDeRatio { get; set; }
    [ProtoMember(17)] public int pveHurtAddRatio { get; set; }
    [ProtoMember(18)] public int pveHurtDeRatio { get; set; }
    [ProtoMember(19)] public int pvpHurtAddRatio { get; set; }
    [ProtoMember(20)] public int pvpHurtDeRatio { get; set; }
    [ProtoMember(21)] public long expLmt { get; set; }
    [ProtoMember(22)] public long exp { get; set; }
}

[ProtoContract, ForSend(4832), ForRecv(4832)]
public class BeInvitedByFriendNty : Record
{
    public const short OP = 4832;

    [ProtoMember(1, IsRequired = true)] public string friendName { get; set; }
}

[ProtoContract, ForSend(431), ForRecv(431)]
public class AddBuddyReq : Record
{
    public const short OP = 431;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2)] public bool newBuddy { get; set; }
}

/// <summary>
/// Empty, while ApproveApplicantRes returns an id, so the person this answers for is known only
/// from the AddBuddyReq that was sent.
/// </summary>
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
