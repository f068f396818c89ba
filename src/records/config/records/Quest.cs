/*
 * Holds the rows of the quest side of the game's configuration: tasks, the people and dialogues
 * they use, drops, daily goals, achievements, bounties and timed scene events. The classes carry
 * data only; a protobuf serializer fills them and matches members by the number in ProtoMember, so
 * a member may be renamed on the wire's account but not renumbered. Rows point at one another by
 * plain int ids, and RefersTo names the table such an id belongs to where one is declared. Control
 * starts at a task: RenWuPeiZhi leads to NPC rows, to DuiHuaPeiZhi lines and to DiaoLuo for what
 * it pays. Daily goals pair with MZhaoHui by id, and bounty chests depend on the score bands of
 * XuanShangJiFenDuan.
 */
namespace GameData;

/// <summary>All tasks. Drops are rule ids of DiaoLuo.</summary>
[ProtoContract]
public class RenWuPeiZhi : Record
{
    /// <summary>
    /// IsRequired makes the serializer write the value even when it is 0. Numbers without it are
    /// left out when 0 and read back as 0, so for them absent and zero are the same thing.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    // 1 main, 2 branch, 3 ring, 4 guild, 5 second ring, 6 career, 7 artifact, 8 zero city, 9 rank, 10 treasure
    [ProtoMember(3)] public int taskType { get; set; }
    /// <summary>
    /// The chain is stored in both directions. To put task B between A and C, A.nextTask and
    /// C.frontTask both become B, and B gets frontTask A and nextTask C; changing one side only
    /// leaves the two directions in disagreement.
    /// </summary>
    [ProtoMember(4), RefersTo<RenWuPeiZhi>] public int frontTask { get; set; } // 0: none
    /// <summary>
    /// The 0 that ends a chain is not a row id, so code that follows the links has to test for it
    /// before it looks up a row.
    /// </summary>
    [ProtoMember(5), RefersTo<RenWuPeiZhi>] public int nextTask { get; set; } // 0: none
    [ProtoMember(6)] public int lv { get; set; } // that it takes
    [ProtoMember(7)] public int maxLv { get; set; }
    /// <summary>
    /// This and the two texts below are ids of ChineseData rows, not text, so they need a lookup
    /// before anything can be shown.
    /// </summary>
    [ProtoMember(8), RefersTo<ChineseData>] public int dramaIntroduce { get; set; }
    [ProtoMember(9), RefersTo<ChineseData>] public int targetContent { get; set; }
    [ProtoMember(10), RefersTo<ChineseData>] public int introduction { get; set; }
    /// <summary>
    /// The list has no setter, so the serializer adds to the instance made here. It is empty and
    /// not null when the row has no lines, and reading twice into one object would append to what
    /// is there.
    /// </summary>
    [ProtoMember(11), RefersTo<DuiHuaPeiZhi>] public List<int> dialogue1 { get; } = []; // DuiHuaPeiZhi rows, when it is taken
    [ProtoMember(12), RefersTo<DuiHuaPeiZhi>] public List<int> dialogue2 { get; } = []; // DuiHuaPeiZhi rows, when it is handed in
    /// <summary>
    /// The giver and the taker are separate ids, so one NPC that does both has to stand in both
    /// members.
    /// </summary>
    [ProtoMember(13), RefersTo<NPC>] public int linkNpc1 { get; set; } // gives it
    [ProtoMember(14), RefersTo<NPC>] public int linkNpc2 { get; set; } // takes it
    [ProtoMember(15), RefersTo<NPC>] public int instanceNpc { get; set; } // leads into the instance
    // 1 talk, 2 collect, 3 escort, 4 to 6, 11, 12, 16 fight, 13 transform, 15 collect artifact, 17 tame, 21, 22 hunt; most others open a
    // feature
    [ProtoMember(16)] public int type { get; set; }
    /// <summary>
    /// The numbers mean nothing without type: the same entry can stand for different things in a
    /// talk and in a fight. A change of type therefore calls for a new look at this list.
    /// </summary>
    [ProtoMember(17)] public List<int> target { get; } = []; // what type works with
    /// <summary>
    /// These are values of DiaoLuo.ruleId, not of DiaoLuo.id. One entry can therefore bring in
    /// several DiaoLuo rows, while reward below names its items directly.
    /// </summary>
    [ProtoMember(18), RefersTo<DiaoLuo>] public List<int> rewardId { get; } = [];
    [ProtoMember(19)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(20)] public int doubleReward { get; set; } // 1: more for diamonds
    [ProtoMember(21)] public List<int> lens { get; } = [];
    [ProtoMember(22)] public List<int> pathfinding { get; } = []; // 1: goes there by itself
    [ProtoMember(23)] public List<int> transferPoint { get; } = [];
    /// <summary>
    /// This switch and the two after it act at different ends of a task: this one when it is taken,
    /// the others when it is handed in. quickComplete only lifts the need to be near, while
    /// quickAchieve lifts the need to act.
    /// </summary>
    [ProtoMember(24)] public int quickReceive { get; set; } // 1: is taken by itself
    [ProtoMember(25)] public int quickComplete { get; set; } // 1: is handed in from afar
    [ProtoMember(26)] public int quickAchieve { get; set; } // 1: is handed in by itself
    [ProtoMember(27)] public int taskBranch { get; set; }
    /// <summary>
    /// The values are choices and not steps of a scale. For a task that is taken but not done, 1
    /// and 2 allow the travel and 3 does not; once it is done, 1 and 3 allow it and 2 does not.
    /// </summary>
    [ProtoMember(28)] public int expediteForward { get; set; } // quick travel while 0 never, 1 open, taken or done, 2 open or taken, 3 open or done
    [ProtoMember(29)] public int stickie { get; set; } // 1: stays on top
    [ProtoMember(30)] public int finishEffect { get; set; } // 1: ends without an effect

