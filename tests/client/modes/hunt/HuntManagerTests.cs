using GameData;
using Package;
using Play;

namespace Game.Tests;

public sealed class HuntManagerTests : IDisposable
{
    private const int Normal = 1;

    private readonly NetworkRig rig = new();

    public HuntManagerTests()
    {
        Tables.Fill<GuaJiJiChuSheZhi>(new GuaJiJiChuSheZhi { key = "refreshInterval", value = "5" });
        Hunt.Init();
    }

    private static HuntManager Hunt => HuntManager.Instance;

    public void Dispose()
    {
        Hunt.Release();
        rig.Dispose();
        Tables.Restore();
    }

    /// <summary>The server may refuse, or never answer.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void RoomsOfAnotherAreaAreNeverShown(bool isRefused)
    {
        Hunt.SendEnterMapUiReq(10, 101, Normal);
        News.Hear(new EnterMapUiRes { roomUiInfo = { new RoomUiInfo { roomId = 101001 } } });
        Assert.True(IsFresh(101));

        Hunt.ClearCD();
        Hunt.SendEnterMapUiReq(20, 201, Normal);
        if (isRefused)
        {
            News.Hear(new EnterMapUiRes(), Status.ROLE_LEVEL_LIMIT);
        }
        Assert.False(IsFresh(201));
        Hunt.SetAreaData(Area(201));
        Assert.Null(Hunt.CurRoomInfos);
        rig.Pass(6);
        Assert.Equal(0, Hunt.CurRoomCD);
    }

    private static bool IsFresh(int area) => Hunt.IsFresh(Area(area));

    private static GuaJiQuYuPeiZhi Area(int id) => new() { id = id, areaType = Normal, setMap = id / 10 };
}
