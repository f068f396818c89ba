/*
 * Passes animation events and trigger contacts of an effect's part on to the ActorFX found on the
 * same object or above it; without one they are dropped.
 */
namespace Game;

/// <summary>Tells an effect what happens to its parts: moments of their animations, and whom they touch.</summary>
public class FXEventReceiver : Behaviour
{
    /// <summary>
    /// Searched anew at each event, so a part moved under another effect reports to that one.
    /// </summary>
    private ActorFX? Effect => GetComponentInParent<ActorFX>();

    public void OnActionStart() => Effect?.OnAllActionStart();

    public void OnActionEnd() => Effect?.OnAllActionEnd();

    public void OnImmune() => Effect?.OnAllImmune();

    public void OnAudio(AnimationEvent e) => Effect?.OnAudioEvent(new AudioEventCmd { args = e });

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.GetComponent<ActorCollider>() is { } body)
        {
            Effect?.OnAllTriggerEnter(body);
        }
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.GetComponent<ActorCollider>() is { } body)
        {
            Effect?.OnAllTriggerExit(body);
        }
    }
}
