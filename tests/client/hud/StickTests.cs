namespace Game.Tests;

/// <summary>On a screen of 1280 by 720, where a unit of the interface is a pixel.</summary>
public sealed class StickTests : IDisposable
{
    private const int Thumb = 3;
    private const int Other = 4;

    private readonly GameScreen screen = new();
    private readonly ControlStick stick;

    public StickTests()
    {
        stick = screen.Open<ControlStick>("ControlStick", UINodesManager.NoEventsUIRoot);
        screen.Open<TownUI>("TownUI");
        Frame();
    }

    public void Dispose() => screen.Dispose();

    [Fact]
    public void TheStickFollowsAFingerThatGoesTooFar()
    {
        Touch(Thumb, 200, 200, TouchPhase.Began);
        Assert.Equal(Vector2.Zero, ControlStick.Direction2ControlStick);

        Touch(Thumb, 500, 200, TouchPhase.Moved);
        Assert.Equal(Vector2.UnitX, ControlStick.Direction2ControlStick);

        // The rim is 100 units away, so the middle now stands at 400.
        Touch(Thumb, 400, 260, TouchPhase.Moved);
        Assert.Equal(Vector2.UnitY, ControlStick.Direction2ControlStick);

        Touch(Thumb, 400, 260, TouchPhase.Cancelled);
        Assert.Equal((Vector2.Zero, false), (ControlStick.Direction2ControlStick, stick.IsDraging));
    }

    [Fact]
    public void AnotherFingerTurnsTheCameraAndDoesNotTapMeanwhile()
    {
        InputManager.SelectTouchPositionBaseBottomL = Vector2.One;
        Touch(Thumb, 200, 200, TouchPhase.Began);
        Touch(Other, 900, 300, TouchPhase.Began);
        Assert.Equal(new Vector2(900, 300), InputManager.SelectTouchPositionBaseBottomL);

        Touch(Other, 930, 290, TouchPhase.Moved);
        Assert.Equal((new Vector2(30, -10), Thumb, Other), (ControlStickCamera.Direction2Camera, stick.FingerId, ControlStickCamera.Instance!.FingerId));
        Touch(Other, 930, 290, TouchPhase.Ended);
        Assert.True(stick.IsDraging && !ControlStickCamera.IsDraging);
    }

    [Fact]
    public void TheMouseDoesBothAndClicksWhereItDidNotTurn()
    {
        InputManager.SelectTouchPositionBaseBottomL = Vector2.One;
        Drag(new Vector2(200, 200), new Vector2(200, 300));
        Assert.Equal(Vector2.UnitY, ControlStick.Direction2ControlStick);
        Release();
        Drag(new Vector2(900, 300), new Vector2(950, 300));
        Assert.Equal(new Vector2(50, 0), ControlStickCamera.Direction2Camera);
        Frame();
        Release();
        Assert.Equal(Vector2.One, InputManager.SelectTouchPositionBaseBottomL);

        Drag(new Vector2(900, 300), new Vector2(900, 300));
        Release();
        Assert.Equal(new Vector2(900, 300), InputManager.SelectTouchPositionBaseBottomL);
    }

    [Fact]
    public void NothingMovesWhileTheViewsAreHidden()
    {
        Touch(Thumb, 200, 200, TouchPhase.Began);
        EventDispatcher.Broadcast(UIManagerControl.EventNames.ForbiddenStick, true);
        Touch(Thumb, 300, 200, TouchPhase.Moved);
        Assert.Equal(Vector2.Zero, ControlStick.Direction2ControlStick);

        UIManagerControl.Instance.FakeHideAllUI(true);
        EventDispatcher.Broadcast(UIManagerControl.EventNames.ForbiddenStick, false);
        Touch(Thumb, 200, 200, TouchPhase.Moved);
        Touch(Thumb, 300, 200, TouchPhase.Moved);
        Assert.Equal(Vector2.Zero, ControlStick.Direction2ControlStick);

        UIManagerControl.Instance.FakeHideAllUI(false);
        Touch(Thumb, 200, 200, TouchPhase.Moved);
        Touch(Thumb, 300, 200, TouchPhase.Moved);
        Assert.Equal(Vector2.UnitX, ControlStick.Direction2ControlStick);
    }

    [Fact]
    public void AToastStopsNobodyAndWhoeverWasStoppedGoesOnWhileTheOtherThumbTaps()
    {
        Touch(Thumb, 200, 200, TouchPhase.Began);
        Touch(Thumb, 300, 200, TouchPhase.Moved);
        screen.Open<BattleToastUI>("BattleToastUI");
        Assert.True(stick.IsDraging);

        var button = Play.Person.PointOf(screen.Player.Find("SwitchBottomRight") ?? screen.Player.Find("SwitchBottomLeft"));
        Touch(Other, button.X, button.Y, TouchPhase.Began);
        Assert.NotNull(EventSystem.Current.Selected);
        EventDispatcher.Broadcast(UIManagerControl.EventNames.InterruptStick);
        Frame();
        Assert.True(stick.IsDraging);
    }

    private void Touch(int finger, float x, float y, TouchPhase phase)
    {
        Input.SetTouch(finger, new Vector2(x, y), phase);
        Frame();
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        Input.MovePointer(from);
        Frame();
        Input.PressPointer();
        Frame();
        Input.MovePointer(to);
        Frame();
    }

    private void Release()
    {
        Input.ReleasePointer();
        Frame();
    }

    private void Frame()
    {
        screen.Player.Step();
        InputManager.UpdateInputManager();
    }
}
