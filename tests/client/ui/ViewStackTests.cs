using System.Runtime.CompilerServices;

namespace Game.Tests;

/// <summary>Views of a few classes over the real manager, stack and roots.</summary>
public sealed class ViewStackTests : IDisposable
{
    private readonly BundleFixture content = new();

    public ViewStackTests()
    {
        SystemConfig.IsGuideSystemOn = false; // it looks for its tables whenever a view comes or goes
        content.AddView("A").AddView("B").AddView("C").AddView("Brittle", nameof(BrittleView)).AddView("Hub", nameof(HubView), "Place").AddView("Other", nameof(HubView), "Place").AddView("Paged", nameof(PagedView)).AddView("WaitingUI", "WaitingUIView", "Mask").AddCanvases().Start();
        StartScene.Build();
        CamerasMgr.InitMainCamera();
        UINodesManager.InitUICanvas();
        UIStackManager.Instance.ClearPush();
    }

    public void Dispose()
    {
        UIManagerControl.Instance.ClearAllUI();
        UIStackManager.Instance.ClearPush();
        SystemConfig.IsGuideSystemOn = true;
        content.Dispose();
    }

    [Fact]
    public void ClosingAViewBringsBackWhatItCovered()
    {
        var a = Open("A", UIType.FullScreen);
        var b = Open("B", UIType.Pop);
        var c = Open("C", UIType.FullScreen);
        Assert.Equal((false, false, true), (IsOpen("A"), IsOpen("B"), IsOpen("C")));

        c.Close();
        Assert.Equal((true, true, false), (IsOpen("A"), IsOpen("B"), IsOpen("C")));
        Assert.Same(a, UIManagerControl.Instance.GetUIIfExist("A"));

        b.Close();
        Open("C", UIType.FullScreen).Close();
        Assert.Equal((true, false, 1), (IsOpen("A"), IsOpen("B"), UIStackManager.Instance.GetStackCount()));
        Complaints.None(content.Errors);
    }

    /// <summary>As a fight that is decided.</summary>
    [Fact]
    public void NothingBringsAHiddenViewBackThatDidNotLieOverIt()
    {
        var town = Open("A", UIType.FullScreen);
        Open("B", UIType.FullScreen);
        Open("C", UIType.Pop);
        UIManagerControl.Instance.HideUI("B");
        UIStackManager.Instance.ClearAbove("B");
        town.Close();
        Assert.Equal((false, false, false), (IsOpen("A"), IsOpen("B"), IsOpen("C")));
    }

    [Fact]
    public void AWindowThatOpensAgainLiesOverTheOneThatCalledIt()
    {
        var question = OpenInMiddle("A");
        question.Close();
        var window = OpenInMiddle("B");
        Assert.Same(question, OpenInMiddle("A"));
        Assert.True(question.Transform.SiblingIndex > window.Transform.SiblingIndex);

        static UIBase OpenInMiddle(string view) => UIManagerControl.Instance.OpenUI(view, UINodesManager.MiddleUIRoot)!;
    }

    /// <summary>As the bar of money does.</summary>
    [Fact]
    public void WhatPopsUpLiesOverWhatCameBetween()
    {
        Open("A", UIType.Pop).Close();
        var bar = Open("B", UIType.NonPush);
        Assert.True(Open("A", UIType.Pop).Transform.SiblingIndex > bar.Transform.SiblingIndex);
    }

    [Fact]
    public void AWindowMakesRoomForTheViewToWhichItLeads()
    {
        var town = Open("A", UIType.FullScreen);
        var window = UIManagerControl.Instance.OpenUI("B", UINodesManager.MiddleUIRoot)!;
        window.SetMask(0.5f, true, true);
        Open("C", UIType.FullScreen).Close();
        Assert.Equal((true, false), (town.isVisible, window.isVisible));
    }

