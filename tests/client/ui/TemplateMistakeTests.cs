namespace Game.Tests;

public sealed class TemplateMistakeTests
{
    private sealed class PickyView : UIBase
    {
        protected override void Awake() => AwakeBase(BindingContext.BindingContextMode.None, false);

        protected override void InitUI()
        {
            base.InitUI();
            FindTransform("Place");
            FindTransform("Gone");
            FindComponent<Image>("Place");
        }
    }

    [Fact]
    public void AViewTellsWhatItsTemplateLacks()
    {
        using var host = new EngineHost(HostOptions.Headless);
        using var log = new LogRecorder();
        var view = new SceneObject("view");
        new SceneObject("Place").Transform.SetParent(view.Transform, false);

        view.AddComponent<PickyView>().FindTransform("Later");

        Assert.Equal(["PickyView: its template has no 'Gone'", "PickyView: 'Place' in its template is no Image"], log.Warnings);
    }
}
