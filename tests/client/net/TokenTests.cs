using Package;

namespace Game.Tests;

public sealed class TokenTests : IDisposable
{
    private readonly NetworkRig rig = new();

    public void Dispose() => rig.Dispose();

    [Fact]
    public void ProvesAPlayerOnceBothSidesHaveGivenTheirHalf()
    {
        var tokens = TokenManager.Instance;
        EntityWorld.Instance.EntSelf = new EntitySelf { ID = 9 };
        Receive(0, new UpdateToken { token = "half", seq = 2 });
        Receive(Status.INNER_ERROR, new UpdateToken { token = "half", seq = 1 });
        Assert.Equal((null, ""), (tokens.GetToken(false), tokens.ClientToken));

        Receive(0, new UpdateToken { token = "half", seq = 1 });
        Assert.Matches("^[0-9a-f]{32}$", tokens.ClientToken);
        tokens.ClientToken = "c";
        Assert.Equal("f659012a41fd4da93441d5f1ddcf5fb0", tokens.GetToken(false));
        Assert.Null(tokens.GetToken(true));
        EntityWorld.Instance.EntSelf = null;
        Assert.Null(tokens.GetToken(false));
    }

    private static void Receive(short state, UpdateToken offer) =>
        NetworkService.Instance.HandlePacketData(UpdateToken.OP, (state, offer), ServerType.Data);
}
