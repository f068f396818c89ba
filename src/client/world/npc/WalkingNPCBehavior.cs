namespace Game;

/// <summary>What one who can walk is doing.</summary>
public enum WalkingNPCStateType
{
    /// <summary>Stands, and there is nothing left to do for it.</summary>
    None = 0,
    Stand = 1,

    /// <summary>Walks behind the player's role.</summary>
    Follow = 2,
    NavToPos = 3,
    Die = 4,
}

/// <param name="Position">metres</param>
public readonly record struct WalkingNPCState(WalkingNPCStateType State, Vector3 Position, Vector3 Direction);

/// <summary>One that stands at its place, follows the player's role or walks somewhere, over the walkable ground.</summary>
public abstract class WalkingNPCBehavior : NPCBehavior
{
    /// <summary>Centimetres a second, while there is no role whose pace it could take.</summary>
    private const int AppointedMoveSpeed = 600;

    /// <summary>Metres from the player's role where it begins to follow, and where it stops.</summary>
    private const float FollowSelfStartDistance = 2.5f;
    private const float FollowSelfStopDistance = 1.5f;

    /// <summary>Metres from its place behind the role, while that talks, where it goes there.</summary>
    private const float StepBehindStartDistance = 1;
    private const float StepBehindStopDistance = 0.3f;

    /// <summary>Metres from there to walkable ground.</summary>
    private const float GroundReach = 2;

    /// <summary>Metres from its place at which it is there.</summary>
    private const float NavToPointStopDistance = 0.2f;
    private const float TurnSpeed = 1080;

    private NavigationAgent? agent;
    private Collider? notTriggerCollider;
    private Collider? triggerCollider;
    private WalkingNPCState state;
    private bool isWalking;

    protected WalkingNPCBehavior(WalkingNPCState state) => this.state = state;

    public WalkingNPCStateType State => state.State;

    public override bool EnableUpdate => true;

    /// <summary>Centimetres a second.</summary>
    protected virtual float Pace => EntityWorld.Instance.EntSelf?.TravelSpeed ?? AppointedMoveSpeed;

    /// <summary>Usually only those who stand can be met.</summary>
    protected virtual bool IsMetWalking => false;

    private static Transform? Self => EntityWorld.Instance.EntSelf?.Actor?.FixTransform;

    public override int GetState() => (int)state.State;

    /// <summary>The dead take no orders, and an order that changes nothing none either.</summary>
    public override void UpdateState(object newState)
    {
        if (state.State == WalkingNPCStateType.Die || newState is not WalkingNPCState next)
        {
            return;
        }
        next = next with { Direction = next.Direction with { Y = 0 } };
        if (next.State != state.State || IsElsewhere(next.Position, state.Position) || IsElsewhere(next.Direction, state.Direction))
        {
            state = next;
            UpdateColliders();
        }
    }

    public override void ApplyDefaultState()
    {
        if (state.State != WalkingNPCStateType.Follow)
        {
            PutAt(state.Position);
            Face(state.Direction);
            CastAction(DefaultIdleActionStatus);
        }
        else if (Self is { } self)
        {
            agent?.Warp(self.Position - self.Forward * FollowSelfStopDistance);
            Face(self.Position - Transform.Position);
        }
        UpdateColliders();
    }

    public override void Update()
    {
        switch (state.State)
        {
            case WalkingNPCStateType.Stand:
                Settle();
                break;
            case WalkingNPCStateType.Follow when Self is { } self && MySceneManager.Instance.IsSceneExist:
                Follow(self);
                break;
            case WalkingNPCStateType.NavToPos:
                WalkToPlace();
                break;
        }
    }

    /// <summary>Ends it: it falls, where it can, and is gone then.</summary>
    public void Die()
    {
        StopWalking();
        state = state with { State = WalkingNPCStateType.Die };
        UpdateColliders();
        if (HasAction(ActionStatusName.DIE))
        {
            CastAction(ActionStatusName.DIE);
        }
        else
        {
            DeadAnimationEnd();
        }
    }

