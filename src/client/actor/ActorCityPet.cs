namespace Game;

/// <summary>A pet that walks behind its owner in town. It goes when the owner does.</summary>
public class ActorCityPet : Actor
{
    /// <summary>Metres from its owner where it begins to follow, and where it stops.</summary>
    private const float StartDistance = 2.5f;
    private const float StopDistance = 1.5f;

    /// <summary>Metres that its owner goes on before it looks for another way.</summary>
    private const float WayPrecision = 0.7f;

    /// <summary>Metres from the place behind its owner within which there must be ground.</summary>
    private const float PlaceReach = 50;

    private const string CitySuffix = "_city";

    private Animator? fixAnimator;
    private NavigationAgent? fixNavAgent;
    private string curActionStatus = "";
    private bool isFollowing;

    public EntityCityPet? Entity { get; set; }

    public Transform FixTransform => Transform;

    private ActorParent? Owner => Entity?.Owner.Actor;

    /// <summary>Behind its owner: when it comes, and when another scene is there.</summary>
    public void Init()
    {
        if (Owner is not { } owner)
        {
            return;
        }
        var place = owner.FixTransform.Position - owner.FixTransform.Forward * StopDistance;
        if (MySceneManager.Instance.IsSceneExist && Navigation.SamplePosition(place, PlaceReach, out var ground))
        {
            Transform.Position = ground;
        }
        Transform.Rotation = owner.FixTransform.Rotation;
    }

    public void SetScale(float scale) => Transform.LocalScale = new Vector3(scale);

    public void CastAction(string actionName)
    {
        if (!fixAnimator)
        {
            return;
        }
        curActionStatus = actionName;
        fixAnimator.Play(fixAnimator.HasState(actionName + CitySuffix) ? actionName + CitySuffix : actionName);
    }

    public override void OnAnimationEnd(AnimationEndCmd cmd)
    {
        if (!curActionStatus.StartsWith(ActionStatusName.RUN, StringComparison.Ordinal))
        {
            CastAction(ActionStatusName.IDLE);
        }
    }

    public void OnCallToDestroy() => Destroy(this);

    protected override void OnCreate()
    {
        fixAnimator = GetComponentInChildren<Animator>(true);
        foreach (var body in GetComponentsInChildren<CharacterController>(true))
        {
            body.Enabled = false;
        }
        fixNavAgent = XUtility.AddMissingComponent<NavigationAgent>(SceneObject);
        (fixNavAgent.Radius, fixNavAgent.AngularSpeed, fixNavAgent.Enabled) = (0.3f, 1080, false);
    }

    protected override void Update()
    {
        if (Owner is not { } owner)
        {
            Entity?.OnLeaveField();
            return;
        }
        if (!MySceneManager.Instance.IsSceneExist)
        {
            return;
        }
        var distance = XUtility.DistanceNoY(Transform.Position, owner.FixTransform.Position);
        if (distance <= StopDistance)
        {
            StopFollow(owner.FixTransform.Position);
        }
        else if (distance > StartDistance)
        {
            Follow(owner.FixTransform.Position, owner.PureMoveSpeed);
        }
    }

    protected override void OnDestroy()
    {
        ActorVisibleManager.Instance.Remove(Transform);
        base.OnDestroy();
    }

    /// <summary>Where the owner is now; until it is near again the pet walks to where it last was.</summary>
    private void Follow(Vector3 place, float ownersPace)
    {
        if (!isFollowing)
        {
            isFollowing = true;
            fixNavAgent!.Enabled = true;
            fixNavAgent.Speed = Math.Max(Entity!.MoveSpeed * 0.01f, ownersPace);
            CastAction(ActionStatusName.RUN);
        }
        if (!fixNavAgent!.HasPath || XUtility.DistanceNoY(place, fixNavAgent.Destination) > WayPrecision)
        {
            fixNavAgent.SetDestination(place);
        }
    }

    private void StopFollow(Vector3 place)
    {
        if (!isFollowing)
        {
            return;
        }
        isFollowing = false;
        fixNavAgent!.ResetPath();
        fixNavAgent.Enabled = false;
        CastAction(ActionStatusName.IDLE);
        if ((place - Transform.Position) with { Y = 0 } is var way && way != Vector3.Zero)
        {
            Transform.Forward = Vector3.Normalize(way);
        }
    }
}
