namespace Game;

/// <summary>The way to what is seen of it. Without an actor nothing happens here.</summary>
public abstract partial class EntityParent
{
    private ActorParent? actor;

    /// <summary>Null before it is shown.</summary>
    public ActorParent? Actor
    {
        get => actor;
        set
        {
            if (value == actor)
            {
                return;
            }
            actor = value;
            GetSkillManager()?.UpdateActor(value);
            GetAIManager()?.UpdateActor(value);
            GetWarningManager()?.UpdateActor(value);
        }
    }

    /// <summary>Of the load that the actor is waited for with.</summary>
    public int AsyncLoadModelID { get; set; }

    public bool IsVisible
    {
        get => Actor && Actor.SceneObject.ActiveSelf;
        set
        {
            if (Actor)
            {
                Actor.SceneObject.SetActive(value);
            }
        }
    }

    /// <summary>What it rides does as it does.</summary>
    public virtual void SyncPuppetActor()
    {
    }

    public void SetPos(Vector3 state)
    {
        if (Actor)
        {
            Actor.FixTransform.Position = state;
        }
    }

    public void SetDir(Vector3 state)
    {
        if (Actor && state != Vector3.Zero)
        {
            Actor.FixTransform.Forward = state;
        }
    }

    public void SetFloor(int state)
    {
    }

    /// <param name="state">centimetres a second</param>
    public void SetMoveSpeed(long state)
    {
        if (Actor)
        {
            Actor.LogicMoveSpeed = (int)state;
        }
    }
}