    /// <summary>
    /// A pair is a message of its own with key 1 and value 2. Pairs are kept in a list and not in a
    /// dictionary, so their order and any repeated key survive reading.
    /// </summary>
    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        /// <summary>
        /// A long, so an amount may pass 2,147,483,647, the most an int can hold. Code that adds up
        /// rewards has to stay in long as well.
        /// </summary>
        [ProtoMember(2)] public long value { get; set; }
    }
}

/// <summary>People of towns and fields.</summary>
[ProtoContract]
public class NPC : Record
{
    /// <summary>
    /// Tasks reach this id through linkNpc1, linkNpc2 and instanceNpc, and dialogue lines through
    /// DuiHuaPeiZhi.body, which has no RefersTo mark. Renumbering a person means following both
    /// paths.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(4), RefersTo<AvatarModel>] public int model { get; set; }
    [ProtoMember(5), RefersTo<Icon>] public int pic { get; set; }
    [ProtoMember(6), RefersTo<Scene>] public int scene { get; set; }
    [ProtoMember(7)] public List<int> position { get; } = [];
    /// <summary>
    /// Whole numbers keep the fraction without a float: 9000 is 90 degrees and 4550 is 45.5
    /// degrees. Divide by 100 before use as an angle.
    /// </summary>
    [ProtoMember(8)] public List<int> face { get; } = []; // hundredths of a degree
    /// <summary>
    /// One of the entries is picked, so a single entry makes the NPC say the same thing each time.
    /// The list may also be empty, which a picker has to allow for.
    /// </summary>
    [ProtoMember(9), RefersTo<ChineseData>] public List<int> word { get; } = []; // said when talked to, one of them
    /// <summary>
    /// Kept apart from word, and the type doesn't hold the two lists to one length. Adding or
    /// moving a line of word calls for a look at this list too.
    /// </summary>
    [ProtoMember(10), RefersTo<Audio>] public List<int> sound { get; } = []; // voices of the words
    /// <summary>
    /// The first entry is the state and the second the task: [1, 500] brings the NPC in once main
    /// task 500 is taken, [2, 500] once it is done.
    /// </summary>
    [ProtoMember(11)] public List<int> frontMainTask { get; } = []; // comes when this main task (second) is 1 taken, 2 done
    /// <summary>
    /// The states are shifted by one step against frontMainTask: 1 is done here but taken there,
    /// and 2 is handed in here but done there. Copying a pair from one list to the other changes
    /// its meaning.
    /// </summary>
    [ProtoMember(12)] public List<int> behindMainTask { get; } = []; // leaves when this main task (second) is 1 done, 2 handed in
    [ProtoMember(13)] public int sameNpc { get; set; } // those of one number stand for each other
    [ProtoMember(14)] public int relevancyNpc { get; set; }
    [ProtoMember(15)] public List<int> touchRange { get; } = [];
    [ProtoMember(16)] public List<int> triggeredRange { get; } = [];
    [ProtoMember(17)] public List<int> clickRange { get; } = [];
    [ProtoMember(18)] public int turn { get; set; } // 1: turns to the player
    /// <summary>
    /// The first entry selects the function, and what follows depends on it: for 77 a second entry
    /// names the shop, as in [77, 3] for shop 3.
    /// </summary>
    [ProtoMember(19)] public List<int> function { get; } = []; // 77 and a shop, 104 tasks of the zero city, 107 tasks of a higher rank
    [ProtoMember(20), RefersTo<Icon>] public int mapPic { get; set; }
    /// <summary>
    /// DefaultValue tells the serializer to leave out an empty text, and the initializer puts the
    /// same empty text back when the field is absent. The two have to agree, or an unset value
    /// would come back as something else.
    /// </summary>
    [ProtoMember(21), DefaultValue("")] public string action { get; set; } = "";
}

/// <summary>Lines of dialogues.</summary>
[ProtoContract]
public class DuiHuaPeiZhi : Record
{
    /// <summary>
    /// The dialogue lists of RenWuPeiZhi name these rows one by one, so the order of a conversation
    /// lies in those lists and not in the ids here.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// An id of NPC, though no RefersTo says so; a check that follows only the marks won't cover
    /// it.
    /// </summary>
    [ProtoMember(3)] public int body { get; set; } // the NPC that speaks
    [ProtoMember(4)] public int picSide { get; set; } // 1: on the other side
    [ProtoMember(5), RefersTo<ChineseData>] public int word { get; set; }
}

