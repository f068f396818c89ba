namespace Game;

/// <summary>A place that notices when the player's role comes near, and when it goes.</summary>
public class RangeChecker : Behaviour
{
    public int ID;

    /// <summary>Metres over the ground.</summary>
    public float range = 2;

    /// <summary>Seconds between two looks.</summary>
    public float interval = 0.5f;

    private float waited;
    private bool isInRange;

    protected override void Update()
    {
        if (!MySceneManager.Instance.IsSceneExist)
        {
            return;
        }
        waited += FrameClock.UnscaledDeltaTime;
        if (waited < interval)
        {
            return;
        }
        waited -= interval;
        if (InRange(EntityWorld.Instance.EntSelf) == isInRange)
        {
            return;
        }
        isInRange = !isInRange;
        if (isInRange)
        {
            EnterRange();
        }
        else
        {
            ExitRange();
        }
    }

    protected virtual bool InRange(EntityParent? entity) =>
        entity?.Actor is { } actor && XUtility.DistanceNoY(Transform.Position, actor.FixTransform.Position) <= range;

    protected virtual void EnterRange()
    {
    }

    protected virtual void ExitRange()
    {
    }
}
