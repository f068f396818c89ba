/*
 * Takes the glow's colour from the material at the start, then writes TintColor to each copy in
 * every update.
 */
namespace Game;

/// <summary>Lets the edges of a model glow.</summary>
public class AddMaterial2RimLight : AddMaterialBase
{
    public Color TintColor { get; set; }

    protected override void InitValue(Material look) => TintColor = look.GetColor(ShaderPIDManager._TintColor);

    protected override void Animate(Material shown) => shown.SetColor(ShaderPIDManager._TintColor, TintColor);
}
