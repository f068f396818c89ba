using GameData;

namespace Game;

/// <summary>For animations of a scene: they call these by name with a row of <see cref="CameraAnimation"/>.</summary>
public class ShakeCameraTool : Behaviour
{
    public void OnShakeCamera(int id) => ShakeCamera.Instance?.HandleCameraEffect(id);

    public void OnMoveCamera(int id)
    {
        if (CameraMove.intance is { } camera && DataReader<CameraAnimation>.Get(id) is { } row)
        {
            camera.StartShake(row);
        }
    }
}
