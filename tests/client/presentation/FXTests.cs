using GameData;
using XEngineCommand;

namespace Game.Tests;

/// <summary>Effects of the world, played with a model whose idle animation takes some seconds.</summary>
public sealed class FXTests : IDisposable
{
    private const int Plain = 1;
    private const int Timed = 2;
    private const int OfAction = 3;
    private const int Lasting = 4;
    private const int Bolt = 5;
    private const int Spark = 6;

    private readonly GameScreen screen = new();
    private readonly Transform host = new SceneObject("Host").Transform;

    public FXTests() => Tables.Fill(
        new Fx { id = Plain, path = "Actor/Prefabs/npc_elder" },
        new Fx { id = Timed, path = "Actor/Prefabs/npc_elder", time = 300 },
        new Fx { id = OfAction, path = "Actor/Prefabs/npc_elder", type1 = 1 },
        new Fx { id = Lasting, path = "Actor/Prefabs/npc_elder", type1 = 2 },
        new Fx { id = Bolt, path = "GameEffect/Prefabs/spirit_bolt" },
        new Fx { id = Spark, path = "GameEffect/Prefabs/sword_hit" });

    private static FXManager Effects => FXManager.Instance;

    public void Dispose()
    {
        Effects.DeleteFXs();
        Tables.Restore();
        screen.Dispose();
    }

    [Fact]
    public void AnEffectEndsAtItsTimeAndTellsOnce()
    {
        var ends = 0;
        var uid = Effects.PlayFXOfDisplay(Timed, null, Vector3.One, Quaternion.Identity, finishCallback: () => ends++);
        Wait(0.2f);
        Assert.Equal(Vector3.One, Effects.GetActorByID(uid)!.Transform.Position);
        Wait(0.2f);
        Effects.DeleteFX(uid);
        Assert.Equal((1, false), (ends, Effects.IsExist(uid)));
        Assert.Equal(0, Effects.PlayFX(Plain, null, default, default, fxClassification: FXClassification.NoPlay));
    }

    /// <summary>The next play of the same object knows nothing of the last.</summary>
    [Fact]
    public void AnEffectGoesWithItsHostOrStaysInTheWorld()
    {
        var attached = Effects.PlayFX(Timed, host, Vector3.UnitX, Quaternion.Identity, scale: 2);
        var following = Effects.PlayFX(Plain, host, default, Quaternion.Identity, syncNode: true);
        Wait(0.1f);
        host.Position = new Vector3(5, 0, 0);
        Wait(0.1f);
        Assert.Equal((6, 2), (Effects.GetActorByID(attached)!.Transform.Position.X, Effects.GetActorByID(attached)!.Scale));
        Assert.Equal(5, Effects.GetActorByID(following)!.Transform.Position.X);
        Effects.DeleteFX(attached);
        Effects.DeleteFX(following);
        var free = Effects.PlayFX(Plain, null, Vector3.Zero, Quaternion.Identity);
        host.Position = new Vector3(9, 0, 0);
        Wait(0.5f);
        Assert.Equal((0, 1), (Effects.GetActorByID(free)!.Transform.Position.X, Effects.GetActorByID(free)!.Scale));
    }

    [Fact]
    public void ASheetOfPicturesRunsThroughOnceAndIsGone()
    {
        var part = new SceneObject("Sheet");
        part.SetActive(false);
        var shown = part.AddComponent<EffectMesh>();
        shown.Material = new Engine.Material(new Shader("SequenceFramesAddProgram"));
        var sheet = part.AddComponent<FXSequenceFrames>();
        (sheet.SizeX, sheet.SizeY, sheet.LoopTime, sheet.IsLoop) = (4, 4, 1.6f, false);
        part.SetActive(true);
        Wait(0.58f);
        Assert.Equal((1, 2), (shown.Material!.GetFloat("_IndexX"), shown.Material.GetFloat("_IndexY")));
        Wait(1.2f);
        Assert.False(sheet.IsPlay || shown.Enabled);
    }

    /// <summary>Whoever asks whether its last one still plays would wait forever.</summary>
    [Fact]
    public void AnEffectIsOverWhenItsHostIsDestroyed()
    {
        var loaded = Effects.PlayFX(Plain, host, default, Quaternion.Identity);
        Wait(0.1f);
        Assert.NotNull(Effects.GetActorByID(loaded));
        var loading = Effects.PlayFX(Spark, host, default, Quaternion.Identity);
        EngineObject.Destroy(host.SceneObject);
        Wait(0.2f);
        Assert.Equal((false, false), (Effects.IsExist(loaded), Effects.IsExist(loading)));
    }

    [Fact]
    public void ABulletTellsWhomItMeetsUntilItsLifeIsOver()
    {
        var target = ActorStage.Add<ActorPet, EntityPet>(new EntityPet { ID = 3 });
        target.ActorCollider!.SetCollider(target, target.FixCharacterController!, 2);
        var hits = new List<ActorParent>();
        var uid = Effects.PlayFX(
            Bolt,
            null,
            target.Transform.Position + Vector3.UnitY,
            Quaternion.Identity,
            bulletLife: 1,
            bulletCallback: (bullet, _, who) =>
            {
                hits.Add(who);
                ((ActorFX)bullet).bulletLife--;
            });
        Wait(0.3f);
        Assert.Equal([target], hits);
        Assert.False(Effects.IsExist(uid));
    }

    [Fact]
    public void EffectsEndWithTheirActionOrTheirBuff()
    {
        var actor = ActorStage.Add<ActorPet, EntityPet>(new EntityPet { ID = 3 });
        actor.CastAction("attack1");
        Send(new PlayActionFXCmd { fxID = OfAction, speed = 2 });
        Send(new PlayActionFXCmd { fxID = Lasting });
        Send(new PlayBuffFXCmd { buffID = 7, fxID = [Plain], scale = 1 });
        Wait(0.3f);
        Assert.Equal([Plain, OfAction, Lasting], Playing());
        actor.ChangeAction("idle", true, true);
        Assert.Equal([Plain, Lasting], Playing());
        Send(new RemoveBuffFXCmd { buffID = 7 });
        Assert.Equal([Lasting], Playing());

        void Send(BaseCommand command) => CommandCenter.ExecuteCommand(actor.FixTransform, command);
        static List<int> Playing() => [.. EngineObject.FindObjectsOfType<ActorFX>().Select(effect => effect.resGUID).Order()];
    }

    [Fact]
    public void AnEffectLastsAsLongAsItsSparksAndLongerWhenItIsSlowed()
    {
        var (quick, slow) = (Effects.PlayFX(Spark, null, default, default), Effects.PlayFX(Spark, null, default, default, rate: 0.25f));
        Wait(0.1f);
        Assert.True(Effects.IsExist(quick));
        Wait(0.3f);
        Assert.Equal((false, true), (Effects.IsExist(quick), Effects.IsExist(slow)));
        Wait(1);
        Assert.False(Effects.IsExist(slow));
    }

    private void Wait(float seconds) => screen.Player.Step((int)(seconds * 30));
}
