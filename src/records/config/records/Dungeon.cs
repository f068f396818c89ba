/*
 * Holds the rows of the dungeon tables as protobuf-net contracts, which carry data and declare no
 * methods. FuBenJiChuPeiZhi has the settings common to instances; ZhuXianPeiZhi joins it by an
 * equal id and JingYingFuBenPeiZhi through copyId, each adding what its own kind of dungeon needs.
 * Links to other rows are stored as plain numbers, with RefersTo naming the table they belong to,
 * so a reader must look the row up itself. The stored form knows members by their ProtoMember
 * number and not by name, so a number must stay with its member and keep its type. Plain ints of 0
 * are left out when written, which makes 0 and "not set" the same on reading.
 */
namespace GameData;

/// <summary>All instances. Times are in milliseconds.</summary>
[ProtoContract]
public class FuBenJiChuPeiZhi : Record
{
    /// <summary>
    /// ZhuXianPeiZhi.id and JingYingFuBenPeiZhi.copyId hold this number, so renumbering a row means
    /// changing those tables with it. IsRequired has it written even when it is 0.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; } // InstanceType
    /// <summary>
    /// A row that leaves this out reads as 0 and so is run by the client.
    /// </summary>
    [ProtoMember(4)] public int serverBorn { get; set; } // 1: the server runs it, otherwise the client
    [ProtoMember(5)] public int defaultAiState { get; set; }
    [ProtoMember(6)] public int startProcessAi { get; set; }
    [ProtoMember(7)] public int sceneType { get; set; }
    [ProtoMember(8), RefersTo<Scene>] public int scene { get; set; }
    /// <summary>
    /// The meaning is turned round from what the name suggests: 0, which is also what an unset
    /// field gives, starts the fighting by itself. A row must store another number to prevent that.
    /// </summary>
    [ProtoMember(9)] public int autoFight { get; set; } // 0: begins fighting by itself
    [ProtoMember(10)] public int petType { get; set; }
    [ProtoMember(11)] public int time { get; set; }
    [ProtoMember(12)] public int timingMode { get; set; } // 1: counts down
    /// <summary>
    /// This caps a sum of weights and not a head count. With a limit of 10, two monsters of weight
    /// 4 fit, while a third would bring the sum to 12.
    /// </summary>
    [ProtoMember(13)] public int limit { get; set; } // how much its monsters may weigh together
    [ProtoMember(14)] public int completeTarget { get; set; } // what wins it
    /// <summary>
    /// These numbers mean nothing without completeTarget, so the two have to be changed together.
    /// The list has no setter: the serializer adds to the instance made here, so the initializer
    /// must stay, and a row without values gives an empty list and not null.
    /// </summary>
    [ProtoMember(15)] public List<int> targetValue { get; } = []; // numbers of completeTarget
    [ProtoMember(16)] public int failJudge { get; set; } // what loses it
    /// <summary>
    /// In milliseconds like the other times, so 1500 holds the view back for a second and a half.
    /// </summary>
    [ProtoMember(17)] public int uiDelay { get; set; } // before the battle view shows
    [ProtoMember(18)] public int waitTime { get; set; }
    [ProtoMember(19)] public int countdown { get; set; }
    [ProtoMember(20)] public int endTime { get; set; }
    [ProtoMember(21), RefersTo<KaiShiXinXi>] public int startMessage { get; set; }
    [ProtoMember(22)] public int completeMessege { get; set; }
    [ProtoMember(23)] public int extraBoss { get; set; }
    [ProtoMember(24), RefersTo<DongHuaShiJianBiao>] public int timeLine { get; set; } // story, while its main task is under way
    [ProtoMember(25)] public int actionPoint { get; set; }
    [ProtoMember(26)] public int pointId { get; set; } // where the role begins
    [ProtoMember(27)] public int monsterBornDirection { get; set; }
    [ProtoMember(28)] public int completeDelayTime { get; set; } // from the win to the result
    /// <summary>
    /// One instance may name several rows. A repeated field keeps its order through writing and
    /// reading, so the sequence in the table is the one that readers get.
    /// </summary>
    [ProtoMember(29), RefersTo<BoCiBiao>] public List<int> refreshId { get; } = []; // BoCiBiao rows
    [ProtoMember(30)] public int switch1 { get; set; }
    [ProtoMember(31)] public int switch2 { get; set; }
    /// <summary>
    /// This is the number of a text and not the text, so the wave's number can only be put in after
    /// the ChineseData row has been looked up.
    /// </summary>
    [ProtoMember(32), RefersTo<ChineseData>] public int waveShow { get; set; } // text with a place for the wave's number
    [ProtoMember(33)] public int countdownInfo { get; set; }
    /// <summary>
    /// Paying is a choice in modes 2 and 3, so reviveExpend belongs to those two. An unset field
    /// reads as 0 and falls under "none".
    /// </summary>
    [ProtoMember(34)] public int revive { get; set; } // 1 wait, 2 wait, pay or leave, 3 wait or pay, 4 wait, else none
    [ProtoMember(35)] public List<int> revivePoint { get; } = [];
    [ProtoMember(36)] public int reviveTime { get; set; }
    /// <summary>
    /// Pairs are laid flat: [5001, 2, 5002, 10] asks for 2 of item 5001 and 10 of item 5002. Each =
    /// 2 marks only the first of every two numbers as an item, so the length must be even and one
    /// missing number would shift all pairs after it.
    /// </summary>
    [ProtoMember(37), RefersTo<Items>(Each = 2)] public List<int> reviveExpend { get; } = []; // item and count
    [ProtoMember(38), RefersTo<Skill>] public List<int> beginSkill { get; } = [];
    /// <summary>
    /// The type, level and spawn point lists are stored apart and nothing here ties their lengths,
    /// so check the Count of each before using one index for all three.
    /// </summary>
    [ProtoMember(39), RefersTo<Monster>] public List<int> ghostMonsterTypeId { get; } = [];
    [ProtoMember(40)] public List<int> ghostMonsterLevel { get; } = [];
    [ProtoMember(41)] public List<int> ghostMonsterSpawnPoint { get; } = [];
    /// <summary>
    /// A list of pairs and not a dictionary: finding a career's entry takes a search, and a
    /// repeated key is not rejected on reading.
    /// </summary>
    [ProtoMember(42)] public List<AiPair> ai { get; } = []; // by career, for automatic fighting
    [ProtoMember(43)] public int airate { get; set; } // between its thoughts
    [ProtoMember(44)] public int assist { get; set; }

