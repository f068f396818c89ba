namespace GameData;

[ProtoContract]
public class ShouChong : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int Diamond { get; set; }
    [ProtoMember(4)] public List<int> Reward { get; } = [];
    [ProtoMember(5)] public int RMB { get; set; }
    [ProtoMember(6), DefaultValue("")] public string model { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string PromptIcon { get; set; } = "";
    [ProtoMember(8)] public List<RewardshowPair> RewardShow { get; } = [];

    [ProtoContract]
    public class RewardshowPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class ShouChong_ARRAY : Record { [ProtoMember(1)] public List<ShouChong> items { get; } = []; }

[ProtoContract]
public class ShouChongSongLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int itemDropId { get; set; }
    [ProtoMember(3)] public List<int> isEffect { get; } = [];
}
[ProtoContract] public class ShouChongSongLi_ARRAY : Record { [ProtoMember(1)] public List<ShouChongSongLi> items { get; } = []; }

[ProtoContract]
public class Zu : Record
{
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3)] public int itemId { get; set; }
    [ProtoMember(4)] public long Num { get; set; }
    [ProtoMember(5, IsRequired = true)] public int weigh { get; set; }
    [ProtoMember(6)] public int profession { get; set; }
    [ProtoMember(7)] public int minLv { get; set; }
    [ProtoMember(8)] public int maxLv { get; set; }
}
[ProtoContract] public class Zu_ARRAY : Record { [ProtoMember(1)] public List<Zu> items { get; } = []; }

[ProtoContract]
public class DengJiDengLu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Key { get; set; }
    [ProtoMember(3)] public int Lv { get; set; }
    [ProtoMember(4)] public int Day { get; set; }
    [ProtoMember(5)] public int Reward { get; set; }
    [ProtoMember(6)] public int ShowChinese { get; set; }
    [ProtoMember(7)] public int Name { get; set; }
    [ProtoMember(8)] public List<int> ItemId { get; } = [];
    [ProtoMember(9)] public List<long> ItemNum { get; } = [];
    [ProtoMember(10)] public int Drop { get; set; }
    [ProtoMember(11)] public int RewardIcon { get; set; }
    [ProtoMember(12)] public List<EquipmentPair> Equipment { get; } = [];
    [ProtoMember(13)] public int Chinese { get; set; }
    [ProtoMember(14)] public int ModelID { get; set; }
    [ProtoMember(15)] public List<ProfessionmodelidPair> ProfessionModelID { get; } = [];
    [ProtoMember(16)] public List<EquipmodelidPair> EquipModelID { get; } = [];
    [ProtoMember(17)] public List<float> modelOffset { get; } = [];
    [ProtoMember(18)] public List<float> modelAngle { get; } = [];
    [ProtoMember(19)] public float scale { get; set; }
    [ProtoMember(20)] public int Icon { get; set; }
    [ProtoMember(21)] public int RewardShow { get; set; }

    [ProtoContract]
    public class EquipmentPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class ProfessionmodelidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class EquipmodelidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class DengJiDengLu_ARRAY : Record { [ProtoMember(1)] public List<DengJiDengLu> items { get; } = []; }

[ProtoContract]
public class XinShouLiBao : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public int Price { get; set; }
    [ProtoMember(4)] public int Picture { get; set; }
    [ProtoMember(5)] public int Chinese { get; set; }
    [ProtoMember(6)] public List<int> DropId { get; } = [];
    [ProtoMember(7)] public List<RewardshowPair> RewardShow { get; } = [];

    [ProtoContract]
    public class RewardshowPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class XinShouLiBao_ARRAY : Record { [ProtoMember(1)] public List<XinShouLiBao> items { get; } = []; }

[ProtoContract]
public class ChengChangJiHua : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public List<int> ItemId { get; } = [];
    [ProtoMember(4)] public List<long> ItemNum { get; } = [];
}
[ProtoContract] public class ChengChangJiHua_ARRAY : Record { [ProtoMember(1)] public List<ChengChangJiHua> items { get; } = []; }

[ProtoContract]
public class GouMaiXiangGuan : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3)] public int nameId { get; set; }
}
[ProtoContract] public class GouMaiXiangGuan_ARRAY : Record { [ProtoMember(1)] public List<GouMaiXiangGuan> items { get; } = []; }

[ProtoContract]
public class XiTongCanShu : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class XiTongCanShu_ARRAY : Record { [ProtoMember(1)] public List<XiTongCanShu> items { get; } = []; }

[ProtoContract]
public class ZhuanZhiJiJin : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int type { get; set; }
    [ProtoMember(4)] public int param { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> num { get; } = [];
}
[ProtoContract] public class ZhuanZhiJiJin_ARRAY : Record { [ProtoMember(1)] public List<ZhuanZhiJiJin> items { get; } = []; }

[ProtoContract]
public class MonthSign : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> date { get; } = [];
    [ProtoMember(4)] public int itemId { get; set; }
    [ProtoMember(5)] public int itemNum { get; set; }
    [ProtoMember(6)] public int doubleMinVip { get; set; }
    [ProtoMember(7)] public int resignCost { get; set; }
    [ProtoMember(8)] public int nextID { get; set; }
}
[ProtoContract] public class MonthSign_ARRAY : Record { [ProtoMember(1)] public List<MonthSign> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Resign : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    [ProtoMember(4)] public int cost { get; set; }
}
[ProtoContract] public class Resign_ARRAY : Record { [ProtoMember(1)] public List<Resign> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class OpenServer : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    [ProtoMember(4)] public List<int> itemId { get; } = [];
    [ProtoMember(5)] public List<int> num { get; } = [];
}
[ProtoContract] public class OpenServer_ARRAY : Record { [ProtoMember(1)] public List<OpenServer> items { get; } = []; }

[ProtoContract]
public class checkInReward : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    [ProtoMember(4)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(5)] public int text1 { get; set; }
    [ProtoMember(6)] public int dropId { get; set; }

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class checkInReward_ARRAY : Record { [ProtoMember(1)] public List<checkInReward> items { get; } = []; }
