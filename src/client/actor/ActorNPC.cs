namespace Game;

/// <summary>Somebody or something that the client itself puts into the town. What it is and does lies in its behaviour.</summary>
public class ActorNPC : Actor
{
    private NPCBehavior? npcEvent;

    public static bool IsColliderActorSelf(Collider collider) => collider.GetComponent<ActorSelf>() != null;

    public void Init(int id, int modelID, NPCBehavior theNPCEvent)
    {
        npcEvent = theNPCEvent;
        SceneObject.SetActive(true);
        Name = id.ToString();
        theNPCEvent.Init(id, modelID, Transform);
    }

    /// <summary>Back to where it belongs.</summary>
    public void ApplyDefaultState() => npcEvent?.ApplyDefaultState();

    public void Release()
    {
        npcEvent?.Release();
        npcEvent = null;
        Destroy(this);
    }

    /// <summary>The player has tapped it.</summary>
    public void OnSeleted() => npcEvent?.OnSeleted();

    public int GetState() => npcEvent?.GetState() ?? 0;

    public void UpdateState(object state) => npcEvent?.UpdateState(state);

    public void UpdateHeadInfoState() => npcEvent?.UpdateHeadInfoState();

    public void OnActSelfTriggerEnter() => npcEvent?.OnEnter();

    public void OnActSelfTriggerExit() => npcEvent?.OnExit();

    public override void OnAnimationEnd(AnimationEndCmd cmd) => npcEvent?.OnAnimationEnd(cmd);

    public override void OnNotifyPropChanged(NotifyPropChangedCmd cmd) => npcEvent?.OnNotifyPropChanged(cmd);

    protected override void Update()
    {
        if (npcEvent is { EnableUpdate: true } behavior)
        {
            behavior.Update();
        }
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsColliderActorSelf(other))
        {
            OnActSelfTriggerEnter();
        }
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (IsColliderActorSelf(other))
        {
            OnActSelfTriggerExit();
        }
    }

    protected override void OnDestroy()
    {
        ActorVisibleManager.Instance.Remove(Transform);
        base.OnDestroy();
    }
}