/// <summary>Lines of dialogues.</summary>
[ProtoContract]
public class DuiHua : Record
{
    /// <summary>
    /// Has the columns of DuiHuaPeiZhi without picSide, and word has tag 4 here against 5 there.
    /// Data of one type can't be read as the other.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int body { get; set; }
    /// <summary>
    /// Carries no RefersTo mark, unlike word in DuiHuaPeiZhi.
    /// </summary>
    [ProtoMember(4)] public int word { get; set; }
}

/// <summary>Hints on tasks.</summary>
[ProtoContract]
public class RenWuYinDaoPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Hints hang on a task from outside: the task has no link back, so finding the hints of a task
    /// means searching by this value.
    /// </summary>
    [ProtoMember(3)] public int taskId { get; set; }
    /// <summary>
    /// Place and state share one number. A finished task, for example, is 3 in the tracker but 5 in
    /// the description, and the description has no value for a task that is merely taken.
    /// </summary>
    [ProtoMember(4)] public int taskEffects { get; set; } // in the tracker: 1 open, 2 taken, 3 done; in the description: 4 open, 5 done
    [ProtoMember(5)] public int guide { get; set; } // 1 a bubble, 2 an arrow
    [ProtoMember(6)] public int explain { get; set; }
}

/// <summary>Chapters of the story.</summary>
[ProtoContract]
public class ZhangJiePeiZhi : Record
{
    /// <summary>
    /// The reward pairs of this class are its own type, so a chapter's list can't take a RewardPair
    /// of RenWuPeiZhi though both hold an int key and a long value.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    // begins when 1 the role is new, 2 a task is taken, 3 handed in, 4 a level is reached; then which
    [ProtoMember(3)] public List<int> displayCondition { get; } = [];
    [ProtoMember(4)] public int chapterTitle { get; set; }
    [ProtoMember(5)] public int pic { get; set; }
    [ProtoMember(6)] public int chapterDetails { get; set; }
    /// <summary>
    /// Empty when a chapter pays nothing; it is never null, so it can be looped over without a
    /// test.
    /// </summary>
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];

    /// <summary>
    /// Same shape as the pair in RenWuPeiZhi, but key has no RefersTo mark here.
    /// </summary>
    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public long value { get; set; }
    }
}

/// <summary>What drops are made of. Rows of one ruleId are one drop.</summary>
[ProtoContract, CfgIndices("ruleId")]
public class DiaoLuo : Record
{
    /// <summary>
    /// Tells the single row apart. Other tables don't use it to name a drop; they use ruleId.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Several rows may share a value, and together they make one drop. The class attribute names
    /// this member in a plain string, so renaming the property means changing that string too.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int ruleId { get; set; }
    [ProtoMember(4)] public int ruleType { get; set; }
    /// <summary>
    /// Decides what goodsId means, so the two have to be changed together.
    /// </summary>
    [ProtoMember(5)] public int dropType { get; set; } // 1 an item, 2 a group of Zu
    /// <summary>
    /// With dropType 1 the id is looked up in Items, with 2 in Zu; the same number, say 40, names
    /// different things in the two cases. For other values of dropType no target is declared. The
    /// conditions use nameof, so they follow a rename of dropType.
    /// </summary>
    [ProtoMember(6), RefersTo<Items>(If = nameof(dropType), Is = 1), RefersTo<Zu>(If = nameof(dropType), Is = 2)] public int goodsId { get; set; }
    /// <summary>
    /// The lower and upper amount are both long, as are the values of most reward pairs here, so
    /// big sums of currency fit.
    /// </summary>
    [ProtoMember(7)] public long minNum { get; set; }
    [ProtoMember(8)] public long maxNum { get; set; }
    /// <summary>
    /// Required, so a weight of 0 is written out instead of being dropped as a default.
    /// </summary>
    [ProtoMember(9, IsRequired = true)] public int weigh { get; set; }
    [ProtoMember(10)] public int circle { get; set; }
    /// <summary>
    /// The two level bounds use 0 as open end. With minLv 30 and maxLv 0 the row counts from level
    /// 30 on; with 0 and 0 it counts at every level. A plain comparison with maxLv 0 would shut
    /// everyone out, so the zero has to be tested first.
    /// </summary>
    [ProtoMember(11)] public int minLv { get; set; } // 0: from the start
    [ProtoMember(12)] public int maxLv { get; set; } // 0: for good
    [ProtoMember(13)] public int first { get; set; }
    /// <summary>
    /// The times are text, and empty text is what an unset one reads as. Parsing has to come after
    /// a test for empty.
    /// </summary>
    [ProtoMember(14), DefaultValue("")] public string beginTime { get; set; } = "";
    [ProtoMember(15), DefaultValue("")] public string endTime { get; set; } = "";
    [ProtoMember(16)] public int itemType { get; set; }
    [ProtoMember(17)] public int excellentNum { get; set; }
    [ProtoMember(18)] public int maxGlobalCount { get; set; }
    /// <summary>
    /// The spelling is part of the member's name, and code or data that goes by names has to use it
    /// as it stands.
    /// </summary>
    [ProtoMember(19)] public int GlobleTimePeriod { get; set; }
    [ProtoMember(20)] public int maxPersonalCount { get; set; }
    [ProtoMember(21)] public int PersonalTimePeriod { get; set; }
}

