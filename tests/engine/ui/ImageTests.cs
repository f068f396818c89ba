namespace Engine.Tests;

public class ImageTests : InterfaceFixture
{
    private static readonly Texture Sheet = new(100, 100);

    [Fact]
    public void SlicedCornersKeepTheirSizeUnlessThePlaceIsTooSmall()
    {
        var image = Add<Image>(0, 0, 200, 100);
        (image.Sprite, image.Type) = (new Sprite(Sheet, new Rect(0, 0, 50, 50), new Vector4(10, 10, 20, 10)), ImageType.Sliced);
        Assert.Equal([0, 10, 180, 200], Edges(image));
        Assert.Equal(36, image.Geometry.VertexCount);
        image.RectTransform.SizeDelta = new Vector2(15, 100);
        Assert.Equal([0, 5, 15], Edges(image));
        image.RectTransform.SizeDelta = new Vector2(200, 100);
        image.FillCenter = false;
        Assert.Equal([0, 10, 180, 200], Edges(image));
        Assert.Equal(32, image.Geometry.VertexCount);
    }

    /// <summary>How much of the square is covered, and which side of it the filling starts from.</summary>
    [Theory]
    [InlineData(FillMethod.Horizontal, 0, true, 0.25f, 0.25f, 0.1f, 0.5f)]
    [InlineData(FillMethod.Horizontal, 1, true, 0.25f, 0.25f, 0.9f, 0.5f)]
    [InlineData(FillMethod.Vertical, 1, true, 0.3f, 0.3f, 0.5f, 0.9f)]
    [InlineData(FillMethod.Radial90, 0, true, 0.5f, 0.5f, 0.2f, 0.9f)]
    [InlineData(FillMethod.Radial90, 0, false, 0.5f, 0.5f, 0.9f, 0.2f)]
    [InlineData(FillMethod.Radial180, 0, true, 0.25f, 0.25f, 0.1f, 0.2f)]
    [InlineData(FillMethod.Radial360, 2, true, 0.25f, 0.25f, 0.9f, 0.7f)]
    [InlineData(FillMethod.Radial360, 2, false, 0.25f, 0.25f, 0.1f, 0.7f)]
    [InlineData(FillMethod.Radial360, 0, true, 0.75f, 0.75f, 0.1f, 0.3f)]
    public void AFilledImageCoversItsShare(FillMethod method, int origin, bool clockwise, float amount, float area, float x, float y)
    {
        var image = Add<Image>(0, 0, 1, 1);
        (image.Type, image.FillMethod, image.FillOrigin, image.FillClockwise, image.FillAmount) = (ImageType.Filled, method, origin, clockwise, amount);
        Canvas.Picture.Refresh(Canvas);
        var vertices = image.Geometry.Vertices;
        var (covered, hits) = (0f, 0);
        for (var i = 0; i < vertices.Length; i += 4)
        {
            foreach (var (b, c) in new[] { (1, 2), (2, 3) })
            {
                var (p, q, r) = (Flat(vertices[i]), Flat(vertices[i + b]), Flat(vertices[i + c]));
                covered += MathF.Abs(Cross(q - p, r - p)) / 2;
                var point = new Vector2(x, y);
                var sides = (Cross(q - p, point - p), Cross(r - q, point - q), Cross(p - r, point - r));
                hits += sides is ( < 0, < 0, < 0) or ( > 0, > 0, > 0) ? 1 : 0;
            }
        }
        Assert.Equal(area, covered, 0.001f);
        Assert.Equal(1, hits);
    }

    [Fact]
    public void AspectAndNativeSizeComeFromTheSprite()
    {
        var image = Add<Image>(0, 0, 200, 100);
        (image.Sprite, image.PreserveAspect) = (new Sprite(Sheet, new Rect(10, 10, 50, 50)), true);
        Assert.Equal([50, 150], Edges(image));
        image.SetNativeSize();
        Assert.Equal(new Vector2(50, 50), image.RectTransform.Size);
    }

    [Fact]
    public void ABackgroundLosesItsEdgesRatherThanItsShape()
    {
        var background = Add<RawImage>(0, 0, 200, 100);
        (background.Texture, background.Covers) = (Sheet, true);
        Canvas.Picture.Refresh(Canvas);
        var uvs = background.Geometry.Vertices.ToArray().Select(v => v.Uv).ToArray();
        Assert.Equal((new Vector2(0, 0.25f), new Vector2(1, 0.75f)), (uvs.Aggregate(Vector2.Min), uvs.Aggregate(Vector2.Max)));
    }

    private float[] Edges(Image image)
    {
        Canvas.Picture.Refresh(Canvas);
        return [.. image.Geometry.Vertices.ToArray().Select(v => MathF.Round(v.Position.X)).Distinct().Order()];
    }

    private static Vector2 Flat(in FlatVertex vertex) => new(vertex.Position.X, vertex.Position.Y);

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
