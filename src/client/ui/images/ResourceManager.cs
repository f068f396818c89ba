using GameData;

namespace Game;

/// <summary>What views ask for: pictures on their images, instances of templates, materials behind masks.</summary>
public class ResourceManager : ResourceManagerBase
{
    private const string StencilFontShader = "Kvx(Mobile)/UI/UIStencilFont";
    private const string StencilImageShader = "Kvx(Mobile)/UI/UIStencilETC";

    private static bool IsModelDataInit;
    private static readonly Dictionary<string, HashSet<int>> m_modelEffects = new();
    private static readonly Dictionary<string, HashSet<int>> m_modelFxs = new();

    private Material? _MatStencilFont;
    private Material? _MatStencilAlphaBlendedETC01;
    private Material? _MatStencilAlphaBlendedETC02;
    private Material? _MatStencilAlphaBlendedETC03;

    public static ResourceManager Instance { get; } = new();

    public Material MatStencilFont => Stencil(ref _MatStencilFont, StencilFontShader);

    public Material MatStencilAlphaBlendedETC01 => Stencil(ref _MatStencilAlphaBlendedETC01, StencilImageShader);

    public Material MatStencilAlphaBlendedETC02 => Stencil(ref _MatStencilAlphaBlendedETC02, StencilImageShader);

    public Material MatStencilAlphaBlendedETC03 => Stencil(ref _MatStencilAlphaBlendedETC03, StencilImageShader);

    public static void SetSprite(Image? image, SpriteRenderer? carrier)
    {
        if (image == null || carrier == null)
        {
            return;
        }
        if (UIImageRef.GetIsRefAwakeWithSetNull(image.SceneObject))
        {
            AssetManager.AssetOfTPManager.Instance.AddReferenceCount(carrier);
            AssetManager.AssetOfTPManager.Instance.MinusReferenceCount(image);
        }
        image.Sprite = carrier.Sprite;
        image.Material = carrier.SharedMaterial;
    }

    public static void SetSprite(Image? image, Image? source)
    {
        if (image == null || source == null)
        {
            return;
        }
        if (UIImageRef.GetIsRefAwakeWithSetNull(image.SceneObject))
        {
            AssetManager.AssetOfTPManager.Instance.AddReferenceCount(source);
            AssetManager.AssetOfTPManager.Instance.MinusReferenceCount(image);
        }
        image.Sprite = source.Sprite;
        image.Material = source.Material;
    }

    public static SpriteRenderer? GetIconSprite(string name) => SystemConfig.IsReadUIImageOn
        ? AssetManager.AssetOfTPManager.Instance.GetSpriteRenderer(GameDataUtils.SplitString4Dot0(name))
        : GetNullSprite();

    public static void SetIconSprite(Image image, string name) => SetSprite(image, GetIconSprite(name));

    public static SpriteRenderer? GetCodeSprite(string name) => SystemConfig.IsReadUIImageOn
        ? AssetManager.AssetOfTPManager.Instance.GetSpriteRenderer(GameDataUtils.IsCodeIconExist(name) ? name : ResPath.DEFAULT_SPRITE_NAME)
        : GetNullSprite();

    public static SpriteRenderer? GetCodeSprite(int code) => SystemConfig.IsReadUIImageOn
        ? AssetManager.AssetOfTPManager.Instance.GetSpriteRenderer(DataReader<IconCode>.Get(code)?.name ?? ResPath.DEFAULT_SPRITE_NAME)
        : GetNullSprite();

    public static void SetCodeSprite(Image image, string name) => SetSprite(image, GetCodeSprite(name));

    public static void SetCodeSprite(Image image, int code) => SetSprite(image, GetCodeSprite(code));

    public static Texture? GetTexture(string name) => SystemConfig.IsReadUIImageOn
        ? AssetManager.GetTexture(GameDataUtils.SplitString4Dot0(name))
        : GetNullTexture();

    public static Texture? GetCodeTexture(string name) => SystemConfig.IsReadUIImageOn ? AssetManager.GetTexture(name) : GetNullTexture();

    public static bool IsTextureExist(string name) => GetTexture(name) != null;

    /// <summary>An empty texture is shown too: the raw image then has none.</summary>
    public static void SetTexture(RawImage? rawImage, Texture? texture)
    {
        if (rawImage == null)
        {
            return;
        }
        if (UIImageRef.GetIsRefAwakeWithSetNull(rawImage.SceneObject))
        {
            UIImageRef.AddReferenceCountOfRawImage(texture);
            UIImageRef.MinusReferenceCountOfRawImage(rawImage);
        }
        rawImage.Texture = texture;
    }

    public static void SetTexture(RawImage rawImage, string name)
    {
        if (rawImage != null)
        {
            SetTexture(rawImage, GetTexture(name));
        }
    }

