namespace Game;

/// <summary>Beside the animator of a figure: animations call it at their marked moments.</summary>
public class ActorEventReceiver : Behaviour
{
    /// <summary>A row of the sounds.</summary>
    public void audio(int id) => SoundManager.PlayUI(id, false);
}
