namespace GameData;

/// <summary>Chapters of the dark trial.</summary>
[ProtoContract]
public class DarkChapter : Record
{
    [ProtoMember(2, IsRequired = true)] public int ChapterId { get; set; }
    [ProtoMember(3), RefersTo<DarkGroup>] public List<int> MissionGroup { get; } = [];
    [ProtoMember(4), RefersTo<ChineseData>] public int Name { get; set; }
}

/// <summary>Missions of the dark trial.</summary>
[ProtoContract]
public class DarkGroup : Record
{
    [ProtoMember(2, IsRequired = true)] public int MissionGroupId { get; set; }
    [ProtoMember(3), RefersTo<Icon>] public int Icon { get; set; }
    [ProtoMember(4), RefersTo<ChineseData>] public int Name { get; set; }
    [ProtoMember(5)] public int Lv { get; set; }
    [ProtoMember(6), RefersTo<DarkFuben>] public List<int> FubenId { get; } = []; // one for each difficulty
}

/// <summary>Instances of the dark trial.</summary>
[ProtoContract]
public class DarkFuben : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<FuBenJiChuPeiZhi>] public int FubenId { get; set; }
    [ProtoMember(3), RefersTo<Icon>] public int mapID { get; set; }
    [ProtoMember(4)] public List<int> coordinate { get; } = [];
    [ProtoMember(5), RefersTo<Items>] public List<int> rewardID { get; } = [];
    [ProtoMember(6)] public List<int> batchID { get; } = [];
}

/// <summary>Their grades: the first row that is slower.</summary>
[ProtoContract]
public class DarkLevel : Record
{
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
    [ProtoMember(3), RefersTo<DarkFuben>] public int Id { get; set; } // the instance
    [ProtoMember(4)] public int Lv { get; set; }
    [ProtoMember(5)] public int Time { get; set; }
    [ProtoMember(6), RefersTo<DiaoLuo>] public List<int> DropId { get; } = [];
    [ProtoMember(7), RefersTo<Items>] public List<int> Reward { get; } = [];
}

/// <summary>Settings of the dark trial, by name.</summary>
[ProtoContract, CfgIndices("key")]
public class DarkTrial : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Dark trials by chapter and difficulty.</summary>
[ProtoContract, CfgIndices("Fuben")]
public class DarkProving : Record
{
    [ProtoMember(2, IsRequired = true)] public int Fuben { get; set; }
    [ProtoMember(3)] public int Chapter { get; set; }
    [ProtoMember(4)] public int Mode { get; set; }
    [ProtoMember(5)] public List<int> ID { get; } = [];
    [ProtoMember(6)] public int TitleId { get; set; }
    [ProtoMember(7)] public int MapId { get; set; }
    [ProtoMember(8)] public int Lv { get; set; }
    [ProtoMember(9)] public int Name { get; set; }
    [ProtoMember(10)] public int Reward { get; set; }
}

/// <summary>Waves of the dark trial.</summary>
[ProtoContract]
public class Darkboci : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public List<int> DropId { get; } = [];
}

/// <summary>Rules of the mushroom game. There is one row.</summary>
[ProtoContract]
public class DaMoGu : Record
{
    [ProtoMember(2)] public int gameTimes { get; set; }
    [ProtoMember(3)] public int comboMiss { get; set; } // time without a hit after which the combo ends
    [ProtoMember(4)] public int comboTimes { get; set; } // hits for a bonus; 0 never, -1 each
    [ProtoMember(5)] public int comboNum { get; set; } // points of a bonus
    [ProtoMember(6)] public int comboMushroom { get; set; } // hits for a time mushroom; 0 never, -1 each
    [ProtoMember(7)] public int mushroomAddTime { get; set; }
}

/// <summary>Mushrooms: 1 plain, 2 time, 3 bomb, 4 king.</summary>
[ProtoContract]
public class MoGuBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int nameID { get; set; }
    [ProtoMember(5), RefersTo<FXSpine>] public int animation1 { get; set; } // stands
    [ProtoMember(6), RefersTo<FXSpine>] public int animation2 { get; set; } // is hit
    [ProtoMember(7), RefersTo<FXSpine>] public int animation3 { get; set; } // blows up
    [ProtoMember(8), RefersTo<FXSpine>] public int animation4 { get; set; } // appears
    [ProtoMember(9), RefersTo<FXSpine>] public int animation5 { get; set; } // wilts
    [ProtoMember(10)] public int num { get; set; }
    [ProtoMember(11)] public int result { get; set; } // 2 ends the combo, 3 gives time
    [ProtoMember(12)] public int lifeTime { get; set; }
}

/// <summary>How the mushroom game gets faster. Chances are of 1000.</summary>
[ProtoContract]
public class ShuaXinPinLv : Record
{
    [ProtoMember(2)] public int level { get; set; }
    [ProtoMember(3, IsRequired = true)] public int time { get; set; } // seconds
    [ProtoMember(4)] public int speed { get; set; } // thousandths of their life
    [ProtoMember(5)] public int frequency { get; set; } // milliseconds between two
    [ProtoMember(6)] public int bombProbability { get; set; }
    [ProtoMember(7)] public int kingProbability { get; set; }
}

