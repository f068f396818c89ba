using Package;

namespace Game;

/// <summary>The card of the player in the tower, or of who holds an ore point there.</summary>
public class SlayPlayerInfo : BaseUIBehaviour, IPlayerInfo
{
    private const string PowerDigits = "new_z_zln_";
    private const string VipDigits = "new_z_vip_";

    public void SetHeadInfo(KillingTowerGrabRoleInfo info)
    {
        SetName(info.roleName);
        SetHp(info.roleCurHp, info.roleMaxHp);
        SetHeadIcon(info.roleType);
        SetLevel(info.roleLv);
        SetPow(info.roleFight);
    }

    public void SetName(string name) => SetText("NameLab", name);

    public void SetHp(long current, long max)
    {
        if (max == 0)
        {
            return;
        }
        current = Math.Min(current, max);
        SetText("Hp", $"{current}/{max}");
        FindComponent<Image>("BoolIcon").FillAmount = (float)current / max;
    }

    public void SetHeadIcon(int prof) => ResourceManager.SetSprite(FindComponent<Image>("HeadIcon"), UIUtils.GetRoleHeadIcon(prof));

    public void SetLevel(int level) => SetText("LevelLab", level.ToString());

    public void SetPow(long powNum) => UIUtils.ShowImageText(FindTransform("FightLab"), powNum, PowerDigits);

    public void SetVip(int vipLv, bool isYellow)
    {
        ShowPart("VIPBtnBg", vipLv > 0);
        UIUtils.ShowImageText(FindTransform("VIPLevel2"), vipLv, VipDigits);
        FindComponent<Image>("VIPBtnBg").Color = isYellow ? Color.White : new Color(1, 1, 0, 1);
    }
}
