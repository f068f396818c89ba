namespace Game;

/// <summary>A place of a scene over which a shower comes and goes.</summary>
public class RainTimer : TimerInterval
{
    public bool m_bRainEffectOpen = true;

    /// <summary>The length of its next shower.</summary>
    public void ResetTime()
    {
        if (RainEffectManager.Instance is { } rain)
        {
            Circle1 = Between(rain.MinRainOpenTime, rain.MaxRainOpenTime);
        }
    }

    public void TimeUpdate(RainEffectManager rain)
    {
        if (!IsTime1Over())
        {
            return;
        }
        m_bRainEffectOpen = !m_bRainEffectOpen;
        Circle1 = m_bRainEffectOpen
            ? Between(rain.MinRainOpenTime, rain.MaxRainOpenTime)
            : Between(rain.MinRainCloseTime, rain.MaxRainCloseTime);
        SetRain(m_bRainEffectOpen);
    }

    private void SetRain(bool bEnable)
    {
        if (GetComponent<MeshRenderer>() is { } drops)
        {
            drops.Enabled = bEnable;
        }
    }

    private static float Between(float least, float most) => float.Lerp(least, most, Random.Shared.NextSingle());
}
