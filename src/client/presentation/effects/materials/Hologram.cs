/*
 * Initialization gives a model copies of the hologram material, Update writes new line and rim
 * values to them in each frame, and OnDisable returns the model's own materials.
 */
namespace Game;

/// <summary>Shows a person as flickering light.</summary>
public class Hologram() : PostProcessBase(ShaderManager.Hologram)
{
    private const float Diffuse = 0.2f;

    /// <summary>Lines a metre, and how much they flicker.</summary>
    public float m_fClippower = 100;
    public float m_fClipVariance = 5;

    public float m_fRimpower = 1;
    public float m_fRimVariance = 0.5f;

    private readonly BorrowedLook look = new();

    public List<Material> HoloMaterials { get; } = [];

    public void Initialization(Transform tran)
    {
        Initialization();
        if (Material is not { } template)
        {
            return;
        }
        // Frees the former model, which may be another one, before the list of copies is filled
        // anew.
        look.GiveBack();
        template.SetFloat(ShaderPIDManager._DiffuseAmount, Diffuse);
        look.Take(tran.SceneObject, template, HoloMaterials);
    }

    protected override void Update()
    {
        // By default a random value from 97.5 to 102.5, drawn once a frame, so that all parts
        // flicker together.
        var clip = MathF.Max(0, m_fClippower + (Random.Shared.NextSingle() - 0.5f) * m_fClipVariance);
        // Not random: the defaults give a steady 0.75.
        var rim = MathF.Max(0, m_fRimpower - m_fRimVariance / 2);
        foreach (var material in HoloMaterials)
        {
            material.SetFloat(ShaderPIDManager._RimPower, rim);
            material.SetFloat(ShaderPIDManager._ClipPower, clip);
        }
    }

    protected override void OnDisable()
    {
        look.GiveBack();
        base.OnDisable();
    }
}
