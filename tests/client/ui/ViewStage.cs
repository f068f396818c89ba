using Play;

namespace Game.Tests;

/// <summary>Opens views that a test writes as markup, and uses them as a player does.</summary>
public sealed class ViewStage : IDisposable
{
    public readonly EngineHost Host = new(HostOptions.Headless);
    public readonly Person Player;
    public readonly Transform Canvas;
    public readonly LogRecorder Log = new();

    public ViewStage()
    {
        new SceneObject("EventSystem").AddComponent<EventSystem>();
        Canvas = new SceneObject("Canvas", typeof(Canvas), typeof(CanvasScaler), typeof(GraphicRaycaster)).Transform;
        Player = new Person(Host);
        Player.Step();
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
        Player.Step();
        return view.GetComponent<T>();
    }

    public void Click(Component widget) => Player.Click((RectTransform)widget.Transform);

    /// <summary>Until <see cref="Release"/>.</summary>
    public void Press(Component widget)
    {
        Input.MovePointer(Person.PointOf((RectTransform)widget.Transform));
        Input.PressPointer();
        Player.Step();
    }

    public void Release()
    {
        Input.ReleasePointer();
        Player.Step();
    }

    private static void RemovePictures(ObjectTemplate node)
    {
        node.Components.ForEach(static component => component.Values.RemoveAll(static v => v.Key == "sprite"));
        node.Children.ForEach(RemovePictures);
    }
}
