using Package;

namespace Game;

/// <summary>What one has done on the battlefield.</summary>
public class MultiPVPRoleItem : BaseUIBehaviour
{
    private const int ComboText = 530595;

    public void Show(MultiPvpRoleInfo info)
    {
        ResourceManager.SetSprite(FindComponent<Image>("RoleIcon"), UIUtils.GetRoleHeadIcon(info.career));
        SetText("RoleLv", info.roleLv.ToString());
        SetText("RoleName", info.game_id == 0 ? info.roleName : $"{info.roleName}({LoginManager.Instance.GetServerInfoNameByID(info.game_id, true)})");
        ShowPart("KillBossMark", info.killBossCount > 0);
        SetText("KillNum", info.killCount.ToString());
        SetText("DeathNum", info.deathCount.ToString());
        SetText("ScoreNum", info.score.ToString());
        SetText("MultiKillNum", info.maxCombo > 1 ? $"{Words.Of(ComboText)}{info.maxCombo}" : "");
    }
}
