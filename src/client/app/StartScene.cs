namespace Game;

/// <summary>What is there before any content is loaded: the main camera, the interface's camera and its first canvas.</summary>
public static class StartScene
{
    public static void Build()
    {
        BuildMainCamera();
        BuildInterface();
    }

    private static void BuildMainCamera()
    {
        var root = new SceneObject("MainCamera", typeof(Camera));
        var camera = root.GetComponent<Camera>()!;
        camera.CullingMask = ~LayerSystem.GetMask(LayerSystem.Layers.UI);
        camera.ClearMode = ClearMode.Color;
        camera.BackgroundColor = Color.Black;
        AddCanvas(UINodeName.UICanvas3DName, root.Transform, camera);
    }

    private static void BuildInterface()
    {
        var root = new SceneObject(UINodeName.UIRootName) { Layer = LayerSystem.NameToLayer(LayerSystem.Layers.UI) }.Transform;
        var camera = Child("UICamera", root).AddComponent<Camera>();
        camera.IsOrthographic = true;
        camera.Depth = 100;
        camera.ClearMode = ClearMode.Depth;
        camera.CullingMask = LayerSystem.GetMask(LayerSystem.Layers.UI);
        Child(UINodeName.UIEventSystem, root).AddComponent<EventSystem>();
        AddCanvas(UINodeName.NormalUIRootName, root, camera).SceneObject.AddComponent<GraphicRaycaster>();
    }

    private static Canvas AddCanvas(string name, Transform parent, Camera camera)
    {
        var canvas = Child(name, parent, typeof(RectTransform)).AddComponent<Canvas>();
        canvas.Mode = CanvasMode.Camera;
        canvas.WorldCamera = camera;
        canvas.SceneObject.AddComponent<CanvasScaler>();
        return canvas;
    }

    private static SceneObject Child(string name, Transform parent, params Type[] components)
    {
        var child = new SceneObject(name, components) { Layer = LayerSystem.NameToLayer(LayerSystem.Layers.UI) };
        child.Transform.SetParent(parent, false);
        return child;
    }
}
