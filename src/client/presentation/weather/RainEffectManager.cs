namespace Game;

/// <summary>
/// The rain of a scene, below the child "Root". While it rains, showers come and go in different places.
/// </summary>
public class RainEffectManager : Behaviour
{
    private const string RootName = "Root";

    /// <summary>Seconds that a shower lasts, and that a place stays dry.</summary>
    public float MaxRainOpenTime = 30;
    public float MinRainOpenTime = 5;
    public float MaxRainCloseTime = 30;
    public float MinRainCloseTime = 5;

    public bool m_bRainEnable;
    public List<RainTimer> m_listRainTimer = [];

    /// <summary>Null in scenes in which it never rains.</summary>
    public static RainEffectManager? Instance { get; private set; }

    public void EnableRain(bool bEnable)
    {
        m_bRainEnable = bEnable;
        SetRain(bEnable);
    }

    public void AddRainTimer(RainTimer rt)
    {
        rt.ResetTime();
        m_listRainTimer.Add(rt);
    }

    protected override void Awake()
    {
        Instance = this;
        SetRain(m_bRainEnable);
    }

    protected override void Update()
    {
        if (!m_bRainEnable)
        {
            return;
        }
        foreach (var shower in m_listRainTimer)
        {
            if (shower)
            {
                shower.TimeUpdate(this);
            }
        }
    }

    protected override void OnDestroy()
    {
        if (Instance == this)
        {
            Instance = null;
        }
    }

    private void SetRain(bool isRain) => Transform.Find(RootName)?.SceneObject.SetActive(isRain);
}
