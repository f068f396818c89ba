namespace Game;

/// <summary>Lets a model fade, and thins it while it stands before the camera.</summary>
public class AdjustTransparency : Behaviour
{
    private const float NearCamera = 0.25f;

    /// <summary>How much of it comes or goes in a second.</summary>
    private const float FadeRate = 1;
    private const float NearCameraRate = 2.27f;

    private readonly List<Material> materials = [];
    private ShadowSlicePlane? shadow;
    private float value = 1;
    private float target = 1;
    private bool isFading;
    private Action? actionFadeFinish;

    /// <summary>Who goes has no line around him.</summary>
    public bool HideOutline => isFading && target == 0;

    /// <summary>Takes a second. A hidden model is whole again when the action runs, which puts it away.</summary>
    public void SetFade(bool isHide, Action? action = null)
    {
        actionFadeFinish = action;
        isFading = true;
        SetTransparency(isHide ? 0 : 1);
    }

    public void SetFadeRightNow(bool isHide)
    {
        Collect();
        target = isHide ? 0 : 1;
        SetValue(target);
    }

    public void SetIsNearCamera(bool isHide)
    {
        if (!isFading)
        {
            SetTransparency(isHide ? NearCamera : 1);
        }
    }

    protected override void Update()
    {
        if (value != target)
        {
            var step = (isFading ? FadeRate : NearCameraRate) * FrameClock.DeltaTime;
            SetValue(MathF.Abs(target - value) <= step ? target : value + MathF.CopySign(step, target - value));
        }
        else if (isFading)
        {
            FadeFinished();
        }
    }

    /// <summary>Whoever put it away doesn't wait for the end.</summary>
    protected override void OnDisable()
    {
        actionFadeFinish = null;
        FadeFinished();
    }

    private void SetTransparency(float newTarget)
    {
        if (newTarget != target)
        {
            Collect();
        }
        target = newTarget;
    }

    private void Collect()
    {
        ModelMaterials.Collect(SceneObject, ShaderPIDManager._Transparency, materials);
        shadow = GetComponentInChildren<ShadowSlicePlane>(true);
    }

    private void FadeFinished()
    {
        isFading = false;
        target = 1;
        SetValue(1);
        var action = actionFadeFinish;
        actionFadeFinish = null;
        action?.Invoke();
    }

    private void SetValue(float newValue)
    {
        value = newValue;
        foreach (var material in materials)
        {
            material.SetFloat(ShaderPIDManager._Transparency, newValue);
        }
        if (shadow)
        {
            shadow.Strength = newValue;
        }
    }
}
