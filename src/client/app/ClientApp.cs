namespace Game;

/// <summary>The application object. Routines started on it run as long as the application.</summary>
public class ClientApp : Behaviour
{
    public static ClientApp Instance { get; private set; }

    /// <summary>Does nothing on an iPhone, where only the player ends an application.</summary>
    public static void QuitApp()
    {
        if (Application.Platform != Platform.IPhone)
        {
            Application.Quit();
        }
    }

    protected override void Awake() => Instance = this;
}
