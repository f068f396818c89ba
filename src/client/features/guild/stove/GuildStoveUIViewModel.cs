/*
 * Decides what the two pages of the stove show and turns the player's choices into requests to the
 * guild manager. Begin and a tap on a tab lead to Turn, which stores the page, sets the tabs and
 * calls RefreshUI, and that fills only the page now shown. Melting goes from DoSmelt through a
 * question with the expected yield to Smelt; building goes from DoBuild straight to its request.
 * What is chosen at the moment is held by the items of SmeltEquips and EqiupParts themselves, so
 * filling a list anew replaces that choice.
 */
using GameData;
using Package;

namespace Game;

/// <summary>What the player could melt in the guild's stove, and what he could have made.</summary>
public partial class GuildStoveUIViewModel : ViewModelBase
{
    public const int INDEX_TO_EQUIP_SMELT_UI = 0;
    public const int INDEX_TO_EQUIP_BUILD_UI = 1;

    private const int SmeltText = 530318;
    private const int BuildText = 530319;
    private const int PurpleText = 530320; // orange and red behind it
    private const int OneKeyTitle = 530323;
    private const int NothingChosenText = 530324;
    private const int FundFullText = 530325;
    private const int HighYieldText = 530326;
    private const int YieldText = 530327;
    private const int YieldTitle = 530328;
    private const int NoPartText = 530329;
    private const int CancelText = 50742;
    private const int OkText = 621599;
    private const int Purple = 4;
    private const int Red = 6;
    private const int Parts = 10;

    private List<Goods>? temp_smelt_equips = [];

    /// <summary>
    /// Null until Awake has run, so the view's static Model can't be used earlier.
    /// </summary>
    public static GuildStoveUIViewModel Instance { get; private set; }

    public ObservableCollection<OOButtonToggle2SubUI> GuildStoveSubs { get; } = [];

    /// <summary>Purple pieces and better ones; those to be melted are selected.</summary>
    public ObservableCollection<BackpackObservableItem> SmeltEquips { get; } = [];

    public ObservableCollection<OOStoveBuildEquipPartCheck> EqiupParts { get; } = [];

    public int CurrentSubIndex { get; private set; }

    public int CurrentEqupPartID { get; private set; } = 1;

    private static GuildManager Guild => GuildManager.Instance;

    /// <summary>
    /// Taken as present without a check: the refreshing methods may only run while the view exists.
    /// </summary>
    private static GuildStoveUI View => GuildStoveUI.Instance!;

    /// <summary>
    /// Level 1 stands in while there is no own player in the world, so the limits can still be
    /// worked out.
    /// </summary>
    private static int Level => EntityWorld.Instance.EntSelf?.Lv ?? 1;

    /// <summary>At every showing.</summary>
    public void Begin()
    {
        // Forgets the part chosen at an earlier showing. The parts themselves follow when the
        // building page is next opened.
        CurrentEqupPartID = 1;
        // Goes to Turn directly, because OnStoveSubClick ignores the page that is already current.
        // The index starts at 0, the melting page, so the first showing would otherwise stay
        // unfilled.
        Turn(INDEX_TO_EQUIP_SMELT_UI);
    }

    public void RefreshUI()
    {
        View.RefreshGuildContribution();
        View.RefreshEqiupEssence();
        View.ShowSubUI(CurrentSubIndex);
        if (CurrentSubIndex == INDEX_TO_EQUIP_BUILD_UI)
        {
            RefreshEquipBuildUI();
        }
        else
        {
            RefreshEquipSmeltUI();
        }
    }

    public void RefreshEquipSmeltUI()
    {
        SetSmeltEqiups();
        ShowLimits();
    }

    public void RefreshEquipBuildUI()
    {
        SetEqiupParts();
        ShowLimits();
    }

    /// <summary>What the day has left, and what the next piece costs. What the player has chosen stays so.</summary>
    public void ShowLimits()
    {
        if (CurrentSubIndex == INDEX_TO_EQUIP_BUILD_UI)
        {
            SetBuildLimit(Guild.GetGuildLevel(), Level, Guild.GetEquipBuildDayTimes());
        }
        else
        {
            View.SetEquipSmeltUITips01(Guild.GetEquipSmeltDayFund(), GetMaxFund());
        }
    }

    /// <summary>What a member's pieces can bring the guild in a day.</summary>
    public static int GetMaxFund() => GuildManager.NumberOf("MaxFund");

