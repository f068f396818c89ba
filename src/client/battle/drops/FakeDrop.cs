namespace Game;

/// <summary>Loot that is only shown: what the player wins comes from the server. It flies to the player when it has lain there for a while.</summary>
public class FakeDrop : DropParent
{
    private const float FlyToEntityDefaultSpeed = 10;
    private const float ArrivalDistance = 0.2f;

    private static readonly List<FakeDrop> allFakeDrop = [];

    /// <summary>Seconds.</summary>
    private readonly float waitDefaultTime = GlobalNumbers.Get("flopDwellTime") is > 0 and var time ? time * 0.001f : 3;

    private float waitTime;
    private int flyToEntityFxModelID;
    private int flyToEntityFxID;

    /// <param name="flyToEntityFxID">what flies to the player in its place</param>
    public static FakeDrop? CreateFakeDrop(int modelID, Vector3 originPoint, Vector3 waitPoint, int waitFxID, int flyToEntityFxID)
    {
        if (Create<FakeDrop>(modelID, originPoint, waitPoint, waitFxID) is not { } drop)
        {
            return null;
        }
        drop.flyToEntityFxModelID = flyToEntityFxID;
        allFakeDrop.Add(drop);
        return drop;
    }

    public static void DeleteAllFakeDrop()
    {
        var all = allFakeDrop.ToArray();
        allFakeDrop.Clear();
        foreach (var drop in all)
        {
            FXManager.Instance.DeleteFX(drop.flyToEntityFxID);
            drop.Delete();
        }
    }

    protected override void Update()
    {
        base.Update();
        if (CurrentState == DropState.Wait && (waitTime += FrameClock.DeltaTime) >= waitDefaultTime)
        {
            FlyToEntity();
        }
    }

    protected override void OnSelfEnter() => PickUp();

    protected override void OnDestroy()
    {
        allFakeDrop.Remove(this);
        base.OnDestroy();
    }

    private void FlyToEntity()
    {
        CurrentState = DropState.Leaving;
        Hide();
        if (EntityWorld.Instance.ActSelf is { } actor && actor)
        {
            flyToEntityFxID = FXManager.Instance.PlayFXOfFollow(
                flyToEntityFxModelID, Transform.Position, actor.FixTransform, FlyToEntityDefaultSpeed, ArrivalDistance, 0, PickUp);
        }
    }

    /// <summary>The flight ends also when the drop is taken away.</summary>
    private void PickUp()
    {
        if (allFakeDrop.Remove(this))
        {
            EntityWorld.Instance.EntSelf?.GetFakeDrop();
            Delete();
        }
    }
}