    public static void SetCodeTexture(RawImage rawImage, string name)
    {
        if (rawImage != null)
        {
            SetTexture(rawImage, GetCodeTexture(name));
        }
    }

    /// <summary>A new instance of a view's template; null when there is none of that name.</summary>
    public static SceneObject? GetInstantiate2Prefab(string name)
    {
        if (AssetManager.LoadAssetNowOfUI(name) is not SceneObject template)
        {
            return null;
        }
        var instance = EngineObject.Instantiate(template);
        SetInstantiateUIRef(instance, FileSystem.GetPathOfPrefab(name));
        return instance;
    }

    public static void SetInstantiateUIRef(SceneObject instance, string? path)
    {
        if (SystemConfig.IsRefenenceControlOn)
        {
            SetAssetRef(instance, path);
        }
        foreach (var image in instance.GetComponentsInChildren<Image>(true))
        {
            XUtility.AddUniqueComponent<UIImageRef>(image.SceneObject);
        }
        foreach (var rawImage in instance.GetComponentsInChildren<RawImage>(true))
        {
            XUtility.AddUniqueComponent<UIImageRef>(rawImage.SceneObject);
        }
    }

    public static void SetAssetRef(SceneObject instance, string? path)
    {
        if (!string.IsNullOrEmpty(path))
        {
            instance.AddComponent<BaseBehaviour>().ResName = path;
        }
    }

    public EngineObject? GetAsset2UIAnim(string name) =>
        AssetManager.AssetOfNoPool.LoadAssetNowNoAB(FileSystem.GetPathOfController(name), typeof(AnimationController));

    /// <summary>All images of one index draw with one material, and so with the textures of the last one.</summary>
    public void SetImageToStencil(ref Image image, int index)
    {
        if (image == null)
        {
            return;
        }
        var reference = image.GetComponent<UIImageRef>();
        if (reference != null)
        {
            reference.InitSelf();
        }
        var stencil = index switch
        {
            0 => MatStencilAlphaBlendedETC01,
            1 => MatStencilAlphaBlendedETC02,
            _ => MatStencilAlphaBlendedETC03,
        };
        var current = image.Material;
        if (current != null)
        {
            stencil.SetTexture(UIConst.TEXTURE_MAIN, current.GetTexture(UIConst.TEXTURE_MAIN));
            stencil.SetTexture(UIConst.TEXTURE_A, current.GetTexture(UIConst.TEXTURE_A));
        }
        image.Material = stencil;
    }

    public void SetTextToStencil(ref Text text)
    {
        if (text != null)
        {
            text.Material = MatStencilFont;
        }
    }

    /// <summary>Sorts the model data into the two maps. A malformed entry ends it with an error; what came before stays.</summary>
    public static void InitModelData()
    {
        if (IsModelDataInit)
        {
            return;
        }
        IsModelDataInit = true;
        var asset = AssetManager.AssetOfNoPool.LoadAssetNowNoAB("ModelData/model", typeof(EngineObject)) as SceneObject;
        var data = asset != null ? asset.GetComponent<ModelData>() : null;
        if (data != null)
        {
            Sort(data.effects, m_modelEffects);
            Sort(data.fxs, m_modelFxs);
        }
    }

    public static HashSet<int>? GetModelOfEffects(int modelID) => FindOfModel(m_modelEffects, modelID, "效应");

    public static HashSet<int>? GetModelOfFXs(int modelID) => FindOfModel(m_modelFxs, modelID, "特效");

    private static HashSet<int>? FindOfModel(Dictionary<string, HashSet<int>> map, int modelID, string kind)
    {
        InitModelData();
        if (DataReader<AvatarModel>.Get(modelID) is not { } model)
        {
            Toast.Show("AvatarModel表找不到数据, id = " + modelID);
            return null;
        }
        if (map.TryGetValue(model.action, out var ids))
        {
            return ids;
        }
        Toast.Show(
            $"Tools/PreprocessBeforeBuild, model数据索引中没有找到{kind}key, key = {model.action}, modelId = {modelID}");
        return null;
    }

    /// <summary>An entry is the model's action, a hyphen and ids between commas.</summary>
    private static void Sort(List<string> entries, Dictionary<string, HashSet<int>> map)
    {
        foreach (var entry in entries)
        {
            var parts = entry.Split('-');
            var ids = new HashSet<int>();
            map.Add(parts[0], ids);
            foreach (var id in parts[1].Split(',', StringSplitOptions.RemoveEmptyEntries))
            {
                ids.Add(int.Parse(id));
            }
        }
    }

    private static Material Stencil(ref Material? material, string shader) =>
        material != null ? material : material = new Material(ShaderManager.Find(shader));
}
