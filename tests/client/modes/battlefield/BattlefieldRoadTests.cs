using Practice;

namespace Game.Tests;

/// <summary>Two real players meet at the ford, and one of them loses his link for a while.</summary>
[Trait("Takes", "long")]
public sealed class BattlefieldRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Level = 36, Map = Towns.First },
    static (server, _) => server.World.Roles.Add(new Practice.Role { Id = Bea, Account = "bea", Name = "bea", Career = 7, Level = 36, Map = Towns.First }),
    new ServerOptions { People = 30, Developers = ["ann"] })
{
    private const long Bea = 2;

    [Fact]
    public void TwoPlayersMeetAtTheFord()
    {
        using var bea = new OtherPlayer(screen, server.Address, "bea");
        OpenBy(SystemID.MultiPVP);
        bea.Do("card 10006");
        bea.Do("click BtnMatch MultiPVPUI");
        Player.Click("BtnMatch", "MultiPVPUI");
        Player.WaitFor("the ford", () => InstanceManager.CurrentInstanceType == InstanceType.MultiPVP && screen.Shows("BattleUI") && InFight(static fight => fight.Wave > 0));
        Assert.True(InFight(static fight => fight.Find(1).Camp != fight.Find(Bea).Camp));

        CutAndComeBack(2);
        Player.Click("BtnAuto", "BattleUI");
        Player.WaitFor("some who fall", () => MultiPVPManager.Instance.MyTeamTotalKillNum + MultiPVPManager.Instance.EnemyTeamTotalKillNum > 2);
        InFight(fight => fight.End(true));
        Player.WaitFor("the result", () => screen.Shows("MultiPVPPassUI") && Player.Sees("bea"));
        Player.Click("BtnExit", "MultiPVPPassUI");
        Player.WaitFor("the battlefield's page", () => screen.Shows("MultiPVPUI") && !screen.Shows("LoadingUI"));
        Player.Click("RewardIcon", "MultiPVPRewardItem0");
        Player.WaitFor("what the day's first fight brings", () => screen.Shows("RewardUI"));
    }

    [Fact]
    public void TwoPlayersMeetInThePyramid()
    {
        using var bea = new OtherPlayer(screen, server.Address, "bea");
        OpenBy(SystemID.PyramidGangFight);
        Player.Click("BtnStartFight", "PyramidGangFightUI");
        Player.WaitFor("the pyramid", () => InstanceManager.CurrentInstanceType == InstanceType.PyramidGangFight && screen.Shows("BattleUI") && InFight(static fight => fight.Wave > 0));
        bea.Do("card 10010");
        bea.Do("click BtnStartFight PyramidGangFightUI");
        Player.WaitFor("her", static () => EntityWorld.Instance.GetEntityByID(Bea) != null);
        Assert.True(InFight(static fight => Rules.Camps.AreFoes(fight.Find(1).Camp, fight.Find(Bea).Camp)));

        Player.Click("TopLeftTabImage", "TopLeftTab1");
        Player.WaitFor("the ranking", () => Player.FindText("bea", "PyramidBattleReportUI") is not null);
        CutAndComeBack(1);
        InFight(fight => fight.End(false));
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the pyramid's page", () => screen.Shows("PyramidGangFightUI") && !screen.Shows("LoadingUI"));
    }

    /// <summary>Both have their hours in the evening, and a row among the day's tasks.</summary>
    private void OpenBy(int system)
    {
        ClientGMManager.Instance.Obey("#skip 20:00");
        Player.WaitFor("the evening, which moves the town's buttons", static () => TimeManager.Instance.PreciseServerTime.Hour == 20);
        Player.Click("DailyTask", "TownUI");
        Player.WaitFor("the dot of what runs", () => Player.Find("Point", "BtnLimitTask") is not null);
        Player.Click("BtnLimitTask", "DailyTaskUI");
        Assert.Null(Player.Find("Point", "BtnLimitTask")); // it has been seen
        DailyTaskItem row = null;
        Player.WaitFor("its row", () => (row = EngineObject.FindObjectsOfType<DailyTaskItem>()
            .FirstOrDefault(row => row.DailyData?.sysId == system && row.FindTransform("Goto").SceneObject.ActiveInHierarchy)) != null);
        Player.Click((RectTransform)row.FindTransform("BtnGoto"));
    }

    private void CutAndComeBack(long who)
    {
        screen.BreakLink(who);
        Assert.True(InFight(fight => fight.Find(who) != null));
    }
}