    /// <summary>
    /// The smaller of the two steps counts. With a guild step of 3 and a level step of 5 the piece
    /// is of step 3, and a higher level alone changes nothing. The essence cost is looked up by
    /// that step, the contribution by how many pieces were already built today.
    /// </summary>
    public void SetBuildLimit(int guild_lv, int level, int build_times)
    {
        var guildStep = GuildForge.Find(Setting("EquipStep"), guild_lv, 1);
        var levelStep = GuildForge.StepFor(DataReader<equipSmith>.DataList, level);
        var step = Math.Min(guildStep, levelStep);
        View.SetEquipBuildUITips(step, guildStep, levelStep);
        View.SetEquipBuildCost(GuildForge.Contribution(Setting("ContributeCost"), build_times), GuildForge.Find(Setting("EssenceCost"), step, 0));
    }

    public void OnStoveSubClick(int index)
    {
        // A tap on the open tab does nothing, so the list isn't filled anew and the selection
        // stays.
        if (index != CurrentSubIndex)
        {
            Turn(index);
        }
    }

    public void BackpackObservableItemClick(BackpackObservableItem item)
    {
        if (!item.ItemRootNullOn)
        {
            item.SetIsSelected(!item.GetIsSelected());
        }
    }

    /// <summary>The player ticks the qualities of which all pieces are to go in.</summary>
    public void DoSmeltOneKey()
    {
        if (SmeltEquips.Count == 0)
        {
            return;
        }
        // Range takes a start and a count: 6 - 4 + 1 = 3 gives the qualities 4, 5 and 6, named by
        // the texts 530320 to 530322. A further quality would need its text elsewhere, since
        // 530323 is already the title.
        var qualities = Enumerable.Range(Purple, Red - Purple + 1).Select(static quality => new MultiCheckUIViewModel.ItemData
        {
            id = quality,
            name = TextColorMgr.GetColorByQuality(Words.Of(PurpleText + quality - Purple), quality),
        });
        // Confirming only changes the selection through SelectTicked. Nothing is melted until the
        // player presses the button for DoSmelt.
        MultiCheckUIViewModel.Instance.ShowAsConfirm(
            Words.Of(OneKeyTitle), [.. qualities], SelectTicked, Words.Of(OkText), root: UINodesManager.MiddleUIRoot);
    }

    public void DoSmelt()
    {
        // With no pieces at all it stays silent, since the page already says so. Only a player who
        // has pieces and chose none gets a message.
        if (SmeltEquips.Count == 0)
        {
            return;
        }
        // The ids are copied into a list of their own, so what is sent after the question is what
        // the question was about, even if SmeltEquips is filled anew meanwhile.
        List<long> chosen = [.. SmeltEquips.Where(static item => item.GetIsSelected()).Select(static item => item.id)];
        if (chosen.Count == 0)
        {
            Toast.Show(NothingChosenText);
            return;
        }
        ShowSmeltWillReturn(chosen);
    }

    public void DoBuild()
    {
        if (EqiupParts.FirstOrDefault(static part => part.IsOn) is not { } chosen)
        {
            Toast.Show(NoPartText);
            return;
        }
        // Remembered so that a refresh of the building page selects the same part again.
        CurrentEqupPartID = chosen.id;
        Guild.SendBuildEquip(chosen.id);
    }

    /// <summary>Says what it will bring, and asks. The server decides what it brings.</summary>
    public void ShowSmeltWillReturn(List<long> list_equip_uuid)
    {
        var text = EquipGlobal.IsContainHighLevel(list_equip_uuid) ? HighYieldText : YieldText;
        Dialog.Ask(Words.Of(text, DescribeYield(list_equip_uuid)), () => Smelt(list_equip_uuid), yesButton: OkText, noButton: CancelText, title: YieldTitle);
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
        GuildStoveSubs.Add(GetGuildStoveSubs(INDEX_TO_EQUIP_SMELT_UI, Words.Of(SmeltText), true));
        GuildStoveSubs.Add(GetGuildStoveSubs(INDEX_TO_EQUIP_BUILD_UI, Words.Of(BuildText), false));
    }

    private static GongHuiXinXi? Setting(string key) => GameTables.Instance.Row<GongHuiXinXi>(key);

    /// <summary>
    /// Goes from the piece's own id to its item id and then to the table. Where there is no row,
    /// DescribeYield counts nothing for the piece and Smelt puts it under position 0.
    /// </summary>
    private static zZhuangBeiPeiZhiBiao? RowOf(long piece) => GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(BackpackManager.Instance.OnGetGoodItemId(piece));

