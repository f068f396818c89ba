namespace Game;

/// <summary>What goes with an old scene: first what nobody uses, then, when the scene is gone, its bundles too.</summary>
public partial class MySceneManager
{
    private static void OnUnloadScene(int lastId, int nextId)
    {
        // Scenes of one path stay, and so would their films, without the words that a tap leads on from.
        CameraPathGlobal.Stop();
        TimelineGlobal.Stop();
        ModelPool.Instance.Clear();
        CityPlayerPool.Instance.Clear();
        CityMonsterPool.Instance.Clear();
        CityPetPool.Instance.Clear();
        ActorVisibleManager.Instance.ClearAVC();
        MonsterPool.Instance.Clear();
        PetPool.Instance.Clear();
        PuppetPool.Instance.Clear();
        FXManager.Instance.DeleteFXs();
        FXPool.Instance.Clear();
        GameObjectLoader.Instance.Clear();
        FXSpineManager.Instance.DeleteAllSpine();
        FXSpinePool.Instance.Clear();
        AssetManager.AssetOfSpineManager.Clear();
        AssetManager.AssetOfControllerManager.Clear();
        AudioAssetPool.ClearAll();
        AssetManager.ClearEquipCustomizationAssets();
        ReleaseAssetNoRef();
    }

    private static void OnSceneRelatedUnload(int lastId, int nextId)
    {
        if (!IsMainScene(nextId))
        {
            ReleaseResOfUI.ReleaseResInCity();
        }
        ReleaseAssetAndABNoRef();
    }

    private static void ReleaseAssetNoRef()
    {
        AssetManager.AssetOfTPManager.Instance.ReleaseNoRef();
        AssetManager.ReleaseNoRef(false);
        GC.Collect();
    }

    private static void ReleaseAssetAndABNoRef()
    {
        AssetManager.AssetOfTPManager.Instance.ReleaseNoRef();
        AssetManager.ReleaseNoRef(true);
    }
}
