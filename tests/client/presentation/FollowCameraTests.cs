using GameData;

namespace Game.Tests;

/// <summary>The role stands at z = -5 and looks along z, the camera 7 metres behind and 3 above it.</summary>
public sealed class FollowCameraTests : IDisposable
{
    private readonly ActorStage stage = new();
    private readonly ActorSelf actor;
    private readonly Transform root = new SceneObject("MainCamera").Transform;
    private readonly FollowCamera camera;

    public FollowCameraTests()
    {
        actor = stage.Actor;
        MySceneManager.Instance.CurSceneID = 7;
        Tables.Fill(new GameData.Scene { id = 7, LockLookPoint = "0;0;100", CameraDistance = 7, CameraHeight = 3, cameraAngle = 1.5f, cameraDefaultAngle = 70, CameraPreset = { 0, 0, 0, 0 } });
        Tables.Fill(new GlobalParams { key = "camera_switch_speed", value = "60" });
        Tables.Fill(MakeRow("1_0"), MakeRow("2_0"), MakeRow("2_6", 55), MakeRow("4_0"));
        Tables.Fill(new Monster { id = 1, cameraLock = 5 }, new Monster { id = 2, cameraLock = 6 }, new Monster { id = 3 });
        (CamerasMgr.MainCameraRoot, CamerasMgr.CameraMain) = (root, root.SceneObject.AddComponent<Camera>());
        CameraGlobal.CreateCamera();
        camera = FollowCamera.instance;
    }

    public void Dispose()
    {
        CameraGlobal.DestroyCamera();
        CameraGlobal.isAreaPointBActive = false;
        SystemConfig.IsFindOcclusionByCameraOn = false;
        stage.Dispose();
    }

    [Fact]
    public void WhoRunsAcrossThePictureStaysInIt()
    {
        Assert.True(Vector3.Distance(new Vector3(0, 3, -12), root.Position) < 0.01f);
        actor.CastAction("run");
        actor.MovingDirection = Vector3.UnitX;
        actor.ApplyMovingDirAsForward();
        for (var i = 0; i < 85; i++)
        {
            stage.Step(ActorStage.Frame);
            Assert.InRange(CamerasMgr.CameraMain.WorldToViewportPoint(actor.Transform.Position).X, 0.25f, 0.75f);
        }
        Assert.True(root.Forward.X > 0.3f);
        Assert.InRange(XUtility.DistanceNoY(root.Position, actor.Transform.Position), 6, 8);

        var place = root.Position;
        CameraGlobal.cameraType = CameraType.Timeline;
        stage.Step(0.2f);
        Assert.Equal(place, root.Position);
    }

    /// <summary>The scene's point lies ahead of one camp only.</summary>
    [Fact]
    public void WhoBeginsAtTheOtherEndSeesHisOpponents()
    {
        actor.Transform.Forward = -Vector3.UnitZ;
        stage.Self.IsInBattle = true;
        CameraGlobal.DestroyCamera();
        CameraGlobal.CreateCamera();
        Assert.True(Vector3.Distance(new Vector3(0, 3, 2), root.Position) < 0.01f);
    }

    [Fact]
    public void AWallOpensWhileItHidesTheRole()
    {
        var wall = new SceneObject("wall").AddComponent<BoxCollider>();
        wall.Size = new Vector3(4, 6, 0.2f);
        foreach (var (place, isHiding) in new[] { (-2, false), (-8, true), (-16, false) })
        {
            wall.Transform.Position = new Vector3(0, 0, place);
            stage.Step(ActorStage.Frame);
            Assert.Equal(isHiding, SeeThrough.OpensWalls);
        }
    }

    [Fact]
    public void TheHighestFoeIsKeptInSightAndThenTheNearest()
    {
        var (far, near, boss, harmless) = (Born(1, 9), Born(1, 4), Born(2, 14), Born(3, 1));
        Assert.Equal(2, EntityWorld.Instance.LockOnTarget.TypeID);
        stage.Step(4);
        Assert.Equal(PointBType.boss, camera.pointBTypeCurr);
        Assert.Equal(55, Rotations.Angle(-Vector3.UnitY, root.Forward), 0.1f);

        EventDispatcher.Broadcast(CameraEvent.MonsterDie, boss);
        Assert.Same(near, LockedOn);
        camera.OnSwitchCamera();
        Assert.Same(far, LockedOn);
        camera.OnSwitchCamera();
        Assert.Same(near, LockedOn);

        EngineObject.DestroyNow(near.SceneObject);
        EventDispatcher.Broadcast(CameraEvent.MonsterBorn, 3, harmless);
        camera.OnSwitchCamera();
        Assert.Same(far, LockedOn);

        camera.SetPointBPriority(3);
        stage.Step(ActorStage.Frame);
        Assert.Equal(PointBType.role, camera.pointBTypeCurr);
    }

