using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>How each kind of asset is read from a bundle. The builder writes the same kinds.</summary>
public static class AssetFormats
{
    public const string Text = "text";
    public const string Template = "template";
    public const string Scene = "scene";
    public const string Manifest = "manifest";
    public const string Texture = "texture";
    public const string Sprite = "sprite";
    public const string Material = "material";
    public const string Shader = "shader";
    public const string Mesh = "mesh";
    public const string Skeleton = "skeleton";
    public const string Animation = "animation";
    public const string Controller = "controller";
    public const string Effect = "effect";
    public const string Sound = "sound";
    public const string Movie = "movie";

    private static readonly Dictionary<string, (Type Type, Func<BinaryReader, string, EngineObject> Read)> Known = new()
    {
        [Text] = (typeof(TextAsset), static (r, _) => new TextAsset(r.ReadBytes(r.ReadCount()))),
        [Template] = (typeof(SceneObject), static (r, path) => TemplateBuilder.Build(ObjectTemplate.Read(r), path)),
        [Scene] = (typeof(SceneAsset), static (r, path) => SceneFile.Read(r, path)),
        [Manifest] = (typeof(BundleManifest), static (r, _) => BundleManifest.Read(r)),
        [Texture] = (typeof(Texture), static (r, path) => LivingTextures.Share(path, Engine.Texture.Read(r))),
        [Sprite] = (typeof(Sprite), static (r, _) => Engine.Sprite.Read(r)),
        [Material] = (typeof(Material), static (r, _) => Engine.Material.Read(r)),
        [Shader] = (typeof(Shader), static (r, _) => Engine.Shader.Read(r)),
        [Mesh] = (typeof(Mesh), static (r, _) => Engine.Mesh.Read(r)),
        [Skeleton] = (typeof(Skeleton), static (r, _) => Engine.Skeleton.Read(r)),
        [Animation] = (typeof(AnimationClip), static (r, _) => AnimationClip.Read(r)),
        [Controller] = (typeof(AnimationController), static (r, _) => AnimationController.Read(r)),
        [Effect] = (typeof(SkeletalEffect), static (r, _) => SkeletalEffect.Read(r)),
        [Sound] = (typeof(AudioClip), static (r, _) => AudioClip.Read(r)),
        [Movie] = (typeof(Movie), static (r, _) => Engine.Movie.Read(r)),
    };

    /// <summary>Keeps none alive.</summary>
    private static readonly ConditionalWeakTable<EngineObject, object?> ReadAssets = [];

    /// <summary>All that have been read and are still there, also those of bundles that have gone.</summary>
    public static IEnumerable<EngineObject> Loaded => ReadAssets.Select(static pair => pair.Key).Where(static asset => asset);

    public static void Add<T>(string kind, Func<BinaryReader, T> read) where T : EngineObject =>
        Known[kind] = (typeof(T), (r, _) => read(r));

    internal static Type? TypeOf(string kind) => Known.TryGetValue(kind, out var format) ? format.Type : null;

    internal static EngineObject Read(string kind, BinaryReader reader, string path)
    {
        var asset = Known[kind].Read(reader, path);
        asset.Name = path[(path.LastIndexOf('/') + 1)..];
        return Register(asset);
    }

    internal static T Register<T>(T asset) where T : EngineObject
    {
        ReadAssets.TryAdd(asset, null);
        return asset;
    }
}
