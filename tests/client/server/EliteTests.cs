using Package;

namespace Practice.Tests;

public sealed class EliteTests : ServerTest
{
    [Fact]
    public void AnArenaOpensAlsoToWhoLeapsOverItsLevel()
    {
        var ann = Come("ann", 24);
        Server.Do(() => Server.Things.Learn(RoleOf("ann"), 200_000));
        Assert.True(RoleOf("ann").Level > 25);
        Assert.Equal(2, ann.Expect<MapChangeNty>().info.mapId);
    }
}
