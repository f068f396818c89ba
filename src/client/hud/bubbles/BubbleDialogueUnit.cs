namespace Game;

/// <summary>A speech bubble, as large as its text. It fades where the camera comes too close.</summary>
public class BubbleDialogueUnit : BaseUIBehaviour
{
    private const float MAX_WIDTH = 300;
    private const float SideMargin = 40;
    private const float HeightMargin = 36;

    /// <summary>Between its speaker's head and the upper edge, where a boss has his panel.</summary>
    private const float RoomAbove = 190;

    // Metres from the camera.
    private const float TooClose = 1.5f;
    private const float FarAgain = 6;

    private const float FadeTime = 0.5f;

    private RectTransform m_spBackground;
    private Text m_lblTalkContent;
    private BaseTweenAlphaBaseTime m_BaseTweenAlphaBaseTime;
    private Transform head;
    private bool isFaded;
    private uint endTimer;
    private uint secondTimer;

    public long uuid { get; private set; }

    /// <summary>Its speaker has been destroyed.</summary>
    public bool IsGone => !head;

    public void Begin(long uuid, Transform head)
    {
        (this.uuid, this.head, isFaded) = (uuid, head, false);
        m_BaseTweenAlphaBaseTime.Reset(false, 1);
        SetContent("");
    }

    /// <summary>An empty one isn't seen.</summary>
    public void SetContent(string content)
    {
        m_lblTalkContent.Content = content;
        var text = m_lblTalkContent.RectTransform;
        text.SizeDelta = new Vector2(MathF.Min(m_lblTalkContent.PreferredWidth, MAX_WIDTH), 0);
        text.SizeDelta = text.SizeDelta with { Y = m_lblTalkContent.PreferredHeight };
        m_spBackground.SizeDelta = text.SizeDelta + new Vector2(SideMargin, HeightMargin);
    }

    /// <summary>One thing at a time follows what it says now.</summary>
    /// <param name="time">milliseconds</param>
    public void After(uint time, Action next)
    {
        StopTimers();
        endTimer = TimerHeap.AddTimer(time, 0, next);
    }

    /// <param name="step">false once it has nothing more to do; runs at once for the first time</param>
    public void EachSecond(Func<bool> step)
    {
        if (!step())
        {
            return;
        }
        secondTimer = TimerHeap.AddTimer(1000, 1000, () =>
        {
            if (!step())
            {
                TimerHeap.DelTimer(secondTimer);
            }
        });
    }

    public void StopTimers()
    {
        TimerHeap.DelTimer(endTimer);
        TimerHeap.DelTimer(secondTimer);
    }

    public void Follow(Camera camera, BillboardLayer layer)
    {
        var point = camera.WorldToScreenPoint(head.Position);
        var isShown = point.Z > 0
            && m_lblTalkContent.Content.Length > 0
            && head.SceneObject.ActiveInHierarchy
            && ActorVisibleManager.Instance.IsShow(uuid);
        m_spBackground.SceneObject.SetActive(isShown);
        if (!isShown)
        {
            return;
        }
        var place = layer.ToLayer(point);
        var edge = layer.ToLayer(point with { Y = Screen.Height }).Y - RoomAbove;
        Transform.LocalPosition = place with { Y = MathF.Min(place.Y, edge) };
        if (isFaded ? point.Z > FarAgain : point.Z <= TooClose)
        {
            isFaded = !isFaded;
            m_BaseTweenAlphaBaseTime.TweenAlphaToDst(isFaded ? 0 : 1, 0, FadeTime);
        }
    }

    protected override void InitUI()
    {
        m_spBackground = (RectTransform)FindTransform("Background");
        m_lblTalkContent = FindComponent<Text>("TalkContent");
        m_BaseTweenAlphaBaseTime = GetComponent<BaseTweenAlphaBaseTime>()!;
    }
}
