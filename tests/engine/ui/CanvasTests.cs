namespace Engine.Tests;

public class CanvasTests : InterfaceFixture
{
    [Theory]
    [InlineData(2400, 1080, ScreenMatchMode.Expand, 1600, 720)]
    [InlineData(1024, 768, ScreenMatchMode.Expand, 1280, 960)]
    [InlineData(2400, 1080, ScreenMatchMode.Shrink, 1280, 576)]
    [InlineData(2560, 720, ScreenMatchMode.MatchWidthOrHeight, 1280, 360)]
    public void TheCanvasFollowsTheScreen(int width, int height, ScreenMatchMode mode, float canvasWidth, float canvasHeight)
    {
        Canvas.GetComponent<CanvasScaler>()!.MatchMode = mode;
        Screen.SetResolution(width, height, false);
        Host.Step(0.01f);
        Assert.Equal(canvasWidth, Canvas.RectTransform.Size.X, 0.01f);
        Assert.Equal(canvasHeight, Canvas.RectTransform.Size.Y, 0.01f);
        var corner = Add<RectTransform>(0, 0, 10, 10);
        Assert.True(Vector3.Distance(corner.Position, Vector3.Zero) < 0.01f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ACameraCanvasFillsTheViewAndIsHitThroughIt(bool isOrthographic)
    {
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        (camera.IsOrthographic, camera.OrthographicSize, camera.NearClip) = (isOrthographic, 1, isOrthographic ? -2000 : 0.3f);
        (Canvas.Mode, Canvas.WorldCamera, Canvas.PlaneDistance) = (CanvasMode.Camera, camera, 5);
        camera.Transform.Position = new Vector3(100, 20, -3);
        camera.Transform.EulerAngles = new Vector3(10, 70, 0);
        var clicks = 0;
        AddTarget<Button>(640, 360, 100, 100).Clicked = () => clicks++;
        Host.Step(0.01f);
        var center = camera.WorldToScreenPoint(Canvas.Transform.Position);
        Assert.True(Vector3.Distance(center, new Vector3(640, 360, 5)) < 0.1f, $"{center}");
        Click(735, 455);
        Click(745, 455);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void ElementsOfOneKindAreDrawnTogetherUnlessSomethingLiesBetween()
    {
        var texture = new Texture(8, 8);
        for (var i = 0; i < 10; i++)
        {
            var row = Add<Image>(0, i * 50, 200, 40);
            Add<RawImage>(5, 5, 30, 30, row.Transform).Texture = texture;
        }
        Canvas.Picture.Refresh(Canvas);
        Assert.Equal(2, Canvas.Picture.BatchCount);
        var cover = Add<Image>(0, 0, 30, 30);
        Canvas.Picture.Refresh(Canvas);
        Assert.Equal(3, Canvas.Picture.BatchCount);
        cover.SceneObject.AddComponent<CanvasGroup>().Alpha = 0;
        Canvas.Picture.Refresh(Canvas);
        Assert.Equal(2, Canvas.Picture.BatchCount);
    }

    /// <summary>The canvas of a name plate is a point, and everything that it shows lies beside it.</summary>
    [Fact]
    public void ACanvasInAnotherShowsAllThatTheScreenHasRoomFor()
    {
        var plate = Add<Canvas>(600, 300, 0, 0);
        plate.OverrideSorting = true;
        Add<Image>(-60, 20, 120, 30, plate.Transform);
        plate.Picture.Refresh(plate);
        Assert.Equal(1, plate.Picture.BatchCount);
        plate.RectTransform.AnchoredPosition = new Vector2(-200, 300);
        plate.Picture.Refresh(plate);
        Assert.Equal(0, plate.Picture.BatchCount);
        plate.RectTransform.AnchoredPosition = new Vector2(-50, 300);
        plate.Picture.Refresh(plate);
        Assert.Equal(1, plate.Picture.BatchCount);
    }

    /// <summary>An effect over a row of a list goes with it out of sight.</summary>
    [Fact]
    public void ACanvasWithAnOrderOfItsOwnStaysInTheMasksAboveItIfItIsTold()
    {
        var screen = new Rect(0, 0, 1280, 720);
        var list = Add<RectMask>(100, 50, 400, 300);
        Add<Image>(0, 0, 400, 40, list.Transform);
        var glow = Add<Canvas>(0, 280, 200, 60, list.Transform);
        glow.OverrideSorting = true;
        Canvas.Picture.Arrange(Canvas);
        Assert.Equal(screen, CanvasPicture.CutOff(glow, null, screen));
        glow.StaysInMasks = true;
        Assert.Equal(new Rect(100, 50, 400, 300), CanvasPicture.CutOff(glow, null, screen));
    }

    [Fact]
    public void ASteadyPictureIsKeptAndAllocatesNothing()
    {
        var list = Add<Image>(0, 0, 400, 400);
        list.SceneObject.AddComponent<RectMask>();
        for (var i = 0; i < 50; i++)
        {
            Add<Text>(0, i * 8, 200, 30, list.Transform).Content = $"第{i}行";
        }
        for (var i = 0; i < 10; i++)
        {
            Host.Step(0.01f);
            Canvas.Picture.Refresh(Canvas);
        }
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.Step(0.01f);
        var isChanged = Canvas.Picture.Refresh(Canvas);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.False(isChanged);
        list.RectTransform.AnchoredPosition += Vector2.One;
        Assert.True(Canvas.Picture.Refresh(Canvas));
    }
}
