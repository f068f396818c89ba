namespace Engine.Tests;

/// <summary>A headless host with an overlay canvas of 1280 × 720, whose units are pixels from the lower left corner.</summary>
public abstract class InterfaceFixture : IDisposable
{
    protected readonly EngineHost Host = new(HostOptions.Headless);
    protected readonly Canvas Canvas;

    protected InterfaceFixture()
    {
        new SceneObject("EventSystem").AddComponent<EventSystem>();
        Canvas = CreateCanvas(0);
        Host.Step(0.01f);
    }

    public void Dispose() => Host.Dispose();

    protected static Canvas CreateCanvas(int order)
    {
        var canvas = new SceneObject("Canvas", typeof(Canvas), typeof(CanvasScaler), typeof(GraphicRaycaster)).GetComponent<Canvas>()!;
        canvas.SortingOrder = order;
        return canvas;
    }

    protected T Add<T>(float x, float y, float width, float height, Transform? parent = null) where T : Component
    {
        var rect = (RectTransform)new SceneObject(typeof(T).Name, typeof(RectTransform)).Transform;
        rect.SetParent(parent ?? Canvas.Transform, false);
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        (rect.AnchoredPosition, rect.SizeDelta) = (new Vector2(x, y), new Vector2(width, height));
        return rect as T ?? rect.SceneObject.AddComponent<T>();
    }

    /// <summary>Something to hit, with the given component on it.</summary>
    protected T AddTarget<T>(float x, float y, float width, float height, Transform? parent = null) where T : Component =>
        Add<Image>(x, y, width, height, parent).SceneObject.AddComponent<T>();

    protected void Press(float x, float y)
    {
        Input.MovePointer(new Vector2(x, y));
        Input.PressPointer();
        Host.Step(0.01f);
    }

    protected void Move(float x, float y)
    {
        Input.MovePointer(new Vector2(x, y));
        Host.Step(0.01f);
    }

    protected void Release()
    {
        Input.ReleasePointer();
        Host.Step(0.01f);
    }

    /// <summary>Calm enough that two are no double click.</summary>
    protected void Click(float x, float y)
    {
        Host.Step(0.3f);
        Press(x, y);
        Release();
    }

    protected void Tap(Key key)
    {
        Input.PressKey(key);
        Host.Step(0.01f);
        Input.ReleaseKey(key);
        Host.Step(0.01f);
    }
}