    /// <summary>Whatever its layer.</summary>
    [Fact]
    public void NothingHoldsAViewThatIsGone()
    {
        var gone = OpenAndUnload();
        Open("B", UIType.NonPush);
        GC.Collect();
        Assert.False(gone.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference OpenAndUnload()
        {
            var view = new WeakReference(UIManagerControl.Instance.OpenUI("A", UINodesManager.TopUIRoot));
            UIManagerControl.Instance.UnLoadUIPrefab("A");
            content.Host.StepSeconds(0.1f);
            return view;
        }
    }

    [Fact]
    public void APageComesAndGoesWithItsHub()
    {
        var hub = (HubView)Open("Hub", UIType.FullScreen);
        hub.Turn("A");
        var page = hub.Turn("B");
        Assert.Equal((false, true, hub.FindTransform("Place")), (IsOpen("A"), IsOpen("B"), page.Transform.Parent));

        var cover = Open("C", UIType.FullScreen);
        Assert.Equal((false, false), (IsOpen("B"), page.isVisible));
        cover.Close();
        Assert.Equal((true, true), (IsOpen("Hub"), IsOpen("B")));

        UIManagerControl.Instance.UnLoadUIPrefab("Hub");
        content.Host.StepSeconds(0.1f);
        Assert.True(page == null && UIManagerControl.Instance.GetUIIfExist("B") is null);
        Complaints.None(content.Errors);
    }

    /// <summary>Several share one: some news fills them all, and only one of them is shown.</summary>
    [Fact]
    public void AHiddenHubTakesThePageFromNobody()
    {
        var hidden = (HubView)Open("Other", UIType.NonPush);
        hidden.Turn("B");
        hidden.Show(false);
        var hub = (HubView)Open("Hub", UIType.NonPush);
        var page = hub.Turn("B");
        hidden.Turn("B");
        Assert.Equal((true, hub.FindTransform("Place")), (IsOpen("B"), page.Transform.Parent));
    }

    [Fact]
    public void AViewThatCannotOpenLiftsTheInputLock()
    {
        Assert.Null(Open("Nowhere", UIType.NonPush));
        Assert.False(IsOpen("WaitingUI"));
        Assert.Contains("加载失败 : Nowhere", content.Errors);
        Assert.NotNull(Open("Brittle", UIType.NonPush));
        Assert.False(IsOpen("WaitingUI"));
        Assert.Contains(content.Errors, error => error.Contains("no data today"));
    }

    [Fact]
    public void AnOpenViewOnlyMovesToItsNewParent()
    {
        var a = Open("A", UIType.FullScreen);
        Assert.Same(a, UIManagerControl.Instance.OpenUI("A", UINodesManager.MiddleUIRoot, false, UIType.Pop));
        Assert.Equal((UINodesManager.MiddleUIRoot, UIType.FullScreen), (a.Transform.Parent, a.uiType));
    }

    [Fact]
    public void ALinkTurnsAnOpenViewToItsPage()
    {
        var view = (PagedView)Open("Paged", UIType.FullScreen);
        UIBaseHelp.AddCustomData("Paged", 2);
        Open("Paged", UIType.FullScreen);
        Assert.Equal(2, view.Page);
    }

    [Fact]
    public void AViewThatIsUnloadedAndOpenedAtOnceStays()
    {
        var old = Open("A", UIType.NonPush);
        UIManagerControl.Instance.UnLoadUIPrefab("A");
        var a = Open("A", UIType.NonPush);
        content.Host.StepSeconds(0.1f);
        Assert.True(old == null && a != null && IsOpen("A"));
    }

    [Fact]
    public void HidingAllLeavesWhatLiesAboveTheGame()
    {
        Open("A", UIType.NonPush);
        Open("B", UIType.NonPush);
        UIManagerControl.Instance.OpenUI("C", UINodesManager.T3RootOfSpecial);
        UIManagerControl.Instance.HideAllExcept("B");
        Assert.Equal((false, true, true), (IsOpen("A"), IsOpen("B"), IsOpen("C")));
        UIManagerControl.Instance.HideAll();
        Assert.Equal((false, true), (IsOpen("B"), IsOpen("C")));
    }

    [Fact]
    public void TheWorldIsNotDrawnBehindAViewThatCoversIt()
    {
        var a = Open("A", UIType.NonPush);
        a.hideMainCamera = true;
        UIManagerControl.Instance.SetMainCameraEnable();
        Assert.False(CamerasMgr.CameraMain.Enabled);
        a.Show(false);
        Assert.True(CamerasMgr.CameraMain.Enabled);
    }

    [Fact]
    public void DeferredViewsComeOneAtATimeByPriority()
    {
        var queue = UIQueueManager.Instance;
        var shown = "";
        queue.Push(() => shown += "x", PopPriority.Normal, PopCondition.BackToCity);
        queue.Push(() => shown += "y", PopPriority.JustPop, PopCondition.None);
        queue.Push(() => shown += "z", PopPriority.JustPop, PopCondition.BackToCity);
        Assert.True(queue.CheckQueue(PopCondition.BackToCity));
        Assert.False(queue.CheckQueue(PopCondition.BackToCity));
        queue.Islocked = false;
        Assert.True(queue.CheckQueue(PopCondition.BackToCity));
        queue.Islocked = false;
        Open("A", UIType.NonPush).Show(false);
        Assert.Equal("zxy", shown);
        queue.Push(() => shown += "of the last role", PopPriority.Normal, PopCondition.None);
        queue.Release();
        Assert.False(queue.CheckQueue(PopCondition.None));
    }

    [Fact]
    public void WhatOnlyWantsItsTurnHoldsUpNobody()
    {
        var queue = UIQueueManager.Instance;
        var shown = "";
        queue.WhenFree(() => shown += "a");
        queue.Push(() => shown += "b", PopPriority.Normal, PopCondition.None);
        queue.WhenFree(() => shown += "c");
        queue.WhenFree(() => shown += "d");
        Assert.Equal("a", shown);
        queue.CheckQueue(PopCondition.None);
        Assert.Equal("ab", shown);
        queue.Islocked = false;
        Open("A", UIType.NonPush).Show(false);
        Assert.Equal("abcd", shown);
        Assert.False(queue.Islocked);
    }

    [Fact]
    public void WhatSomebodyHoldsStaysHeldWhenOthersClose()
    {
        var queue = UIQueueManager.Instance;
        var (first, second) = (queue.Hold(), queue.Hold());
        first.Dispose();
        queue.Islocked = false;
        Assert.True(queue.Islocked);
        second.Dispose();
        Assert.False(queue.Islocked);
    }

    [Fact]
    public void WhatCoversTheTownStaysOutOfTheNextFight()
    {
        var self = EntityWorld.Instance.EntSelf = new EntitySelf { IsInBattle = true };
        var shown = 0;
        UIQueueManager.Instance.WhenInTown(true, () => shown++);
        self.IsInBattle = true;
        Open("A", UIType.NonPush).Show(false);
        Assert.Equal(0, shown);
        self.IsInBattle = false;
        Open("A", UIType.NonPush).Show(false);
        Assert.Equal(1, shown);
        UIQueueManager.Instance.Release();
        EntityWorld.Instance.EntSelf = null;
    }

    [Fact]
    public void WhatCoversTheTownWaitsForTheAnswerToTheTeam()
    {
        var shown = 0;
        var question = Open("B", UIType.NonPush);
        var takers = UIQueueManager.Instance.TownTakers;
        takers.Add(static () => IsOpen("B"));
        UIQueueManager.Instance.WhenInTown(false, () => shown++);
        Open("A", UIType.NonPush).Show(false);
        Assert.Equal(0, shown);
        question.Show(false);
        Assert.Equal(1, shown);
        takers.RemoveAt(takers.Count - 1);
        UIQueueManager.Instance.Release();
    }

    [Fact]
    public void LayersHideTogetherAndComeBack()
    {
        UINodesManager.Show2DUI(false, UINodeBit.NormalUIRoot | UINodeBit.TopUIRoot);
        Assert.Equal([true, false, true, false, true], Shown());
        UINodesManager.SetNoEventsUIRootByMainCamera(true);
        Assert.False(Shown()[0]);
        UINodesManager.Show2DUI(true);
        Assert.DoesNotContain(false, Shown());

        static bool[] Shown() => new[]
        {
            UINodesManager.NoEventsUIRoot, UINodesManager.NormalUIRoot, UINodesManager.MiddleUIRoot, UINodesManager.TopUIRoot, UINodesManager.T4RootOfSpecial,
        }.Select(root => root.GetComponent<Canvas>().Enabled).ToArray();
    }

    private sealed class HubView : UIBase
    {
        public UIBase Turn(string page) => OpenPage(page, "Place");
    }

    private sealed class PagedView : UIBase
    {
        public object Page { get; private set; }

        protected override void UpdateDataUI() => Page = UIBaseHelp.GetCustomData(prefabName);
    }

    private sealed class BrittleView : UIBase
    {
        protected override void Preprocessing() => throw new InvalidOperationException("no data today");
    }

    private static UIBase Open(string name, UIType type) => UIManagerControl.Instance.OpenUI(name, null, false, type);

    private static bool IsOpen(string name) => UIManagerControl.Instance.IsOpen(name);
}
