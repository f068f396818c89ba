namespace Game.Tests;

public sealed class SteeringTests : IDisposable
{
    private readonly ActorStage stage = new();
    private readonly ActorSelf actor;
    private readonly List<(int, bool)> presses = [];

    public SteeringTests()
    {
        actor = stage.Actor;
        XInputManager.EnabledLogic = true;
        XInputManager.Instance!.StopSendPosAndDir();
        CamerasMgr.MainCameraRoot = new SceneObject("camera").Transform;
        CamerasMgr.MainCameraRoot.LocalEulerAngles = new Vector3(50, 90, 0);
        EventDispatcher.AddListener<int, bool>(XInputManagerEvent.PressSkillKey, OnPress);
    }

    public void Dispose()
    {
        EventDispatcher.RemoveListener<int, bool>(XInputManagerEvent.PressSkillKey, OnPress);
        ControlStick.Direction2ControlStick = Vector2.Zero;
        SelfAIControlManager.Instance.ManualCount = 0;
        stage.Dispose();
    }

    [Fact]
    public void UpIsAwayFromTheCameraAndKeysGoBeforeTheStick()
    {
        ControlStick.Direction2ControlStick = Vector2.UnitY;
        stage.Step(0.04f);
        AssertRuns(Vector3.UnitX);

        Input.PressKey(Key.Left);
        stage.Step(0.04f);
        AssertRuns(Vector3.UnitZ);
        Assert.Equal(1, SelfAIControlManager.Instance.ManualCount);

        Input.ReleaseKey(Key.Left);
        ControlStick.Direction2ControlStick = Vector2.Zero;
        stage.Step(0.02f);
        Assert.Equal(("idle", 0), (actor.CurActionStatus, SelfAIControlManager.Instance.ManualCount));
    }

    [Fact]
    public void WhoWatchesASceneSteersNothing()
    {
        UIManagerControl.Instance.IsFakeHideAllUI = true;
        Input.PressKey(Key.Left);
        Input.PressKey(Key.K);
        stage.Step(0.04f);
        UIManagerControl.Instance.IsFakeHideAllUI = false;
        Assert.Equal(("idle", 0), (actor.CurActionStatus, presses.Count));

        stage.Step(0.04f);
        AssertRuns(Vector3.UnitZ);
        Assert.Single(presses);
        Input.ReleaseKey(Key.Left);
        Input.ReleaseKey(Key.K);
        stage.Step(0.02f);
    }

    [Fact]
    public void AHeldKeyPressesItsSkillOnceAndAHeldAttackGoesOn()
    {
        Input.PressKey(Key.J);
        stage.Step(0.5f);
        Input.ReleaseKey(Key.J);
        stage.Step(0.02f);
        Input.PressKey(Key.K);
        stage.Step(0.5f);
        Input.ReleaseKey(Key.K);
        stage.Step(0.5f);

        Assert.Equal([(11, false), (1, false), (1, true), (1, true)], presses);
        Assert.Equal(0, SelfAIControlManager.Instance.ManualCount);
    }

    /// <summary>On a slow machine a key goes down and up between two frames.</summary>
    [Fact]
    public void ATapShorterThanAFramePressesItsSkill()
    {
        Input.PressKey(Key.J);
        Input.ReleaseKey(Key.J);
        stage.Step(0.5f);
        Assert.Equal([(11, false)], presses);
        Assert.Equal(0, SelfAIControlManager.Instance.ManualCount);
    }

    private void AssertRuns(Vector3 direction)
    {
        Assert.Equal("run", actor.CurActionStatus);
        Assert.True(Vector3.Distance(direction, actor.MovingDirection) < 1e-4f, actor.MovingDirection.ToString());
    }

    private void OnPress(int index, bool isSame) => presses.Add((index, isSame));
}
