namespace GameData;

/// <summary>Settings of the network.</summary>
[ProtoContract]
public class WangLuoLianJie : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public int num { get; set; } // seconds
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Ranges of levels, for the tips of the loading screen.</summary>
[ProtoContract]
public class DengJiDuan : Record
{
    [ProtoMember(2)] public int lvId { get; set; }
    [ProtoMember(3)] public int minLv { get; set; }
    [ProtoMember(4)] public int maxLv { get; set; }
}

/// <summary>Tips of the loading screen, many for each range.</summary>
[ProtoContract]
public class Tips : Record
{
    [ProtoMember(2)] public int lvId { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int tipsId { get; set; }
}

/// <summary>Pictures of the loading screen.</summary>
[ProtoContract]
public class JiaZaiJieMianPeiTu : Record
{
    [ProtoMember(2), RefersTo<Icon>] public int loadingPic { get; set; }
}

/// <summary>Pictures that code names by number.</summary>
[ProtoContract]
public class IconCode : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue(""), Asset] public string name { get; set; } = "";
}

/// <summary>What stays loaded. The range of the id tells what the name is.</summary>
[ProtoContract, CfgIndices("id")]
public class ReleaseResWhiteLists : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; } // to 1000 an atlas, to 2000 FXSpine, to 3000 Fx, to 4000 an asset, to 4999 UINameTable
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
}

/// <summary>All views.</summary>
[ProtoContract]
public class UINameTable : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4)] public int parent { get; set; } // the root it opens under
    [ProtoMember(5)] public int hideTheVisible { get; set; } // 1: hides those that are open
    [ProtoMember(6)] public int type { get; set; } // 0 stands beside others, 1 fills the screen, 2 pops up
}

/// <summary>Controls that guides and sounds refer to.</summary>
[ProtoContract]
public class UIWidgetTable : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int uiId { get; set; }
    [ProtoMember(4), DefaultValue("")] public string widgetName { get; set; } = "";
}

/// <summary>Colours of texts.</summary>
[ProtoContract]
public class WenZiRGB : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4), DefaultValue("")] public string rgb { get; set; } = ""; // "rrggbb"
    [ProtoMember(5)] public int colorWordId { get; set; }
}

/// <summary>Outlines and shadows of texts. Colours are red, green, blue, alpha up to 255.</summary>
[ProtoContract]
public class WenZiYangShi : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public List<int> effectsAdd { get; } = [];
    [ProtoMember(3)] public List<int> gradientTopColor { get; } = [];
    [ProtoMember(4)] public List<int> gradientBottomColor { get; } = [];
    [ProtoMember(5)] public List<int> outLineColor { get; } = [];
    [ProtoMember(6)] public List<int> outLineWidth { get; } = [];
    [ProtoMember(7)] public List<int> shadowColor { get; } = [];
    [ProtoMember(8)] public List<int> shadowOffset { get; } = [];
}

/// <summary>As many rows as there are family names to draw from.</summary>
[ProtoContract]
public class Xing : Record
{
    [ProtoMember(2)] public int familyName { get; set; }
}

/// <summary>As many rows as there are male names to draw from.</summary>
[ProtoContract]
public class NanMing : Record
{
    [ProtoMember(2)] public int boyName { get; set; }
}

/// <summary>As many rows as there are female names to draw from.</summary>
[ProtoContract]
public class NvMing : Record
{
    [ProtoMember(2)] public int girlName { get; set; }
}

/// <summary>The careers to choose from at the start.</summary>
[ProtoContract]
public class XuanJiaoPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string professionId { get; set; } // "1_2": the second of the first
    [ProtoMember(3), DefaultValue("")] public string modelId { get; set; } = ""; // the part before the dot
    [ProtoMember(6), RefersTo<ChineseData>] public int professionName { get; set; }
    [ProtoMember(7), RefersTo<ChineseData>] public int introduction { get; set; }
    [ProtoMember(8)] public int rotationAngle { get; set; }
    [ProtoMember(9)] public List<int> cameraPos { get; } = [];
    [ProtoMember(10)] public List<int> cameraLookPos { get; } = [];
    [ProtoMember(11), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(12), RefersTo<Icon>] public int iconHightLight { get; set; }
    [ProtoMember(13)] public List<CapabilityPair> capability { get; } = []; // bars, in percent

    [ProtoContract]
    public class CapabilityPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>What is downloaded while one plays.</summary>
[ProtoContract, CfgIndices("ID")]
public class ResourceSplit : Record
{
    [ProtoMember(1, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(2)] public int Packlist { get; set; }
    [ProtoMember(3)] public int MinLv { get; set; }
    [ProtoMember(4)] public int LvLimit { get; set; }
    [ProtoMember(5)] public float SizeMbit { get; set; }
}

/// <summary>What stands over a head, by place: name, title, health, guild, icon; 1 shows.</summary>
[ProtoContract, CfgIndices("id")]
public class HeadInfo : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; } // kind of actor
    [ProtoMember(4)] public List<int> MainScene { get; } = [];
    [ProtoMember(5)] public List<int> InstanceType1 { get; } = []; // in dungeons
    [ProtoMember(6)] public List<int> InstanceType2 { get; } = []; // with others
    [ProtoMember(7)] public List<int> InstanceType3 { get; } = []; // elsewhere
    [ProtoMember(8)] public List<int> InstanceType4 { get; } = []; // against players
    [ProtoMember(9)] public List<int> InstanceType5 { get; } = [];
}

