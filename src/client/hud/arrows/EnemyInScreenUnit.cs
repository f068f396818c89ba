namespace Game;

/// <summary>An arrow to one fighter. It lies where the line from the player's role to the fighter leaves the screen.</summary>
public class EnemyInScreenUnit : BaseUIBehaviour
{
    // Units of the interface that the arrow lies inside the edge.
    private const float NonTargetOffsetDistance = 17;
    private const float TargetOffsetDistance = 21.5f;

    // The last messages lie in the middle of the lower edge: half of their width with the arrow's, and their height.
    private const float MessagesReach = 275;
    private const float MessagesHeight = 76;

    private Transform root;
    private ActorParent? actor;
    private Image EnemyNonTarget;
    private SceneObject EnemyIsTarget;
    private Transform EnemyIsTarget2;
    private bool IsTarget;

    public long uuid { get; private set; }

    /// <summary>False for who is dead or hidden.</summary>
    public bool IsOn { get; set; }

    /// <summary>What it pointed to has been destroyed.</summary>
    public bool IsGone => !root;

    private Vector3 Target => actor ? actor!.GetAnimationFootPos() : root.Position;

    private bool IsPointing => IsOn && root.SceneObject.ActiveInHierarchy
        && !BillboardManager.Instance.IsBillboardInfoOff(uuid, BillboardManager.BillboardInfoOffOption.Arrow);

    /// <summary>
    /// Where the line from one point of the screen to another leaves it, and the arrow's turn there: drawn, it points down.
    /// What lies behind the camera appears mirrored, so the line runs the other way then.
    /// </summary>
    /// <param name="target">with the distance from the camera, below 0 behind it</param>
    /// <returns>null for who is on the screen</returns>
    internal static (Vector2 Point, int Turn)? FindEdge(Vector3 from, Vector3 target, Vector2 screen)
    {
        var isBehind = target.Z < 0;
        if (!isBehind && target.X >= 0 && target.X <= screen.X && target.Y >= 0 && target.Y <= screen.Y)
        {
            return null;
        }
        var start = Vector2.Clamp(new Vector2(from.X, from.Y), Vector2.Zero, screen);
        var way = new Vector2(target.X, target.Y) - start;
        way = isBehind ? -way : way;
        var toSide = way.X == 0 ? float.PositiveInfinity : ((way.X > 0 ? screen.X : 0) - start.X) / way.X;
        var toEnd = way.Y == 0 ? float.PositiveInfinity : ((way.Y > 0 ? screen.Y : 0) - start.Y) / way.Y;
        if (toSide < toEnd)
        {
            return (start + way * toSide, way.X > 0 ? 90 : -90);
        }
        // Exactly behind the camera is below.
        return (float.IsInfinity(toEnd) ? start with { Y = 0 } : start + way * toEnd, way.Y > 0 ? 180 : 0);
    }

    public void Follow(long uuid, Transform root, ActorParent? actor) => (this.uuid, this.root, this.actor) = (uuid, root, actor);

    /// <summary>Friends have the plain arrow in another colour, whoever they are.</summary>
    public void SetFlag(bool isTarget, bool isTeammate)
    {
        IsTarget = isTarget && !isTeammate;
        EnemyNonTarget.SceneObject.SetActive(!IsTarget);
        EnemyIsTarget.SetActive(IsTarget);
        ResourceManager.SetIconSprite(EnemyNonTarget, isTeammate ? "xiaoguaizs2" : "xiaoguaizs");
    }

    /// <param name="from">the player's role on the screen</param>
    public void PointFrom(Vector3 from, Camera camera, BillboardLayer layer)
    {
        if (!IsPointing || FindEdge(from, camera.WorldToScreenPoint(Target), new Vector2(Screen.Width, Screen.Height)) is not { } edge)
        {
            Transform.LocalScale = Vector3.Zero;
            return;
        }
        Transform.LocalScale = Vector3.One;
        Transform.LocalEulerAngles = new Vector3(0, 0, edge.Turn);
        EnemyIsTarget2.LocalEulerAngles = new Vector3(0, 0, -edge.Turn);
        // Drawn pointing down, its own up is the way into the screen.
        var place = layer.ToLayer(new Vector3(edge.Point, 0));
        var isBelowMessages = edge.Turn == 0 && MathF.Abs(place.X) < MessagesReach;
        var inside = (IsTarget ? TargetOffsetDistance : NonTargetOffsetDistance) + (isBelowMessages ? MessagesHeight : 0);
        Transform.LocalPosition = place + Transform.Up * inside;
    }

    protected override void InitUI()
    {
        EnemyNonTarget = FindComponent<Image>("EnemyNonTarget");
        EnemyIsTarget = FindTransform("EnemyIsTarget").SceneObject;
        EnemyIsTarget2 = FindTransform("EnemyIsTarget2");
    }
}
