namespace GameData;

[ProtoContract]
public class ChineseData : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string content { get; set; } = "";
}
[ProtoContract] public class ChineseData_ARRAY : Record { [ProtoMember(1)] public List<ChineseData> items { get; } = []; }

[ProtoContract]
public class Noticetext : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string content { get; set; } = "";
}
[ProtoContract] public class Noticetext_ARRAY : Record { [ProtoMember(1)] public List<Noticetext> items { get; } = []; }

[ProtoContract]
public class MonsterLibrary : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int librariesId { get; set; }
    [ProtoMember(4)] public int unlockLv { get; set; }
    [ProtoMember(5)] public int monsterID { get; set; }
}
[ProtoContract] public class MonsterLibrary_ARRAY : Record { [ProtoMember(1)] public List<MonsterLibrary> items { get; } = []; }
