namespace Game;

public static partial class UIUtils
{
    /// <summary>How many pixels of the screen one unit of the interface takes.</summary>
    public static float UIScaleFactor { get; set; } = 1;

    public static void SwitchAudioVolume()
    {
    }

    /// <summary>Sets the window to the width that the player chose, in the shape that it has.</summary>
    public static void SetHardwareResolution()
    {
        if (SystemConfig.IsSetHardwareResolutionOn)
        {
            var width = SystemConfig.RESOLUTION_WIDTH;
            Screen.SetResolution(width, width * Screen.Height / Screen.Width, Screen.IsFullScreen);
        }
    }
}
