namespace Game;

/// <summary>Always shows its front to the main camera.</summary>
public class CameraFacingBillboard : Behaviour
{
    protected override void Update()
    {
        if (CamerasMgr.CameraMain is { Enabled: true, Transform: var eye })
        {
            Transform.Rotation = Rotations.Look(-eye.Forward, eye.Up);
        }
    }
}