    [ProtoContract]
    public class AiPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// The attribute and the initializer work as a pair. DefaultValue lets the writer skip an
        /// empty text, and the initializer puts it back on reading; without the initializer a
        /// skipped value would come back as null.
        /// </summary>
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Dungeons of the main line, by instance.</summary>
[ProtoContract]
public class ZhuXianPeiZhi : Record
{
    /// <summary>
    /// The row's own key and its link at once: dungeon 1001 here takes its common settings from
    /// FuBenJiChuPeiZhi row 1001, so a row needs its partner there.
    /// </summary>
    [ProtoMember(3, IsRequired = true), RefersTo<FuBenJiChuPeiZhi>] public int id { get; set; }
    [ProtoMember(4), RefersTo<ZhuXianZhangJiePeiZhi>] public int chapterId { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(6), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(7), RefersTo<Icon>] public int backgroundPic { get; set; }
    [ProtoMember(8)] public int bossInstanceBoss { get; set; }
    [ProtoMember(9)] public int num { get; set; }
    [ProtoMember(10)] public int minLv { get; set; }
    [ProtoMember(11)] public int expendVit { get; set; } // energy
    [ProtoMember(12)] public int suitCapabilitie { get; set; }
    /// <summary>
    /// Both this list and nextInstance point back into this table. When A leads to B, B can stand
    /// in A's nextInstance and A in B's frontInstance; nothing here keeps the two in step, so edit
    /// both ends.
    /// </summary>
    [ProtoMember(13), RefersTo<ZhuXianPeiZhi>] public List<int> frontInstance { get; } = []; // to finish before
    [ProtoMember(14), RefersTo<ZhuXianPeiZhi>] public List<int> nextInstance { get; } = [];
    [ProtoMember(15), RefersTo<RenWuPeiZhi>] public int linkTask { get; set; } // the main task that opens it
    [ProtoMember(16), RefersTo<DiaoLuo>] public int ruleId { get; set; }
    /// <summary>
    /// The drop rule in ruleId is one number for the row, while this list is split by career, so
    /// its entry has to be picked by key first.
    /// </summary>
    [ProtoMember(17)] public List<RewardPair> reward { get; } = []; // by career: items, split by ","
    [ProtoMember(18), RefersTo<DungeonStarLv>] public List<int> star { get; } = []; // DungeonStarLv rows
    [ProtoMember(19)] public int instance { get; set; }
    [ProtoMember(20)] public List<int> endTrigger { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// Item numbers sit inside a text, so "1001,1002" must be split and parsed before either
        /// item can be looked up. RefersTo here speaks of each piece and not of the whole text.
        /// </summary>
        [ProtoMember(2), DefaultValue(""), RefersTo<Items>] public string value { get; set; } = "";
    }
}

/// <summary>Chapters of dungeons.</summary>
[ProtoContract]
public class ZhuXianZhangJiePeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int chapterType { get; set; } // 101 normal, 102 elite
    [ProtoMember(4)] public int chapterOrder { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int chapterName { get; set; }
    [ProtoMember(6)] public int chapterLv { get; set; }
    [ProtoMember(7)] public List<int> arrowPosition { get; } = [];
    [ProtoMember(8), RefersTo<Icon>] public int mainSenceIcon { get; set; }
    [ProtoMember(9)] public List<int> mainSenceIconPoint { get; } = [];
    /// <summary>
    /// Chests are told apart by their place in this list, so inserting a threshold in the middle
    /// moves each later chest to another number.
    /// </summary>
    [ProtoMember(10)] public List<int> needStar { get; } = []; // for each chest
    [ProtoMember(11), RefersTo<DiaoLuo>] public List<int> ruleId { get; } = [];
    [ProtoMember(12)] public List<RewarditemPair> rewardItem { get; } = []; // for each chest: items, split by ","
    /// <summary>
    /// Has to be read together with rewardItem: the key picks the chest in both, and the counts go
    /// with the items. An item added there needs its count here.
    /// </summary>
    [ProtoMember(13)] public List<RewardnumPair> rewardNum { get; } = []; // their counts

    [ProtoContract]
    public class RewarditemPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue(""), RefersTo<Items>] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class RewardnumPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// Carries no RefersTo, as these are amounts and not item numbers. It is text because one
        /// chest can hold several items.
        /// </summary>
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>What a star takes.</summary>
[ProtoContract, CfgIndices("id")]
public class DungeonStarLv : Record
{
    /// <summary>
    /// CfgIndices on the class names this member in a string, which the compiler does not check, so
    /// renaming it means changing that string too. ZhuXianPeiZhi.star holds these numbers.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// From here to sameElementPetNum3 the conditions have a column each, and a column that a row
    /// leaves out reads as 0.
    /// </summary>
    [ProtoMember(2)] public int complete { get; set; }
    [ProtoMember(3)] public int suvival { get; set; }
    [ProtoMember(4)] public int hp1 { get; set; }
    [ProtoMember(5)] public int hp2 { get; set; }
    [ProtoMember(6)] public int time { get; set; }
    [ProtoMember(7)] public int num1 { get; set; }
    [ProtoMember(8)] public int num2 { get; set; }
    [ProtoMember(9)] public int element { get; set; }
    [ProtoMember(10)] public int time2 { get; set; }
    [ProtoMember(11)] public int sameElementPetNum2 { get; set; }
    [ProtoMember(12)] public int sameElementPetNum3 { get; set; }
    [ProtoMember(13), RefersTo<ChineseData>] public int introduction { get; set; }
}

/// <summary>Elite bosses. Rows of one name and region are the difficulties of one boss.</summary>
[ProtoContract]
public class JingYingFuBenPeiZhi : Record
{
    /// <summary>
    /// Tells one difficulty of a boss from another. Three rows with the same bossName and map but
    /// different ids are one boss with three difficulties, so grouping needs both of those members.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    /// <summary>
    /// The target's key is called map and not id, so this is matched against
    /// JJingYingFuBenQuYu.map.
    /// </summary>
    [ProtoMember(4), RefersTo<JJingYingFuBenQuYu>] public int map { get; set; } // JJingYingFuBenQuYu row
    [ProtoMember(5), RefersTo<ChineseData>] public int bossName { get; set; }
    [ProtoMember(6), RefersTo<ChineseData>] public int bossintroduce { get; set; }
    [ProtoMember(7), RefersTo<Icon>] public int bossPic { get; set; }
    [ProtoMember(8)] public int rank { get; set; }
    [ProtoMember(9)] public int step { get; set; }
    /// <summary>
    /// The common settings are reached through this number and not through id, unlike in
    /// ZhuXianPeiZhi. Looking them up by id would fetch another dungeon or none.
    /// </summary>
    [ProtoMember(10), RefersTo<FuBenJiChuPeiZhi>] public int copyId { get; set; }
    [ProtoMember(11)] public int power { get; set; } // the level that it suits
    [ProtoMember(12), RefersTo<DiaoLuo>] public List<int> normalDrop { get; } = [];
    /// <summary>
    /// Items and numbers given outright, whereas normalDrop names drop rules. Neither is worked out
    /// from the other here, so a changed rule leaves this list as it was. firstBloodShow and
    /// firstBloodDrop stand in the same relation.
    /// </summary>
    [ProtoMember(13)] public List<NormalshowPair> normalShow { get; } = [];
    [ProtoMember(14), RefersTo<RenWuPeiZhi>] public int mission { get; set; }
    [ProtoMember(15)] public List<int> rankDrop { get; } = [];
    [ProtoMember(16)] public List<int> starLevel { get; } = [];
    [ProtoMember(17), RefersTo<DiaoLuo>] public int firstBloodDrop { get; set; }
    [ProtoMember(18)] public List<FirstbloodshowPair> firstBloodShow { get; } = [];
    [ProtoMember(19)] public int fightTimes { get; set; }
    [ProtoMember(20)] public int retryCost { get; set; }
    [ProtoMember(21), RefersTo<ChineseData>] public int mapname { get; set; }

