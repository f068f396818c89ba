/*
 * Walks a figure round a list of points with a navigation agent and lets him pause at each. Start
 * sets up the agent and asks for the model, which Dress puts on when it comes; the walk doesn't
 * wait for it. Update either lets the agent go on or counts the pause and then sends him off.
 * currentWaypoint is the point he is sent to next, not the one he stands at.
 */
using GameData;

namespace Game;

/// <summary>One of the people of a scene, who walks his round whether or not somebody needs him.</summary>
public class NpcPatrol : Behaviour
{
    /// <summary>At the last point he turns back instead of going on to the first.</summary>
    public bool patrolBacktrack;

    /// <summary>Metres a second.</summary>
    public float speed = 1.2f;

    /// <summary>Seconds that he stands at each point.</summary>
    public float waitTime = 3;

    /// <summary>Metres on the ground.</summary>
    public Vector2[] patrolWayPoints = [];

    /// <summary>A row of the models.</summary>
    public int model;

    private const float ArrivalDistance = 0.3f;
    private const float FadeTime = 0.2f;

    private NavigationAgent agent = null!;
    private Animator? animator;
    private string action = "";
    private float waitTimer;
    private int currentWaypoint;
    private bool backingUp;

    protected override void Start()
    {
        // The speed is read only here; a later change of the field doesn't reach the agent.
        agent = XUtility.AddMissingComponent<NavigationAgent>(SceneObject);
        (agent.Speed, agent.AngularSpeed) = (speed, 360);
        if (DataReader<AvatarModel>.Get(model) is { } row)
        {
            GameObjectLoader.Instance.Get(row.path, Dress);
        }
    }

    protected override void Update()
    {
        if (patrolWayPoints.Length == 0 || !MySceneManager.Instance.IsSceneExist)
        {
            return;
        }
        // Having no path counts as having arrived. So he first pauses where he was put, and a
        // point that gives no path costs him one pause before the next is tried.
        if (agent.HasPath && agent.RemainingDistance > ArrivalDistance)
        {
            Act(ActionStatusName.RUN);
            return;
        }
        Act(ActionStatusName.IDLE);
        waitTimer += FrameClock.DeltaTime;
        if (waitTimer >= waitTime)
        {
            waitTimer = 0;
            var next = patrolWayPoints[currentWaypoint];
            agent.SetDestination(MySceneManager.GetTerrainPoint(next.X, next.Y, Transform.Position.Y));
            currentWaypoint = FindNext();
        }
    }

    /// <summary>
    /// With four points and patrolBacktrack he goes 0, 1, 2, 3, 2, 1, 0, 1; without it 0, 1, 2, 3,
    /// 0. A single point skips the turning branch, which would give -1. Update has already ruled
    /// out an empty list.
    /// </summary>
    private int FindNext()
    {
        var last = patrolWayPoints.Length - 1;
        if (patrolBacktrack && last > 0)
        {
            backingUp = currentWaypoint == last || (backingUp && currentWaypoint > 0);
            return currentWaypoint + (backingUp ? -1 : 1);
        }
        return currentWaypoint == last ? 0 : currentWaypoint + 1;
    }

    private void Dress(SceneObject? body)
    {
        // The model may have failed to load, or he may be gone by the time it comes.
        if (body == null || !Transform)
        {
            return;
        }
        body.Transform.SetParent(Transform, false);
        (body.Transform.LocalPosition, body.Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        foreach (var collider in body.GetComponentsInChildren<CharacterController>(true))
        {
            collider.Enabled = false;
        }
        body.SetActive(true);
        animator = body.GetComponentInChildren<Animator>(true);
        ShadowController.ShowShadow(0, Transform, false, model);
    }

    private void Act(string name)
    {
        // Update asks in every frame, so the same name must not start the fade again. Without an
        // animator the name isn't noted, and the right animation starts once the body is there.
        if (action == name || !animator)
        {
            return;
        }
        action = name;
        animator.CrossFade(animator.HasState(name + "_city") ? name + "_city" : name, FadeTime);
    }
}
