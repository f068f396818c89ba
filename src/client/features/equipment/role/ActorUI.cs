using Package;

namespace Game;

/// <summary>The player's role: how it looks, what it wears, and on the right its numbers, titles or wings.</summary>
public class ActorUI : UIBase<ActorUI>
{
    private const int Title = 110015;

    /// <summary>The tabs with their views, in the order of <see cref="RightState"/>.</summary>
    private static readonly string[] Pages = ["ActorPropertyUI", "TitleUI", "WingUI"];

    private readonly List<EquipPartButton> parts = [];
    private TabRow tabs;

    public enum RightState
    {
        None = 0,
        Property = 1,
        Title = 2,
        Wing = 3,
    }

    public void LogicClickTabToWing() => tabs.Choose((int)RightState.Wing - 1);

    /// <summary>Where something waits for the player.</summary>
    public void CheckBadge()
    {
        parts.ForEach(part => part.badge?.SetActive(EquipmentManager.Instance.CheckCanChangeEquip(part.Part)));
        ShowPart("InfoBadge", EquipmentManager.Instance.CheckCanChangeEquipAllPos());
        ShowPart("WingBadge", WingManager.CheckAllBadge());
    }

    protected override void InitUI()
    {
        base.InitUI();
        for (var part = EquipLibType.ELT.Weapon; part <= EquipLibType.ELT.Part10; part++)
        {
            var button = FindComponent<EquipPartButton>("Btn" + (int)part);
            button.Bind(part, chosen => EquipDetailedPopUI.Open(chosen, true));
            parts.Add(button);
        }
        tabs = new TabRow(
            [FindComponent<TabItemBase>("InfoBtn"), FindComponent<TabItemBase>("TitleBtn"), FindComponent<TabItemBase>("WingBtn")],
            page => OpenPage(Pages[page], "RightTransRoot"),
            static page => page != (int)RightState.Wing - 1 || SystemOpenManager.IsSystemClickOpen(SystemID.Wing, 0, true));
        FindComponent<ButtonCustom>("BtnChangeCareer").onClickCustom = static _ => LinkNavigationManager.OpenChangeCareerUI();
        On("BtnWornTitle", static () => LinkNavigationManager.OpenInFrontOfTown("TitleUIView"));
        FindComponent<ButtonCustom>("WardrobeBtn").onClickCustom = static _ => FashionManager.Instance.OpenFashionUI(FashionDataSelete.Clothes);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.EquipEquipmentSucess, RefreshEquipPart);
        Listen<long, int>(BillboardManager.EventNames.Title, (_, _) => SetTitle());
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        FindTransform("BtnChangeCareer").SceneObject.SetActive(SystemOpenManager.IsSystemOn(SystemID.ChangeCareer));
        EventDispatcher.Broadcast(EventNames.RefreshTipsButtonStateInUIBase, (UIBase)this);
        RefreshEquipPart();
        UIManagerControl.Instance.OpenUI("EquipShowUI", FindTransform("ShowPlace"));
        SetTitle();
        tabs.Choose(0);
        if (UIBaseHelp.GetCustomData(prefabName) is nameof(LogicClickTabToWing))
        {
            LogicClickTabToWing();
        }
    }

    protected override void OnDisable()
    {
        UIManagerControl.Instance.HideUI("EquipShowUI");
        base.OnDisable();
    }

    private void RefreshEquipPart()
    {
        parts.ForEach(part => part.Refresh());
        CheckBadge();
    }

    private void SetTitle()
    {
        var title = TitleManager.Instance.OwnCurrId;
        ShowPart("BtnWornTitle", title != 0);
        TitleSign.Show(title, FindComponent<Text>("TitleText"), FindComponent<Image>("TitleImage"));
    }
}
