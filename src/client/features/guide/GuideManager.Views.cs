namespace Game;

// How the guide follows the player from view to view.
public partial class GuideManager
{
    private static readonly string[] PausingViews = ["ChangeCareerSuccessUI", "PetObtainUI", "LevelUpUI", "UpgradeUI", "PVPUpUI"];

    /// <summary>Over these views the guide steps back until they have gone.</summary>
    public bool IsGuideSystemPause(string uiName) => PausingViews.Contains(uiName);

    void IViewGuide.OnViewOpens() => CheckQueue(false, false);

    void IViewGuide.OnViewOpened()
    {
        CheckQueue(true, false);
        EventDispatcher.Broadcast(EventNames.LevelNow);
    }

    void IViewGuide.OnViewClosed() => CheckCurrentGuide();

    void IViewGuide.OnScreenFree(bool isOverAnother) => CheckQueue(isOverAnother, false);

    void IViewGuide.OnViewShown(string view, bool isShown)
    {
        if (IsGuideSystemPause(view))
        {
            EventDispatcher.Broadcast(EventNames.PauseGuideSystem, isShown);
        }
    }
}
