namespace Game;

/// <summary>Texts over an actor in the scene, such as the name of a buff: they follow it while they rise.</summary>
public class FloatTipManager
{
    private const int ReleaseInterval = 300;

    public static UIPool FloatTipPool;
    public static Transform Pool2FloatTip;

    private static FloatTipManager instance;

    private readonly List<FloatTip> listStack = new();

    private FloatTipManager()
    {
        Pool2FloatTip = new SceneObject("Pool2FloatTip", typeof(RectTransform)) { Layer = LayerSystem.NameToLayer("UI") }.Transform;
        ViewTools.ResetTransform(Pool2FloatTip.SceneObject, UINodesManager.NoEventsUIRoot);
        FloatTipPool = new UIPool("FloatTipUnit", Pool2FloatTip, false);
        TimerHeap.AddTimer(0, ReleaseInterval, ReleaseNext);
    }

    /// <summary>Made anew when the interface is.</summary>
    public static FloatTipManager Instance => Pool2FloatTip ? instance : instance = new FloatTipManager();

    /// <param name="duration">Seconds of rising; it fades in the last <paramref name="duration_alpha"/> of them.</param>
    /// <param name="height">Metres above the actor's root.</param>
    /// <param name="floatHeight">Units of the interface that it rises.</param>
    public void AddFloatTip(
        long uuid, Transform actorRoot, string content, string color, bool isShowBg, float duration, float duration_alpha, float height, float floatHeight)
    {
        if (!SystemConfig.IsBillboardOn)
        {
            return;
        }
        listStack.Add(new FloatTip
        {
            actorRoot = actorRoot,
            content = content,
            color = color,
            isShowBg = isShowBg,
            duration = duration,
            duration_alpha = duration_alpha,
            height = height,
            floatHeight = floatHeight,
        });
    }

    /// <summary>The tip of an actor that has gone or is hidden is dropped.</summary>
    private void ReleaseNext()
    {
        if (listStack.Count == 0)
        {
            return;
        }
        var tip = listStack[0];
        listStack.RemoveAt(0);
        if (tip.actorRoot != null && tip.actorRoot.SceneObject.ActiveSelf && FloatTipPool.Get() is { } item)
        {
            item.GetComponent<FloatTipUnit>()!.ShowAsFloatTip(
                tip.actorRoot, tip.content, tip.color, tip.isShowBg, tip.duration, tip.duration_alpha, tip.height, tip.floatHeight);
        }
    }

    public struct FloatTip
    {
        public Transform actorRoot;
        public string content;
        public string color;
        public bool isShowBg;
        public float duration;
        public float duration_alpha;
        public float height;
        public float floatHeight;
    }
}
