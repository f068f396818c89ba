namespace Game;

/// <summary>The layers that the game names. Cameras draw some of them, triggers and ray casts ask for some.</summary>
public static partial class LayerSystem
{
    public static class Layers
    {
        public const string Default = "Default";
        public const string UI = "UI";

        /// <summary>The walkable ground.</summary>
        public const string Terrian = "Terrian";

        /// <summary>Dropped items.</summary>
        public const string Gear = "Gear";
        public const string FX = "FX";
        public const string FX_Distortion = "FX_Distortion";

        /// <summary>Models that views show.</summary>
        public const string CameraRange = "CameraRange";
        public const string CityPlayer = "CityPlayer";
        public const string NPC = "NPC";

        // Fighting actors, by camp, kind and state.
        public const string LayerA = "LayerA";
        public const string LayerB = "LayerB";
        public const string LayerC = "LayerC";
        public const string LayerD = "LayerD";
        public const string LayerE = "LayerE";
        public const string LayerF = "LayerF";
        public const string LayerG = "LayerG";
        public const string LayerH = "LayerH";
        public const string LayerI = "LayerI";
        public const string LayerZero = "LayerZero";

        public const string BallItem = "BallItem";
        public const string BallObject = "BallObject";

        /// <summary>Grass and the like, which the game sees from near only.</summary>
        public const string SmallThings = "SmallThings";
    }

    /// <summary>What the setters below leave alone.</summary>
    public static class IgnoreLayerType
    {
        public const int None = 1;
        public const int FX = 2;
    }

    private static readonly string[] ActorLayers =
    [
        Layers.LayerA, Layers.LayerB, Layers.LayerC, Layers.LayerD, Layers.LayerE, Layers.LayerF, Layers.LayerG, Layers.LayerH, Layers.LayerI,
    ];

    /// <summary>Pets, whoever rolls or is hidden, and other players in town: people pass through them.</summary>
    private static readonly string[] NobodysWay = [Layers.LayerB, Layers.LayerI, Layers.CityPlayer];

    // Scene and view files hold these numbers.
    static LayerSystem()
    {
        Name(5, Layers.UI);
        Name(
            8,
            Layers.Terrian, Layers.Gear, Layers.FX, Layers.FX_Distortion, Layers.CameraRange, Layers.CityPlayer, Layers.NPC,
            Layers.LayerA, Layers.LayerB, Layers.LayerC, Layers.LayerD, Layers.LayerE, Layers.LayerF, Layers.LayerG, Layers.LayerH, Layers.LayerI,
            Layers.LayerZero, Layers.BallItem, Layers.BallObject, "Player", Layers.SmallThings);
        foreach (var layer in NobodysWay)
        {
            foreach (var other in (string[])[.. ActorLayers, Layers.LayerZero, Layers.CityPlayer, Layers.NPC])
            {
                Physics.IgnoreLayerCollision(NameToLayer(layer), NameToLayer(other));
            }
        }

        // Who has no camp, as the own role in town, stands there. Other players keep to their ways, so they need no walls.
        Physics.IgnoreLayerCollision(NameToLayer(Layers.CityPlayer), NameToLayer(Layers.Default));
    }

    public static string LayerToName(int layer) => Engine.Layers.GetName(layer);

    /// <summary>-1 for a layer that isn't there.</summary>
    public static int NameToLayer(string name) => Engine.Layers.Find(name);

    public static int GetMask(params string[] layerNames) => Engine.Layers.GetMask(layerNames);

    public static bool IsSpecialEffectLayers(int layer) => LayerToName(layer) is Layers.FX or Layers.FX_Distortion;

    public static bool IsIgnoreLayers(int layer, int ignoreType) => ignoreType == IgnoreLayerType.FX && IsSpecialEffectLayers(layer);

    public static void SetGameObjectLayer(SceneObject root, string layerName, int ignoreType) =>
        SetGameObjectLayer(root, NameToLayer(layerName), ignoreType);

    /// <summary>Moves the object and everything below it to a layer.</summary>
    public static void SetGameObjectLayer(SceneObject root, int layerValue, int ignoreType)
    {
        if (layerValue is < 0 or > 31 || !root)
        {
            return;
        }
        if (!IsIgnoreLayers(root.Layer, ignoreType))
        {
            root.Layer = layerValue;
        }
        SetChildLayerRecursively(root.Transform, layerValue, ignoreType);
    }

    public static void SetChildLayerRecursively(Transform node, int layerValue, int ignoreType)
    {
        for (var i = 0; i < node.ChildCount; i++)
        {
            SetGameObjectLayer(node.GetChild(i).SceneObject, layerValue, ignoreType);
        }
    }

    private static void Name(int first, params string[] names)
    {
        for (var i = 0; i < names.Length; i++)
        {
            Engine.Layers.SetName(first + i, names[i]);
        }
    }
}
