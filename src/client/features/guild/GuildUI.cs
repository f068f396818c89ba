namespace Game;

/// <summary>The guild as a place whose houses lead on. Who is in none finds one here, or founds his own.</summary>
public partial class GuildUI : UIBase<GuildUI>
{
    private const int Title = 110040;
    private const int InWarText = 515069;
    private const int FireBurnsText = 530330;
    private const int EveryDayText = 530331;

    /// <summary>Each house, and the view behind it.</summary>
    private static readonly (string Button, string View)[] Houses =
    [
        ("InfoBtn", "GuildHeadQuartersUI"),
        ("BtnBuild", "GuildConstructUI"),
        ("BtnActivity", "GuildActivityCenterUI"),
        ("BtnGuildWar", "GuildWarVSInfoUI"),
        ("BtnGuildBoss", "GuildBossUI"),
        ("BtnGuildStove", "GuildStoveUI"),
        ("BtnGuildStorage", "GuildStorageUI"),
        ("BtnSkill", "GuildSkillUI"),
    ];

    private static GuildManager Guild => GuildManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        InitJoining();
        foreach (var (button, view) in Houses)
        {
            On(button, () => Enter(view));
        }
        On("BtnShop", LinkNavigationManager.OpenGuildMarketUI);
        On("BtnTitleHide", () =>
        {
            ShowPart("BtnTitleShown", Guild.IsHideTitle);
            Guild.SendGuildTitleSetReq(!Guild.IsHideTitle);
        });
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGuildInfoNty, ResetUI);
        Listen(EventNames.OnDissolveGuildRes, Close);
        Listen(EventNames.UpdateGuildInfo, RefreshGuildInfoPanel);
        Listen(EventNames.OnGuildSettingNty, RefreshGuildInfoPanel);
        Listen(EventNames.OnUpgradeGuildRes, RefreshGuildInfoPanel);
        Listen(EventNames.OnGuildInfoChangeNty, RefreshGuildInfoPanel);
        Listen(EventNames.UpdateGuildMemberList, RefreshGuildInfoPanel);
        Listen(EventNames.OnGuildBuildRes, RefreshGuildInfoPanel);
        Listen(EventNames.UpdateGuildSkillInfo, UpdateGuildSkillInfoText);
        Listen(EventNames.OnGuildBossStatusNty, ShowBoss);
        Listen(EventNames.OnGuildWarStepNty, ShowHours);
        Listen(EventNames.ActivityAnnounce, ShowHours);
        Listen(EventNames.UpdateGuildInfoList, () => ShowGuilds(false));
        Listen(ParticularCityAttrChangedEvent.DiamondChanged, ShowPrice);
        Listen(EventNames.UpdateSearchGuildList, () => ShowGuilds(true));
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title, back: GoBack);
        ShowBoss();
        ShowHours();
        ResetUI();
    }

    private void ResetUI()
    {
        ShowPart("HaveGuildPanel", Guild.IsJoinInGuild());
        ShowPart("NoGuildPanel", !Guild.IsJoinInGuild());
        if (Guild.IsJoinInGuild())
        {
            RefreshGuildInfoPanel();
            Guild.SendGetGuildInfoReq();
            GuildSkillManager.Instance.SendGetGuildSkillReq();
        }
        else
        {
            ShowJoining();
        }
    }

    private static void Enter(string view)
    {
        if (view != "GuildStorageUI" && MySceneManager.Instance.IsCurrentGuildWarCityScene)
        {
            Toast.Show(InWarText);
            return;
        }
        UIManagerControl.Instance.OpenUI(view);
    }

    private void RefreshGuildInfoPanel()
    {
        if (Guild.MyGuildnfo is not { } guild)
        {
            return;
        }
        SetText("guildInfoNameText", guild.name);
        SetText("guildlvText", $"Lv.{guild.lv}");
        SetText("guildFightingText", guild.totalFighting.ToString());
        SetText("guildMemberNumText", GuildManager.GetMemberNum(guild.memberSize, guild.lv));
        SetText("myGuildNoticeText", guild.notice);
        SetText("guildPosition", Guild.MyMemberInfo is { title: [var title, ..] } ? GuildManager.GetTitleName(title) : "");
        SetText("guildAttribution", (Guild.MyMemberInfo?.contribution ?? 0).ToString());
        ShowPart("BtnTitleShown", !Guild.IsHideTitle);
    }

    /// <summary>What the player's training gives him, a line for each skill.</summary>
    private void UpdateGuildSkillInfoText() => SetText("guildTitleInfoAttr", string.Join("\n", (GuildSkillManager.Instance.GetSkillData()?.skillInfo ?? [])
        .Select(static skill => GuildSkillManager.GainOf(GuildSkillManager.RowOf(skill.skillId, skill.skillLv))).OfType<(int Type, string Amount)>()
        .Select(static gain => $"{Words.Of(gain.Type)}: <color=#4eff00>+{gain.Amount}</color>")));

    private void ShowBoss() => ShowPart("GuildBossTips", GuildBossManager.Instance.IsCallGuildBoss);

    /// <summary>Below the houses of what has hours: the quiz at the fire, and the next match of the war.</summary>
    private void ShowHours()
    {
        SetText("ActivityStateText", Guild.IsGuildFieldOpen ? Words.Of(FireBurnsText) : $"{Words.Of(EveryDayText)} {Guild.GetGuildFieldOpenTime()}");
        SetText("GuildWarOpenTimeText", GuildWarManager.Instance.GetGuildWarCurrentShowTime());
    }
}
