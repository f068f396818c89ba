namespace GameData;

[ProtoContract, CfgIndices("id")]
public class MainMonster : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public List<int> partId { get; } = [];
    [ProtoMember(4)] public int independent { get; set; }
}
[ProtoContract] public class MainMonster_ARRAY : Record { [ProtoMember(1)] public List<MainMonster> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class PartMonster : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string hangPoint { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string suffix { get; set; } = "";
    [ProtoMember(5)] public int hangPointWay { get; set; }
    [ProtoMember(6)] public List<int> colider { get; } = [];
    [ProtoMember(7)] public List<float> localPosition { get; } = [];
    [ProtoMember(8)] public List<float> localRotation { get; } = [];
    [ProtoMember(9)] public List<float> localScale { get; } = [];
    [ProtoMember(10)] public List<string> texture { get; } = [];
}
[ProtoContract] public class PartMonster_ARRAY : Record { [ProtoMember(1)] public List<PartMonster> items { get; } = []; }

[ProtoContract, CfgIndices("targetId")]
public class ConTarget : Record
{
    [ProtoMember(2, IsRequired = true)] public int targetId { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int rank { get; set; }
    [ProtoMember(5)] public int profession { get; set; }
    [ProtoMember(6)] public int function { get; set; }
    [ProtoMember(7)] public int element { get; set; }
    [ProtoMember(8), DefaultValue("")] public string HPpercentage { get; set; } = "";
}
[ProtoContract] public class ConTarget_ARRAY : Record { [ProtoMember(1)] public List<ConTarget> items { get; } = []; }

[ProtoContract]
public class JJiaoSeSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int hitTips { get; set; }
    [ProtoMember(4)] public int dieTips { get; set; }
}
[ProtoContract] public class JJiaoSeSheZhi_ARRAY : Record { [ProtoMember(1)] public List<JJiaoSeSheZhi> items { get; } = []; }

[ProtoContract]
public class ZuoQiDongZuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string DefaultAction { get; set; } = "";
    [ProtoMember(4)] public List<SyncactionPair> SyncAction { get; } = [];
    [ProtoMember(5)] public int IsShowWeapon { get; set; }
    [ProtoMember(6)] public int IsShowWing { get; set; }
    [ProtoMember(7)] public List<float> shifting { get; } = [];

    [ProtoContract]
    public class SyncactionPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public string key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class ZuoQiDongZuo_ARRAY : Record { [ProtoMember(1)] public List<ZuoQiDongZuo> items { get; } = []; }

[ProtoContract]
public class WingBody : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string slot { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string templatePath { get; set; } = "";
    [ProtoMember(5)] public int listlv { get; set; }
}
[ProtoContract] public class WingBody_ARRAY : Record { [ProtoMember(1)] public List<WingBody> items { get; } = []; }

[ProtoContract, CfgIndices("action")]
public class Action : Record
{
    [ProtoMember(3, IsRequired = true)] public string action { get; set; }
    [ProtoMember(4)] public int slot { get; set; }
    [ProtoMember(5)] public int priority { get; set; }
    [ProtoMember(6)] public int status { get; set; }
    [ProtoMember(7)] public int loop { get; set; }
    [ProtoMember(8)] public int reverse { get; set; }
}
[ProtoContract] public class Action_ARRAY : Record { [ProtoMember(1)] public List<Action> items { get; } = []; }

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
[ProtoContract] public class ActionBoss_ARRAY : Record { [ProtoMember(1)] public List<ActionBoss> items { get; } = []; }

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
[ProtoContract] public class ActionElite_ARRAY : Record { [ProtoMember(1)] public List<ActionElite> items { get; } = []; }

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
[ProtoContract] public class ActionMonster_ARRAY : Record { [ProtoMember(1)] public List<ActionMonster> items { get; } = []; }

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
[ProtoContract] public class ActionBossNPC_ARRAY : Record { [ProtoMember(1)] public List<ActionBossNPC> items { get; } = []; }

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
[ProtoContract] public class ActionNPC_ARRAY : Record { [ProtoMember(1)] public List<ActionNPC> items { get; } = []; }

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
[ProtoContract] public class ActionFuse_ARRAY : Record { [ProtoMember(1)] public List<ActionFuse> items { get; } = []; }
