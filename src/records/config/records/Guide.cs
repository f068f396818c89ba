/*
 * Describes when features open, how tutorials run, which advice a role gets and how story scenes
 * play, as protobuf rows without logic. A Guide is carried out through its GuideStep rows, found
 * by group and ordered by step, which point to widgets, views and features. A story scene starts
 * from DongHuaShiJianBiao, which lists tracks in ShiJianShiJianBiao, whose seconds in turn name
 * actions in ShiJianCanShuBiao. An integer missing from stored data reads as 0, and what 0 means
 * differs from property to property, sometimes on and sometimes off, so check it before leaving a
 * value out.
 */
namespace GameData;

/// <summary>All features and when they open.</summary>
[ProtoContract]
public class SystemOpen : Record
{
    /// <summary>
    /// Other tables keep this number, among them GuideStep.systemId, BianQiangJieMianPeiZhi.pathId
    /// and HongDianTuiSong.jump. Renumbering a feature means changing those too.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    /// <summary>
    /// The bound itself is still open: with levelClose 50 the feature is there at level 50 and gone
    /// at 51. Test for 0 before comparing, or a feature without an upper limit would count as
    /// closed from level 1.
    /// </summary>
    [ProtoMember(4)] public int levelClose { get; set; } // closes again above this; 0: never
    [ProtoMember(5), RefersTo<RenWuPeiZhi>] public int taskId { get; set; } // to finish first
    [ProtoMember(6)] public int artifactId { get; set; }
    [ProtoMember(7)] public int effect { get; set; } // 2: out of sight until it opens
    [ProtoMember(8), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(9), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(10), RefersTo<Icon>] public int icon2 { get; set; }
    [ProtoMember(11), RefersTo<ChineseData>] public int bewrite { get; set; }
    [ProtoMember(12)] public int area { get; set; } // its button stands 2 left, 3 at the top right
    [ProtoMember(13)] public int areaIndex { get; set; }
    [ProtoMember(14), RefersTo<UIWidgetTable>] public int widgetId { get; set; }
    [ProtoMember(15)] public int notice { get; set; } // 1: announced before
    [ProtoMember(16), RefersTo<ChineseData>] public int description { get; set; }
    [ProtoMember(17), RefersTo<ChineseData>] public int description2 { get; set; }
}

/// <summary>Tutorials. The steps are the GuideStep rows whose group is the id.</summary>
[ProtoContract]
public class Guide : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Works as an off switch, so a row that leaves it out is in use.
    /// </summary>
    [ProtoMember(3)] public int off { get; set; } // not 0: left out
    [ProtoMember(4)] public int priority { get; set; }
    /// <summary>
    /// The entries are alternatives, not a list to complete: with 3 and 5 here, having done guide 3
    /// is enough.
    /// </summary>
    [ProtoMember(5), RefersTo<Guide>] public List<int> preguide { get; } = []; // one of them first
    [ProtoMember(6)] public int triggerType { get; set; } // what begins it
    /// <summary>
    /// What happened stands on the left of the comparison and args on the right. With 30 in args, 3
    /// lets levels 30 and 31 through but not 29, while 1 lets only 31 through. Left out, it is 0
    /// and asks for an exact match. The capital letter matters, as operator in lower case is a C#
    /// keyword.
    /// </summary>
    [ProtoMember(7)] public int Operator { get; set; } // what happened is 0 the same, 1 more, 2 less, 3 not less, 4 not more
    [ProtoMember(8)] public List<int> args { get; } = []; // compared with what happened: a level, task, instance, …
    /// <summary>
    /// Read by index, the lower level first and the upper one second. The list may be empty, so
    /// check its count before reading either end.
    /// </summary>
    [ProtoMember(9)] public List<int> levelRange { get; } = []; // from and to
    /// <summary>
    /// This and the next two are separate ways to outlive a guide, by task, instance or another
    /// guide. They block a start, while preguide allows one.
    /// </summary>
    [ProtoMember(10), RefersTo<RenWuPeiZhi>] public int finishTaskId { get; set; } // not after this task
    [ProtoMember(11), RefersTo<FuBenJiChuPeiZhi>] public int finishInstanceId { get; set; } // not after this instance
    [ProtoMember(12), RefersTo<Guide>] public int finishGuideId { get; set; } // not after this guide
    /// <summary>
    /// A guide meant to run once must say 1, because a row that leaves this out repeats without
    /// limit.
    /// </summary>
    [ProtoMember(13)] public int guideTimes { get; set; } // how often; 0: always
    [ProtoMember(14)] public int lockWaitNext { get; set; } // 1: stays locked until the next guide
    [ProtoMember(15)] public int stopAutoRun { get; set; } // 1: the role stops walking
}

