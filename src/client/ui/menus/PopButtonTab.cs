namespace Game;

/// <summary>A tab of the strip of buttons, as wide as its name.</summary>
public class PopButtonTab : Behaviour
{
    /// <summary>Blanks that count as width at the end of a line.</summary>
    private const string Blanks = "\u00a0\u00a0\u00a0\u00a0";
    private const float LabelHeight = 50;

    private RectTransform m_rtanButton;
    private Text m_lblButtonText;
    private RectTransform m_tranButtonVerticalLine;
    private Action m_callback;

    public float WidthLength { get; private set; } = 100;

    /// <summary>A line parts every tab but the first from the one before.</summary>
    public void SetIndex(int index) => m_tranButtonVerticalLine.SceneObject.SetActive(index != 0);

    public void SetName(string name)
    {
        m_lblButtonText.Content = Blanks + name + Blanks;
        CalWidthLength();
    }

    public void SetCallBack(Action callback) => m_callback = callback;

    protected override void Awake()
    {
        m_rtanButton = (RectTransform)Transform;
        m_lblButtonText = Transform.Find("ButtonText")!.GetComponent<Text>()!;
        m_tranButtonVerticalLine = (RectTransform)Transform.Find("ButtonVerticalLine")!;
        EventTriggerListener.Get(SceneObject).onUp += _ => m_callback?.Invoke();
    }

    private void CalWidthLength()
    {
        WidthLength = m_lblButtonText.PreferredWidth;
        m_lblButtonText.RectTransform.SizeDelta = new Vector2(WidthLength, LabelHeight);
        m_rtanButton.SetSize(0, WidthLength);
        var line = m_tranButtonVerticalLine;
        line.AnchoredPosition = line.AnchoredPosition with { X = line.Size.X / 2 };
    }
}