    /// <summary>A foe who is there first isn't let go for another of the same rank.</summary>
    [Fact]
    public void AnEqualFoeChangesNothing()
    {
        var first = Born(1, 9);
        Born(1, 2);
        Assert.Same(first, LockedOn);
    }

    /// <summary>Waves without a point of their own have that of the wave before.</summary>
    [Theory]
    [InlineData(101, 2, 5)]
    [InlineData(101, 3, 5)]
    [InlineData(101, 4, null)]
    [InlineData(101, 10, 7)]
    [InlineData(104, 2, null)]
    public void AWaveSaysWhereToLook(int type, int wave, int? x)
    {
        Tables.Fill(
            new BoCiBiao { refreshId = 10012, pointB = { 5, 0, 0 } }, new BoCiBiao { refreshId = 100110, pointB = { 7, 0, 0 } }, new BoCiBiao { refreshId = 10014, pointB = { 5, 0 } });
        Tables.Fill(new FuBenJiChuPeiZhi { id = 1001 });
        InstanceManager.ChangeInstanceManager(new InstanceParent { Type = (InstanceType)type, InstanceDataID = 1001 }, false);
        InstanceManager.CurrentCommunicationType = CommunicationType.Server;
        InstanceManager.ServerBatch = wave;
        try
        {
            Assert.Equal(x, CameraGlobal.GetMapPointB()?[0]);
        }
        finally
        {
            InstanceManager.Release();
            InstanceManager.CurrentCommunicationType = CommunicationType.None;
        }
    }

    [Fact]
    public void ABossIsCircledAtItsEntranceAndFacedAfterIt()
    {
        var boss = Born(1, 9);
        boss.Forward = -Vector3.UnitZ;
        CameraRevolve.instance.Init(boss, new Vector3(0, 1, 3), Rotations.FromEuler(0, 180, 0), 1);
        stage.Step(0.5f);
        Assert.InRange(XUtility.DistanceNoY(root.Position, boss.Position), 4, 15);
        stage.Step(0.6f);
        Assert.True(Vector3.Distance(new Vector3(0, 1, 1), root.Position) < 0.01f, root.Position.ToString());
        Assert.True(Vector3.Distance(Vector3.UnitZ, root.Forward) < 0.01f);

        actor.Transform.Position += Vector3.UnitX;
        EventDispatcher.Broadcast(CameraEvent.BossBornEnd, boss);
        stage.Step(ActorStage.Frame);
        Assert.Equal(7, XUtility.DistanceNoY(root.Position, actor.Transform.Position), 0.1f);
        Assert.Equal(0.5f, CamerasMgr.CameraMain.WorldToViewportPoint(boss.Position).X, 0.01f);
    }

