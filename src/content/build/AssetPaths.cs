namespace ContentBuilder;

/// <summary>Where the game looks for each kind of asset, and what ends the short name of one.</summary>
public static class AssetPaths
{
    public const string Tables = "Data/cc_";
    public const string Views = "UGUI/Prefabs/";
    public const string Reserved = "Reserved/";
    public const string Atlases = "UGUI/Res/TPAtlas/";
    public const string Sprites = "UGUI/Res/Sprites/";
    public const string Textures = "UGUI/Res/Textures/";
    public const string Animations = "UGUI/UIAnimation/";
    public const string Skeletons = "UGUI/PrefabSpine2d/";
    public const string Models = "Actor/Prefabs/";
    public const string ModelParts = "Actor/Parts/";
    public const string Materials = "Actor/Materials/";
    public const string Props = "Envi/Model/";
    public const string Controllers = "Actor/Controllers/";
    public const string Effects = "GameEffect/Prefabs/";
    public const string Scenes = "Scenes/";
    public const string ModelIndex = "ModelData/model";
    public const string MapPoints = "MapPointData/pointdata_";
    public const string LightMaps = "LightMaps/";
    public const string CameraPlaces = "Actor/Cameras/";
    public const string CameraPaths = "CameraPath/";
    public const string Sounds = "Audio/";
    public const string Minds = "BT/BT";
    public const string Shaders = "Shader/";
    public const string ShaderHolders = "Shader/ShaderPrefab/";

    public const string TemplateEnding = ".prefab";
    public const string SkeletonEnding = ".sp";
    public const string ControllerEnding = ".controller";
    public const string ShaderEnding = ".shader";
}