/// <summary>Settings of tasks by name: numbers, lists split by ";".</summary>
[ProtoContract]
public class PaoHuanRenWuPeiZhi : Record
{
    /// <summary>
    /// Neither text has an initializer, so both are null until the row is read or set.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// The row doesn't tell whether it holds a number or a list; the reader has to know by key. A
    /// list such as "10;20;30" gives three numbers when split at the semicolons.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public string value { get; set; }
}

/// <summary>What further tasks of a line bring.</summary>
[ProtoContract]
public class EWaiRenWuJiangLi : Record
{
    /// <summary>
    /// The table has no id. A row is found by the kind of task together with time, and neither is
    /// required, so an unset one reads as 0.
    /// </summary>
    [ProtoMember(2)] public int taskType { get; set; }
    [ProtoMember(3)] public int time { get; set; } // how many
    /// <summary>
    /// Two ways of paying stand side by side: drops by DiaoLuo rule here, and fixed items with
    /// amounts in reward. A row may use either, both or none.
    /// </summary>
    [ProtoMember(4), RefersTo<DiaoLuo>] public List<int> rewardId { get; } = [];
    [ProtoMember(5)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public long value { get; set; }
    }
}

/// <summary>Banks of zero city tasks.</summary>
[ProtoContract]
public class LingChengRenWuKuPeiZhi : Record
{
    /// <summary>
    /// RenWuPeiZhi has a member of the same name and type, but neither side declares a reference to
    /// the other.
    /// </summary>
    [ProtoMember(2)] public int taskBranch { get; set; }
    [ProtoMember(3)] public List<TasknumPair> taskNum { get; } = [];
    [ProtoMember(4), RefersTo<Icon>] public int taskPic { get; set; }

    /// <summary>
    /// Both halves are plain ints without a declared target, unlike the item pairs elsewhere.
    /// </summary>
    [ProtoContract]
    public class TasknumPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Groups of zero city tasks.</summary>
[ProtoContract]
public class LingChengRenWuZuPeiZhi : Record
{
    /// <summary>
    /// The key of the table is groupId, not id as in most of its neighbours.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3)] public int color { get; set; }
    [ProtoMember(4)] public int weight { get; set; }
    /// <summary>
    /// The entries have no RefersTo mark, so a mistaken number isn't tied to any table by the
    /// declaration.
    /// </summary>
    [ProtoMember(5)] public List<int> taskLibrary { get; } = [];
    [ProtoMember(6), RefersTo<DiaoLuo>] public List<int> rewardId { get; } = [];
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        /// <summary>
        /// An int here, where RenWuPeiZhi.RewardPair has a long. Amounts above 2,147,483,647 don't
        /// fit, and a sum over several pairs should be taken in long.
        /// </summary>
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Daily goals.</summary>
[ProtoContract]
public class MeiRiMuBiao : Record
{
    /// <summary>
    /// MZhaoHui uses the same number as its own id, so renumbering a goal means renumbering its
    /// price row as well.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Works together with buyTime: this tells which kind of try is bought, and buyTime whether
    /// buying is on offer at all.
    /// </summary>
    [ProtoMember(3)] public int system { get; set; } // whose further tries can be bought: 3, 4, 5 special fights, 9 experience, 12 memory game
    [ProtoMember(4)] public int completeTime { get; set; } // how often
    [ProtoMember(5), RefersTo<Icon>] public int iconId { get; set; }
    [ProtoMember(6)] public int vitality { get; set; }
    [ProtoMember(7)] public int openLv { get; set; }
    [ProtoMember(8), RefersTo<SystemOpen>] public int sysId { get; set; }
    /// <summary>
    /// A text here, while dailyTask keeps its refreshTime as a list of ints; code for one can't
    /// take the other.
    /// </summary>
    [ProtoMember(9), DefaultValue("")] public string refreshTime { get; set; } = "";
    [ProtoMember(10), RefersTo<Items>] public List<int> rewardIntroductionIcon { get; } = []; // items
    [ProtoMember(11)] public int priority { get; set; }
    [ProtoMember(12), RefersTo<ChineseData>] public int introduction1 { get; set; }
    [ProtoMember(13), RefersTo<ChineseData>] public int introduction2 { get; set; }
    [ProtoMember(14), RefersTo<ChineseData>] public int introduction3 { get; set; }
    [ProtoMember(15), RefersTo<ChineseData>] public int introduction4 { get; set; }
    /// <summary>
    /// At 1 the goal needs a row in MZhaoHui with the same id, since the prices are kept there and
    /// not here.
    /// </summary>
    [ProtoMember(16)] public int Retrieve { get; set; } // 1: can be made up for, at the prices of MZhaoHui
    /// <summary>
    /// A switch and not a number of tries, in spite of its name: a value of 1 opens the purchase,
    /// and only after completeTime has been reached.
    /// </summary>
    [ProtoMember(17)] public int buyTime { get; set; } // 1: once done, further tries can be bought
    [ProtoMember(18)] public int activity { get; set; } // 1 at certain times, 2 all day
    [ProtoMember(19), RefersTo<HuoDongZhongXin>] public int activityId { get; set; }
}

/// <summary>What missed daily goals cost.</summary>
[ProtoContract]
public class MZhaoHui : Record
{
    /// <summary>
    /// Key and reference in one: the row extends the goal of the same id. Goal 12, for example,
    /// finds its prices in row 12, with no extra column to join them.
    /// </summary>
    [ProtoMember(2, IsRequired = true), RefersTo<MeiRiMuBiao>] public int id { get; set; }
    [ProtoMember(3)] public int findTime { get; set; }
    /// <summary>
    /// Diamonds and gold each have a price and a reward list of their own, so making up for a goal
    /// can bring different things depending on what is paid.
    /// </summary>
    [ProtoMember(4)] public int diamondUnivalent { get; set; }
    [ProtoMember(5)] public List<int> diamondReward { get; } = [];
    [ProtoMember(6)] public int goldUnivalent { get; set; }
    [ProtoMember(7)] public List<int> goldReward { get; } = [];
}

/// <summary>Chests for liveness.</summary>
[ProtoContract]
public class HuoYueDuJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int numericalValue { get; set; }
    /// <summary>
    /// A list of DiaoLuo rule ids, so one chest can bring several drops. HuoYueDu below has a
    /// single int of the same name with no declared target.
    /// </summary>
    [ProtoMember(4), RefersTo<DiaoLuo>] public List<int> reward { get; } = [];
}

/// <summary>Rewards for liveness.</summary>
[ProtoContract]
public class HuoYueDu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int numericalValue { get; set; }
    /// <summary>
    /// One number, 0 when unset, and not interchangeable with the list in HuoYueDuJiangLi.
    /// </summary>
    [ProtoMember(4)] public int reward { get; set; }
}

