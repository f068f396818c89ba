namespace Game;

/// <summary>On the stand of the creation scene's figures: drags turn it, and taps on figures become moves of the camera.</summary>
public class RoleRotate : BaseEventListener
{
    /// <summary>Degrees a second for each pixel of a drag.</summary>
    private const float TurnSpeed = -20;

    /// <summary>The camera stands close to a figure.</summary>
    private bool isZoom;

    protected override void Start()
    {
        Listen<Vector2, PlayerCareerType>(CreateRotate.DragRoleAround, OnDragRole);
        Listen<bool>(CreateRotate.ClickCameraMove, ClickBtn);
        Listen<bool>(CreateRotate.UpdateSwitchMove, SwitchState);
    }

    private void ClickBtn(bool isMen)
    {
        EventDispatcher.Broadcast(isZoom ? CreateRotate.CameraMoveOut : CreateRotate.CameraMoveEnter, isMen);
        isZoom = !isZoom;
    }

    private static void SwitchState(bool isMen) => EventDispatcher.Broadcast(CreateRotate.RoleMoveRole, isMen);

    private void OnDragRole(Vector2 delta, PlayerCareerType type)
    {
        if (type == PlayerCareerType.None)
        {
            Transform.Rotate(new Vector3(0, delta.X * FrameClock.DeltaTime * TurnSpeed, 0));
        }
    }
}
