/*
 * Ties the life of an image component to the reference count of its picture. Awake either applies
 * the bound sprite through ResourceManager or counts the picture that is already there, and
 * OnDestroy takes one count back. An Image on the object goes before a RawImage in both. The
 * static methods count textures for raw images elsewhere and let a caller drop the binding before
 * it sets a picture itself.
 */
namespace Game;

/// <summary>
/// Counts which atlas or texture the image on the same object shows, and applies a picture that the template binds by name.
/// Pictures change through <see cref="ResourceManager"/>, which moves the counts.
/// </summary>
public class UIImageRef : Behaviour
{
    /// <summary>
    /// Marks an unbound image; IsBinding treats a null or empty name the same way.
    /// </summary>
    public const string NO_BINDING_RES = "#";

    private const string StencilMaskShader = "Kvx(Mobile)/UI/UIStencilMask";

    /// <summary>After a bound sprite is applied the image takes its size.</summary>
    public bool mSetImgNativeSize;

    public string sprite_name = NO_BINDING_RES;

    private Image mImage;
    private RawImage mRawImage;
    /// <summary>
    /// Set before Awake applies the binding, so whatever runs during that step already sees IsAwake
    /// as true.
    /// </summary>
    private bool _IsAwake;

    public bool IsAwake => _IsAwake;

    public static void AddReferenceCountOfRawImage(RawImage rawImage)
    {
        if (rawImage != null)
        {
            AddReferenceCountOfRawImage(rawImage.Texture);
        }
    }

    /// <summary>
    /// The count is kept under the path found from the texture's name.
    /// MinusReferenceCountOfRawImage builds the same key, so the name must not change in between.
    /// </summary>
    public static void AddReferenceCountOfRawImage(Texture? texture)
    {
        if (texture != null)
        {
            AssetManager.AddAssetRef(FileSystem.GetPath(texture.Name, ""));
        }
    }

    public static void MinusReferenceCountOfRawImage(RawImage rawImage)
    {
        if (rawImage != null && rawImage.Texture != null)
        {
            AssetManager.MinusAssetRef(FileSystem.GetPath(rawImage.Texture.Name, ""));
        }
    }

    /// <summary>The picture is about to be set from outside, so a bound one must not come over it later.</summary>
    public static bool GetIsRefAwakeWithSetNull(SceneObject obj)
    {
        var reference = obj.GetComponent<UIImageRef>();
        if (reference == null)
        {
            return false;
        }
        // If Awake hasn't run yet, clearing the name sends it down its counting branch, where it
        // counts the picture set from outside. False therefore means that there is no component,
        // or that its Awake is still to come.
        reference.sprite_name = NO_BINDING_RES;
        return reference.IsAwake;
    }

    public bool IsBinding() => !string.IsNullOrEmpty(sprite_name) && sprite_name != NO_BINDING_RES;

    public void InitSelf()
    {
        if (IsBinding())
        {
            InitResBinder();
        }
    }

    /// <summary>
    /// Doesn't check the binding itself; InitSelf and Awake do so first.
    /// </summary>
    public void InitResBinder()
    {
        FindImageIfNull();
        FindRawImageIfNull();
        if (mImage != null)
        {
            ResourceManager.SetIconSprite(mImage, sprite_name);
            if (mSetImgNativeSize)
            {
                mImage.SetNativeSize();
            }
        }
        else if (mRawImage != null)
        {
            ResourceManager.SetTexture(mRawImage, sprite_name);
        }
    }

    /// <summary>
    /// Stays null when the object has no Image, in spite of the "!", so callers test the field
    /// afterwards.
    /// </summary>
    public void FindImageIfNull() => mImage = mImage != null ? mImage : GetComponent<Image>()!;

    public void FindRawImageIfNull() => mRawImage = mRawImage != null ? mRawImage : GetComponent<RawImage>()!;

    protected override void Awake()
    {
        _IsAwake = true;
        if (IsBinding())
        {
            // Returns without counting, because ResourceManager moves the counts when it sets the
            // picture; going on would count it twice.
            InitResBinder();
            return;
        }
        FindImageIfNull();
        FindRawImageIfNull();
        if (mImage != null)
        {
            CountImage();
        }
        else if (mRawImage != null)
        {
            CountRawImage();
        }
    }

    protected override void OnDestroy()
    {
        FindImageIfNull();
        FindRawImageIfNull();
        if (mImage != null)
        {
            AssetManager.AssetOfTPManager.Instance.MinusReferenceCount(mImage);
        }
        else
        {
            MinusReferenceCountOfRawImage(mRawImage);
        }
    }

    /// <summary>A mask without a picture would cut everything off.</summary>
    private static bool IsEmptyMask(EngineObject? picture, Material? material) =>
        picture == null && material != null && material.Shader != null && material.Shader.Name == StencilMaskShader;

    private void CountImage()
    {
        if (!IsEmptyMask(mImage.Sprite, mImage.Material))
        {
            AssetManager.AssetOfTPManager.Instance.AddReferenceCount(mImage);
            return;
        }
        var placeholder = ResourceManagerBase.GetNullSprite();
        // The placeholder isn't counted. If there is none, the sprite stays null.
        mImage.Sprite = placeholder != null ? placeholder.Sprite : null;
    }

    private void CountRawImage()
    {
        if (IsEmptyMask(mRawImage.Texture, mRawImage.Material))
        {
            mRawImage.Texture = ResourceManagerBase.GetNullTexture();
        }
        else
        {
            AddReferenceCountOfRawImage(mRawImage);
        }
    }
}
