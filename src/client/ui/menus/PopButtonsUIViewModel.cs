namespace Game;

public class PopButtonsUIViewModel : PopButtonsViewModel
{
    private static PopButtonsUIViewModel m_instance;

    public static PopButtonsUIViewModel Instance => m_instance;

    public static void Open(Transform parent) => UIManagerControl.Instance.OpenUI("PopPrvateButtonsUI", parent, false, UIType.NonPush);

    /// <summary>For the open menu.</summary>
    public void SetButtonInfos(List<ButtonInfoData> datas) => Fill(datas);

    protected override void Awake()
    {
        base.Awake();
        m_instance = this;
    }
}
