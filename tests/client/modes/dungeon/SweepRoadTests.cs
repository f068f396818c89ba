using Package;
using Practice;

namespace Game.Tests;

/// <summary>A stage is swept by somebody who has to buy the sweep, and then in a row by a patron.</summary>
[Trait("Takes", "long")]
public sealed class SweepRoadTests : TownGame
{
    private const int Stage = 10101;

    public SweepRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 10, Map = Towns.First },
        static (_, role) =>
        {
            role.Own<DungeonProgress>().Stars[Stage] = 3;
            role.Purse[Currency.Diamond] = 100;
            role.Purse[Currency.Energy] = 200;
        })
    {
    }

    [Fact]
    public void WhoLacksASweepBuysItAndPatronsSweepInARow()
    {
        OpenSweeps();
        Player.Click("BtnMopTenTime", "MopUpDialogUI");
        Player.WaitFor("the reason", () => Player.Sees("VIP5特权生效后，才能连续扫荡"));
        Assert.False(screen.Shows("DialogBoxUI"));
        Player.Click("BtnMopOneTime");
        Player.WaitFor("the price", () => Player.Sees("花费5钻石，购买1次扫荡？"));
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the result", () => Player.Sees("第1次扫荡"));
        Player.Click("BtnFinish");
        Assert.Equal(95, EntityWorld.Instance.EntSelf.Diamond);

        BecomePatron(5);
        Player.WaitFor("the card", () => VIPPrivilegeManager.Instance.IsOpenSweepSeries());
        Player.Click("CloseBtn", "MopUpDialogUI");
        var left = DungeonManager.Instance.GetDungeonInfo(Stage)!.remainingChallengeTimes;
        Player.Click("BtnClean", "InstanceDetailUI");
        Player.Click("BtnMopTenTime");
        Player.WaitFor("the last run", () => Player.Sees($"第{left}次扫荡"));
        Assert.Equal(0, DungeonManager.Instance.GetDungeonInfo(Stage)!.remainingChallengeTimes);
    }

    [Fact]
    public void NoSweepIsBoughtThatMidnightHasBroughtBack()
    {
        const int FreeOnes = 5;
        BecomePatron(1);
        Do(static (server, _) =>
        {
            Daily.Of(server.Players[0], "sweep").Used = FreeOnes;
            server.Feature<Practice.Vip>().Reward(server.Players[0], 0, 0); // tells her
        });
        Player.WaitFor("the free ones to be used", static () => DungeonManager.Instance.UsedFreeMopUpTimes == FreeOnes);
        OpenSweeps();
        Player.Click("BtnMopOneTime");
        Player.WaitFor("the price", () => Player.Sees("花费5钻石，购买1次扫荡？"));
        server.Skip(TimeSpan.FromDays(1));
        Player.WaitFor("the new day", static () => DungeonManager.Instance.UsedFreeMopUpTimes == 0);
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the result", () => Player.Sees("第1次扫荡"));
        Assert.Equal(100, EntityWorld.Instance.EntSelf.Diamond);
    }

    private void OpenSweeps()
    {
        InstanceManagerUI.OpenTheLastInstanceSelectUI(InstanceType.DungeonNormal);
        Player.WaitFor("the stages", () => Player.Find(Stage.ToString()) != null);
        Player.Click(Stage.ToString());
        Player.Click("BtnClean", "InstanceDetailUI");
    }

    private void BecomePatron(int level)
    {
        Do((server, role) =>
        {
            role.VipLevel = level;
            role.Own<VipState>().CardUntil = server.Time.Second + 100_000;
        });
        NetworkManager.Send(new MonthCardTimeReq(), ServerType.Data);
    }
}
