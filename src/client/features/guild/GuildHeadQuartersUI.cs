using GameData;
using Package;

namespace Game;

/// <summary>The guild from the inside: its level and diary, its members, and the others to compare with.</summary>
public class GuildHeadQuartersUI : UIBase<GuildHeadQuartersUI>
{
    private const int Diary = 0;
    private const int Members = 1;
    private const int Others = 2;

    private const int NoPrivilegeText = 515010;
    private const int UpgradeQuestion = 515024;
    private const int CanNotQuitText = 515025;
    private const int TitlesHead = 515108;
    private const int TitlesText = 515109;

    private TabRow tabs;
    private ListPool lines;
    private ListPool members;
    private ListPool guilds;

    /// <summary>The last page of other guilds that was asked for.</summary>
    private int currentPage;

    /// <summary>A further page is on its way.</summary>
    private bool haseRequire;

    private static GuildManager Guild => GuildManager.Instance;

    private static bool IsChairman => Guild.MyMemberInfo is { title: [MemberTitleType.MTT.Chairman, ..] };

    protected override void InitUI()
    {
        base.InitUI();
        tabs = FindTabs("Tab_", ShowTab);
        lines = FindComponent<ListPool>("Lines");
        members = FindComponent<ListPool>("Members");
        guilds = FindComponent<ListPool>("Guilds");
        On("BtnManager", static () => GuildSettingUI.OpenView());
        On("BtnLevelUp", AskToUpgrade);
        On("BtnQuit", AskToQuit);
        On("guildTitleDescBtn", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot!, TitlesHead, TitlesText));
        FindComponent<ScrollView>("ListViewOtherGuildInfo").ValueChanged = LoadMore;
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateGuildLogList, ShowLines);
        Listen(EventNames.UpdateGuildMemberList, ShowMembers);
        Listen(EventNames.UpdateGuildMemberList, UpdateGuildInfoUI);
        Listen(EventNames.UpdateGuildInfo, ShowMembers);
        Listen(EventNames.UpdateGuildInfo, UpdateGuildInfoUI);
        Listen(EventNames.OnUpgradeGuildRes, UpdateGuildInfoUI);
        Listen(EventNames.OnGuildInfoChangeNty, ShowMembers);
        Listen(EventNames.OnGuildInfoChangeNty, UpdateGuildInfoUI);
        ListenWhileShown(EventNames.UpdateGuildInfo, AskForLines); // a change has its line in the diary
        ListenWhileShown(EventNames.OnGuildInfoNty, () => ShowTab(tabs.Chosen));
        Listen(EventNames.UpdateGuildInfoList, ShowOthers);
        Listen(EventNames.OnDissolveGuildRes, Close);
    }

    protected override void UpdateDataUI()
    {
        UpdateGuildInfoUI();
        tabs.Choose(Diary);
    }

    private void ShowTab(int tab)
    {
        ShowPart("GuildLogRoot", tab == Diary);
        ShowPart("GuildMemberRoot", tab == Members);
        ShowPart("OtherGuildRoot", tab == Others);
        switch (tab)
        {
            case Diary:
                AskForLines();
                break;
            case Members:
                Guild.SendGetGuildInfoReq();
                break;
            case Others:
                Guild.OwnApplicationGuilds = null;
                Ask(1);
                break;
        }
    }

    private void AskForLines()
    {
        if (tabs.Chosen == Diary)
        {
            Guild.SendGetGuildLogReq(0);
        }
    }

    private void UpdateGuildInfoUI()
    {
        if (Guild.MyGuildnfo is not { } guild)
        {
            return;
        }
        var (now, next) = (GameTables.Instance.Row<GongHuiDengJi>(guild.lv), GameTables.Instance.Row<GongHuiDengJi>(guild.lv + 1));
        var have = next == null ? guild.guildFund : BackpackManager.Instance.OnGetGoodCount(next.gold);
        SetText("LevelText", $"Lv.{guild.lv}");
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), GameDataUtils.GetIcon(now?.icon ?? 0));
        ResourceManager.SetSprite(FindComponent<Image>("guildMoneyIcon"), GameDataUtils.GetItemIcon((next ?? now)?.gold ?? SpecialItem.GuildFund));
        SetText("NextSuccessRatio", next == null ? $"{have}" : $"{have}/{next.num}");
        FindComponent<Slider>("NextLevelTip").Value = next == null ? 1 : Math.Min(1, (float)have / next.num);
        ShowPart("BtnLevelUp", next != null && have >= next.num && Guild.CheckMemberHasPrivilege(GuildPrivilegeState.LevelUpGuild));
        ShowPart("BtnManager", Guild.CheckMemberHasPrivilege(GuildPrivilegeState.NoticeSetting));
        ShowPart("BtnQuit", !IsChairman);
        SetText("guildMemberNumText", GuildManager.GetMemberNum(guild.memberSize, guild.lv));
    }

    private void ShowLines()
    {
        GuildLogTrace[] shown = [.. Guild.GuildLogList];
        lines.Create(shown.Length, index => lines.GetItemComponent<GuildLogItem>(index).RefreshUI(shown[index]));
    }

    private void ShowMembers()
    {
        MemberInfo[] shown = [.. Guild.MyGuildMemberList ?? []];
        members.Create(shown.Length, index => members.GetItemComponent<GuildMemberItem>(index).RefreshUI(shown[index]));
    }

    private void ShowOthers()
    {
        haseRequire = false;
        GuildBriefInfo[] shown = [.. Guild.OwnApplicationGuilds ?? []];
        guilds.Create(shown.Length, index => guilds.GetItemComponent<GuildRankInfoItem>(index).UpdateItem(shown[index]));
    }

    private void Ask(int page)
    {
        (currentPage, haseRequire) = (page, true);
        Guild.SendQueryGuildInfoReq(page, false);
    }

    private void LoadMore(Vector2 position)
    {
        if (position.Y <= 0 && !haseRequire && !Guild.CanNotRequire)
        {
            Ask(currentPage + 1);
        }
    }

    private static void AskToUpgrade()
    {
        if (!Guild.CheckMemberHasPrivilege(GuildPrivilegeState.LevelUpGuild))
        {
            Toast.Show(NoPrivilegeText);
        }
        else if (GameTables.Instance.Row<GongHuiDengJi>(Guild.GetGuildLevel() + 1) is { } next)
        {
            Dialog.Ask(Words.Of(UpgradeQuestion, next.num), Guild.SendUpgradeGuildReq);
        }
    }

    private static void AskToQuit()
    {
        if (IsChairman)
        {
            Toast.Show(CanNotQuitText);
            return;
        }
        Dialog.Ask(GuildManager.GetTipContentByKey("quit"), Guild.SendGuildExitReq);
    }
}
