using Package;
using Play;

namespace Game.Tests;

/// <summary>The server ends the game, or says that it will.</summary>
[Trait("Takes", "long")]
public sealed class NetworkEndingTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly NetworkRig rig;

    public NetworkEndingTests()
    {
        rig = new NetworkRig(screen);
        rig.Connect(rig.Server.Data, ServerType.Data);
        // It would close the link on the answer to a notice.
        rig.Server.Data.Faults.Deaf = true;
    }

    public void Dispose()
    {
        rig.Dispose();
        screen.TakeErrors();
        screen.Dispose();
    }

    [Theory]
    [InlineData(0, "您已被管理员请离游戏")]
    [InlineData(2, "服务器即将维护，请稍后再来")]
    [InlineData(3, null)]
    public void AKickSaysWhy(int type, string reason)
    {
        News.Hear(new KickNty { typeId = type });
        screen.Player.Step(2);
        Assert.Equal(reason, screen.Player.WordsOf("Content", "NetworkDialogUI"));
        Assert.Equal(reason == null, NetworkManager.Instance.IsExistPing);

        NetworkManager.Instance.NetworkForceQuitApp("another", "");
        Assert.Equal(reason == null, screen.Player.Sees("another"));
    }

    [Fact]
    public void AMaintenanceNoticeLeavesTheGameOpen()
    {
        Notify(AbnormalDisconnectNty.AbnormalType.BackendMaintain, 0);
        Assert.True(screen.Player.Sees("soon"));
        screen.Player.Click("BtnConfirm", "NetworkDialogUI");
        Assert.False(screen.Shows("NetworkDialogUI"));
        Assert.True(NetworkManager.Instance.IsExistPing);
    }

    [Fact]
    public void AStopCountsDownFirst()
    {
        Notify(AbnormalDisconnectNty.AbnormalType.ServerStop, 70);
        Assert.Equal("服务器将在01分05秒后关闭", screen.Player.WordsOf("TimeDown"));
        rig.Pass(20);
        Assert.True(NetworkManager.Instance.IsExistPing);
        rig.Until(() => screen.Player.Sees("服务器已关闭"), "the end");
        Assert.False(screen.Shows("CloseServerTips") || NetworkManager.Instance.IsExistPing);
    }

    [Theory]
    [InlineData(621152, 621152)]
    [InlineData(621155, 621259)]
    [InlineData(621160, 621292)]
    [InlineData(621161, 621259)]
    [InlineData(621150, 621259)]
    public void EveryKindOfDisconnectHasItsText(int kind, int text) =>
        Assert.Equal(text, NetworkManager.GetServerNotifyDisconnectDesc((AbnormalDisconnectNty.AbnormalType)kind));

    private void Notify(AbnormalDisconnectNty.AbnormalType kind, int seconds)
    {
        var notice = new AbnormalDisconnectNty { abnormalType = kind, msg = "soon", countDownTime = seconds };
        News.Hear(notice);
        screen.Player.Step(2);
    }
}
