using Package;

namespace Game;

/// <summary>
/// Knows which scene the role is in. The server sends the role from map to map; whether that needs another scene,
/// has to wait for a running load or only brings new objects is decided here.
/// </summary>
public partial class MySceneManager : BaseSubSystemManager
{
    /// <summary>Between the floors of a building, in metres.</summary>
    public const float FloorHeight = 30;
    public const float Upslope = 15;

    private bool isSceneExist;
    private SceneType curSceneType;
    private SceneType lastSceneType;

    /// <summary>The kinds that the table of scenes tells apart.</summary>
    public enum SceneMarkType
    {
        City = 1,
        CityWild = 2,
        Instance = 3,
    }

    public static MySceneManager Instance { get; } = new();

    /// <summary>A scene is there with its ground. When it comes, everybody who was made without one finds a place in it.</summary>
    public bool IsSceneExist
    {
        get => isSceneExist;
        set
        {
            var hasCome = value && !isSceneExist;
            isSceneExist = value;
            if (hasCome)
            {
                PlaceEntities();
            }
        }
    }

    /// <summary>0 before the first scene. While a scene loads it is still the old one.</summary>
    public int CurSceneID { get; set; }

    public SceneType CurSceneType => curSceneType;

    public SceneType LastSceneType => lastSceneType;

    /// <summary>The last word of the server on where the role is.</summary>
    public SwitchMapRes? LastSceneData { get; set; }

    /// <summary>That word came during a load and is still to be followed.</summary>
    public bool IsSceneDataDirty { get; set; }

    public override void Release()
    {
        isSceneExist = false;
        CurSceneID = 0;
        curSceneType = lastSceneType = SceneType.None;
        LastSceneData = null;
        IsSceneDataDirty = false;
        Loading.Instance.Abandon();
    }

    public void SwitchMapResp(short state, SwitchMapRes? down)
    {
        Log.Info($"切换地图: {down?.newMapId} {down?.otherObjs.Count}");
        try
        {
            SwitchMap(state, down);
        }
        catch (Exception e)
        {
            ShowSwitchFailure(state, down);
            var failure = new SwitchMapException($"mapID:{down?.newMapId} state:{state}", e);
            Log.Exception(failure);
            throw failure;
        }
    }

    /// <summary>Follows the last word of the server, if there is one.</summary>
    public bool ReSwitchMap()
    {
        if (LastSceneData == null)
        {
            return false;
        }
        SwitchMapResp(Status.SUCCESS, LastSceneData);
        return true;
    }

    protected override void AddListener()
    {
        NetworkManager.AddListenEvent<SwitchMapRes>(SwitchMapResp, ServerType.Data);
        Listen<int, int>(SceneManagerEvent.UnloadScene, OnUnloadScene);
        Listen<int, int>(SceneManagerEvent.SceneRelatedUnload, OnSceneRelatedUnload);
    }

    private void SwitchMap(short state, SwitchMapRes? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            throw new InvalidOperationException($"state :{state}");
        }
        ArgumentNullException.ThrowIfNull(down);
        LastSceneData = down;
        IsSceneDataDirty = !isSceneExist && (CurSceneID != 0 || Loading.Instance.IsLoading);
        if (IsSceneDataDirty)
        {
            return;
        }
        var world = EntityWorld.Instance;
        if (world.ActSelf is { } actor && actor)
        {
            world.AddPosRecord(world.EntSelf!.ID, actor.FixTransform.Position, PosRecord.BeforeSwitch);
        }
        EventDispatcher.Broadcast(SceneManagerEvent.ClearSceneDependentLogic);
        if (down.selfObj != null && (IsCityWildScene(down.oldMapId) || IsCityWildScene(down.newMapId)))
        {
            down.selfObj.pos = null;
        }
        world.EntSelf?.SetDataByMapObjInfo(down.selfObj, false, down.transformId);
        if (down.oldMapId == down.newMapId && !IsMainScene(down.newMapId))
        {
            AOIService.Instance.SetMapArrivedObj(down.otherObjs);
            return;
        }
        IsSceneExist = false;
        lastSceneType = curSceneType;
        curSceneType = IsMainScene(down.newMapId) ? SceneType.City : SceneType.Battle;
        Loading.Instance.OnStartLoad(down.newMapId, down.otherObjs);
    }

    /// <summary>Players send a picture of this to the support, so it says where and when.</summary>
    private static void ShowSwitchFailure(short state, SwitchMapRes? down)
    {
        var reason = Words.Of(530130);
        var content = $"{reason}:{DateTime.Now:yyyy/MM/dd HH:mm:ss} {state} {down?.newMapId} version: {GameManager.Instance.GetLocalVersionsString()}";
        DialogBoxUIViewModel.Instance.ShowAsConfirm(
            Words.Of(530001), content, null, Words.Of(621599), "button_orange_1", UINodesManager.T2RootOfSpecial);
    }

    private static void PlaceEntities()
    {
        foreach (var entity in EntityWorld.Instance.AllEntities.Values)
        {
            if (entity.Actor)
            {
                entity.Actor.LoadEndResetPoistion();
            }
        }
        NPCManager.Instance.ApplyDefaultStates();
        foreach (var pet in EntityWorld.Instance.AllCityPets.Values)
        {
            pet.Actor?.Init();
        }
        EntityWorld.Instance.EntSelf?.ApplySwitchScene();
        InstanceManager.CreateAllCollectItem();
        InstanceManager.SelfPositionUpdated();
    }

    public class SwitchMapException(string message, Exception innerException) : Exception(message, innerException);
}
