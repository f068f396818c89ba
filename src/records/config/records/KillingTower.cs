/*
 * Tables of the tower's configuration as rows that protobuf-net reads and writes; they hold data
 * and have no methods. Protobuf-net goes by the tag in ProtoMember and not by the property's name,
 * so a tag in use has to stay with its column. Lists have no setter: the reader adds to the list
 * that the row was created with, so a column without data leaves it empty, not null.
 */
namespace GameData;

/// <summary>Floors of the tower that a level opens.</summary>
[ProtoContract]
public class KillingTowerOpenLv : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public int floor { get; set; }
}

/// <summary>What is behind the doors of the tower.</summary>
[ProtoContract]
public class KillingTowerPredictDoor : Record
{
    [ProtoMember(2, IsRequired = true)] public int doorId { get; set; }
    [ProtoMember(3)] public int floor { get; set; }
    [ProtoMember(4)] public List<int> doorNum { get; } = [];
    [ProtoMember(5)] public int openNum { get; set; }
    /// <summary>
    /// A long, while Items.id is an int, so a lookup by an int key needs a cast.
    /// </summary>
    [ProtoMember(6)] public long itemId { get; set; }
    [ProtoMember(7)] public int itemNum { get; set; }
    [ProtoMember(8)] public int doorType { get; set; }
    [ProtoMember(9)] public int dungeonId { get; set; }
    [ProtoMember(10)] public List<int> param { get; } = [];
    [ProtoMember(11)] public int dungeonparam { get; set; }
    [ProtoMember(12)] public long rewardId { get; set; }
    [ProtoMember(13)] public List<int> resetRandom { get; } = [];
    [ProtoMember(14)] public List<int> addRandomHp { get; } = [];
}

/// <summary>Resources of the tower.</summary>
[ProtoContract]
public class KillingTowerResourceReward : Record
{
    [ProtoMember(2, IsRequired = true)] public int floor { get; set; }
    [ProtoMember(3)] public int quality { get; set; }
    [ProtoMember(4)] public List<long> itemId { get; } = [];
    [ProtoMember(5)] public List<int> itemNum { get; } = [];
}

/// <summary>The tower's defence.</summary>
[ProtoContract]
public class KillTowerDefendDungeon : Record
{
    /// <summary>
    /// Not required, so protobuf-net leaves out an id of 0; it reads back as 0 all the same.
    /// </summary>
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int refreshTimes { get; set; }
    [ProtoMember(4)] public int killTowerMonsterId { get; set; }
    [ProtoMember(5)] public List<KilltowerspecialmonsterPair> killTowerSpecialMonster { get; } = [];

    /// <summary>
    /// Key at tag 1 and value at tag 2 is how protobuf lays out a map entry. Kept as a list, the
    /// pairs hold their order and may repeat a key, and finding one takes a scan.
    /// </summary>
    [ProtoContract]
    public class KilltowerspecialmonsterPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Its special monsters.</summary>
[ProtoContract]
public class KillTowerDefendSpecialMonster : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int monsterId { get; set; }
    [ProtoMember(4)] public int delayTime { get; set; }
    [ProtoMember(5)] public List<int> intervalTime { get; } = [];
    [ProtoMember(6)] public List<int> bornPoint { get; } = [];
}
