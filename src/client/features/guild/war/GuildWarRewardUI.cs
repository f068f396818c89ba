/*
 * Shows the reigning champions, their prizes and a model dressed in the prize costume.
 * UpdateDataUI draws the configured prizes, sets the buttons, asks the server for the champion and
 * meanwhile draws what the manager holds; the answer comes as an event and runs RefreshUI again.
 * RefreshUI first works out the item numbers for a career, then starts the title's countdown and
 * dresses the model from those numbers. The countdown belongs to the view and is disposed of in
 * OnDisable.
 */
using System.Globalization;
using GameData;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Game;

/// <summary>The hall of the champions: who they are, and what it brings to be one of them.</summary>
public class GuildWarRewardUI : UIBase<GuildWarRewardUI>
{
    private const int PictureTitle = 2; // way to show a title
    private const int MostAttrs = 2;
    private const int Shine = 3;

    /// <summary>Champions who have won less than twice have no row of victories.</summary>
    private const int FirstStreak = 2;

    // Words.
    private const int NobodyText = 530335;
    private const int StreakText = 530336;
    private const int WingText = 530337;
    private const int SuitText = 530338;
    private const int QualificationButton = 530339;
    private const int CaptainText = 506022;
    private const int NoTimeText = 793021;
    private const int NoGuildText = 34157;
    private const int InWarText = 515100;

    /// <summary>
    /// The prize cells now in the list, kept so that the next refresh can destroy them.
    /// </summary>
    private readonly List<SceneObject> cells = [];
    private ExteriorArithmeticUnit? exteriorUnit;
    private int fashionItemID;
    private int wingItemID;
    private int equipItemID;
    /// <summary>
    /// Where the qualification button stood at first; UpdateBtnState works from this and not from
    /// the button's current place.
    /// </summary>
    private Vector2 btn_pos1;
    private TimeCountDown? titleRemianTimeCd;

