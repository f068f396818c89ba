namespace Game;

/// <summary>Texts such as a gain of the player's own role: they rise from a fixed point of the screen, one every 300 ms.</summary>
public class FloatTextAddManager
{
    private const float perReleaseTime = 0.15f;
    private const float perCheckTime = 0.3f;

    /// <summary>The role's own gains are shown only while this is on.</summary>
    public static bool IsItemTipOn;

    public static UIPool FloatTextPool;
    public static Transform Pool2FloatText;

    private static FloatTextAddManager m_instance;

    private readonly List<(string Text, Color Color)> listQueue = new();
    private float timeCal;
    private bool isListening;

    private FloatTextAddManager()
    {
        Pool2FloatText = new SceneObject("Pool2FloatText", typeof(RectTransform)).Transform;
        ViewTools.ResetTransform(Pool2FloatText.SceneObject, UINodesManager.T2RootOfSpecial);
        FloatTextPool = new UIPool("FloatTextAddUI", Pool2FloatText, false);
        TimerHeap.AddTimer(0, (int)(perCheckTime * 1000), CheckQueue);
    }

    /// <summary>Made anew when the interface is.</summary>
    public static FloatTextAddManager Instance => Pool2FloatText ? m_instance : m_instance = new FloatTextAddManager();

    /// <summary>Off: new texts are lost, queued ones wait.</summary>
    public bool EnableFloating { get; set; } = true;

    /// <summary>Runs again after every return to the login.</summary>
    public void Init()
    {
        if (!isListening)
        {
            isListening = true;
            EventDispatcher.AddListener<bool>(EventNames.EnableFloating, OnEnableFloating);
        }
    }

    public void OnEnableFloating(bool floating) => EnableFloating = floating;

    public void AddFloatText(string text, Color textColor)
    {
        if (EnableFloating)
        {
            listQueue.Add((text, textColor));
        }
    }

    private void CheckQueue()
    {
        if (listQueue.Count == 0)
        {
            return;
        }
        timeCal += perCheckTime;
        if (timeCal <= perReleaseTime || !EnableFloating)
        {
            return;
        }
        timeCal = 0;
        var (text, color) = listQueue[0];
        listQueue.RemoveAt(0);
        if (FloatTextPool.Get() is { } item)
        {
            XUtility.AddMissingComponent<FloatTextUnit>(item).ShowAsFloatText(text, color);
        }
    }

    public static class EventNames
    {
        public const string EnableFloating = "EventNames.EnableFloating";
    }
}
