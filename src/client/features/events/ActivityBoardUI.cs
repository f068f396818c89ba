using Package;

namespace Game;

/// <summary>The board of notices. Each leads to the feature that it is about.</summary>
public class ActivityBoardUI : UIBase<ActivityBoardUI>
{
    private const int StartText = 201305063;
    private const int EndText = 201305064;

    private ChoiceList<ActivityTabItem, LoginTipsMainLabel2> categories;
    private ChoiceList<ActivityTabItem, LoginTipsSubLabel2> entries;

    public void RefreshPicture()
    {
        if (entries.Chosen is { } entry)
        {
            var picture = ActivityBoardManager.Instance.FindPicture(entry);
            ShowPart("ContentBg", picture != null);
            FindComponent<RawImage>("ContentBg").Texture = picture;
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        entries = new(FindComponent<ListPool>("TabList"), static (tab, entry) => tab.SetName(entry.name), ShowEntry);
        categories = new(FindComponent<ListPool>("CategoryList"), static (tab, category) => tab.SetName(category.name), category => entries.Show(category.subLabels, category.subLabels.IndexOf(entries.Chosen!)));
        On("LinkBtn", Follow);
    }

    protected override void UpdateDataUI()
    {
        ShowPart("ContentBg", false);
        ShowPart("LinkBtn", false);
        categories.Show(ActivityBoardManager.Instance.Categories, ActivityBoardManager.Instance.Categories.IndexOf(categories.Chosen!));
    }

    private void ShowEntry(LoginTipsSubLabel2 entry)
    {
        SetText("EntryName", Words.Of(entry.name));
        SetText("DateStartText", Words.Of(StartText, entry.startTime).Trim());
        SetText("DateEndText", Words.Of(EndText, entry.endTime).Trim());
        ShowPart("LinkBtn", entry.@goto > 0);
        RefreshPicture();
    }

    /// <summary>
    /// The board steps aside and is there again, at the same notice, when the feature closes. The day's offers, which have
    /// come with it, would stay in front of the feature: they are over.
    /// </summary>
    private void Follow()
    {
        if (entries.Chosen is { @goto: var system } && SystemOpenManager.IsSystemClickOpen(system, 0, true))
        {
            Array.ForEach(UIManagerControl.FirstLoginAlerts, UIManagerControl.Instance.HideUI);
            UIStackManager.Instance.PushUI(this); // the town has come anew since the board was opened
            LinkNavigationManager.SystemLink(system, true, () => Show(false));
        }
    }
}
