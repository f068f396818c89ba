/*
 * Binds buttons that take effects, scenery, actors, lights or the interface out of the picture.
 * Some flip a setting of SystemConfig that other code reads, while others turn renderers, cameras
 * or whole roots off directly. The handlers that need the scene's effects or the actor pools call
 * Find first, which keeps its results until another scene has loaded or a root is gone.
 */
namespace Game;

/// <summary>What can be taken out of the picture, to see what it costs or hides.</summary>
public partial class DebugUIView
{
    private const string SCENE_FX = "SceneFX";

    private readonly List<SceneObject> listModelOfAll = [];
    private SceneObject? goSceneFX;
    /// <summary>
    /// What the last press left, not read back from the objects. The end of a scene load sets the
    /// first two to true again, while the other two keep their state.
    /// </summary>
    private bool IsShowScene = true, IsShowFXOfScene = true, IsShowModel = true, IsShowUI = true;

    /// <summary>The roots of this scene are known.</summary>
    private bool IsFound;

    private void BindSwitches()
    {
        On("Fun_GM", static () => ClientGMManager.Instance.GMOpen = !ClientGMManager.Instance.GMOpen);
        On("Fun_FX", SwitchFX);
        On("Fun_UIFX", static () => SystemConfig.IsUIFXOn = !SystemConfig.IsUIFXOn);
        On("Fun_PostProcess", static () =>
        {
            // Assigned from right to left, so both settings end up equal even if they differed
            // before.
            SystemConfig.IsShaderEffectOn = SystemConfig.IsPostProcessOn = !SystemConfig.IsPostProcessOn;
            EventDispatcher.Broadcast(SystemConfig.IsPostProcessOn ? ShaderEffectEvent.LODChanged : ShaderEffectEvent.PostProcessOff);
        });
        On("Fun_Scene", SwitchScene);
        On("Fun_FXOfScene", () =>
        {
            Find();
            // Without such an object the argument isn't evaluated either, so the flag keeps its
            // value.
            goSceneFX?.SetActive(IsShowFXOfScene = !IsShowFXOfScene);
        });
        // Each light is flipped by itself: one that was off goes on.
        On("Fun_Light", () => EngineObject.FindObjectsOfType<Light>().ForEach(light => light.Enabled = !light.Enabled));
        On("Fun_UI", () =>
        {
            IsShowUI = !IsShowUI;
            Array.ForEach([UINodesManager.NoEventsUIRoot, UINodesManager.NormalUIRoot!, UINodesManager.MiddleUIRoot], root => root.SceneObject.SetActive(IsShowUI));
        });
        On("Fun_UISystem", () =>
        {
            // Hides this panel too, so the way back is the button that DebugInfoUIViewManager
            // draws.
            UIManagerControl.Instance.FakeHideAllUI(true, UINodeBit.All);
            Show(false);
        });
        On("Fun_ActorModel", SwitchModels);
        On("Fun_ActorAnim", SwitchAnimators);
        On("Fun_ReleaseResource", static () => SystemConfig.IsReleaseResourceOn = !SystemConfig.IsReleaseResourceOn);
        On("Fun_Billboard", static () => BillboardManager.Instance.SwitchBillboards(SystemConfig.IsBillboardOn = !SystemConfig.IsBillboardOn));
        On("Fun_ImageRes", static () => SystemConfig.IsReadUIImageOn = !SystemConfig.IsReadUIImageOn);
        On("Fun_Frame", FPSManager.Instance.FPSLimitOff);
        On("Fun_Effect", static () => SystemConfig.IsEffectOn = !SystemConfig.IsEffectOn);
        On("Fun_MainCamera", static () => Toggle(CamerasMgr.CameraMain));
        On("Fun_UICamera", static () => Toggle(CamerasMgr.CameraUI));
    }

    private static void Toggle(Camera? camera)
    {
        if (camera)
        {
            camera.Enabled = !camera.Enabled;
        }
    }

    private static void SwitchFX()
    {
        SystemConfig.IsFXOn = !SystemConfig.IsFXOn;
        if (!SystemConfig.IsFXOn)
        {
            // Off also hides effects that are there already; on only sets the flag and wakes none
            // of them here.
            FXPool.Instance.Root.GetComponentsInChildren<ActorFX>(true).ForEach(static effect => effect.SceneObject.SetActive(false));
        }
    }

    /// <summary>The land stays, or people would fall.</summary>
    private void SwitchScene()
    {
        Find();
        IsShowScene = !IsShowScene;
        // Find has to run before this, since the effects root is left out by comparison. Only
        // renderers change, so the objects themselves stay active.
        foreach (var renderer in Scenes.Active.Roots.Where(root => root != goSceneFX).SelectMany(static root => root.GetComponentsInChildren<Renderer>(true)))
        {
            renderer.Enabled = IsShowScene;
        }
    }

    private void Find()
    {
        // An empty list passes TrueForAll, so IsFound is needed as well to make the first search
        // happen.
        if (IsFound && listModelOfAll.TrueForAll(static root => root))
        {
            return;
        }
        IsFound = true;
        goSceneFX = SceneObject.Find(SCENE_FX);
        listModelOfAll.Clear();
        Transform[] roots =
        [
            NPCPool.Instance.Root, AvatarPool.Instance.Root, CityPlayerPool.Instance.Root, PlayerPool.Instance.Root, PetPool.Instance.Root,
            MonsterPool.Instance.Root, CityMonsterPool.Instance.Root,
        ];
        listModelOfAll.AddRange(roots.Select(static root => root.SceneObject));
    }

    private void SwitchModels()
    {
        Find();
        IsShowModel = !IsShowModel;
        foreach (var root in listModelOfAll)
        {
            // Inactive children are included because the press that shows the models again runs
            // while the roots are still inactive. Renderers on effect layers keep their own state.
            foreach (var renderer in root.GetComponentsInChildren<Renderer>(true).Where(static renderer => !LayerSystem.IsSpecialEffectLayers(renderer.SceneObject.Layer)))
            {
                renderer.Enabled = IsShowModel;
            }
            root.SetActive(IsShowModel);
        }
    }

    private static void SwitchAnimators()
    {
        InstanceManager.IsActorAnimatorOn = !InstanceManager.IsActorAnimatorOn;
        // Sets the animators of the NPC pool to the flag, whatever each had before.
        NPCPool.Instance.Root.GetComponentsInChildren<Animator>(true).ForEach(static animator => animator.Enabled = InstanceManager.IsActorAnimatorOn);
    }
}
