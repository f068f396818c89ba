namespace Game;

/// <summary>Explains what the finger rests on, just above it. Who shows it broadcasts its hiding when the finger is lifted.</summary>
public class TipsUI : UIBase
{
    public const float HalfOfWidth = 150;
    public const float HalfOfHeigh = 75;

    private const float FingerRoom = 35;

    private static TipsUI m_instance;

    private Text Top;
    private Text Body;

    public static TipsUI Instance
    {
        get
        {
            if (m_instance == null)
            {
                m_instance = (TipsUI)UIManagerControl.Instance.OpenUI("TipsUI", UINodesManager.MiddleUIRoot)!;
            }
            return m_instance!;
        }
    }

    /// <param name="pos">in the world of the interface's camera</param>
    public void ShowTip(string title, string content, Vector3 pos)
    {
        Show(true);
        Transform.Position = pos;
        var rect = (RectTransform)Transform;
        var (x, y) = (rect.AnchoredPosition.X, rect.AnchoredPosition.Y + HalfOfHeigh + FingerRoom);
        UIUtils.GetBound(ref x, ref y, HalfOfWidth * 2, HalfOfHeigh * 2, new Vector2(0.5f));
        rect.AnchoredPosition = new Vector2(x, y);
        Top.Content = title;
        Body.Content = content;
    }

    public void HideTipsUI() => Show(false);

    protected override void InitUI()
    {
        base.InitUI();
        Top = FindComponent<Text>("Top");
        Body = FindComponent<Text>("Body");
    }

    protected override void AddListeners() => Listen(UIManagerControl.EventNames.HideTipsUI, HideTipsUI);
}
