using GameData;

namespace Game;

/// <summary>Pictures that tell a part of the story, page by page.</summary>
public partial class TimelineHierarchy
{
    private const int PictureDepth = 2001;

    private readonly Queue<int[]> pages = [];

    /// <summary>What is on the screen.</summary>
    private readonly List<int> pictures = [];

    /// <summary>Of the page, those that still move.</summary>
    private int moving;
    private bool isTurnedByHand;

    private void ShowComic(ShiJianCanShuBiao cue)
    {
        foreach (var page in cue.anime2.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            pages.Enqueue([.. page.Split(',').Select(int.Parse)]);
        }
        isTurnedByHand = cue.isManualContinue == 1;
        isPause = pages.Count > 0;
        ShowPage();
    }

    private void ShowPage()
    {
        pictures.ForEach(static picture => FXSpineManager.Instance.DeleteSpine(picture, true));
        pictures.Clear();
        if (!pages.TryDequeue(out var page))
        {
            GoOn();
            return;
        }
        moving = page.Length;
        foreach (var picture in page)
        {
            var uid = FXSpineManager.Instance.PlaySpine(picture, UINodesManager.TopUIRoot!, "", PictureDepth + pictures.Count, EndPicture);
            pictures.Add(uid);
            if (uid == 0)
            {
                EndPicture();
            }
        }
    }

    private void EndPicture()
    {
        if (--moving == 0 && !isTurnedByHand)
        {
            ShowPage();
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
}
