namespace Game;

/// <summary>Tells an effect what happens to its parts: moments of their animations, and whom they touch.</summary>
public class FXEventReceiver : Behaviour
{
    private ActorFX? Effect => GetComponentInParent<ActorFX>();

    public void OnImmune() => Effect?.OnAllImmune();

    public void OnAudio(AnimationEvent e) => Effect?.OnAudioEvent(new AudioEventCmd { args = e });

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.GetComponent<ActorCollider>() is { } body)
        {
            Effect?.OnAllTriggerEnter(body);
        }
    }
}
