namespace Engine;

/// <summary>Carries a sprite of an atlas together with the material that images show it with.</summary>
public sealed class SpriteRenderer : Component
{
    [Saved] private Sprite? sprite;
    [Saved] private Material? sharedMaterial;

    public Sprite? Sprite
    {
        get => sprite == null ? null : sprite;
        set => sprite = value;
    }

    /// <summary>None is the interface's own material.</summary>
    public Material? SharedMaterial
    {
        get => sharedMaterial == null ? null : sharedMaterial;
        set => sharedMaterial = value;
    }
}
