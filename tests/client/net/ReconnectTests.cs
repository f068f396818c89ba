using Package;

namespace Game.Tests;

public sealed class ReconnectTests : IDisposable
{
    private readonly NetworkRig rig = new();

    public void Dispose() => rig.Dispose();

    [Fact]
    public void GoesOnWhereTheLinkBroke()
    {
        var player = rig.LogIn("ann");
        Assert.Empty(rig.Server.Log.BrokenRules);
        rig.Server.Data.Cut();
        rig.Until(() => !NetworkManager.Instance.IsExistPing, "the loss");
        rig.Until(() => NetworkManager.Instance.IsExistPing && !NetworkService.Instance.CurDataServerReconnector.IsProcessing, "the link");
        Assert.Empty(rig.Server.Log.BrokenRules);
    }
}
