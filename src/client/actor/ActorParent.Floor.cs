using Game.Gears;

namespace Game;

// Floors above each other, slopes, and platforms that carry it.
public partial class ActorParent : IPlatformRider
{
    /// <summary>Degrees that the model leans with the ground.</summary>
    private const float SteepestLean = 45;

    private int floor;
    private Transform? elevationRotator;

    /// <summary>Where the ground is measured for the lean: before and behind.</summary>
    private Transform? frontProbe;
    private Transform? backProbe;

    public virtual int Floor
    {
        get => floor;
        set => floor = value;
    }

    /// <summary>Its shadow leans with it.</summary>
    public Transform ShadowRoot => elevationRotator ?? FixTransform;

    public void UpdateFloor() => Floor = (int)((FixTransform.Position.Y + MySceneManager.FloorHeight / 2) / MySceneManager.FloorHeight);

    /// <summary>Puts it onto the floor at a height.</summary>
    public void SetFloor(float height)
    {
        var position = FixTransform.Position;
        FixTransform.Position = MySceneManager.GetTerrainPoint(position.X, position.Z, height);
        UpdateFloor();
    }

    /// <param name="isEqual">the vector is the place itself, not the way there</param>
    public virtual void UpdatePlatform(Vector3 platformDelta, bool isEqual) =>
        FixTransform.Position = isEqual ? platformDelta : FixTransform.Position + platformDelta;

    public virtual bool BoardPlatform(Gears.Platform platform) => true;

    public virtual bool LeavePlatform(Gears.Platform platform) => true;

    public virtual void StartPlatformTrip()
    {
    }

    public virtual void FinishPlatformTrip()
    {
    }

    public virtual void EnterPlatformArea()
    {
    }

    public virtual void ExitPlatformArea()
    {
    }

    protected void SetElevationRotator()
    {
        elevationRotator = FixTransform.Find("elevationRotator");
        if (elevationRotator == null)
        {
            return;
        }
        elevationRotator.LocalRotation = Quaternion.Identity;
        frontProbe = XUtility.RecursiveFindTransform(elevationRotator, "weight1_node");
        backProbe = XUtility.RecursiveFindTransform(elevationRotator, "weight2_node");
    }

    /// <summary>Mounts lean with the ground; in battle nobody does.</summary>
    protected void UpdateElevationRotator()
    {
        if (elevationRotator != null)
        {
            elevationRotator.LocalEulerAngles = new Vector3(GetLean(), 0, 0);
        }
    }

    private float GetLean()
    {
        if (frontProbe == null || backProbe == null || GetEntity() is not { IsInBattle: false })
        {
            return 0;
        }
        var (front, back) = (frontProbe.Position, backProbe.Position);
        var length = MathF.Abs(frontProbe.LocalPosition.Z - backProbe.LocalPosition.Z);
        if (length == 0
            || !MySceneManager.GetTerrainPoint(front.X, front.Z, front.Y, out var frontGround)
            || !MySceneManager.GetTerrainPoint(back.X, back.Z, back.Y, out var backGround))
        {
            return 0;
        }
        var rise = Math.Clamp((frontGround.Y - backGround.Y) / length, -1, 1);
        return Math.Clamp(-float.RadiansToDegrees(MathF.Asin(rise)), -SteepestLean, SteepestLean);
    }
}
