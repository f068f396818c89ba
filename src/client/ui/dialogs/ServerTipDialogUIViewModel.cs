namespace Game;

/// <summary>What the server tells the player.</summary>
public class ServerTipDialogUIViewModel : TopDialogViewModel
{
    public static ServerTipDialogUIViewModel instance;

    public static ServerTipDialogUIViewModel? Instance
    {
        get
        {
            if (instance == null)
            {
                Open();
            }
            return instance;
        }
    }

    public static void Open() => OpenOnTop("ServerTipDialogUI");

    protected override void Awake()
    {
        instance = this;
        base.Awake();
    }
}
