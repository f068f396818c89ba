/*
 * Shows the weekly war on two tabs: the first has the qualified guilds or, once the war has begun,
 * this week's bracket, and the second has last week's. RefreshUI picks the page from the manager's
 * step and sends the request for it; the answers come as events and fill the list or the bracket.
 * guildWarBtnState holds the page that is open and decides which answers are drawn and whether the
 * step text and the button appear. The countdown between the half matches is replaced at each
 * refresh of the button and dropped in OnDisable.
 */
using Package;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Game;

/// <summary>The guilds' war of the week: first who is in it, then who meets whom; and the pairs of the week before.</summary>
public class GuildWarVSInfoUI : UIBase<GuildWarVSInfoUI>
{
    /// <summary>
    /// The pages, which are not the same as the tabs: the first tab stands for the qualification or
    /// for this week, depending on the step.
    /// </summary>
    public enum GuildWarVSType
    {
        GuildWarQualificationType = 1,
        GuildWarLastWeekType = 2,
        GuildWarThisWeekType = 3,
    }

    private const int FirstTab = 0;
    private const int LastWeekTab = 1;
    private const string HourColor = "56cc2d";

    // Words.
    private const int QualificationTab = 530341;
    private const int EnterText = 530343;
    private const int BeActiveText = 530344;
    private const int ActivityText = 530345;
    private const int NoLastWeekText = 530346;
    private const int NoGuildText = 34157;
    private const int NextMatchText = 515092;
    private const int NotInItText = 515093;
    private const int FinalText = 515094;
    private const int SoonText = 515097;
    private const int OverText = 515105;
    private const int RuleTitle = 515091;
    private const int CrossRuleTitle = 201305079;

    /// <summary>The rounds of the bracket, with their places.</summary>
    private static readonly (string Name, int Places)[] Rounds = [("FirstRound", 8), ("SecondRound", 4), ("ThirdRound", 2)];

    private ListPool warQualificationItemsListPool;
    private TabItemBase guildWarQualificationBtn;
    private TabItemBase guildWarWeekVSBtn;
    /// <summary>
    /// Changes to last week when its data has arrived, not when the tab is pressed.
    /// </summary>
    private GuildWarVSType guildWarBtnState;
    private bool isShowThisWeekVS;
    /// <summary>
    /// Worked out by RefreshGuildWarBtnState; it decides what a press on the button does.
    /// </summary>
    private bool isCanGoToGuildWarScene;
    private TimeCountDown? timeCountDown;

    private static GuildWarManager Manager => GuildWarManager.Instance;

    /// <summary>A guild of another server has that one's name behind its own.</summary>
    public static string NameOf(GuildParticipantInfo guild) =>
        guild.game_id > 0 ? $"{guild.name}({LoginManager.Instance.GetServerInfoNameByID(guild.game_id, true)})" : guild.name;

    public void RefreshUI()
    {
        // Relies on the order of the steps: whatever comes after NORMAL belongs to the war.
        isShowThisWeekVS = Manager.GuildWarTimeStep > GWTS.NORMAL;
        guildWarBtnState = isShowThisWeekVS ? GuildWarVSType.GuildWarThisWeekType : GuildWarVSType.GuildWarQualificationType;
        // 530341 names the tab for the qualification, 530342 for this week's bracket.
        guildWarQualificationBtn.SetName(isShowThisWeekVS ? QualificationTab + 1 : QualificationTab);
        RefreshUIByType(guildWarBtnState);
        RefreshTabBtnByType(guildWarBtnState);
    }

