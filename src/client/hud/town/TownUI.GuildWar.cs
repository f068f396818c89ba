namespace Game;

/// <summary>The guilds' war in its city: what both sides hold, how long it lasts, and the reports.</summary>
public partial class TownUI
{
    private const string OwnColor = "3FCB19";

    private GuildWarPanel warPanel;
    private int guildWarFxID;

    public void ShowGuildWarCityResouce(bool isShow)
    {
        warPanel.Show(isShow);
        Show("GuildWarCityMessageBtn", isShow);
    }

    public void SetGuildWarCityResouceInfo(GuildResourceInfo? myGuildInfo, GuildResourceInfo? enemyGuildInfo) =>
        warPanel.SetGuildWarCityResouceInfo(myGuildInfo, enemyGuildInfo);

    public void SetGuildWarCityResouceLeftInfo(GuildResourceInfo? guildInfo, string color) => warPanel.SetSide("Left", guildInfo, color);

    public void SetGuildWarCityResouceRightInfo(GuildResourceInfo? guildInfo, string color) => warPanel.SetSide("Right", guildInfo, color);

    public void ShowGuildWarCityTimeCountDown(bool isShow) => warPanel.ShowGuildWarCityTimeCountDown(isShow);

    /// <summary>What the role itself has gathered.</summary>
    public void SetCurResoucePointNum(string text) => SetUITextContentIfExist(FindComponent<Text>("CurResoucePointNum"), text);

    /// <summary>Two pages, of the mines and of what has happened.</summary>
    public void ShowMineAndReportUI(bool isShow)
    {
        if (!isShow)
        {
            UIManagerControl.Instance.HideUI("MineAndReportUI");
            return;
        }
        var slot = FindTransform("MineAndReportUISlot");
        if (UIManagerControl.Instance.OpenUI("MineAndReportUI", slot) is MineAndReportUI pages)
        {
            ShowTopLeftTabs(
                true,
                new TopLeftTabData(Words.Of(515116), pages.ShowMine, slot.SceneObject),
                new TopLeftTabData(Words.Of(515117), pages.ShowReport, slot.SceneObject));
        }
    }

    public void HideGuildWarCitySomeUI(bool bHide)
    {
        ShowSystemOpenProgressUI(!bHide);
        Show("BottomRight", !bHide);
        if (bHide)
        {
            Show("Setting", false);
            Show("Friend", false);
            ShowSwitches();
        }
    }

    /// <summary>Draws the eye while the guilds fight.</summary>
    public void OnGuildWarStepNty()
    {
        if (KuaFuActivityManager.Instance.IsInKuaFu)
        {
            return;
        }
        var isFought = GuildWarManager.Instance.GuildWarTimeStep is Package.GuildWarTimeStep.GWTS.HALF_MATCH1_BEG
            or Package.GuildWarTimeStep.GWTS.HALF_MATCH2_BEG or Package.GuildWarTimeStep.GWTS.FINAL_MATCH_BEG;
        Attention.Draw(ref guildWarFxID, isFought, FindTransform("GuildWarButton"));
    }

    private void BindGuildWar()
    {
        warPanel = new GuildWarPanel(this, OwnColor);
        SetCurResoucePointNum(Words.Of(530536));
    }

    private void HideGuildWar()
    {
        ShowGuildWarCityTimeCountDown(false);
        Attention.End(ref guildWarFxID);
    }

    private void ShowGuildWar(bool isCity)
    {
        Show("CurResoucePoint", false);
        FindTransform("Cards").SceneObject.SetActive(!isCity); // nobody reads offers in the middle of a war
        ShowMineAndReportUI(isCity);
        ShowGuildWarCityResouce(isCity);
        ShowGuildWarCityTimeCountDown(isCity);
        if (isCity)
        {
            SetCurResoucePointNum($"{GuildWarManager.Instance.RoleTotalResourceNum}");
            SetGuildWarCityResouceInfo(GuildWarManager.Instance.MyGuildWarResourceInfo, GuildWarManager.Instance.EnemyGuildWarResourceInfo);
        }
        HideGuildWarCitySomeUI(IsBarred);
        OnGuildWarStepNty();
    }
}
