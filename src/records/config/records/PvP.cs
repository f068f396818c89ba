namespace GameData;

[ProtoContract]
public class JingJiChangFenDuan : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int min { get; set; }
    [ProtoMember(4, IsRequired = true)] public int max { get; set; }
    [ProtoMember(5, IsRequired = true)] public int name { get; set; }
    [ProtoMember(6, IsRequired = true)] public string stageReward { get; set; }
    [ProtoMember(7, IsRequired = true)] public int stage { get; set; }
}
[ProtoContract] public class JingJiChangFenDuan_ARRAY : Record { [ProtoMember(1)] public List<JingJiChangFenDuan> items { get; } = []; }

[ProtoContract]
public class JingJiChangFenDuan_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int min { get; set; }
    [ProtoMember(4, IsRequired = true)] public int max { get; set; }
    [ProtoMember(5, IsRequired = true)] public int name { get; set; }
    [ProtoMember(6, IsRequired = true)] public string stageReward { get; set; }
    [ProtoMember(7, IsRequired = true)] public int stage { get; set; }
}
[ProtoContract] public class JingJiChangFenDuan_Cross_ARRAY : Record { [ProtoMember(1)] public List<JingJiChangFenDuan_Cross> items { get; } = []; }

[ProtoContract]
public class JingJiChangFenDuan_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int min { get; set; }
    [ProtoMember(4, IsRequired = true)] public int max { get; set; }
    [ProtoMember(5, IsRequired = true)] public int name { get; set; }
    [ProtoMember(6, IsRequired = true)] public string stageReward { get; set; }
    [ProtoMember(7, IsRequired = true)] public int stage { get; set; }
}
[ProtoContract] public class JingJiChangFenDuan_Local_ARRAY : Record { [ProtoMember(1)] public List<JingJiChangFenDuan_Local> items { get; } = []; }

[ProtoContract]
public class JingJiChangXiShu : Record
{
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    [ProtoMember(3)] public float num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(5)] public List<int> scene { get; } = [];
}
[ProtoContract] public class JingJiChangXiShu_ARRAY : Record { [ProtoMember(1)] public List<JingJiChangXiShu> items { get; } = []; }

[ProtoContract]
public class JingJiChangXiShu_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    [ProtoMember(3)] public float num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(5)] public List<int> scene { get; } = [];
}
[ProtoContract] public class JingJiChangXiShu_Cross_ARRAY : Record { [ProtoMember(1)] public List<JingJiChangXiShu_Cross> items { get; } = []; }

[ProtoContract]
public class JingJiChangXiShu_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    [ProtoMember(3)] public float num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(5)] public List<int> scene { get; } = [];
}
[ProtoContract] public class JingJiChangXiShu_Local_ARRAY : Record { [ProtoMember(1)] public List<JingJiChangXiShu_Local> items { get; } = []; }

[ProtoContract]
public class DianFengZhanChangPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<int> value { get; } = [];
}
[ProtoContract] public class DianFengZhanChangPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<DianFengZhanChangPeiZhi> items { get; } = []; }

[ProtoContract]
public class DianFengZhanChangPeiZhi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<int> value { get; } = [];
}
[ProtoContract] public class DianFengZhanChangPeiZhi_Cross_ARRAY : Record { [ProtoMember(1)] public List<DianFengZhanChangPeiZhi_Cross> items { get; } = []; }

[ProtoContract]
public class DianFengZhanChangPeiZhi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<int> value { get; } = [];
}
[ProtoContract] public class DianFengZhanChangPeiZhi_Local_ARRAY : Record { [ProtoMember(1)] public List<DianFengZhanChangPeiZhi_Local> items { get; } = []; }

[ProtoContract]
public class PVPMeiRiJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public List<int> completeTarget { get; } = [];
    [ProtoMember(5)] public List<int> reward { get; } = [];
    [ProtoMember(6)] public int name { get; set; }
    [ProtoMember(7)] public int icon { get; set; }
    [ProtoMember(8)] public int state { get; set; }
    [ProtoMember(9)] public List<int> rewardPreview { get; } = [];
}
[ProtoContract] public class PVPMeiRiJiangLi_ARRAY : Record { [ProtoMember(1)] public List<PVPMeiRiJiangLi> items { get; } = []; }

[ProtoContract]
public class PVPMeiRiJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public List<int> completeTarget { get; } = [];
    [ProtoMember(5)] public List<int> reward { get; } = [];
    [ProtoMember(6)] public int name { get; set; }
    [ProtoMember(7)] public int icon { get; set; }
    [ProtoMember(8)] public int state { get; set; }
    [ProtoMember(9)] public List<int> rewardPreview { get; } = [];
}
[ProtoContract] public class PVPMeiRiJiangLi_Cross_ARRAY : Record { [ProtoMember(1)] public List<PVPMeiRiJiangLi_Cross> items { get; } = []; }

[ProtoContract]
public class PVPMeiRiJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public List<int> completeTarget { get; } = [];
    [ProtoMember(5)] public List<int> reward { get; } = [];
    [ProtoMember(6)] public int name { get; set; }
    [ProtoMember(7)] public int icon { get; set; }
    [ProtoMember(8)] public int state { get; set; }
    [ProtoMember(9)] public List<int> rewardPreview { get; } = [];
}
[ProtoContract] public class PVPMeiRiJiangLi_Local_ARRAY : Record { [ProtoMember(1)] public List<PVPMeiRiJiangLi_Local> items { get; } = []; }

