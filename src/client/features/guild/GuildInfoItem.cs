using GameData;
using Package;

namespace Game;

/// <summary>A guild that the player could ask to be let in. After that its button counts down until he may again.</summary>
public class GuildInfoItem : BaseUIBehaviour
{
    private const int NoticeWord = 530305;
    private const int LowestLevelText = 530306;
    private const int JoinLabel = 530382;

    private GuildBriefInfo? guildBriefInfo;
    private TimeCountDown? timeCountDown;

    private bool HasRoom => guildBriefInfo is { } guild && guild.size < GameTables.Instance.Row<GongHuiDengJi>(guild.lv)?.member;

    public void RefreshUI(GuildBriefInfo guild)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        guildBriefInfo = guild;
        SetText("name", guild.name);
        SetText("notice", Words.Of(NoticeWord) + guild.notice);
        SetText("Level", $"Lv.{guild.lv}");
        SetText("MemberNum", GuildManager.GetMemberNum(guild.size, guild.lv));
        SetText("roleminLV", Words.Of(LowestLevelText, guild.roleMinLv));
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), GameDataUtils.GetIcon(GameTables.Instance.Row<GongHuiDengJi>(guild.lv)?.icon ?? 0));
        RefreshCoolDown(guild.guildId, guild.applicantCd);
    }

    public void RefreshCoolDown(long guildID, int coolDown)
    {
        if (guildBriefInfo?.guildId != guildID)
        {
            return;
        }
        RemoveTimeCoundDown();
        if (coolDown > 0)
        {
            timeCountDown = new TimeCountDown(coolDown, TimeFormat.SECOND, ShowButton, () => RefreshCoolDown(guildID, 0), true);
        }
        ShowButton();
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnJoin", OnClickBtnJoin);
    }

    protected override void AddListeners() => Listen<long, int>(EventNames.UpdateGuildInfoCoolDown, RefreshCoolDown);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        RemoveTimeCoundDown();
    }

    /// <summary>The guild's record counts along: its row is filled anew when further guilds come.</summary>
    private void ShowButton()
    {
        guildBriefInfo!.applicantCd = timeCountDown?.GetSeconds() ?? 0;
        Enable("BtnJoin", timeCountDown == null && HasRoom);
        SetText("BtnQueryName", timeCountDown?.GetSeconds().ToString() ?? Words.Of(JoinLabel));
    }

    private void OnClickBtnJoin()
    {
        if (guildBriefInfo is not { } guild)
        {
            return;
        }
        if (EntityWorld.Instance.EntSelf!.Lv < guild.roleMinLv)
        {
            Toast.Show(GuildManager.GetTipContentByKey("lvless"));
            return;
        }
        GuildManager.Instance.SendMakeAnApplicationForAGuild(guild.guildId);
    }

    private void RemoveTimeCoundDown()
    {
        timeCountDown?.Dispose();
        timeCountDown = null;
    }
}
