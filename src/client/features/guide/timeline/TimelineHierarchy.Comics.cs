using GameData;

namespace Game;

/// <summary>Pictures that tell a part of the story, page by page.</summary>
public partial class TimelineHierarchy
{
    private const int OpeningEyes = -1;
    private const int NextHint = 3007;

    /// <summary>Effects that lie lower are hidden together with the views.</summary>
    private const int PictureDepth = 14001;

    /// <summary>Seconds. A picture that can't be loaded doesn't hold the story up.</summary>
    private const float LongestPage = 8;

    private readonly Queue<int[]> pages = [];

    /// <summary>What is on the screen.</summary>
    private readonly List<int> pictures = [];

    /// <summary>Of the page, those that still move.</summary>
    private int moving;
    private float pageTime;
    private bool isTurnedByHand;

    /// <summary>Their effects, page by page.</summary>
    public static List<int[]> PagesOf(ShiJianCanShuBiao cue) =>
        cue.anime > 0 ? [] : [.. cue.anime2.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(static page => page.Split(',').Select(int.Parse).ToArray())];

    private void ShowComic(ShiJianCanShuBiao cue)
    {
        if (cue.anime == OpeningEyes)
        {
            CamerasMgr.OpenEye();
            return;
        }
        PagesOf(cue).ForEach(pages.Enqueue);
        isTurnedByHand = cue.isManualContinue == 1;
        isPause = pages.Count > 0;
        ShowPage();
    }

    private void ShowPage()
    {
        ClearPage();
        if (!pages.TryDequeue(out var page))
        {
            GoOn();
            return;
        }
        (moving, pageTime) = (page.Length, 0);
        foreach (var picture in page)
        {
            Show(picture, EndPicture);
        }
        if (pictures.Count == 0)
        {
            ShowPage(); // effects are switched off: nobody waits before an empty page
        }
    }

    private void Show(int picture, Action? end)
    {
        var uid = FXSpineManager.Instance.PlaySpine(picture, UINodesManager.TopUIRoot!, "", PictureDepth + pictures.Count, end);
        if (uid != 0)
        {
            pictures.Add(uid);
        }
        else if (end != null)
        {
            moving--;
        }
    }

    private void EndPicture()
    {
        if (--moving == 0)
        {
            EndPage();
        }
    }

    private void EndPage()
    {
        moving = 0;
        if (isTurnedByHand)
        {
            Show(NextHint, null);
        }
        else
        {
            ShowPage();
        }
    }

    private void WatchPage()
    {
        if (moving > 0 && (pageTime += FrameClock.UnscaledDeltaTime) > LongestPage)
        {
            EndPage();
        }
    }

    /// <summary>At a tap, when the page has been seen.</summary>
    private void TurnPage()
    {
        if (pictures.Count > 0 && moving == 0)
        {
            ShowPage();
        }
    }

    private void ClearPage()
    {
        pictures.ForEach(static picture => FXSpineManager.Instance.DeleteSpine(picture, false));
        pictures.Clear();
    }
}