    [ProtoContract]
    public class NormalshowPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class FirstbloodshowPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Regions of elite bosses.</summary>
[ProtoContract]
public class JJingYingFuBenQuYu : Record
{
    [ProtoMember(2, IsRequired = true)] public int map { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int mapname { get; set; }
    [ProtoMember(4)] public int openOrNot { get; set; }
    [ProtoMember(5)] public int mission { get; set; }
    [ProtoMember(6)] public int level { get; set; }
}

/// <summary>Settings of elite dungeons, by name.</summary>
[ProtoContract]
public class JJingYingFuBenPeiZhi : Record
{
    /// <summary>
    /// Has no initializer, so it is null in a new object until it is set or read.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    /// <summary>
    /// A setting can hold a text, a list or a number. The ones that a row leaves out read as an
    /// empty text, an empty list and 0.
    /// </summary>
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}

/// <summary>Grades of elite dungeons: the first row that is slower.</summary>
[ProtoContract]
public class JTongGuanPingJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
    /// <summary>
    /// The order of rows decides the grade. With times of 60, 120 and 180, a run of 90 passes over
    /// the first row and stops at 120; in falling order it would stop at 180. A run slower than the
    /// last row finds none.
    /// </summary>
    [ProtoMember(3)] public int time { get; set; }
    [ProtoMember(4)] public float ratio { get; set; }
}

/// <summary>Prices by kind (ID) and purchase (resetTime).</summary>
[ProtoContract, RepeatedKey]
public class LeiXingXiaoHaoBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; } // 1 further tries of dungeons
    /// <summary>
    /// ID repeats, so a price is found by ID and this number together: rows (1, 1) and (1, 2) are
    /// the prices of the first and second purchase of one kind. A search by ID alone finds several
    /// rows.
    /// </summary>
    [ProtoMember(3)] public int resetTime { get; set; }
    [ProtoMember(4, IsRequired = true), RefersTo<Items>] public int needGoodtype { get; set; }
    [ProtoMember(5, IsRequired = true)] public int needGoodNum { get; set; }
}

