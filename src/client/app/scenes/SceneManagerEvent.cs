namespace Game;

/// <summary>The steps of a change of scene. Unless said otherwise with the ids of the scene that is left and of the coming one.</summary>
public static class SceneManagerEvent
{
    /// <summary>The server has spoken; without arguments.</summary>
    public static readonly string ClearSceneDependentLogic = "ClearSceneDependentLogic";

    public static readonly string UnloadScene = "SceneManagerEvent.UnloadScene";
    public static readonly string LoadSceneStart = "SceneManagerEvent.LoadSceneStart";

    /// <summary>With the id of the new scene.</summary>
    public static readonly string LoadSceneEnd = "SceneManagerEvent.LoadSceneEnd";

    /// <summary>The old scene is gone.</summary>
    public static readonly string SceneRelatedUnload = "SceneManagerEvent.SceneRelatedUnload";
    public static readonly string SceneRelatedLoad = "SceneManagerEvent.SceneRelatedLoad";

    // Names for those who want to mark finer steps.
    public static readonly string PreLoadResourceEnd = "SceneManagerEvent.PreLoadResourceEnd";
    public static readonly string SetEnterCameraEnd = "SceneManagerEvent.SetEnterCameraEnd";
    public static readonly string SetEnterMapObjEnd = "SceneManagerEvent.SetEnterMapObjEnd";
    public static readonly string CloseLoadingUIEnd = "SceneManagerEvent.CloseLoadingUIEnd";
}
