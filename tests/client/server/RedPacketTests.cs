using Package;

namespace Practice.Tests;

public sealed class RedPacketTests : IDisposable
{
    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });
    private readonly WireClient ann;

    public RedPacketTests()
    {
        server.Start();
        ann = WireClient.InGame(server, "ann");
        ann.ReadAll();
    }

    public void Dispose()
    {
        ann.Dispose();
        server.Dispose();
        Assert.Empty(server.Log.BrokenRules.Concat(server.Log.Failures));
    }

    [Fact]
    public void EverybodyOpensEachPacketOnceAndInTime()
    {
        Share();
        var packet = ann.Expect<RedPacketNty>().redPackets;
        Assert.NotEmpty(Open(packet.id).rewards);
        Assert.False(Open(packet.id).Status);

        using var ben = WireClient.InGame(server, "ben");
        Assert.Equal(packet.id, Assert.Single(ben.Expect<OwnerRedPacketsNty>().redPackets).id);

        Share();
        var next = ann.Expect<RedPacketNty>().redPackets;
        server.Skip(TimeSpan.FromSeconds(next.times - server.Time.Second));
        Assert.False(Open(next.id).Status);
    }

    private void Share() => server.Do(() => server.Players[0].Did(DeedKind.VipReached, amount: 5));

    private GetRedPacketRes Open(int id)
    {
        ann.Send(new GetRedPacketReq { id = id });
        return ann.Expect<GetRedPacketRes>();
    }
}
