using GameData;
using Practice;

namespace Game.Tests;

/// <summary>Whatever names a feature leads there, and who lacks something is led to where it can be had.</summary>
[Trait("Takes", "long")]
public sealed class LinkRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 40, Map = Towns.First })
{
    [Fact]
    public void EverySystemThatATableNamesCanBeReached()
    {
        int[] named =
        [
            .. DataReader<BianQiangJieMianPeiZhi>.DataList.Select(static row => row.pathId),
            .. DataReader<DLuJingShuXing>.DataList.Where(static row => row.type == 36).Select(static row => row.systemOpenID),
            .. DataReader<HongDianTuiSong>.DataList.Select(static row => row.jump),
            .. DataReader<KaiFuHuoDong>.DataList.SelectMany(static row => row.link),
            .. DataReader<MeiRiMuBiao>.DataList.Select(static row => row.sysId),
            .. DataReader<TuiSongTongZhi>.DataList.Select(static row => row.sysId),
            .. MainTaskManager.Instance.TipsSystems!,
        ];
        var unreached = named.Distinct().Where(SystemOpenManager.IsSystemOn).Where(system =>
        {
            var isReached = LinkNavigationManager.SystemLink(system, false, null);
            Player.Step(5);
            UIStackManager.Instance.PopTownUI();
            return !isReached;
        });
        Assert.Empty(unreached);
    }

    [Fact]
    public void WhoLacksSomethingIsLedToWhereItIs()
    {
        foreach (var (item, shelf) in new[] { (8, 2), (33005, 1), (37001, 2) })
        {
            LinkNavigationManager.ItemNotEnoughToLink(item, true, null, true);
            Player.Click("BtnRight", "DialogBoxUI");
            Player.WaitFor("the shelf that has it", () => XMarketManager.Instance.GetShop(shelf)?.goodsInfo.Exists(goods => goods.itemId == item) == true);
            Assert.Equal(shelf, XMarketManager.Instance.CurrentShopID);
            Player.Click("BtnBack");
        }
        foreach (var item in new[] { 11, 51004 }) // nobody sells them
        {
            LinkNavigationManager.ItemNotEnoughToLink(item, true, null, true);
            Player.Click("CloseBtn", "SourceReferenceUI");
        }
    }

    [Fact]
    public void WhoIsLedToTheOpenWindowCanGoOnThere()
    {
        const int ByDailyTasks = 355;
        LinkNavigationManager.OpenDailyTaskUI();
        Player.Step(10);
        SourceReferenceUI.GoTo(ByDailyTasks);
        Player.Step(10);
        Assert.True(screen.Shows("DailyTaskUI"));
        Assert.False(screen.Shows("WaitUI"));
    }
}
