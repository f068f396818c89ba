using GameData;

namespace Game;

/// <summary>An area on the map of a hunting ground, and what a wave there brings.</summary>
public class HuntAreaItem : BaseUIBehaviour
{
    private const int ExperienceText = 511636;

    /// <summary>By the kind of the area.</summary>
    private static readonly string[] BG_IMG = ["", "putongqu_icon", "huluanqu_icon", "vipqu_icon"];

    public enum AreaType
    {
        NONE = 0,

        /// <summary>Nobody can be attacked there.</summary>
        NORMAL = 1,
        CHAOS = 2,
        VIP = 3,
    }

    public GuaJiQuYuPeiZhi Data { get; private set; }

    public Action<GuaJiQuYuPeiZhi>? EventHandler { get; set; }

    public void SetData(GuaJiQuYuPeiZhi data)
    {
        Data = data;
        ResourceManager.SetIconSprite(FindComponent<Image>("Background"), BG_IMG[data.areaType]);
        SetText("txTitle", Words.Of(ExperienceText, AttrUtility.GetExpValueStr(data.exp)));
        var tip = HuntManager.GetIntOtherData("areaInfoTip" + data.areaType);
        SetText("txTips", data.areaType == (int)AreaType.VIP ? Words.Of(tip, data.condition) : Words.Of(tip));
    }

    protected override void InitUI()
    {
        base.InitUI();
        GetComponent<ButtonCustom>()!.onClickCustom = _ => EventHandler?.Invoke(Data);
    }
}