[ProtoContract]
public class LuanDouZhanChangPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(3)] public int stageTime { get; set; }
    [ProtoMember(4)] public int waitTime { get; set; }
    [ProtoMember(5)] public List<int> condition { get; } = [];
    [ProtoMember(6)] public int copyid { get; set; }
    [ProtoMember(7)] public List<int> score { get; } = [];
    [ProtoMember(8)] public List<int> scoreNum { get; } = [];
    [ProtoMember(9)] public int refreshId { get; set; }
    [ProtoMember(10)] public List<int> monsterId { get; } = [];
    [ProtoMember(11)] public List<int> point { get; } = [];
    [ProtoMember(12)] public List<int> bornDelay { get; } = [];
    [ProtoMember(13)] public List<int> interval { get; } = [];
    [ProtoMember(14)] public List<int> dropsPoint { get; } = [];
    [ProtoMember(15)] public List<int> bossdropId { get; } = [];
    [ProtoMember(16)] public List<int> dropId { get; } = [];
}
[ProtoContract] public class LuanDouZhanChangPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<LuanDouZhanChangPeiZhi> items { get; } = []; }

[ProtoContract]
public class LuanDouZhanChangPeiZhi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(3)] public int stageTime { get; set; }
    [ProtoMember(4)] public int waitTime { get; set; }
    [ProtoMember(5)] public List<int> condition { get; } = [];
    [ProtoMember(6)] public int copyid { get; set; }
    [ProtoMember(7)] public List<int> score { get; } = [];
    [ProtoMember(8)] public List<int> scoreNum { get; } = [];
    [ProtoMember(9)] public int refreshId { get; set; }
    [ProtoMember(10)] public List<int> monsterId { get; } = [];
    [ProtoMember(11)] public List<int> point { get; } = [];
    [ProtoMember(12)] public List<int> bornDelay { get; } = [];
    [ProtoMember(13)] public List<int> interval { get; } = [];
    [ProtoMember(14)] public List<int> dropsPoint { get; } = [];
    [ProtoMember(15)] public List<int> bossdropId { get; } = [];
    [ProtoMember(16)] public List<int> dropId { get; } = [];
}
[ProtoContract] public class LuanDouZhanChangPeiZhi_Cross_ARRAY : Record { [ProtoMember(1)] public List<LuanDouZhanChangPeiZhi_Cross> items { get; } = []; }

[ProtoContract]
public class LuanDouZhanChangPeiZhi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(3)] public int stageTime { get; set; }
    [ProtoMember(4)] public int waitTime { get; set; }
    [ProtoMember(5)] public List<int> condition { get; } = [];
    [ProtoMember(6)] public int copyid { get; set; }
    [ProtoMember(7)] public List<int> score { get; } = [];
    [ProtoMember(8)] public List<int> scoreNum { get; } = [];
    [ProtoMember(9)] public int refreshId { get; set; }
    [ProtoMember(10)] public List<int> monsterId { get; } = [];
    [ProtoMember(11)] public List<int> point { get; } = [];
    [ProtoMember(12)] public List<int> bornDelay { get; } = [];
    [ProtoMember(13)] public List<int> interval { get; } = [];
    [ProtoMember(14)] public List<int> dropsPoint { get; } = [];
    [ProtoMember(15)] public List<int> bossdropId { get; } = [];
    [ProtoMember(16)] public List<int> dropId { get; } = [];
}
[ProtoContract] public class LuanDouZhanChangPeiZhi_Local_ARRAY : Record { [ProtoMember(1)] public List<LuanDouZhanChangPeiZhi_Local> items { get; } = []; }

[ProtoContract]
public class LuanDouDengJiJingYan : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public long exp { get; set; }
}
[ProtoContract] public class LuanDouDengJiJingYan_ARRAY : Record { [ProtoMember(1)] public List<LuanDouDengJiJingYan> items { get; } = []; }

[ProtoContract]
public class LuanDouDengJiJingYan_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public long exp { get; set; }
}
[ProtoContract] public class LuanDouDengJiJingYan_Cross_ARRAY : Record { [ProtoMember(1)] public List<LuanDouDengJiJingYan_Cross> items { get; } = []; }

[ProtoContract]
public class LuanDouDengJiJingYan_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public long exp { get; set; }
}
[ProtoContract] public class LuanDouDengJiJingYan_Local_ARRAY : Record { [ProtoMember(1)] public List<LuanDouDengJiJingYan_Local> items { get; } = []; }

[ProtoContract]
public class LuanDouPaiMingJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int dropId { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int icon { get; set; }
}
[ProtoContract] public class LuanDouPaiMingJiangLi_ARRAY : Record { [ProtoMember(1)] public List<LuanDouPaiMingJiangLi> items { get; } = []; }

[ProtoContract]
public class LuanDouPaiMingJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int dropId { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int icon { get; set; }
}
[ProtoContract] public class LuanDouPaiMingJiangLi_Cross_ARRAY : Record { [ProtoMember(1)] public List<LuanDouPaiMingJiangLi_Cross> items { get; } = []; }

[ProtoContract]
public class LuanDouPaiMingJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int dropId { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int icon { get; set; }
}
[ProtoContract] public class LuanDouPaiMingJiangLi_Local_ARRAY : Record { [ProtoMember(1)] public List<LuanDouPaiMingJiangLi_Local> items { get; } = []; }
