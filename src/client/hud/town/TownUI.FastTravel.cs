namespace Game;

/// <summary>The dark moment of a jump within the map.</summary>
public partial class TownUI
{
    /// <summary>Milliseconds from the dark to the request.</summary>
    public const int FLYSHOE_DELAY = 200;

    private const float FadeTime = 0.2f;
    private const uint ShortestTime = 500;
    private const uint LongestWait = 2000;

    private static readonly Color Dark = new(0, 0, 0, 0.85f);

    private Image mFastTransMask;
    private bool mHasFlyShoeReq;
    private bool mHasFlyShoeRes;
    private bool mFlySHoeTimeOut;

    public void PlayFastTransMask()
    {
        if (mHasFlyShoeReq)
        {
            return;
        }
        mHasFlyShoeReq = true;
        mHasFlyShoeRes = mFlySHoeTimeOut = false;
        mFastTransMask.SceneObject.SetActive(true);
        StartRoutine(Auto.ColorTo(mFastTransMask, Dark, FadeTime, Ease.FromType(EaseType.Linear)));
        TimerHeap.AddTimer(ShortestTime, 0, StopFastTransMask);
    }

    /// <summary>It ends with the server's answer, and without one after a while.</summary>
    public void StopFastTransMask()
    {
        if (mHasFlyShoeReq && mHasFlyShoeRes)
        {
            HideFastTransMask();
            mHasFlyShoeReq = mHasFlyShoeRes = mFlySHoeTimeOut = false;
            return;
        }
        mFlySHoeTimeOut = true;
        TimerHeap.AddTimer(LongestWait, 0, () =>
        {
            if (mFlySHoeTimeOut)
            {
                HideFastTransMask();
                mHasFlyShoeReq = mHasFlyShoeRes = mFlySHoeTimeOut = false;
            }
        });
    }

    public void HideFastTransMask()
    {
        if (!this || !SceneObject.ActiveInHierarchy)
        {
            if (this)
            {
                mFastTransMask.Color = Color.Clear;
                mFastTransMask.SceneObject.SetActive(false);
            }
            return;
        }
        StartRoutine(Auto.ColorTo(mFastTransMask, Color.Clear, FadeTime, Ease.FromType(EaseType.Linear)));
        TimerHeap.AddTimer((uint)(FadeTime * 1000), 0, () => Utils.SetTransformZOn(mFastTransMask.Transform, mHasFlyShoeReq));
    }

    private void OnFlyShoeTransportRes(bool isSuccess)
    {
        mHasFlyShoeRes = true;
        if (mFlySHoeTimeOut)
        {
            StopFastTransMask();
        }
    }
}
