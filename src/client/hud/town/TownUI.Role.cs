namespace Game;

/// <summary>The role's panel.</summary>
public partial class TownUI
{
    private SceneObject headObj;
    private Text nameLab;
    private Text level;
    private Text num;
    private Transform fight;
    private Image exp;
    private Slider bar;
    private Image m_spVIPLevelBg;
    private Image m_spVIPTitle;
    private Image m_spVIPLevel1;
    private Image m_spVIPLevel2;
    private long shownFighting = -1;

    protected override void UpdateDataUI()
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        ResourceManager.SetSprite(headObj.GetComponent<Image>(), UIUtils.GetRoleHeadIcon(self.TypeID));
        ShowHealth(RoleAttrTool.GetHpLmt(self));
        bar.Value = self.ExpLmt > 0 ? (float)self.Exp / self.ExpLmt : 0;
        level.Content = $"{self.Lv}";
        if (shownFighting != self.Fighting)
        {
            shownFighting = self.Fighting;
            UIUtils.ShowImageText(fight, self.Fighting, "new_z_zln_", "StrongerUIBtn");
        }
        m_spVIPLevel1.SceneObject.SetActive(self.VipLv > 9);
        ResourceManager.SetSprite(m_spVIPLevel1, GameDataUtils.GetNumIcon10(self.VipLv, NumType.Yellow_light, false));
        ResourceManager.SetSprite(m_spVIPLevel2, GameDataUtils.GetNumIcon1(self.VipLv, NumType.Yellow_light));
        nameLab.Content = self.Name;
        UpdateTeamBasicInfo();
        OnUpdateVipColor();
    }

    public void RedrawRole() => UpdateDataUI();

    private void BindRolePanel()
    {
        headObj = FindTransform("HeadIcon").SceneObject;
        nameLab = FindComponent<Text>("NameLab");
        level = FindComponent<Text>("LevelLab");
        num = FindComponent<Text>("num");
        fight = FindTransform("FightLab");
        exp = FindComponent<Image>("BoolIcon");
        bar = FindComponent<Slider>("ExpBar");
        m_spVIPLevelBg = FindComponent<Image>("VIPBtnBg");
        m_spVIPTitle = FindComponent<Image>("VIPTitle");
        m_spVIPLevel1 = FindComponent<Image>("VIPLevel1");
        m_spVIPLevel2 = FindComponent<Image>("VIPLevel2");
    }

    /// <summary>Who is in a town is unhurt, but for the guilds' war.</summary>
    private void ShowHealth(long limit)
    {
        var hurt = GuildWarManager.Instance.RoleHp;
        var health = IsGuildWarCity && hurt != -1 && hurt < limit ? hurt : limit;
        num.Content = $"{health}/{limit}";
        exp.FillAmount = limit > 0 ? (float)health / limit : 1;
    }
}
