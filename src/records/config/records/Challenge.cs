namespace GameData;

[ProtoContract]
public class DarkChapter : Record
{
    [ProtoMember(2, IsRequired = true)] public int ChapterId { get; set; }
    [ProtoMember(3)] public List<int> MissionGroup { get; } = [];
    [ProtoMember(4)] public int Name { get; set; }
}
[ProtoContract] public class DarkChapter_ARRAY : Record { [ProtoMember(1)] public List<DarkChapter> items { get; } = []; }

[ProtoContract]
public class DarkGroup : Record
{
    [ProtoMember(2, IsRequired = true)] public int MissionGroupId { get; set; }
    [ProtoMember(3)] public int Icon { get; set; }
    [ProtoMember(4)] public int Name { get; set; }
    [ProtoMember(5)] public int Lv { get; set; }
    [ProtoMember(6)] public List<int> FubenId { get; } = [];
}
[ProtoContract] public class DarkGroup_ARRAY : Record { [ProtoMember(1)] public List<DarkGroup> items { get; } = []; }

[ProtoContract]
public class DarkFuben : Record
{
    [ProtoMember(2, IsRequired = true)] public int FubenId { get; set; }
    [ProtoMember(3)] public int mapID { get; set; }
    [ProtoMember(4)] public List<int> coordinate { get; } = [];
    [ProtoMember(5)] public List<int> rewardID { get; } = [];
    [ProtoMember(6)] public List<int> batchID { get; } = [];
}
[ProtoContract] public class DarkFuben_ARRAY : Record { [ProtoMember(1)] public List<DarkFuben> items { get; } = []; }

[ProtoContract]
public class DarkLevel : Record
{
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
    [ProtoMember(3)] public int Id { get; set; }
    [ProtoMember(4)] public int Lv { get; set; }
    [ProtoMember(5)] public int Time { get; set; }
    [ProtoMember(6)] public List<int> DropId { get; } = [];
    [ProtoMember(7)] public List<int> Reward { get; } = [];
}
[ProtoContract] public class DarkLevel_ARRAY : Record { [ProtoMember(1)] public List<DarkLevel> items { get; } = []; }

[ProtoContract, CfgIndices("key")]
public class DarkTrial : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class DarkTrial_ARRAY : Record { [ProtoMember(1)] public List<DarkTrial> items { get; } = []; }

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
[ProtoContract] public class DarkProving_ARRAY : Record { [ProtoMember(1)] public List<DarkProving> items { get; } = []; }

[ProtoContract]
public class Darkboci : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public List<int> DropId { get; } = [];
}
[ProtoContract] public class Darkboci_ARRAY : Record { [ProtoMember(1)] public List<Darkboci> items { get; } = []; }

[ProtoContract]
public class DaMoGu : Record
{
    [ProtoMember(2)] public int gameTimes { get; set; }
    [ProtoMember(3)] public int comboMiss { get; set; }
    [ProtoMember(4)] public int comboTimes { get; set; }
    [ProtoMember(5)] public int comboNum { get; set; }
    [ProtoMember(6)] public int comboMushroom { get; set; }
    [ProtoMember(7)] public int mushroomAddTime { get; set; }
}
[ProtoContract] public class DaMoGu_ARRAY : Record { [ProtoMember(1)] public List<DaMoGu> items { get; } = []; }

[ProtoContract]
public class MoGuBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int nameID { get; set; }
    [ProtoMember(5)] public int animation1 { get; set; }
    [ProtoMember(6)] public int animation2 { get; set; }
    [ProtoMember(7)] public int animation3 { get; set; }
    [ProtoMember(8)] public int animation4 { get; set; }
    [ProtoMember(9)] public int animation5 { get; set; }
    [ProtoMember(10)] public int num { get; set; }
    [ProtoMember(11)] public int result { get; set; }
    [ProtoMember(12)] public int lifeTime { get; set; }
}
[ProtoContract] public class MoGuBiao_ARRAY : Record { [ProtoMember(1)] public List<MoGuBiao> items { get; } = []; }

[ProtoContract]
public class ShuaXinPinLv : Record
{
    [ProtoMember(2)] public int level { get; set; }
    [ProtoMember(3, IsRequired = true)] public int time { get; set; }
    [ProtoMember(4)] public int speed { get; set; }
    [ProtoMember(5)] public int frequency { get; set; }
    [ProtoMember(6)] public int bombProbability { get; set; }
    [ProtoMember(7)] public int kingProbability { get; set; }
}
[ProtoContract] public class ShuaXinPinLv_ARRAY : Record { [ProtoMember(1)] public List<ShuaXinPinLv> items { get; } = []; }

