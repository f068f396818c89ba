namespace Game;

/// <summary>A view that there is one of, for those who reach it by its class.</summary>
public abstract class UIBase<T> : UIBase where T : UIBase<T>
{
    /// <summary>Null before the first opening and when the view is gone. A hidden view is still there.</summary>
    public static T? Instance { get => field ? field : null; private set; }

    /// <summary>Opens the view that is called like its class.</summary>
    public static T? OpenView() => UIManagerControl.Instance.OpenUI(typeof(T).Name) as T;

    protected override void Awake()
    {
        Instance = (T)this;
        base.Awake();
    }

    protected override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this))
        {
            Instance = null;
        }
        base.OnDestroy();
    }
}
