namespace Game;

/// <summary>Lets a model burn away.</summary>
public class ChangeMaterial2Dissolve : ChangeMaterialBase
{
    /// <summary>1: nothing is left.</summary>
    [field: Saved] public float Amount { get; set; }

    /// <summary>Each part keeps its own picture and colour.</summary>
    protected override Material Copy(Material look, Material? own)
    {
        var copy = new Material(look);
        if (own is not null)
        {
            (copy.MainTexture, copy.Color) = (own.MainTexture, own.Color);
        }
        return copy;
    }

    protected override void Animate(Material shown) => shown.SetFloat(ShaderPIDManager._Amount, Amount);
}
