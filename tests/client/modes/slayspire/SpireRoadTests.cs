using Play;
using Practice;

namespace Game.Tests;

/// <summary>Up the tower through its doors, down again with nothing left, and what lies on the floors behind one.</summary>
[Trait("Takes", "long")]
public sealed class SpireRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 40, Map = Towns.First, Purse = { [Currency.Diamond] = 1000, [Currency.Gold] = 100000 } },
    options: new ServerOptions { People = 10 })
{
    private static SlaySpireManager Tower => SlaySpireManager.Instance;

    private SpireRoad Road => field ??= new SpireRoad(Player, () => InFight(fight => fight.End(true)));

    [Fact]
    public void EveryKindOfDoorLeadsUp()
    {
        server.Data.Faults.Delay = TimeSpan.FromSeconds(0.2);
        Road.Enter();
        var missing = new HashSet<int> { 1, 2, 3, 4, 5, 6, 7 };
        while (missing.Count > 0)
        {
            var kinds = Enumerable.Range(0, Tower.DoorInfos.Count).ToLookup(Road.LookBehind);
            var kind = kinds.Select(static same => same.Key).OrderByDescending(missing.Contains).First();
            missing.Remove(kind);
            Do(role => role.Own<SpireClimb>().Health = 1); // bad luck at many doors would end the climb
            Road.GoThrough(kinds[kind].First());
        }
        Road.TakeOre();
        Assert.Equal(Tower.CurrentDigOre, Ask(static role => role.Own<SpireOre>().Floor));
        Complaints.None(screen.TakeErrors());
    }

    [Fact]
    public void APartnerWhoLeavesMakesRoomForAnother()
    {
        Road.Enter();
        Tower.SendCreateTeamReq();
        Road.InvitePartner();
        TeamBasicManager.Instance.SendKickoffMemberReq(TeamBasicManager.Instance.MyTeamData.TeamRoleList[1].roleId);
        Player.WaitFor("a free place", () => Player.Find("NameRoot", "SlayChallengeUI") is null);
        Player.Click("HeadIcon", "SlayChallengeUI");
        Player.WaitFor("the others", () => Player.Find("InviteButton", "InviteUI") is not null);
    }

    /// <summary>Who goes home keeps them, who falls has to begin anew, and may do so once a day.</summary>
    [Fact]
    public void WoundsStayForTheWholeClimb()
    {
        var floor = Ask(static (server, role) =>
        {
            var climb = role.Own<SpireClimb>();
            (climb.Seed, climb.Best) = (1, 10);
            climb.Ascend(10); // four bosses
            server.Players[0].Tell(new Package.KillingTowerInfoPush { totalfloor = 30, curFloor = climb.Floor });
            return climb.Floor;
        });
        Player.WaitFor("the floor", () => Tower.CurrentLevel == floor);
        Road.Enter();
        Road.LookBehind(0);
        Enter();
        InFight(fight => fight.Find(Id).Attributes[GameData.AttrType.Hp] = fight.Find(Id).HpLimit / 2);
        Player.Click("BtnQuit", "BattleUI");
        Player.Click("BtnRight", "GlobalBattleDialogUI");
        Player.WaitFor("the way out", () => InFight(static fight => fight is null) && screen.Shows("SlaySpireUI") && !screen.Shows("LoadingUI"));
        Road.WaitForDoors();
        Assert.Equal(Tower.MaxHp / 2, Tower.CurHp);

        Enter();
        Assert.True(InFight(fight => fight.Find(Id) is var self && self.Hp == self.HpLimit / 2));
        InFight(fight =>
        {
            fight.Find(Id).Attributes[GameData.AttrType.Hp] = 0;
            fight.End(false);
        });
        Player.WaitFor("the defeat", () => screen.Shows("BattleLoseUI"));
        Player.Step(40);
        Player.Click("BtnExit", "BattleLoseUI");
        Player.WaitFor("the tower", () => screen.Shows("SlaySpireUI") && !screen.Shows("LoadingUI"));
        Road.WaitForDoors();
        Assert.Equal((10, 0), (Tower.CurrentLevel, Tower.CurHp));
        Road.Push(0);
        Player.WaitFor("a refusal", () => screen.TakeErrors().Exists(static error => error.Contains($"{Status.KILLING_TOWER_NO_HP}")));

        Player.Click("ResetSpire", "SlaySpireUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the offer to skip what was climbed", () => Tower is { CurrentLevel: 1, SweepLevel: 10, ChallengeTimes: 0 } && screen.Shows("DialogBoxUI"));
        Assert.Equal(Tower.MaxHp, Tower.CurHp);
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("ten rewards", () => screen.Shows("SweepRewardUI") && Tower.CurrentLevel == 11);
    }

    private void Enter()
    {
        Road.Push(0);
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.SlaySpire && screen.Shows("BattleUI") && InFight(static fight => fight?.Wave > 0));
    }

    [Fact]
    public void TheLastFloorLiesBehindWhoHasClimbedIt()
    {
        Do(static role =>
        {
            var climb = role.Own<SpireClimb>();
            climb.Ascend(30);
            (climb.Seed, climb.IsDone) = (1, true);
        });
        Road.Enter();
        Assert.True(Tower.IsCurrentPass);
        Assert.NotNull(Player.Find("PassImg", "SlaySpireUI"));
    }
}
