using GameData;
using XEngineCommand;

namespace Game.Tests;

/// <summary>Blows that push, hold and stop, dashes, and turning to whom one fights.</summary>
public sealed class HitTests : IDisposable
{
    private readonly ActorStage stage = new();
    private readonly EntitySelf self;
    private readonly ActorSelf actor;

    public HitTests() => (self, actor) = (stage.Self, stage.Actor);

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(0, "idle", "hit")]
    [InlineData(1, "idle", "float")]
    [InlineData(0, "float", "float")] // who is in the air stays there
    public void TheHeavyAreNotThrownUp(float rate, string now, string shown)
    {
        actor.FloatRate = rate;
        actor.ChangeAction(now, true, true);
        Assert.Equal(shown, actor.GetHitAction("float"));
    }

    [Fact]
    public void APushSlidesAwayFromTheBlowAndTellsItsEndOnce()
    {
        var ends = new List<Vector3>();
        actor.ClientPlayHitMove("hit", Vector3.UnitX, 3, 0.5f, 0, 0, (place, _) => ends.Add(place));
        Assert.True(self.IsHitMoving);
        stage.Step(0.25f);
        Assert.Empty(ends);
        stage.Step(0.4f);
        Assert.InRange(Assert.Single(ends).X, -3.2f, -2.9f);
        Assert.Equal((false, 1), (self.IsHitMoving, MathF.Round(actor.FixTransform.Forward.X)));
    }

    [Theory]
    [InlineData("fixed")]
    [InlineData("missing")] // the model can't show it
    public void WhoCannotBePushedAnswersAtOnce(string reason)
    {
        var ends = 0;
        self.IsFixed = reason == "fixed";
        actor.ClientPlayHitMove(reason == "missing" ? "down" : "hit", Vector3.UnitX, 3, 0.5f, 0, 0, (_, _) => ends++);
        Assert.Equal((1, false), (ends, self.IsHitMoving));
    }

    /// <summary>The server waits for one answer to each.</summary>
    [Fact]
    public void EachPushTellsOnlyItsOwnEnd()
    {
        var ends = new List<int>();
        foreach (var (number, way) in new[] { (1, 1), (2, 0) })
        {
            self.IsHitMoving = true;
            actor.ServerPlayHitMove("hit", Vector3.UnitX, way, 0.1f, 0, 0, (_, _) => ends.Add(number));
            stage.Step(0.3f);
        }
        Assert.Equal([1, 2], ends);
    }

    [Theory]
    [InlineData("frozen")]
    [InlineData("stunned")]
    public void WhoIsHeldOnTheWayTellsWhereItEnded(string state)
    {
        var ends = new List<Vector3>();
        self.IsHitMoving = true;
        actor.ServerPlayHitMove("hit", Vector3.UnitX, 3, 0.5f, 0, 0, (place, _) => ends.Add(place));
        stage.Step(0.2f);
        (self.IsStatic, self.IsDizzy) = (state == "frozen", state == "stunned");
        stage.Step(0.6f);
        Assert.InRange(Assert.Single(ends).X, -1.8f, -0.8f);
        Assert.Equal(ends[0], actor.FixTransform.Position);
    }

    [Fact]
    public void TheDeadStayWhereTheyFell()
    {
        actor.MoveToPoint(new Vector3(8, 0, -5), 0, null);
        stage.Step(0.2f);
        self.IsDead = true;
        var place = actor.Transform.Position;
        actor.ServerPlayHitMove("hit", Vector3.UnitX, 3, 0.5f, 0, 200, null);
        stage.Step(1.2f);
        Assert.Equal("die", actor.CurActionStatus);
        self.IsDead = false;
        stage.Step(0.2f);
        Assert.Equal((place, "idle"), (actor.Transform.Position, actor.CurActionStatus));
    }

    [Fact]
    public void StiffnessHoldsTheActionForItsTime()
    {
        Tables.Fill(new AvatarModel { id = 1, hitstraight = 0 });
        actor.ClientPlayHit("hit", 200, 0, false);
        actor.OnActionStraight(new ActionStraightCmd { rate = 0.5f });
        Assert.Equal((true, 0), (actor.IsStraight, actor.RealActionSpeed));
        actor.CastAction("idle");
        Assert.Equal("hit", actor.CurActionStatus);
        stage.Step(0.25f);
        Assert.Equal((false, 1), (actor.IsStraight, actor.RealActionSpeed));
    }

    /// <summary>The longest first, 50 ms between them, never more than the setting allows.</summary>
    [Fact]
    public void EachHitHoldsThePicture()
    {
        Tables.Fill(new GlobalParams { key = "frame_times_i", value = "2" });
        var ends = 0;
        actor.FreezeFrame(3, 0.1f, 100, [0.5f, 1, 2], 50, () => ends++);
        actor.FreezeFrame(3, 0.1f, 100, [0.5f, 1, 2], 50, () => ends++);
        var speeds = new List<float>();
        for (var i = 0; i < 20; i++)
        {
            stage.Step(ActorStage.Frame);
            if (speeds.LastOrDefault() != actor.RealActionSpeed)
            {
                speeds.Add(actor.RealActionSpeed);
            }
        }
        Assert.Equal([0.1f, 1, 0.1f, 1], speeds);
        Assert.Equal(1, ends);
        actor.FreezeFrame(1, 0.1f, 100, [1], 0, null);
        stage.Step(0.04f);
        actor.ClearFreezeFrame();
        Assert.Equal(1, actor.RealActionSpeed);
    }

    [Theory]
    [InlineData(false, 4.2f)] // to the end of the way
    [InlineData(true, 1.5f)] // until the skill reaches who stands in it
    public void ADashEndsWhereItsSkillReaches(bool hasTarget, float distance)
    {
        Tables.Fill(new GlobalParams { key = "rush_speed_i", value = "12" });
        Tables.Fill(new Skill { id = 3, reach = { 200, 500 } });
        if (hasTarget)
        {
            var other = new EntityCityPlayer { ID = 6 };
            EntityWorld.Instance.AddEntity(other);
            ActorStage.Add<ActorCityPlayer, EntityCityPlayer>(other).Transform.Position = new Vector3(4, 0, -5);
        }
        self.IsAssault = true;
        actor.ClientAssault(6, 3, new Vector3(4.2f, 1, -5)); // as high as whoever stands there on a slope
        stage.Step(0.6f);
        Assert.Equal((false, 0), (self.IsAssault, actor.FixTransform.Forward.Y));
        Assert.InRange(actor.Transform.Position.X, distance - 0.3f, distance + 0.3f);
    }

    /// <summary>Who gets another body on the way could never move again.</summary>
    [Fact]
    public void ADashEndsWithTheBodyThatBeganIt()
    {
        self.IsAssault = true;
        stage.Step(0.1f);
        Assert.False(self.IsAssault);
    }

    /// <summary>The role has another one by then, and the next owner of this one its own speed.</summary>
    [Fact]
    public void ABodyChangedInAFightFadesAndMindsNothing()
    {
        Tables.Fill(new GlobalParams { key = "frame_times_i", value = "2" });
        var animator = actor.FixAnimator!;
        actor.FreezeFrame(1, 0.1f, 1500, [1], 0, null);
        stage.Step(0.1f);
        self.IsInBattle = true;
        self.ExteriorUnit.IsAutoUpdateExterior = true;
        self.ExteriorUnit.ClientModelID = 2;
        stage.Step(0.5f);
        Assert.Equal((null, true), (self.Actor, (bool)actor));
        stage.Step(0.7f);
        Assert.False(actor);
        animator.Speed = 0.7f;
        stage.Step(0.5f);
        Assert.Equal(0.7f, animator.Speed);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(-20)]
    public void ABoltFliesUpAndDownHills(int degrees)
    {
        var hill = new SceneObject("Hill") { Layer = LayerSystem.NameToLayer(LayerSystem.Layers.Terrian) }.AddComponent<BoxCollider>();
        (hill.Size, hill.Transform.Position, hill.Transform.Rotation) = (new Vector3(40, 1, 40), Vector3.UnitY * 8, Rotations.AxisAngle(Vector3.UnitX, degrees));
        var bolt = new SceneObject("Bolt").AddComponent<FXFlight>();
        bolt.Transform.Position = hill.Transform.Position + Vector3.UnitY;
        (bolt.speed, bolt.height) = (10, 1);
        stage.Step(1);
        var place = bolt.Transform.Position;
        Assert.Equal(10, place.Z, 0.5f);
        Assert.True(MathF.Abs(place.Y - 9) > 3);
        Assert.Equal(1, place.Y - MySceneManager.GetTerrainPoint(place.X, place.Z, place.Y).Y, 0.1f);
    }

    [Fact]
    public void TheHitLightUpAndTheGoneFade()
    {
        var material = new Engine.Material(Shader.FindBuiltIn("Toon"));
        var renderer = actor.FixAnimator!.SceneObject.AddComponent<MeshRenderer>();
        renderer.SharedMaterial = material;
        actor.Flash();
        stage.Step(0.06f);
        Assert.InRange(renderer.Material!.GetFloat("_HitStrength"), 4, 6);
        stage.Step(0.12f);
        Assert.Equal(1, renderer.Material.GetFloat("_HitStrength"));

        ShadowController.ShowShadow(0, actor, false, 0);
        var shadow = actor.GetComponentInChildren<ShadowSlicePlane>()!.GetComponent<MeshRenderer>()!;
        actor.FadeDestroyScript();
        stage.Step(0.5f);
        Assert.Equal(0.5f, renderer.Material.GetFloat("_Transparency"), 0.05f);
        Assert.Equal(0.5f, shadow.Material!.Color.A, 0.05f);
        stage.Step(0.7f);
        Assert.False(actor);
        Assert.Equal(1, material.GetFloat("_HitStrength"));
    }
}
