using Package;

namespace Game;

/// <summary>
/// Where worn equipment is made better: the ten parts at the left, the chosen one's piece in the middle, and at the right a
/// tab for each way to do it.
/// </summary>
public partial class EquipDetailedUI : UIBase<EquipDetailedUI>, IWashView
{
    private const int Title = 110021;
    private const int OpensText = 606121;

    /// <param name="Button">its tab</param>
    /// <param name="Hint">the text below the piece; 0 for none</param>
    private sealed record Way(string Button, string Panel, int System, int Hint);

    private static readonly Dictionary<EquipDetailedUIState, Way> Ways = new()
    {
        [EquipDetailedUIState.EquipStrengthen] = new("BtnEquipStrengthen", "RightStrengthen", SystemID.EquipStrengthen, 0),
        [EquipDetailedUIState.EquipGem] = new("BtnEquipGem", "RightGem", SystemID.Gem, 621003),
        [EquipDetailedUIState.EquipWash] = new("BtnEquipWash", "RightEquipWash", SystemID.EquipWash, 505046),
        [EquipDetailedUIState.EquipStarUp] = new("BtnEquipStarUp", "RightEquipStarUp", SystemID.EquipStarUp, 530838),
        [EquipDetailedUIState.EquipEnchantment] = new("BtnEquipEnchantment", "RightEquipEnchantment", SystemID.EquipEnchantment, 20008),
        [EquipDetailedUIState.EquipSuitForge] = new("BtnEquipForging", "RightEquipSuitForge", SystemID.EquipSuitForge, 510202),
    };

    private readonly List<EquipLibType.ELT> shownParts = [];
    private ListPool equipPosListPool;
    private EquipPartButton center;

    public EquipDetailedUIState currentEquipDetailedUIState { get; private set; }

    public EquipLibType.ELT currentSelectPos { get; private set; } = EquipLibType.ELT.Weapon;

    private static EquipmentManager Manager => EquipmentManager.Instance;

    /// <summary>The worn piece of the chosen part.</summary>
    private EquipSimpleInfo? Worn => EquipGlobal.GetWearingEquipSimpleInfoByPos(currentSelectPos);

    public void RefreshUI(EquipDetailedUIState state, EquipLibType.ELT pos)
    {
        currentSelectPos = pos;
        SetUIState(state);
        CheckBadge();
    }

    /// <summary>Where something can be done now.</summary>
    public void CheckBadge()
    {
        for (var i = 0; i < shownParts.Count; i++)
        {
            ItemAt(i)?.ShowTip = Manager.CheckBadageByPosAndEquipDetailedUIState(shownParts[i], currentEquipDetailedUIState);
        }
        ShowPart("StrengthenBadge", Manager.CheckCanShowStrengthenTipAllPos());
        ShowPart("GemBadge", GemManager.Instance.IsCanWearGem());
        ShowPart("StarUpBadge", Manager.CheckCanShowStarUpTipAllPos());
        ShowPart("EnchantmentBadge", Manager.CheckCanShowEnchantmentTipAllPos());
    }

    protected override void InitUI()
    {
        base.InitUI();
        equipPosListPool = FindComponent<ListPool>("EquipPosList");
        center = FindComponent<EquipPartButton>("EquipCenter");
        On("EquipCenter", () => ShowIsSaveWashResult(() => EquipDetailedPopUI.Open(currentSelectPos, false)));
        foreach (var (state, way) in Ways)
        {
            var tab = FindComponent<TabItemBase>(way.Button);
            tab.AwakeBase(BindingContext.BindingContextMode.None, false);
            tab.SetItem((int)state, _ => OnClickTab(state));
        }
        InitStrengthen();
        InitWash();
        InitStarUp();
        InitEnchantment();
        InitSuitForge();
    }

    protected override void AddListeners()
    {
        Listen<bool>(EventNames.OnGetEquipAdvancedRes, _ => Refresh());
        Listen(EventNames.EquipEquipmentSucess, Refresh); // another piece can be forged, or no longer
        Listen(EventNames.EquipDetailedShouldCheckBadge, CheckBadge);
        Listen(EventNames.OnGetBuyGoldRes, RefreshPiece);
        Listen(ParticularCityAttrChangedEvent.GoldChanged, () =>
        {
            ShowStrengthenCost();
            CheckBadge();
        });
        Listen<bool>(EventNames.OnIntensifyPosSuccessOrFailed, OnIntensifyPosSuccessOrFailed);
        Listen<ExcellentAttr>(EventNames.OnRefineEquipRes, OnRefineEquipRes);
        Listen<int>(EventNames.OnRefineEquipResultAckRes, OnRefineEquipResultAckRes);
        Listen(EventNames.OnCancelRefineDataRes, RefreshPiece);
        Listen<bool, int>(EventNames.OnStarUpRes, OnStarUpFailOrSuccess);
        Listen(EventNames.OnResetEquipStar, RefreshPiece);
        Listen<int>(EventNames.OnEnchantEquipResultAckRes, OnEnchantEquipResultAckRes);
        Listen<int>(EventNames.UpdateEquipPosGemData, _ => RefreshItem());
        Listen<int>(EventNames.OnForgingSuitRes, OnForgingSuitRes);
    }

