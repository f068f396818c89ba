namespace GameData;

[ProtoContract]
public class WangLuoLianJie : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class WangLuoLianJie_ARRAY : Record { [ProtoMember(1)] public List<WangLuoLianJie> items { get; } = []; }

[ProtoContract]
public class DengJiDuan : Record
{
    [ProtoMember(2)] public int lvId { get; set; }
    [ProtoMember(3)] public int minLv { get; set; }
    [ProtoMember(4)] public int maxLv { get; set; }
}
[ProtoContract] public class DengJiDuan_ARRAY : Record { [ProtoMember(1)] public List<DengJiDuan> items { get; } = []; }

[ProtoContract]
public class Tips : Record
{
    [ProtoMember(2)] public int lvId { get; set; }
    [ProtoMember(3)] public int tipsId { get; set; }
}
[ProtoContract] public class Tips_ARRAY : Record { [ProtoMember(1)] public List<Tips> items { get; } = []; }

[ProtoContract]
public class JiaZaiJieMianPeiTu : Record
{
    [ProtoMember(2)] public int loadingPic { get; set; }
}
[ProtoContract] public class JiaZaiJieMianPeiTu_ARRAY : Record { [ProtoMember(1)] public List<JiaZaiJieMianPeiTu> items { get; } = []; }

[ProtoContract]
public class IconCode : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
}
[ProtoContract] public class IconCode_ARRAY : Record { [ProtoMember(1)] public List<IconCode> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class ReleaseResWhiteLists : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
}
[ProtoContract] public class ReleaseResWhiteLists_ARRAY : Record { [ProtoMember(1)] public List<ReleaseResWhiteLists> items { get; } = []; }

[ProtoContract]
public class UINameTable : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4)] public int parent { get; set; }
    [ProtoMember(5)] public int hideTheVisible { get; set; }
    [ProtoMember(6)] public int type { get; set; }
}
[ProtoContract] public class UINameTable_ARRAY : Record { [ProtoMember(1)] public List<UINameTable> items { get; } = []; }

[ProtoContract]
public class UIWidgetTable : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int uiId { get; set; }
    [ProtoMember(4), DefaultValue("")] public string widgetName { get; set; } = "";
}
[ProtoContract] public class UIWidgetTable_ARRAY : Record { [ProtoMember(1)] public List<UIWidgetTable> items { get; } = []; }

[ProtoContract]
public class WenZiRGB : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4), DefaultValue("")] public string rgb { get; set; } = "";
    [ProtoMember(5)] public int colorWordId { get; set; }
}
[ProtoContract] public class WenZiRGB_ARRAY : Record { [ProtoMember(1)] public List<WenZiRGB> items { get; } = []; }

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
[ProtoContract] public class WenZiYangShi_ARRAY : Record { [ProtoMember(1)] public List<WenZiYangShi> items { get; } = []; }

[ProtoContract]
public class Xing : Record
{
    [ProtoMember(2)] public int familyName { get; set; }
}
[ProtoContract] public class Xing_ARRAY : Record { [ProtoMember(1)] public List<Xing> items { get; } = []; }

[ProtoContract]
public class NanMing : Record
{
    [ProtoMember(2)] public int boyName { get; set; }
}
[ProtoContract] public class NanMing_ARRAY : Record { [ProtoMember(1)] public List<NanMing> items { get; } = []; }

[ProtoContract]
public class NvMing : Record
{
    [ProtoMember(2)] public int girlName { get; set; }
}
[ProtoContract] public class NvMing_ARRAY : Record { [ProtoMember(1)] public List<NvMing> items { get; } = []; }