/// <summary>Settings of the dungeon for several, by name.</summary>
[ProtoContract, CfgIndices("key")]
public class MultiCopy : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Settings are stored as text whatever their kind, so a number has to be parsed by whoever
    /// reads it.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Its drops.</summary>
[ProtoContract]
public class TongGuanDiaoLuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> lv { get; } = [];
    [ProtoMember(4), RefersTo<DiaoLuo>] public int ruleId { get; set; }
    /// <summary>
    /// These are items themselves, while ruleId names a drop rule; nothing here makes the two
    /// agree.
    /// </summary>
    [ProtoMember(5), RefersTo<Items>] public List<int> ItemIds { get; } = [];
}

/// <summary>Towns and fields, by scene.</summary>
[ProtoContract]
public class ZhuChengPeiZhi : Record
{
    /// <summary>
    /// Key of the row and link to Scene in one, so a town is looked up by the scene the role stands
    /// in.
    /// </summary>
    [ProtoMember(2, IsRequired = true), RefersTo<Scene>] public int scene { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(4)] public int mapType { get; set; } // 3 a city to be let into, 4 the guild war's
    [ProtoMember(5), RefersTo<RenWuPeiZhi>] public int openTaskId { get; set; }
    [ProtoMember(6)] public List<int> mainSenceBornPoint { get; } = [];
    [ProtoMember(7)] public int mainSceneBornArea { get; set; }
    [ProtoMember(8)] public int visualField { get; set; }
    [ProtoMember(9)] public List<int> transferPoint { get; } = [];
    [ProtoMember(10)] public List<int> transferBornPoint { get; } = [];
    [ProtoMember(11), RefersTo<Icon>] public int mainSenceIcon { get; set; }
    [ProtoMember(12)] public List<int> mainSenceIconPoint { get; } = [];
    [ProtoMember(13), DefaultValue(""), Asset] public string miniMap { get; set; } = "";
    [ProtoMember(14)] public List<float> anchorPoint { get; } = [];
    [ProtoMember(15), RefersTo<Icon>] public int title { get; set; }
    [ProtoMember(16)] public int listDisplay { get; set; } // 1: on the world map
    /// <summary>
    /// Independent of listDisplay: a town with listDisplay 1 and teleport 0 is on the world map but
    /// can't be travelled to.
    /// </summary>
    [ProtoMember(17)] public int teleport { get; set; } // 1: one can travel there
    /// <summary>
    /// The @ only lets a C# keyword serve as a name; reflection sees "interface".
    /// </summary>
    [ProtoMember(18)] public int @interface { get; set; }
    [ProtoMember(19)] public int sort { get; set; }
}

