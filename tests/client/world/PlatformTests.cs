using Game.Gears;
using Platform = Game.Gears.Platform;

namespace Game.Tests;

public sealed class PlatformTests : IDisposable
{
    private static readonly Vector3 Top = new(6, 4, -5);

    private readonly ActorStage stage = new();

    public void Dispose()
    {
        EntityWorld.Instance.EntCurPet.Clear();
        stage.Dispose();
    }

    [Fact]
    public void ALiftTakesThePlayerAndHisPetsUpAndGoesDownEmpty()
    {
        var lift = MakeFloor().AddComponent<Organ>();
        (lift.startPoint, lift.endPoint, lift.switchCollision) = (MakeNode(new Vector3(6, 0, -5)), MakeNode(Top), MakeNode(default).SceneObject);
        lift.switchCollision.SetActive(false);
        var pet = new SceneObject("Pet").AddComponent<ActorPet>();
        EntityWorld.Instance.EntCurPet[5] = new EntityPet { Actor = pet };
        var trips = 0;
        Ride(0.1f);
        lift.AddEndPlatformEvent(() => trips++);
        Assert.False(lift.isTrigger);

        stage.Actor.Transform.Position = new Vector3(6, 0, -5);
        Ride(0.5f);
        Assert.InRange(lift.Transform.Position.Y, 1, 3);
        Assert.Equal(lift.Transform.Position.Y, stage.Actor.Transform.Position.Y, 0.2f);
        Assert.True(lift.switchCollision.ActiveSelf);
        Assert.False(stage.Actor.EnableSendPos);
        Assert.Equal(lift.Transform.Position.Y, pet.Transform.Position.Y, 0.3f);
        Ride(1);
        Assert.Equal((Top, 1, false), (lift.Transform.Position, trips, lift.switchCollision.ActiveSelf));

        stage.Actor.Transform.Position = new Vector3(0, 0, -5);
        Ride(0.1f);
        Assert.Equal((false, true), (lift.isUp, stage.Actor.EnableSendPos));
        stage.Actor.Transform.Position = Top;
        Ride(0.3f);
        Assert.True(lift.Transform.Position.Y < Top.Y);
    }

    [Fact]
    public void AFloorCarriesWhatStandsOnItUntilThatHasLeft()
    {
        var floor = MakeFloor().AddComponent<Platform>();
        var box = MakeNode(floor.Transform.Position + Vector3.UnitX).SceneObject;
        box.AddComponent<BoxCollider>();
        var mover = box.AddComponent<Mover>();
        (mover.mode, mover.applyPosition) = (Mover.Mode.Basic, false);
        stage.Step(0.1f);
        floor.Transform.Position += Vector3.UnitZ * 2;
        stage.Step(0.02f);
        Assert.Equal(floor.Transform.Position + Vector3.UnitX, box.Transform.Position);
        box.Transform.Position += Vector3.UnitX * 20;
        stage.Step(0.1f);
        var place = box.Transform.Position;
        floor.Transform.Position += Vector3.UnitZ;
        stage.Step(0.1f);
        Assert.Equal(place, box.Transform.Position);
    }

    [Theory]
    [InlineData(0.9f, 0)]
    [InlineData(6, 5)]
    public void AMoverGoesToItsDestinationAndStopsBeforeIt(float distance, float moved)
    {
        var mover = MakeNode(default).SceneObject.AddComponent<Mover>();
        mover.ApplyPosition = false;
        mover.Destination = Vector3.UnitX * distance;
        stage.Step(2);
        Assert.Equal(moved, mover.Transform.Position.X, 0.2f);
        Assert.False(mover.ValidDestination);
    }

    [Fact]
    public void ABodyFallsToTheGroundAndWalksOnIt()
    {
        var thing = MakeNode(new Vector3(5, 3, 5)).SceneObject;
        thing.AddComponent<CharacterController>().Center = Vector3.UnitY;
        var mover = thing.AddComponent<Mover>();
        thing.AddComponent<MovementController>();
        stage.Step(1.5f);
        Assert.Equal(0, thing.Transform.Position.Y, 0.1f);
        mover.targetVelocity = Vector3.UnitZ * 2;
        stage.Step(1);
        Assert.Equal(7, thing.Transform.Position.Z, 0.3f);
    }

    private static SceneObject MakeFloor()
    {
        var floor = MakeNode(new Vector3(6, 0, -5)).SceneObject;
        var room = floor.AddComponent<BoxCollider>();
        (room.IsTrigger, room.Center, room.Size) = (true, Vector3.UnitY * 0.75f, new Vector3(5, 2.5f, 5)); // it moves before its riders do
        var planks = MakeNode(floor.Transform.Position).SceneObject;
        planks.Transform.SetParent(floor.Transform, true);
        planks.Layer = LayerSystem.NameToLayer(LayerSystem.Layers.Terrian);
        var body = planks.AddComponent<BoxCollider>();
        (body.Center, body.Size) = (Vector3.UnitY * -0.1f, new Vector3(5, 0.2f, 5));
        return floor;
    }

    private static Transform MakeNode(Vector3 place)
    {
        var node = new SceneObject("Node").Transform;
        node.Position = place;
        return node;
    }

    private void Ride(float seconds)
    {
        for (var time = 0f; time < seconds; time += ActorStage.Frame)
        {
            stage.Step(ActorStage.Frame);
            OrganHandler.Instance.Update();
        }
    }
}