[ProtoContract]
public class XuanJiaoPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string professionId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string modelId { get; set; } = "";
    [ProtoMember(6)] public int professionName { get; set; }
    [ProtoMember(7)] public int introduction { get; set; }
    [ProtoMember(8)] public int rotationAngle { get; set; }
    [ProtoMember(9)] public List<int> cameraPos { get; } = [];
    [ProtoMember(10)] public List<int> cameraLookPos { get; } = [];
    [ProtoMember(11)] public int icon { get; set; }
    [ProtoMember(12)] public int iconHightLight { get; set; }
    [ProtoMember(13)] public List<CapabilityPair> capability { get; } = [];

    [ProtoContract]
    public class CapabilityPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class XuanJiaoPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<XuanJiaoPeiZhi> items { get; } = []; }

[ProtoContract, CfgIndices("ID")]
public class ResourceSplit : Record
{
    [ProtoMember(1, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(2)] public int Packlist { get; set; }
    [ProtoMember(3)] public int MinLv { get; set; }
    [ProtoMember(4)] public int LvLimit { get; set; }
    [ProtoMember(5)] public float SizeMbit { get; set; }
}
[ProtoContract] public class ResourceSplit_ARRAY : Record { [ProtoMember(1)] public List<ResourceSplit> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class HeadInfo : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public List<int> MainScene { get; } = [];
    [ProtoMember(5)] public List<int> InstanceType1 { get; } = [];
    [ProtoMember(6)] public List<int> InstanceType2 { get; } = [];
    [ProtoMember(7)] public List<int> InstanceType3 { get; } = [];
    [ProtoMember(8)] public List<int> InstanceType4 { get; } = [];
    [ProtoMember(9)] public List<int> InstanceType5 { get; } = [];
}
[ProtoContract] public class HeadInfo_ARRAY : Record { [ProtoMember(1)] public List<HeadInfo> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class MilitaryRank : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int reward { get; set; }
    [ProtoMember(6)] public int icon { get; set; }
    [ProtoMember(7)] public int prestige { get; set; }
}
[ProtoContract] public class MilitaryRank_ARRAY : Record { [ProtoMember(1)] public List<MilitaryRank> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Piaoxue : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int target { get; set; }
    [ProtoMember(4)] public int distance { get; set; }
    [ProtoMember(5)] public int damageType { get; set; }
    [ProtoMember(6)] public List<int> color { get; } = [];
    [ProtoMember(7)] public int track { get; set; }
    [ProtoMember(8)] public int resource { get; set; }
    [ProtoMember(9)] public List<int> picSize { get; } = [];
}
[ProtoContract] public class Piaoxue_ARRAY : Record { [ProtoMember(1)] public List<Piaoxue> items { get; } = []; }

[ProtoContract]
public class ZhanDouXinXi : Record
{
    [ProtoMember(2)] public int messageId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string info { get; set; } = "";
}
[ProtoContract] public class ZhanDouXinXi_ARRAY : Record { [ProtoMember(1)] public List<ZhanDouXinXi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class DeviceModel : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
}
[ProtoContract] public class DeviceModel_ARRAY : Record { [ProtoMember(1)] public List<DeviceModel> items { get; } = []; }

[ProtoContract]
public class TuiSongTongZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int sysId { get; set; }
    [ProtoMember(4)] public int activityid { get; set; }
    [ProtoMember(5)] public int early { get; set; }
    [ProtoMember(6)] public int open { get; set; }
    [ProtoMember(7)] public int serverPush { get; set; }
    [ProtoMember(8)] public int serverPush_ios { get; set; }
    [ProtoMember(9)] public int type { get; set; }
    [ProtoMember(10)] public int detail { get; set; }
    [ProtoMember(11), DefaultValue("")] public string tab { get; set; } = "";
}
[ProtoContract] public class TuiSongTongZhi_ARRAY : Record { [ProtoMember(1)] public List<TuiSongTongZhi> items { get; } = []; }

[ProtoContract]
public class Notice : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string title { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string content { get; set; } = "";
}
[ProtoContract] public class Notice_ARRAY : Record { [ProtoMember(1)] public List<Notice> items { get; } = []; }
