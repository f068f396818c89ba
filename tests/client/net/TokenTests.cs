using Package;
using Play;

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
        News.Hear(new UpdateToken { token = "half", seq = 2 });
        News.Hear(new UpdateToken { token = "half", seq = 1 }, Status.INNER_ERROR);
        Assert.Equal((null, ""), (tokens.GetToken(false), tokens.ClientToken));

        News.Hear(new UpdateToken { token = "half", seq = 1 });
        Assert.Matches("^[0-9a-f]{32}$", tokens.ClientToken);
        tokens.ClientToken = "c";
        Assert.Equal("f659012a41fd4da93441d5f1ddcf5fb0", tokens.GetToken(false));
        Assert.Null(tokens.GetToken(true));
        EntityWorld.Instance.EntSelf = null;
        Assert.Null(tokens.GetToken(false));
    }
}
