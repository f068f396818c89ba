using Practice;

namespace Game.Tests;

/// <summary>The day's round: a task leads to its feature, its activity opens a chest, and what was missed is made up for.</summary>
[Trait("Takes", "long")]
public sealed class DailyTaskRoadTests : TownGame
{
    private const int Elites = 10180;
    private const int GuildErrand = 12040;

    public DailyTaskRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First },
        static (server, role) =>
        {
            role.Day = server.Time.Day - 1;
            role.Purse[Currency.Diamond] = 100;
        })
    {
    }

    [Fact]
    public void TheDaysRound()
    {
        Player.WaitFor("the dot on the button", () => Player.Find("ButtonTipsTownUiTask") is not null);
        Open();
        Player.Click("BtnGoto", $"{nameof(DailyTaskItem)}0");
        Player.WaitFor("the elites", () => screen.Shows("EliteDungeonUI"));
        UIStackManager.Instance.PopTownUI();

        Do((server, _) => server.Players[0].Did(DeedKind.SystemUsed, SystemID.ExpertInstance, 4));
        Open();
        Player.WaitFor("the points", () => Player.Sees("今日活跃 30"));
        var before = EntityWorld.Instance.EntSelf!.Diamond;
        Player.Click("Chest", "Box1");
        Player.Click("BtnGet", "RewardUI");
        Player.WaitFor("what was in the chest", () => EntityWorld.Instance.EntSelf!.Diamond == before + 5 && DailyTaskManager.Instance.getActivityIds.Contains(101));

        Player.Click("BtnFindTask", "DailyTaskUI");
        Player.Click("BtnGoto", $"{nameof(DailyTaskItem)}0");
        Player.Click("BtnRight", "FindTaskUI");
        Player.WaitFor("what was missed", () => DailyTaskManager.Instance.GetDailyData(Elites)!.canFindTimes == 0);
        Assert.Equal(before + 5 - (4 * 5), EntityWorld.Instance.EntSelf!.Diamond);

        Do((server, _) => server.Feature<Guilds>().Found(server.Players[0].Role, "ours"));
        Player.WaitFor("a guild", GuildManager.Instance.IsJoinInGuild);
        Do((server, _) => server.Players[0].Tell(new Package.DissolveGuildNty { reason = Package.LeaveGuildReason.LGDR.Chairman }));
        Player.WaitFor("its end", static () => !GuildManager.Instance.IsJoinInGuild());
        Assert.True(screen.Shows("DailyTaskUI")); // the role doesn't set out for anything

        Do((server, _) => server.Feature<Guilds>().Found(server.Players[0].Role, "ours again"));
        Player.WaitFor("another guild", GuildManager.Instance.IsJoinInGuild);
        Do((server, _) => server.Players[0].Did(DeedKind.SystemUsed, SystemID.GuildField));
        Player.Click("BtnLimitTask", "DailyTaskUI");
        Player.WaitFor("that the guild's field was visited", () => Player.Sees("已完成"));
        Player.Click("BtnDailyTask", "DailyTaskUI");
        var errand = EngineObject.FindObjectsOfType<DailyTaskItem>().Single(static row => row.DailyData.id == GuildErrand);
        errand.FindComponent<ButtonCustom>("BtnGoto").OnPointerClick(new PointerEvent()); // it stands far down in the list
        Player.WaitFor("the guild's errand", () => screen.Shows("DialogBoxUI") && MainTaskManager.Instance.GuildTaskId > 0);
        Player.Click("BtnConfirm", "DialogBoxUI");
        Player.WaitFor("the role on its way", () => !screen.Shows("DailyTaskUI"));
    }

    private void Open()
    {
        Player.Click("DailyTask", "TownUI");
        Player.WaitFor("the day's tasks", () => screen.Shows("DailyTaskUI") && !screen.Shows("WaitUI"));
    }
}
