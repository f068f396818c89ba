/*
 * Puts a role's own body on its mount and keeps the two together. A FixPuppetModelID other than 0
 * means riding: UpdatePuppetModel then fetches the body, Seat fixes it to the mount, and loadParts
 * dresses it. DropRider undoes this, and runs before each new request. EquipActor, TravelSpeed and
 * SetMoveSpeed choose between mount and foot by that same id.
 */
using GameData;

namespace Game;

/// <summary>While a role rides, its actor is the mount. Its own body sits on it, does as the mount does, and wears its things.</summary>
public abstract partial class EntityRole
{
    private const string RideNode = "ride_node";

    private readonly ActorRequest riderRequest = new();
    /// <summary>
    /// May still hold a destroyed body; PuppetActor turns that into null, so read it through there.
    /// </summary>
    private ActorPuppet? puppetActor;

    /// <summary>The body that sits on the mount; null while there is none, or while it loads.</summary>
    public ActorPuppet? PuppetActor => puppetActor ? puppetActor : null;

    /// <summary>0 for somebody on foot.</summary>
    public int FixPuppetModelID => ExteriorUnit.FinalPuppetModelID;

    /// <summary>What carries weapons and clothes.</summary>
    public Actor? EquipActor => FixPuppetModelID != 0 ? PuppetActor : Actor;

    /// <summary>Centimetres a second: a mount has its own.</summary>
    public int TravelSpeed => FixPuppetModelID != 0 && GameTables.Instance.Row<AvatarModel>(FixModelID) is { speed: > 0 and var speed } ? speed : MoveSpeed;

    /// <summary>
    /// For a rider the given speed is replaced: 400 with a mount of 600 sets 600. If the mount's
    /// row has no speed above 0, the current MoveSpeed is set.
    /// </summary>
    public override void SetMoveSpeed(long state) => base.SetMoveSpeed(FixPuppetModelID != 0 ? TravelSpeed : state);

    public override void SyncPuppetActor() => PuppetActor?.SyncAction();

    private void UpdatePuppetModel(Action loadParts)
    {
        // Comes before the check for 0, so that getting off removes the body too; the parts then
        // go on the role's own model.
        DropRider();
        if (FixPuppetModelID == 0)
        {
            loadParts();
            return;
        }
        riderRequest.Get(PuppetPool.Instance, FixPuppetModelID, rider =>
        {
            puppetActor = rider;
            // The mount may have gone while the body loaded. The newcomer is then dropped again,
            // and no parts are loaded for it.
            if (Actor is not { } mount)
            {
                DropRider();
                return;
            }
            Seat(rider, mount);
            ActorVisibleManager.Instance.RefreshRenderers(ID);
            loadParts();
        });
    }

    private void DropRider()
    {
        riderRequest.GiveUp();
        if (PuppetActor is { } rider)
        {
            EquipCustomizationer.Release();
            // The last mount may have hidden weapon and wing, so both are switched on again for
            // the role on foot.
            EquipCustomizationer.IsShowWeapon = EquipCustomizationer.IsShowWing = true;
            // Taken off the mount before it is destroyed, so it no longer hangs on a model that
            // may live on.
            rider.Transform.SetParent(null);
            rider.DestroyScript();
        }
        puppetActor = null;
    }

    private void Seat(ActorPuppet rider, ActorParent mount)
    {
        rider.Entity = this;
        // A mount without the ride node carries the body at its root. The local values are then
        // reset, so nothing is left of where the body was before.
        rider.Transform.SetParent(XUtility.RecursiveFindTransform(mount.FixTransform, RideNode) ?? mount.FixTransform, false);
        rider.Transform.LocalPosition = Vector3.Zero;
        rider.Transform.LocalRotation = Quaternion.Identity;
        rider.Transform.LocalScale = Vector3.One;
        var row = FindMountActions();
        // Only a 0 in the row hides the weapon, and likewise the wing; without a row both are
        // shown.
        EquipCustomizationer.IsShowWeapon = row is not { IsShowWeapon: 0 };
        EquipCustomizationer.IsShowWing = row is not { IsShowWing: 0 };
        if (row != null)
        {
            rider.InitActionSyncTable(row.DefaultAction, row.SyncAction.Select(pair => KeyValuePair.Create(pair.key, pair.value)));
            // Needs at least three numbers: [0, 0.2, 0] lifts the body by 0.2. With fewer it stays
            // at the node, and further ones are ignored.
            if (row.shifting is [var x, var y, var z, ..])
            {
                rider.Transform.LocalPosition = new Vector3(x, y, z);
            }
        }
        // Last, so the body takes up the mount's action by the table just filled.
        rider.SyncAction();
    }

    /// <summary>Men, women and children sit differently.</summary>
    private ZuoQiDongZuo? FindMountActions()
    {
        var mount = DataReader<AvatarModel>.Get(FixModelID);
        var key = TypeID switch
        {
            1 or 4 or 5 => mount?.mountRuleZ,
            2 or 6 or 7 => mount?.mountRuleP,
            3 or 8 or 9 => mount?.mountRuleC,
            _ => 0,
        };
        // A TypeID of 4 reads mountRuleZ, 7 reads mountRuleP. An unlisted type, a missing mount
        // row or a key of 0 gives null, and Seat then leaves the action table unset.
        return key is > 0 and var id ? DataReader<ZuoQiDongZuo>.Get(id) : null;
    }
}
