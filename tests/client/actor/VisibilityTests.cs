namespace Game.Tests;

/// <summary>Who of many is shown.</summary>
public sealed class VisibilityTests : IDisposable
{
    private readonly ActorStage stage = new();
    private readonly int wanted = GameLevelManager.GameLevelVariable.PeopleNum;
    private readonly Camera camera = new SceneObject("Camera").AddComponent<Camera>();

    public VisibilityTests()
    {
        CamerasMgr.CameraMain = camera;
        (camera.Transform.Position, camera.Transform.Forward) = (new Vector3(0, 3, -12), Vector3.UnitZ);
        stage.Actor.FixTransform.Position = new Vector3(0, 0, -5);
        GameLevelManager.GameLevelVariable.PeopleNum = 2;
    }

    public void Dispose()
    {
        GameLevelManager.GameLevelVariable.PeopleNum = wanted;
        ActorVisibleManager.Instance.ClearAVC();
        stage.Dispose();
    }

    [Fact]
    public void PeopleAreShownWhileThereIsRoomAndTheyAreNear()
    {
        var people = Enumerable.Range(0, 3).Select(i => Add(100 + i, new Vector3(i, 0, -3), ActorType.CityPlayer)).ToList();
        var helper = Add(200, new Vector3(2, 0, -4), ActorType.NPC);
        var pet = Add(300, new Vector3(3, 0, -4), ActorType.CityPet, 102);
        Assert.Equal([true, true, false], people.Select(IsSeen));
        Assert.True(IsSeen(helper)); // whom the tasks need is always there
        Assert.False(IsSeen(pet)); // as its owner

        people[0].Position = new Vector3(0, 0, 12);
        stage.Step(1.5f);
        Assert.Equal([false, true, false], people.Select(IsSeen)); // the helper takes a place, too
        ActorVisibleManager.Instance.Remove(helper);
        ActorVisibleManager.Instance.SetShow(200, false, true);
        stage.Step(1.5f);
        Assert.Equal([false, true, true], people.Select(IsSeen));
        Assert.True(IsSeen(pet));
    }

    [Fact]
    public void WhileThePlayerListensToSomebodyOthersStepOutOfThePicture()
    {
        var other = Add(100, new Vector3(0, 0, -3), ActorType.CityPlayer);
        var speaker = Add(200, new Vector3(2, 0, -4), ActorType.NPC);
        ActorVisibleManager.Instance.IsTalking = true;
        stage.Step(1.5f);
        Assert.Equal((false, true), (IsSeen(other), IsSeen(speaker)));
        ActorVisibleManager.Instance.IsTalking = false;
        stage.Step(1.5f);
        Assert.True(IsSeen(other));
    }

    /// <summary>Between them lies a metre in which nothing changes.</summary>
    [Theory]
    [InlineData(-7.1f, true, true)]
    [InlineData(-7.6f, true, false)]
    [InlineData(-6.4f, false, true)]
    public void WhoStandsBeforeTheCameraIsHidden(float z, bool isShownBefore, bool isShown)
    {
        var other = Add(100, new Vector3(0, 0, isShownBefore ? -3 : -11.5f), ActorType.CityPlayer);
        other.Position = new Vector3(0, 0, z);
        stage.Step(1.5f);
        Assert.Equal(isShown, IsSeen(other));
    }

    /// <summary>The same role may be in a fight with the player then.</summary>
    [Fact]
    public void WhoLeavesTheTownIsHiddenNoMore()
    {
        var other = new EntityCityPlayer { ID = 100 };
        var place = ActorStage.Add<ActorCityPlayer, EntityCityPlayer>(other).FixTransform;
        place.Position = new Vector3(0, 0, -11.5f);
        ActorVisibleManager.Instance.Add(other.ID, place, ActorType.CityPlayer, 0);
        Assert.False(ActorVisibleManager.Instance.IsShow(other.ID));
        other.OnLeaveField();
        Assert.True(ActorVisibleManager.Instance.IsShow(other.ID));
    }

    private static Transform Add(long id, Vector3 place, int type, long owner = 0)
    {
        var model = new SceneObject("Model" + id);
        model.AddComponent<MeshRenderer>();
        model.Transform.Position = place;
        ActorVisibleManager.Instance.Add(id, model.Transform, type, owner);
        return model.Transform;
    }

    private static bool IsSeen(Transform model) => model.GetComponent<MeshRenderer>()!.Enabled;
}
