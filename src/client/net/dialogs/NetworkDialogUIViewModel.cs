namespace Game;

/// <summary>Trouble with the connection, and what the player can do about it.</summary>
public class NetworkDialogUIViewModel : TopDialogViewModel
{
    private static NetworkDialogUIViewModel? instance;

    public static NetworkDialogUIViewModel Instance
    {
        get
        {
            if (instance == null)
            {
                Open();
            }
            return instance!;
        }
    }

    public static void Open() => OpenOnTop("NetworkDialogUI");

    protected override void Awake()
    {
        instance = this;
        base.Awake();
    }
}
