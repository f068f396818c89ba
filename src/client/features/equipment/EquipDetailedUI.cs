using Package;

namespace Game;

/// <summary>What equipment grows by: its parts, and beside them what can be done with the chosen one.</summary>
public class EquipDetailedUI : UIBase<EquipDetailedUI>
{
    private const int Title = 110016;

    /// <summary>Those that the game has, by their templates.</summary>
    private static readonly Dictionary<EquipDetailedUIState, string> Pages = new()
    {
        [EquipDetailedUIState.EquipGem] = "GemUI",
    };

    private List<EquipPartButton> parts;

    public EquipLibType.ELT currentSelectPos { get; private set; } = EquipLibType.ELT.Weapon;

    public static bool HasPage(EquipDetailedUIState page) => Pages.ContainsKey(page);

    protected override void InitUI()
    {
        base.InitUI();
        parts = [.. Enumerable.Range(1, EquipmentManager.EquipAllPosNum).Select(part => FindComponent<EquipPartButton>("Btn" + part))];
        for (var i = 0; i < parts.Count; i++)
        {
            parts[i].Bind((EquipLibType.ELT)(i + 1), Choose);
        }
    }

    protected override void AddListeners() => Listen(EventNames.EquipDetailedShouldCheckBadge, ShowBadges);

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        parts.ForEach(part => part.Refresh());
        ShowBadges();
        Choose(UIBaseHelp.GetCustomData(prefabName) is (EquipDetailedUIState, EquipLibType.ELT part) ? part : currentSelectPos);
    }

    private void Choose(EquipLibType.ELT part)
    {
        currentSelectPos = part;
        SetText("PartName", GameDataUtils.GetChineseContent(EquipGlobal.PartName(part)));
        (OpenPage("GemUI", "Content") as GemUI)?.Refresh(part);
    }

    private void ShowBadges() => parts.ForEach(part => part.badge.SetActive(GemManager.Instance.IsCanWearGem(part.Part)));
}
