namespace Game;

/// <summary>The application object. Routines started on it run as long as the application.</summary>
public class ClientApp : Behaviour
{
    public static ClientApp Instance { get; private set; }

    protected override void Awake() => Instance = this;
}
