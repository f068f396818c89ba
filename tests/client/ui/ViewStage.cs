namespace Game.Tests;

/// <summary>Opens views that a test writes as markup, and uses them as a player does.</summary>
public sealed class ViewStage : IDisposable
{
    public const float Frame = 0.02f;

    public readonly EngineHost Host = new(HostOptions.Headless);
    public readonly Transform Canvas;
    public readonly LogRecorder Log = new();

    public ViewStage()
    {
        new SceneObject("EventSystem").AddComponent<EventSystem>();
        Canvas = new SceneObject("Canvas", typeof(Canvas), typeof(CanvasScaler), typeof(GraphicRaycaster)).Transform;
        Host.Step(Frame);
    }

    public void Dispose()
    {
        UIMotionSystem.IsLock = false;
        Host.Dispose();
        Log.Dispose();
    }

    public T Open<T>(string markup) where T : class
    {
        var template = ViewMarkup.Parse(markup).Single();
        RemovePictures(template);
        var view = EngineObject.Instantiate(TemplateBuilder.Build(template, "test"), Canvas);
        Host.Step(Frame);
        return view.GetComponent<T>();
    }

    public void Click(Component widget)
    {
        Press(widget);
        Release();
    }

    public void Press(Component widget)
    {
        var rect = (RectTransform)widget.Transform;
        var middle = rect.TransformPoint(new Vector3(rect.Rect.Center, 0));
        Input.MovePointer(new Vector2(middle.X, middle.Y));
        Input.PressPointer();
        Host.Step(Frame);
    }

    public void Release()
    {
        Input.ReleasePointer();
        Host.Step(Frame);
    }

    public void Tap(Key key)
    {
        Input.PressKey(key);
        Host.Step(Frame);
        Input.ReleaseKey(key);
        Host.Step(Frame);
    }

    private static void RemovePictures(ObjectTemplate node)
    {
        node.Components.ForEach(static component => component.Values.RemoveAll(static v => v.Key == "sprite"));
        node.Children.ForEach(RemovePictures);
    }
}
