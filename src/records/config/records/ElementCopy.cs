namespace GameData;

[ProtoContract]
public class YBanKuaiSuoYin : Record
{
    [ProtoMember(2, IsRequired = true)] public string ballId { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(5)] public List<string> around { get; } = [];
    [ProtoMember(6)] public int mine { get; set; }
    [ProtoMember(7)] public List<int> @event { get; } = [];
    [ProtoMember(8)] public List<int> probability { get; } = [];
    [ProtoMember(9)] public int mineProbability { get; set; }
    [ProtoMember(10)] public int pentagon { get; set; }
}
[ProtoContract] public class YBanKuaiSuoYin_ARRAY : Record { [ProtoMember(1)] public List<YBanKuaiSuoYin> items { get; } = []; }

[ProtoContract]
public class YGuaiWuKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string Name { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(5)] public int chapterId { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    [ProtoMember(7)] public int depictId { get; set; }
    [ProtoMember(8)] public int monsterLevel { get; set; }
    [ProtoMember(9)] public int lessLevel { get; set; }
    [ProtoMember(10)] public int maxLevel { get; set; }
    [ProtoMember(11)] public int condition { get; set; }
    [ProtoMember(12)] public List<int> conditionValue { get; } = [];
}
[ProtoContract] public class YGuaiWuKu_ARRAY : Record { [ProtoMember(1)] public List<YGuaiWuKu> items { get; } = []; }

[ProtoContract]
public class YKuangJingKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string holdName { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(5)] public List<int> item { get; } = [];
    [ProtoMember(6)] public List<int> itemAddTime { get; } = [];
    [ProtoMember(7)] public int chapterId { get; set; }
    [ProtoMember(8)] public int probability { get; set; }
    [ProtoMember(9)] public List<int> petStar { get; } = [];
    [ProtoMember(10)] public int depictId { get; set; }
    [ProtoMember(11)] public int icon { get; set; }
    [ProtoMember(12)] public int petType { get; set; }
    [ProtoMember(13)] public int monsterLevel { get; set; }
    [ProtoMember(14)] public int lessLevel { get; set; }
    [ProtoMember(15)] public int maxLevel { get; set; }
    [ProtoMember(16)] public int condition { get; set; }
    [ProtoMember(17)] public List<int> conditionValue { get; } = [];
}
[ProtoContract] public class YKuangJingKu_ARRAY : Record { [ProtoMember(1)] public List<YKuangJingKu> items { get; } = []; }

[ProtoContract]
public class YDaoJuKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string holdName { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(5)] public int dropId { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    [ProtoMember(7)] public int depictId { get; set; }
    [ProtoMember(8)] public int eventType { get; set; }
    [ProtoMember(9)] public int lessLevel { get; set; }
    [ProtoMember(10)] public int maxLevel { get; set; }
    [ProtoMember(11)] public int condition { get; set; }
    [ProtoMember(12)] public List<int> conditionValue { get; } = [];
}
[ProtoContract] public class YDaoJuKu_ARRAY : Record { [ProtoMember(1)] public List<YDaoJuKu> items { get; } = []; }

[ProtoContract]
public class YChongWuJiaChengKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string eventName { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(5)] public int propertyId { get; set; }
    [ProtoMember(6)] public int addNum { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
    [ProtoMember(8), DefaultValue("")] public string depict { get; set; } = "";
    [ProtoMember(9)] public int depictId { get; set; }
    [ProtoMember(10)] public List<int> buffId { get; } = [];
    [ProtoMember(11), DefaultValue("")] public string depictCount { get; set; } = "";
    [ProtoMember(12)] public int lessLevel { get; set; }
    [ProtoMember(13)] public int maxLevel { get; set; }
    [ProtoMember(14)] public int condition { get; set; }
    [ProtoMember(15)] public List<int> conditionValue { get; } = [];
    [ProtoMember(16)] public int buffType { get; set; }
}
[ProtoContract] public class YChongWuJiaChengKu_ARRAY : Record { [ProtoMember(1)] public List<YChongWuJiaChengKu> items { get; } = []; }

