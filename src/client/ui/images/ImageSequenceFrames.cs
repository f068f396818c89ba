namespace Game;

/// <summary>An image that plays a row of sprites.</summary>
public class ImageSequenceFrames : Image
{
    /// <summary>As a scale: size and scale stay as they are.</summary>
    public static readonly float NO_MATTER_SCALE_FLAG = -1;

    private const int LOOP_PLAY_TIMES_FLAG = -1;

    private List<SpriteRenderer?> listSpriteAnimationFrames;
    private float animationPerFrameTime;
    private Action? callBack;
    private int currentAnimateIndex;
    private float animateTimeCal;

    /// <summary>Switching it off pauses, switching it on resumes.</summary>
    public bool IsAnimating { get; set; }

    public float Scale { get; set; } = -1;

    public int PlayTimes { get; set; }

    public void PlayAnimation(List<string> listFrames, float durationPerFrame, Action actionFinishCallBack, int toPlayTimes = 1)
    {
        if (IsAnimating)
        {
            return;
        }
        if (listFrames.Count == 0)
        {
            FinishWithoutFrames(actionFinishCallBack);
            return;
        }
        Begin(listFrames, durationPerFrame, Math.Max(1, toPlayTimes));
        callBack = actionFinishCallBack;
    }

    public void PlayAnimation2Loop(List<string> listFrames, float durationPerFrame)
    {
        if (!IsAnimating)
        {
            Begin(listFrames, durationPerFrame, LOOP_PLAY_TIMES_FLAG);
        }
    }

    public void Replay(Action actionFinishCallBack)
    {
        if (listSpriteAnimationFrames is not { Count: > 0 })
        {
            FinishWithoutFrames(actionFinishCallBack);
        }
        else if (!IsLoop())
        {
            SelfReset();
            callBack = actionFinishCallBack;
        }
    }

    public void SelfReset()
    {
        IsAnimating = true;
        callBack = null;
        currentAnimateIndex = 0;
        animateTimeCal = 0;
    }

    public bool IsLoop() => PlayTimes == LOOP_PLAY_TIMES_FLAG;

    protected override void Update()
    {
        if (!IsAnimating || listSpriteAnimationFrames is not { Count: > 0 })
        {
            return;
        }
        animateTimeCal += FrameClock.DeltaTime;
        if (animateTimeCal <= animationPerFrameTime)
        {
            return;
        }
        animateTimeCal = 0;
        ShowFrame(listSpriteAnimationFrames[currentAnimateIndex % listSpriteAnimationFrames.Count]);
        currentAnimateIndex++;
        if (!IsLoop() && currentAnimateIndex >= listSpriteAnimationFrames.Count * PlayTimes)
        {
            IsAnimating = false;
            callBack?.Invoke();
        }
    }

    private void Begin(List<string> listFrames, float durationPerFrame, int times)
    {
        SelfReset();
        listSpriteAnimationFrames = listFrames.ConvertAll(ResourceManager.GetIconSprite);
        animationPerFrameTime = durationPerFrame;
        PlayTimes = times;
    }

    private void FinishWithoutFrames(Action callback)
    {
        callback?.Invoke();
        Enabled = false;
    }

    private void ShowFrame(SpriteRenderer? frame)
    {
        Sprite = frame != null ? frame.Sprite : null;
        if (Scale != NO_MATTER_SCALE_FLAG)
        {
            SetNativeSize();
            Transform.LocalScale = new Vector3(Scale, Scale, 1);
        }
    }
}
