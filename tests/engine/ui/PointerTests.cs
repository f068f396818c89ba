namespace Engine.Tests;

public class PointerTests : InterfaceFixture
{
    private readonly List<string> heard = [];

    [Fact]
    public void TheForemostElementOfTheHighestCanvasIsClicked()
    {
        AddButton("below", 0);
        AddButton("above", 50);
        Click(75, 20);
        var front = AddTarget<Button>(0, 0, 100, 40, CreateCanvas(5).Transform);
        front.Clicked = () => heard.Add("front");
        Click(75, 20);
        front.GetComponent<Image>()!.RaycastTarget = false;
        Click(75, 20);
        Click(20, 20);
        Assert.Equal(["above", "front", "above", "below"], heard);
    }

    [Fact]
    public void AnElementWithItsOwnOrderIsHitBeforeItsSiblings()
    {
        var lifted = AddButton("lifted", 0);
        AddButton("later", 0);
        var canvas = lifted.SceneObject.AddComponent<Canvas>();
        (canvas.OverrideSorting, canvas.SortingOrder) = (true, 10);
        Click(20, 20);
        lifted.SceneObject.AddComponent<GraphicRaycaster>();
        Click(20, 20);
        EngineObject.DestroyNow(lifted.GetComponent<GraphicRaycaster>());
        EngineObject.DestroyNow(canvas);
        Click(20, 20);
        Assert.Equal(["later", "lifted", "later"], heard);
    }

    [Fact]
    public void HiddenLayersLockedGroupsAndFiltersLetThePointerThrough()
    {
        AddButton("button", 0);
        var cover = Add<RectTransform>(0, 0, 200, 200);
        Add<Image>(0, 0, 200, 200, cover);
        Click(20, 20);
        var group = cover.SceneObject.AddComponent<CanvasGroup>();
        group.BlocksRaycasts = false;
        Click(20, 20);
        group.BlocksRaycasts = true;
        var filter = cover.SceneObject.AddComponent<Hole>();
        Click(20, 20);
        filter.Enabled = false;
        Click(20, 20);
        Assert.Equal(["button", "button"], heard);
        cover.SceneObject.SetActive(false);
        Canvas.Enabled = false;
        Click(20, 20);
        Assert.Equal(2, heard.Count);
        Assert.False(EventSystem.Current!.IsPointerOver());
    }

    [Fact]
    public void AClickBubblesUpAndEndsOutsideItsObject()
    {
        var button = AddButton("button", 0);
        Add<Image>(10, 10, 20, 20, button.Transform);
        Click(15, 15);
        Press(15, 15);
        Move(300, 300);
        Release();
        button.Interactable = false;
        Click(15, 15);
        Assert.Equal(["button"], heard);
    }

    [Fact]
    public void AllQuickClicksOfASlowFrameCount()
    {
        AddButton("left", 0);
        AddButton("right", 200);
        foreach (var x in new[] { 20, 20, 220 })
        {
            Input.MovePointer(new Vector2(x, 20));
            Input.PressPointer();
            Input.ReleasePointer();
        }
        Host.StepSeconds(0.1f);
        Assert.Equal(["left", "left", "right"], heard);
    }

    [Fact]
    public void ADoubleClickDoesNotReachWhatItsFirstHalfBrings()
    {
        var cover = AddButton("cover", 0);
        cover.Clicked = () =>
        {
            heard.Add("cover");
            AddButton("question", 0);
        };
        Click(20, 20);
        Press(21, 20);
        Release();
        Assert.Equal(["cover"], heard);
        Click(20, 20);
        Assert.Equal(["cover", "question"], heard);
    }

    [Fact]
    public void ADoubleClickLeavesTheFocusToTheFieldThatItsFirstHalfBrings()
    {
        var cover = AddButton("cover", 0);
        var field = AddTarget<InputField>(0, 200, 100, 40);
        cover.Clicked = () =>
        {
            AddButton("window", 0);
            field.Focus();
        };
        Click(20, 20);
        Press(21, 20);
        Assert.True(field.IsFocused);
    }

    [Fact]
    public void ATapWithinASlowFrameCounts()
    {
        AddButton("button", 0);
        foreach (var phase in new[] { TouchPhase.Began, TouchPhase.Moved, TouchPhase.Ended, TouchPhase.Began, TouchPhase.Ended })
        {
            Input.SetTouch(0, new Vector2(20, 20), phase);
        }
        Host.StepSeconds(0.1f);
        Assert.Equal(["button", "button"], heard);
    }

    [Fact]
    public void ADragOfTheListTakesTheClickFromItsButton()
    {
        var list = AddTarget<Listener>(0, 0, 400, 400);
        var button = AddTarget<Button>(0, 0, 100, 100, list.Transform);
        button.Clicked = () => heard.Add("click");
        Press(50, 50);
        Move(53, 50);
        Release();
        Press(50, 50);
        Move(80, 50);
        Move(90, 50);
        Release();
        Assert.Equal(["click"], heard);
        Assert.Equal(["begin", "drag", "drag", "end"], list.Heard);
    }

    [Fact]
    public void TheSelectedObjectIsLeftByAPressElsewhere()
    {
        var button = AddButton("button", 0);
        Click(20, 20);
        Assert.Equal(button.SceneObject, EventSystem.Current!.Selected);
        Tap(Key.Enter); // may lie below a window by now
        Press(600, 600);
        Assert.Null(EventSystem.Current.Selected);
        Release();
        Assert.Equal(["button"], heard);
    }

    [Fact]
    public void AFingerIsAPointerOfItsOwn()
    {
        AddButton("button", 0);
        Input.SetTouch(3, new Vector2(20, 20), TouchPhase.Began);
        Host.Step(0.01f);
        Assert.True(EventSystem.Current!.IsPointerOver(3));
        Assert.False(EventSystem.Current.IsPointerOver(4));
        Input.SetTouch(3, new Vector2(20, 20), TouchPhase.Ended);
        Host.Step(0.01f);
        Assert.Equal(["button"], heard);
        Assert.False(EventSystem.Current.IsPointerOver(3));
    }

    [Fact]
    public void AFailingHandlerDoesNotStopTheOthers()
    {
        var button = AddButton("button", 0);
        button.SceneObject.AddComponent<Failing>();
        Log.WritesToConsole = false;
        Click(20, 20);
        Log.WritesToConsole = true;
        Assert.Equal(["button"], heard);
    }

    private Button AddButton(string name, float x)
    {
        var button = AddTarget<Button>(x, 0, 100, 40);
        button.Clicked = () => heard.Add(name);
        return button;
    }

    private sealed class Hole : Behaviour, IRaycastFilter
    {
        public bool CanHit(Vector2 point, Camera? camera) => false;
    }

    private sealed class Failing : Behaviour, IPointerDown
    {
        public void OnPointerDown(PointerEvent e) => throw new InvalidOperationException("broken");
    }

    private sealed class Listener : Behaviour, IBeginDrag, IDrag, IEndDrag
    {
        public readonly List<string> Heard = [];

        public void OnBeginDrag(PointerEvent e) => Heard.Add("begin");

        public void OnDrag(PointerEvent e) => Heard.Add("drag");

        public void OnEndDrag(PointerEvent e) => Heard.Add("end");
    }
}
