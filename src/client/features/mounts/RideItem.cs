using GameData;
using Package;

namespace Game;

/// <summary>How a place for a mount is.</summary>
public enum RideItemState
{
    /// <summary>It isn't open yet.</summary>
    Unlock = 0,
    Empty = 1,
    Normal = 2,
}

/// <summary>A square of a list: a mount, one that one could have, a thing with its count, or a place.</summary>
public class RideItem : BaseUIBehaviour, IChoice
{
    private const int GradeText = 530437;

    public bool Selected { set => ShowPart("ImageSelected", value); }

    public void SetItem(ZuoQiDengJie kind) =>
        Fill(RideManager.GetRideItemFrame(kind), RideManager.GetRideItemIcon(kind), kind.quality + Words.Of(GradeText), "");

    public void SetItem(MountInfo mountInfo)
    {
        if (RideManager.Grade(mountInfo.cfgId) is not { } row)
        {
            return;
        }
        SetItem(row);
        SetText("LevelNum", "Lv." + mountInfo.lv);
        var flag = RideManager.Instance.IsRiding(mountInfo.mountId) ? "qizi_icon" : RideManager.Instance.IsActivation(mountInfo.mountId) ? "zuoqi_jiaobiao_ji" : null;
        ShowPart("ImageFlag", flag != null);
        if (flag != null)
        {
            ResourceManager.SetIconSprite(FindComponent<Image>("ImageFlag"), flag);
        }
    }

    public void SetItem(int itemId, string right_bottom_num) => Fill(GameDataUtils.GetItemFrame(itemId), GameDataUtils.GetItemIcon(itemId), "", right_bottom_num);

    /// <param name="mountInfo">of a taken place</param>
    public void SetItem(RideItemState state, MountInfo? mountInfo)
    {
        if (state == RideItemState.Normal && mountInfo != null)
        {
            SetItem(mountInfo);
            ShowPart("ImageFlag", false);
            return;
        }
        Fill(GameDataUtils.GetItemFrameByColor(1), ResourceManager.GetIconSprite(state == RideItemState.Unlock ? "icon_lock_1" : "d_bgadd_01"), "", "");
    }

    private void Fill(SpriteRenderer? frame, SpriteRenderer? icon, string grade, string number)
    {
        ResourceManager.SetSprite(FindComponent<Image>("ImageFrame"), frame);
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), icon);
        SetText("UpgradeNum", grade);
        SetText("LevelNum", number);
        ShowPart("ImageFlag", false);
    }
}
