namespace Game;

/// <summary>The shared pool of drops and models of people in town.</summary>
public static class GameObjectLoader
{
    private static ObjectPool? _instance;

    public static ObjectPool Instance
    {
        get
        {
            if (_instance == null)
            {
                var root = new SceneObject("GameObjectLoader");
                EngineObject.KeepOnLoad(root);
                _instance = new ObjectPool();
                _instance.SetRootNode(root.Transform);
            }
            return _instance;
        }
    }
}
