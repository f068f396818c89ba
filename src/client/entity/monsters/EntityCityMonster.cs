using GameData;

namespace Game;

/// <summary>A monster that walks about around a town. The client makes it alone; it fights nobody.</summary>
public partial class EntityCityMonster : EntityParent
{
    /// <summary>Of its animations, per mille.</summary>
    private const int NormalSpeed = 1000;

    private readonly ActorRequest actorRequest = new();
    private string aiType = "";

    public EntityCityMonster()
    {
        BattleBaseAttrs = new BattleBaseAttrs { AttrChangedDelegate = OnAttrChanged };
    }

    public override BattleBaseAttrs BattleBaseAttrs { get; }

    public void SetData(long theID, WildSceneMonsterInfo mData)
    {
        (ID, TypeID, ModelID, aiType) = (theID, mData.id, mData.model, mData.aiId);
        ActSpeed = RealActionSpeed = NormalSpeed;
        RealMoveSpeed = DataReader<AvatarModel>.Get(ModelID)?.speed ?? 0;
        Pos = GetSpawnPosition(MapDataManager.Instance.GetPointDataByGroupKey(mData.sceneId, mData.bornPoint));
        if (DataReader<Monster>.Get(TypeID) is { } row)
        {
            Name = Words.Of(row.name);
            Dir = InstanceManager.GetMonsterFixBornDirection(row.monsterBornDirection, mData.sceneId, Pos, OwnerID, row.scenePoint);
        }
    }

    public override void CreateActor() => actorRequest.Get(CityMonsterPool.Instance, ModelID, SetActor);

    public override void OnLeaveField()
    {
        actorRequest.GiveUp();
        base.OnLeaveField();
    }

    protected override ISubSystem[] CreateSubSystems() => [new CityMonsterAIManager(), new ConditionManager()];

    protected override void InitActorState()
    {
        SetPos(PosDirUtility.ToTerrainPoint(Pos));
        SetDir(Dir);
        PushSpeeds();
        if (GetAIManager() is { } mind)
        {
            mind.Deactive();
            mind.AIType = aiType;
            mind.Active();
        }
    }

    protected override void InitBillboard(ActorParent shown, float height, List<int> bloodBarSize)
    {
        BillboardManager.Instance.AddBillboardsInfo(ActorType.CityMonsterSmall, shown, height, ID, false, true, true);
        HeadInfoManager.Instance.SetName(ID, Name);
    }

    /// <summary>One of the points, by chance; the middle of the scene when there are none.</summary>
    private static Vector3 GetSpawnPosition(List<MapDataManager.MapPoint>? points)
    {
        if (points is not { Count: > 0 })
        {
            return Vector3.Zero;
        }
        var point = points[Random.Shared.Next(points.Count)];
        return new Vector3((float)point.x * 0.01f, 0, (float)point.y * 0.01f);
    }

    private void SetActor(ActorWildMonster actor)
    {
        Actor = actor;
        actor.theEntity = this;
        actor.Name = ID.ToString();
        SetUpModel(actor);
        ResetBillBoard();
        ShadowController.ShowShadow(ID, actor, false, ModelID);
        actor.UpdateLayer();
        actor.SetAllCollider(true);
        actor.CastAction(ActionStatusName.IDLE);
        InitActorState();
        ActorVisibleManager.Instance.Add(ID, actor.FixTransform, ActorType.CityMonsterSmall, 0);
    }
}
