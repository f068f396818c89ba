/*
 * Fills a scrolling list with the notices of NoticeManager when the view starts, each as a title,
 * a spacer, its text and another spacer. InitUI has to find the list before OnEnable or Start can
 * scroll it to the top. The confirm button hides the view, steps back in the UI stack and unloads
 * the prefab.
 */
namespace Game;

/// <summary>All notices below each other.</summary>
public class NoticeUI : UIBase<NoticeUI>
{
    /// <summary>Set in the template: what is copied for each notice.</summary>
    public SceneObject PrefabItemTitle;
    public SceneObject PrefabSpaceTitle;
    public SceneObject PrefabItemContent;
    public SceneObject PrefabSpaceContent;

    private ScrollView list;

    protected override void Preprocessing()
    {
        isMask = true;
        alpha = DEFAULT_MASK_A;
        isClick = false;
    }

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ScrollView>("ContentBackground");
    }

    protected override void Start()
    {
        var notices = NoticeManager.Instance.DataHashtable;
        // Keys are the texts "1", "2", "3" and so on, and the first missing one ends the loop:
        // with "1", "2" and "4" only two notices appear.
        for (var i = 1; notices.TryGetValue(i.ToString(), out var notice); i++)
        {
            FindChildComponent<Text>(Add(PrefabItemTitle), "Title")!.Content = notice.title;
            Add(PrefabSpaceTitle);
            Add(PrefabItemContent).GetComponent<Text>()!.Content = notice.content;
            Add(PrefabSpaceContent);
        }
        FindComponent<ButtonCustom>("Button").onClickCustom = _ => OnClickConfirm();
        ScrollToTop();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ScrollToTop();
    }

    private Transform Add(SceneObject template) => ViewTools.AddChild(FindTransform("NoticeRect"), template, true)!.Transform;

    private void ScrollToTop() => list.VerticalNormalizedPosition = 1;

    private void OnClickConfirm()
    {
        Show(false);
        UIStackManager.Instance.PopUIPrevious(uiType);
        UIManagerControl.Instance.UnLoadUIPrefab("NoticeUI");
    }
}
