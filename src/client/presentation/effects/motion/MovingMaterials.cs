namespace Game;

/// <summary>The image beside an effect, and textures that move over it.</summary>
public static class MovingMaterials
{
    public static Graphic? FindGraphic(Component beside) => beside.GetComponent<Image>() is { } image ? image : beside.GetComponent<RawImage>();

    /// <summary>Behind its end a texture begins again.</summary>
    public static void SetOffset(Material material, string texture, Vector2 offset)
    {
        if (material.GetTexture(texture) is { } shown)
        {
            shown.Wrap = TextureWrap.Repeat;
        }
        material.SetVector(Shader.OffsetToId(texture), new Vector4(offset, 0, 0));
    }
}
