/*
 * Flies the camera to a pet and back on a timer, and separately thins actors that hide a pet.
 * OnPetUltraSKillEnd answers the event by storing the start pose, the goal pose and three
 * durations, and raises isPetUltraSKill. While that flag is up, PetUltraSKill has to be called
 * once a frame; it advances the clock, blends between the two poses and lowers the flag at the
 * end. DealOcclusion doesn't depend on this flight and remembers only the ids it has thinned.
 */
using GameData;

namespace Game;

/// <summary>A pet's greatest skill: the camera goes close to the pet, holds and goes back.</summary>
public abstract partial class CameraBase
{
    protected bool isPetUltraSKill;

    protected readonly List<RaycastHit> hits = [];

    /// <summary>Who stood between a pet and the camera at the last look.</summary>
    private readonly List<long> monsterIds = [];

    /// <summary>Seconds that the way there, the stay and the way back take.</summary>
    private readonly float[] partTimeTotal = new float[3];
    private float closeUpTotalTime;
    private Vector3 petUltraSkillEndPositionFrom;
    private Vector3 petUltraSkillEndPositionTo;
    private Quaternion PetUltraSKillEndRotationFrom;
    private Quaternion PetUltraSKillEndRotationTo;

    /// <summary>Thins whoever stands between a pet and the camera.</summary>
    public void DealOcclusion(EntityPet pet)
    {
        if (pet.Actor is not { } actor)
        {
            return;
        }
        // Undoes the last look first, so that whoever has stepped out of the line becomes solid
        // again. Ids are looked up anew, and Thin skips those that no longer lead to an actor.
        monsterIds.ForEach(static id => Thin(EntityWorld.Instance.GetEntityByID(id), false));
        monsterIds.Clear();
        CameraGlobal.FindBetween(actor.FixTransform.Position, Transform.Position, hits);
        foreach (var hit in hits)
        {
            if (hit.Collider.GetComponent<ActorCollider>() is { Actor: { } other } && other.GetEntity() is { } entity && entity != pet)
            {
                monsterIds.Add(entity.ID);
                Thin(entity, true);
            }
        }
    }

    protected void PetUltraSKill()
    {
        closeUpTotalTime += FrameClock.DeltaTime;
        var back = partTimeTotal[0] + partTimeTotal[1];
        var end = back + partTimeTotal[2];
        // Share of the way to the pet. With parts of 0.5, 1 and 0.5 seconds it is 0.5 at 0.25 s, 1
        // from 0.5 to 1.5 s, 0.5 again at 1.75 s and 0 from 2 s. A part of length 0 is passed over
        // by the comparisons, so nothing is divided by zero.
        var share = closeUpTotalTime < partTimeTotal[0] ? closeUpTotalTime / partTimeTotal[0]
            : closeUpTotalTime <= back ? 1
            : closeUpTotalTime < end ? (end - closeUpTotalTime) / partTimeTotal[2]
            : 0;
        Transform.Position = Vector3.Lerp(petUltraSkillEndPositionFrom, petUltraSkillEndPositionTo, share);
        Transform.Rotation = Quaternion.Lerp(PetUltraSKillEndRotationFrom, PetUltraSKillEndRotationTo, share);
        if (closeUpTotalTime > back)
        {
            Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.Everything);
        }
        // Lowered only after the pose was set with share 0, so the last step puts the camera
        // exactly where it started.
        isPetUltraSKill = closeUpTotalTime < end;
    }

    private void OnPetUltraSKillEnd(EntityPet pet)
    {
        // The row must hold exactly six numbers; with any other count, or without an actor, no
        // close-up starts and the camera is left alone.
        if (pet.Actor is not { } actor || DataReader<Pet>.Get(pet.TypeID)?.camManualSkill is not [var lookHeight, var height, var distance, var there, var stay, var back])
        {
            return;
        }
        (isPetUltraSKill, closeUpTotalTime) = (true, 0);
        (partTimeTotal[0], partTimeTotal[1], partTimeTotal[2]) = (there, stay, back);
        var place = actor.FixTransform.Position;
        (petUltraSkillEndPositionFrom, PetUltraSKillEndRotationFrom) = (Transform.Position, Transform.Rotation);
        // Stays on the side from which the camera already looks. The flattened forward isn't
        // normalised, so a view 60 degrees below level has length 0.5, and a distance of 4 puts
        // the camera 2 behind the pet.
        petUltraSkillEndPositionTo = place - Flat(Transform.Forward) * distance + Vector3.UnitY * height;
        PetUltraSKillEndRotationTo = Rotations.Look(place + Vector3.UnitY * lookHeight - petUltraSkillEndPositionTo);
        Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.PetUltraSkill);
    }

    private static void Thin(EntityParent? entity, bool isThin)
    {
        if (entity?.Actor is { } actor && actor)
        {
            ShaderEffectUtils.SetIsNearCamera(actor.FixGameObject, isThin);
        }
    }
}