/// <summary>Military ranks.</summary>
[ProtoContract, CfgIndices("id")]
public class MilitaryRank : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int reward { get; set; }
    [ProtoMember(6), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(7)] public int prestige { get; set; }
}

/// <summary>Looks of damage numbers.</summary>
[ProtoContract, CfgIndices("id")]
public class Piaoxue : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int target { get; set; } // 1 oneself, 2 own pet, 3 hit by oneself, 4 hit by own pet, 5 monsters among themselves
    [ProtoMember(4)] public int distance { get; set; }
    [ProtoMember(5)] public int damageType { get; set; } // 1 plain, 2 critical, 3 parried, 4 both, 5 healing, 6 drained, 7 earth, 8 fire, 9 water, 10 thunder
    [ProtoMember(6)] public List<int> color { get; } = []; // red, green, blue up to 255
    [ProtoMember(7)] public int track { get; set; }
    [ProtoMember(8)] public int resource { get; set; } // 1 to 3: the digits' look
    [ProtoMember(9)] public List<int> picSize { get; } = [];
}

/// <summary>Messages of a battle.</summary>
[ProtoContract]
public class ZhanDouXinXi : Record
{
    [ProtoMember(2)] public int messageId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string info { get; set; } = "";
}

/// <summary>Devices that are too weak for all effects.</summary>
[ProtoContract, CfgIndices("id")]
public class DeviceModel : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
}

/// <summary>Reminders while the game is closed.</summary>
[ProtoContract]
public class TuiSongTongZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<SystemOpen>] public int sysId { get; set; }
    [ProtoMember(4), RefersTo<HuoDongZhongXin>] public int activityid { get; set; }
    [ProtoMember(5)] public int early { get; set; } // minutes
    [ProtoMember(6)] public int open { get; set; } // 1: in use
    [ProtoMember(7)] public int serverPush { get; set; } // not 0: comes from the server, on Android
    [ProtoMember(8)] public int serverPush_ios { get; set; } // not 0: comes from the server, on iPhone
    [ProtoMember(9)] public int type { get; set; }
    [ProtoMember(10), RefersTo<ChineseData>] public int detail { get; set; }
    [ProtoMember(11), DefaultValue("")] public string tab { get; set; } = "";
}

/// <summary>Notices.</summary>
[ProtoContract]
public class Notice : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string title { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string content { get; set; } = "";
}

/// <summary>Messages of countdowns.</summary>
[ProtoContract]
public class DaoJiShiXinXi : Record
{
    [ProtoMember(1)] public int messageId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string info { get; set; } = "";
}

/// <summary>Styles of texts.</summary>
[ProtoContract]
public class Font : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int font { get; set; }
    [ProtoMember(5)] public int size { get; set; }
    [ProtoMember(6)] public int thickness { get; set; }
    [ProtoMember(7)] public List<int> stroke { get; } = [];
    [ProtoMember(8)] public int italic { get; set; }
    [ProtoMember(9)] public List<int> color { get; } = [];
}

/// <summary>Shifts of colours.</summary>
[ProtoContract, CfgIndices("id")]
public class HSV : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public List<float> colour { get; } = [];
}

/// <summary>Effects of the interface.</summary>
[ProtoContract]
public class JieMianTeXiao : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int mountType { get; set; }
    [ProtoMember(6)] public int loop { get; set; }
    [ProtoMember(7)] public int framePerSceond { get; set; }
    [ProtoMember(8)] public float scale { get; set; }
    [ProtoMember(9)] public float offset_x { get; set; }
    [ProtoMember(10)] public float offset_y { get; set; }
    [ProtoMember(11)] public float rotate_z { get; set; }
    [ProtoMember(12)] public int autoRotate { get; set; }
    [ProtoMember(13)] public float angleRotate { get; set; }
    [ProtoMember(14)] public int audioId { get; set; }
    [ProtoMember(15)] public int audioLoop { get; set; }
    [ProtoMember(16)] public int blendWay { get; set; }
    [ProtoMember(17)] public float BrightnessRatio { get; set; }
    [ProtoMember(18)] public List<float> BrightnessRange { get; } = [];
    [ProtoMember(19)] public List<float> colour { get; } = [];
}

/// <summary>Tabs of the notes after login.</summary>
[ProtoContract]
public class LoginTipsMainLabel : Record
{
    [ProtoMember(2)] public int mainLabel { get; set; }
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4)] public List<int> subLabel { get; } = [];
    [ProtoMember(5)] public int isOpen { get; set; }
}

/// <summary>The notes after login.</summary>
[ProtoContract]
public class LoginTipsSubLabel : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string desc { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string starttime { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string endtime { get; set; } = "";
    [ProtoMember(8)] public int link { get; set; }
    [ProtoMember(9), DefaultValue("")] public string webLink { get; set; } = "";
    [ProtoMember(10)] public int isOpen { get; set; }
}

/// <summary>Entries of a menu.</summary>
[ProtoContract, CfgIndices("menuId")]
public class Menu : Record
{
    [ProtoMember(2, IsRequired = true)] public int menuId { get; set; }
    [ProtoMember(3)] public int opportunity { get; set; }
    [ProtoMember(4)] public int num { get; set; }
}

/// <summary>Movements between views.</summary>
[ProtoContract, CfgIndices("id")]
public class UISwitchAnim : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int ShowAnim { get; set; }
    [ProtoMember(5)] public int HideAnim { get; set; }
}
