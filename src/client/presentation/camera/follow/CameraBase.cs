namespace Game;

/// <summary>Moves the main camera for the player's role while the game plays.</summary>
public abstract partial class CameraBase : BaseEventListener
{
    protected Transform? role;

    /// <summary>Metres above the role's feet: what it looks at, and where it is; then how far behind.</summary>
    protected float defaultRoleHeight;
    protected float defaultCameraHeight;
    protected float defaultRoleCameraDistance;

    /// <summary>Where the role was at the end of the last step.</summary>
    protected Vector3 rolePositionLast;

    protected override void AddListeners()
    {
        Listen(EventNames.TraSelfChanged, OnTraSelfChanged);
        Listen<Transform>(CameraEvent.BossBornEnd, OnBossBornEnd);
        Listen<EntityPet>(CameraEvent.PetUltraSKillEnd, OnPetUltraSKillEnd);
    }

    protected virtual void OnTraSelfChanged() => role = EntityWorld.Instance.TraSelf;

    protected virtual void OnBossBornEnd(Transform newBoss) => CameraGlobal.cameraType = CameraType.Follow;

    protected void SetRolePositionLast() => rolePositionLast = role ? role.Position : rolePositionLast;

    protected bool IsRoleStand() => role && Flat(role.Position - rolePositionLast).LengthSquared() < 1e-10f;

    /// <summary>Along the ground.</summary>
    protected static Vector3 Flat(Vector3 vector) => vector with { Y = 0 };
}