/// <summary>Stories between scenes.</summary>
[ProtoContract]
public class GuoChangJuQing : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int linkInstance { get; set; }
    [ProtoMember(3)] public int position { get; set; }
    [ProtoMember(4)] public List<int> dialogue { get; } = [];
}

/// <summary>What monsters shout.</summary>
[ProtoContract]
public class HanHuaBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int dialogueId { get; set; }
    [ProtoMember(3)] public List<int> dialogueMoment { get; } = [];
    [ProtoMember(4)] public List<int> refreshBatch { get; } = [];
    [ProtoMember(5)] public List<DialoguenpcPair> dialogueNpc { get; } = [];
    /// <summary>
    /// The times are held as text in the pairs, so they need parsing before any reckoning.
    /// </summary>
    [ProtoMember(6)] public List<DialoguelasttimePair> dialogueLastTime { get; } = [];
    [ProtoMember(7)] public int dialogueMonster { get; set; }

    [ProtoContract]
    public class DialoguenpcPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class DialoguelasttimePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Drops of dungeons.</summary>
[ProtoContract]
public class PuTongFuBenDiaoLuoPeiZhi : Record
{
    /// <summary>
    /// The key is the dungeon's number and there is no id besides. One dungeon can have several
    /// entries in normalDrop.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int copyId { get; set; }
    [ProtoMember(3)] public List<int> normalDrop { get; } = [];
}

/// <summary>How hard it gets.</summary>
[ProtoContract]
public class NanDuDiaoZheng : Record
{
    /// <summary>
    /// The three members are required, so a bound or an adjustment of 0 is written out and not left
    /// to be implied.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int min { get; set; }
    [ProtoMember(3, IsRequired = true)] public int max { get; set; }
    [ProtoMember(4, IsRequired = true)] public int adjustment { get; set; }
}