    [Fact]
    public void AJumpToAnotherPlaceIsNoMovement()
    {
        stage.Step(1);
        var offset = root.Position - actor.Transform.Position;
        var held = camera.TeleportingStart();
        actor.Transform.Position += new Vector3(8, 0, 3);
        camera.TeleportingEnd(held);
        stage.Step(ActorStage.Frame);
        Assert.True(Vector3.Distance(offset, root.Position - actor.Transform.Position) < 0.02f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AResetTellsWhenTheCameraIsThere(bool isHeldUp)
    {
        root.Position += Vector3.UnitY * 2;
        var isThere = false;
        camera.ResetCameraAsync(900, () => isThere = true);
        camera.SetCameraPosition(7, isHeldUp ? 60 : 3);
        stage.Step(0.3f);
        Assert.False(isThere);
        stage.Step(isHeldUp ? 0.7f : 0.4f);
        Assert.True(isThere);
    }

    [Fact]
    public void ALookAtSomebodyEndsWhereItBegan()
    {
        stage.Step(1);
        var before = root.Position;
        var npc = new SceneObject("npc").Transform;
        npc.Position = new Vector3(4, 0, 0);
        EventDispatcher.Broadcast(CameraEvent.LookAtNpc, 5, npc);
        stage.Step(4);
        Assert.Equal(3, Vector3.Distance(root.Position, npc.Position + Vector3.UnitY * 1.5f), 0.2f);

        EventDispatcher.Broadcast(CameraEvent.LookAtNpc, 0, (Transform)null);
        stage.Step(5);
        Assert.True(Vector3.Distance(before, root.Position) < 0.3f);
        actor.Transform.Position += Vector3.UnitZ * 3;
        stage.Step(1);
        Assert.Equal(before.Z + 3, root.Position.Z, 0.3f);
    }

    [Fact]
    public void WhoStandsBeforeTheCameraIsThinAsLongAsThat()
    {
        SystemConfig.IsFindOcclusionByCameraOn = true;
        root.SceneObject.AddComponent<FindOcclusionByCamera>();
        var monster = Born(3, 0);
        monster.Position = actor.Transform.Position - Vector3.UnitZ;
        var renderer = monster.SceneObject.AddComponent<MeshRenderer>();
        renderer.SharedMaterial = new Engine.Material(Shader.FindBuiltIn("Toon"));
        stage.Step(1.1f);
        Assert.Equal(0.25f, renderer.Material.GetFloat("_Transparency"), 0.01f);
        CameraGlobal.cameraType = CameraType.Timeline;
        stage.Step(1.1f);
        Assert.Equal(1, renderer.Material.GetFloat("_Transparency"), 0.01f);

        CameraGlobal.cameraType = CameraType.Follow;
        stage.Step(1.1f);
        Assert.Equal(0.25f, renderer.Material.GetFloat("_Transparency"), 0.01f);
        monster.Position += Vector3.UnitX * 5;
        stage.Step(1.1f);
        Assert.Equal(1, renderer.Material.GetFloat("_Transparency"), 0.01f);
    }

    /// <summary>The role may run on while the camera comes back to it, and a blow may shake it.</summary>
    [Theory]
    [InlineData(4, 0)]
    [InlineData(0, 0.3f)]
    public void APetHasTheCameraUntilItsEntranceIsOver(float away, float shake)
    {
        stage.Step(1);
        var (offset, forward) = (root.Position - actor.Transform.Position, root.Forward);
        camera.KeepFightView();
        camera.BeginPetEntrance(40);
        Assert.False(InstanceManager.IsAIThinking);
        root.Position += new Vector3(away, away / 4, away);
        root.Forward = Vector3.UnitX;
        camera.EndPetEntrance();
        root.Position += Vector3.UnitY * shake;
        for (var i = 0; i < 26; i++)
        {
            actor.Transform.Position += Vector3.UnitX * 0.1f;
            stage.Step(ActorStage.Frame);
        }
        Assert.True(InstanceManager.IsAIThinking);
        Assert.Equal(0, Vector3.Distance(offset, root.Position - actor.Transform.Position), 0.2f);
        Assert.Equal(0, Vector3.Distance(forward, root.Forward), 0.05f);
    }

    [Fact]
    public void APetThatFallsAtItsEntranceGivesTheScreenBack()
    {
        stage.Step(1);
        camera.KeepFightView();
        camera.BeginPetEntrance(40);
        Assert.True(actor.theEntity.IsIgnoreFormula);
        stage.Step(3);
        Assert.True(InstanceManager.IsAIThinking);
        Assert.False(actor.theEntity.IsIgnoreFormula || UIManagerControl.Instance.IsFakeHideAllUI);
        camera.BeginPetEntrance(40);
        Assert.False(camera.IsPetEntrance);
    }

    [Fact]
    public void APetIsShownCloseWhileItDoesItsBest()
    {
        Tables.Fill(new Pet { id = 4, camManualSkill = { 1, 2, 3, 0.5f, 1, 0.5f } });
        var pet = ActorStage.Add<ActorPet, EntityPet>(new EntityPet { ID = 40, TypeID = 4 });
        var before = root.Position;
        EventDispatcher.Broadcast(CameraEvent.PetUltraSKillEnd, pet.theEntity);
        stage.Step(0.6f);
        var close = root.Position;
        Assert.Equal(2, close.Y - pet.Transform.Position.Y, 0.01f);
        Assert.InRange(XUtility.DistanceNoY(close, pet.Transform.Position), 2.5f, 3);
        stage.Step(0.8f);
        Assert.Equal(close, root.Position);
        stage.Step(0.6f);
        Assert.Equal(0, Vector3.Distance(before, root.Position), 0.05f);
        Assert.Equal(-1, CamerasMgr.CameraMain.CullingMask);
    }

    private static Transform LockedOn => EntityWorld.Instance.LockOnTarget?.Actor?.FixTransform;

    private static Transform Born(int type, float away)
    {
        var monster = ActorStage.Add<ActorMonster, EntityMonster>(new EntityMonster { ID = 100 + type, TypeID = type });
        monster.Transform.Position = new Vector3(0, 0, -5 + away);
        EventDispatcher.Broadcast(CameraEvent.MonsterBorn, type, monster.FixTransform);
        return monster.FixTransform;
    }

    private static camera MakeRow(string type, float angle = 70) => new()
    {
        type = type,
        cameraAngleMin = angle,
        cameraAngleMax = angle,
        cameraPosYMax = 9,
        cameraPosYCorrection = 5,
        pointApointBDistance = 6,
        moveMediumAngle = 4,
        moveSmallAngle = 1,
        moveLargeAngle = 12,
        moveMediumCorrection = 4,
        moveLargeCorrection = 5,
        rotateSmallAngle = 3,
        rotateMediumAngle = 14,
        rotateLargeAngle = 40,
        rotateSmallCorrection = 6,
        rotateMediumCorrection = 22,
        rotateLargeCorrection = 40,
    };
}