/// <summary>Achievements.</summary>
[ProtoContract, CfgIndices("id")]
public class Achievement : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Links to the next achievement in one direction only. The one before it has to be found by
    /// searching for the row whose nextId is this id.
    /// </summary>
    [ProtoMember(3), RefersTo<Achievement>] public int nextId { get; set; }
    /// <summary>
    /// Required together with priority and sort, so a 0 in any of them is written out and not
    /// dropped.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public int isFrist { get; set; }
    [ProtoMember(5, IsRequired = true)] public int priority { get; set; }
    [ProtoMember(6, IsRequired = true)] public int sort { get; set; }
    [ProtoMember(7)] public int linkSystem { get; set; }
    /// <summary>
    /// Supplies the numbers for the text in introduction. The text has to have places that fit this
    /// list, so adding or removing an entry means checking the text as well.
    /// </summary>
    [ProtoMember(8)] public List<int> size { get; } = [];
    /// <summary>
    /// One DiaoLuo rule and not a list, but the rule itself may cover several rows and so several
    /// items.
    /// </summary>
    [ProtoMember(9), RefersTo<DiaoLuo>] public int dropId { get; set; }
    [ProtoMember(10), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(11), RefersTo<ChineseData>] public int introduction { get; set; } // with places for size
    [ProtoMember(12), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(13)] public int schedule { get; set; } // how much it takes
    [ProtoMember(14), RefersTo<DLuJingShuXing>] public int go { get; set; } // DLuJingShuXing row
}

/// <summary>Bounties.</summary>
[ProtoContract]
public class XuanShangRenWuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int missionType { get; set; }
    [ProtoMember(4)] public int quality { get; set; }
    [ProtoMember(5)] public int Picture { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    /// <summary>
    /// The bounds for points have a partner in maxPoint, while the level below has only lessLv and
    /// no upper bound in this row.
    /// </summary>
    [ProtoMember(7)] public int lessPoint { get; set; }
    [ProtoMember(8)] public int maxPoint { get; set; }
    [ProtoMember(9)] public int lessLv { get; set; }
    [ProtoMember(10), DefaultValue("")] public string describe { get; set; } = "";
    /// <summary>
    /// The one fraction among the numbers of this row. It is a float, so compare it with a margin
    /// and not for equality.
    /// </summary>
    [ProtoMember(11)] public float dropRatio { get; set; }
    [ProtoMember(12)] public int upgradeCost { get; set; }
}

/// <summary>Scores of bounties: above low, up to high.</summary>
[ProtoContract]
public class XuanShangJiFenDuan : Record
{
    /// <summary>
    /// A text key without an initializer, so it is null until the row is read.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string dropNum { get; set; }
    /// <summary>
    /// The lower bound is outside the band and the upper one inside. With low 10 and high 20, a
    /// score of 10 belongs to the band below, 11 and 20 to this one. Bands meet without gap or
    /// overlap when each low equals the high before it.
    /// </summary>
    [ProtoMember(3)] public int low { get; set; }
    [ProtoMember(4)] public int high { get; set; }
}

