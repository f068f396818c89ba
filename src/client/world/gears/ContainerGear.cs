namespace Game;

public static class ContainerGearEvent
{
    /// <summary>A chest has been broken: its kind and its place.</summary>
    public const string Broken = "ContainerGearEvent.Broken";
}

/// <summary>An obstacle or a chest that can be broken.</summary>
public partial class ContainerGear : Behaviour
{
    /// <summary>How many hits it takes.</summary>
    public int life = 1;

    /// <summary>How far its body reaches.</summary>
    public float hitRange;

    public ContainerGearType type;

    private Animator? theAnimator;

    public enum ContainerGearType
    {
        Obstacle = 0,
        Chest = 1,
    }

    /// <summary>Those that still stand.</summary>
    public static List<ContainerGear> Containers { get; } = [];

    /// <summary>What goes when it is broken.</summary>
    private Transform Root => Transform.Parent ?? Transform;

    public void OnHit(int effectID)
    {
        if (life <= 0)
        {
            return;
        }
        life--;
        if (life > 0)
        {
            Play("hit");
            return;
        }
        Play("die");
        Containers.Remove(this);
        if (type != ContainerGearType.Obstacle)
        {
            EventDispatcher.BroadcastAsync(ContainerGearEvent.Broken, type, Root.Position);
        }
    }

    /// <summary>Called by its animations.</summary>
    public void OnActionEnd(string actionName)
    {
        if (actionName == "born")
        {
            Play("idle");
        }
        else if (actionName == "die")
        {
            Destroy(Root.SceneObject);
        }
    }

    /// <summary>Also called by them: the number of an effect.</summary>
    public void fx(AnimationEvent e)
    {
        if (e.IntParameter != 0)
        {
            FXManager.Instance.PlayFX(e.IntParameter, null, Root.Position, Root.Rotation);
        }
    }

    protected override void Start()
    {
        Containers.Add(this);
        theAnimator = GetComponent<Animator>();
        Play("born");
    }

    protected override void OnDestroy() => Containers.Remove(this);

    private void Play(string action)
    {
        if (theAnimator is { } animator)
        {
            animator.Play(action);
        }
    }
}
