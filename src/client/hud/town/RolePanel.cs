namespace Game;

/// <summary>Who the player is, at the upper left of the town.</summary>
public class RolePanel(BaseUIBehaviour view)
{
    private readonly Image headObj = view.FindComponent<Image>("HeadIcon");
    private readonly Text nameLab = view.FindComponent<Text>("NameLab");
    private readonly Text level = view.FindComponent<Text>("LevelLab");
    private readonly Text num = view.FindComponent<Text>("num");
    private readonly Transform fight = view.FindTransform("FightLab");
    private readonly Image exp = view.FindComponent<Image>("BoolIcon");
    private readonly Slider bar = view.FindComponent<Slider>("ExpBar");
    private readonly Image m_spVIPLevelBg = view.FindComponent<Image>("VIPBtnBg");
    private readonly Image m_spVIPTitle = view.FindComponent<Image>("VIPTitle");
    private readonly Image m_spVIPLevel1 = view.FindComponent<Image>("VIPLevel1");
    private readonly Image m_spVIPLevel2 = view.FindComponent<Image>("VIPLevel2");
    private long shownFighting = -1;

    public void Show(EntitySelf self)
    {
        ResourceManager.SetSprite(headObj, UIUtils.GetRoleHeadIcon(self.TypeID));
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
    }

    /// <summary>Grey while the level grants nothing.</summary>
    public void ColorVip()
    {
        var isOver = EntityWorld.Instance.EntSelf?.VipLv >= 1 && !VIPManager.Instance.IsVIPPrivilegeOn();
        foreach (var image in (ReadOnlySpan<Image>)[m_spVIPLevelBg, m_spVIPTitle, m_spVIPLevel1, m_spVIPLevel2])
        {
            ImageColorMgr.SetImageColor(image, isOver);
        }
    }

    /// <summary>Who is in a town is unhurt, but for the guilds' war.</summary>
    private void ShowHealth(long limit)
    {
        var hurt = GuildWarManager.Instance.RoleHp;
        var health = MySceneManager.Instance.IsCurrentGuildWarCityScene && hurt != -1 && hurt < limit ? hurt : limit;
        num.Content = $"{health}/{limit}";
        exp.FillAmount = limit > 0 ? (float)health / limit : 1;
    }
}
