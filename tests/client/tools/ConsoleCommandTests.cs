using GameData;
using Package;

namespace Game.Tests;

public sealed class ConsoleCommandTests : IDisposable
{
    private readonly EntityStage stage = new();

    public void Dispose()
    {
        ClientGMManager.IsPermission = ClientGMManager.IsForDevelopers = false;
        ClientGMManager.Instance.IsAlwaysOpen = false;
        stage.Dispose();
        Tables.Restore();
    }

    [Theory]
    [InlineData("kill 3 5-7 9", "3 5 6 7 9")]
    [InlineData("KILL 5-200 9", "")]
    [InlineData("hp 5-6 0", "5 6")]
    [InlineData("killer", "")]
    public void ARangeOfFightersFalls(string line, string fallen)
    {
        for (var id = 1; id < 10; id++)
        {
            AOIService.Instance.CreateEntity(EntityStage.Fighter(MapObjectType.ENUM.Monster, id), false);
        }
        try
        {
            ClientGMManager.Instance.GetGMResult(line);
        }
        catch (FormatException)
        {
        }
        Assert.Equal(fallen, string.Join(' ', EntityWorld.Instance.AllEntities.Values.Where(entity => entity.Hp == 0).Select(entity => entity.ID)));
    }

    [Fact]
    public void TheLongestWordCounts()
    {
        Assert.Contains("ID 77Not Exist!", ClientGMManager.Instance.GetGMResult("show 77"));
        Assert.Equal("\n", ClientGMManager.Instance.GetGMResult("showself"));
        Assert.Equal("\n", ClientGMManager.Instance.GetGMResult("nonsense"));
        ClientGMManager.Instance.GetGMResult("unlock");
        Assert.True(ClientGMManager.Instance.IsAlwaysOpen);
    }

    /// <summary>Players keep every line of their chat.</summary>
    [Theory]
    [InlineData(false, false, 4, false)]
    [InlineData(true, false, 1, true)]
    [InlineData(false, true, 4, true)]
    [InlineData(false, true, 1, false)]
    public void OnlyDevelopersHaveAConsole(bool isLaunch, bool hasUnlocked, int channel, bool isOn)
    {
        (ClientGMManager.IsForDevelopers, ClientGMManager.IsPermission) = (isLaunch, hasUnlocked);
        Assert.Equal(isOn, ClientGMManager.Instance.IsPermissionOn(channel));
    }

    [Fact]
    public void FaultsInTheTablesOfTheGuideAreNamed()
    {
        Tables.Fill(new RenWuPeiZhi { id = 5 });
        Tables.Fill<FuBenJiChuPeiZhi>();
        Tables.Fill(
            new Guide { id = 1, triggerType = 4, args = { 8, 9 } },
            new Guide { id = 2, triggerType = 2, args = { 5, 6 }, finishGuideId = 3 },
            new Guide { id = 4, triggerType = 2, args = { 5 }, finishTaskId = -1 });
        Tables.Fill(new GuideStep { id = 1, group = 9, type = 1, lockMode = 1, successMode = { 1 } });
        Assert.Equal(
            [
                "args参数个数不合法, 指引id = 1",
                "instance_id不存在, 指引id = 1, instance_id = 8",
                "args任务id不存在, 指引id = 2, args不合法任务id = 6",
                "finishGuideId不存在, 指引id = 2",
            ],
            GuideTest.CheckDataOfGuide());
        Assert.Equal(["groupId, 指引id = 9"], GuideTest.CheckDataOfStep());
    }
}
