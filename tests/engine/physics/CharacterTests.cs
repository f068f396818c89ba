/*
 * Moves a character controller against boxes, slopes and another character and checks where it
 * ends. The constructor builds the character at the origin, tests add obstacles through AddBox,
 * and Walk splits a speed into frame-long moves and gathers the sides touched. The host is never
 * stepped: Move itself does the work, so positions can be read straight after it.
 */
namespace Engine.Tests;

public class CharacterTests : IDisposable
{
    private const float Frame = 1f / 30;

    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly CharacterController character;

    public CharacterTests()
    {
        character = new SceneObject("character").AddComponent<CharacterController>();
        // With the centre 1 above the object's origin, the character's position is where its feet
        // are, so the heights below can be compared with the tops of boxes.
        character.Center = new Vector3(0, 1, 0);
        character.Radius = 0.4f;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void WallsStopAndTurnTheWayAside()
    {
        AddBox(new Vector3(3, 1, 0), new Vector3(1, 2, 20));

        var touched = Walk(new Vector3(5, 0, 1), 1);

        Assert.Equal(CollisionFlags.Sides, touched);
        // The wall's near face is at 2.5 and the radius is 0.4, hence 2.1. The way along z is not
        // lost: it still covers its full 1.
        Assert.Equal(2.1f, character.Transform.Position.X, 2);
        Assert.Equal(1, character.Transform.Position.Z, 2);
        Assert.Equal(0, character.Transform.Position.Y, 3);
    }

    [Fact]
    public void AThinWallStopsALongMove()
    {
        AddBox(new Vector3(3, 1, 0), new Vector3(0.05f, 2, 20));

        // One move of 20 would end far behind a wall 0.05 thick, so looking at the end position
        // alone would miss it.
        character.Move(new Vector3(20, 0, 0));

        Assert.True(character.Transform.Position.X < 3);
    }

    [Fact]
    public void SmallStepsAreClimbedAndHighOnesNot()
    {
        AddBox(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        // The floor's top is at 0, this step's at 0.2 and the next one's at 0.6, so the height
        // that can be climbed lies between the last two.
        AddBox(new Vector3(3, 0, 0), new Vector3(2, 0.4f, 20));
        AddBox(new Vector3(8, 0, 0), new Vector3(2, 1.2f, 20));

        Walk(new Vector3(3, -1, 0), 1);
        Assert.Equal(0.2f, character.Transform.Position.Y, 2);
        Assert.True(character.IsGrounded);

        Walk(new Vector3(3, -5, 0), 2);
        // The high step begins at 7, less the radius 0.4. Height 0 shows that the character came
        // down from the low step on its way.
        Assert.Equal(6.6f, character.Transform.Position.X, 2);
        Assert.Equal(0, character.Transform.Position.Y, 2);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(60, false)]
    public void SlopesAreClimbedUpToTheirLimit(float degrees, bool climbs)
    {
        var slope = AddBox(new Vector3(10, 0, 0), new Vector3(40, 1, 20)).Transform;
        AddBox(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        slope.LocalEulerAngles = new Vector3(0, 0, degrees);

        Walk(new Vector3(4, -1, 0), 5);

        Assert.Equal(climbs, character.Transform.Position.Y > 1);
    }

    [Fact]
    public void PeopleStopEachOtherUnlessTheyArePassedThrough()
    {
        var other = new SceneObject("other").AddComponent<CharacterController>();
        other.Transform.Position = new Vector3(2, 1, 0);
        var part = new SceneObject("part").AddComponent<BoxCollider>();
        // A collider on the character's own child must not stand in its way.
        part.Transform.SetParent(character.Transform, false);

        Walk(new Vector3(5, 0, 0), 1);
        // The other stands at 2; the radius 0.4 and the other's default 0.5 leave 1.1.
        Assert.Equal(1.1f, character.Transform.Position.X, 2);

        other.SceneObject.Layer = 9;
        Physics.IgnoreLayerCollision(0, 9);
        Walk(new Vector3(1, 0, 0), 1);
        // The layer table is static and outlasts the test, so it is put back before the assertion
        // that could fail.
        Physics.IgnoreLayerCollision(0, 9, false);
        Assert.Equal(2.1f, character.Transform.Position.X, 2);
    }

    private static BoxCollider AddBox(Vector3 center, Vector3 size)
    {
        var box = new SceneObject("box").AddComponent<BoxCollider>();
        box.Transform.Position = center;
        box.Size = size;
        return box;
    }

    private CollisionFlags Walk(Vector3 speed, float seconds)
    {
        var touched = CollisionFlags.None;
        // Adding 1/30 thirty times may end just below 1; the small margin keeps that from giving a
        // 31st move.
        for (var time = 0f; time < seconds - 1e-4f; time += Frame)
        {
            touched |= character.Move(speed * Frame);
        }
        return touched;
    }
}
