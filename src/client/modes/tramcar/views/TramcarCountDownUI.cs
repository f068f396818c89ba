namespace Game;

/// <summary>Two great digits: how long a friend waits for the cart to set out.</summary>
public class TramcarCountDownUI : UIBase<TramcarCountDownUI>
{
    private const int Most = 99;

    private TimeCountDown? mTimeCountDown;
    private Action? mOnFinish;

    /// <param name="onFinish">runs when the time is over, unless somebody ends it before</param>
    public void Open(int second, Action onFinish)
    {
        mOnFinish = onFinish;
        SetUISecond(second);
        AddTramcarCountDown(second);
    }

    public void SetUISecond(int second)
    {
        second = Math.Clamp(second, 0, Most);
        ShowPart("Number0", second > 9);
        ResourceManager.SetIconSprite(FindComponent<Image>("Number0"), $"fight_combofont_{second / 10}");
        ResourceManager.SetIconSprite(FindComponent<Image>("Number1"), $"fight_combofont_{second % 10}");
    }

    public void AddTramcarCountDown(int remianTime)
    {
        mTimeCountDown?.Dispose();
        if (remianTime < 1)
        {
            OnCountdownEnd();
            return;
        }
        mTimeCountDown = new TimeCountDown(remianTime, TimeFormat.SECOND, () => SetUISecond(mTimeCountDown!.GetSeconds()), OnCountdownEnd, true);
    }

    /// <summary>The friend needn't wait any longer.</summary>
    public void RemoveTramcarCountDown()
    {
        mTimeCountDown?.Dispose();
        Show(false);
    }

    protected override void OnDestroy()
    {
        mTimeCountDown?.Dispose();
        base.OnDestroy();
    }

    private void OnCountdownEnd()
    {
        mTimeCountDown?.Dispose();
        mOnFinish?.Invoke();
        Show(false);
    }
}