    protected override void InitUI()
    {
        base.InitUI();
        warQualificationItemsListPool = FindComponent<ListPool>("WarQualificationListPool");
        guildWarQualificationBtn = FindTab("GuildWarQualificationBtn", FirstTab);
        guildWarWeekVSBtn = FindTab("GuildWarWeekVSBtn", LastWeekTab);
        On("BtnRewardUI", static () => UIManagerControl.Instance.OpenUI("GuildWarRewardUI", UINodesManager.MiddleUIRoot));
        OnSingle("BtnAddActivePoint", OnClickBtnAddActivePoint);
        On("RuleBtn", static () =>
        {
            // The rules' text has the number just below its title: 515090 for 515091.
            var title = Manager.IsKuaFu ? CrossRuleTitle : RuleTitle;
            SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, title, title - 1);
        });
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnEligibilityGuildInfoRes, UpdateQualificationList);
        // The event carries the week: 0 for this one, 1 for the last.
        Listen<int>(EventNames.OnWeekVsInfosRes, OnWeekVsInfosRes);
        Listen(EventNames.OnGuildWarStepNty, () =>
        {
            if (isVisible)
            {
                RefreshUI();
            }
        });
        Listen(EventNames.OnGuildActivityNty, UpdateMyGuildInfo);
        Listen(EventNames.UpdateGuildInfo, UpdateMyGuildInfo);
    }

    protected override void UpdateDataUI()
    {
        warQualificationItemsListPool.Clear();
        // Emptied before RefreshUI asks for data, so that nothing old stands there while the
        // answer is on its way.
        ResetGuildVSInfo();
        SetGuildWarOpenTime(); // the hours change with the season of the shared server
        RefreshUI();
        UpdateMyGuildInfo();
    }

    protected override void OnDisable()
    {
        warQualificationItemsListPool.Clear();
        // Without this the countdown would go on writing into a closed view.
        RemoveNextCompleteCD();
        base.OnDisable();
    }

    /// <summary>From the shared server the way leads back into its hall.</summary>
    protected override void OnClickMaskAction()
    {
        base.OnClickMaskAction();
        if (KuaFuActivityManager.Instance.IsInKuaFu && !UIManagerControl.Instance.IsOpen("KuaFuUI"))
        {
            LinkNavigationManager.OpenKuaFuUI();
        }
    }

    private TabItemBase FindTab(string name, int index)
    {
        var tab = FindComponent<TabItemBase>(name);
        tab.AwakeBase(BindingContext.BindingContextMode.None, false);
        tab.SetItem(index, OnClickTab);
        return tab;
    }

    private void SetGuildWarOpenTime()
    {
        SetText("EightToFourText", Manager.GetGuildWarOpenTime(2, HourColor));
        SetText("HalfText", Manager.GetGuildWarOpenTime(3, HourColor));
        SetText("FinalText", Manager.GetGuildWarOpenTime(4, HourColor));
    }

    private void RefreshUIByType(GuildWarVSType type)
    {
        // Both weeks share the bracket panel; the qualification has its own.
        ShowPanel(type != GuildWarVSType.GuildWarQualificationType);
        switch (type)
        {
            case GuildWarVSType.GuildWarQualificationType:
                Manager.SendEligibilityGuildInfoReq();
                break;
            case GuildWarVSType.GuildWarLastWeekType:
                Manager.SendWeekVsInfosReq(1);
                break;
            case GuildWarVSType.GuildWarThisWeekType:
                // Clears last week's names, which would otherwise stay in the shared panel until
                // the answer comes.
                ResetGuildVSInfo();
                Manager.SendWeekVsInfosReq(0);
                break;
        }
    }

    private void ShowPanel(bool isBracket)
    {
        ShowPart("GuildWeekVSPanel", isBracket);
        ShowPart("GuildWarQualificationPanel", !isBracket);
    }

    private void RefreshTabBtnByType(GuildWarVSType type)
    {
        var isLastWeek = type == GuildWarVSType.GuildWarLastWeekType;
        // Both tabs are given the same index, that of the chosen one.
        guildWarQualificationBtn.SetSelect(isLastWeek ? LastWeekTab : FirstTab);
        guildWarWeekVSBtn.SetSelect(isLastWeek ? LastWeekTab : FirstTab);
        if (isLastWeek)
        {
            // Cleared here because RefreshGuildWarBtnState returns early for last week and would
            // leave the old text and button standing.
            SetText("GuildWarStepText", "");
            ShowPart("BtnAddActivePoint", false);
        }
        RefreshGuildWarBtnState();
    }

    /// <summary>The page of last week opens when there is something to see on it.</summary>
    private void OnClickTab(int tab)
    {
        var wanted = tab == LastWeekTab ? GuildWarVSType.GuildWarLastWeekType
            : isShowThisWeekVS ? GuildWarVSType.GuildWarThisWeekType : GuildWarVSType.GuildWarQualificationType;
        // A press on the page that is already open sends nothing.
        if (wanted == guildWarBtnState)
        {
            return;
        }
        if (wanted == GuildWarVSType.GuildWarLastWeekType)
        {
            // Just asks; the page and the state stay as they are until OnWeekVsInfosRes finds
            // matches to show.
            Manager.SendWeekVsInfosReq(1);
            return;
        }
        guildWarBtnState = wanted;
        RefreshUIByType(wanted);
        RefreshTabBtnByType(wanted);
    }

    private void OnWeekVsInfosRes(int week)
    {
        if (!isVisible)
        {
            return;
        }
        if (week == 1)
        {
            // No answer or an empty first round brings a toast, and the player stays on the page
            // he was on.
            if (Manager.LastWeekVSInfoData is not { first8Infos.Count: > 0 } last)
            {
                Toast.Show(NoLastWeekText);
                return;
            }
            ShowPanel(true);
            ShowPart("GuildWarOpenTime", false);
            ResetGuildVSInfo();
            // Must be set before RefreshTabBtnByType: the refresh of the button reads this field,
            // and with the old value it would bring back the button and step text just removed.
            guildWarBtnState = GuildWarVSType.GuildWarLastWeekType;
            RefreshTabBtnByType(guildWarBtnState);
            UpdateWeekVSData(last);
        }
        else if (week == 0 && guildWarBtnState != GuildWarVSType.GuildWarLastWeekType)
        {
            // Reached when last week is not on show, so a late answer for this week cannot
            // overwrite that page.
            ShowPart("GuildWarOpenTime", true);
            UpdateWeekVSData(Manager.ThisWeekVSInfoData);
            RefreshGuildWarBtnState();
        }
    }

    private void ResetGuildVSInfo()
    {
        // Goes through 8, 4 and 2 places, 14 in all. Places count from 1, as the names of the
        // plates do.
        for (var round = 0; round < Rounds.Length; round++)
        {
            for (var place = 1; place <= Rounds[round].Places; place++)
            {
                ShowGuild(round, place, "");
                ShowWin(round, place, false);
            }
        }
        SetText("GuildWarWinnerNameText", "");
    }

    /// <summary>Who came into a round has won the one before; a guild without an opponent has won when its match begins.</summary>
    private void UpdateWeekVSData(WeekVsInfosRes? weekVSInfoData)
    {
        // Without data the bracket stays as it was left.
        if (weekVSInfoData != null)
        {
            // Each round comes with the step at which its matches begin, which ShowRound needs for
            // guilds without an opponent.
            ShowRound(0, weekVSInfoData.first8Infos, GWTS.HALF_MATCH1_BEG);
            ShowRound(1, weekVSInfoData.second4Infos, GWTS.HALF_MATCH2_BEG);
            ShowRound(2, weekVSInfoData.third2Infos, GWTS.FINAL_MATCH_BEG);
        }
    }

    private void ShowRound(int round, List<GuildVsInfo> matches, GWTS begin)
    {
        foreach (var match in matches)
        {
            foreach (var guild in match.guildsInfo)
            {
                Reach(round, guild);
                // Winners go on to the next round. A lone guild in the first round goes on as soon
                // as the step reaches HALF_MATCH1_BEG, even if no winner is recorded.
                if (guild.guildId == match.winnerId || (match.guildsInfo.Count == 1 && Manager.GuildWarTimeStep >= begin))
                {
                    // The next round's own list may name the same guild again; that writes the
                    // same name and mark once more and does no harm.
                    Reach(round + 1, guild);
                }
            }
        }
    }

    /// <param name="round">behind the last one are the champions</param>
    private void Reach(int round, GuildParticipantInfo guild)
    {
        // Round 3 has no plates, just the one text for the champion, and Rounds must not be
        // indexed with it.
        if (round == Rounds.Length)
        {
            SetText("GuildWarWinnerNameText", NameOf(guild));
        }
        else
        {
            ShowGuild(round, PlaceIn(round, guild.rank), NameOf(guild));
        }
        // Reaching a round marks the win in the one before. A guild of rank 5 that reaches round 1
        // gets its plate there and the mark "GuildWin5" in FirstRound.
        if (round > 0)
        {
            ShowWin(round - 1, PlaceIn(round - 1, guild.rank), true);
        }
    }

    /// <summary>
    /// Finds a guild's place from its rank. In the first round the rank is the place itself; later
    /// the manager maps it to a group, by one function for round 1 and another for round 2.
    /// </summary>
    private static int PlaceIn(int round, int rank) => round switch
    {
        0 => rank,
        1 => GuildWarManager.GetVSGroupByRank(rank),
        _ => GuildWarManager.GetVSGroup2ByRank(rank),
    };

    private void ShowGuild(int round, int place, string name) => SetUITextContentIfExist(FindInRound(round, $"Plate{place}/GuildNameText{place}")?.GetComponent<Text>(), name);

    private void ShowWin(int round, int place, bool isShown) => FindInRound(round, $"GuildWin{place}")?.SceneObject.SetActive(isShown);

    /// <summary>
    /// The round has to be 0, 1 or 2, as it indexes Rounds. A part that is not found comes back as
    /// null, which the callers allow for.
    /// </summary>
    private Transform? FindInRound(int round, string part) => FindTransformByParent(Rounds[round].Name, part);

    private void UpdateQualificationList()
    {
        // No list yet counts as an empty one and shows the tip. The local keeps the count and the
        // rows on the same list.
        var guilds = Manager.QualitificationGuildInfoList ?? [];
        ShowPart("GuildWarQualificationTip", guilds.Count == 0);
        warQualificationItemsListPool.Create(guilds.Count, index => warQualificationItemsListPool.GetItemComponent<GuildWarQualificationItem>(index).UpdateItem(guilds[index]));
    }

    private void UpdateMyGuildInfo()
    {
        var guild = GuildManager.Instance.MyGuildnfo;
        // Without a guild the caption says so and the number is left blank.
        SetText("MyGuildActivePointName", Words.Of(guild == null ? NoGuildText : ActivityText));
        SetText("MyGuildActivePoint", guild == null ? "" : $"{guild.activity}");
    }

    private void RefreshGuildWarBtnState()
    {
        // An earlier countdown ends before anything is decided, since the new step or page may
        // have no use for it.
        RemoveNextCompleteCD();
        if (guildWarBtnState == GuildWarVSType.GuildWarLastWeekType)
        {
            return;
        }

        var step = Manager.GuildWarTimeStep;
        var isIn = Manager.CheckCanJoinInGuildWar();
        // The three steps form one pattern, so isIn is required for each of them: the scene is
        // open while a match is on and the own guild takes part.
        isCanGoToGuildWarScene = isIn && step is GWTS.HALF_MATCH1_BEG or GWTS.HALF_MATCH2_BEG or GWTS.FINAL_MATCH_BEG;
        SetText("BtnAddActivePointText", Words.Of(step == GWTS.NORMAL ? BeActiveText : EnterText));
        // In NORMAL the button leads to the daily tasks and is hidden on the shared server. In the
        // other steps it appears just when the scene can be entered.
        ShowPart("BtnAddActivePoint", step == GWTS.NORMAL ? !Manager.IsKuaFu : isCanGoToGuildWarScene);
        // The order of the cases matters: NORMAL and FINAL_MATCH_END read the same for every
        // guild, so they stand before the test for taking part. During HALF_MATCH1_BEG an outsider
        // gets the NotInItText, a participant an empty text.
        SetText("GuildWarStepText", step switch
        {
            GWTS.NORMAL => "",
            GWTS.FINAL_MATCH_END => Words.Of(OverText),
            _ when !isIn => Words.Of(NotInItText),
            GWTS.ELIGIBILITY or GWTS.HALF_MATCH1_BEF => Words.Of(SoonText),
            GWTS.HALF_MATCH2_END or GWTS.FINAL_MATCH_BEF => Words.Of(FinalText),
            _ => "",
        });
        // For these steps the switch above gave a participant an empty text, and the countdown now
        // fills it.
        if (isIn && step is GWTS.HALF_MATCH1_END or GWTS.HALF_MATCH2_BEF)
        {
            SetNextCompleteCD();
        }
    }

    private void SetNextCompleteCD()
    {
        timeCountDown = new TimeCountDown(Manager.GetMatch1ToMatch2RemainTime(), TimeFormat.HHMMSS, ShowRest, () =>
        {
            // Writes 0 as the final value, then disposes of the countdown.
            SetText("GuildWarStepText", Words.Of(NextMatchText, 0));
            RemoveNextCompleteCD();
        }, true);
        // The first text is written here, after the field is set, because ShowRest takes the time
        // from it.
        ShowRest();

        void ShowRest() => SetText("GuildWarStepText", Words.Of(NextMatchText, timeCountDown!.GetTime()));
    }

    private void RemoveNextCompleteCD()
    {
        timeCountDown?.Dispose();
        timeCountDown = null;
    }

    private void OnClickBtnAddActivePoint()
    {
        // Uses the flag set along with the button's caption, so the press does what the caption
        // says. In NORMAL the flag is false, and the press opens the daily tasks and closes this
        // view.
        if (isCanGoToGuildWarScene)
        {
            Manager.SendEnterWaitingRoomReq();
            return;
        }
        LinkNavigationManager.OpenDailyTaskUI();
        Close();
    }
}
