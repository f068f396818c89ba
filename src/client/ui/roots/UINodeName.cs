namespace Game;

/// <summary>The names of the interface roots in the scene, spelt as the scene has them.</summary>
public static class UINodeName
{
    public const string UIRootName = "UIRoot";
    public const string UIEventSystem = "EventSystem";
    public const string UICanvas3DName = "UICanvas3D";
    public const string NoEventsUIRootName = "UICanvasNoEvents";
    public const string NormalUIRootName = "UICanvas";
    public const string MiddleUIRootName = "UICanvasMiddle";
    public const string TopUIRootName = "UICanvasTop";
    public const string T2RootName = "UICanvasT2OfSpeical";
    public const string T3RootName = "UICanvasT3OfSpecial";
    public const string T4RootName = "UICanvasT4OfSpecial";
}

/// <summary>A bit for each root that layer switches can hide.</summary>
public static class UINodeBit
{
    public const int NoEventsUIRoot = 1;
    public const int NormalUIRoot = 2;
    public const int MiddleUIRoot = 4;
    public const int TopUIRoot = 8;
    public const int T2Root = 16;
    public const int T3Root = 32;
    public const int BitDefault = NoEventsUIRoot | NormalUIRoot | MiddleUIRoot;
    public const int All = BitDefault | TopUIRoot | T2Root | T3Root;

    public static bool IsContainNode(int dst_nodes, int node) => (dst_nodes & node) > 0;
}
