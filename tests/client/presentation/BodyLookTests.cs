using GameData;

namespace Game.Tests;

/// <summary>Effects that change how somebody looks.</summary>
public sealed class BodyLookTests : IDisposable
{
    private const int Frozen = 1;
    private const int Burnt = 2;
    private const int Glowing = 3;

    private readonly GameScreen screen = new();
    private readonly SceneObject model = new("Model");
    private readonly MeshRenderer body;
    private readonly Engine.Material own;

    public BodyLookTests()
    {
        Tables.Fill(
            new Fx { id = Frozen, path = "GameEffect/Prefabs/frozen" },
            new Fx { id = Burnt, path = "GameEffect/Prefabs/burnt" },
            new Fx { id = Glowing, path = "GameEffect/Prefabs/super_armour" });
        body = AddPart("Body");
        own = body.Material;
    }

    public void Dispose()
    {
        FXManager.Instance.DeleteFXs();
        Tables.Restore();
        screen.Dispose();
    }

    /// <summary>The ice knows nothing of the fire, and what was saved first is what comes back.</summary>
    [Fact]
    public void TheLastLookWinsAndTheOwnOneReturns()
    {
        var shadow = AddPart("SP");
        var before = shadow.SharedMaterial;
        Play(Burnt);
        Wait(0.75f);
        Assert.Equal(0.5f, body.SharedMaterial.GetFloat("_Amount"), 0.1f);

        var ice = Play(Frozen);
        Assert.True(body.SharedMaterial.HasProperty("_RimPower"));
        Wait(2);
        Assert.True(body.SharedMaterial.HasProperty("_RimPower"));
        Assert.Same(before, shadow.SharedMaterial);

        FXManager.Instance.DeleteFX(ice);
        Assert.Same(own, body.SharedMaterial);
        Assert.Same(own, body.Material);
    }

    [Fact]
    public void AGlowLiesOverTheBodyAsSoonAsThisIsItsOwn()
    {
        var ice = Play(Frozen);
        var glow = Play(Glowing);
        Assert.Single(body.SharedMaterials);

        FXManager.Instance.DeleteFX(ice);
        Wait(0.1f);
        Assert.Equal(2, body.SharedMaterials.Length);
        Assert.Same(own, body.SharedMaterials[0]);

        FXManager.Instance.DeleteFX(glow);
        Assert.Equal([own], body.SharedMaterials);
    }

    [Fact]
    public void WhoComesOutOfLightLooksAsBefore()
    {
        var beam = model.AddComponent<BeamController>();
        beam.Beam(model.Transform, true);
        Assert.Equal(1, beam.EffectMaterials.Single().GetFloat("_DisintegrateAmount"));
        Wait(2.1f);
        Assert.Same(own, body.SharedMaterial);

        beam.Beam(model.Transform, false);
        Wait(2.1f);
        Assert.Equal(1.01f, body.SharedMaterial.GetFloat("_DisintegrateAmount"));
        EventDispatcher.Broadcast(SceneManagerEvent.UnloadScene, 1, 2);
        Assert.Same(own, body.SharedMaterial);
    }

    /// <summary>Models are used again by other kinds of monsters.</summary>
    [Fact]
    public void ColoursOfAKindDontStayOnTheModel()
    {
        ShaderEffectUtils.SetHSV(model, [120, 0.5f, 0.9f]);
        Assert.Equal((120, 0.9f), (own.GetFloat("_HueShift"), own.GetFloat("_Val")));
        ShaderEffectUtils.SetHSV(model, []);
        Assert.Equal((0, 1), (own.GetFloat("_HueShift"), own.GetFloat("_Val")));
    }

    private static void Wait(float seconds) => EngineHost.Current.StepSeconds(seconds);

    private MeshRenderer AddPart(string name)
    {
        var part = new SceneObject(name).AddComponent<MeshRenderer>();
        part.Transform.SetParent(model.Transform);
        part.SharedMaterial = new Engine.Material(Shader.FindBuiltIn("Toon"));
        return part;
    }

    private int Play(int effect)
    {
        var uid = FXManager.Instance.PlayFX(effect, model.Transform, Vector3.Zero, Quaternion.Identity);
        Wait(0.1f);
        return uid;
    }
}
