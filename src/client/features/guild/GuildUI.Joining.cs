using GameData;
using Package;

namespace Game;

/// <summary>The ways into a guild: the list of all, and a new one.</summary>
public partial class GuildUI
{
    private const int NothingTypedText = 506030;
    private const int ForbiddenWordText = 515026;
    private const int QuestionTitle = 621264;
    private const int FoundQuestion = 506001;
    private const int LevelWord = 530284;
    private const int NoneText = 515106;
    private const int NoneToJoinText = 788820;

    private TabRow tabs;
    private ListPool rows;
    private Dropdown lowestLevel;
    private List<int> joinLvMinList;

    /// <summary>The list shows what was looked for by name.</summary>
    private bool isSearch;

    /// <summary>The last page that was asked for.</summary>
    private int currentPage;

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
        Notice.CharacterLimit = (int)GuildManager.NumberOf("manifesto");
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
        isSearch = false;
        Guild.OwnApplicationGuilds = null;
        Ask(1);
    }

    private void Ask(int page)
    {
        (currentPage, haseRequire) = (page, true);
        if (isSearch)
        {
            Guild.SendSearchGuildInfoReq(Search.Text, page, false);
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
            Ask(currentPage + 1);
        }
    }

    private void ShowGuilds(bool isFound)
    {
        haseRequire = false;
        isSearch = isFound;
        GuildBriefInfo[] shown = [.. Guild.GetApplicationGuilds(isFound)];
        ShowPart("NoGuildTipText", shown.Length == 0);
        SetText("NoGuildTipText", Words.Of(onlyShowCanJoin ? NoneToJoinText : NoneText));
        rows.Create(shown.Length, index => rows.GetItemComponent<GuildInfoItem>(index).RefreshUI(shown[index]));
    }

    private void OnClickQueryGuild()
    {
        if (Search.Text.Trim().Length == 0)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(NothingTypedText));
            return;
        }
        onlyShowCanJoin = false;
        ShowPart("BtnShowCanJoinGuildSelect", false);
        Guild.SendSearchGuildInfoReq(Search.Text, 1, false);
        currentPage = 1;
    }

    /// <summary>From what was found back to all, then out.</summary>
    private void GoBack()
    {
        if (isSearch && !Guild.IsJoinInGuild() && tabs.Chosen == 0)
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
            UIManagerControl.Instance.ShowToastText(Words.Of(NothingTypedText));
            return;
        }
        if (WordFilter.filter(GuildName.Text, out _, true) || WordFilter.filter(Notice.Text, out _, true))
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(ForbiddenWordText));
            return;
        }
        var (name, notice, level, verify) = (GuildName.Text, Notice.Text, joinLvMinList[lowestLevel.Value], !isSelected);
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Words.Of(QuestionTitle), Words.Of(FoundQuestion, Founding?.num ?? 0), null, () => Guild.SendSetUpGuildReq(name, level, verify, notice));
    }
}
