using Package;

namespace Practice.Tests;

public sealed class RedPacketTests : ServerTest
{
    private readonly WireClient ann;

    public RedPacketTests() => ann = Come("ann", 1);

    [Fact]
    public void EverybodyOpensEachPacketOnceAndInTime()
    {
        Share();
        var packet = ann.Expect<RedPacketNty>().redPackets;
        Assert.NotEmpty(Open(packet.id).rewards);
        Assert.False(Open(packet.id).Status);

        using var ben = WireClient.InGame(Server, "ben");
        Assert.Equal(packet.id, Assert.Single(ben.Expect<OwnerRedPacketsNty>().redPackets).id);

        Share();
        var next = ann.Expect<RedPacketNty>().redPackets;
        Server.Skip(TimeSpan.FromSeconds(next.times - Server.Time.Second));
        Assert.Empty(ann.Expect<OwnerRedPacketsNty>().redPackets);
        Assert.False(Open(next.id).Status);
    }

    private void Share() => Server.Do(() => Server.Players[0].Did(DeedKind.VipReached, amount: 5));

    private GetRedPacketRes Open(int id)
    {
        ann.Send(new GetRedPacketReq { id = id });
        return ann.Expect<GetRedPacketRes>();
    }
}