    /// <summary>A link may have said where; else it opens where it was left.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title, back: () => ShowIsSaveWashResult(() => UIStackManager.Instance.PopUIPrevious(uiType)));
        isSelectHigh = false;
        SelectFirstStarMaterial();
        var (state, part) = UIBaseHelp.GetCustomData(prefabName) is (EquipDetailedUIState, EquipLibType.ELT) and var link
            ? ((EquipDetailedUIState, EquipLibType.ELT))link
            : (Manager.LastSelectUIDetailState, Manager.LastSelectUIPos);
        RefreshUI(state, part);
    }

    protected override void OnDisable()
    {
        (Manager.LastSelectUIDetailState, Manager.LastSelectUIPos) = (currentEquipDetailedUIState, currentSelectPos);
        RemoveStrengthSuccessRationAni();
        base.OnDisable();
    }

    private EquipPosItem? ItemAt(int index) => equipPosListPool.GetItemComponent<EquipPosItem>(index);

    private void Refresh() => RefreshUI(currentEquipDetailedUIState, currentSelectPos);

    /// <summary>What was done with the chosen piece shows in the list, in the middle and at the right.</summary>
    private void RefreshPiece()
    {
        RefreshItem();
        SetPanel();
        CheckBadge();
    }

    private void RefreshItem() => ItemAt(shownParts.IndexOf(currentSelectPos))?.UpdateUIData(currentSelectPos, currentEquipDetailedUIState);

    private void SetUIState(EquipDetailedUIState state)
    {
        currentEquipDetailedUIState = state;
        if (state != EquipDetailedUIState.EquipGem)
        {
            ClosePage();
        }
        foreach (var (each, way) in Ways)
        {
            ShowPart(way.Panel, each == state);
            FindComponent<TabItemBase>(way.Button).SetSelect((int)state);
        }
        ShowPart("OperateTip", Ways[state].Hint > 0);
        SetText("OperateTipText", Ways[state].Hint > 0 ? Words.Of(Ways[state].Hint) : "");
        UpdateEquipPosListPool(false); // it finds the kind of suits that the panel speaks of
        SetPanel();
    }

    /// <summary>Fills what belongs to the chosen part: the piece, and the way to make it better.</summary>
    private void SetPanel()
    {
        ShowCenter();
        var state = currentEquipDetailedUIState;
        var isBare = Worn is null
            && state is EquipDetailedUIState.EquipStrengthen or EquipDetailedUIState.EquipStarUp or EquipDetailedUIState.EquipEnchantment;
        ShowPart("NothingWorn", isBare);
        ShowPart(Ways[state].Panel, !isBare);
        ShowPart("EquipStarUpCenter", !isBare && state == EquipDetailedUIState.EquipStarUp);
        switch (state)
        {
            case EquipDetailedUIState.EquipStrengthen:
                RefreshRightStrengthen();
                break;
            case EquipDetailedUIState.EquipGem:
                (OpenPage("GemUI", "GemPlace") as GemUI)?.Refresh(currentSelectPos);
                break;
            case EquipDetailedUIState.EquipWash:
                RefreshRightWash();
                break;
            case EquipDetailedUIState.EquipStarUp:
                Manager.CanShowStarUpTipPosDic[currentSelectPos] = false; // seen
                RefreshRightStarUp();
                break;
            case EquipDetailedUIState.EquipEnchantment:
                Manager.CanShowEnchantmentTipPosDic[currentSelectPos] = false;
                RefreshRightEnchantment();
                break;
            case EquipDetailedUIState.EquipSuitForge:
                RefreshRightEquipSuitForge();
                break;
        }
    }

    private void ShowCenter()
    {
        center.Show(currentSelectPos);
        SetText("TextName", Worn is { } piece ? EquipGlobal.GetEquipSuitMarkName(piece.suitId) + GameDataUtils.GetItemName(piece.cfgId) : "");
    }

    /// <param name="isForce">the player has asked for this kind of suit, even if no part can be forged for it</param>
    private void UpdateEquipPosListPool(bool isForce)
    {
        var isForging = currentEquipDetailedUIState == EquipDetailedUIState.EquipSuitForge;
        ShowPart("EquipForgingLeftRoot", isForging);
        shownParts.Clear();
        shownParts.AddRange(isForging ? FindForgeParts(isForce) : Enum.GetValues<EquipLibType.ELT>().Where(part => part != EquipLibType.ELT.Experience));
        equipPosListPool.Create(shownParts.Count, Fill);
    }

    private void Fill(int index)
    {
        var (item, part) = (ItemAt(index)!, shownParts[index]);
        item.UpdateUIData(part, currentEquipDetailedUIState);
        item.ShowTip = Manager.CheckBadageByPosAndEquipDetailedUIState(part, currentEquipDetailedUIState);
        item.Selected = part == currentSelectPos;
        item.GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickEquipPos(part);
    }

    private void OnClickTab(EquipDetailedUIState state)
    {
        if (state != currentEquipDetailedUIState && SystemOpenManager.IsSystemClickOpen(Ways[state].System, OpensText, true))
        {
            ShowIsSaveWashResult(() => RefreshUI(state, currentSelectPos));
        }
    }

    private void OnClickEquipPos(EquipLibType.ELT part)
    {
        if (part != currentSelectPos)
        {
            ShowIsSaveWashResult(() => Choose(part));
        }
    }

    private void Choose(EquipLibType.ELT part)
    {
        ItemAt(shownParts.IndexOf(currentSelectPos))?.Selected = false;
        ItemAt(shownParts.IndexOf(part))?.Selected = true;
        currentSelectPos = part;
        SetPanel();
        CheckBadge();
    }
}