/// <summary>Settings of bounties, by name.</summary>
[ProtoContract]
public class XuanShangSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// A setting may use the number, the text or both. An unset number reads as 0 and an unset text
    /// as empty, so the reader has to know from key which one counts.
    /// </summary>
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Chests of daily bounties. Contents go by the four scores of XuanShangJiFenDuan.</summary>
[ProtoContract]
public class ShengLiBaoXiang : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int star { get; set; }
    /// <summary>
    /// The digit at the end of a member picks the score band: the four sets of dropId, item and num
    /// are alternatives, not a sum. A score in the second band, for instance, leads to dropId2,
    /// item2 and num2.
    /// </summary>
    [ProtoMember(4), RefersTo<DiaoLuo>] public int dropId1 { get; set; }
    /// <summary>
    /// The items and their amounts lie in two lists, item1 and num1, that go together by position.
    /// An item put in at index 2 needs its amount at index 2 of the other list; the type doesn't
    /// check this.
    /// </summary>
    [ProtoMember(5), RefersTo<Items>] public List<int> item1 { get; } = [];
    [ProtoMember(6)] public List<long> num1 { get; } = [];
    [ProtoMember(7), RefersTo<DiaoLuo>] public int dropId2 { get; set; }
    [ProtoMember(8), RefersTo<Items>] public List<int> item2 { get; } = [];
    [ProtoMember(9)] public List<long> num2 { get; } = [];
    [ProtoMember(10), RefersTo<DiaoLuo>] public int dropId3 { get; set; }
    [ProtoMember(11), RefersTo<Items>] public List<int> item3 { get; } = [];
    [ProtoMember(12)] public List<long> num3 { get; } = [];
    [ProtoMember(13), RefersTo<DiaoLuo>] public int dropId4 { get; set; }
    [ProtoMember(14), RefersTo<Items>] public List<int> item4 { get; } = [];
    [ProtoMember(15)] public List<long> num4 { get; } = [];
    [ProtoMember(16), RefersTo<ChineseData>] public int word { get; set; }
}

/// <summary>Chests of urgent bounties, in the same form.</summary>
[ProtoContract]
public class JinJiShengLiBaoXiang : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int star { get; set; }
    /// <summary>
    /// Repeats the members and tags of ShengLiBaoXiang, but the two share no base beyond Record.
    /// Code for one doesn't accept the other, and a new column for both has to be added twice.
    /// </summary>
    [ProtoMember(4), RefersTo<DiaoLuo>] public int dropId1 { get; set; }
    [ProtoMember(5), RefersTo<Items>] public List<int> item1 { get; } = [];
    [ProtoMember(6)] public List<long> num1 { get; } = [];
    [ProtoMember(7), RefersTo<DiaoLuo>] public int dropId2 { get; set; }
    [ProtoMember(8), RefersTo<Items>] public List<int> item2 { get; } = [];
    [ProtoMember(9)] public List<long> num2 { get; } = [];
    [ProtoMember(10), RefersTo<DiaoLuo>] public int dropId3 { get; set; }
    [ProtoMember(11), RefersTo<Items>] public List<int> item3 { get; } = [];
    [ProtoMember(12)] public List<long> num3 { get; } = [];
    [ProtoMember(13), RefersTo<DiaoLuo>] public int dropId4 { get; set; }
    [ProtoMember(14), RefersTo<Items>] public List<int> item4 { get; } = [];
    [ProtoMember(15)] public List<long> num4 { get; } = [];
    [ProtoMember(16), RefersTo<ChineseData>] public int word { get; set; }
}

/// <summary>When urgent bounties are open.</summary>
[ProtoContract]
public class JinJiKaiFangShiJian : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string openTime { get; set; } = ""; // of the day
    /// <summary>
    /// A plain count of seconds while openTime is text, so the two need converting before they can
    /// be combined: 5400 is an hour and a half.
    /// </summary>
    [ProtoMember(4)] public int time { get; set; } // seconds
}

/// <summary>Drops of urgent bounties.</summary>
[ProtoContract]
public class JinJiDiaoLuoPeiZhi : Record
{
    /// <summary>
    /// The level is the key of the row, so there is no separate id to look up.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int LV { get; set; }
    [ProtoMember(3)] public List<DropPair> drop { get; } = [];

    /// <summary>
    /// The key has no declared target, so the type doesn't tell which table the number belongs to.
    /// </summary>
    [ProtoContract]
    public class DropPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Bases that produce.</summary>
[ProtoContract]
public class ShengChanJiDi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// The name is held as text, where most tables here keep an id of ChineseData; no lookup is
    /// needed to show it.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string baseName { get; set; } = "";
    [ProtoMember(4), RefersTo<Icon>] public int baseicon { get; set; }
    [ProtoMember(5)] public int baseType { get; set; }
    [ProtoMember(6)] public int baseQuality { get; set; }
    [ProtoMember(7)] public int time { get; set; }
    /// <summary>
    /// A DiaoLuo rule id; changing what a base yields can be done in DiaoLuo without touching this
    /// row.
    /// </summary>
    [ProtoMember(8), RefersTo<DiaoLuo>] public int dropId { get; set; }
    [ProtoMember(9)] public int probability { get; set; }
}

