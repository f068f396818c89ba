using GameData;

namespace Game;

/// <summary>Another player in the town. It touches nothing of the engine before it is shown: spare ones are made on any thread.</summary>
public partial class EntityCityPlayer : EntityRole
{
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
        CancelGetActor();
        EquipCustomizationer.Release();
        ExteriorUnit.Reset();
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

    protected override void GetActor(Action<ActorParent> callback)
    {
        if (CityPlayerPool.Instance.Get(FixModelID) is { } actor)
        {
            actor.theEntity = this;
            callback(actor);
        }
    }

    protected override void CancelGetActor()
    {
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
        Decorations = null;
        (Pos, Dir) = (Vector3.Zero, Vector3.Zero);
        return id;
    }
}
