using GameData;

namespace Game;

/// <summary>Moves a camera to and fro along one of its axes, a step a frame, as a row of <see cref="CameraAnimation"/> says.</summary>
public abstract class CameraSwing : Behaviour
{
    private shakeType type;

    /// <summary>Metres; above 0 the steps are drawn by chance.</summary>
    private float ran;
    private float pre;

    private enum shakeType
    {
        horizontal = 1,
        vertical = 2,
        zoom = 3,
    }

    public bool IsShake { get; protected set; }

    /// <summary>Not while the game is paused.</summary>
    protected bool IsMoving => IsShake && FrameClock.DeltaTime > 0;

    /// <summary>Metres.</summary>
    protected float shakedis { get; set; }

    /// <summary>Seconds that are left.</summary>
    protected float shakeTime { get; set; }

    /// <summary>A shake that runs isn't disturbed by another.</summary>
    protected bool Begin(CameraAnimation row)
    {
        if (IsShake || row.time <= 0)
        {
            return false;
        }
        (type, shakedis, ran, shakeTime) = ((shakeType)row.type, row.swing * 0.01f, row.rate, row.time * 0.001f);
        return IsShake = true;
    }

    /// <param name="wave">the share of the whole swing, unless chance decides</param>
    protected void Swing(float wave, float scale = 1) =>
        Transform.Position += GetAxis() * (scale * (ran > 0 ? NextRandomStep() : wave * shakedis));

    private Vector3 GetAxis() => type switch
    {
        shakeType.horizontal => Transform.Right,
        shakeType.vertical => Transform.Up,
        shakeType.zoom => Transform.Forward,
        _ => Vector3.Zero,
    };

    /// <summary>Smaller from step to step, to one side and to the other.</summary>
    private float NextRandomStep()
    {
        ran *= shakedis;
        var step = Random.Shared.NextSingle() * ran;
        return pre = pre > 0 ? -step : step;
    }
}
