namespace Game.Tests;

public sealed class MapPointTests : IDisposable
{
    private readonly BundleFixture content = new();

    public void Dispose() => content.Dispose();

    [Fact]
    public void TheFirstPointOfANumberCountsAndGroupsHaveTheirOwn()
    {
        content.AddText("MapPointData/pointdata_70001", """
            [{ "point": 6.9, "x": 1250, "y": -300 }, { "point": 6, "x": 1, "y": 1 },
             { "point": 20, "x": 0, "y": 0, "child_point": [{ "point": 1, "x": 5, "y": 7 }] }]
            """u8.ToArray()).AddText("MapPointData/pointdata_70002", "{"u8.ToArray()).Start();
        var points = MapDataManager.Instance;

        Assert.True(points.GetPathPointByBornPoint(70001, 6, out var metres));
        Assert.Equal((new Vector2(12.5f, -3), new Vector2(1250, -300)), (metres, points.GetActorPoint(70001)));
        Assert.Equal(7, Assert.Single(points.GetPointDataByGroupKey(70001, 20)).y);
        Assert.False(points.GetPoint(70001, 1, out var none));
        Assert.Equal(Vector2.Zero, none);
        Assert.Null(points.GetPointDataByGroupKey(70001, 7));

        Complaints.None(content.Errors);
        Assert.Empty(points.GetPointDataBySceneID(70002));
        Assert.Single(content.Errors);
    }
}