/// <summary>Bases by wins.</summary>
[ProtoContract]
public class JiDiChanChuPaiXu : Record
{
    [ProtoMember(2, IsRequired = true)] public int winNum { get; set; }
    /// <summary>
    /// Names a kind of base and not a single one: several ShengChanJiDi rows may share one
    /// baseType, so a match can give more than one base.
    /// </summary>
    [ProtoMember(3)] public int baseType { get; set; }
}

/// <summary>Tasks.</summary>
[ProtoContract]
public class RenWu : Record
{
    /// <summary>
    /// Task rows in a layout of their own, with different tags from RenWuPeiZhi and Task: name is 5
    /// here and 2 in Task. None of the columns declares a reference.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int chapter { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int target { get; set; }
    [ProtoMember(7)] public int introduction { get; set; }
    [ProtoMember(8)] public int linkInstance { get; set; }
    [ProtoMember(9)] public int linkSystemTask { get; set; }
    [ProtoMember(10)] public int linkNPC { get; set; }
    [ProtoMember(11)] public int completeTime { get; set; }
    [ProtoMember(12)] public List<int> dialogue { get; } = [];
    [ProtoMember(13)] public int dramaIntroduce { get; set; }
    /// <summary>
    /// The tags jump from 13 to 15 here. Numbers needn't be consecutive, and closing the gap would
    /// make every later member read the wrong field.
    /// </summary>
    [ProtoMember(15)] public int frontTask { get; set; }
    [ProtoMember(16)] public int nextTask { get; set; }
    [ProtoMember(17)] public int reward { get; set; }
    /// <summary>
    /// Item and amount are split over two lists, while RenWuPeiZhi keeps them together in pairs.
    /// </summary>
    [ProtoMember(18)] public List<int> rewardItem { get; } = [];
    [ProtoMember(19)] public List<int> rewardNum { get; } = [];
    [ProtoMember(20)] public List<int> beginAnime { get; } = [];
    [ProtoMember(21)] public List<int> endAnime { get; } = [];
    [ProtoMember(22)] public int dailyTask { get; set; }
    [ProtoMember(23)] public int npcDialogue { get; set; }
    [ProtoMember(24)] public int sprogId { get; set; }
}

/// <summary>What tasks ask for.</summary>
[ProtoContract]
public class RenWuMuBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
    /// <summary>
    /// Empty and not null when unset, so it can be searched or split without a null test.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> prizeIcon { get; } = [];
}

/// <summary>Attributes of tasks.</summary>
[ProtoContract]
public class RenWuQiangHuaShuXing : Record
{
    /// <summary>
    /// The id has tag 1 here, while most tables in this group give it 2, and tags 2 and 10 are not
    /// used. Copying a member from a neighbour means giving it a number that is free here.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> type { get; } = [];
    [ProtoMember(4)] public List<int> nun { get; } = [];
    [ProtoMember(5)] public int minLv { get; set; }
    [ProtoMember(6)] public int precondition { get; set; }
    [ProtoMember(7)] public List<int> way { get; } = [];
    [ProtoMember(8)] public List<int> consume { get; } = [];
    [ProtoMember(9)] public int word { get; set; }
    [ProtoMember(11)] public int happen { get; set; }
    [ProtoMember(12)] public int basevalue { get; set; }
    [ProtoMember(13)] public int highvalue { get; set; }
}

/// <summary>Daily tasks.</summary>
[ProtoContract]
public class RiChangRenWu : Record
{
    /// <summary>
    /// Shares many names with MeiRiMuBiao but not the tags: introduction2 is 14 here and 13 there,
    /// and Retrieve happens to be 16 against 15.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int system { get; set; }
    [ProtoMember(4)] public int completeTime { get; set; }
    [ProtoMember(5)] public int iconId { get; set; }
    [ProtoMember(6)] public int vitality { get; set; }
    [ProtoMember(7)] public int openLv { get; set; }
    [ProtoMember(8)] public int sysId { get; set; }
    [ProtoMember(9), DefaultValue("")] public string refreshTime { get; set; } = "";
    [ProtoMember(10)] public List<int> rewardIntroductionIcon { get; } = [];
    [ProtoMember(11)] public int priority { get; set; }
    [ProtoMember(12)] public int introduction1 { get; set; }
    [ProtoMember(14)] public int introduction2 { get; set; }
    [ProtoMember(16)] public int Retrieve { get; set; }
}

/// <summary>Texts of daily rewards.</summary>
[ProtoContract]
public class RiChangJiangLiMiaoShu : Record
{
    [ProtoMember(1)] public int rewardId { get; set; }
    /// <summary>
    /// The id, minLv and maxLv are required together, so a level bound of 0 is written out. Tag 1
    /// belongs to rewardId and not to this member.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int minLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int maxLv { get; set; }
    [ProtoMember(5)] public int rewardChinese { get; set; }
    [ProtoMember(6)] public int reward { get; set; }
    [ProtoMember(7)] public List<int> rewardShow { get; } = [];
    [ProtoMember(8)] public List<int> rewardNum { get; } = [];
}

