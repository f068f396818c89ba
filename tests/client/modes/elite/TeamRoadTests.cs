using Practice;
using Role = Practice.Role;

namespace Game.Tests;

/// <summary>A team comes together in town, wins an elite fight and is still there afterwards.</summary>
[Trait("Takes", "long")]
public sealed class TeamRoadTests : IDisposable
{
    private const int Leader = 1;
    private const int Mate = 2;

    private RunningServer server;
    private OtherPlayer mate;
    private GameScreen screen;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    public void Dispose()
    {
        mate?.Dispose();
        screen?.Dispose();
        server?.Dispose();
    }

    /// <summary>Two real clients, each in its own process.</summary>
    [Fact]
    public void TwoPlayersWinAlthoughTheirLinksBreak()
    {
        Enter(0, ("ann", Leader), ("bea", Mate));
        mate = new OtherPlayer(screen, server.Address, "bea");
        MakeTeam();
        Invite("bea");
        EnterFight();
        Assert.Equal(CommunicationType.Server, InstanceManager.CurrentCommunicationType);
        mate.WaitFor("BattleUI");
        screen.Player.Click("BtnAuto", "BattleUI");
        BreakLink(Leader);
        BreakLink(Mate);
        Win();
        mate.WaitFor("CommonBattlePassUI");
        mate.WaitFor("TownUI");
        Assert.Equal(2, Teams.MyTeamData.TeamRoleList.Count);
    }

    /// <summary>One has gone home, the other still fights.</summary>
    [Fact]
    public void ATeamChangesWhileOneOfItFights()
    {
        Enter(0, ("ann", Leader), ("bea", Mate));
        mate = new OtherPlayer(screen, server.Address, "bea");
        MakeTeam();
        Invite("bea");
        EnterFight();
        mate.WaitFor("BattleUI");
        server.InFight(Mate, static fight => fight.Find(Mate).Attributes[GameData.AttrType.AtkMulAmend] = -1000); // so that it lasts
        screen.Player.Click("BtnQuit", "BattleUI");
        screen.Player.Click("BtnRight", "GlobalBattleDialogUI");
        screen.Player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && !InstanceManager.IsCurrentInBattle && !screen.Shows("LoadingUI"));
        Assert.True(Teams.CheckTeamMateIsInFight());
        screen.Player.WaitFor("where it began", () => screen.Shows("EliteInstanceDetailUI"));

        LinkNavigationManager.OpenTeamBasicUI();
        screen.Player.Click("BtnKickOff", "TeamBasicUI");
        screen.Player.Click("BtnRight", "DialogBoxUI");
        screen.Player.WaitFor("to be alone", () => Teams.MyTeamData.TeamRoleList.Count == 1);
        Teams.SendInvitePartnerReq(Mate);
        Assert.False(server.InFight(Mate, static fight => fight.IsOver));
        server.InFight(Mate, static fight => fight.End(true));
        mate.WaitFor("TownUI");
        screen.Player.WaitFor("the mate again", () => Teams.MyTeamData.TeamRoleList.Count == 2);
        Assert.False(Teams.CheckTeamMateIsInFight());
        Complaints.None(server.Log.BrokenRules);
    }

    [Fact]
    public void PracticePeopleComeAlong()
    {
        Enter(10, ("ann", Leader));
        MakeTeam();
        screen.Player.Click("WorldRecruiteBtn", "TeamBasicUI");
        screen.Player.Click("ApplicationListBtn", "TeamBasicUI");
        for (var members = 2; members <= TeamBasicManager.TeamMemberFullNum; members++)
        {
            screen.Player.Click("BtnAccept", "TeamBasicUI");
            screen.Player.WaitFor("the next member", () => Teams.MyTeamData.TeamRoleList.Count == members);
        }
        screen.Player.Click("TeamInfoBtn", "TeamBasicUI");
        EnterFight();
        Assert.Equal(2, EntityWorld.Instance.GetEntities<EntityPlayer>().Count);
        screen.Player.Click("BtnAuto", "BattleUI");
        Win();
    }

    private void Enter(int people, params (string Account, int Id)[] roles)
    {
        server = new RunningServer(new ServerOptions { People = people });
        foreach (var (account, id) in roles)
        {
            server.Do(server => server.World.Roles.Add(new Role { Id = id, Account = account, Name = account, Career = 4, Map = Towns.First, Level = 20 }));
        }
        server.Start();
        screen = new GameScreen(server);
        screen.EnterTown("ann");
    }

    /// <summary>By the map of elites.</summary>
    private void MakeTeam()
    {
        screen.Player.Click("FightType", "TownUI");
        screen.Player.Click("ItemInstance", "BattleTypeUI");
        screen.Player.Click("EliteDungeonItem0", "EliteDungeonUI");
        screen.Player.Click("QuickEnterBtn", "EliteInstanceDetailUI");
        screen.Player.Click("BtnRight", "DialogBoxUI");
        screen.Player.WaitFor("the team", () => Teams.IsTeamLeader() && screen.Shows("TeamBasicUI"));
    }

    private void Invite(string name)
    {
        screen.Player.Click("NoMember", "TeamBasicUI");
        screen.Player.WaitFor("the list", () => screen.Player.FindText(name, "InviteUI") is not null);
        screen.Player.Click("InviteButton", "InviteUI");
        screen.Player.WaitFor("the mate", () => Teams.MyTeamData.TeamRoleList.Count == 2);
        screen.Player.Click("CloseBtn", "InviteUI");
    }

    private void EnterFight()
    {
        screen.Player.Click("GoToDungeonBtn", "TeamBasicUI");
        screen.Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.DungeonElite && screen.Shows("BattleUI"));
    }

    private void BreakLink(long id)
    {
        var fight = server.InFight(id, static fight => fight);
        screen.BreakLink(id);
        Assert.True(server.InFight(id, now => now == fight && !now.IsOver));
    }

    private void Win()
    {
        screen.Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Complaints.None(server.Log.BrokenRules);
        screen.Player.Click("BtnExit", "CommonBattlePassUI");
        screen.Player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && !InstanceManager.IsCurrentInBattle && !screen.Shows("LoadingUI"));
    }
}
