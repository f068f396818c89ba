namespace Game;

public class PreloadingUIView
{
    public static bool IsShowing => false;

    public static void Close()
    {
    }

    public static void SetProgressName(string name)
    {
    }

    public static void ResetProgress()
    {
    }

    public static void SetProgress(float percent)
    {
    }

    public static void SetProgressInSmooth(float percent)
    {
    }

    public static void PlayProgressFX()
    {
    }
}
