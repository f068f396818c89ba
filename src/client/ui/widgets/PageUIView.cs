/*
 * Shows one toggle per page and marks the current page's. InitUI puts a list helper on the DOTList
 * object and fetches its toggle group; SetPage uses both, so InitUI has to run first.
 */
namespace Game;

/// <summary>A dot for each page, the current one filled.</summary>
public class PageUIView : UIBase<PageUIView>
{
    private ToggleGroup m_ToggleGroup;
    private ListHelper m_ButtonsListHelper;

    public void SetPage(int num, int pageIndex)
    {
        var dots = m_ButtonsListHelper.Show<Toggle>(num);
        // A negative index counts as page 0. An index past the last dot matches none, so every BG
        // is shown.
        var current = Math.Max(0, pageIndex);
        for (var i = 0; i < dots.Count; i++)
        {
            dots[i].Group = m_ToggleGroup;
            dots[i].IsOn = i == current;
            dots[i].Transform.Find("BG")!.SceneObject.SetActive(i != current);
        }
    }

    protected override void Preprocessing()
    {
        base.Preprocessing();
        isMask = false;
        isIgnoreToSpine = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        var list = FindTransform("DOTList");
        m_ToggleGroup = list.GetComponent<ToggleGroup>()!;
        m_ButtonsListHelper = list.SceneObject.AddComponent<ListHelper>();
        m_ButtonsListHelper.ParentNode = list;
        m_ButtonsListHelper.PrefabName = "PageDot";
    }
}