/// <summary>Steps of guides, numbered within their group.</summary>
[ProtoContract]
public class GuideStep : Record
{
    /// <summary>
    /// Unique over the whole table, unlike step, which starts again in each group. To find the next
    /// step, search by group and step and not by id + 1.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<Guide>] public int group { get; set; }
    [ProtoMember(4)] public int step { get; set; }
    /// <summary>
    /// Sets the point to resume from. If steps 2 and 4 carry 1 and the guide is interrupted in step
    /// 4, it goes on with step 3, since step 4 was not yet passed; interrupted in step 5, it goes
    /// on with step 5.
    /// </summary>
    [ProtoMember(5)] public int step_record { get; set; } // 1: after an interruption it goes on behind this step
    /// <summary>
    /// Need not stand on the last step. With it on step 3 of 5, the guide counts as done after step
    /// 3 even if steps 4 and 5 are never seen.
    /// </summary>
    [ProtoMember(6)] public int step_finish { get; set; } // 1: with this step the guide counts as done
    [ProtoMember(7)] public int type { get; set; }
    /// <summary>
    /// The sides are numbered from 1, so a step that leaves this out has 0, which stands for none
    /// of them.
    /// </summary>
    [ProtoMember(8)] public int direction { get; set; } // pointer 1 right, 2 left, 3 below, 4 above
    [ProtoMember(9), RefersTo<ChineseData>] public int instructionId { get; set; }
    [ProtoMember(10)] public List<float> pos { get; } = [];
    [ProtoMember(11), RefersTo<UINameTable>] public int triggerUI { get; set; } // the view that must be open
    [ProtoMember(12), RefersTo<UIWidgetTable>] public int widgetId { get; set; }
    [ProtoMember(13), RefersTo<UIWidgetTable>] public int lightWidgetId { get; set; }
    [ProtoMember(14), RefersTo<SystemOpen>] public int systemId { get; set; }
    /// <summary>
    /// Two questions in one number: whether input is locked (1 and 4) and whether things run slowly
    /// (3 and 4). Code that asks about only one of them has to test for both of its values.
    /// </summary>
    [ProtoMember(15)] public int lockMode { get; set; } // 1 locked, 2 free, 3 slow, 4 locked and slow
    [ProtoMember(16), RefersTo<UIWidgetTable>] public List<int> dynamicWidgets { get; } = [];
    /// <summary>
    /// The first entry is the way the step ends. A second one, the task id, belongs only to the
    /// task case, so check the count before reading it.
    /// </summary>
    [ProtoMember(17)] public List<int> successMode { get; } = []; // what ends it, and for a task which one
    /// <summary>
    /// Together with liveTime this makes a window. With minTime 2 and liveTime 10 the player can
    /// end the step from second 2 on, and at second 10 it ends without the player. A minTime above
    /// liveTime would leave no such window.
    /// </summary>
    [ProtoMember(18)] public float minTime { get; set; } // seconds until it can end
    [ProtoMember(19)] public float liveTime { get; set; } // seconds until it ends by itself
    [ProtoMember(20), RefersTo<FXSpine>] public List<int> effectId { get; } = [];
    [ProtoMember(21), RefersTo<Audio>] public int audioId { get; set; }
    [ProtoMember(22)] public int skipPosition { get; set; } // 0 top right, 1 bottom right
    /// <summary>
    /// One string holds several pictures: "a;b" names two. A picture's name must therefore not
    /// contain a semicolon itself.
    /// </summary>
    [ProtoMember(23), DefaultValue(""), Asset] public string picture { get; set; } = ""; // split by ";"
    [ProtoMember(24)] public int listDragOn { get; set; }
}

