/*
 * Defines protobuf-net messages for starting fights and settling them, plus the choice of a pet
 * for mining. Requests and replies are separate types with their own op numbers, and no member
 * ties a reply to its request. Several have no members, so the op number is all they say.
 * SettleDungeonReq is the large one: it reports how a dungeon fight ended. Member tags identify
 * fields in the bytes, so renumbering one breaks any peer that still uses the old number.
 */
namespace Package;

[ProtoContract, ForSend(712), ForRecv(712)]
public class SettleDungeonReq : Record
{
    public const short OP = 712;

    /// <summary>
    /// Starts as true, and DefaultValue(true) makes protobuf-net skip true and write only false. A
    /// sender that leaves this flag alone therefore reports a death. Changing the initializer
    /// without the attribute would make a skipped value read back differently.
    /// </summary>
    [ProtoMember(1), DefaultValue(true)] public bool selfDead { get; set; } = true;
    [ProtoMember(2), DefaultValue(true)] public bool friendDead { get; set; } = true;
    [ProtoMember(3)] public bool targetDead { get; set; }
    [ProtoMember(4), DefaultValue(true)] public bool npcDead { get; set; } = true;
    [ProtoMember(5)] public bool npcArrivedDst { get; set; }
    [ProtoMember(6)] public bool allPetNotDead { get; set; }
    [ProtoMember(7)] public int minimumHpPcnt { get; set; }
    [ProtoMember(8)] public int minimumHpPcntPet { get; set; }
    [ProtoMember(9)] public int remainingHpPcnt { get; set; }
    /// <summary>
    /// A value of 1000000 is skipped on writing and restored by the initializer, while 0 differs
    /// from the default and is written.
    /// </summary>
    [ProtoMember(10), DefaultValue(1000000)] public int killTargetUsedTime { get; set; } = 1000000;
    [ProtoMember(11)] public List<int> summonedPetTypeIds { get; } = [];
    [ProtoMember(12)] public List<int> fittedPetTypeIds { get; } = [];
    [ProtoMember(13)] public int treat { get; set; }
    [ProtoMember(14)] public bool isWin { get; set; }
    [ProtoMember(15)] public int elapseSec { get; set; }
    /// <summary>
    /// Separate from npcDead and with the opposite start: in an untouched message npcDead is true
    /// and this is false.
    /// </summary>
    [ProtoMember(16)] public bool anyNpcDead { get; set; }
    [ProtoMember(20)] public List<DeadMonster> deadMonster { get; } = [];
    [ProtoMember(21)] public int tick { get; set; }

    [ProtoContract]
    public class DeadMonster : Record
    {
        [ProtoMember(1, IsRequired = true)] public int monsterId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int monsterCount { get; set; }
    }
}

[ProtoContract, ForSend(714), ForRecv(714)]
public class SettleDungeonRes : Record
{
    public const short OP = 714;

    [ProtoMember(1)] public ChallengeResult result { get; set; }
}

[ProtoContract, ForSend(3411), ForRecv(3411)]
public class SettleHookNty : Record
{
    public const short OP = 3411;

    /// <summary>
    /// RS has no member equal to 0, so an unassigned reason is an unnamed value that IsRequired
    /// still writes; set it before sending. Assignments pass through Listed before they are stored.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public Reason.RS settleReason { get; set => field = Listed(value); }
    [ProtoMember(2)] public bool revengeFlag { get; set; }

    [ProtoContract]
    public class Reason : Record
    {
        public enum RS
        {
            ActiveExit = 1,
            SelfDead = 2,
            TimeOut = 3,
            Close = 4,
            Revenge = 5,
            Logout = 6,
            UnKnow = 100,
        }
    }
}

[ProtoContract, ForSend(272), ForRecv(272)]
public class SettlementAwardsNty : Record
{
    public const short OP = 272;

    [ProtoMember(1)] public bool isClose { get; set; }
    /// <summary>
    /// Get-only and created empty, so fill it with Add instead of assigning a list. An empty list
    /// writes nothing, which makes "no awards" and a missing field look the same to the reader.
    /// </summary>
    [ProtoMember(2)] public List<ItemBriefInfo> awards { get; } = [];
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

[ProtoContract, ForSend(1795), ForRecv(1795)]
public class StartToFightReq : Record
{
    public const short OP = 1795;

    [ProtoMember(1, IsRequired = true)] public string blockId { get; set; }
}

[ProtoContract, ForSend(1797), ForRecv(1797)]
public class StartToFightRes : Record
{
    public const short OP = 1797;

    [ProtoMember(1)] public int copyId { get; set; }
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
public class StarAndScoreSeg : Record
{
    [ProtoMember(1, IsRequired = true)] public int starSeg { get; set; }
    [ProtoMember(2, IsRequired = true)] public int scoreSeg { get; set; }
}

[ProtoContract, ForSend(215), ForRecv(215)]
public class StartFightReq : Record
{
    public const short OP = 215;
}

[ProtoContract, ForSend(218), ForRecv(218)]
public class StartFightRes : Record
{
    public const short OP = 218;
}
