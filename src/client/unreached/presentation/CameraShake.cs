using System.Collections;

namespace Game;

/// <summary>Shakes what a camera sees and leaves the camera where it is, so that nobody who moves it notices.</summary>
public class CameraShake : Behaviour
{
    /// <summary>Seconds of a shake for each of its waves.</summary>
    private const float TimeOfWave = 0.12f;

    /// <summary>Metres below which a shake is over.</summary>
    private const float minShakeValue = 0.001f;

    /// <summary>The main camera, unless the scene names another.</summary>
    public Camera? mainCamera;
    public int time = 2;

    /// <summary>How much along each axis of the camera.</summary>
    public Vector3 shakeDir = Vector3.One;

    /// <summary>Metres.</summary>
    public float distance = 0.1f;

    /// <summary>Radians a second.</summary>
    public float speed = 50;

    /// <summary>The share that each wave loses.</summary>
    public float decay = 0.2f;

    /// <summary>Slow motion shakes less.</summary>
    public bool multiplyByTimeScale;

    private Vector3 offset;
    private bool shaking;
    private bool cancelling;

    public event Action? cameraShakeStarted;

    /// <summary>The one that was switched on last.</summary>
    public static CameraShake? instance { get; private set; }

    public static bool isShaking => instance is { shaking: true };

    public static bool isCancelling => instance is { cancelling: true };

    /// <summary>One that comes during another is dropped.</summary>
    public static void Shake(float time, Vector3 shakeDir, float distance, float speed, float decay, bool multiplyByTimeScale) =>
        instance?.DoShake(time, shakeDir, distance, speed, decay, multiplyByTimeScale);

    /// <param name="time">seconds until the camera is at rest</param>
    public static void CancelShake(float time = 0) => instance?.DoCancelShake(time);

    /// <summary>With the values of this component.</summary>
    public void Shake() => Shake(time, shakeDir, distance, speed, decay, multiplyByTimeScale);

    protected override void OnEnable()
    {
        instance = this;
        mainCamera = mainCamera ? mainCamera : CamerasMgr.CameraMain;
    }

    protected override void OnDisable() => End();

    private void DoShake(float time, Vector3 shakeDir, float distance, float speed, float decay, bool multiplyByTimeScale)
    {
        if (!shaking && !cancelling && mainCamera)
        {
            var scale = multiplyByTimeScale ? FrameClock.TimeScale : AppConst.GlobalTimeScale;
            StartRoutine(DoShake_Internal((int)MathF.Ceiling(time / TimeOfWave), shakeDir * scale, distance, speed, 1 - Math.Clamp(decay, 0, 1)));
        }
    }

    private void DoCancelShake(float time)
    {
        if (!shaking || cancelling)
        {
            return;
        }
        StopAllRoutines();
        StartRoutine(DoResetState(time));
    }

    private IEnumerator DoShake_Internal(int shakes, Vector3 shakeDir, float distance, float speed, float rest)
    {
        shaking = true;
        cameraShakeStarted?.Invoke();
        var sides = new Vector3(RandomSide(), RandomSide(), RandomSide());
        var angle = 0f;
        while (shakes > 0 && distance > minShakeValue)
        {
            var (sin, cos) = MathF.SinCos(angle);
            Move(new Vector3(sin, cos, sin) * sides * shakeDir * distance);
            if (angle > MathF.Tau)
            {
                (angle, distance, shakes) = (0, distance * rest, shakes - 1);
            }
            yield return null;
            angle += FrameClock.DeltaTime * speed;
        }
        End();
    }

    private IEnumerator DoResetState(float time)
    {
        cancelling = true;
        var from = offset;
        for (var passed = 0f; passed < time; passed += FrameClock.DeltaTime)
        {
            Move(Vector3.Lerp(from, Vector3.Zero, passed / time));
            yield return null;
        }
        End();
    }

    private void Move(Vector3 newOffset)
    {
        offset = newOffset;
        mainCamera!.ViewOffset = newOffset;
    }

    private void End()
    {
        if (mainCamera)
        {
            Move(Vector3.Zero);
        }
        shaking = cancelling = false;
    }

    private static float RandomSide() => Random.Shared.Next(2) * 2 - 1;
}