/// <summary>Advice on how to become stronger, by kind.</summary>
[ProtoContract]
public class BianQiangJieMianPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3), RefersTo<SystemOpen>] public int pathId { get; set; }
    [ProtoMember(4), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int name2 { get; set; }
    [ProtoMember(6), RefersTo<ChineseData>] public int name3 { get; set; }
    [ProtoMember(7), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(8), RefersTo<Icon>] public int icon2 { get; set; }
    /// <summary>
    /// Despite the name, 0 hides the entry. A new row that leaves this out does not show up, the
    /// reverse of Guide.off.
    /// </summary>
    [ProtoMember(9)] public int close { get; set; } // 0: left out
}

/// <summary>What a role of a level should have reached.</summary>
[ProtoContract]
public class DangQianDengJiLiLunZhanLi : Record
{
    /// <summary>
    /// The role's level is the key. After it come ten pairs of a target number and the ChineseData
    /// text that goes with it, the number on an odd field and its text on the next one: equip on 3
    /// and 4, up to ride on 21 and 22.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int actorLv { get; set; }
    [ProtoMember(3)] public int equip { get; set; }
    [ProtoMember(4), RefersTo<ChineseData>] public int equipExplain { get; set; }
    [ProtoMember(5)] public int strengthen { get; set; }
    [ProtoMember(6), RefersTo<ChineseData>] public int strengthenExplain { get; set; }
    [ProtoMember(7)] public int equipStar { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int equipStarExplain { get; set; }
    [ProtoMember(9)] public int enchant { get; set; }
    [ProtoMember(10), RefersTo<ChineseData>] public int enchantExplain { get; set; }
    [ProtoMember(11)] public int diamond { get; set; }
    [ProtoMember(12), RefersTo<ChineseData>] public int diamondExplain { get; set; }
    [ProtoMember(13)] public int wing { get; set; }
    [ProtoMember(14), RefersTo<ChineseData>] public int wingExplain { get; set; }
    [ProtoMember(15)] public int petLv { get; set; }
    [ProtoMember(16), RefersTo<ChineseData>] public int petLvExplain { get; set; }
    [ProtoMember(17)] public int petStar { get; set; }
    [ProtoMember(18), RefersTo<ChineseData>] public int petStarExplain { get; set; }
    [ProtoMember(19)] public int shenBing { get; set; }
    [ProtoMember(20), RefersTo<ChineseData>] public int shenBingExplain { get; set; }
    [ProtoMember(21)] public int ride { get; set; }
    [ProtoMember(22), RefersTo<ChineseData>] public int rideExplain { get; set; }
    /// <summary>
    /// The one target that has no text of its own.
    /// </summary>
    [ProtoMember(23)] public int idealStrength { get; set; }
}

/// <summary>Reminders of what would make one stronger.</summary>
[ProtoContract]
public class HongDianTuiSong : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int name { get; set; }
    /// <summary>
    /// Must be set to 1 for the reminder to work; a row that leaves it out is not in use.
    /// </summary>
    [ProtoMember(4)] public int push { get; set; } // 1: in use
    [ProtoMember(5)] public int lv { get; set; }
    [ProtoMember(6), RefersTo<SystemOpen>] public int jump { get; set; }
}

/// <summary>Story scenes: tracks and seconds of the beginning and the end.</summary>
[ProtoContract]
public class DongHuaShiJianBiao : Record
{
    [ProtoMember(1, IsRequired = true)] public int instanceId { get; set; }
    /// <summary>
    /// A list, because a track has a single eventType: an opening with camera moves and dialogue
    /// needs at least two tracks. The end of the scene has its own tracks and its own length.
    /// </summary>
    [ProtoMember(2), RefersTo<ShiJianShiJianBiao>] public List<int> beginEventId { get; } = [];
    [ProtoMember(3)] public int beginEventTime { get; set; }
    [ProtoMember(4), RefersTo<ShiJianShiJianBiao>] public List<int> endEventId { get; } = [];
    [ProtoMember(5)] public int endEventTime { get; set; }
}

