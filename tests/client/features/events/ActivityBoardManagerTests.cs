using Package;
using Play;

namespace Game.Tests;

public sealed class ActivityBoardManagerTests : IDisposable
{
    private static readonly byte[] Dot = Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==");

    private readonly NetworkRig rig = new();

    public ActivityBoardManagerTests()
    {
        TimeManager.Instance.UnscaleServerTime = new DateTime(2030, 5, 3, 12, 0, 0);
        Board.Init();
    }

    private static ActivityBoardManager Board => ActivityBoardManager.Instance;

    public void Dispose()
    {
        Board.Release();
        rig.Dispose();
    }

    [Fact]
    public void NoticesHangWhileTheyRunWithTheirPicturesFromTheWeb()
    {
        rig.Server.Web.Pages["/banner.png"] = Dot;
        var banner = Notice(3, "2030-05-03 12:00:00", "2030-05-04 00:00:00");
        banner.webLink = $"{rig.Server.Web.Address}banner.png";
        Tell(
            new() { id = 1, name = 1, subLabels = { Notice(1, "2030-05-03 12:00:01", "2030-05-04 00:00:00"), Notice(2, "tomorrow", "2030-05-04 00:00:00") } },
            new() { id = 2, name = 2, subLabels = { banner, Notice(4, "2030-05-01 00:00:00", "2030-05-03 12:00:00") } });
        Assert.Equal([3, 4], Board.Categories.Single().subLabels.Select(static notice => notice.id));
        rig.Until(() => Board.FindPicture(banner)?.Width == 1, "the picture");
    }

    private static LoginTipsSubLabel2 Notice(int id, string start, string end) =>
        new() { id = id, name = 1, picture = "", startTime = start, endTime = end, webLink = "" };

    private static void Tell(params LoginTipsMainLabel2[] categories)
    {
        var news = new LoginTipsRes();
        news.labels.AddRange(categories);
        News.Hear(news);
    }
}