/// <summary>Grades of the mushroom game: the last row that the score reaches.</summary>
[ProtoContract]
public class FenShuChengHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int fraction { get; set; }
    [ProtoMember(4), RefersTo<ChineseData>] public int title { get; set; }
    [ProtoMember(6)] public List<int> reward { get; } = [];
}

/// <summary>Waves of the survival challenge.</summary>
[ProtoContract]
public class TiaoZhanBoCi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int refreshId { get; set; }
    [ProtoMember(4)] public int stage { get; set; }
    [ProtoMember(5), DefaultValue("")] public string stageNum { get; set; } = "";
    [ProtoMember(6), RefersTo<Monster>] public int bossId { get; set; } // the stage's boss
    [ProtoMember(7)] public int time { get; set; }
    [ProtoMember(8)] public int rewardId { get; set; }
    [ProtoMember(9), RefersTo<Items>] public List<int> currencyType { get; } = [];
    [ProtoMember(10)] public List<int> currencyNum { get; } = [];
    [ProtoMember(11)] public int rewardId2 { get; set; }
}

/// <summary>Settings of the survival challenge, by name.</summary>
[ProtoContract]
public class ShengCunMiJingPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3, IsRequired = true)] public int value { get; set; }
}

/// <summary>What further tries cost in diamonds.</summary>
[ProtoContract]
public class ShengCunMiJingCiShuGouMai : Record
{
    [ProtoMember(2, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(3)] public int needDiamond { get; set; }
}

/// <summary>Cards of the memory game.</summary>
[ProtoContract]
public class ChongWuLianLianKan : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4), RefersTo<Icon>] public int picture { get; set; }
    [ProtoMember(5)] public int weight { get; set; }
    [ProtoMember(6)] public int rewardDrop { get; set; }
}

/// <summary>Grades of the memory game.</summary>
[ProtoContract]
public class FanPaiPingFenSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int time { get; set; }
    [ProtoMember(3)] public int value { get; set; } // 1 S, 2 A, 3 B
    [ProtoMember(4)] public int reward { get; set; }
    [ProtoMember(5)] public int num { get; set; }
    [ProtoMember(6), DefaultValue(""), Asset] public string imgScore { get; set; } = "";
    [ProtoMember(7), DefaultValue(""), Asset] public string imgTreasure { get; set; } = "";
    [ProtoMember(8), RefersTo<Items>] public List<int> rewardItem { get; } = [];
    [ProtoMember(9)] public List<int> rewardNum { get; } = [];
    [ProtoMember(10)] public int rewardID { get; set; }
}

/// <summary>Settings of the memory game, by name.</summary>
[ProtoContract]
public class FanPaiSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}

/// <summary>Difficulties of the zero city's defence.</summary>
[ProtoContract]
public class guardDungeon : Record
{
    [ProtoMember(2, IsRequired = true)] public int Difficulty { get; set; }
    [ProtoMember(3), RefersTo<FuBenJiChuPeiZhi>] public int id { get; set; }
    [ProtoMember(4)] public int refreshTimes { get; set; }
    [ProtoMember(5), RefersTo<Items>] public List<int> rewardId { get; } = [];
    [ProtoMember(6)] public List<int> rewardDrop { get; } = [];
    [ProtoMember(7)] public int guardMonsterId { get; set; }
    [ProtoMember(8)] public List<SpecialmonsterPair> specialMonster { get; } = [];
    [ProtoMember(9), RefersTo<guardDropDisplay>] public List<int> rewardDisplay { get; } = []; // guardDropDisplay row for each rank

    [ProtoContract]
    public class SpecialmonsterPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Rewards of a rank. Numbers below 100 aren't shown.</summary>
[ProtoContract]
public class guardDropDisplay : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public List<int> dropDisplay { get; } = [];
}

/// <summary>Settings of the defence by name: numbers, lists split by ";".</summary>
[ProtoContract]
public class guardBasic : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Special monsters of the defence.</summary>
[ProtoContract]
public class guardSpecialMonster : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int monsterId { get; set; }
    [ProtoMember(4)] public int delayTime { get; set; }
    [ProtoMember(5)] public List<int> intervalTime { get; } = [];
    [ProtoMember(6)] public List<int> bornPoint { get; } = [];
}

/// <summary>Settings of challenges, by name.</summary>
[ProtoContract]
public class TiaoZhanFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3, IsRequired = true)] public int value { get; set; }
}

/// <summary>Stages of challenges.</summary>
[ProtoContract]
public class TiaoZhanGuanQia : Record
{
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int stage { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int difficulty { get; set; }
    [ProtoMember(6)] public int noJump { get; set; }
    [ProtoMember(7)] public int rewardId { get; set; }
    [ProtoMember(8)] public List<int> currencyType { get; } = [];
    [ProtoMember(9)] public List<int> currencyNum { get; } = [];
}
