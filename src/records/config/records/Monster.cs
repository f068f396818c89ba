namespace GameData;

/// <summary>Monsters made of parts. The parts are monsters of their own, of the same level and camp.</summary>
[ProtoContract, CfgIndices("id")]
public class MainMonster : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3), RefersTo<Monster>] public List<int> partId { get; } = []; // Monster rows
    [ProtoMember(4)] public int independent { get; set; } // 0: dies with its last part
}

/// <summary>How a part hangs on the body. Each collider takes three values of each of the local lists.</summary>
[ProtoContract, CfgIndices("id")]
public class PartMonster : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string hangPoint { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string suffix { get; set; } = "";
    [ProtoMember(5)] public int hangPointWay { get; set; } // 0: below the hang point, otherwise below the body's root
    [ProtoMember(6)] public List<int> colider { get; } = []; // 1 box, 2 sphere, 3 capsule
    [ProtoMember(7)] public List<float> localPosition { get; } = [];
    [ProtoMember(8)] public List<float> localRotation { get; } = [];
    [ProtoMember(9)] public List<float> localScale { get; } = [];
    [ProtoMember(10)] public List<string> texture { get; } = []; // the pieces of the body that belong to the part
}

/// <summary>Filters of the target search. Conditions that are 0 let all pass.</summary>
[ProtoContract, CfgIndices("targetId")]
public class ConTarget : Record
{
    [ProtoMember(2, IsRequired = true)] public int targetId { get; set; }
    // 1 the other camp, 2 own camp, 3 oneself, 4 own camp and oneself, 5 the owner, 6 all, 7 the player's own, 8 who hurt one, 9 the
    // player
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int rank { get; set; } // monsters: 1 bosses, 2 all others
    [ProtoMember(5)] public int profession { get; set; } // roles
    [ProtoMember(6)] public int function { get; set; } // pets
    [ProtoMember(7)] public int element { get; set; } // pets
    [ProtoMember(8), DefaultValue("")] public string HPpercentage { get; set; } = ""; // like "<50"
}

/// <summary>Battle notices of the careers.</summary>
[ProtoContract]
public class JJiaoSeSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3), RefersTo<ZhanDouXinXi>] public int hitTips { get; set; } // text, shown of others
    [ProtoMember(4), RefersTo<ZhanDouXinXi>] public int dieTips { get; set; } // text, shown of teammates
}

/// <summary>How a rider sits on a mount.</summary>
[ProtoContract]
public class ZuoQiDongZuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string DefaultAction { get; set; } = "";
    [ProtoMember(4)] public List<SyncactionPair> SyncAction { get; } = []; // what the rider does with each action of the mount
    [ProtoMember(5)] public int IsShowWeapon { get; set; }
    [ProtoMember(6)] public int IsShowWing { get; set; }
    [ProtoMember(7)] public List<float> shifting { get; } = []; // x, y, z from the ride node

    [ProtoContract]
    public class SyncactionPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public string key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Models of wings.</summary>
[ProtoContract]
public class WingBody : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string slot { get; set; } = "";
    [ProtoMember(4), DefaultValue(""), Asset] public string templatePath { get; set; } = ""; // asset name
    [ProtoMember(5)] public int listlv { get; set; }
}

/// <summary>Animations of roles, pets and NPCs by name: which one may interrupt which.</summary>
[ProtoContract, CfgIndices("action")]
public class Action : Record
{
    [ProtoMember(3, IsRequired = true)] public string action { get; set; }
    [ProtoMember(4)] public int slot { get; set; }
    [ProtoMember(5)] public int priority { get; set; }
    [ProtoMember(6)] public int status { get; set; }
    [ProtoMember(7)] public int loop { get; set; } // not 0: goes on until another one begins
    [ProtoMember(8)] public int reverse { get; set; }
}

/// <summary>As Action, for bosses.</summary>
[ProtoContract, CfgIndices("action")]
public class ActionBoss : Record
{
    [ProtoMember(2, IsRequired = true)] public string action { get; set; }
    [ProtoMember(3)] public int slot { get; set; }
    [ProtoMember(4)] public int priority { get; set; }
    [ProtoMember(5)] public int status { get; set; }
    [ProtoMember(6)] public int loop { get; set; }
    [ProtoMember(7)] public int reverse { get; set; }
}

/// <summary>As Action, for elite monsters.</summary>
[ProtoContract, CfgIndices("action")]
public class ActionElite : Record
{
    [ProtoMember(2, IsRequired = true)] public string action { get; set; }
    [ProtoMember(3)] public int slot { get; set; }
    [ProtoMember(4)] public int priority { get; set; }
    [ProtoMember(5)] public int status { get; set; }
    [ProtoMember(6)] public int loop { get; set; }
    [ProtoMember(7)] public int reverse { get; set; }
}

/// <summary>As Action, for common monsters.</summary>
[ProtoContract, CfgIndices("action")]
public class ActionMonster : Record
{
    [ProtoMember(2, IsRequired = true)] public string action { get; set; }
    [ProtoMember(3)] public int slot { get; set; }
    [ProtoMember(4)] public int priority { get; set; }
    [ProtoMember(5)] public int status { get; set; }
    [ProtoMember(6)] public int loop { get; set; }
    [ProtoMember(7)] public int reverse { get; set; }
}

/// <summary>As Action.</summary>
[ProtoContract, CfgIndices("action")]
public class ActionBossNPC : Record
{
    [ProtoMember(2, IsRequired = true)] public string action { get; set; }
    [ProtoMember(3)] public int slot { get; set; }
    [ProtoMember(4)] public int priority { get; set; }
    [ProtoMember(5)] public int status { get; set; }
    [ProtoMember(6)] public int loop { get; set; }
    [ProtoMember(7)] public int reverse { get; set; }
}

/// <summary>As Action.</summary>
[ProtoContract, CfgIndices("action")]
public class ActionNPC : Record
{
    [ProtoMember(2, IsRequired = true)] public string action { get; set; }
    [ProtoMember(3)] public int slot { get; set; }
    [ProtoMember(4)] public int priority { get; set; }
    [ProtoMember(5)] public int status { get; set; }
    [ProtoMember(6)] public int loop { get; set; }
    [ProtoMember(7)] public int reverse { get; set; }
}

/// <summary>Cross-fades from one animation (action) to another, the one that a column is named after. 0: changes at once.</summary>
[ProtoContract, CfgIndices("action")]
public class ActionFuse : Record
{
    [ProtoMember(2, IsRequired = true)] public string action { get; set; }
    [ProtoMember(3)] public float dieRH { get; set; }
    [ProtoMember(4)] public float dieLH { get; set; }
    [ProtoMember(5)] public float float2 { get; set; }
    [ProtoMember(6)] public float @float { get; set; }
    [ProtoMember(7)] public float hit { get; set; }
    [ProtoMember(8)] public float hit2 { get; set; }
    [ProtoMember(9)] public float attack5 { get; set; }
    [ProtoMember(10)] public float attack4 { get; set; }
    [ProtoMember(11)] public float attack3 { get; set; }
    [ProtoMember(12)] public float attack2 { get; set; }
    [ProtoMember(13)] public float attack1 { get; set; }
    [ProtoMember(14)] public float run { get; set; }
    [ProtoMember(15)] public float swingback { get; set; }
    [ProtoMember(16)] public float swingleft { get; set; }
    [ProtoMember(17)] public float swingright { get; set; }
    [ProtoMember(18)] public float turnleft { get; set; }
    [ProtoMember(19)] public float turnright { get; set; }
    [ProtoMember(20)] public float idle { get; set; }
}
