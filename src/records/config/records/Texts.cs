namespace GameData;

/// <summary>The texts of the game. Line breaks and tabs stand as \n and \t.</summary>
[ProtoContract]
public class ChineseData : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string content { get; set; } = "";
}

/// <summary>Short notices and the words on some buttons, shown as they stand.</summary>
[ProtoContract]
public class Noticetext : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string content { get; set; } = "";
}

/// <summary>Sets of monsters from which local instances draw.</summary>
[ProtoContract]
public class MonsterLibrary : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int librariesId { get; set; }
    [ProtoMember(4)] public int unlockLv { get; set; } // the player's
    [ProtoMember(5), RefersTo<Monster>] public int monsterID { get; set; }
}
