/*
 * Sizes, places and fills the adjustable menu. Open comes first, since Instance is set in Awake;
 * then SetButtonInfos derives the height, passes it to the view, shifts the menu to fit and fills
 * the rows.
 */
namespace Game;

public class PopButtonsAdjustUIViewModel : PopButtonsViewModel
{
    private const int Width = 260;
    private const int ButtonHeight = 65;
    private const int Frame = 30;

    private static PopButtonsAdjustUIViewModel m_instance;

    public static PopButtonsAdjustUIViewModel Instance => m_instance;

    public static void Open(Transform parent) => UIManagerControl.Instance.OpenUI("PopButtonsAdjustUI", parent, false, UIType.NonPush);

    /// <summary>For the open menu.</summary>
    public void SetButtonInfos(List<ButtonInfoData> datas)
    {
        // Three buttons give 3 * 65 + 30 = 225. The same height goes to the background and to the
        // bounds check, so that both agree.
        var height = datas.Count * ButtonHeight + Frame;
        GetComponent<PopButtonsAdjustUIView>()!.SetBackgroundHeight(height);
        CheckBound(Width, height);
        Fill(datas);
    }

    /// <summary>Keeps a menu of this size, which hangs from its upper left corner, on the screen.</summary>
    public void CheckBound(int width, int height)
    {
        var rect = (RectTransform)Transform;
        var (x, y) = (rect.AnchoredPosition.X, rect.AnchoredPosition.Y);
        UIUtils.GetBound(ref x, ref y, width, height, new Vector2(0, 1));
        rect.AnchoredPosition = new Vector2(x, y);
    }

    protected override void Awake()
    {
        base.Awake();
        m_instance = this;
    }
}
