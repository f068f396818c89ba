/*
 * Draws the guild's storage, its log and the player's points, and turns presses on the places into
 * requests. All data is read from GuildStorageManager, whose event leads to RefreshUI when
 * something new has been stored; the requests themselves change nothing here. isDecomposeNow
 * decides what a press means: taking a thing or piece out, or choosing a piece to break up.
 * BeginToChoose turns it on and OnClickBtnCancle turns it off. The chosen pieces are kept in
 * selectDecomposeEquips, from which the marks on the cells are set at each redraw.
 */
using Package;

namespace Game;

/// <summary>The guild's storage: members give and take, and the chairman breaks up what nobody wants.</summary>
public class GuildStorageUI : UIBase<GuildStorageUI>
{
    private const int ExchangesUsedUpText = 621601;
    private const int FullText = 621603;
    private const int BreakUpQuestion = 621604;
    private const int NothingChosenText = 621606;
    private const int ExchangeText = 530310;
    private const int ExchangeTitle = 530311;
    private const int OnlyChairmanText = 530312;
    /// <summary>
    /// The kinds' names follow each other from here: kind 3 has 530313 + 3 - 1 = 530315. A fifth
    /// kind would run into KindsTitle.
    /// </summary>
    private const int FirstKindText = 530313;
    private const int KindsTitle = 530317;
    private const int KindsTip = 621607;

    /// <summary>Of what can be broken up at once: its number and the colour of its name.</summary>
    private static readonly (int Id, int Quality)[] Kinds = [(1, 5), (2, 5), (3, 6), (4, 6)];

    /// <summary>
    /// Compared by equipId throughout, since every answer may bring new objects for the same
    /// pieces.
    /// </summary>
    private readonly List<EquipSimpleInfo> selectDecomposeEquips = [];

    /// <summary>Presses choose what is to be broken up.</summary>
    private bool isDecomposeNow;

    private ListPool cells;
    private ListPool lines;

    private static GuildStorageManager Manager => GuildStorageManager.Instance;

    private static GuildStorageBaseInfo? Storage => Manager.GuildStorageInfo?.baseInfo;

