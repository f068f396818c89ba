/*
 * Checks the short messages that come and go by themselves: toasts, floating gains, tips above
 * actors, and the pool that lends out their items. The first three are queued through shared
 * managers and appear some frames later, so the tests step the screen and ask what the player
 * sees. The numbers of frames are chosen to fall between one message's start and the next.
 */
namespace Game.Tests;

public sealed class ToastTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose()
    {
        // One test switches floating off on a shared manager; without this, later tests could wait
        // for texts that do not come.
        FloatTextAddManager.Instance.EnableFloating = true;
        screen.Dispose();
    }

    [Fact]
    public void ToastsStartInTurnAndGoByThemselves()
    {
        UIManagerControl.Instance.ShowToastText("one");
        UIManagerControl.Instance.ShowToastText("two");
        screen.Player.Step(5);
        // A toast does not appear at once: nothing shows after 5 frames, the first by 12, the
        // second by 22, and both are gone by 87.
        Assert.False(screen.Player.Sees("one"));
        screen.Player.Step(7);
        Assert.Equal((true, false), (screen.Player.Sees("one"), screen.Player.Sees("two")));
        screen.Player.Step(10);
        Assert.Equal((true, true), (screen.Player.Sees("one"), screen.Player.Sees("two")));
        screen.Player.Step(65);
        Assert.Equal((false, false), (screen.Player.Sees("one"), screen.Player.Sees("two")));

        UIManagerControl.Instance.ShowToastText("lost");
        // Hiding the view also drops what is still queued, so "lost" does not appear when the next
        // toast brings the view back.
        UIManagerControl.Instance.HideUI("ToastUI");
        UIManagerControl.Instance.ShowToastText("three");
        screen.Player.Step(12);
        Assert.Equal((false, true), (screen.Player.Sees("lost"), screen.Player.Sees("three")));
    }

    [Fact]
    public void AToastHasRoomForAllItsLines()
    {
        UIManagerControl.Instance.ShowToastText("one\ntwo");
        screen.Player.WaitFor("the toast", () => screen.Player.Sees("one\ntwo"), 1);
        // Single also fails if the toast were drawn by two texts, so the height checked is that of
        // the one on screen.
        var text = EngineObject.FindObjectsOfType<Text>().Single(text => text.Content == "one\ntwo");
        Assert.True(text.RectTransform.Size.Y >= text.PreferredHeight);
    }

    [Fact]
    public void GainsRiseOneAfterAnotherAndWaitWhileTheyAreOff()
    {
        FloatTextAddManager.Instance.Init();
        UIManagerControl.Instance.AddFloatText("first", Color.White);
        UIManagerControl.Instance.AddFloatText("second", Color.White);
        screen.Player.WaitFor("the first", () => screen.Player.Sees("first"), 1);
        // While floating is off, "second", queued before, is kept, but "lost", added during the
        // pause, is thrown away.
        EventDispatcher.Broadcast(FloatTextAddManager.EventNames.EnableFloating, false);
        UIManagerControl.Instance.AddFloatText("lost", Color.White);
        screen.Player.Step(50);
        Assert.Equal((false, false), (screen.Player.Sees("first"), screen.Player.Sees("second")));
        EventDispatcher.Broadcast(FloatTextAddManager.EventNames.EnableFloating, true);
        screen.Player.WaitFor("the second", () => screen.Player.Sees("second"), 1);
        // Gives "lost" the time to follow the second text, had it been queued after all.
        screen.Player.Step(15);
        Assert.False(screen.Player.Sees("lost"));
    }

    [Fact]
    public void TipsOfHiddenActorsAreDropped()
    {
        var actor = new SceneObject("Actor");
        // Ten units straight ahead of the camera, so the actor's tip falls within the picture.
        actor.Transform.Position = CamerasMgr.CameraMain.Transform.Position + CamerasMgr.CameraMain.Transform.Forward * 10;
        var hidden = new SceneObject("Hidden");
        hidden.SetActive(false);
        // The hidden actor's tip is added first; once the later one shows, the earlier has had its
        // turn and was dropped.
        FloatTipManager.Instance.AddFloatTip(1, hidden.Transform, "unseen", "", false, 1, 1, 0, 58);
        FloatTipManager.Instance.AddFloatTip(1, actor.Transform, "seen", "50ff14", false, 1, 1, 0, 58);
        screen.Player.WaitFor("the tip", () => screen.Player.Sees("seen"), 2);
        Assert.False(screen.Player.Sees("unseen"));
        screen.Player.Step(35);
        Assert.False(screen.Player.Sees("seen"));
    }

    [Fact]
    public void ItemsOfAPoolAreHandedOutAgain()
    {
        var pool = new UIPool("ToastUIItem", UINodesManager.MiddleUIRoot, false);
        var item = pool.Get();
        Assert.Equal("_Item", item.Name);
        pool.ReUse(item);
        // Giving an item back twice must not enter it twice: the total stays 1, and the next Get
        // returns the same object.
        pool.ReUse(item);
        Assert.Equal(("[Unuse]", false, 1), (item.Name, item.ActiveSelf, pool.GetTotalNum()));
        Assert.Same(item, pool.Get("again"));

        // Loading is spread over frames, so the total is read after a few steps.
        pool.LoadInstantiateOfNum(3, 0, 0);
        screen.Player.Step(5);
        Assert.Equal(3, pool.GetTotalNum());
        // A pool that was given no prefab has nothing to make an item from and returns null.
        Assert.Null(new UIPool().Get());
    }
}
