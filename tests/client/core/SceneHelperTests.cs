/*
 * Tests the helpers that arrange and search scene objects: parents and layers, descendants,
 * activation, components and the data of animations. Each test builds a small tree below root,
 * mostly with Add, inside a headless host. Marked gives the component helpers something to find by
 * class, by interface and by the name of a method.
 */
namespace Game.Tests;

public sealed class SceneHelperTests : IDisposable
{
    private interface IMark;

    private sealed class Marked : Behaviour, IMark
    {
        public int Calls;

        /// <summary>
        /// Private and called by name only, through ViewTools.Execute. Renaming it breaks the test
        /// without a compiler error.
        /// </summary>
        private void Call() => Calls++;
    }

    /// <summary>
    /// Declared before root because field initialisers run in this order, and root is to be created
    /// with the engine already up.
    /// </summary>
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly SceneObject root = new("root") { Layer = 5 };

    public void Dispose() => host.Dispose();

    [Fact]
    public void ParentsTakeAnObjectToTheirPlaceAndLayer()
    {
        var child = new SceneObject("x");
        child.Transform.Position = Vector3.One;
        child.SetActive(false);
        // One call renames the child, wakes it, gives it the parent's layer and moves it to the
        // parent's origin.
        ViewTools.SetParent(root.Transform, child, true, "child");

        Assert.Equal(("child", 5, true), (child.Name, child.Layer, child.ActiveSelf));
        Assert.Equal(Vector3.Zero, child.Transform.LocalPosition);

        child.Transform.LocalScale = Vector3.Zero;
        // A null parent leaves the present one in place, and a scale of zero is set back to one.
        ViewTools.SetParent(null, child, false);
        Assert.Equal(root.Transform, child.Transform.Parent);
        Assert.Equal(Vector3.One, child.Transform.LocalScale);
    }

    [Fact]
    public void DescendantsAreFoundByPathThenDepthFirst()
    {
        var deep = Add(Add(Add(root, "a"), "b"), "c");
        Add(Add(root, "d"), "c");

        // Depth first means that a/b/c is found before d/c, although the latter lies nearer to the
        // root. A path picks the other one.
        Assert.Equal(deep.Transform, XUtility.RecursiveFindTransform(root.Transform, "c"));
        Assert.Equal("d", XUtility.RecursiveFindTransform(root.Transform, "d/c").Parent.Name);
        Assert.Null(XUtility.RecursiveFindGameObject(root, "e"));
        Assert.Equal(@"root\a\b", ViewTools.GetHierarchy(deep.Transform.Parent.SceneObject));
        Assert.True(ViewTools.IsChild(root.Transform, deep.Transform) && !ViewTools.IsChild(deep.Transform, root.Transform));
        Assert.Equal(root, ViewTools.GetRoot(deep));

        // Names that aren't found are left out, without a null in their place.
        var found = XUtility.RecursiveFindGameObjects(root, ["b", "e", "d"]);
        Assert.Equal(["b", "d"], found.Select(o => o.Name));
        // The same list is filled anew by each search, so a caller has to use or copy its result
        // before the next one. No names at all give null.
        Assert.Same(found, XUtility.RecursiveFindGameObjects(root, ["a"]));
        Assert.Single(found);
        Assert.Null(XUtility.RecursiveFindGameObjects(root, []));
    }

    [Fact]
    public void ActivationWakesChildrenWhereNoneIsAwake()
    {
        var (a, b) = (Add(root, "a"), Add(root, "b"));
        ViewTools.SetActiveChildren(root, false);
        Assert.False(a.ActiveSelf || b.ActiveSelf);

        ViewTools.Activate(root.Transform, true);
        Assert.True(a.ActiveSelf && b.ActiveSelf);

        b.SetActive(false);
        // Since a is awake, b is left asleep. Children are woken only where all of them sleep, as
        // before the first call.
        ViewTools.Activate(root.Transform, true);
        Assert.False(b.ActiveSelf);
    }

    [Fact]
    public void ComponentsAreAddedOnceAndFoundByInterface()
    {
        using var log = new LogRecorder();
        var marked = XUtility.AddUniqueComponent<Marked>(root);

        Assert.Same(marked, Utils.GetComponent<Marked>(root.Transform));
        Assert.Same(marked, XUtility.GetInterface<IMark>(root));
        Assert.Same(marked, ViewTools.FindInParents<Marked>(Add(root, "a")));
        // Marked is a class, and only interfaces are accepted here.
        Assert.Throws<ArgumentException>(() => XUtility.GetInterface<Marked>(root));
        Assert.Null(XUtility.AddUniqueComponent<Marked>(null));
        Assert.Equal(["go is null"], log.Errors);

        ViewTools.Execute<Marked>(root, "Call");
        // A method that doesn't exist is passed over, so the count stays at 1.
        ViewTools.Execute<Marked>(root, "Missing");
        Assert.Equal(1, marked.Calls);

        // The new object has no Marked, yet one entry survives below. GetComponent therefore has
        // to add the component where it is missing.
        var list = new List<Marked> { null, marked, Utils.GetComponent<Marked>(Add(root, "b")) };
        EngineObject.DestroyNow(marked);
        // Removes destroyed components as well as real nulls: the first entry was null and the
        // second has just been destroyed.
        Utils.RemoveNull(list);
        Assert.Single(list);
    }

    [Fact]
    public void ActionsTellTheirLengthAndEffects()
    {
        using var log = new LogRecorder();
        var hit = new AnimationClip { Name = "hit", Length = 1.5f, Events = [new(0, "Effect", Whole: 7), new(0.1f, "Sound", Whole: 8), new(0.2f, "Effect", Whole: 9)] };
        var idle = new AnimationClip { Name = "idle" };
        var controller = new AnimationController(new AnimationState("hit", hit), new AnimationState("idle", idle)) { Name = "SceneHelperTests" };

        // Only events called "Effect" count, by their whole number: 7 and 9, without the 8 of the
        // sound.
        Assert.Equal([7, 9], XUtility.GetActionEffects(controller, "hit"));
        // Asking twice gives the same list, not an equal copy, so a caller who changed it would
        // change later answers too.
        Assert.Same(XUtility.GetActionEffects(controller, "hit"), XUtility.GetActionEffects(controller, "hit"));
        Assert.Empty(XUtility.GetActionEffects(controller, "idle"));
        // An unknown action has length 0 and logs nothing. The single error at the end comes from
        // the missing controller.
        Assert.Equal((1.5f, 0), (XUtility.GetTotalTime(controller, "hit"), XUtility.GetTotalTime(controller, "none")));
        Assert.Empty(XUtility.GetActionEffects(null, "hit"));

        var animator = root.AddComponent<Animator>();
        animator.Controller = controller;
        Assert.True(XUtility.HasAction(animator, "hit") && !XUtility.HasAction(animator, "none"));
        Assert.Equal(["controller为空"], log.Errors);
    }

    private static SceneObject Add(SceneObject parent, string name)
    {
        var child = new SceneObject(name);
        child.Transform.SetParent(parent.Transform, false);
        return child;
    }
}
