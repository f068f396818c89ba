namespace Game;

/// <summary>Ways that the role walks by itself.</summary>
public partial class EntitySelf
{
    public bool IsNavigating => Actor is { IsClearTargetPosition: false };

    /// <param name="callback">on arrival; a walk that is broken off doesn't call it</param>
    public void NavToSameScenePoint(float pointX, float pointZ, float navRadius, Action callback)
    {
        if (Actor && MySceneManager.GetTerrainPoint(pointX, pointZ, CurFloorStandardHeight, out var point))
        {
            Actor.MoveToPoint(point, navRadius, callback);
        }
    }

    public void StopNavigation()
    {
        if (Actor)
        {
            Actor.StopMoveToPoint();
        }
    }

    /// <summary>Ends a walk to an NPC; true when there was one.</summary>
    public bool CheckCancelNavToNPC()
    {
        var wasWalking = IsNavigating;
        StopNavigation();
        return wasWalking;
    }

    /// <summary>Another scene came below its feet.</summary>
    public void ApplySwitchScene() => StopNavigation();
}
