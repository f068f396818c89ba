namespace Game;

/// <summary>When a pet has made its entrance the camera goes back to where it stood when the role called it.</summary>
public partial class FollowCamera
{
    private const float ReturnTime = 0.5f;

    private bool isPetSkill;

    /// <summary>The effect on the screen that goes with the entrance.</summary>
    private int bornFxId;

    /// <summary>From the role.</summary>
    private Vector3 fightCameraPosition;
    private Quaternion fightCameraRotation;

    // Metres and degrees a second.
    private float smoothingMoveSpeed;
    private float smoothingRotateAngle;

    /// <summary>The role calls a pet.</summary>
    public void KeepFightView()
    {
        if (role)
        {
            (fightCameraPosition, fightCameraRotation) = (Transform.Position - role.Position, Transform.Rotation);
        }
    }

    /// <summary>Nobody else acts until the camera is back.</summary>
    public void BeginPetEntrance()
    {
        bornFxId = PetManager.Instance.PlayScreenFXOfBattle();
        Utils.PauseAI(true);
    }

    public void EndPetEntrance()
    {
        if (!role)
        {
            return;
        }
        CameraGlobal.cameraType = CameraType.Follow;
        isPetSkill = true;
        smoothingMoveSpeed = Vector3.Distance(Transform.Position, role.Position + fightCameraPosition) / ReturnTime;
        smoothingRotateAngle = Rotations.Angle(Transform.Rotation, fightCameraRotation) / ReturnTime;
        SetRolePositionLast();
    }

    /// <summary>Goes with the role meanwhile, so that a running role can't outrun it.</summary>
    private void PetSkill(Transform role, float time)
    {
        Transform.Position += role.Position - rolePositionLast;
        var way = role.Position + fightCameraPosition - Transform.Position;
        var step = smoothingMoveSpeed * time;
        Transform.Position += way.Length() <= step ? way : Vector3.Normalize(way) * step;
        Transform.Rotation = Rotations.Towards(Transform.Rotation, fightCameraRotation, smoothingRotateAngle * time);
        if (way.Length() <= step && Rotations.Angle(Transform.Rotation, fightCameraRotation) < 0.1f)
        {
            isPetSkill = false;
            PetManager.Instance.DeleteScreenFXOfBattle(bornFxId);
            Utils.PauseAI(false);
        }
    }
}
