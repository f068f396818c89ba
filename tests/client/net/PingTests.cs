namespace Game.Tests;

public sealed class PingTests : IDisposable
{
    private readonly NetworkRig rig = new();

    public void Dispose() => rig.Dispose();

    [Fact]
    public void MeasuresHalfTheWayAndBack()
    {
        rig.Server.Login.Faults.Delay = TimeSpan.FromMilliseconds(100);
        var link = Start(answerWithin: 4000);
        rig.Until(() => link.PingValue > 0, "the answer");
        Assert.InRange(link.PingValue, 49, 2000);
        Assert.True(link.IsLogicConnected);
    }

    [Fact]
    public void LosesALinkThatDoesNotAnswer()
    {
        rig.Server.Login.Faults.Silent = true;
        var link = Start(answerWithin: 500);
        rig.Until(() => !link.IsLogicConnected, "the loss");
        link.ClearPing();
        Assert.Equal(0, link.PingValue);
    }

    private NetworkConnection Start(int answerWithin)
    {
        rig.Connect(rig.Server.Login, ServerType.LoginOuter);
        var link = NetworkRig.Link(ServerType.LoginOuter);
        link.PingAnswerTime = answerWithin;
        link.InitPing();
        return link;
    }
}
