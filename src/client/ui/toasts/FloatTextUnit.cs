/*
 * Plays one use of a pooled text: ShowAsFloatText starts the fade and the rise together, the end
 * of the fade returns the object to FloatTextPool, and OnDisable readies it for the next use.
 */
namespace Game;

/// <summary>A rising text; its inner node moves and fades.</summary>
public class FloatTextUnit : Behaviour
{
    private const float Rise = 150;

    private Transform m_floatNode;
    private BaseTweenAlphaBaseTime m_BaseTweenAlphaBaseTime;
    private BaseTweenPostion m_BaseTweenPostion;
    private Text m_lblText;

    public void ShowAsFloatText(string text, Color col)
    {
        Name = "AsFloatText";
        m_lblText.Content = text;
        m_lblText.Color = col;
        // The wait of 1 s and the fade of 0.5 s last as long as the rise of 1.5 s, so the rise
        // isn't cut short.
        m_BaseTweenAlphaBaseTime.TweenAlpha(1, 0, 1, 0.5f, () => FloatTextAddManager.FloatTextPool.ReUse(SceneObject));
        m_BaseTweenPostion.MoveTo(new Vector3(0, Rise, 0), 1.5f);
    }

    protected override void Awake()
    {
        m_floatNode = Transform.Find("FloatNode")!;
        m_BaseTweenAlphaBaseTime = XUtility.AddMissingComponent<BaseTweenAlphaBaseTime>(m_floatNode!.SceneObject);
        m_BaseTweenPostion = XUtility.AddMissingComponent<BaseTweenPostion>(m_floatNode.SceneObject);
        m_lblText = m_floatNode.GetChild(0).GetComponent<Text>()!;
    }

    /// <summary>
    /// Otherwise a reused text would start where its last rise ended.
    /// </summary>
    protected override void OnDisable() => m_floatNode.LocalPosition = Vector3.Zero;
}
