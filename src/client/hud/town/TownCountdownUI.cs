using System.Globalization;
using GameData;

namespace Game;

/// <summary>A bar that fills while the role waits for something: a thing that it gathers, or the way to another town.</summary>
public class TownCountdownUI : UIBase<TownCountdownUI>
{
    private const int TransmitText = 310027;

    /// <summary>Seconds, without a setting.</summary>
    private const float DefaultTransferTime = 3;

    private Slider mSlider = null!;
    private float mDelay;
    private float mDeltaTime;
    private bool mIsCountdown;
    private int mOpenByTaskId;
    private Action? mOnFinish;
    private Action<bool>? mOnStop;

    /// <summary>Another task begins it anew; the same one goes on.</summary>
    /// <param name="time">seconds</param>
    /// <param name="onStop">takes whether it came to its end</param>
    public void StartCountdown(float time, string tips, int taskId, Action? onFinish, Action<bool>? onStop)
    {
        if (mIsCountdown && taskId == mOpenByTaskId)
        {
            return;
        }
        (mDelay, mDeltaTime, mIsCountdown, mOpenByTaskId, mOnFinish, mOnStop) = (time, 0, true, taskId, onFinish, onStop);
        mSlider.Value = 0;
        FindComponent<Text>("Text").Content = tips;
    }

    /// <summary>A task leads to another scene.</summary>
    public void StartTransmit(int taskId, int sceneId)
    {
        var time = DataReader<PaoHuanRenWuPeiZhi>.Get("transferTime") is { } row
            ? float.Parse(row.value, CultureInfo.InvariantCulture) * 0.001f
            : DefaultTransferTime;
        StartCountdown(time, Words.Of(TransmitText), taskId, () => MainTaskManager.Instance.SwitchCity(sceneId), StopWaiting);
    }

    public void StopCountdown(bool isAuto)
    {
        mIsCountdown = false;
        mSlider.Value = 0;
        UIManagerControl.Instance.HideUI("TownCountdownUI");
        mOnStop?.Invoke(isAuto);
    }

    protected override void Preprocessing()
    {
        base.Preprocessing();
        isEndNav = false;
        isIgnoreToSpine = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        mSlider = FindComponent<Slider>("Slider");
    }

    protected override void AddListeners()
    {
        Listen(EventNames.EndNav, OnStopCountdown);
        Listen(EventNames.StopSwitchCity, OnStopCountdown);
        Listen(AIManagerEvent.SelfAIDeactive, OnStopCountdown);
    }

    protected override void Update()
    {
        base.Update();
        var isCovered = UIManagerControl.Instance.IsWindowOpen; // it would lie over the window, and end what the player does there
        ShowPart("Row", !isCovered);
        if (!mIsCountdown || isCovered)
        {
            return;
        }
        mDeltaTime += FrameClock.DeltaTime;
        if (mDeltaTime < mDelay)
        {
            mSlider.Value = mDeltaTime / mDelay;
            return;
        }
        var finish = mOnFinish;
        StopCountdown(true);
        finish?.Invoke();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        OnStopCountdown();
    }

    /// <summary>The role is on no way any more: the other town may not let it in.</summary>
    private static void StopWaiting(bool isAuto) => EntityWorld.Instance.EntSelf?.ResetAllNavState();

    private void OnStopCountdown()
    {
        if (mIsCountdown)
        {
            StopCountdown(false);
        }
    }
}
