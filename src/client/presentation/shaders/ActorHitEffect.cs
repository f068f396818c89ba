namespace Game;

/// <summary>A model that was hit lights up for a moment.</summary>
public class ActorHitEffect : Behaviour
{
    private const float SrcPower = 1;
    private const float DstPower = 6;

    /// <summary>Seconds until it is brightest, and again until it is over.</summary>
    private const float Circle = 1 / 15f;

    private readonly List<Material> materials = [];
    private float time;

    /// <summary>A hit during a flash changes nothing.</summary>
    public void SetActorHitEffect()
    {
        if (!Enabled)
        {
            ModelMaterials.Collect(SceneObject, ShaderPIDManager._HitStrength, materials);
            (time, Enabled) = (0, true);
        }
    }

    protected override void Awake() => Enabled = false;

    protected override void Update()
    {
        time += FrameClock.DeltaTime;
        if (time >= Circle * 2)
        {
            Enabled = false;
            return;
        }
        SetHitValue(float.Lerp(DstPower, SrcPower, MathF.Abs(time / Circle - 1)));
    }

    protected override void OnDisable()
    {
        SetHitValue(SrcPower);
        materials.Clear();
    }

    /// <summary>Materials that don't light up stay as they are.</summary>
    public static void SetHitValue(IEnumerable<Material?> materials, float value)
    {
        foreach (var material in materials)
        {
            if (material?.HasProperty(ShaderPIDManager._HitStrength) == true)
            {
                material.SetFloat(ShaderPIDManager._HitStrength, value);
            }
        }
    }

    private void SetHitValue(float value)
    {
        foreach (var material in materials)
        {
            material.SetFloat(ShaderPIDManager._HitStrength, value);
        }
    }
}
