/*
 * Adds to a player what holds for the one at this client. SetDataByRoleInfo gives it an identity
 * at login, and SetDataByMapObjInfo fills in the rest on entering a map. Its model comes from
 * AvatarPool, and OnActorChanged makes each new one known to EntityWorld and the camera.
 */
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
            // Only the step from true to false counts as an end; setting false twice tells the
            // reconnector once. The field is written first, so the reconnector already reads
            // false.
            var hasEnded = isSynchronizingServerBattle && !value;
            isSynchronizingServerBattle = value;
            if (hasEnded)
            {
                NetworkService.Instance.CurDataServerReconnector?.EndSynchronizeServerBattle();
            }
        }
    }

    public override bool IsEntitySelfType => true;

    public override bool IsClientDominate => true;

    public override int LayerEntityNumber => 1;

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
        // Set before the rest, because the decorations taken below may already choose a model.
        ExteriorUnit.ClientModelID = theClientModelID;
        SetDataByMapObjInfo(info, isClientCreate);
    }

    public override void SetDataByMapObjInfo(MapObjInfo info, bool isClientCreate)
    {
        base.SetDataByMapObjInfo(info, isClientCreate);
        // On the first map there may be no actor yet; OnActorChanged then makes the same call.
        if (Actor is ActorSelf self)
        {
            self.EnableCityAutoSendPos();
        }
        InstanceManager.CurrentInstance.SelfInitEnd(this);
    }

    protected override ActorParent GetActor()
    {
        var actor = AvatarPool.Instance.Get(FixModelID);
        if (actor)
        {
            actor.theEntity = this;
        }
        return actor;
    }

    protected override void OnActorChanged()
    {
        var actor = (ActorSelf)Actor!;
        (EntityWorld.Instance.ActSelf, EntityWorld.Instance.TraSelf) = (actor, actor.FixTransform);
        actor.EnableCityAutoSendPos();
        // Sent last, when both ActSelf and TraSelf belong to the new model.
        EventDispatcher.Broadcast(CameraEvent.SelfRebuild);
    }
}
