/*
 * Lays a copy of the dissolving material over each renderer, and waits while another effect has
 * the model. The properties stand between the two steps: InitValue fills them from the material at
 * the start, and Animate writes them to the copies in each update, with whatever has changed them
 * meanwhile.
 */
namespace Game;

/// <summary>Covers a model with flames or the like, which burn away.</summary>
public class AddMaterial2Dissolve : AddMaterialBase
{
    public Color TintColor { get; set; }

    /// <summary>1: nothing of the cover is left.</summary>
    public float Amount { get; set; }

    /// <summary>How soft its edges are.</summary>
    public float StartAmount { get; set; }

    public float Illuminate { get; set; }

    public float RimBrightnessRatio { get; set; }

    /// <summary>
    /// Runs as the cover begins, so values set on the properties before that are replaced.
    /// </summary>
    protected override void InitValue(Material look)
    {
        TintColor = look.GetColor(ShaderPIDManager._TintColor);
        (Amount, StartAmount) = (look.GetFloat(ShaderPIDManager._Amount), look.GetFloat(ShaderPIDManager._StartAmount));
        (Illuminate, RimBrightnessRatio) = (look.GetFloat(ShaderPIDManager._Illuminate), look.GetFloat(ShaderPIDManager._RimBrightnessRatio));
    }

    protected override void Animate(Material shown)
    {
        shown.SetColor(ShaderPIDManager._TintColor, TintColor);
        shown.SetFloat(ShaderPIDManager._Amount, Amount);
        shown.SetFloat(ShaderPIDManager._StartAmount, StartAmount);
        shown.SetFloat(ShaderPIDManager._Illuminate, Illuminate);
        shown.SetFloat(ShaderPIDManager._RimBrightnessRatio, RimBrightnessRatio);
    }
}
