/*
 * Puts plain copies of the ice material on a model, without the pictures it had, and takes the
 * model over from another effect if need be. Colours and rim values are read from the material at
 * the start.
 */
namespace Game;

/// <summary>Turns a model to ice.</summary>
public class ChangeMaterial2Freeze : ChangeMaterialBase
{
    public Color TintColor { get; set; }

    public Color RimColor { get; set; }

    public float RimPower { get; set; }

    public float RimBrightnessRatio { get; set; }

    protected override void InitValue(Material look)
    {
        (TintColor, RimColor) = (look.GetColor(ShaderPIDManager._TintColor), look.GetColor(ShaderPIDManager._RimColor));
        (RimPower, RimBrightnessRatio) = (look.GetFloat(ShaderPIDManager._RimPower), look.GetFloat(ShaderPIDManager._RimBrightnessRatio));
    }

    /// <summary>
    /// Called for each copy in every update, so a change to a property shows in the next one.
    /// </summary>
    protected override void Animate(Material shown)
    {
        shown.SetColor(ShaderPIDManager._TintColor, TintColor);
        shown.SetColor(ShaderPIDManager._RimColor, RimColor);
        shown.SetFloat(ShaderPIDManager._RimPower, RimPower);
        shown.SetFloat(ShaderPIDManager._RimBrightnessRatio, RimBrightnessRatio);
    }
}