/// <summary>Tracks of story scenes: what acts in each second, as rows of ShiJianCanShuBiao.</summary>
[ProtoContract]
public class ShiJianShiJianBiao : Record
{
    [ProtoMember(3, IsRequired = true)] public int eventId { get; set; }
    /// <summary>
    /// Holds for the whole track, so the kind cannot change from one second to the next. It also
    /// decides how the action rows named below are to be understood, as those do not carry a kind
    /// themselves.
    /// </summary>
    [ProtoMember(4)] public int eventType { get; set; } // 1 camera, 2 NPC, 3 dialogue, 4 subtitle, 5 comic, 6 sound, 7 effect, 8 removes an NPC, 9 waits
    /// <summary>
    /// Each second is a property of its own instead of a list entry. The number in the name is the
    /// second, and the field number is that second plus 5: time0 is field 5, time10 is 15 and
    /// time120 is 125. Keep this step when adding or moving columns, since a shifted number would
    /// move actions to another second without any error. The value stands for a ShiJianCanShuBiao
    /// row, and a second with nothing stored reads 0.
    /// </summary>
    [ProtoMember(5)] public int time0 { get; set; }
    [ProtoMember(6)] public int time1 { get; set; }
    [ProtoMember(7)] public int time2 { get; set; }
    [ProtoMember(8)] public int time3 { get; set; }
    [ProtoMember(9)] public int time4 { get; set; }
    [ProtoMember(10)] public int time5 { get; set; }
    [ProtoMember(11)] public int time6 { get; set; }
    [ProtoMember(12)] public int time7 { get; set; }
    [ProtoMember(13)] public int time8 { get; set; }
    [ProtoMember(14)] public int time9 { get; set; }
    [ProtoMember(15)] public int time10 { get; set; }
    [ProtoMember(16)] public int time11 { get; set; }
    [ProtoMember(17)] public int time12 { get; set; }
    [ProtoMember(18)] public int time13 { get; set; }
    [ProtoMember(19)] public int time14 { get; set; }
    [ProtoMember(20)] public int time15 { get; set; }
    [ProtoMember(21)] public int time16 { get; set; }
    [ProtoMember(22)] public int time17 { get; set; }
    [ProtoMember(23)] public int time18 { get; set; }
    [ProtoMember(24)] public int time19 { get; set; }
    [ProtoMember(25)] public int time20 { get; set; }
    [ProtoMember(26)] public int time21 { get; set; }
    [ProtoMember(27)] public int time22 { get; set; }
    [ProtoMember(28)] public int time23 { get; set; }
    [ProtoMember(29)] public int time24 { get; set; }
    [ProtoMember(30)] public int time25 { get; set; }
    [ProtoMember(31)] public int time26 { get; set; }
    [ProtoMember(32)] public int time27 { get; set; }
    [ProtoMember(33)] public int time28 { get; set; }
    [ProtoMember(34)] public int time29 { get; set; }
    [ProtoMember(35)] public int time30 { get; set; }
    [ProtoMember(36)] public int time31 { get; set; }
    [ProtoMember(37)] public int time32 { get; set; }
    [ProtoMember(38)] public int time33 { get; set; }
    [ProtoMember(39)] public int time34 { get; set; }
    [ProtoMember(40)] public int time35 { get; set; }
    [ProtoMember(41)] public int time36 { get; set; }
    [ProtoMember(42)] public int time37 { get; set; }
    [ProtoMember(43)] public int time38 { get; set; }
    [ProtoMember(44)] public int time39 { get; set; }
    [ProtoMember(45)] public int time40 { get; set; }
    [ProtoMember(46)] public int time41 { get; set; }
    [ProtoMember(47)] public int time42 { get; set; }
    [ProtoMember(48)] public int time43 { get; set; }
    [ProtoMember(49)] public int time44 { get; set; }
    [ProtoMember(50)] public int time45 { get; set; }
    [ProtoMember(51)] public int time46 { get; set; }
    [ProtoMember(52)] public int time47 { get; set; }
    [ProtoMember(53)] public int time48 { get; set; }
    [ProtoMember(54)] public int time49 { get; set; }
    [ProtoMember(55)] public int time50 { get; set; }
    [ProtoMember(56)] public int time51 { get; set; }
    [ProtoMember(57)] public int time52 { get; set; }
    [ProtoMember(58)] public int time53 { get; set; }
    [ProtoMember(59)] public int time54 { get; set; }
    [ProtoMember(60)] public int time55 { get; set; }
    [ProtoMember(61)] public int time56 { get; set; }
    [ProtoMember(62)] public int time57 { get; set; }
    [ProtoMember(63)] public int time58 { get; set; }
    [ProtoMember(64)] public int time59 { get; set; }
    [ProtoMember(65)] public int time60 { get; set; }
    [ProtoMember(66)] public int time61 { get; set; }
    [ProtoMember(67)] public int time62 { get; set; }
    [ProtoMember(68)] public int time63 { get; set; }
    [ProtoMember(69)] public int time64 { get; set; }
    [ProtoMember(70)] public int time65 { get; set; }
    [ProtoMember(71)] public int time66 { get; set; }
    [ProtoMember(72)] public int time67 { get; set; }
    [ProtoMember(73)] public int time68 { get; set; }
    [ProtoMember(74)] public int time69 { get; set; }
    [ProtoMember(75)] public int time70 { get; set; }
    [ProtoMember(76)] public int time71 { get; set; }
    [ProtoMember(77)] public int time72 { get; set; }
    [ProtoMember(78)] public int time73 { get; set; }
    [ProtoMember(79)] public int time74 { get; set; }
    [ProtoMember(80)] public int time75 { get; set; }
    [ProtoMember(81)] public int time76 { get; set; }
    [ProtoMember(82)] public int time77 { get; set; }
    [ProtoMember(83)] public int time78 { get; set; }
    [ProtoMember(84)] public int time79 { get; set; }
    [ProtoMember(85)] public int time80 { get; set; }
    [ProtoMember(86)] public int time81 { get; set; }
    [ProtoMember(87)] public int time82 { get; set; }
    [ProtoMember(88)] public int time83 { get; set; }
    [ProtoMember(89)] public int time84 { get; set; }
    [ProtoMember(90)] public int time85 { get; set; }
    [ProtoMember(91)] public int time86 { get; set; }
    [ProtoMember(92)] public int time87 { get; set; }
    [ProtoMember(93)] public int time88 { get; set; }
    [ProtoMember(94)] public int time89 { get; set; }
    [ProtoMember(95)] public int time90 { get; set; }
    [ProtoMember(96)] public int time91 { get; set; }
    [ProtoMember(97)] public int time92 { get; set; }
    [ProtoMember(98)] public int time93 { get; set; }
    [ProtoMember(99)] public int time94 { get; set; }
    [ProtoMember(100)] public int time95 { get; set; }
    [ProtoMember(101)] public int time96 { get; set; }
    [ProtoMember(102)] public int time97 { get; set; }
    [ProtoMember(103)] public int time98 { get; set; }
    [ProtoMember(104)] public int time99 { get; set; }
    [ProtoMember(105)] public int time100 { get; set; }
    [ProtoMember(106)] public int time101 { get; set; }
    [ProtoMember(107)] public int time102 { get; set; }
    [ProtoMember(108)] public int time103 { get; set; }
    [ProtoMember(109)] public int time104 { get; set; }
    [ProtoMember(110)] public int time105 { get; set; }
    [ProtoMember(111)] public int time106 { get; set; }
    [ProtoMember(112)] public int time107 { get; set; }
    [ProtoMember(113)] public int time108 { get; set; }
    [ProtoMember(114)] public int time109 { get; set; }
    [ProtoMember(115)] public int time110 { get; set; }
    [ProtoMember(116)] public int time111 { get; set; }
    [ProtoMember(117)] public int time112 { get; set; }
    [ProtoMember(118)] public int time113 { get; set; }
    [ProtoMember(119)] public int time114 { get; set; }
    [ProtoMember(120)] public int time115 { get; set; }
    [ProtoMember(121)] public int time116 { get; set; }
    [ProtoMember(122)] public int time117 { get; set; }
    [ProtoMember(123)] public int time118 { get; set; }
    [ProtoMember(124)] public int time119 { get; set; }
    /// <summary>
    /// The last second a track can describe, which makes 121 columns with time0. A longer track
    /// would need time121 on field 126 and so on.
    /// </summary>
    [ProtoMember(125)] public int time120 { get; set; }
}

