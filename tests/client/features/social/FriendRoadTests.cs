using Practice;

namespace Game.Tests;

/// <summary>Two real clients become friends, look at each other, and one no longer wants to hear of the other.</summary>
[Trait("Takes", "long")]
public sealed class FriendRoadTests() : TownGame(
    new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 },
    (server, _) => server.World.Roles.Add(new Practice.Role { Id = 2, Account = "bea", Name = "bea", Career = 7, Map = Towns.First, Level = 20, X = 250, Y = 250 }))
{
    /// <summary>Without a team there is one first.</summary>
    [Fact]
    public void WhoIsTappedInTownIsInvited()
    {
        using var bea = new OtherPlayer(screen, server.Address, "bea");
        Player.WaitFor("her in town", () => EntityWorld.Instance.GetEntityByID(2)?.Actor is ActorCityPlayer);
        Player.Step(60);
        var chest = EntityWorld.Instance.GetEntityByID(2)!.Actor!.FixTransform.Position + (Vector3.UnitY * 1.2f);
        var point = CamerasMgr.CameraMain.WorldToScreenPoint(chest);
        Player.ClickAt(new Vector2(point.X, point.Y));
        Player.WaitFor("who she is", () => Player.WordsOf("RoleName", "CheckPlayerInfoUI") == "bea");
        Player.Click("BtnInvitationTeam", "CheckPlayerInfoUI");
        Player.WaitFor("a team of two", () => TeamBasicManager.Instance.MyTeamData?.TeamRoleList.Count == 2);
        Assert.False(screen.Shows("CheckPlayerInfoUI"));
    }

    [Fact]
    public void StrangersBecomeFriendsAndStrangersAgain()
    {
        using var bea = new OtherPlayer(screen, server.Address, "bea");
        Player.Click("btnSwitch", "TownUI");
        Player.Click("Friend", "TownUI");
        Player.ClickText("添 加", "FriendUI");
        Player.TypeInto("Input", "be");
        Player.Click("BtnCommit", "FriendUI");
        Player.Click("AgreeBtn", "FriendFindsScroll");
        bea.Do("click btnSwitch TownUI");
        bea.Do("click Friend TownUI");
        bea.Do("tap 申 请");
        bea.Do("click AgreeBtn FriendListScroll");
        Player.WaitFor("a friend", () => FriendManager.Instance.IsRelationOfBuddy(2));

        Player.ClickText("好 友", "ButtonToggles");
        Player.Click("CheckBtn", "FriendListScroll");
        Player.WaitFor("what she looks like", () => Player.WordsOf("TextName", "RoleShowUI") == "bea");
        Player.Click("Tab_2", "RoleShowUI");
        Player.Click("BtnBack");
        Player.WaitFor("the friends again", () => screen.Shows("FriendUI"));

        Player.Click("Row", "FriendListScroll");
        Player.ClickText("拉 黑", "PopButtonsAdjustUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("nobody in the list", () => Player.Sees(Words.Of(502082)));
        Assert.True(FriendManager.Instance.IsRelationOfBlack(2));
        Do((server, role) => Assert.True(Friends.IsBlocked(role, server.World.Find(2L)!)));
    }

    /// <summary>The next one has moved up by then.</summary>
    [Fact]
    public void ADoublePressAsksOneStranger()
    {
        Do(static (server, _) => server.World.Roles.AddRange(
            new[] { 3, 4 }.Select(static id => new Practice.Role { Id = id, Name = $"dai {id}", Career = 7, Level = 20, Map = Towns.First })));
        LinkNavigationManager.OpenFriendUI();
        Player.ClickText("添 加", "FriendUI");
        Player.TypeInto("Input", "dai");
        Player.Click("BtnCommit", "FriendUI");
        Player.Click("AgreeBtn", "FriendFindsScroll");
        Player.Click("AgreeBtn", "FriendFindsScroll");
        Player.WaitFor("a request", () => CountAsked() > 0);
        Player.Step(20);
        Assert.Equal(1, CountAsked());

        int CountAsked() => server.Ask(static server => server.World.Roles.Count(static role => role.Own<Acquaintances>().Applicants.Count > 0));
    }

    [Fact]
    public void WhoTalksToAFriendInAFightGoesOnFighting()
    {
        const int Cai = 3, Yard = 10198;
        Do((server, role) =>
        {
            server.World.Roles.Add(new Practice.Role { Id = Cai, Name = "cai", Career = 7, Level = 20, Map = Towns.First });
            role.Own<Acquaintances>().Applicants.Add(Cai);
        });
        FriendManager.Instance.SendApproveApplicant(Cai);
        Player.WaitFor("a friend", static () => FriendManager.Instance.IsRelationOfBuddy(Cai));
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        InstanceManager.SimulateSwicthMap(Yard, LocalInstanceHandler.Instance.CreateSelfInfo(Yard), null, 0);
        Player.WaitFor("the fight", () => LocalInstanceHandler.Instance.LocalTime > 0 && screen.Shows("BattleUI"));

        Player.Click("Background", "ChatTipUI");
        Player.Click("BtnFriend", "ChatUI");
        Player.Click("ChatBtn", "FriendListScroll");
        Player.WaitFor("the chat", () => screen.Shows("ChatUI"));
        Assert.Equal((true, false, false), (screen.Shows("BattleUI"), screen.Shows("TownUI"), screen.Shows("FriendUI")));
    }
}