[ProtoContract]
public class FenShuChengHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int fraction { get; set; }
    [ProtoMember(4)] public int title { get; set; }
    [ProtoMember(6)] public List<int> reward { get; } = [];
}
[ProtoContract] public class FenShuChengHao_ARRAY : Record { [ProtoMember(1)] public List<FenShuChengHao> items { get; } = []; }

[ProtoContract]
public class TiaoZhanBoCi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int refreshId { get; set; }
    [ProtoMember(4)] public int stage { get; set; }
    [ProtoMember(5), DefaultValue("")] public string stageNum { get; set; } = "";
    [ProtoMember(6)] public int bossId { get; set; }
    [ProtoMember(7)] public int time { get; set; }
    [ProtoMember(8)] public int rewardId { get; set; }
    [ProtoMember(9)] public List<int> currencyType { get; } = [];
    [ProtoMember(10)] public List<int> currencyNum { get; } = [];
    [ProtoMember(11)] public int rewardId2 { get; set; }
}
[ProtoContract] public class TiaoZhanBoCi_ARRAY : Record { [ProtoMember(1)] public List<TiaoZhanBoCi> items { get; } = []; }

[ProtoContract]
public class ShengCunMiJingPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3, IsRequired = true)] public int value { get; set; }
}
[ProtoContract] public class ShengCunMiJingPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ShengCunMiJingPeiZhi> items { get; } = []; }

[ProtoContract]
public class ShengCunMiJingCiShuGouMai : Record
{
    [ProtoMember(2, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(3)] public int needDiamond { get; set; }
}
[ProtoContract] public class ShengCunMiJingCiShuGouMai_ARRAY : Record { [ProtoMember(1)] public List<ShengCunMiJingCiShuGouMai> items { get; } = []; }

[ProtoContract]
public class ChongWuLianLianKan : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int picture { get; set; }
    [ProtoMember(5)] public int weight { get; set; }
    [ProtoMember(6)] public int rewardDrop { get; set; }
}
[ProtoContract] public class ChongWuLianLianKan_ARRAY : Record { [ProtoMember(1)] public List<ChongWuLianLianKan> items { get; } = []; }

[ProtoContract]
public class FanPaiPingFenSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int time { get; set; }
    [ProtoMember(3)] public int value { get; set; }
    [ProtoMember(4)] public int reward { get; set; }
    [ProtoMember(5)] public int num { get; set; }
    [ProtoMember(6), DefaultValue("")] public string imgScore { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string imgTreasure { get; set; } = "";
    [ProtoMember(8)] public List<int> rewardItem { get; } = [];
    [ProtoMember(9)] public List<int> rewardNum { get; } = [];
    [ProtoMember(10)] public int rewardID { get; set; }
}
[ProtoContract] public class FanPaiPingFenSheZhi_ARRAY : Record { [ProtoMember(1)] public List<FanPaiPingFenSheZhi> items { get; } = []; }

[ProtoContract]
public class FanPaiSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}
[ProtoContract] public class FanPaiSheZhi_ARRAY : Record { [ProtoMember(1)] public List<FanPaiSheZhi> items { get; } = []; }

[ProtoContract]
public class guardDungeon : Record
{
    [ProtoMember(2, IsRequired = true)] public int Difficulty { get; set; }
    [ProtoMember(3)] public int id { get; set; }
    [ProtoMember(4)] public int refreshTimes { get; set; }
    [ProtoMember(5)] public List<int> rewardId { get; } = [];
    [ProtoMember(6)] public List<int> rewardDrop { get; } = [];
    [ProtoMember(7)] public int guardMonsterId { get; set; }
    [ProtoMember(8)] public List<SpecialmonsterPair> specialMonster { get; } = [];
    [ProtoMember(9)] public List<int> rewardDisplay { get; } = [];

    [ProtoContract]
    public class SpecialmonsterPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class guardDungeon_ARRAY : Record { [ProtoMember(1)] public List<guardDungeon> items { get; } = []; }

[ProtoContract]
public class guardDropDisplay : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public List<int> dropDisplay { get; } = [];
}
[ProtoContract] public class guardDropDisplay_ARRAY : Record { [ProtoMember(1)] public List<guardDropDisplay> items { get; } = []; }

[ProtoContract]
public class guardBasic : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class guardBasic_ARRAY : Record { [ProtoMember(1)] public List<guardBasic> items { get; } = []; }

[ProtoContract]
public class guardSpecialMonster : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int monsterId { get; set; }
    [ProtoMember(4)] public int delayTime { get; set; }
    [ProtoMember(5)] public List<int> intervalTime { get; } = [];
    [ProtoMember(6)] public List<int> bornPoint { get; } = [];
}
[ProtoContract] public class guardSpecialMonster_ARRAY : Record { [ProtoMember(1)] public List<guardSpecialMonster> items { get; } = []; }
