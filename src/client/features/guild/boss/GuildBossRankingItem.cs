namespace Game;

/// <summary>A place before the guild's boss: by damage, or for its last blow.</summary>
public class GuildBossRankingItem : BaseUIBehaviour
{
    private const int NobodyText = 530139;

    /// <param name="icon">0 leaves the picture of what the place brings as it is</param>
    public void Init(int icon, Action showRewards)
    {
        if (icon > 0)
        {
            ResourceManager.SetSprite(FindComponent<Image>("RankingRewardItemImg"), GameDataUtils.GetIcon(icon));
        }
        On("RankingRewardItemImg", showRewards);
    }

    /// <param name="member">null for nobody yet</param>
    /// <param name="isMeasured">the damage counts</param>
    public void Show(GuildBossClientHurtRankingInfo? member, bool isMeasured)
    {
        ShowPart("ImageFrame", member != null);
        SetText("Name", member?.RoleName ?? Words.Of(NobodyText));
        if (member != null)
        {
            ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), UIUtils.GetRoleSmallIcon(member.RoleCarrer));
        }
        if (isMeasured)
        {
            SetText("DamageFighting", $"{member?.HurtValue ?? 0}");
        }
    }
}