    protected override void InitUI()
    {
        base.InitUI();
        cells = FindComponent<ListPool>("BagListPool");
        lines = FindComponent<ListPool>("LogListPool");
        ResourceManager.SetSprite(FindComponent<Image>("Coin01Icon"), MoneyType.GetIcon(MoneyType.GuildStoragePoint));
        On("BtnDecompose", OnClickDecompose);
        On("BtnDonate", OnClickDonate);
        On("BtnOK", OnClickBtnOK);
        On("BtnCancel", OnClickBtnCancle);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnQueryGuildStorageInfoRes, RefreshUI);
        // These two ask only while the window is shown; opening it asks in any case, so a hidden
        // window misses nothing.
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, Manager.SendQueryGuildStorageInfoReq);
        ListenWhileShown(EventNames.OnGuildInfoNty, Manager.SendQueryGuildStorageInfoReq); // newcomers bring something
        Listen(EventNames.OnDissolveGuildRes, Leave);
    }

    protected override void UpdateDataUI()
    {
        // Ends a choice left over from the last time. What is stored is then drawn at once, so the
        // window has something to show while the new answer is on its way.
        OnClickBtnCancle();
        RefreshUI();
        // 1 is the top of the log, where the newest entries stand.
        FindComponent<ScrollView>("StorageLogListSR").VerticalNormalizedPosition = 1;
        Manager.SendQueryGuildStorageInfoReq();
    }

    /// <summary>The player is in the guild no longer: what he was asked goes, too.</summary>
    private void Leave()
    {
        UIManagerControl.Instance.HideUI("BuyUI");
        UIManagerControl.Instance.HideUI("EquipItemChangeUI");
        Close();
    }

    private void RefreshUI()
    {
        UpdateStorageBagList();
        UpdateStorageLogList();
        UpdateStorageNum();
        UpdatePersonalInfo();
    }

    /// <summary>Things first, then equipment, then what is free.</summary>
    private void UpdateStorageBagList()
    {
        if (Manager.GuildStorageInfo is not { } storage)
        {
            cells.Clear();
            return;
        }
        selectDecomposeEquips.RemoveAll(chosen => !storage.equipsInfo.Exists(piece => piece.equipId == chosen.equipId)); // somebody has taken it
        var (things, pieces) = (storage.baseInfo.items, storage.equipsInfo);
        // There is one cell for each place, free ones included. With 3 things, 10 pieces and a
        // capacity of 50, cells 0 to 2 hold things, 3 to 12 pieces and 13 to 49 nothing; cell 5
        // shows piece 5 - 3 = 2.
        cells.Create(storage.baseInfo.capacity, index =>
        {
            var cell = cells.GetItemComponent<GuildStorageBagItem>(index);
            if (index < things.Count)
            {
                cell.UpdateItemData(things[index]);
            }
            else if (index < things.Count + pieces.Count)
            {
                var piece = pieces[index - things.Count];
                cell.UpdateEquipItemData(piece);
                // Has to come after the update above, which takes the mark away.
                cell.Selected = selectDecomposeEquips.Exists(chosen => chosen.equipId == piece.equipId);
            }
            else
            {
                cell.UpdateItemNull();
            }
            // The handler is given the cell and not its content, so a press acts on what the cell
            // shows at that moment.
            cell.GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickSelectBagItem(cell);
        });
    }

    private void UpdateStorageLogList()
    {
        // The sorting is done in the stored list itself, so the manager's log is in this order
        // afterwards, too.
        var log = GuildStorageManager.GetGuildStorageLogList(Manager.GuildStorageInfo?.logTraces ?? []);
        ShowPart("NoGuildStorageLog", log.Count == 0);
        lines.Create(log.Count, index => lines.GetItemComponent<GuildLogItem>(index).RefreshUI(log[index]));
    }

    private void UpdateStorageNum()
    {
        // Without a storage both texts stay as they are.
        if (Manager.GuildStorageInfo is { baseInfo: var room } storage)
        {
            SetText("StorageNum", $"{room.items.Count + storage.equipsInfo.Count}/{room.capacity}");
            SetText("HadChangedNum", $"{Manager.GuildStoragePersonalInfo?.exchanges ?? 0}/{room.exchanges}");
        }
    }

    private void UpdatePersonalInfo() => SetText("Coin01Num", $"{Manager.GuildStoragePersonalInfo?.points ?? 0}");

    private void SetBtnsVisible(bool isSelectNow)
    {
        // The mode changes together with the buttons, so that OK and Cancel are there only while
        // presses choose pieces.
        isDecomposeNow = isSelectNow;
        ShowPart("BtnOK", isSelectNow);
        ShowPart("BtnCancel", isSelectNow);
        ShowPart("BtnDecompose", !isSelectNow);
        ShowPart("BtnDonate", !isSelectNow);
    }

    private void OnClickSelectBagItem(GuildStorageBagItem cell)
    {
        // The order matters. While pieces are being chosen, no press may start an exchange. After
        // that the limit comes before the content, so with 5 of 5 exchanges used even an empty
        // place brings the message. If the account or the storage isn't known yet, the limit is
        // not checked here. A free place otherwise does nothing.
        if (isDecomposeNow)
        {
            Choose(cell);
        }
        else if (Manager.GuildStoragePersonalInfo is { } account && Storage is { } storage && account.exchanges >= storage.exchanges)
        {
            Dialog.Tell(ExchangesUsedUpText);
        }
        else if (cell.m_SpecialItemInfo is { } item)
        {
            AskForThings(item);
        }
        else if (cell.m_EquipSimpleInfo is { } piece)
        {
            AskForPiece(piece);
        }
    }

    private void Choose(GuildStorageBagItem cell)
    {
        // Only equipment can be broken up, so things and free places don't react.
        if (cell.m_EquipSimpleInfo is not { } piece)
        {
            return;
        }
        cell.Selected = !cell.Selected;
        // Taking the piece out before it may be added keeps it in the list only once, so the fund
        // isn't counted twice for it.
        selectDecomposeEquips.RemoveAll(chosen => chosen.equipId == piece.equipId);
        if (cell.Selected)
        {
            selectDecomposeEquips.Add(piece);
        }
    }

    private static void AskForThings(ItemBriefInfo item)
    {
        // Runs with the number that the player has settled on. The request gets an item of its own
        // with that count, so the stored one keeps its full number.
        var question = BuyUIViewModel.Open(count =>
            Manager.SendGuildStorageExchangeReq(null, new ItemBriefInfo { cfgId = item.cfgId, uId = item.uId, count = count }));
        question.BuyNumberAdjustOn = true;
        question.RefreshInfo(
            item.cfgId, (int)item.count, GuildStorageManager.GetSpecialItemChangePoint(), MoneyType.GuildStoragePoint, Words.Of(ExchangeText), Words.Of(ExchangeTitle));
    }

    private static void AskForPiece(EquipSimpleInfo piece)
    {
        if (EquipItemChangeUI.OpenView() is { } question)
        {
            question.SetEquipItemData(piece, Manager.GuildStoragePersonalInfo?.points ?? 0);
            // The first argument names the piece and the second is null, the other way round from
            // an exchange of things.
            question.ActionClickBtnCB = () => Manager.SendGuildStorageExchangeReq(GuildStorageManager.Brief(piece.equipId, piece.cfgId), null);
        }
    }

    private void OnClickDecompose()
    {
        if (!GuildManager.Instance.IsGuildCaptain(EntityWorld.Instance.EntSelf?.ID ?? 0))
        {
            Toast.Show(OnlyChairmanText);
            return;
        }
        // The ticks are read when the player confirms, not when the list is opened. Confirming
        // with no kind ticked is allowed, too: choosing then begins with an empty list and he
        // presses the pieces himself.
        MultiCheckUIViewModel.Instance.ShowAsConfirm(
            Words.Of(KindsTitle),
            [.. Kinds.Select(static kind => new MultiCheckUIViewModel.ItemData { id = kind.Id, name = TextColorMgr.GetColorByQuality(Words.Of(FirstKindText + kind.Id - 1), kind.Quality) })],
            () => BeginToChoose([.. Kinds.Select(static kind => kind.Id).Where(MultiCheckUIViewModel.Instance.IsOn)]),
            root: UINodesManager.MiddleUIRoot,
            contentTip: Words.Of(KindsTip));
    }

    /// <summary>With all of these kinds chosen; more can be pressed.</summary>
    private void BeginToChoose(List<int> kinds)
    {
        // The list is filled before the redraw at the end, because the cells take their marks from
        // it.
        selectDecomposeEquips.Clear();
        selectDecomposeEquips.AddRange(Manager.GetSelectDecomposeEquips(kinds));
        SetBtnsVisible(true);
        UpdateStorageBagList();
    }

    private void OnClickBtnOK()
    {
        if (selectDecomposeEquips.Count == 0)
        {
            Toast.Show(NothingChosenText);
            return;
        }
        // Copied before the question is asked. A redraw may drop pieces from the live list while
        // it is open, but yes still sends those that the fund was counted for.
        List<EquipBriefInfo> chosen = [.. selectDecomposeEquips.Select(static piece => GuildStorageManager.Brief(piece.equipId, piece.cfgId))];
        var fund = Manager.GetDecomposeEquipTotalGuildFund([.. selectDecomposeEquips.Select(static piece => piece.cfgId)]);
        // Either answer ends the choosing; yes sends the request first.
        Dialog.Ask(Words.Of(BreakUpQuestion, fund), no: OnClickBtnCancle, yes: () =>
        {
            Manager.SendGuildStorageDecomposeEquipReq(chosen);
            OnClickBtnCancle();
        });
    }

    /// <summary>
    /// Serves as the general way back to normal, at opening and after the question as well as for
    /// the button. The list is emptied before the redraw, so that no cell keeps its mark.
    /// </summary>
    private void OnClickBtnCancle()
    {
        selectDecomposeEquips.Clear();
        SetBtnsVisible(false);
        UpdateStorageBagList();
    }

    private static void OnClickDonate()
    {
        // If the storage isn't known yet, the donation window opens all the same; it checks the
        // room again before anything is given.
        if (Storage is { } storage && storage.size >= storage.capacity)
        {
            Dialog.Tell(FullText);
            return;
        }
        GuildDonateUI.OpenView()?.SetAsLastSibling();
    }
}
