namespace XEngineActor;

// How the actors of cut-scenes come to their places.
public partial class ActorModel
{
    /// <summary>Metres within which a place counts as walkable.</summary>
    private const float Reach = 10;
    private const float NavMeshFixDistance = 50;

    /// <summary>Metres between the floors of a map.</summary>
    private const float FloorHeight = 30;

    private NavigationAgent? navAgent;
    private Action? navEndCallBack;

    public NavigationAgent NavAgent => navAgent ??= XUtility.AddMissingComponent<NavigationAgent>(SceneObject);

    /// <summary>Onto the walkable ground next to it. False when there is none near; it then stands where it was told to.</summary>
    public bool SetPosition(Vector3 position)
    {
        var isOnGround = Navigation.SamplePosition(position, Reach, out var ground);
        Transform.Position = isOnGround ? ground : position;
        return isOnGround;
    }

    public bool SetPosition(Vector2 position, int layer) => SetPosition(new Vector3(position.X, layer * FloorHeight, position.Y));

    /// <summary>Back onto the ground, wherever it has come to.</summary>
    public void FixCurrentPosition()
    {
        var position = Transform.Position;
        if (Navigation.SamplePosition(position, NavMeshFixDistance, out var ground))
        {
            Transform.Position = MySceneManager.GetTerrainPoint(ground.X, ground.Z, position.Y);
        }
    }

    /// <param name="speed">metres a second</param>
    /// <param name="callback">when it arrives, and never when there is no way</param>
    public void MoveTo(Vector3 position, float speed, Action? callback)
    {
        if (!Navigation.SamplePosition(position, Reach, out var ground))
        {
            return;
        }
        (NavAgent.Enabled, NavAgent.UpdateRotation, NavAgent.Speed, NavAgent.Radius) = (true, true, speed, 0.001f);
        if (NavAgent.SetDestination(ground))
        {
            SetForward(ground - Transform.Position);
            navEndCallBack = callback;
        }
    }

    public void MoveTo(Vector3 beginPosition, Vector3 endPosition, float speed, Action? callback)
    {
        if (SetPosition(beginPosition))
        {
            MoveTo(endPosition, speed, callback);
        }
    }

    /// <summary>Nobody waits for its arrival any longer.</summary>
    public void ForgetArrival() => navEndCallBack = null;

    public void SetForward(Vector3 forward)
    {
        if ((forward with { Y = 0 }) is var way && way != Vector3.Zero)
        {
            Transform.Forward = Vector3.Normalize(way);
        }
    }

    /// <summary>The next walk may begin in the callback.</summary>
    private void CheckArrival()
    {
        if (navEndCallBack is { } arrived && navAgent is { Enabled: true, RemainingDistance: <= 0 })
        {
            navEndCallBack = null;
            navAgent.Enabled = false;
            arrived();
        }
    }
}
