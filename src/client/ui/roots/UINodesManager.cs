/*
 * Finds or makes the canvases that views are attached to, and sets their order, camera and
 * visibility. InitUICanvas runs once the cameras exist: it adds the missing roots beside the
 * normal one, then has SetUICanvas2Ds, SetUICanvas3D and SetUICamera set them up. SetUICanvas2Ds
 * also stores the canvases that Show2DUI later switches, so hiding has no effect on them before
 * that. Roots that belong to the scene are looked up on first use, while the made ones are null
 * until InitUICanvas has run.
 */
namespace Game;

/// <summary>
/// The roots under which every view lives: seven canvases above each other and one in front of the main camera.
/// The normal one is in the start scene, the others are made from two templates.
/// </summary>
public static class UINodesManager
{
    private static Transform m_NoEventsUIRoot;
    private static Transform m_NormalUIRoot;
    private static Transform m_MiddleUIRoot;
    private static Transform m_TopUIRoot;
    private static Transform m_T2Root;
    private static Transform m_T3Root;
    private static Transform m_T4Root;

    /// <summary>
    /// Filled by SetUICanvas2Ds and null before it. The T4 root has no field here and no bit in
    /// UINodeBit, so Show2DUI doesn't switch it.
    /// </summary>
    private static Canvas cs_NoEventsUIRoot;
    private static Canvas cs_NormalUIRoot;
    private static Canvas cs_MiddleUIRoot;
    private static Canvas cs_TopUIRoot;
    private static Canvas cs_T2RootOfSpecial;
    private static Canvas cs_T3RootOfSpecial;

    private static Transform m_UIRoot;
    private static EventSystem m_UIEventSystem;
    private static Transform m_UICanvas3D;

    /// <summary>
    /// Read when SetCanvas sets up a root, so a new value takes effect only at the next
    /// SetUICanvas2Ds.
    /// </summary>
    public static ScreenMatchMode UIScreenMatchMode = ScreenMatchMode.Expand;

    /// <summary>
    /// SetNoEventsUIRoot shows the canvas only while both flags are true. Each flag has its own
    /// setter, so showing it for one reason doesn't undo hiding for the other.
    /// </summary>
    private static bool NoEventsUIRoot_MainCamera = true;
    private static bool NoEventsUIRoot_IsShow = true;

    public static Transform? UIRoot
    {
        get
        {
            // A failed search isn't remembered: while the field is null, each access searches the
            // scene again.
            if (m_UIRoot == null)
            {
                var root = SceneObject.Find(UINodeName.UIRootName);
                m_UIRoot = root != null ? root.Transform : null!;
            }
            return m_UIRoot;
        }
    }

    public static Transform NoEventsUIRoot => m_NoEventsUIRoot;

    /// <summary>False while a window covers the game or the interface is hidden.</summary>
    public static bool IsNoEventsUIRootSeen => cs_NoEventsUIRoot is { Enabled: true };

    public static Transform? NormalUIRoot
    {
        get
        {
            if (m_NormalUIRoot == null && UIRoot != null)
            {
                m_NormalUIRoot = UIRoot.Find(UINodeName.NormalUIRootName)!;
            }
            return m_NormalUIRoot;
        }
    }

    public static Transform MiddleUIRoot => m_MiddleUIRoot;

    public static Transform TopUIRoot => m_TopUIRoot;

    public static Transform T2RootOfSpecial => m_T2Root;

    public static Transform T3RootOfSpecial => m_T3Root;

    public static Transform T4RootOfSpecial => m_T4Root;

    public static EventSystem? UIEventSystem
    {
        get
        {
            if (m_UIEventSystem == null && UIRoot != null)
            {
                m_UIEventSystem = UIRoot.Find(UINodeName.UIEventSystem)?.GetComponent<EventSystem>()!;
            }
            return m_UIEventSystem;
        }
    }

    public static Transform? UICanvas3D
    {
        get
        {
            // This canvas hangs under the main camera and not under UIRoot, so it can be found
            // only once MainCameraRoot exists.
            if (m_UICanvas3D == null && CamerasMgr.MainCameraRoot != null)
            {
                m_UICanvas3D = CamerasMgr.MainCameraRoot.Find(UINodeName.UICanvas3DName)!;
            }
            return m_UICanvas3D;
        }
    }

