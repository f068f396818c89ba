using GameData;

namespace Game;

/// <summary>Shakes the main camera and switches screen effects on for a time, by the rows of <see cref="CameraAnimation"/>.</summary>
public partial class ShakeCamera : Behaviour
{
    private const string ScreenEffectEvent = "ShaderEffectEvent.CAMERA_ANIMATION_EFFEC";

    /// <summary>A wave goes there, back, to the other side and back; whole waves leave the camera where it was.</summary>
    private const int StepsOfWave = 4;

    /// <summary>Seconds before the end from which each wave is weaker than the one before.</summary>
    private const float FadeTime = 0.8f;
    private const float Fade = 0.8f;

    private readonly Dictionary<int, uint> screenEffects = [];
    private shakeType axis;
    private float swing;
    private float randomRange;
    private float lastRandomStep;
    private float timeLeft;
    private int steps;

    private enum shakeType
    {
        horizontal = 1,
        vertical = 2,
        zoom = 3,
    }

    /// <summary>On the main camera, as soon as there is one.</summary>
    public static ShakeCamera? Instance { get; private set; }

    public bool IsShake { get; private set; }

    public void HandleCameraEffect(int id)
    {
        if (!DataReader<CameraAnimation>.Contains(id))
        {
            return;
        }
        var row = DataReader<CameraAnimation>.Get(id);
        if (row.aniType == 1)
        {
            StartCameraAnimation(row);
        }
        else if (row.aniType == 3)
        {
            row.shader.ForEach(shader => ShowScreenEffect(shader, row.time));
        }
    }

    /// <summary>A shake that runs isn't disturbed by another.</summary>
    public void StartCameraAnimation(CameraAnimation row)
    {
        if (IsShake || row.time <= 0)
        {
            return;
        }
        IsShake = true;
        (axis, swing, randomRange) = ((shakeType)row.type, row.swing * 0.01f, row.rate);
        (timeLeft, steps) = (row.time * 0.001f, 0);
    }

    /// <summary>Screen effects that are on stay until somebody else ends them.</summary>
    public void ResetData()
    {
        foreach (var timer in screenEffects.Values)
        {
            TimerHeap.DelTimer(timer);
        }
        screenEffects.Clear();
    }

    protected override void Awake() => Instance = this;

    protected override void Update()
    {
        if (!IsShake)
        {
            return;
        }
        if (timeLeft <= 0 && steps % StepsOfWave == 0)
        {
            IsShake = false;
            return;
        }
        Transform.Position += GetAxis() * (randomRange > 0 ? NextRandomStep() : NextWaveStep());
        steps++;
        if (timeLeft < FadeTime && steps % StepsOfWave == 0)
        {
            swing *= Fade;
        }
        timeLeft -= FrameClock.DeltaTime;
    }

    private Vector3 GetAxis() => axis switch
    {
        shakeType.horizontal => Transform.Right,
        shakeType.vertical => Transform.Up,
        shakeType.zoom => Transform.Forward,
        _ => Vector3.Zero,
    };

    private float NextWaveStep() => (steps % StepsOfWave) switch
    {
        0 => swing,
        2 => -swing,
        _ => 0,
    };

    /// <summary>Smaller from step to step, to one side and to the other.</summary>
    private float NextRandomStep()
    {
        randomRange *= swing;
        var step = Random.Shared.NextSingle() * randomRange;
        lastRandomStep = lastRandomStep > 0 ? -step : step;
        return lastRandomStep;
    }

    private void ShowScreenEffect(int shader, int time)
    {
        EventDispatcher.Broadcast(ScreenEffectEvent, shader, true);
        if (screenEffects.TryGetValue(shader, out var timer))
        {
            TimerHeap.DelTimer(timer);
        }
        screenEffects[shader] = TimerHeap.AddTimer((uint)time, 0, () => EventDispatcher.Broadcast(ScreenEffectEvent, shader, false));
    }
}
