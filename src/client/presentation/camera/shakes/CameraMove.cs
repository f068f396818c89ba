using GameData;

namespace Game;

/// <summary>Sways the main camera widely, as on a ship; a row's revolution says how fast.</summary>
public class CameraMove : CameraSwing
{
    private const float Scale = 10;
    private const float StartAngle = 90;

    /// <summary>Degrees a step.</summary>
    private float shakeCycle;
    private float angle;

    /// <summary>Null in scenes that don't sway.</summary>
    public static CameraMove? intance { get; private set; }

    public void StartShake(CameraAnimation row)
    {
        if (Begin(row))
        {
            (angle, shakeCycle) = (StartAngle, row.revolution * 90);
        }
    }

    protected override void Awake() => intance = this;

    protected override void Update()
    {
        if (!IsMoving)
        {
            return;
        }
        if (shakeTime <= 0)
        {
            IsShake = false;
            return;
        }
        shakeTime -= FrameClock.DeltaTime;
        angle += shakeCycle;
        Swing(MathF.Sin(angle * MathF.PI / 180), Scale);
    }

    protected override void OnDestroy() => intance = null;
}
