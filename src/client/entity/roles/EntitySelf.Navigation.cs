namespace Game;

/// <summary>
/// Ways that the role walks by itself. A way goes on when another scene is there, and when the role has another model.
/// Whoever sent it on its way ends it; arriving doesn't.
/// </summary>
public partial class EntitySelf
{
    private Vector3 navToPosition;
    private float navEndRadius;
    private Action? navEndCallback;

    public bool IsNavigating { get; set; }

    /// <summary>It waits for the scene that it wants to go to.</summary>
    public bool IsNavNeedChangeScene { get; set; }

    /// <summary>0 for the scene where it is.</summary>
    public int NavToScene { get; set; }

    public bool IsNavNeedChangeActor { get; set; }

    /// <summary>It has come to the scene where its way goes on.</summary>
    public bool IsNavGoingOn => IsNavNeedChangeScene && NavToScene == MySceneManager.Instance.CurSceneID;

    private bool IsInNavScene => NavToScene == 0 || NavToScene == MySceneManager.Instance.CurSceneID;

    /// <param name="callback">on arrival; a walk that is broken off doesn't call it</param>
    public void NavToNPC(int npcSceneID, Vector3 npcPosition, float navRadius, Action? callback) =>
        NavigateToPoint(npcSceneID, npcPosition, navRadius, callback);

    public void NavigateToPoint(int targetSceneID, Vector3 targetPosition, float navRadius, Action? callback)
    {
        if (!Actor)
        {
            return;
        }
        (NavToScene, navToPosition, navEndRadius, navEndCallback) = (targetSceneID, targetPosition, navRadius, callback);
        IsNavigating = true;
        IsNavNeedChangeScene = !IsInNavScene;
        if (IsInNavScene)
        {
            Walk();
            return;
        }
        EventDispatcher.Broadcast(CityManagerEvent.ChangeCityByIntegrationHearth, targetSceneID);
    }

    public void NavToSameScenePoint(float pointX, float pointZ, float navRadius, Action? callback)
    {
        if (Actor && MySceneManager.GetTerrainPoint(pointX, pointZ, CurFloorStandardHeight, out var point))
        {
            NavigateToPoint(0, point, navRadius, callback);
        }
    }

    public void StopNavToNPC() => StopNavigation();

    public void StopNavToSameScenePoint() => StopNavigation();

    public void StopNavigation()
    {
        ResetAllNavState();
        Actor?.StopMoveToPoint();
    }

    /// <summary>True when there was a way to give up. The steps that the role takes go on.</summary>
    public bool CheckCancelNavToNPC() => CheckCancelNavigation();

    public bool CheckCancelNavigation()
    {
        var wasNavigating = IsNavigating;
        ResetAllNavState();
        return wasNavigating;
    }

    public void ResetAllNavState() => IsNavigating = IsNavNeedChangeScene = IsNavNeedChangeActor = false;

    /// <summary>Another scene came below its feet: the corners of the old one lead nowhere, and its effects are gone.</summary>
    public void ApplySwitchScene()
    {
        Actor?.StopMoveToPoint();
        EquipCustomizationer.RefreshEquipFX();
    }

    private void CheckContinueNavigationOnSceneChanged()
    {
        if (IsNavGoingOn)
        {
            IsNavNeedChangeScene = false;
            Walk();
        }
        else
        {
            ResetAllNavState();
        }
    }

    private void CheckContinueNavigationOnActorChanged()
    {
        if (IsNavNeedChangeActor && IsNavNeedChangeScene)
        {
            IsNavNeedChangeActor = false; // the way goes on in the other scene
        }
        else if (IsNavNeedChangeActor && IsInNavScene)
        {
            IsNavNeedChangeActor = false;
            Walk();
        }
        else
        {
            ResetAllNavState();
        }
    }

    private void Walk() => Actor?.MoveToPoint(navToPosition, navEndRadius, navEndCallback);
}
