namespace Game;

/// <summary>The view that shows the tutorial's steps.</summary>
public partial class GuideUIView : UIBase
{
    /// <summary>Dialogs switch it off, so that a press on them doesn't count for the step below.</summary>
    public static bool IsDownOn = true;
}
