using System.Collections;

namespace Game;

/// <summary>Hosts routines for objects that are no components, and survives scene loads.</summary>
public class XTaskManager : Behaviour
{
    private static XTaskManager? _instance;

    public static bool IsInit { get; private set; }

    public static XTaskManager instance
    {
        get
        {
            Init();
            return _instance!;
        }
    }

    public static void Init()
    {
        if (IsInit)
        {
            return;
        }
        IsInit = true;
        _instance = FindObjectOfType<XTaskManager>();
        if (!_instance)
        {
            _instance = new SceneObject("XTaskManager").AddComponent<XTaskManager>();
        }
        KeepOnLoad(_instance);
    }

    /// <summary>Runs the routine from the next frame on; the callback, if any, hears whether it came to its end.</summary>
    public XTask StartTask(IEnumerator routine, Action<bool>? callback)
    {
        var task = new XTask(routine);
        task.Start();
        task.Finished = callback;
        return task;
    }

    protected override void OnApplicationQuit() => _instance = null;

    protected override void OnDestroy() => IsInit = false;
}
