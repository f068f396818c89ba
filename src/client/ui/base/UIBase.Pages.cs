namespace Game;

/// <summary>
/// Views that open within another one, as the pages of a hub: one at a time. The page moves, hides and goes with the view
/// around it, and is there again, filled anew, when that is shown again.
/// </summary>
public partial class UIBase
{
    private string page = "";
    private Transform? pagePlace;

    /// <summary>Takes the place of the page before. Null when the view can't be had.</summary>
    /// <param name="place">the element that the page fills</param>
    protected UIBase? OpenPage(string prefabName, string place)
    {
        if (page != prefabName)
        {
            ClosePage();
        }
        (page, pagePlace) = (prefabName, FindTransform(place));
        return SceneObject.ActiveInHierarchy ? ShowPage() : null; // a hidden view that hears some news takes the page from nobody
    }

    protected void ClosePage()
    {
        HidePage();
        page = "";
    }

    private void HidePage()
    {
        if (UIManagerControl.Instance.GetUIIfExist(page) is { isVisible: true } view && view.Transform.Parent == pagePlace)
        {
            view.isBeenPushed = true;
            view.Show(false);
        }
    }

    private void RestorePage()
    {
        if (page.Length > 0 && !UIManagerControl.Instance.IsOpen(page))
        {
            ShowPage();
        }
    }

    /// <summary>It fills its place, wherever that has its pivot.</summary>
    private UIBase? ShowPage()
    {
        var view = UIManagerControl.Instance.OpenUI(page, pagePlace);
        (view?.Transform as RectTransform)?.AnchoredPosition = Vector2.Zero;
        return view;
    }
}
