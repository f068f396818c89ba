/*
 * Polls one key each frame and, on a release that counts, writes null to the bound member unless
 * the UI is locked.
 */
namespace Foundation.Core.Databinding;

/// <summary>Calls a method of the model when a key is released, or released twice in a row.</summary>
public class KeyBinder : BindingBase
{
    private const float DoubleSeconds = 0.2f;

    public BindingInfo CommandBinding = new();
    public Key Key;
    public bool RequireDouble;

    /// <summary>
    /// Makes the gap to the first release infinite, so it cannot count as a second.
    /// </summary>
    private float lastHit = float.NegativeInfinity;

    public override void InitBinding()
    {
    }

    public void Call()
    {
        if (!UIStateSystem.IsEventSystemLock(false))
        {
            SoundManager.PlayUI(SceneObject);
            SetValue(CommandBinding.MemberName, null);
        }
    }

    protected override void Update()
    {
        if (!Input.GetKeyUp(Key))
        {
            return;
        }
        var isSecond = FrameClock.UnscaledTime - lastHit < DoubleSeconds;
        // A completed pair resets the time, so a third quick release begins a new pair.
        lastHit = isSecond ? float.NegativeInfinity : FrameClock.UnscaledTime;
        if (isSecond || !RequireDouble)
        {
            Call();
        }
    }
}
