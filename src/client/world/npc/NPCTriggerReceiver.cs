namespace Game;

/// <summary>On a part of an NPC that notices the player's role. Nobody else counts.</summary>
public class NPCTriggerReceiver : Behaviour
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (ActorNPC.IsColliderActorSelf(other))
        {
            GetComponentInParent<ActorNPC>()?.OnActSelfTriggerEnter();
        }
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (ActorNPC.IsColliderActorSelf(other))
        {
            GetComponentInParent<ActorNPC>()?.OnActSelfTriggerExit();
        }
    }
}
