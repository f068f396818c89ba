/*
 * Passes moments of a pet's animation on to the camera, the pet manager and event listeners.
 * Entrance, greatest skill and the showing of roles count only where HasStage holds, and
 * OnShowRoles also needs an entrance under way. theEntity must be set before Start, which reads
 * it.
 */
namespace Game;

/// <summary>A pet that fights. In a dungeon its first entrance and its greatest skill have the screen to themselves.</summary>
public class ActorPet : ActorParentContainer<EntityPet>
{
    private const int AimMark = 3028;

    /// <summary>
    /// Makes ActorParent.Update call TurnToTarget after each MoveProcess.
    /// </summary>
    protected override bool TurnsByItself => true;

    private static bool HasStage => InstanceManager.CurrentInstanceType == InstanceType.DungeonNormal;

    public override void OnSkillBegin(SkillBeginCmd cmd) => FollowCamera.instance?.KeepFightView();

    public override void OnBornBegin(BornBeginCmd cmd)
    {
        if (HasStage)
        {
            FollowCamera.instance?.BeginPetEntrance(theEntity.ID);
        }
    }

    public override void OnBornEnd(BornEndCmd cmd)
    {
        if (HasStage)
        {
            FollowCamera.instance?.EndPetEntrance();
        }
    }

    public override void OnUltraSkill(UltraSkillCmd cmd)
    {
        if (HasStage)
        {
            EventDispatcher.Broadcast(CameraEvent.PetUltraSKillEnd, theEntity);
        }
    }

    public override void OnShowRoles(ShowRolesCmd cmd)
    {
        // The pattern is also false when there is no camera.
        if (HasStage && FollowCamera.instance is { IsPetEntrance: true })
        {
            PetManager.SetMainCameraCullingMaskWithActors();
        }
    }

    public override void OnPlaybackSpeed(PlaybackSpeedCmd cmd)
    {
        if (FixAnimator is { } animator)
        {
            // A speed of 1.5 becomes 1 and -1 becomes 0. It goes to the animator alone, so the
            // next UpdateActionSpeed can overwrite it.
            animator.Speed = Math.Clamp(cmd.speed, 0, 1);
        }
    }

    protected override void Start()
    {
        base.Start();
        if (InstanceManager.IsShowPetAimMark(theEntity.IsPlayerMate))
        {
            FixFXSystem.AddAimMark(AimMark);
        }
    }
}
