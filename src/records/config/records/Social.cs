namespace GameData;

[ProtoContract]
public class DuiWuMuBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int Type { get; set; }
    [ProtoMember(4)] public int Group { get; set; }
    [ProtoMember(5)] public int label { get; set; }
    [ProtoMember(6)] public List<int> FuBen { get; } = [];
    [ProtoMember(7)] public int Word { get; set; }
    [ProtoMember(8)] public int Button { get; set; }
    [ProtoMember(9)] public int Set { get; set; }
    [ProtoMember(10)] public int goal { get; set; }
    [ProtoMember(11)] public int SystemId { get; set; }
    [ProtoMember(12)] public int Lv { get; set; }
}
[ProtoContract] public class DuiWuMuBiao_ARRAY : Record { [ProtoMember(1)] public List<DuiWuMuBiao> items { get; } = []; }

[ProtoContract]
public class team : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class team_ARRAY : Record { [ProtoMember(1)] public List<team> items { get; } = []; }

[ProtoContract]
public class GuangBoNeiRong : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4)] public int type { get; set; }
    [ProtoMember(5)] public int desc { get; set; }
    [ProtoMember(6)] public List<int> scene { get; } = [];
    [ProtoMember(7)] public int times { get; set; }
    [ProtoMember(8)] public int interval { get; set; }
    [ProtoMember(9)] public List<int> hitEventId { get; } = [];
    [ProtoMember(10)] public int show { get; set; }
}
[ProtoContract] public class GuangBoNeiRong_ARRAY : Record { [ProtoMember(1)] public List<GuangBoNeiRong> items { get; } = []; }

[ProtoContract]
public class GuangBoLianJie : Record
{
    [ProtoMember(2, IsRequired = true)] public int hitEventId { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int name { get; set; }
    [ProtoMember(5)] public int link { get; set; }
    [ProtoMember(6)] public int @interface { get; set; }
    [ProtoMember(7)] public int click { get; set; }
}
[ProtoContract] public class GuangBoLianJie_ARRAY : Record { [ProtoMember(1)] public List<GuangBoLianJie> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Face : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4)] public int icon { get; set; }
}
[ProtoContract] public class Face_ARRAY : Record { [ProtoMember(1)] public List<Face> items { get; } = []; }

[ProtoContract]
public class MinGanCiKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string content { get; set; } = "";
}
[ProtoContract] public class MinGanCiKu_ARRAY : Record { [ProtoMember(1)] public List<MinGanCiKu> items { get; } = []; }

[ProtoContract]
public class HongBaoShiJie : Record
{
    [ProtoMember(2, IsRequired = true)] public int Task { get; set; }
    [ProtoMember(3)] public int Type { get; set; }
    [ProtoMember(4)] public List<int> priority { get; } = [];
    [ProtoMember(5)] public int Number { get; set; }
    [ProtoMember(6)] public int Probability { get; set; }
    [ProtoMember(7)] public List<int> Reward { get; } = [];
    [ProtoMember(8)] public int Time { get; set; }
    [ProtoMember(9)] public int Chinese { get; set; }
}
[ProtoContract] public class HongBaoShiJie_ARRAY : Record { [ProtoMember(1)] public List<HongBaoShiJie> items { get; } = []; }

[ProtoContract]
public class TuiJianHaoYou : Record
{
    [ProtoMember(2)] public List<int> recommendLv { get; } = [];
    [ProtoMember(3)] public int recommendNumber { get; set; }
    [ProtoMember(4)] public int displayNumber { get; set; }
}
[ProtoContract] public class TuiJianHaoYou_ARRAY : Record { [ProtoMember(1)] public List<TuiJianHaoYou> items { get; } = []; }

[ProtoContract]
public class Mail : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4), DefaultValue("")] public string src { get; set; } = "";
    [ProtoMember(5)] public int to { get; set; }
    [ProtoMember(6), DefaultValue("")] public string title { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string text { get; set; } = "";
    [ProtoMember(8)] public List<int> itemId { get; } = [];
    [ProtoMember(9)] public List<int> itemNum { get; } = [];
    [ProtoMember(10), DefaultValue("")] public string startTime { get; set; } = "";
    [ProtoMember(11), DefaultValue("")] public string endTime { get; set; } = "";
    [ProtoMember(12)] public int deleteTime { get; set; }
}
[ProtoContract] public class Mail_ARRAY : Record { [ProtoMember(1)] public List<Mail> items { get; } = []; }

[ProtoContract]
public class MingZiKu : Record
{
    [ProtoMember(1)] public int familyName { get; set; }
    [ProtoMember(3)] public int boyName { get; set; }
    [ProtoMember(5)] public int girlName { get; set; }
}
[ProtoContract] public class MingZiKu_ARRAY : Record { [ProtoMember(1)] public List<MingZiKu> items { get; } = []; }
