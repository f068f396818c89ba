namespace Game;

/// <summary>Which of the two kinds of shadows the figures throw.</summary>
public static partial class ShadowController
{
    public static bool IsRealTimeShadowOn { get; set; }

    public static void RefreshShadows() => IsRealTimeShadowOn = GameLevelManager.IsRealTimeShadowOn();
}
