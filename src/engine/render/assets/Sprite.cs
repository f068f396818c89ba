namespace Engine;

/// <summary>A rectangle of a texture that interface elements and effects draw.</summary>
public sealed class Sprite : EngineObject
{
    private const uint Kind = 0x31525053; // SPR1

    /// <param name="rect">Pixels of the texture, from its lower left corner.</param>
    public Sprite(Texture texture, Rect rect, Vector4 border = default, Vector2? pivot = null)
    {
        (Texture, Rect, Border, Pivot) = (texture, rect, border, pivot ?? new Vector2(0.5f));
    }

    public Sprite(Texture texture)
        : this(texture, new Rect(0, 0, texture.Width, texture.Height))
    {
    }

    public Texture Texture { get; }

    public Rect Rect { get; }

    /// <summary>Pixels that keep their size when the sprite is stretched: left, bottom, right, top.</summary>
    public Vector4 Border { get; }

    /// <summary>The sprite's own origin, from (0, 0) at the lower left to (1, 1).</summary>
    public Vector2 Pivot { get; }

    public float PixelsPerUnit { get; init; } = 100;

    /// <summary>The rectangle in texture coordinates.</summary>
    public Rect TextureRect => new(Rect.X / Texture.Width, Rect.Y / Texture.Height, Rect.Width / Texture.Width, Rect.Height / Texture.Height);

    /// <summary>Reads a sprite whose texture is named by its path.</summary>
    public static Sprite Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 1);
        var name = reader.ReadString();
        var textureName = reader.ReadString();
        var rect = reader.ReadValue<Rect>();
        var border = reader.ReadValue<Vector4>();
        var pivot = reader.ReadValue<Vector2>();
        var pixelsPerUnit = reader.ReadSingle();
        AssetData.Require(rect.Width > 0 && rect.Height > 0 && pixelsPerUnit > 0, $"the sprite '{name}' has no size");
        var texture = AssetBundle.Find<Texture>(textureName);
        if (texture is null)
        {
            Log.Error($"the sprite '{name}' misses its texture '{textureName}'");
            texture = Texture.White;
        }
        return new Sprite(texture, rect, border, pivot) { Name = name, PixelsPerUnit = pixelsPerUnit };
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 1);
        writer.Write(Name);
        writer.Write(Texture.Name);
        writer.WriteValue(Rect);
        writer.WriteValue(Border);
        writer.WriteValue(Pivot);
        writer.Write(PixelsPerUnit);
    }
}
