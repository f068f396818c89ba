using GameData;

namespace Game;

/// <summary>Another player in the town. It touches nothing of the engine before it is shown: spare ones are made on any thread.</summary>
public partial class EntityCityPlayer : EntityRole
{
    private int levelUpFxID;

    public EntityCityPlayer()
    {
        SimpleBaseAttrs = new SimpleBaseAttrs { AttrChangedDelegate = OnAttrChanged };
    }

    public override SimpleBaseAttrs SimpleBaseAttrs { get; }

    public override bool IsEntityCityPlayerType => true;

    protected override ISimpleBaseAttr SimpleAttrs => SimpleBaseAttrs;

    protected override IClientBaseAttr RealSpeeds => SimpleBaseAttrs;

    public override void OnLeaveField()
    {
        FXManager.Instance.DeleteFX(levelUpFxID);
        if (Actor is { } actor)
        {
            FXManager.Instance.PlayFX(SpecialConstFXID.CityEntityDisappear, null, actor.FixTransform.Position, Quaternion.Identity);
        }
        base.OnLeaveField();
    }

    protected override void AddNetworkListener()
    {
        base.AddNetworkListener();
        AddNetworkMoveRotateTeleportGoUpAndDownListener();
        AddNetworkDecorationChangedListener();
    }

    protected override void RemoveNetworkListener()
    {
        base.RemoveNetworkListener();
        RemoveNetworkMoveRotateTeleportGoUpAndDownListener();
        RemoveNetworkDecorationChangedListener();
    }

    protected override void InitActorState()
    {
        base.InitActorState();
        if (Actor is { } actor)
        {
            ActorVisibleManager.Instance.Add(ID, actor.FixTransform, ActorType.CityPlayer, 0);
        }
    }

    /// <summary>At once: in a fight the same role is there again in this very frame, and mustn't be hidden.</summary>
    protected override void ReleaseActorState()
    {
        if (Actor is { } actor)
        {
            ActorVisibleManager.Instance.Remove(actor.FixTransform);
        }
        base.ReleaseActorState();
    }

    protected override void GetActor(Action<ActorParent> callback) => actorRequest.Get(CityPlayerPool.Instance, FixModelID, actor =>
    {
        actor.theEntity = this;
        callback(actor);
    });

    protected override void InitBillboard(ActorParent shown, float height, List<int> bloodBarSize)
    {
        BillboardManager.Instance.AddBillboardsInfo(ActorType.CityPlayer, shown, height, ID, false, true, !IsDead);
        FillPlate();
    }

    protected override void OnChangeLv(long oldValue, long newValue)
    {
        base.OnChangeLv(oldValue, newValue);
        if (Actor is { } actor && ActorVisibleManager.Instance.IsShow(ID) && !FXManager.Instance.IsExist(levelUpFxID))
        {
            levelUpFxID = FXManager.Instance.PlayFX(SpecialConstFXID.CityEntityPlayerLevelUp, actor.FixTransform, Vector3.Zero, Quaternion.Identity);
        }
    }

    /// <summary>It goes back to the spare ones.</summary>
    protected override void ReleaseEntityData() => EntityWorld.Instance.ReuseCityPlayer(this, ResetEntity());

    /// <summary>The next role may come without some of this.</summary>
    /// <returns>the id that it had</returns>
    private long ResetEntity()
    {
        var id = ID;
        ID = 0;
        SimpleBaseAttrs.ResetAllAttrs();
        ExteriorUnit.Reset();
        EquipCustomizationer.Forget();
        Decorations = null;
        (Pos, Dir) = (Vector3.Zero, Vector3.Zero);
        return id;
    }
}
