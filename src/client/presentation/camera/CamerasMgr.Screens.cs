namespace Game;

/// <summary>Cameras that draw over or under the world for a while, each made when it is first wanted.</summary>
public static partial class CamerasMgr
{
    private const float FIELD_OF_VIEW = 50;

    /// <summary>The canvas for battle effects made of pictures.</summary>
    public static Transform _canvasOfBattleSpine;
    public static Camera CameraOfBattleSpine;

    private static Camera _Camera2Storyboard;
    private static Camera _Camera2BattleFX;

    /// <summary>Off until a story begins.</summary>
    public static Camera Camera2Storyboard
    {
        get
        {
            if (!_Camera2Storyboard)
            {
                _Camera2Storyboard = AddCamera(CameraName.StoryboardCameraName);
                _Camera2Storyboard.Enabled = false;
            }
            return _Camera2Storyboard;
        }
    }

    /// <summary>Screen effects of the battle.</summary>
    public static Camera Camera2BattleFX
    {
        get
        {
            if (!_Camera2BattleFX)
            {
                _Camera2BattleFX = AddCamera(CameraName.BattleFX3DCameraName);
                DrawOverMain(_Camera2BattleFX);
                _Camera2BattleFX.FieldOfView = FIELD_OF_VIEW;
                _Camera2BattleFX.CullingMask = LayerSystem.GetMask(LayerSystem.Layers.CameraRange);
            }
            return _Camera2BattleFX;
        }
    }

    /// <summary>Belongs to the scene that it is made in, and goes with it.</summary>
    public static void CreateCameraOfBattleSpine()
    {
        if (CameraOfBattleSpine)
        {
            CameraOfBattleSpine.SceneObject.SetActive(true);
            return;
        }
        CameraOfBattleSpine = new SceneObject(CameraName.BattleSpineCameraName).AddComponent<Camera>();
        CameraOfBattleSpine.ClearMode = ClearMode.Sky;
        CameraOfBattleSpine.CullingMask = LayerSystem.GetMask(LayerSystem.Layers.UI);
        CameraOfBattleSpine.Depth = CameraMain.Depth - 1;
        if (AssetManager.AssetOfNoPool.LoadAssetNowNoAB("Reserved/UICanvasNoEvents", typeof(SceneObject)) is not SceneObject template)
        {
            return;
        }
        var holder = EngineObject.Instantiate(template, CameraOfBattleSpine.Transform);
        holder.Name = "_canvasOfBattleSpine";
        _canvasOfBattleSpine = holder.Transform;
        if (holder.GetComponent<Canvas>() is { } canvas)
        {
            canvas.WorldCamera = CameraOfBattleSpine;
            canvas.PlaneDistance = 100;
            canvas.SortingOrder = 1000;
            holder.SetActive(true);
        }
    }

    /// <summary>In a story the main camera keeps only the scene itself; all else is drawn over it.</summary>
    public static void SetCameraToStoryboard(bool bStoryboard)
    {
        EventDispatcher.Broadcast(ShaderEffectEvent.CAMERA_IN_STORY, bStoryboard);
        if (!bStoryboard)
        {
            UINodesManager.SetUICanvas3D(CameraMain);
            if (_Camera2Storyboard)
            {
                _Camera2Storyboard.Enabled = false;
            }
            Utils.SetCameraCullingMask(CameraMain, Utils.CullingMaskType.Everything);
            return;
        }
        UINodesManager.SetUICanvas3D(Camera2Storyboard);
        DrawOverMain(Camera2Storyboard);
        Camera2Storyboard.Enabled = true;
        Utils.SetCameraCullingMask(Camera2Storyboard, Utils.CullingMaskType.LayersToFront);
        Utils.SetCameraCullingMask(CameraMain, Utils.CullingMaskType.LayersToBack);
        var small = LayerSystem.GetMask(LayerSystem.Layers.SmallThings); // or grass would grow over the walls before it
        Camera2Storyboard.CullingMask &= ~small;
        CameraMain.CullingMask |= small;
    }

    private static void DrawOverMain(Camera camera)
    {
        camera.ClearMode = ClearMode.Depth;
        camera.NearClip = CameraMain.NearClip;
        camera.FarClip = CameraMain.FarClip;
        camera.FieldOfView = CameraMain.FieldOfView;
        camera.Depth = CameraMain.Depth + 1;
    }

    private static Camera AddCamera(string name)
    {
        var node = new SceneObject(name);
        node.Transform.SetParent(MainCameraRoot, false);
        return node.AddComponent<Camera>();
    }
}
