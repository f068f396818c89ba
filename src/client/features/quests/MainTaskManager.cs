namespace Game;

/// <summary>The main tasks of the role.</summary>
public partial class MainTaskManager
{
    public static readonly MainTaskManager Instance = new();

    public void StopToNPC(bool isStopAuto) => EventDispatcher.Broadcast("GuideManager.OnEndNav");
}
