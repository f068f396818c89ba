namespace Game;

public static partial class UIUtils
{
    /// <summary>Of the screen itself, in pixels; 0 until it was read.</summary>
    public static int HardwareResolutionOfWidth;

    public static int HardwareResolutionOfHeight;

    public static void InitHardwareResolution()
    {
        if (HardwareResolutionOfWidth == 0)
        {
            HardwareResolutionOfWidth = Screen.Width;
            HardwareResolutionOfHeight = Screen.Height;
        }
    }

    /// <summary>Phones draw fewer pixels than they have when the player wants it. A desktop window keeps its size.</summary>
    public static void SetHardwareResolution()
    {
        InitHardwareResolution();
        if (Application.Platform is Platform.Android or Platform.IPhone)
        {
            SetHardwareResolution(SystemConfig.IsSetHardwareResolutionOn ? SystemConfig.RESOLUTION_WIDTH : HardwareResolutionOfWidth);
        }
    }

    /// <summary>Never more than the screen has.</summary>
    public static void SetHardwareResolution(int width_pixel)
    {
        InitHardwareResolution();
        var width = Math.Min(width_pixel, HardwareResolutionOfWidth);
        SetScreenResolution(width, width * HardwareResolutionOfHeight / HardwareResolutionOfWidth, true);
    }

    /// <summary>Not on devices that are known to fail at it.</summary>
    public static void SetScreenResolution(int width, int height, bool fullscreen)
    {
        if (!SystemInfoTools.IsDeviceModelInBlacklist())
        {
            Screen.SetResolution(width, height, fullscreen);
        }
    }
}
