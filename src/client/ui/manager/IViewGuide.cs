namespace Game;

/// <summary>Who leads new players through the views, and so sees each of them come and go.</summary>
public interface IViewGuide
{
    void OnViewOpens();

    void OnViewOpened();

    void OnViewClosed();

    /// <summary>Nothing else waits to open in place of the view that has closed.</summary>
    /// <param name="isOverAnother">what it lay over is there again</param>
    void OnScreenFree(bool isOverAnother);

    /// <summary>Also when it only appears anew.</summary>
    void OnViewShown(string view, bool isShown);
}
