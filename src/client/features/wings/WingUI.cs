namespace Game;

/// <summary>The page of the role's window about wings: the pair that grows, with its washing, and the collection.</summary>
public class WingUI : UIBase<WingUI>
{
    private const string Place = "RootPage";
    private static readonly string[] Pages = ["WingUpgradeUI", "WingSelectUI"];

    private TabRow tabs;

    /// <summary>Back from the washing.</summary>
    public void ShowGrowth() => tabs.Choose(0);

    protected override void InitUI()
    {
        base.InitUI();
        tabs = FindTabs("btnPage_", page => OpenPage(Pages[page], Place));
    }

    protected override void AddListeners()
    {
        Listen(WingManager.EventNames.Changed, CheckBadge);
        Listen(WingManager.EventNames.WashInfoCame, () =>
        {
            if (isVisible)
            {
                OpenPage("WingWashUI", Place);
            }
        });
    }

    protected override void UpdateDataUI()
    {
        tabs.Choose(0);
        CheckBadge();
    }

    private void CheckBadge()
    {
        ShowPart("btnPage_1Badge", WingManager.CheckPage1Badge());
        ShowPart("btnPage_2Badge", WingManager.CheckPage2Badge());
        ActorUI.Instance?.CheckBadge();
    }
}
