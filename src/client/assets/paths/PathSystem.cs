namespace Game;

/// <summary>The forms in which <see cref="PathSystem.GetPath"/> gives a root.</summary>
public enum PathType
{
    absPath = 0,
    u3dPath_no_assets = 1,
    u3dPath_has_asset = 2,
    resourcesPath = 3,
    SubPackageInfo = 4,
    ApkPath = 5,
    ApkPatchPath = 6,
    ResPatch = 7,
}

/// <summary>Where files lie: the folders that the engine reports, the roots of the asset tree and the update folders.</summary>
public static class PathSystem
{
    public const string ReservedName = "Reserved";
    public const string FullArtUIRootDir = "/../ArtsResources";
    public const string SrcGameDataRootDir = "/run/data";
    public const string SrcGameDataCsRootDir = "/run/client";
    public const string ApkPatchInfoFileName = "patch_info.json";
    public const string ClientVersion = "client_version.txt";
    public const string ClientCoreVersion = "client_core_version.txt";
    public const string ClientExtendVersion = "client_extend_version.txt";

    private const string ResourcesFolder = "/Resources/";

    /// <summary>Folders of the design tools below the data folder, tried in this order.</summary>
    private static readonly string[] designPath = { "/../../../../design", "/../../../design" };

    public static string PersistentDataPath { get; set; }

    public static string DataPath { get; set; }

    public static string StreamingAssetsPath { get; set; }

    public static string ApkDir => PathUtil.Combine(PersistentDataPath, "Apk");

    public static string ApkPatchDir => PathUtil.Combine(PersistentDataPath, "apkPatch");

    public static void Init()
    {
        PersistentDataPath = Application.PersistentDataPath;
        DataPath = Application.DataPath;
        StreamingAssetsPath = Application.PackagedDataPath;
    }

    public static string GetPath(PathType type, string u3dPathOfnoasset)
    {
        switch (type)
        {
            case PathType.absPath:
                return DataPath + u3dPathOfnoasset;
            case PathType.u3dPath_no_assets:
                return u3dPathOfnoasset;
            case PathType.u3dPath_has_asset:
                return PathUtil.absToU3d(DataPath + u3dPathOfnoasset)!;
            case PathType.resourcesPath:
                if (u3dPathOfnoasset.Contains(ResourcesFolder))
                {
                    return u3dPathOfnoasset[ResourcesFolder.Length..];
                }
                ShowError();
                return "";
            case PathType.SubPackageInfo:
                return Path.Combine(Directory.GetCurrentDirectory(), "SubPackageInfo/" + u3dPathOfnoasset);
            case PathType.ApkPath:
                return PathUtil.Combine(ApkDir, u3dPathOfnoasset);
            case PathType.ApkPatchPath:
                return PathUtil.Combine(ApkPatchDir, u3dPathOfnoasset);
            case PathType.ResPatch:
                return PathUtil.Combine(PersistentDataPath, "resPatch", u3dPathOfnoasset);
            default:
                return "";
        }
    }

