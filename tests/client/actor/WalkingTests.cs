namespace Game.Tests;

/// <summary>The player's role on its way.</summary>
public sealed class WalkingTests : IDisposable
{
    private readonly ActorStage stage = new();
    private readonly EntitySelf self;
    private readonly ActorSelf actor;

    public WalkingTests() => (self, actor) = (stage.Self, stage.Actor);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void AWayLeadsAroundHousesAndEndsOnce()
    {
        var (arrivals, nearest) = (0, 100f);
        self.NavToSameScenePoint(0, 5, 0.5f, () => arrivals += 100);
        self.NavToSameScenePoint(0, 5, 0.5f, () => arrivals++);
        for (var i = 0; i < 150; i++)
        {
            stage.Step(ActorStage.Frame);
            nearest = MathF.Min(nearest, MathF.Max(MathF.Abs(actor.Transform.Position.X), MathF.Abs(actor.Transform.Position.Z)));
        }
        Assert.Equal(1, arrivals);
        Assert.InRange(nearest, 1.99f, 2.2f);
        Assert.InRange(Vector3.Distance(new Vector3(0, 0, 5), actor.Transform.Position), 0.4f, 0.5f);
        Assert.Equal("idle", actor.CurActionStatus);
    }

    [Fact]
    public void WhoIsRootedStandsAndGoesOnAfterwards()
    {
        actor.MoveToPoint(new Vector3(8, 0, -5), 0, null);
        stage.Step(0.2f);
        self.IsFixed = true;
        stage.Step(0.1f);
        var place = actor.Transform.Position;
        stage.Step(0.4f);
        Assert.Equal(("idle", place), (actor.CurActionStatus, actor.Transform.Position));
        self.IsFixed = false;
        stage.Step(0.2f);
        Assert.Equal("run", actor.CurActionStatus);
    }

    [Fact]
    public void WhoFindsNoWayStops()
    {
        var island = new SceneObject("Island") { Transform = { Position = new Vector3(100, 0, 0) } };
        island.AddComponent<WalkableArea>().Outline = [new(-5, -5), new(5, -5), new(5, 5), new(-5, 5)];
        actor.MoveToPoint(new Vector3(8, 0, -5), 0, null);
        stage.Step(0.2f);
        Assert.False(actor.MoveToPoint(island.Transform.Position, 0, null));
        Assert.Equal(("idle", Vector3.Zero), (actor.CurActionStatus, actor.Velocity));
    }

    [Fact]
    public void WhoIsStunnedStandsAndGoesOnLater()
    {
        actor.MoveToPoint(new Vector3(8, 0, -5), 0, null);
        foreach (var (isStunned, action) in new[] { (false, "run"), (true, "idle"), (false, "run") })
        {
            self.IsDizzy = isStunned;
            stage.Step(0.2f);
            Assert.Equal(action, actor.CurActionStatus);
        }
    }

    [Theory]
    [InlineData(1, 1, 2, -2)] // along the house
    [InlineData(-1, -1, -5, -10)] // along the edge
    public void StepsSlideAlongWhatIsInTheWay(float x, float z, float toX, float toZ)
    {
        actor.Transform.Position = new Vector3(0, 0, x > 0 ? -4 : -5);
        actor.CastAction("run");
        actor.MovingDirection = new Vector3(x, 0, z);
        actor.MovingSpeed = actor.RealMoveSpeed;
        stage.Step(x > 0 ? 0.565f : 1.414f);
        Assert.True(Vector3.Distance(new Vector3(toX, 0, toZ), actor.Transform.Position) < 0.2f, actor.Transform.Position.ToString());
    }

    /// <summary>Nobody steers then. In a fight that would be cheating.</summary>
    [Theory]
    [InlineData(false, 8)]
    [InlineData(true, 1.3f)]
    public void AWayInTownLeadsThroughWhoeverStandsOnIt(bool isFighting, float way)
    {
        self.IsInBattle = isFighting;
        actor.LogicMoveSpeed = 500;
        ActorStage.Add<ActorPet, EntityPet>(new EntityPet { ID = 6 }).Transform.Position = new Vector3(2, 0, -5);
        actor.MoveToPoint(new Vector3(8, 0, -5), 0, null);
        stage.Step(3);
        Assert.Equal(way, actor.Transform.Position.X, 0.1f);
    }

    /// <summary>A crowd in town must not shut anybody in, a monster stands in the way.</summary>
    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 1.3f)]
    public void OthersLetOnlyTownspeoplePass(bool isInTown, float way)
    {
        ActorParent other = isInTown
            ? ActorStage.Add<ActorCityPlayer, EntityCityPlayer>(new EntityCityPlayer { ID = 6 })
            : ActorStage.Add<ActorPet, EntityPet>(new EntityPet { ID = 6 });
        other.Transform.Position = new Vector3(2, 0, -5);
        actor.CastAction("run");
        actor.MovingDirection = Vector3.UnitX;
        stage.Step(1);
        Assert.Equal(way, actor.Transform.Position.X, 0.1f);
    }
}
