using GameData;
using Package;
using Play;
using ENUM = Package.LevelGiftInfo.ENUM;

namespace Game.Tests;

public sealed class LoginGiftManagerTests : IDisposable
{
    private readonly NetworkRig rig = new();

    public LoginGiftManagerTests()
    {
        Tables.Fill<DengJiDengLu>(new() { Key = 1 }, new() { Key = 4 }, new() { Key = 3 });
        LoginGiftManager.Instance.Init();
    }

    public void Dispose()
    {
        LoginGiftManager.Instance.Release();
        rig.Dispose();
        Tables.Restore();
    }

    /// <summary>The first to be taken, or else the first that the server doesn't name yet.</summary>
    [Theory]
    [InlineData(new int[0], 1)]
    [InlineData(new[] { 1, 3 }, 4)]
    [InlineData(new[] { 1, 3, 4, 2 }, 4)]
    [InlineData(new[] { 1, 3, 4, 3, 3, 3 }, -1)]
    public void TheTownShowsTheNextGift(int[] giftsAndStates, int shown)
    {
        var news = new LevelGiftBagInfoNty();
        news.bags.AddRange(giftsAndStates.Chunk(2).Select(static gift => new LevelGiftInfo { bagId = gift[0], Status = (ENUM)gift[1] }));
        News.Hear(news);
        Assert.Equal(shown, LoginGiftManager.Instance.GetCurrentShowBagID());
    }
}
