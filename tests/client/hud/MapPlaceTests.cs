namespace Game.Tests;

/// <summary>Places of a scene on its picture, and the way that is drawn there.</summary>
public sealed class MapPlaceTests
{
    private static readonly Vector2 Picture = new(512, 512);

    [Theory]
    [InlineData("0,0 10,0 10,10 0,10", 5, 5, 256, 256)]
    [InlineData("-54,-54 54,-54 54,54 -54,54", 0, -54, 256, 0)]
    [InlineData("0,0 0,10 -10,10 -10,0", 0, 5, 256, 0)] // the picture is turned a quarter against the scene
    public void APlaceIsFoundOnThePictureAndBack(string corners, float x, float z, float left, float up)
    {
        Show(corners);
        var place = RadarManager.Instance.WorldPosToMapPosWithRotation(x, z, Picture);
        Assert.Equal((left, up), (MathF.Round(place.X, 2), MathF.Round(place.Y, 2)));
        var back = RadarManager.Instance.MapPosToWorldPosWithRotation(place.X, place.Y, Picture);
        Assert.Equal((x, z), (MathF.Round(back.X, 2), MathF.Round(back.Y, 2)));
    }

    [Fact]
    public void AMapWithoutItsCornersLeavesTheOneBefore()
    {
        Show("0,0 10,0 10,10 0,10");
        using var log = new LogRecorder();
        Show("0,0 99,0 99,99");
        Assert.Equal(new Vector2(256, 256), RadarManager.Instance.WorldPosToMapPosWithRotation(5, 5, Picture));
        Assert.Contains("anchorPoint", Assert.Single(log.TakeErrors()));
    }

    /// <summary>The window shows the role in its middle until the picture ends.</summary>
    [Theory]
    [InlineData(256, 256, -188, -188)]
    [InlineData(10, 500, 0, -376)]
    public void TheWindowMovesWithTheRole(float x, float y, float left, float up) =>
        Assert.Equal(new Vector2(left, up), RadarMinimapUIView.Scroll(new Vector2(x, y)));

    [Theory]
    [InlineData("0 25", "12.5 25")] // a long piece is filled
    [InlineData("0 2 4", "4")] // corners closer than 3 count as one
    [InlineData("0 1 2", "")]
    public void DotsLieAlongAWay(string corners, string dots)
    {
        var way = corners.Split(' ').Select(x => new Vector3(float.Parse(x), 0, 0)).ToList();
        Assert.Equal(dots, string.Join(' ', RadarMapUIView.FindDots(way, 3, 10).Select(dot => dot.X)));
    }

    private static void Show(string corners) => RadarManager.Instance.SetMessage(new Map([.. corners.Split(' ', ',').Select(float.Parse)]));

    private sealed record Map(List<float> AnchorPoint) : IRadarMessage
    {
        public int MinimapName => 0;

        public string Minimap => "";

        public int TitleIcon => 0;

        public List<RadarItemMessage> RadarItemList => null;

        public int LinkWay => 0;
    }
}