    /// <summary>Makes the roots once; needs the main camera and the interface camera.</summary>
    public static void InitUICanvas()
    {
        // The root without events is the first one made, so its presence makes a later call return
        // at once. Without UIRoot nothing is made, and the call can be repeated when the scene has
        // it.
        if (UIRoot == null || NoEventsUIRoot != null)
        {
            return;
        }
        if (AssetLoader.LoadAssetNow("Reserved/UICanvasNoEvents", typeof(SceneObject)) is not SceneObject noEvents)
        {
            Log.Error("prefabNoEvents初始化失败");
            return;
        }
        m_NoEventsUIRoot = AddRoot(noEvents, UINodeName.NoEventsUIRootName);
        // Takes the index of the normal canvas, so that the new root comes before it among the
        // children of UIRoot instead of last.
        m_NoEventsUIRoot.SiblingIndex = NormalUIRoot!.SiblingIndex;
        if (AssetLoader.LoadAssetNow("Reserved/UICanvasEvents", typeof(SceneObject)) is not SceneObject events)
        {
            Log.Error("prefabEvents初始化失败");
            return;
        }
        m_MiddleUIRoot = AddRoot(events, UINodeName.MiddleUIRootName);
        m_TopUIRoot = AddRoot(events, UINodeName.TopUIRootName);
        m_T2Root = AddRoot(events, UINodeName.T2RootName);
        m_T3Root = AddRoot(events, UINodeName.T3RootName);
        m_T4Root = AddRoot(events, UINodeName.T4RootName);
        // Has to follow the AddRoot calls: SetCanvas gives null for a root that doesn't exist, and
        // Show2DUI passes over a null canvas.
        SetUICanvas2Ds();
        SetUICanvas3D(CamerasMgr.CameraMain);
        Show3DUI(true);
        SetUICamera();
    }

    public static void SetUICanvas2Ds()
    {
        cs_NoEventsUIRoot = SetCanvas(NoEventsUIRoot, 100, ConstOfDepth.ROOT_ORDER_NOEVENTS)!;
        cs_NormalUIRoot = SetCanvas(NormalUIRoot, 200, ConstOfDepth.ROOT_ORDER_NORMAL)!;
        cs_MiddleUIRoot = SetCanvas(MiddleUIRoot, 300, ConstOfDepth.ROOT_ORDER_MIDDLE)!;
        cs_TopUIRoot = SetCanvas(TopUIRoot, 400, ConstOfDepth.ROOT_ORDER_T1)!;
        cs_T2RootOfSpecial = SetCanvas(T2RootOfSpecial, 500, ConstOfDepth.ROOT_ORDER_T2)!;
        cs_T3RootOfSpecial = SetCanvas(T3RootOfSpecial, 600, ConstOfDepth.ROOT_ORDER_T3)!;
        // T3 and T4 share the plane distance 600, so the sorting order alone sets them apart.
        SetCanvas(T4RootOfSpecial, 600, ConstOfDepth.ROOT_ORDER_T4);
    }

    /// <summary>
    /// Also switches the canvas on, which undoes an earlier Show3DUI(false).
    /// </summary>
    public static void SetUICanvas3D(Camera cameraOfRender)
    {
        if (UICanvas3D == null)
        {
            return;
        }
        var canvas = UICanvas3D.GetComponent<Canvas>();
        canvas!.WorldCamera = cameraOfRender;
        canvas.SceneObject.SetActive(true);
        canvas.PlaneDistance = 5;
        canvas.SortingOrder = 10;
        canvas.Mode = CanvasMode.Camera;
    }

    public static void SetUICamera()
    {
        // The smaller ratio wins, so that the 1280 by 720 area fits in both directions: 1920 by
        // 1080 gives 1.5, while 1600 by 720 gives the smaller of 1.25 and 1, which is 1.
        UIUtils.UIScaleFactor = MathF.Min(Screen.Width / UIConst.UI_SIZE_WIDTH, Screen.Height / UIConst.UI_SIZE_HEIGHT);
        CamerasMgr.CameraUI.OrthographicSize = 1;
        // A negative near plane lets the range run from -2000 to 2000, and the plane distances of
        // 100 to 600 fall within it.
        CamerasMgr.CameraUI.NearClip = -UIConst.UI_CAMERA_CLIP;
        CamerasMgr.CameraUI.FarClip = UIConst.UI_CAMERA_CLIP;
    }

