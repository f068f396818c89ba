/*
 * Counts the seconds since the last ResetFPSSleep event and lowers the target frame rate once
 * AppConst.GameFrameRateSleepSecond is reached. The next such event sets the count back to zero
 * and restores the normal rate. Init subscribes to both events and Release ends that.
 */
namespace Game;

/// <summary>Keeps the game at its frame rate, and at a low one after five minutes without input.</summary>
public class FPSManager
{
    private int m_time_pass;
    private bool m_inFPSSleep;

    public static FPSManager Instance { get; } = new();

    public void Init()
    {
        ResetFPS();
        // Dropping the listeners first lets Init run again without a double subscription, which
        // would count two for every second.
        Release();
        EventDispatcher.AddListener(TimeManagerEvent.UnscaleSecondPast, OnSecondPast);
        EventDispatcher.AddListener(UIStateSystem.EventNames.ResetFPSSleep, OnResetFPSSleep);
    }

    public void Release()
    {
        EventDispatcher.RemoveListener(TimeManagerEvent.UnscaleSecondPast, OnSecondPast);
        EventDispatcher.RemoveListener(UIStateSystem.EventNames.ResetFPSSleep, OnResetFPSSleep);
    }

    public void ResetFPS()
    {
        if (SystemConfig.IsTargetFrameRateOn)
        {
            Application.TargetFrameRate = AppConst.GameFrameRate;
        }
        else
        {
            FPSLimitOff();
        }
    }

    public void SetFPS(int fps)
    {
        AppConst.GameFrameRate = fps;
        ResetFPS();
    }

    public void FPSLimitOff()
    {
        Log.Error("===>IsTargetFrameRateOn off");
        Application.TargetFrameRate = -1;
    }

    private void OnSecondPast()
    {
        m_time_pass++;
        // The flag makes the switch happen once for each idle stretch, though the count goes on.
        if (m_time_pass >= AppConst.GameFrameRateSleepSecond && !m_inFPSSleep)
        {
            m_inFPSSleep = true;
            Application.TargetFrameRate = AppConst.GameFrameRateSleep;
        }
    }

    private void OnResetFPSSleep()
    {
        m_time_pass = 0;
        if (m_inFPSSleep)
        {
            m_inFPSSleep = false;
            ResetFPS();
        }
    }
}
