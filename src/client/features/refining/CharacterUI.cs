namespace Game;

/// <summary>What the role makes of its body: refining and the elements, as pages.</summary>
public class CharacterUI : UIBase<CharacterUI>
{
    private const int RiseTitle = 110018;
    private const int ElementTitle = 110020;

    private TabRow tabs = null!;

    protected override void InitUI()
    {
        base.InitUI();
        tabs = FindTabs("Tab_", OpenContent);
    }

    protected override void UpdateDataUI()
    {
        var isOpen = SystemOpenManager.IsSystemOn(SystemID.Refining);
        ShowPart("Tab_1", isOpen);
        tabs.Choose(isOpen ? 0 : 1);
    }

    private void OpenContent(int tab)
    {
        OpenPage(tab == 0 ? "RiseUI" : "ElementUI", "Pages");
        CurrenciesUIViewModel.ShowFor(this, tab == 0 ? RiseTitle : ElementTitle);
    }
}
