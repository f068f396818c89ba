using GameData;

namespace Game;

/// <summary>Shakes the main camera and switches screen effects on for a time, by the rows of <see cref="CameraAnimation"/>.</summary>
public class ShakeCamera : CameraSwing
{
    /// <summary>A wave goes there, back, to the other side and back; whole waves leave the camera where it was.</summary>
    private const int StepsOfWave = 4;

    /// <summary>Seconds before the end from which each wave is weaker than the one before.</summary>
    private const float FadeTime = 0.8f;
    private const float Fade = 0.8f;

    /// <summary>The timer that ends each screen effect.</summary>
    private readonly Dictionary<int, uint> cameraShaderTimerList = [];
    private int count;

    /// <summary>On the main camera, as soon as there is one.</summary>
    public static ShakeCamera? Instance { get; private set; }

    public void HandleCameraEffect(int id)
    {
        if (GameTables.Instance.Row<CameraAnimation>(id) is not { } row)
        {
            return;
        }
        if (row.aniType == 1)
        {
            StartCameraAnimation(row);
        }
        else if (row.aniType == 3)
        {
            row.shader.ForEach(shader => ShowScreenEffect(shader, row.time));
        }
    }

    public void StartCameraAnimation(CameraAnimation row)
    {
        if (Begin(row))
        {
            count = 0;
        }
    }

    /// <summary>Screen effects that are on stay until somebody else ends them.</summary>
    public void ResetData()
    {
        foreach (var timer in cameraShaderTimerList.Values)
        {
            TimerHeap.DelTimer(timer);
        }
        cameraShaderTimerList.Clear();
    }

    protected override void Awake() => Instance = this;

    protected override void Update()
    {
        if (!IsMoving)
        {
            return;
        }
        if (shakeTime <= 0 && count % StepsOfWave == 0)
        {
            IsShake = false;
            return;
        }
        Swing((count % StepsOfWave) switch { 0 => 1, 2 => -1, _ => 0 });
        count++;
        if (shakeTime < FadeTime && count % StepsOfWave == 0)
        {
            shakedis *= Fade;
        }
        shakeTime -= FrameClock.DeltaTime;
    }

    private void ShowScreenEffect(int shader, int time)
    {
        EventDispatcher.Broadcast(ShaderEffectEvent.CAMERA_ANIMATION_EFFECT, shader, true);
        if (cameraShaderTimerList.TryGetValue(shader, out var timer))
        {
            TimerHeap.DelTimer(timer);
        }
        cameraShaderTimerList[shader] = TimerHeap.AddTimer(
            (uint)time, 0, () => EventDispatcher.Broadcast(ShaderEffectEvent.CAMERA_ANIMATION_EFFECT, shader, false));
    }
}
