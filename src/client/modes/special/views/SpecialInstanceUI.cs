namespace Game;

/// <summary>The special fights: one is chosen, and its page comes in place of the choice.</summary>
public class SpecialInstanceUI : UIBase<SpecialInstanceUI>
{
    private const string GoDetailPanelAnimaName = "GoDetailPanel";
    private const string RecoveryDetailAnimaName = "RecoveryDetail";

    private const int Title = 110030;
    private const int RulesTitle = 513513;
    private const int RulesText = 513514;

    private readonly List<SpecialInstanceItem> SelectModeList = [];
    private SpecialInstanceDetail DetailUI;
    private Animator animator;

    private static SpecialFightManager Fights => SpecialFightManager.Instance;

    /// <summary>A link leads straight to a page.</summary>
    public void FakeClick(SpecialFightMode mode) => OnEnterDetail(mode, RecoveryDetailAnimaName);

    public void UpdateUI() => SelectModeList.ForEach(static item => item.UpdateItem());

    /// <summary>Called by the end of the animation: the page is there.</summary>
    public void OnDetailAnimatorEnd()
    {
        Fights.isInDetailPanel = true;
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
    }

    protected override void InitUI()
    {
        base.InitUI();
        animator = GetComponent<Animator>()!;
        DetailUI = FindComponent<SpecialInstanceDetail>("Detail");
        foreach (var (name, mode) in ((string, SpecialFightMode)[])[
            ("Guard", SpecialFightMode.Hold), ("Escort", SpecialFightMode.Protect), ("Attack", SpecialFightMode.Save), ("Exp", SpecialFightMode.Expericence)])
        {
            var item = FindComponent<SpecialInstanceItem>(name);
            item.Init(mode, chosen => OnEnterDetail(chosen, GoDetailPanelAnimaName));
            SelectModeList.Add(item);
        }
        On("SpecBtn", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, RulesTitle, RulesText));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateSpecialInstanceUI, UpdateUI);
        Listen(EventNames.UpdateSpecialInstanceDetailUI, UpdateUI);
    }

    /// <summary>Who comes back from a fight, or from a view over this one, finds the page that was open.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title, back: GoBack);
        DefendFightManager.Instance.See();
        UpdateUI();
        if (UIBaseHelp.GetCustomData("SpecialInstanceUI") is int page)
        {
            FakeClick((SpecialFightMode)page);
        }
        else if (Fights.isInDetailPanel)
        {
            FakeClick(Fights.SelectDetailMode);
        }
        else
        {
            ShowChoice(true);
        }
    }

    private void OnEnterDetail(SpecialFightMode mode, string anim)
    {
        if (!SystemOpenManager.IsSystemClickOpen(SpecialFightManager.GetSystemIDByMode(mode), 0, true))
        {
            ShowChoice(true);
            return;
        }
        Fights.SelectDetailMode = mode;
        if (SpecialFightManager.GetModeCroup(mode) == SpecialFightModeGroup.Defend)
        {
            DefendFightManager.Instance.SelectDetailMode = (Package.DefendFightMode.DFMD)mode;
        }
        ShowChoice(false);
        DetailUI.SetInit(mode);
        Fights.isInDetailPanel = false;
        animator.Play(anim, 0);
    }

    /// <summary>Also from a page out of the window, which begins with the choice the next time.</summary>
    private void GoBack()
    {
        Fights.isInDetailPanel = false;
        ClosePage();
        UIStackManager.Instance.PopUIPrevious(uiType);
    }

    private void ShowChoice(bool isShown)
    {
        ShowPart("ModeSelect", isShown);
        ShowPart("Detail", !isShown);
    }
}
