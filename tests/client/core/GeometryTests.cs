/*
 * Tests the geometry helpers: arcs, sectors, turns, camera placement, body sizes, ground heights,
 * ways, and the conversion of scene and server positions. Each test runs in a headless EngineHost,
 * where Place, AddGround and AddCamera set up the scene. Headings turn around the Y axis, and many
 * of the helpers look only at the X and Z plane and ignore height.
 */
namespace Game.Tests;

public sealed class GeometryTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose()
    {
        // The player is held by a singleton that outlives the test, so it is cleared before the
        // host goes, lest a later test meet an actor of a scene that is gone.
        EntityWorld.Instance.ActSelf = null;
        host.Dispose();
    }

    /// <summary>
    /// Arcs may cross zero, and angles count modulo 360: 350 lies in −20 to 30 as −10, and 5 lies
    /// in 340 to 370 as 365, but 20 would be 380 and is outside.
    /// </summary>
    [Theory]
    [InlineData(10, -20, 30, true)]
    [InlineData(350, -20, 30, true)]
    [InlineData(100, -20, 30, false)]
    [InlineData(100, 90, 110, true)]
    [InlineData(5, 340, 370, true)]
    [InlineData(20, 340, 370, false)]
    [InlineData(180, 0, 360, true)]
    public void HeadingsLieInArcs(float angle, float from, float to, bool expected) =>
        Assert.Equal(expected, XUtility.CheckWithAngle(angle, from, to));

    /// <summary>
    /// The point is 9 high and the corners are at 0, so height must not count.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(2, 1, true)]
    [InlineData(4.1f, 1, false)]
    [InlineData(2, -0.1f, false)]
    public void PointsLieInRectangles(float x, float z, bool expected) => Assert.Equal(
        expected,
        XUtility.IsINRect(new Vector3(x, 9, z), Vector3.Zero, new Vector3(4, 0, 0), new Vector3(4, 0, 2), new Vector3(0, 0, 2)));

    /// <summary>
    /// From 170 to −170 is 340 degrees one way and 20 the other. The sign tells the direction, and
    /// the pitch of 20 in the first rotation has no influence.
    /// </summary>
    [Theory]
    [InlineData(170, -170, 20)]
    [InlineData(-170, 170, -20)]
    public void TurnsTakeTheShorterWay(float from, float to, float expected) =>
        Assert.Equal(expected, Utils.ComputeAngle(Rotations.FromEuler(20, from, 0), Rotations.FromEuler(0, to, 0)), 1e-3f);

    [Fact]
    public void SectorsHaveAReachAndAnAngle()
    {
        // The target is 5 higher and 3 ahead, about 5.83 away in space. A reach of 3 is enough, so
        // distance is measured in the plane and the limit itself is included.
        var (self, target) = (Place(0, 0, 0), Place(0, 5, 3));
        Assert.True(XUtility.IsInSector(self, target, 60, 3));
        Assert.False(XUtility.IsInSector(self, target, 60, 2.9f));
        // An angle of 60 allows 30 to either side. It is the target that turns here, so its
        // heading decides and not that of self.
        target.LocalEulerAngles = new Vector3(0, 31, 0);
        Assert.False(XUtility.IsInSector(self, target, 60, 3));
    }

    [Fact]
    public void PlaneVectorsTurnAroundTheUpAxis()
    {
        // A positive angle turns clockwise as seen from above: (0, 2) becomes (2, 0).
        var turned = XUtility.RotationAngle(new Vector2(0, 2), 90);

        Assert.Equal(2, turned.X, 1e-5f);
        Assert.Equal(0, turned.Y, 1e-5f);
        // Halves go to the even neighbour: 0.5 to 0, 1.5 to 2 and −2.5 to −2.
        Assert.Equal(new Vector3(0, 2, -2), ViewTools.Round(new Vector3(0.5f, 1.5f, -2.5f)));
    }

    [Fact]
    public void ACameraStandsOnItsCircle()
    {
        var camera = Place(0, 0, 0);
        XUtility.SetTwoCircle(camera, new Vector3(1, 2, 3), 10, MathF.PI / 6, Vector2.UnitY, new Vector3(0, 7, 1));

        // At 30 degrees and radius 10 the camera stands 10·cos 30° = 8.6603 behind the centre and
        // 10·sin 30° = 5 above it, and its forward vector points back at the centre.
        Assert.True(Vector3.Distance(new Vector3(1, 7, 3 - 8.6603f), camera.Position) < 1e-3f);
        Assert.True(Vector3.Distance(new Vector3(0, -0.5f, 0.8660f), camera.Forward) < 1e-3f);
    }

    [Fact]
    public void BodiesHaveARadiusAndATop()
    {
        var body = Place(0, 1, 0);
        body.LocalScale = new Vector3(2, 3, 1);
        // With neither a controller nor a child called Head, both measures are 0.
        Assert.Equal((0, 0), (XUtility.GetHitRadius(body), XUtility.GetTop(body, "Head")));

        // The radius follows the scale: 0.4 times 2 is 0.8.
        body.SceneObject.AddComponent<CharacterController>().Radius = 0.4f;
        Assert.Equal((0.8f, 0, 3), (XUtility.GetHitRadius(body), XUtility.GetTriggerRadius(body), XUtility.GetTop(body, "Head")));

        var head = new SceneObject("Head").Transform;
        head.SetParent(body, false);
        head.Position = new Vector3(0, 3.5f, 0);
        // The head is at 3.5 and the body at 1, so the top is 2.5 above the body. A head goes
        // before the controller, which gave 3.
        Assert.Equal(2.5f, XUtility.GetTop(body, "Head"), 1e-5f);
    }

    [Fact]
    public void TheHighestGroundCounts()
    {
        AddGround(0, 10);
        AddGround(4, 2);
        new SceneObject("roof") { Transform = { Position = new Vector3(0, 8, 0) } }.AddComponent<BoxCollider>();

        // The roof at 8 is higher but is no ground, so 4 is the answer. At x = 4 the small upper
        // ground has ended and the lower one counts.
        Assert.Equal(new Vector3(0, 4, 0), XUtility.GetTerrainPoint(0, 0, 1));
        Assert.Equal(new Vector3(4, 0, 0), XUtility.GetTerrainPoint(4, 0, 1));
        // Where there is no ground the result is false, and the point keeps the height passed in.
        Assert.False(XUtility.GetTerrainPoint(9, 0, 1, out var beside));
        Assert.Equal(new Vector3(9, 1, 0), beside);
    }

    [Fact]
    public void ThePlayersWayBeginsWhereTheyStand()
    {
        AddGround(0, 100);
        new SceneObject("area").AddComponent<WalkableArea>().Outline = [new(0, -5), new(10, -5), new(10, 5), new(0, 5)];
        // Without a player there is no start, and so no way.
        Assert.False(XUtility.GetRoughPathPoint(8, 0, 0.5f, out _));

        var actor = new SceneObject("self").AddComponent<ActorSelf>();
        actor.Transform.Position = new Vector3(-3, 0, 0);
        EntityWorld.Instance.ActSelf = actor;

        Assert.True(XUtility.GetRoughPathPoint(8, 0, 0.5f, out var way));
        // The player stands 3 outside the area. With a tolerance of 0.5 the way leads from there
        // to the edge first. With 4 the gap is small enough for it to begin at the edge.
        Assert.Equal([new(-3, 0, 0), new(0, 0, 0), new(8, 0, 0)], way);
        Assert.True(XUtility.GetRoughPathPoint(8, 0, 4, out way));
        Assert.Equal([new(0, 0, 0), new(8, 0, 0)], way);
        // The goal is far outside the area: the result is false and the list is empty, not null.
        Assert.False(XUtility.GetRoughPathPoint(80, 0, 0.5f, out way));
        Assert.Empty(way);
    }

    [Fact]
    public void ScenePointsHaveAPlaceInTheInterface()
    {
        AddCamera("MainCamera").Transform.Position = new Vector3(0, 0, -10);
        var ui = AddCamera("UICamera");
        ui.IsOrthographic = true;
        CamerasMgr.InitMainCamera();

        // The camera looks along Z from −10, so a point on its axis falls in the middle of the
        // interface. The point at −20 further down lies behind it and gives zero.
        var center = Utils.WorldToUIPos(new Vector3(0, 0, 5));
        Assert.Equal((0, 0), (MathF.Round(center.X, 3), MathF.Round(center.Y, 3)));
        Assert.True(Utils.WorldToUIPos(new Vector3(1, 0, 5)).X > 0.1f);
        Assert.Equal(Vector3.Zero, Utils.WorldToUIPos_NoZ(new Vector3(1, 0, -20)));
    }

    [Fact]
    public void ServerPositionsAreInCentimetres()
    {
        AddGround(3, 200);
        var pos = new Package.Pos { x = 1234, y = 5678 };

        // The y of a server position is the Z of the scene, and the height comes from the ground:
        // 1234 and 5678 become 12.34 and 56.78 on ground at 3.
        Assert.Equal(new Vector3(12.34f, 3, 56.78f), PosDirUtility.ToTerrainPoint(pos, 0));
        // Of three numbers the middle one is a height, but the ground at 3 replaces the 5 that was
        // sent.
        Assert.Equal(new Vector3(1, 3, 2), PosDirUtility.ToTerrainPoint([100, 500, 200]));
        // Angles are only divided by 100, without a look at the ground.
        Assert.Equal(new Vector3(0, 90, 0.5f), PosDirUtility.ToEulerAnglesFromErrorFormatData([0, 9000, 50]));
        // The space at the end belongs to the text.
        Assert.Equal("(1 2.5 3) ", PosDirUtility.ToDetailString(new Vector3(1, 2.5f, 3)));
        Assert.Equal("(1234, 5678) ", PosDirUtility.ToDetailString(pos));
    }

    [Fact]
    public void PositionsAreMarkedOnlyWhereThatIsOn()
    {
        PosDirUtility.AddPositionFlag(PosDirUtility.PositionFlagType.Self, Vector3.One);
        PosDirUtility.AddDirectionFlag(PosDirUtility.DirectionFlagType.Monster, Place(0, 0, 0));

        Assert.Null(SceneObject.Find("FlagPool"));
        Assert.False(PosDirUtility.CheckPositionFlagEnable((PosDirUtility.PositionFlagType)4));
        // Asset name and object name don't follow from one another: the player's asset is
        // Flag_Pet.
        Assert.Equal(("Flag_Pet", "ZZZFlag_Player"), (PosDirUtility.GetPositionFlagAssetName(PosDirUtility.PositionFlagType.Player), PosDirUtility.GetPositionFlagObjectName(PosDirUtility.PositionFlagType.Player)));
    }

    private static Camera AddCamera(string name) => new SceneObject(name).AddComponent<Camera>();

    private static Transform Place(float x, float y, float z)
    {
        var transform = new SceneObject("place").Transform;
        transform.Position = new Vector3(x, y, z);
        return transform;
    }

    /// <summary>
    /// The layer matters: the box without it in the test of the highest ground is not counted.
    /// </summary>
    private static void AddGround(float height, float size)
    {
        var ground = new SceneObject("ground") { Layer = LayerSystem.NameToLayer(LayerSystem.Layers.Terrian) };
        ground.Transform.Position = new Vector3(0, height, 0);
        ground.AddComponent<GroundCollider>().Size = new Vector2(size, size);
    }
}