/// <summary>Rewards of ring tasks.</summary>
[ProtoContract]
public class PaoHuanRenWuJiangLi : Record
{
    [ProtoMember(2)] public int taskType { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    [ProtoMember(4)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// The value is text here, where the other reward pairs have a number, so it has to be
        /// parsed before any sum and may be empty.
        /// </summary>
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Settings of ring tasks.</summary>
[ProtoContract]
public class PaoHuanRenWuXiangGuan : Record
{
    /// <summary>
    /// No member is required and there is no id, so a row with nothing set is valid and reads as
    /// four zeros.
    /// </summary>
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(4)] public int weight { get; set; }
    [ProtoMember(5)] public int lvModulus { get; set; }
}

/// <summary>What happens to the mechanisms of a scene: each with its delay.</summary>
[ProtoContract]
public class ShiJianBiao : Record
{
    /// <summary>
    /// One event can act on several mechanisms in four ways. Each list has pairs of a mechanism and
    /// its delay, so entries of one event needn't happen at the same moment.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(2)] public List<ActivePair> active { get; } = [];
    [ProtoMember(3)] public List<DeactivePair> deactive { get; } = [];
    [ProtoMember(4)] public List<StateupPair> stateUp { get; } = [];
    [ProtoMember(5)] public List<StatedownPair> stateDown { get; } = [];

    /// <summary>
    /// The four pair types are alike in shape but distinct, which keeps an entry for one action
    /// from being added to the list of another.
    /// </summary>
    [ProtoContract]
    public class ActivePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// The delay. It is left out of the data when 0, and a missing one reads as 0, so no delay
        /// is the default.
        /// </summary>
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class DeactivePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class StateupPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class StatedownPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Daily tasks.</summary>
[ProtoContract, CfgIndices("id")]
public class dailyTask : Record
{
    /// <summary>
    /// Stands beside MeiRiMuBiao and RiChangRenWu with a layout of its own: the id has tag 1, and
    /// the feature is given by two texts instead of one number. Tags 10 and 13 are not used.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string system1 { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string system2 { get; set; } = "";
    [ProtoMember(4)] public int completeTime { get; set; }
    [ProtoMember(5)] public int iconId { get; set; }
    [ProtoMember(6)] public int vitality { get; set; }
    [ProtoMember(7)] public List<int> refreshTime { get; } = [];
    [ProtoMember(8)] public int duration { get; set; }
    [ProtoMember(9)] public int rewardIntroduction { get; set; }
    [ProtoMember(11)] public int reward { get; set; }
    [ProtoMember(12)] public int introduction1 { get; set; }
    [ProtoMember(14)] public int introduction2 { get; set; }
}

/// <summary>Tasks that belong to features.</summary>
[ProtoContract]
public class GuanLianXiTongRenWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// The link to a feature is a bare number without a RefersTo mark.
    /// </summary>
    [ProtoMember(3)] public int linkSystem { get; set; }
    [ProtoMember(4)] public int completeTime { get; set; }
}

/// <summary>Tasks.</summary>
[ProtoContract, CfgIndices("id")]
public class Task : Record
{
    /// <summary>
    /// Inside this namespace the name Task means this row and hides System.Threading.Tasks.Task.
    /// Code elsewhere that imports both namespaces has to qualify the name or use an alias.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int name { get; set; }
    [ProtoMember(3)] public int target { get; set; }
    [ProtoMember(4)] public int introduction { get; set; }
    [ProtoMember(5)] public int linkInstance { get; set; }
    [ProtoMember(6)] public int linkSystemTask { get; set; }
    [ProtoMember(7)] public int linkNPC { get; set; }
    /// <summary>
    /// One list for the whole task, while RenWuPeiZhi parts the lines for taking from those for
    /// handing in.
    /// </summary>
    [ProtoMember(8)] public List<int> dialogue { get; } = [];
    [ProtoMember(9)] public int frontTask { get; set; }
    [ProtoMember(10)] public int nextTask { get; set; }
    [ProtoMember(11)] public int reward { get; set; }
    [ProtoMember(12)] public int beginFMV { get; set; }
    [ProtoMember(13)] public int endFMV { get; set; }
}

/// <summary>Instances of bounties.</summary>
[ProtoContract]
public class XuanShangFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Goes by the kind of mission, the member XuanShangRenWuPeiZhi has under the same name; no
    /// reference between the two is declared.
    /// </summary>
    [ProtoMember(3)] public int missionType { get; set; }
    [ProtoMember(4)] public int fubenID { get; set; }
    [ProtoMember(5)] public int probability { get; set; }
    [ProtoMember(6)] public int lessLv { get; set; }
    [ProtoMember(7)] public int drop { get; set; }
}

/// <summary>Bounties in a row.</summary>
[ProtoContract]
public class XuanShangRenWuXuLie : Record
{
    /// <summary>
    /// The number of wins is the key, so a lookup by wins gives one missionID. A count without a
    /// row needs handling by the caller.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int winNum { get; set; }
    [ProtoMember(3)] public int missionID { get; set; }
}
