namespace Game;

/// <summary>The turning model in the middle of a view: a role, or a boss. While one is on its way nobody can ask for the next.</summary>
public class RolePreview
{
    /// <summary>Milliseconds after which a model that doesn't come is given up.</summary>
    private const uint LockTime = 7000;
    private const float FieldOfView = 32;

    /// <summary>Down, around.</summary>
    private static readonly Vector3 LightAngles = new(38, 205, 0);

    private readonly RawImage image;
    private Light light;
    private uint timerID;

    /// <param name="touchPlace">where drags turn the model</param>
    public RolePreview(RawImage image, SceneObject touchPlace)
    {
        this.image = image;
        EventTriggerListener.Get(touchPlace).onDrag += RTManager.Instance.OnDragImageTouchPlace1;
    }

    public ActorModel? Model { get; private set; }

    public bool IsWaiting { get; private set; }

    public void Open()
    {
        EventDispatcher.Broadcast(RTManager.EventNames.ENABLE_PROJECTION_TYPE, true, RTManager.RtType.ActorModel1);
        RTManager.Instance.SetRotate(true, false);
        RTManager.Instance.SetModelRawImage1(image, false);
        CamerasMgr.SetRTCFieldOfView(FieldOfView);
        light = new SceneObject("RoleLight").AddComponent<Light>();
        light.Transform.EulerAngles = LightAngles;
        light.Color = new Color(1, 0.95f, 0.86f);
        light.Intensity = 0.8f;
    }

    public void Close()
    {
        EngineObject.Destroy(light.SceneObject);
        EventDispatcher.Broadcast(RTManager.EventNames.ENABLE_PROJECTION_TYPE, false, RTManager.RtType.ActorModel1);
        Release();
    }

    /// <param name="dress">what to do with the model when it is there</param>
    public void Show(int modelID, Vector3 place, Action<ActorModel> dress)
    {
        Release();
        IsWaiting = true;
        timerID = TimerHeap.AddTimer(LockTime, 0, Release);
        var display = ModelDisplayManager.Instance;
        display.DeleteModel();
        display.ShowModel(modelID, true, place, uid =>
        {
            Model = display.GetUIModel(uid);
            if (Model)
            {
                dress(Model);
                Release();
            }
        });
    }

    /// <param name="offset">from where people stand, metres; none for right there</param>
    /// <param name="angle">degrees</param>
    /// <param name="shown">not for a model that can't be had</param>
    public void ShowBoss(int modelID, List<float> offset, float angle, Action shown)
    {
        var place = offset is [var x, var y, var z, ..] ? new Vector3(x, y, z) : Vector3.Zero;
        Show(modelID, place with { Z = 0 }, model =>
        {
            model.Transform.LocalPosition = model.Transform.LocalPosition with { Z = place.Z };
            model.Transform.LocalEulerAngles = new Vector3(0, angle, 0);
            RTManager.Instance.AimTarget = model.Transform; // drags turn it from there
            LayerSystem.SetGameObjectLayer(model.SceneObject, LayerSystem.Layers.CameraRange, LayerSystem.IgnoreLayerType.FX);
            shown();
        });
    }

    private void Release()
    {
        TimerHeap.DelTimer(timerID);
        timerID = 0;
        IsWaiting = false;
    }
}
