using Package;

namespace Game;

/// <summary>
/// Carries out a change of scene: clears the old one, exchanges the scenes, prepares what the new one needs and tells
/// when all is there. A scene is a main scene and, for some, a part laid over it that differs between maps.
/// </summary>
public partial class Loading
{
    /// <summary>Milliseconds: the picture stays for a moment when the bar is full, and after the old scene has gone.</summary>
    private const uint CompletionTime = 100;
    private const uint UnloadTime = 1000;

    private const string SunLight = "scenelight";

    /// <summary>Feasts of the town that lie over all other views: a quest or a team can lead the player into a fight meanwhile.</summary>
    private static readonly string[] CardsAboveTheGame = ["YokeLevelupUI", "PVPUpUI"];

    private readonly List<Action> actions_need_deal = [];
    private Action? action_allResource_loaded;
    private uint action_allResource_loaded_timer_id;
    private uint unload_timer_id;

    /// <summary>What the main scene's load and the old one's release have brought onto the bar so far.</summary>
    private int scene_loaded_num;
    private int async_release_num;

    /// <summary>Counts the loads: steps of one that was given up come to nothing.</summary>
    private int current;

    public static Loading Instance { get; } = new();

    public bool IsLoading { get; private set; }

    public bool IsPreloadResourceOn { get; set; } = true;

    /// <summary>False while the role goes to or from a field around a town: that shows a short transition only.</summary>
    public bool isCurrentHasLoading { get; private set; } = true;

    /// <param name="otherObjs">what is in sight on arrival</param>
    public void OnStartLoad(int sceneID, List<MapObjInfo> otherObjs)
    {
        Abandon();
        SoundManager.Instance?.StopBGM();
        NPCManager.Instance.ClearAllNPCs();
        EntityWorld.Instance.ClearAllMapObjects();
        EventDispatcher.Broadcast(SceneManagerEvent.UnloadScene, MySceneManager.Instance.CurSceneID, sceneID);
        isCurrentHasLoading = !IsWorldMapSwitch(sceneID);
        if (!isCurrentHasLoading)
        {
            FXSpineManager.Instance.ShowBattleStart1(sceneID, Step(() =>
                AssetLoader.UnloadUnusedAssets(Step(() => TrulyStartLoad(sceneID, otherObjs)))));
            return;
        }
        UIManagerControl.Instance.HideAllExcept(InstanceManager.CurrentInstanceType == InstanceType.Arena ? ["LoadingUI", "PVPVSUI"] : ["LoadingUI"]);
        if (InstanceManager.IsCurrentInBattle)
        {
            Array.ForEach(CardsAboveTheGame, UIManagerControl.Instance.HideUI);
        }
        LoadingUIView.Open(false);
        TrulyStartLoad(sceneID, otherObjs);
    }

    public void TrulyStartLoad(int sceneID, List<MapObjInfo> otherObjs)
    {
        var self = EntityWorld.Instance.EntSelf;
        if (self is { IsInBattle: false })
        {
            InstanceManager.ChangeInstanceManager(CityInstance.Instance, false);
        }
        if (self?.Actor)
        {
            self.Actor.ResetController();
            self.EquipCustomizationer.CheckWeaponSlot("weapon_slot");
        }
        IsLoading = true;
        EventDispatcher.Broadcast(SceneManagerEvent.LoadSceneStart, MySceneManager.Instance.CurSceneID, sceneID);
        AOIService.Instance.SetMapArrivedObj(otherObjs);
        EnterPreloadResource(sceneID);
        loadmode1_scene_action_allresource(sceneID);
    }

    /// <summary>Plans what is loaded beside the scene, and with it the length of the bar.</summary>
    public void EnterPreloadResource(int sceneID)
    {
        var resources = LoadingRes.Instance;
        resources.ResetLoadDatas();
        resources.ExtractInstanceAtlasOfAllUi();
        if (isCurrentHasLoading)
        {
            InstanceManager.PreLoadData(sceneID);
        }
        if (!MySceneManager.IsMainScene(sceneID))
        {
            resources.ExtractInstanceUiPrefab();
            resources.ExtractInstanceFXSpines();
        }
        resources.InitResourceCounter();
    }

    public void loadmode1_scene_action_allresource(int sceneID)
    {
        action_allResource_loaded = Step(() =>
        {
            Log.Info("=>预加载完成(allResources)");
            action_allResource_loaded = null;
            OnLoadEnd(sceneID);
        });
        LoadingRes.total_resource_num += ResWeight.weight_deal_actions;
        LoadScene(sceneID, Step(OnScenesThere));
    }

    /// <summary>Scenes of one path stay where they are.</summary>
    public void LoadScene(int sceneID, Action callback)
    {
        Log.Info($"LoadScene ID: {sceneID}");
        var oldID = MySceneManager.Instance.CurSceneID;
        if (FindScene(sceneID) is not { } next || (oldID != 0 ? FindScene(oldID) : next) is not { } old)
        {
            Fail();
            return;
        }
        if (oldID == 0)
        {
            PlanMainScene();
            LoadMainScene(sceneID, next.path, () => LoadSubScene(next.navPath, callback));
        }
        else if (next.path != old.path)
        {
            PlanMainScene();
            LoadingRes.total_resource_num += ResWeight.weight_async_release;
            async_release_num = 0;
            UnloadSubScene(old.navPath, () =>
                UnloadMainScene(sceneID, old.path, () =>
                    LoadMainScene(sceneID, next.path, () => LoadSubScene(next.navPath, callback))));
        }
        else if (next.navPath != old.navPath)
        {
            UnloadSubScene(old.navPath, () => LoadSubScene(next.navPath, callback));
        }
        else
        {
            callback();
        }
    }