/// <summary>Actions in story scenes.</summary>
[ProtoContract]
public class ShiJianCanShuBiao : Record
{
    /// <summary>
    /// The number that the seconds of a track hold. Several seconds or tracks may name the same
    /// row, so a change here reaches all of them.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int parameterId { get; set; }
    /// <summary>
    /// 1 is reserved for the player's own role, so it must be tested for before the number is used
    /// to find a model.
    /// </summary>
    [ProtoMember(4)] public int modelId { get; set; } // 1: the role itself
    [ProtoMember(5)] public List<float> position { get; } = [];
    /// <summary>
    /// A point in space, while towardAngle is a turn in degrees; the two are not interchangeable.
    /// </summary>
    [ProtoMember(6)] public List<float> towardPoint { get; } = []; // where the camera looks
    [ProtoMember(7)] public int towardAngle { get; set; } // degrees
    [ProtoMember(8), DefaultValue("")] public string action { get; set; } = "";
    [ProtoMember(9)] public int actionTime { get; set; }
    [ProtoMember(10), RefersTo<DuiHuaPeiZhi>] public List<int> diolague { get; } = [];
    [ProtoMember(11), RefersTo<ChineseData>] public List<int> word { get; } = [];
    /// <summary>
    /// 0 is both the value of a row that leaves this out and the sign to use anime2, so it does not
    /// by itself prove that there are pages to show.
    /// </summary>
    [ProtoMember(12)] public int anime { get; set; } // -1: eyes open; 0: the pages of anime2
    [ProtoMember(13), RefersTo<Fx>] public int fx { get; set; }
    [ProtoMember(14), RefersTo<Audio>] public int voice { get; set; }
    /// <summary>
    /// With 1 the row removes instead of adding: modelId then tells who leaves the scene.
    /// </summary>
    [ProtoMember(15)] public int function { get; set; } // 1: who has this model goes
    /// <summary>
    /// Split by ";" first and then each page by ",". "a,b;c" gives two pages, the first with
    /// pictures a and b, the second with c. Splitting in the other order would tear pages apart.
    /// </summary>
    [ProtoMember(16), DefaultValue("")] public string anime2 { get; set; } = ""; // pages split by ";", the pictures of a page by ","
    [ProtoMember(17)] public int isManualContinue { get; set; } // 1: a tap turns the page
}

