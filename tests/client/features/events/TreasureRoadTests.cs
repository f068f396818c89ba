#nullable enable
using Practice;

namespace Game.Tests;

/// <summary>From the bag to the last point, on foot.</summary>
[Trait("Takes", "long")]
public sealed class TreasureRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 34, Map = Towns.First }, static (server, role) =>
    {
        var (story, beside) = (server.Content.All<GameData.RenWuPeiZhi>().Where(static row => row.taskType == 1), server.Content.All<GameData.RenWuPeiZhi>().Where(static row => row.taskType != 1));
        var last = role.Own<QuestLog>().Main = story.Max(static row => row.id); // all towns are open
        role.Own<QuestLog>().Open[last] = new QuestState { Status = Package.Task.TaskStatus.TaskFinished };
        role.Own<QuestLog>().Done.UnionWith(beside.Select(static row => row.id)); // nothing else leads the role about
    })
{
    private const int Map = 78801;

    private static TreasureMapManager Maps => TreasureMapManager.Instance;

    [Fact]
    public void AMapIsUnrolledDugOutAndGone()
    {
        LinkNavigationManager.OpenTreasureMapUI();
        Player.WaitFor("the empty place", () => Player.Find("Foreground", "TreasureMapUI") is not null);
        Player.Click("BtnClose", "TreasureMapUI");
        Player.WaitFor("the town", () => !screen.Shows("TreasureMapUI"));
        Do((server, role) => server.Playing(role.Id)!.Give(Map, 2));
        Player.WaitFor("the map", () => BackpackManager.Instance.OnGetGoodCount(Map) == 2);
        UIManagerControl.Instance.OpenUI("BackpackUI");
        Player.Click("Tab7", "BackpackUI");
        Player.Click("BtnUse", "BackpackUI");
        Player.WaitFor("the first", () => Maps.GetTreasureMapInfos().Count == 1);
        Player.Step(30);
        Player.Click("BtnUse", "BackpackUI");
        Player.WaitFor("both maps", () => Maps.GetTreasureMapInfos().Count == 2 && BackpackManager.Instance.OnGetGoodCount(Map) == 0);
        Player.Click("BtnBack", "CurrenciesUI");

        LinkNavigationManager.OpenTreasureMapUI();
        Player.Click("BtnTreasure", "TreasureMapUI");
        var first = Maps.GetTreasureMapInfo(TreasureMapUIView.mBagSelectedMapId)!.idx;
        var gold = CountThings(2);
        Player.WaitFor("the first point", () => TreasureMapManager.GetRestTimes(Maps.GetTreasureMapInfo(first)!) == 2);
        Player.WaitFor("what lay there", () => CountThings(2) > gold);
        Player.WaitFor("the way to the second", () => screen.Shows("TreasureMapUI") && MainTaskManager.Instance.GetTask(MainTaskManager.Instance.TreasureTaskId) is { Task.status: Package.Task.TaskStatus.TaskReceived });

        ClientApp.Instance.ReInit();
        screen.EnterTown("ann");
        Assert.Equal((2, 2), (Maps.GetTreasureMapInfos().Count, TreasureMapManager.GetRestTimes(Maps.GetTreasureMapInfo(first)!)));
        for (var left = 2; left > 0; left--)
        {
            Player.WaitFor("its quest", () => Task(first) is { status: Package.Task.TaskStatus.TaskReceived });
            UIManagerControl.Instance.HideUI("TreasureMapUI"); // who looks at the road goes on all the same
            MainTaskManager.Instance.GetTask(Task(first)!.taskId)!.SendFinish(); // as if it had been done
            Player.WaitFor("the next point", () => Maps.GetTreasureMapInfo(first) is not { } map || TreasureMapManager.GetRestTimes(map) < left);
        }
        Assert.Null(Maps.GetTreasureMapInfo(first));

        Player.WaitFor("the other map", () => screen.Shows("TreasureMapUI") && Task(TreasureMapUIView.mBagSelectedMapId) is { status: Package.Task.TaskStatus.TaskReceived });
        Player.Click("BtnQuit", "TreasureMapUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("nothing left", () => Maps.GetTreasureMapInfos().Count == 0 && MainTaskManager.Instance.GetTask(MainTaskManager.Instance.TreasureTaskId) is not { IsActive: true });
    }

    private static Package.Task? Task(int map) => Maps.GetTreasureMapInfo(map) is { } held ? MainTaskManager.Instance.GetTask(TreasureMapManager.GetTaskId(held))?.Task : null;
}
