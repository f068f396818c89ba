using GameData;
using XEngineActor;

namespace Game.Tests;

/// <summary>Models without entities: in views and in cut-scenes.</summary>
public sealed class ActorModelTests : IDisposable
{
    private readonly ActorStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void AModelShowsWithItsFirstAction()
    {
        var model = ActorStage.AddModel(ActorModelType.UI);
        Assert.False(model.IsShowing);
        model.ChangeToIdle();
        Assert.False(model.IsShowing);
        stage.Step(0.1f);
        Assert.True(model.IsShowing);

        var ends = 0;
        model.PlayActionImmediate("attack1", () => ends++);
        stage.Step(0.5f);
        Assert.Equal(("attack1", 0), (model.CurActionName, ends));
        stage.Step(0.7f);
        Assert.Equal(("idle", 1), (model.CurActionName, ends));
        model.PlayActionImmediate("somersault", () => ends++);
        Assert.Equal(("idle", 2), (model.CurActionName, ends));
    }

    [Fact]
    public void AModelIsSeenAgainWhenItIsSwitchedOnAgain()
    {
        var model = ActorStage.AddModel(ActorModelType.UI);
        model.PreciseSetAction("attack1");
        stage.Step(0.1f);
        model.SceneObject.SetActive(false);
        model.SceneObject.SetActive(true);
        stage.Step(0.1f);
        Assert.True(model.IsShowing);
    }

    [Fact]
    public void ActorsOfCutScenesDoOneThingAfterTheOther()
    {
        var model = ActorStage.AddModel(ActorModelType.CG);
        List<string> done = [];
        model.SetAction("attack1", () =>
        {
            done.Add("attack1");
            model.SetAction("attack2", () => done.Add("attack2"));
        });
        stage.Step(1.5f);
        Assert.Equal("attack2", model.CurActionName);
        stage.Step(1);
        Assert.Equal("idle", model.CurActionName);
        Assert.Equal(["attack1", "attack2"], done);

        model.SetAction("attack1", () => done.Add("broken off"));
        model.SetAction("victory", null);
        stage.Step(1.5f);
        Assert.Equal(("victory", "broken off"), (model.CurActionName, done[^1]));
    }

    [Fact]
    public void TheNextWalkMayBeginWhereTheLastOneEnds()
    {
        var model = ActorStage.AddModel(ActorModelType.CG);
        var arrivals = 0;
        Assert.True(model.SetPosition(new Vector3(-5, 0, -5)));
        model.MoveTo(new Vector3(-1, 0, -5), 4, () =>
        {
            arrivals++;
            model.MoveTo(new Vector3(-5, 0, -5), 4, () => arrivals++);
        });
        stage.Step(1.2f);
        Assert.Equal(1, arrivals);
        stage.Step(1.2f);
        Assert.Equal(2, arrivals);
        Assert.Equal(-5, model.Transform.Position.X, 0.1f);
        Assert.False(model.SetPosition(new Vector3(100, 0, 0)));
    }

    [Fact]
    public void ASkillHitsTheModelsInItsArea()
    {
        Tables.Fill(new Skill { id = 7, attAction = "skill1", effect = { 71 } });
        Tables.Fill(new Effect
        {
            id = 71,
            type1 = 1,
            @base = 1,
            time = 2,
            interval = 500,
            range = { 1, 500, 360 },
            range2 = { -1, 200, 360 },
            hitAction = "float2",
            hitMove = { -2, 0.5f },
        });
        var caster = ActorStage.AddModel(ActorModelType.UI);
        var (near, far) = (ActorStage.AddModel(ActorModelType.UI), ActorStage.AddModel(ActorModelType.UI));
        near.Transform.Position += new Vector3(1, 0, 0);
        far.Transform.Position += new Vector3(3, 0, 0);
        caster.candidates.AddRange([near, far]);

        var hasEnded = false;
        caster.PlaySkillImmediate(DataReader<Skill>.Get(7)!, () => hasEnded = true);
        Assert.Equal(("", "float"), (near.CurActionName, far.CurActionName));
        stage.Step(0.45f);
        Assert.Equal(4.8f, far.Transform.Position.X, 0.15f);
        Assert.True(far.Transform.Forward.X < -0.9f);
        stage.Step(0.7f);
        Assert.True(hasEnded);
    }
}
