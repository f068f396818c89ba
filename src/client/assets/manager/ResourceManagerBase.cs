namespace Game;

public abstract class ResourceManagerBase
{
    public const string NullTextureName = "EmptyTexture";
    public const string NullIconName = "Empty";

    protected static Texture? NullTexture;
    protected static SpriteRenderer? NullSprite;

    public static SpriteRenderer GetNullSprite()
    {
        if (NullSprite == null)
        {
            NullSprite = AssetManager.AssetOfTPManager.Instance.GetSpriteRenderer(NullIconName);
        }
        return NullSprite!;
    }

    public static Texture GetNullTexture()
    {
        if (NullTexture == null)
        {
            NullTexture = AssetManager.GetTexture(NullTextureName);
        }
        return NullTexture!;
    }
}
