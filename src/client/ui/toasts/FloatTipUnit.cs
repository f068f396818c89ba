namespace Game;

public class FloatTipUnit : Behaviour
{
    private const float LeastWidth = 300;
    private const float Margin = 100;

    private Transform m_floatNode;
    private BaseTweenAlphaBaseTime m_BaseTweenAlphaBaseTime;
    private BaseTweenPostion m_BaseTweenPostion;
    private RectTransform mBackground;
    private Text m_lblText;
    private Transform m_actorRoot;
    private float m_height;

    public void ShowAsFloatTip(
        Transform actorRoot, string text, string color, bool isShowBg, float duration, float duration_alpha, float height, float floatHeight)
    {
        Name = "AsFloatTip";
        m_actorRoot = actorRoot;
        m_height = height;
        FollowActor();
        m_lblText.Content = TextColorMgr.GetColor(text, color, "");
        if (mBackground != null)
        {
            mBackground.SizeDelta = mBackground.SizeDelta with { X = MathF.Max(LeastWidth, m_lblText.PreferredWidth + Margin) };
            mBackground.SceneObject.SetActive(isShowBg);
        }
        m_BaseTweenAlphaBaseTime.TweenAlpha(1, 0, duration - duration_alpha, duration_alpha, () => FloatTipManager.FloatTipPool.ReUse(SceneObject));
        m_BaseTweenPostion.MoveTo(new Vector3(0, floatHeight, 0), duration);
    }

    protected override void Awake()
    {
        m_floatNode = Transform.Find("FloatNode")!;
        m_BaseTweenAlphaBaseTime = m_floatNode!.GetComponent<BaseTweenAlphaBaseTime>()!;
        m_BaseTweenPostion = m_floatNode.GetComponent<BaseTweenPostion>()!;
        mBackground = (RectTransform)m_floatNode.Find("Background")!;
        m_lblText = BaseUIBehaviour.FindChildComponent<Text>(m_floatNode, "Text")!;
    }

    protected override void Update() => FollowActor();

    protected override void OnDisable() => m_floatNode.LocalPosition = Vector3.Zero;

    private void FollowActor()
    {
        if (m_actorRoot == null || CamerasMgr.CameraMain == null)
        {
            return;
        }
        var onScreen = CamerasMgr.CameraMain.WorldToScreenPoint(m_actorRoot.Position + new Vector3(0, m_height, 0));
        Transform.Position = CamerasMgr.CameraUI.ScreenToWorldPoint(onScreen);
        Transform.LocalPosition = Transform.LocalPosition with { Z = 0 };
    }
}
