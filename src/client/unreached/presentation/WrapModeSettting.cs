namespace Game;

/// <summary>Says whether a texture goes on beyond its edges or keeps the colour there.</summary>
public class WrapModeSettting : Behaviour
{
    public Texture? targetTex;
    public bool repeat;

    protected override void OnEnable()
    {
        if (targetTex is { } texture && texture)
        {
            texture.Wrap = repeat ? TextureWrap.Repeat : TextureWrap.Clamp;
        }
    }
}