    private OOButtonToggle2SubUI GetGuildStoveSubs(int index, string name, bool toggleOn)
    {
        var tab = new OOButtonToggle2SubUI { ToggleIndex = index, Name = name, Action2CallBack = OnStoveSubClick };
        tab.SetIsToggleOn(toggleOn);
        return tab;
    }

    private void Turn(int index)
    {
        // Must be set before RefreshUI, which reads it, as ShowLimits does, to choose the page.
        CurrentSubIndex = index;
        foreach (var tab in GuildStoveSubs)
        {
            tab.SetIsToggleOn(tab.ToggleIndex == index);
        }
        RefreshUI();
    }

    private void SetSmeltEqiups()
    {
        BackpackManager.Instance.GetEquimentGoods(ref temp_smelt_equips, Purple, true);
        SmeltEquips.Clear();
        SmeltEquips.Add(temp_smelt_equips!.Select(piece =>
            BackpackTools.GetBackpackObservableItem(piece, BackpackObservableItemClick, BackpackObservableItem.SelectMany)));
        View.SetIsEquipSmeltsEmpty(SmeltEquips.Count == 0);
    }

    private void SetEqiupParts()
    {
        // The parts come from a table and are made only once; later calls just set the selection.
        // Ids 1 to 10 are looked up, and OfType drops those that have no row.
        if (EqiupParts.Count == 0)
        {
            EqiupParts.Add(Enumerable.Range(1, Parts).Select(GameTables.Instance.Row<EquipPartPeiZhi>).OfType<EquipPartPeiZhi>().Select(static row => new OOStoveBuildEquipPartCheck
            {
                id = row.part,
                Name = ResourceManager.GetIconSprite(row.nameImage),
                ItemIcon = ResourceManager.GetIconSprite(row.partIcon1),
                ItemIconCm = ResourceManager.GetIconSprite(row.partIcon2),
            }));
        }
        SetSelectedEquipParts();
    }

    private void SetSelectedEquipParts()
    {
        foreach (var part in EqiupParts)
        {
            part.IsOn = part.id == CurrentEqupPartID;
        }
    }

    private void SelectTicked()
    {
        foreach (var item in SmeltEquips)
        {
            // Sets the state of each piece and doesn't add to it: with only quality 5 ticked, a
            // piece of quality 4 that the player had tapped himself is deselected.
            item.SetIsSelected(MultiCheckUIViewModel.Instance.IsOn(EquipGlobal.GetQualityLevelByEquipId(item.ItemId)));
        }
    }

    /// <summary>A line for each thing. Of the guild's fund only what still counts today.</summary>
    private static string DescribeYield(List<long> pieces)
    {
        var lines = "";
        var end = "";
        var fundLeft = GetMaxFund() - Guild.GetEquipSmeltDayFund();
        // Adds up by item over all pieces, so two pieces that give 30 and 50 of the same thing
        // make one line with 80. The sum is a long, which leaves room beyond an int.
        foreach (var yield in pieces.SelectMany(static piece => RowOf(piece)?.smeltDrop ?? []).GroupBy(static pair => pair.key, static pair => (long)pair.value))
        {
            var count = yield.Sum();
            // With a limit of 200 and 150 reached, 50 is left, and a yield of 80 is shown as 50.
            // With nothing left the fund gets no line, and a red sentence follows after all the
            // others instead.
            if (yield.Key == MoneyType.GetItemId(MoneyType.GuildFund))
            {
                if (fundLeft <= 0)
                {
                    end = TextColorMgr.GetColorByID(Words.Of(FundFullText), TextColorMgr.RGB.Red);
                    continue;
                }
                count = Math.Min(count, fundLeft);
            }
            lines += $"{GameDataUtils.GetItemName(yield.Key, true)}x{count}\n";
        }
        return lines + end;
    }

    /// <summary>
    /// Makes one entry for each position and adds the whole group of ids to it: pieces at the
    /// positions 1, 1 and 4 give two entries, the first with two ids.
    /// </summary>
    private static void Smelt(List<long> pieces) => Guild.SendSmeltEquip([.. pieces.GroupBy(static piece => RowOf(piece)?.position ?? 0).Select(static part => new DecomposeEquipInfo
    {
        position = part.Key,
        equipIds = { part },
    })]);
}