    private static GuildWarManager Manager => GuildWarManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        btn_pos1 = ((RectTransform)FindTransform("BtnQualification")).AnchoredPosition;
        On("BtnQualification", () =>
        {
            Close();
            UIManagerControl.Instance.OpenUI("GuildWarVSInfoUI", UINodesManager.MiddleUIRoot)?.SetAsLastSibling();
        });
        OnSingle("BtnGetReward", OnClickBtnGetReward);
        On("WinningStreakBtn", static () => GuildWinningSteakUI.OpenView()?.SetAsLastSibling());
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetGuildWarChampionRes, () =>
        {
            // A hidden view skips the answer, as UpdateDataUI asks for it anew and draws it.
            if (isVisible)
            {
                RefreshUI();
            }
        });
        Listen(EventNames.OnGuildWarMisNty, UpdateBtnState);
        Listen(EventNames.OnGuildWarStepNty, () =>
        {
            if (isVisible)
            {
                UpdateBtnState();
                Manager.SendGetGuildWarChampionReq(); // the final may be over
            }
        });
    }

    protected override void UpdateDataUI()
    {
        RefreshUIByCfg();
        UpdateBtnState();
        Manager.SendGetGuildWarChampionReq();
        // Draws at once with what is known; the answer to the request draws again.
        RefreshUI();
    }

    protected override void OnDisable()
    {
        RemoveTitleRemainTimeCD();
        base.OnDisable();
    }

    /// <summary>What the champions get. The war across servers has prizes of its own.</summary>
    private void RefreshUIByCfg()
    {
        // The old cells go first, or each refresh would add the same prizes once more.
        cells.ForEach(static cell => Destroy(cell));
        cells.Clear();
        cells.AddRange((GuildWarManager.ChampionReward?.reward ?? []).Select(gift => ItemShow.ShowItem(FindTransform("RewardItemsList"), gift.key, -1)));
        // A title that is missing or shown in another way leaves picture and text as they are.
        if (GameTables.Instance.Row<ChengHao>(GuildWarManager.ChampionReward?.Title ?? 0) is { displayWay: PictureTitle } title)
        {
            ResourceManager.SetSprite(FindComponent<Image>("RewardTitleImg"), GameDataUtils.GetIcon(title.icon));
            var gains = GameTables.Instance.Row<Attrs>(title.gainProperty);
            // Zip pairs attributes with values and stops at the shorter list, and Take keeps two.
            // Three attributes with three values thus give two lines.
            SetText("RewardTitleAttrText", gains == null ? "" : string.Join("\n", gains.attrs.Zip(gains.values).Take(MostAttrs)
                .Select(static gain => $"{AttrUtility.GetAttrName(gain.First)}: <color=#47eb1b>+{AttrUtility.GetAttrValueDisplay(gain.First, gain.Second)}</color>")));
        }
    }

    /// <summary>On the shared server nobody is paid.</summary>
    private void UpdateBtnState()
    {
        var place = (RectTransform)FindTransform("BtnQualification");
        // With the reward button hidden on the shared server, this one moves to X 0; elsewhere it
        // returns to its first X. Y stays the same.
        place.AnchoredPosition = btn_pos1 with { X = Manager.IsKuaFu ? 0 : btn_pos1.X };
        // The two captions have neighbouring numbers: 530339 in NORMAL, 530340 in every other
        // step.
        SetText("BtnQualificationText", Words.Of(Manager.GuildWarTimeStep == GWTS.NORMAL ? QualificationButton : QualificationButton + 1));
        ShowPart("BtnGetReward", !Manager.IsKuaFu);
        ShowPart("BtnGetRewardPoint", Manager.IsCanGetChampionPrize);
    }

    private void RefreshUI()
    {
        var champion = Manager.GuildWarChampionInfo;
        // Without a champion's career the model takes that of the player's own role, or 0 if there
        // is no such role yet.
        var career = champion is { career: > 0 } ? champion.career : EntityWorld.Instance.EntSelf?.TypeID ?? 0;
        var (guild, captain) = (champion?.guildName ?? "", champion?.captainName ?? "");
        // The bright colours need both names. If one is missing, the other is still written, but
        // both lines are grey.
        var hasChampion = guild.Length > 0 && captain.Length > 0;
        SetText("GuildNameText", guild.Length > 0 ? guild : Words.Of(NobodyText));
        SetText("WinnerNameText", $"{Words.Of(CaptainText)}: {(captain.Length > 0 ? captain : Words.Of(NobodyText))}");
        // One victory is written as 0, two as 2.
        SetText("WinnerSteakText", Words.Of(StreakText, champion is { winnerTimes: >= FirstStreak } ? champion.winnerTimes : 0));
        Color("GuildNameText", hasChampion ? (new(255, 173, 254), new(196, 36, 255)) : (new(238, 238, 238), new(172, 172, 172)));
        Color("WinnerNameText", hasChampion ? (new(255, 236, 160), new(255, 164, 31)) : (new(238, 238, 238), new(172, 172, 172)));
        // Has to run before RefreshRoleModel, which builds the clothes from the item numbers set
        // here.
        UpdateRewardSuit(career);
        AddTitleRemainTimeCD(champion?.titleCD ?? 0);
        RefreshRoleModel(career);
    }

    /// <summary>
    /// Takes colour parts from 0 to 255 and scales them to the range from 0 to 1, so 255 becomes 1
    /// and 51 becomes 0.2. The text must carry a Gradient.
    /// </summary>
    private void Color(string text, (Vector3 Top, Vector3 Bottom) colors)
    {
        var gradient = FindComponent<Gradient>(text);
        (gradient.topColor, gradient.bottomColor) = (Of(colors.Top), Of(colors.Bottom));

        static Color Of(Vector3 parts) => new(parts.X / 255, parts.Y / 255, parts.Z / 255, 1);
    }

    /// <summary>The costume, the wings and the weapon of a career: "career:costume,…,weapon;…".</summary>
    private void UpdateRewardSuit(int career)
    {
        wingItemID = GuildWarManager.GetRewardWingID(career);
        foreach (var entry in (GuildWarManager.ChampionReward?.Clothes ?? "").Split(';'))
        {
            // Splitting at both signs must give exactly four pieces. "1:20,30,40" gives career 1,
            // costume 20 and weapon 40, with 30 skipped; an entry of another length is passed
            // over. Costume and weapon have to be whole numbers, or int.Parse throws.
            if (entry.Split(':', ',') is [var type, var suit, _, var weapon] && type == career.ToString(CultureInfo.InvariantCulture))
            {
                (fashionItemID, equipItemID) = (int.Parse(suit, CultureInfo.InvariantCulture), int.Parse(weapon, CultureInfo.InvariantCulture));
            }
        }
        Name("WinnerSuitNameText", SuitText, fashionItemID);
        Name("WinnerWingNameText", WingText, wingItemID);

        void Name(string part, int caption, int item)
        {
            // An item without a row leaves its caption untouched.
            if (GameTables.Instance.Row<Items>(item) is { } row)
            {
                SetText(part, Words.Of(caption) + Words.Of(row.name));
            }
        }
    }

    /// <summary>
    /// Turns the three item numbers into wardrobe IDs. Numbers without a wardrobe row give null,
    /// and OfType drops those, so the list may be shorter than three.
    /// </summary>
    private List<string> GetFashionList() =>
        [.. new[] { fashionItemID, wingItemID, equipItemID }.Select(static item => DataReader<ShiZhuangXiTong>.DataList.Find(row => row.itemsID == item)?.ID).OfType<string>()];

    private void RefreshRoleModel(int career)
    {
        // Made at the first refresh and used again by the later ones.
        exteriorUnit ??= new ExteriorArithmeticUnit { IsShowRoleModel = true };
        exteriorUnit.WrapSetData(() =>
        {
            exteriorUnit.FashionIDs = GetFashionList();
            exteriorUnit.SetType(career);
            (exteriorUnit.Gogok, exteriorUnit.IsHideWing, exteriorUnit.JobTypeID) = (Shine, false, career);
        });
        FindComponent<DressedModel>("RawImageActor").Show(exteriorUnit);
    }

    /// <param name="remainTimeUTC">the title's end, a second of the server</param>
    private void AddTitleRemainTimeCD(int remainTimeUTC)
    {
        // The former countdown goes first, so that two of them never write to the same text.
        RemoveTitleRemainTimeCD();
        // The title's end is a point in time, not a duration: an end at 5000 with the server at
        // 4940 leaves 60 seconds. An end below 1 means there is no title time, and one that has
        // passed is shown the same way.
        var left = remainTimeUTC < 1 ? 0 : remainTimeUTC - TimeManager.Instance.PreciseServerSecond;
        SetText("RewardTitleRemainTimeText", left < 1 ? Words.Of(NoTimeText) : TimeConverter.GetTime(left, TimeFormat.DHHMM_Chinese));
        if (left >= 1)
        {
            titleRemianTimeCd = new TimeCountDown(left, TimeFormat.DHHMM_Chinese, ShowRest, () =>
            {
                // The last text is written before the removal, because ShowRest reads the
                // countdown from the field that the removal sets to null.
                ShowRest();
                RemoveTitleRemainTimeCD();
            }, true);
        }

        void ShowRest() => SetText("RewardTitleRemainTimeText", titleRemianTimeCd!.GetTime());
    }

    private void RemoveTitleRemainTimeCD()
    {
        titleRemianTimeCd?.Dispose();
        titleRemianTimeCd = null;
    }

    private static void OnClickBtnGetReward()
    {
        // The guild is checked first, then the step: after NORMAL and before FINAL_MATCH_END a
        // toast replaces the request. Whether the prize is ready is not asked here;
        // IsCanGetChampionPrize just controls the point on the button.
        if (!GuildManager.Instance.IsJoinInGuild())
        {
            Toast.Show(NoGuildText);
        }
        else if (Manager.GuildWarTimeStep is > GWTS.NORMAL and < GWTS.FINAL_MATCH_END)
        {
            Toast.Show(InWarText);
        }
        else
        {
            Manager.SendGetGuildWarChampionDailyPrizeReq();
        }
    }
}
