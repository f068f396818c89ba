namespace Engine.Tests;

public class TransformTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Fact]
    public void ChildrenFollowTheirParent()
    {
        var parent = new SceneObject("parent").Transform;
        var child = new SceneObject("child").Transform;
        child.SetParent(parent, false);
        child.LocalPosition = new Vector3(0, 0, 1);
        parent.Position = new Vector3(5, 0, 0);
        parent.LocalEulerAngles = new Vector3(0, 90, 0);
        parent.LocalScale = new Vector3(2, 2, 2);
        Near(new Vector3(7, 0, 0), child.Position);
        Near(new Vector3(1, 0, 0), child.Forward);

        child.SetParent(null);
        Near(new Vector3(7, 0, 0), child.LocalPosition);
        Near(new Vector3(2, 2, 2), child.LocalScale);
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(330, 200, 0)]
    [InlineData(0, 359, 45)]
    public void EulerAnglesSurviveTheRoundTrip(float x, float y, float z)
    {
        var q = Rotations.FromEuler(x, y, z);
        Assert.True(Rotations.Angle(q, Rotations.FromEuler(Rotations.ToEuler(q))) < 0.1f);
        Assert.Equal(x, Rotations.ToEuler(q).X, 2);
    }

    [Fact]
    public void RectanglesHangBetweenTheirAnchors()
    {
        var outer = Rect("outer", null);
        outer.SizeDelta = new Vector2(200, 100);
        var inner = Rect("inner", outer);
        inner.AnchorMin = Vector2.Zero;
        inner.AnchorMax = Vector2.One;
        inner.OffsetMin = new Vector2(10, 20);
        inner.OffsetMax = new Vector2(-30, -5);
        Assert.Equal(new Vector2(160, 75), inner.Size);

        outer.SizeDelta = new Vector2(400, 100);
        Assert.Equal(new Vector2(360, 75), inner.Size);
        var corners = new Vector3[4];
        inner.GetWorldCorners(corners);
        Near(new Vector3(-190, -30, 0), corners[0]);
        Near(new Vector3(170, 45, 0), corners[2]);
    }

    private static RectTransform Rect(string name, Transform? parent)
    {
        var rect = (RectTransform)new SceneObject(name, typeof(RectTransform)).Transform;
        rect.SetParent(parent, false);
        return rect;
    }

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"expected {expected}, got {actual}");
}
