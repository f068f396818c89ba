using GameData;
using Package;

namespace Game;

/// <summary>The ways into a guild: the list of all, and a new one.</summary>
public partial class GuildUI
{
    private const int NothingTypedText = 506030;
    private const int ForbiddenWordText = 515026;
    private const int FoundQuestion = 506001;
    private const int LevelWord = 530284;
    private const int NoneText = 515106;
    private const int NoneToJoinText = 788820;

    private TabRow tabs;
    private ListPool rows;
    private Dropdown lowestLevel;
    private List<int> joinLvMinList;

    // Guilds looked for by a name, or all with none, up to a page: what the list shows, and what was asked for last.
    private (string Name, int Page) shown = ("", 0);
    private (string Name, int Page) asked = ("", 0);

    /// <summary>A further page is on its way.</summary>
    private bool haseRequire;
    private bool onlyShowCanJoin;

    /// <summary>Whoever fits comes in without being looked at.</summary>
    private bool isSelected;

    private static GongHuiDengJi? Founding => GameTables.Instance.Row<GongHuiDengJi>(1);

    private InputField Search => FindComponent<InputField>("InputField");

    private InputField GuildName => FindComponent<InputField>("guildNameText");

    private InputField Notice => FindComponent<InputField>("guildNoticeText");

    private void InitJoining()
    {
        tabs = FindTabs("Tab_", ShowWay);
        rows = FindComponent<ListPool>("Contair");
        lowestLevel = FindComponent<Dropdown>("LowestLevel");
        joinLvMinList = GuildManager.NumbersOf("Level Limits");
        Notice.LineType = Engine.LineType.MultiLineSubmit;
        Notice.CharacterLimit = GuildManager.NumberOf("manifesto");
        FindComponent<ScrollView>("ListViewGuildInfo").ValueChanged = LoadMore;
        On("BtnQuery", OnClickQueryGuild);
        On("BtnShowOnlyCanJoin", () =>
        {
            onlyShowCanJoin = !onlyShowCanJoin;
            ListAnew();
        });
        On("BtnSettingInvite", () => ShowPart("BtnSettingSelect", isSelected = !isSelected));
        OnSingle("BtnOK", OnClickCreateGuildBtn);
    }

    private void ShowJoining()
    {
        onlyShowCanJoin = false;
        tabs.Choose(0);
    }

    private void ShowWay(int way)
    {
        ShowPart("JoinGuildPanel", way == 0);
        ShowPart("CreateGuildPanel", way == 1);
        if (way == 0)
        {
            ListAnew();
        }
        else
        {
            RefreshCreateGuildPanel();
        }
    }

    private void ListAnew()
    {
        ShowPart("BtnShowCanJoinGuildSelect", onlyShowCanJoin);
        Search.Text = "";
        shown = ("", 0);
        Guild.OwnApplicationGuilds = null;
        AskForMore();
    }

    private void AskForMore()
    {
        haseRequire = true;
        Ask(shown.Name, shown.Page + 1);
    }

    private void Ask(string name, int page)
    {
        asked = (name, page);
        if (name.Length > 0)
        {
            Guild.SendSearchGuildInfoReq(name, page, false);
        }
        else
        {
            Guild.SendQueryGuildInfoReq(page, onlyShowCanJoin);
        }
    }

    private void LoadMore(Vector2 position)
    {
        if (position.Y <= 0 && !haseRequire && !Guild.CanNotRequire)
        {
            AskForMore();
        }
    }

    private void ShowGuilds(bool isFound)
    {
        haseRequire = false;
        shown = asked;
        GuildBriefInfo[] guilds = [.. Guild.GetApplicationGuilds(isFound)];
        ShowPart("NoGuildTipText", guilds.Length == 0);
        SetText("NoGuildTipText", Words.Of(onlyShowCanJoin ? NoneToJoinText : NoneText));
        rows.Create(guilds.Length, index => rows.GetItemComponent<GuildInfoItem>(index).RefreshUI(guilds[index]));
    }

    private void OnClickQueryGuild()
    {
        if (Search.Text.Trim().Length == 0)
        {
            Toast.Show(NothingTypedText);
            Search.Focus();
            return;
        }
        onlyShowCanJoin = false;
        ShowPart("BtnShowCanJoinGuildSelect", false);
        Ask(Search.Text, 1);
    }

    /// <summary>From what was found back to all, then out.</summary>
    private void GoBack()
    {
        if (shown.Name.Length > 0 && !Guild.IsJoinInGuild() && tabs.Chosen == 0)
        {
            ListAnew();
        }
        else
        {
            Close();
        }
    }

    private void RefreshCreateGuildPanel()
    {
        lowestLevel.SetOptions([.. joinLvMinList.Select(static level => level + Words.Of(LevelWord))]);
        (GuildName.Text, Notice.Text) = ("", "");
        ShowPart("BtnSettingSelect", isSelected = true);
        ShowPrice();
    }

    private void ShowPrice()
    {
        if (Founding is { } price)
        {
            ResourceManager.SetSprite(FindComponent<Image>("CostIcon"), GameDataUtils.GetItemIcon(price.gold));
            SetText("CostNum", BackpackManager.Instance.OnGetGoodCount(price.gold) < price.num ? $"<color=#ff5a4a>{price.num}</color>" : $"{price.num}");
        }
    }

    private void OnClickCreateGuildBtn()
    {
        if (GuildName.Text.Trim().Length == 0)
        {
            Toast.Show(NothingTypedText);
            GuildName.Focus();
            return;
        }
        if (WordFilter.filter(GuildName.Text, out _, true) || WordFilter.filter(Notice.Text, out _, true))
        {
            Toast.Show(ForbiddenWordText);
            return;
        }
        var (name, notice, level, verify) = (GuildName.Text, Notice.Text, joinLvMinList[lowestLevel.Value], !isSelected);
        Dialog.Ask(Words.Of(FoundQuestion, Founding?.num ?? 0), () => Guild.SendSetUpGuildReq(name, level, verify, notice));
    }
}