/// <summary>Events within animations of story scenes.</summary>
[ProtoContract]
public class DongHuaBiao : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int type { get; set; }
    [ProtoMember(5)] public int time { get; set; }
    [ProtoMember(6)] public int npcId { get; set; }
    [ProtoMember(7)] public List<string> action { get; } = [];
    /// <summary>
    /// These lists are empty, not null, when nothing is stored, so a missing position can be told
    /// from one at zero by its count. Check the count before reading a coordinate.
    /// </summary>
    [ProtoMember(8)] public List<float> posA { get; } = [];
    [ProtoMember(9)] public List<float> posB { get; } = [];
    [ProtoMember(10)] public int towardA { get; set; }
    [ProtoMember(11)] public int towardB { get; set; }
    [ProtoMember(12)] public int task { get; set; }
    [ProtoMember(13)] public List<float> cameraA { get; } = [];
    [ProtoMember(14)] public List<float> cameraB { get; } = [];
    [ProtoMember(15)] public int word { get; set; }
    /// <summary>
    /// Absent data leaves the initial value in place, so the string is not null after reading.
    /// DefaultValue must stay equal to the initializer.
    /// </summary>
    [ProtoMember(16), DefaultValue("")] public string animation { get; set; } = "";
    [ProtoMember(17)] public int wink { get; set; }
}

/// <summary>What monsters may say.</summary>
[ProtoContract]
public class JuQingZhiYinDuiHua : Record
{
    /// <summary>
    /// None of the four fields is required, so a number missing from the data reads 0 and cannot be
    /// told from a stored 0.
    /// </summary>
    [ProtoMember(2)] public int speakLibrary { get; set; }
    [ProtoMember(3)] public int monsterId { get; set; }
    [ProtoMember(4)] public int speak { get; set; }
    [ProtoMember(5)] public int weight { get; set; }
}
