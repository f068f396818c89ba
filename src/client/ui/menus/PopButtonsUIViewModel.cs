/*
 * Sizes the framed list to its buttons and fills it. Open has to come before Instance is used,
 * because Awake sets it.
 */
namespace Game;

public class PopButtonsUIViewModel : PopButtonsViewModel
{
    private const int ButtonHeight = 65;
    /// <summary>
    /// Added once to the height: two buttons give 2 * 65 + 25 = 155, and six or more stay at 415.
    /// </summary>
    private const int Frame = 25;

    /// <summary>More buttons scroll.</summary>
    private const int MostButtons = 6;

    private static PopButtonsUIViewModel m_instance;

    public static PopButtonsUIViewModel Instance => m_instance;

    public static void Open(Transform parent) => UIManagerControl.Instance.OpenUI("PopPrvateButtonsUI", parent, false, UIType.NonPush);

    /// <summary>For the open menu, which grows upwards.</summary>
    public void SetButtonInfos(List<ButtonInfoData> datas)
    {
        ((RectTransform)Transform).SetSize(1, Math.Min(MostButtons, datas.Count) * ButtonHeight + Frame);
        Fill(datas);
    }

    protected override void Awake()
    {
        base.Awake();
        m_instance = this;
    }
}
