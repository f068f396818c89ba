namespace Game;

/// <summary>
/// Blurs the world while the camera turns quickly; people and effects stay sharp. It comes and goes gradually and switches
/// itself off.
/// </summary>
public class MobileBlurBlurryCulling() : MobileBlurBlurry(ShaderManager.MobileBlurBlurry_Culling)
{
    /// <summary>Degrees from which on a turn blurs.</summary>
    public const float AngleCameraBlurThreshold = 0.2f;

    private const float LeastAmount = 0.5f;
    private const float MostAmount = 3.5f;

    /// <summary>How much of the way to the wanted amount it goes in a frame.</summary>
    private const float Smoothing = 0.2f;

    public float AmountFinal = 3;

    /// <summary>How fast it comes and goes, a second.</summary>
    public float AmountRate_N2F = 2.8f;
    public float AmountRate_F2N = 4.5f;

    /// <summary>False: it is there and gone at once.</summary>
    public bool EnableSlide = true;

    private float AmountToShader;
    private float AngleEffectByDistance;

    public float AmountNow { get; private set; }

    public bool BlurSwitch { get; private set; }

    protected override RenderTextureFormat SmallFormat => RTFormat;

    public static float CalAngleEffect(float angle, float distanceCamera2Lp) => angle;

    public override void Initialization()
    {
        base.Initialization();
        if (IsInitSuccessed)
        {
            AskForSharpLayers(true);
        }
    }

    public void BlurOnOff(bool bSwitch, float angleEffect) => (BlurSwitch, AngleEffectByDistance) = (bSwitch, angleEffect);

    public override void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        Material?.SetTexture(ShaderPIDManager._CullingTex, RTManagerOfPostProcess.Instance?.RTPostProcess);
        Amount = CalAmount();
        base.RenderImage(source, destination);
    }

    protected override void Update()
    {
        if (!EnableSlide)
        {
            return;
        }
        if (BlurSwitch)
        {
            AmountNow = MathF.Min(AmountNow + FrameClock.DeltaTime * AmountRate_N2F, AmountFinal);
            return;
        }
        AmountNow -= FrameClock.DeltaTime * AmountRate_F2N;
        if (AmountNow <= 0)
        {
            Enabled = false;
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        AmountNow = 0;
        AskForSharpLayers(false);
    }

    private float CalAmount()
    {
        if (!EnableSlide)
        {
            return AmountFinal;
        }
        var wanted = Math.Clamp(AmountNow * AngleEffectByDistance, LeastAmount, MostAmount);
        return AmountToShader += (wanted - AmountToShader) * Smoothing;
    }

    private static void AskForSharpLayers(bool isOn) => EventDispatcher.Broadcast(
        RTManagerOfPostProcess.EventNames.ENABLE_POSTPROCESS_TYPE, isOn, RTManagerOfPostProcess.PostProcessType.MobileBlurBlurry);
}
