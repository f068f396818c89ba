using Package;
using Play;

namespace Game.Tests;

public sealed class TramcarManagerTests : IDisposable
{
    private const int Friend = 71;

    private readonly EntityStage stage = new();
    private readonly TramcarManager manager = TramcarManager.Instance;

    public TramcarManagerTests()
    {
        manager.Init();
        manager.Release();
    }

    public void Dispose()
    {
        manager.Release();
        manager.Init();
        stage.Dispose();
    }

    /// <summary>The friend's cart may set out after it, and its fight shows what helpers are paid.</summary>
    [Fact]
    public void ANoToOneFriendTakesBackNoYesToAnother()
    {
        manager.SendFriendProtectAnswerReq(Friend, true, "");
        News.Hear(new FriendProtectAnswerRes());
        News.Hear(new InviteProtectNty { roleId = Friend + 1 });
        News.Hear(new InviteProtectNty { roleId = Friend + 2 });
        manager.SendFriendProtectAnswerReq(Friend + 1, false, "");
        News.Hear(new FriendProtectAnswerRes());
        Assert.True(manager.IsProtecting);
        Assert.Equal(2, manager.InviteMessage.Count); // only a yes answers them all
    }

    /// <summary>Another client has begun the fight.</summary>
    [Theory]
    [InlineData(Friend, false)]
    [InlineData(1, true)]
    public void WhoComesBackToACartHearsWhetherHeHelps(long helper, bool isProtecting)
    {
        EntityStage.CreateSelf();
        News.Hear(new ProtectFightPush { info = new ProtectFightInfo { helpRoleId = helper } });
        News.Hear(new DungeonPanelInfoPush { beGrabTimes = 2 });
        Assert.Equal((isProtecting, 2), (manager.IsProtecting, manager.Robberies));
    }

    [Fact]
    public void AHelperWhoWasSentAwayAndComesBackIsGreetedAgain()
    {
        int greeted = 0;
        void Greet() => greeted++;
        EventDispatcher.AddListener(EventNames.InviteFriendSuccess, Greet);
        News.Hear(new ProtectFightPush { info = new ProtectFightInfo { helpRoleId = Friend } });
        News.Hear(new DelFriendHelpRes());
        News.Hear(new ProtectFightPush { info = new ProtectFightInfo { helpRoleId = Friend } });
        EventDispatcher.RemoveListener(EventNames.InviteFriendSuccess, Greet);
        Assert.Equal(2, greeted);
    }
}