    /// <summary>Shows all layers, or hides those whose bits are given. The views below keep their own state.</summary>
    public static void Show2DUI(bool isShow, int hide_nodes = UINodeBit.BitDefault)
    {
        NoEventsUIRoot_IsShow = isShow;
        if (isShow || UINodeBit.IsContainNode(hide_nodes, UINodeBit.NoEventsUIRoot))
        {
            SetNoEventsUIRootByIsShow(isShow);
        }
        // The default mask is 1 + 2 + 4 = 7: 7 & 2 is 2, so the normal canvas is hidden, while 7 &
        // 8 is 0 and the top one stays as it is. Showing ignores the mask and enables all five,
        // whoever hid them.
        Switch(cs_NormalUIRoot, UINodeBit.NormalUIRoot);
        Switch(cs_MiddleUIRoot, UINodeBit.MiddleUIRoot);
        Switch(cs_TopUIRoot, UINodeBit.TopUIRoot);
        Switch(cs_T2RootOfSpecial, UINodeBit.T2Root);
        Switch(cs_T3RootOfSpecial, UINodeBit.T3Root);

        void Switch(Canvas canvas, int node)
        {
            if (canvas != null && (isShow || UINodeBit.IsContainNode(hide_nodes, node)))
            {
                canvas.Enabled = isShow;
            }
        }
    }

    /// <summary>What people say, which is seen and hidden with them.</summary>
    public static Transform? Pool2BubbleDialogue { get; set; }

    public static void Show3DUI(bool isShow)
    {
        if (UICanvas3D != null)
        {
            UICanvas3D.SceneObject.SetActive(isShow);
        }
        if (Pool2BubbleDialogue is { } bubbles && bubbles)
        {
            bubbles.SceneObject.SetActive(isShow);
        }
    }

    public static void SetNoEventsUIRootByIsShow(bool isShow)
    {
        NoEventsUIRoot_IsShow = isShow;
        SetNoEventsUIRoot();
    }

    public static void SetNoEventsUIRootByMainCamera(bool isShow)
    {
        NoEventsUIRoot_MainCamera = isShow;
        SetNoEventsUIRoot();
    }

    public static void SetNoEventsUIRoot()
    {
        // Before the canvas exists only the flags change; the next call after it is there applies
        // them.
        if (cs_NoEventsUIRoot != null)
        {
            cs_NoEventsUIRoot.Enabled = NoEventsUIRoot_MainCamera && NoEventsUIRoot_IsShow;
        }
    }

    /// <summary>Callers ask for it; the canvas without events follows the two flags alone.</summary>
    public static void ShowCanvasInNoEvent(bool isShow)
    {
    }

    /// <summary>
    /// Adds the root without events, T3 and T4 to the four that CheckParentIsCanvas accepts, which
    /// makes all seven. Null is ruled out first because roots not yet made are null too and would
    /// compare equal to it.
    /// </summary>
    public static bool Is2DCanvasRoot(Transform target) =>
        target != null && (CheckParentIsCanvas(target) || target == NoEventsUIRoot || target == T3RootOfSpecial || target == T4RootOfSpecial);

    public static bool CheckParentIsCanvas(Transform? parent) =>
        parent != null && (parent == NormalUIRoot || parent == MiddleUIRoot || parent == TopUIRoot || parent == T2RootOfSpecial);

    private static Transform AddRoot(SceneObject template, string name) =>
        ViewTools.AddChild(UIRoot!, template, false, name).Transform;

    private static Canvas? SetCanvas(Transform? root, float planeDistance, int sortingOrder)
    {
        var canvas = root != null ? root.GetComponent<Canvas>() : null;
        if (canvas == null)
        {
            return null;
        }
        // The normal canvas comes with the start scene and keeps the camera it has there; the made
        // ones are given the interface camera.
        if (root != NormalUIRoot)
        {
            canvas.WorldCamera = CamerasMgr.CameraUI;
        }
        canvas.SceneObject.SetActive(true);
        canvas.PlaneDistance = planeDistance;
        canvas.SortingOrder = sortingOrder;
        if (root!.GetComponent<CanvasScaler>() is { } scaler)
        {
            scaler.MatchMode = UIScreenMatchMode;
        }
        return canvas;
    }
}