    /// <param name="touchRange">the shapes of its body and of where it notices the player's role</param>
    protected void Build(List<int> touchRange, List<int> triggeredRange)
    {
        agent = Transform.SceneObject.AddComponent<NavigationAgent>();
        agent.Radius = 0.4f;
        agent.AngularSpeed = TurnSpeed;
        agent.Enabled = false;
        notTriggerCollider = CreateBody(touchRange);
        triggerCollider = CreateTrigger(triggeredRange);
        ApplyDefaultState();
    }

    private static bool IsElsewhere(Vector3 one, Vector3 other) => one with { Y = 0 } != other with { Y = 0 };

    /// <summary>The player's role hears of the end of a meeting.</summary>
    private void UpdateColliders()
    {
        if (state.State == WalkingNPCStateType.None)
        {
            return;
        }
        var isStanding = state.State == WalkingNPCStateType.Stand || (IsMetWalking && state.State != WalkingNPCStateType.Die);
        notTriggerCollider?.Enabled = isStanding;
        triggerCollider?.Enabled = isStanding && MySceneManager.Instance.IsSceneExist;
    }

    private void Settle()
    {
        if (XUtility.DistanceNoY(Transform.Position, state.Position) > NavToPointStopDistance)
        {
            PutAt(state.Position);
        }
        Face(state.Direction);
        StopWalking();
        CastAction(DefaultIdleActionStatus);
        state = new WalkingNPCState(WalkingNPCStateType.None, Transform.Position, Transform.Forward);
    }

    private void Follow(Transform self)
    {
        var (place, stop, start) = MainTaskManager.Instance.TalkPartner is { } partner && partner && partner != Transform
            ? (FindPlaceBehind(self.Position, partner.Position), StepBehindStopDistance, StepBehindStartDistance)
            : (self.Position, FollowSelfStopDistance, FollowSelfStartDistance);
        var distance = XUtility.DistanceNoY(Transform.Position, place);
        if (distance <= stop)
        {
            if (isWalking)
            {
                StopWalking();
                CastAction(DefaultIdleActionStatus);
                Face(self.Position - Transform.Position);
            }
        }
        else if (isWalking || distance > start)
        {
            WalkTo(place);
        }
    }

    /// <summary>There it hides nobody who talks with the role. Without ground there it stays where it is.</summary>
    private Vector3 FindPlaceBehind(Vector3 self, Vector3 partner)
    {
        var back = (self - partner) with { Y = 0 };
        return back != Vector3.Zero && Navigation.SamplePosition(self + Vector3.Normalize(back) * FollowSelfStopDistance, GroundReach, out var place)
            ? place
            : Transform.Position;
    }

    private void WalkToPlace()
    {
        if (XUtility.DistanceNoY(Transform.Position, state.Position) > NavToPointStopDistance && WalkTo(state.Position))
        {
            return;
        }
        StopWalking();
        UpdateState(new WalkingNPCState(WalkingNPCStateType.Stand, Transform.Position, Transform.Forward));
    }

    /// <summary>False without a way there.</summary>
    private bool WalkTo(Vector3 place)
    {
        if (!isWalking)
        {
            isWalking = true;
            agent!.Enabled = true;
            agent.Speed = Pace * 0.01f;
            CastAction(ActionStatusName.RUN);
        }
        if (agent!.SetDestination(place))
        {
            return true;
        }
        StopWalking();
        CastAction(DefaultIdleActionStatus);
        return false;
    }

    private void StopWalking()
    {
        isWalking = false;
        if (agent)
        {
            agent.ResetPath();
            agent.Enabled = false;
        }
    }

    private void PutAt(Vector3 place) => Transform.Position = MySceneManager.GetTerrainPoint(place.X, place.Z, place.Y);

    private void Face(Vector3 direction)
    {
        if (direction with { Y = 0 } is var way && way != Vector3.Zero)
        {
            Transform.Forward = Vector3.Normalize(way);
        }
    }
}
