/*
 * Model values reach the slider through the Update methods, and the slider's changes go back
 * through HandleChange. InitBinding hooks up both directions.
 */
namespace Foundation.Core.Databinding;

/// <summary>Keeps a number of the model and its slider in step.</summary>
public class SliderBinder : BindingBase
{
    [NotSaved] public Slider Target;
    public BindingInfo ValueBinding = new();
    public BindingInfo EnabledBinding = new();
    public BindingInfo MinValue = new();
    public BindingInfo MaxValue = new();

    /// <summary>Seconds between two sounds of a drag.</summary>
    public float SoundLag = 0.5f;

    /// <summary>The slider only shows.</summary>
    public bool ReadOnly;

    private float NextSwipe;

    public override void InitBinding()
    {
        // Holds back the first sound for SoundLag seconds too, so changes right after binding make
        // none.
        NextSwipe = FrameClock.UnscaledTime + SoundLag;
        ValueBinding.Action = UpdateSlider;
        EnabledBinding.Action = UpdateEnabled;
        MinValue.Action = UpdateMin;
        MaxValue.Action = UpdateMax;
        Target = GetComponent<Slider>()!;
        if (Target != null)
        {
            Target.ValueChanged += HandleChange;
        }
    }

    public void UpdateSlider(object? value)
    {
        if (Target != null && value != null)
        {
            // The value must be a boxed float; a boxed int fails the cast.
            Target.Value = (float)value;
        }
    }

    public void UpdateMin(object? value)
    {
        if (Target != null && value != null)
        {
            Target.MinValue = (float)value;
        }
    }

    public void UpdateMax(object? value)
    {
        if (Target != null && value != null)
        {
            Target.MaxValue = (float)value;
        }
    }

    public void UpdateEnabled(object? value)
    {
        if (Target != null && value != null)
        {
            Target.Interactable = (bool)value;
        }
    }

    public void HandleChange(float value)
    {
        if (ReadOnly)
        {
            return;
        }
        if (UIStateSystem.IsEventSystemLock(false))
        {
            // The change is not passed on while the UI is locked; the slider has already moved, so
            // the binding is read again.
            ReadAgain(ValueBinding);
            return;
        }
        // Limits the sounds only, not the writes. With a lag of 0.5, changes at 1.0, 1.2 and 1.6
        // seconds sound at 1.0 and 1.6.
        if (NextSwipe < FrameClock.UnscaledTime)
        {
            SoundManager.PlayUI(SceneObject);
            NextSwipe = FrameClock.UnscaledTime + SoundLag;
        }
        SetValue(ValueBinding.MemberName, value);
    }
}