    public static string GetReservedPrefabRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfReserved);

    public static string GetSrcSpriteRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfSrcUiSprite);

    public static string GetSrcSpriteRGBRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfSrcUiSpriteRGB);

    public static string GetSrcUiEffectsRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfSrcUiEffect);

    public static string GetSrcSpriteIconRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfSrcSpriteIcon);

    public static string GetUIPrefabRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfUiPrefab);

    public static string GetUI3DPrefabRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfUi3DPrefab);

    public static string GetTPAtlasRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfTPUiSprite);

    public static string GetTPAtlasEffectRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfTPUiEffect);

    public static string GetUIAnimRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfUIAnim);

    public static string GetShaderEffectRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfShaderEffect);

    public static string GetShaderRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfShader);

    public static string GetShaderPrefabRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfShaderPrefab);

    public static string GetTextureRGBARoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfTextureRGBA);

    public static string GetTextureRGBRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfTextureRGB);

    public static string GetTextureShaderRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfTextureShader);

    public static string GetSpineRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfSpinePrefab);

    public static string GetSrcSpineRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfSrcSpine);

    public static string GetOutputSpineRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfOutputSpine);

    public static string GetActorOldAnimModelRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfActorAnim2OldModel);

    public static string GetActorSrcAnimModelRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfActorAnim2SrcModel);

    public static string GetActorPrefabRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfActorPrefab);

    public static string GetActorAnimationRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfActorAnimation);

    public static string GetSceneModelTextureRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfSceneModelTexture);

    public static string GetSceneRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.RootOfScene);

    public static string GetGameEffectPrefabRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.GameEffectPrefabRoot);

    public static string GetAudioRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.AudioRoot);

    public static string GetFontRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.FontPrefabRoot);

    public static string GetGameDataRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.GameDataRoot);

    public static string GetGameDataCsRoot(PathType type) => GetPath(type, RootOfU3DNoAssets.GameDataCsRoot);

    public static string GetSubPackageInfoPath(string fileName) => GetPath(PathType.SubPackageInfo, fileName);

    /// <summary>Where the packaged files are, as a folder or as the address that the platform needs.</summary>
    public static string AppContentPath() => Application.Platform switch
    {
        Platform.IPhone => DataPath + "/Raw/",
        Platform.Android => "jar:file://" + DataPath + "!/assets/",
        _ => DataPath + "/StreamingAssets/",
    };

    public static string GetEditorDataDir()
    {
        var path = EditorConfig.S.Data.AssetBundlePath;
        return path.Length == 0 ? "" : Path.Combine(Directory.GetCurrentDirectory(), path);
    }

    public static string GetArtUIRootDir2Abs() => DataPath + FullArtUIRootDir;

    public static string GetSrcGameDataRootDir2Abs() => FindDesignFolder(SrcGameDataRootDir);

    public static string GetSrcGameDataCsRootDir2Abs() => FindDesignFolder(SrcGameDataCsRootDir);

    public static void ShowError() => Log.Error("no path on this type");

    private static string FindDesignFolder(string folder)
    {
        foreach (var candidate in designPath)
        {
            if (Directory.Exists(DataPath + candidate + folder))
            {
                return DataPath + candidate + folder;
            }
        }
        return "";
    }

    /// <summary>Names as the resources folder sees them.</summary>
    public static class RootOfResources
    {
        public const string RESOURCE_FOLDER_PREFIX = "Assets/Resources/";
        public const string UIPrefabPath = "UGUI/Prefabs";
        public const string RootOfTPUiSprite = "UGUI/Res/TPAtlas";
        public const string GameEffectResourcePath = "GameEffect";
        public const string Reserved = ReservedName + "/";
    }

    /// <summary>Roots of the asset tree below the asset folder, without its name.</summary>
    public static class RootOfU3DNoAssets
    {
        public const string RootOfReserved = "/Resources/" + ReservedName;
        public const string RootOfSrcUiSprite = "/Src[UGUI]/Res";
        public const string RootOfSrcUiSpriteRGB = "/Src[UGUI]/ResRGB";
        public const string RootOfSrcUiEffect = "/Src[UGUI]/UIEffects";
        public const string RootOfSrcSpriteIcon = "/Src[UGUI]/Res/Icon";
        public const string RootOfUiPrefab = "/Resources/UGUI/Prefabs";
        public const string RootOfUi3DPrefab = "/Resources/UGUI/Prefab3D";
        public const string RootOfUiFonts = "/Resources/UGUI/FontsFile";
        public const string RootOfTPUiSprite = "/Resources/UGUI/Res/TPAtlas";
        public const string RootOfTPUiEffect = "/Resources/UGUI/Res/TPAtlasEffect";
        public const string RootOfUIAnim = "/Resources/UGUI/UIAnimation";
        public const string RootOfShaderEffect = "/Resources/ShaderEffect";
        public const string RootOfShader = "/Resources/Shader";
        public const string RootOfShaderPrefab = "/Resources/Shader/ShaderPrefab";
        public const string RootOfTextureRGBA = "/Resources/UGUI/Res/Textures";
        public const string RootOfTextureRGB = "/Resources/UGUI/Res/TexturesRGB";
        public const string RootOfTextureShader = "/Resources/UGUI/Res/TexturesShader";
        public const string RootOfSpinePrefab = "/Resources/UGUI/PrefabSpine2d";
        public const string RootOfSrcSpine = "/Src[spine2d]/SpineSrc";
        public const string RootOfOutputSpine = "/Src[spine2d]/SpineOutput";
        public const string MapPointData = "/Resources/MapPointData";
        public const string ModelData = "/Resources/ModelData";
        public const string Camera = "/Resources/Camera";
        public const string RootOfActorAnim2OldModel = "/Resources/Actor/Model";
        public const string RootOfActorAnim2SrcModel = "/Src[model]/";
        public const string RootOfActorPrefab = "/Resources/Actor/Prefabs";
        public const string RootOfActorAnimation = "/Resources/Actor/Controllers";
        public const string RootOfSceneModelTexture = "/Resources/Envi/Model";
        public const string RootOfScene = "/Resources/Scenes";
        public const string GameEffectPrefabRoot = "/Resources/GameEffect/Prefabs";
        public const string AudioRoot = "/Resources/Audio";
        public const string FontPrefabRoot = "/Resources/UGUI/FontsFile";
        public const string GameDataRoot = "/StreamingAssets/Data/";
        public const string GameDataCsRoot = "/Libs/GameData/";
    }

    public static class RootOfU3DHasAssets
    {
        public const string SpineOutputs = "Assets/Src[spine2d]/SpineOutput";
    }

    public static class SubPackageInfoFile
    {
        public const string LoaderList = "LoaderList.txt";
        public const string CoreList = "CoreList.txt";
        public const string ExtendList = "ExtendList.txt";
        public const string ReservedList = "CoreReservedList.txt";
    }
}
