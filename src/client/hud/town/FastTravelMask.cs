namespace Game;

/// <summary>The dark moment of a jump within the map.</summary>
public class FastTravelMask : BaseUIBehaviour
{
    private const float FadeTime = 0.2f;
    private const uint ShortestTime = 500;
    private const uint LongestWait = 2000;

    private static readonly Color Dark = new(0, 0, 0, 0.85f);

    private Image mFastTransMask;
    private bool mHasFlyShoeReq;
    private bool mHasFlyShoeRes;
    private bool mFlySHoeTimeOut;

    public void Play()
    {
        if (mHasFlyShoeReq)
        {
            return;
        }
        mHasFlyShoeReq = true;
        mHasFlyShoeRes = mFlySHoeTimeOut = false;
        mFastTransMask.SceneObject.SetActive(true);
        StartRoutine(Auto.ColorTo(mFastTransMask, Dark, FadeTime, Ease.FromType(EaseType.Linear)));
        TimerHeap.AddTimer(ShortestTime, 0, Stop);
    }

    /// <summary>It ends with the server's answer, and without one after a while.</summary>
    public void Stop()
    {
        if (mHasFlyShoeReq && mHasFlyShoeRes)
        {
            End();
            return;
        }
        mFlySHoeTimeOut = true;
        TimerHeap.AddTimer(LongestWait, 0, () =>
        {
            if (mFlySHoeTimeOut)
            {
                End();
            }
        });
    }

    public void Hide()
    {
        if (!this)
        {
            return;
        }
        if (!SceneObject.ActiveInHierarchy)
        {
            mFastTransMask.Color = Color.Clear;
            mFastTransMask.SceneObject.SetActive(false);
            return;
        }
        StartRoutine(Auto.ColorTo(mFastTransMask, Color.Clear, FadeTime, Ease.FromType(EaseType.Linear)));
        TimerHeap.AddTimer((uint)(FadeTime * 1000), 0, () => Utils.SetTransformZOn(mFastTransMask.Transform, mHasFlyShoeReq));
    }

    /// <summary>The town comes back without it.</summary>
    public void Reset() => mFastTransMask.SceneObject.SetActive(false);

    protected override void InitUI() => mFastTransMask = FindComponent<Image>("FastTransMask");

    protected override void AddListeners() => Listen<bool>(EventNames.FlyShoeTransportRes, OnFlyShoeTransportRes);

    private void End()
    {
        Hide();
        mHasFlyShoeReq = mHasFlyShoeRes = mFlySHoeTimeOut = false;
    }

    private void OnFlyShoeTransportRes(bool isSuccess)
    {
        mHasFlyShoeRes = true;
        if (mFlySHoeTimeOut)
        {
            Stop();
        }
    }
}
