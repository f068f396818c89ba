using Package;

namespace Game;

/// <summary>The player's own role.</summary>
public partial class EntitySelf : EntityPlayer
{
    private bool isSynchronizingServerBattle;

    /// <summary>After a reconnect, until the server's battle has been caught up with.</summary>
    public bool IsSynchronizingServerBattle
    {
        get => isSynchronizingServerBattle;
        set
        {
            var hasEnded = isSynchronizingServerBattle && !value;
            isSynchronizingServerBattle = value;
            if (hasEnded)
            {
                NetworkService.Instance.CurDataServerReconnector?.EndSynchronizeServerBattle();
            }
        }
    }

    /// <summary>What the login tells; place and look come with the first map.</summary>
    public void SetDataByRoleInfo(RoleInfo info)
    {
        ID = info.roleId;
        Name = info.roleName;
        Lv = info.lv;
        TypeID = info.typeId;
        ModelID = info.modelId;
        ExteriorUnit.SetType(info.typeId);
    }

    /// <param name="theClientModelID">a model that the role is changed into, or 0</param>
    public void SetDataByMapObjInfo(MapObjInfo info, bool isClientCreate, int theClientModelID)
    {
        ExteriorUnit.ClientModelID = theClientModelID;
        SetDataByMapObjInfo(info, isClientCreate);
    }

    public override void SetDataByMapObjInfo(MapObjInfo info, bool isClientCreate)
    {
        base.SetDataByMapObjInfo(info, isClientCreate);
        if (Actor is ActorSelf self)
        {
            self.LogicMoveSpeed = MoveSpeed;
            self.EnableCityAutoSendPos();
        }
        InstanceManager.CurrentInstance.SelfInitEnd(this);
    }

    protected override void UpdateActor(Action loadParts)
    {
        var (place, forward) = (Pos, Dir);
        var old = Actor;
        if (AvatarPool.Instance.Get(FixModelID) is not { } actor)
        {
            return;
        }
        Actor = actor;
        actor.theEntity = this;
        if (old)
        {
            EngineObject.Destroy(old);
        }
        actor.Name = ID.ToString();
        (Pos, Dir) = (place, forward);
        actor.LogicMoveSpeed = MoveSpeed;
        actor.CastAction("idle");
        actor.EnableCityAutoSendPos();
        loadParts();
        EventDispatcher.Broadcast(EventNames.ActSelfChanged);
        EventDispatcher.Broadcast(EventNames.TraSelfChanged);
        EventDispatcher.Broadcast(CameraEvent.SelfRebuild);
    }
}