[ProtoContract]
public class YJiaoSeJiaChengKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string eventName { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(5)] public int propertyId { get; set; }
    [ProtoMember(6)] public int addNum { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
    [ProtoMember(8), DefaultValue("")] public string depict { get; set; } = "";
    [ProtoMember(9)] public int depictId { get; set; }
    [ProtoMember(10)] public List<int> buffId { get; } = [];
    [ProtoMember(11), DefaultValue("")] public string depictCount { get; set; } = "";
    [ProtoMember(12)] public int lessLevel { get; set; }
    [ProtoMember(13)] public int maxLevel { get; set; }
    [ProtoMember(14)] public int condition { get; set; }
    [ProtoMember(15)] public List<int> conditionValue { get; } = [];
    [ProtoMember(16)] public int buffType { get; set; }
}
[ProtoContract] public class YJiaoSeJiaChengKu_ARRAY : Record { [ProtoMember(1)] public List<YJiaoSeJiaChengKu> items { get; } = []; }

[ProtoContract]
public class YNengLiangHuiFu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string eventName { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string powerName { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(6)] public int powerPoint { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
    [ProtoMember(8)] public int depictId { get; set; }
    [ProtoMember(9)] public int lessLevel { get; set; }
    [ProtoMember(10)] public int maxLevel { get; set; }
    [ProtoMember(11)] public int condition { get; set; }
    [ProtoMember(12)] public List<int> conditionValue { get; } = [];
}
[ProtoContract] public class YNengLiangHuiFu_ARRAY : Record { [ProtoMember(1)] public List<YNengLiangHuiFu> items { get; } = []; }

[ProtoContract]
public class YWanFaSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public int num { get; set; }
}
[ProtoContract] public class YWanFaSheZhi_ARRAY : Record { [ProtoMember(1)] public List<YWanFaSheZhi> items { get; } = []; }

[ProtoContract]
public class DaoJuKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string holdName { get; set; } = "";
    [ProtoMember(3)] public int Model { get; set; }
    [ProtoMember(4)] public int dropId { get; set; }
    [ProtoMember(5)] public int probability { get; set; }
    [ProtoMember(6)] public int depictId { get; set; }
}
[ProtoContract] public class DaoJuKu_ARRAY : Record { [ProtoMember(1)] public List<DaoJuKu> items { get; } = []; }

[ProtoContract]
public class GuaiWuKu : Record
{
    [ProtoMember(2)] public int monsterLibrary { get; set; }
    [ProtoMember(3)] public int monsterType { get; set; }
    [ProtoMember(4)] public int monster { get; set; }
}
[ProtoContract] public class GuaiWuKu_ARRAY : Record { [ProtoMember(1)] public List<GuaiWuKu> items { get; } = []; }

[ProtoContract]
public class JiaoSeJiaChengKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string eventName { get; set; } = "";
    [ProtoMember(3)] public int Model { get; set; }
    [ProtoMember(4)] public int propertyId { get; set; }
    [ProtoMember(5)] public int addNum { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    [ProtoMember(7), DefaultValue("")] public string depict { get; set; } = "";
    [ProtoMember(8)] public int depictId { get; set; }
}
[ProtoContract] public class JiaoSeJiaChengKu_ARRAY : Record { [ProtoMember(1)] public List<JiaoSeJiaChengKu> items { get; } = []; }

[ProtoContract]
public class DianLiangBuShu : Record
{
    [ProtoMember(1, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(2, IsRequired = true)] public int stepNum { get; set; }
    [ProtoMember(3)] public List<int> library { get; } = [];
}
[ProtoContract] public class DianLiangBuShu_ARRAY : Record { [ProtoMember(1)] public List<DianLiangBuShu> items { get; } = []; }

[ProtoContract]
public class DianLiangShunXu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public List<int> sequence { get; } = [];
}
[ProtoContract] public class DianLiangShunXu_ARRAY : Record { [ProtoMember(1)] public List<DianLiangShunXu> items { get; } = []; }
