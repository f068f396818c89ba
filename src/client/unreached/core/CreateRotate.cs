/*
 * Names the events by which the role creation scene talks to its listeners. Each text equals its
 * constant's own name, so renaming a constant also changes the event's key. CameraRate listens to
 * four of them.
 */
namespace Game;

/// <summary>Events of the scene in which a role is created.</summary>
public static class CreateRotate
{
    public const string CameraMoveEnter = nameof(CameraMoveEnter);
    public const string CameraMoveOut = nameof(CameraMoveOut);
    public const string RoleMoveRole = nameof(RoleMoveRole);
    public const string ClickCameraMove = nameof(ClickCameraMove);
    public const string UpdateSwitchMove = nameof(UpdateSwitchMove);
    public const string UpdateSwitchLightDim = nameof(UpdateSwitchLightDim);
    public const string DragRoleAround = nameof(DragRoleAround);
}