    public void LoadMainScene(int sceneID, string name, Action callback)
    {
        EventDispatcher.Broadcast(SceneManagerEvent.SceneRelatedLoad, MySceneManager.Instance.CurSceneID, sceneID);
        AssetLoader.LoadScene(name, StepIfDone(name, () =>
        {
            PreloadSceneChange(1);
            callback();
        }), false, PreloadSceneChange);
    }

    public void UnloadMainScene(int sceneID, string name, Action callback)
    {
        TimerHeap.DelTimer(unload_timer_id);
        AssetLoader.UnloadScene(name, _ => unload_timer_id = TimerHeap.AddTimer(UnloadTime, 0, Step(() =>
        {
            EventDispatcher.Broadcast(SceneManagerEvent.SceneRelatedUnload, MySceneManager.Instance.CurSceneID, sceneID);
            AssetLoader.UnloadUnusedAssets(Step(() =>
            {
                PreloadAsyncReleaseChange(1);
                callback();
            }));
        })), false, PreloadAsyncReleaseChange);
    }

    public void LoadSubScene(string name, Action callback)
    {
        if (string.IsNullOrEmpty(name))
        {
            callback();
            return;
        }
        AssetLoader.LoadScene(name, StepIfDone(name, callback), true, null);
    }

    public void UnloadSubScene(string name, Action callback)
    {
        if (string.IsNullOrEmpty(name))
        {
            callback();
            return;
        }
        AssetLoader.UnloadScene(name, _ => AssetLoader.UnloadUnusedAssets(Step(callback)), true, null);
    }

    public void OnLoadEnd(int sceneID)
    {
        Log.Info($"OnLoadEnd sceneID: {sceneID}");
        var scenes = MySceneManager.Instance;
        scenes.CurSceneID = sceneID;
        scenes.IsSceneExist = true;
        var isDeferred = scenes.IsSceneDataDirty;
        if (isDeferred && scenes.ReSwitchMap() && !scenes.IsSceneExist)
        {
            return; // on to the next scene
        }
        IsLoading = false;
        LightmapManager.UpdateLightmap(sceneID);
        EventDispatcher.Broadcast(SceneManagerEvent.LoadSceneEnd, scenes.CurSceneID);
        foreach (var light in EngineObject.FindObjectsOfType<Light>())
        {
            light.Enabled &= light.Name == SunLight;
        }
    }

    public bool IsWorldMapSwitch(int sceneID) =>
        MySceneManager.IsCityWildScene(sceneID) || MySceneManager.IsCityWildScene(MySceneManager.Instance.CurSceneID);

    /// <summary>Runs once, before the next scene's resources are loaded.</summary>
    public void AddPreLoadAction(Action action) => actions_need_deal.Add(action);

    /// <summary>Forgets a load that still runs.</summary>
    public void Abandon()
    {
        current++;
        IsLoading = false;
        TimerHeap.DelTimer(action_allResource_loaded_timer_id);
        TimerHeap.DelTimer(unload_timer_id);
        action_allResource_loaded_timer_id = unload_timer_id = 0;
        action_allResource_loaded = null;
    }

    /// <summary>The role has nowhere to be: back to the login.</summary>
    public void Fail() => Fail(530001, Words.Of(530130));

    private static Scene? FindScene(int id)
    {
        var row = DataReader<Scene>.Get(id);
        if (row == null)
        {
            Log.Error($"GameData.Scene no exist, id = {id}");
        }
        return row;
    }

    private void Fail(int title, string reason)
    {
        Abandon();
        DialogBoxUIViewModel.Instance.ShowAsConfirm(
            Words.Of(title),
            reason,
            () =>
            {
                LoadingUIView.Close();
                ClientApp.Instance.ReInit();
            },
            null,
            isClickMask: false, // nothing but the loading view lies behind it
            nameC: Words.Of(621599),
            root: UINodesManager.T4RootOfSpecial);
    }

    private void OnScenesThere()
    {
        if (isCurrentHasLoading)
        {
            CameraGlobal.DestroyCamera();
        }
        DealActions();
        PreloadFinish(ResWeight.weight_deal_actions);
        if (IsPreloadResourceOn && isCurrentHasLoading)
        {
            LoadingRes.Instance.PreloadAllResource();
        }
        else
        {
            action_allResource_loaded?.Invoke();
        }
    }

    private void DealActions()
    {
        var actions = actions_need_deal.ToArray();
        actions_need_deal.Clear();
        Array.ForEach(actions, action => action());
    }

    private Action Step(Action action)
    {
        var load = current;
        return () =>
        {
            if (load == current)
            {
                action();
            }
        };
    }

    private Action<bool> StepIfDone(string scene, Action action)
    {
        var step = Step(action);
        var fail = Step(() => Fail(621264, Words.Of(530023, scene)));
        return isDone => (isDone ? step : fail)();
    }
}
