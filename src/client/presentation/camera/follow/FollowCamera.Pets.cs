namespace Game;

/// <summary>When a pet has made its entrance the camera goes back to where it stood when the role called it.</summary>
public partial class FollowCamera
{
    private const float ReturnTime = 0.5f;

    /// <summary>Milliseconds after which it ends by itself: a pet that falls meanwhile can't end it.</summary>
    private const uint LongestEntrance = 1500;

    /// <summary>Who comes again in the same fight only lands.</summary>
    private readonly HashSet<long> enteredPets = [];

    private bool isPetSkill;
    private uint entranceTimer;

    /// <summary>The effect on the screen that goes with the entrance.</summary>
    private int bornFxId;

    /// <summary>From the role.</summary>
    private Vector3 fightCameraPosition;
    private Quaternion fightCameraRotation;

    /// <summary>Seconds until it is back there.</summary>
    private float returnLeft;

    public bool IsPetEntrance { get; private set; }

    /// <summary>The role calls a pet.</summary>
    public void KeepFightView()
    {
        if (role)
        {
            (fightCameraPosition, fightCameraRotation) = (Transform.Position - role.Position, Transform.Rotation);
        }
    }

    /// <summary>The fight waits until the camera is back.</summary>
    public void BeginPetEntrance(long pet)
    {
        if (!enteredPets.Add(pet))
        {
            return;
        }
        FinishPetEntrance();
        IsPetEntrance = true;
        bornFxId = PetManager.Instance.PlayScreenFXOfBattle();
        InstanceManager.HoldForEntrance(true);
        entranceTimer = TimerHeap.AddTimer(LongestEntrance, 0, EndPetEntrance);
    }

    public void EndPetEntrance()
    {
        if (!role || !IsPetEntrance)
        {
            return;
        }
        CameraGlobal.cameraType = CameraType.Follow;
        isPetSkill = true;
        returnLeft = ReturnTime;
        SetRolePositionLast();
    }

    /// <summary>Goes with the role meanwhile, so that a running role can't outrun it.</summary>
    private void PetSkill(Transform role, float time)
    {
        var share = time < returnLeft ? time / returnLeft : 1;
        returnLeft -= time;
        Transform.Position = Vector3.Lerp(Transform.Position + role.Position - rolePositionLast, role.Position + fightCameraPosition, share);
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, fightCameraRotation, share);
        if (returnLeft <= 0)
        {
            FinishPetEntrance();
        }
    }

    private void FinishPetEntrance()
    {
        if (!IsPetEntrance)
        {
            return;
        }
        IsPetEntrance = isPetSkill = false;
        TimerHeap.DelTimer(entranceTimer);
        PetManager.Instance.DeleteScreenFXOfBattle(bornFxId);
        InstanceManager.HoldForEntrance(false);
    }
}
