using Package;
using Play;
using Practice;
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;

namespace Game.Tests;

/// <summary>The interface over the town, as a player uses it.</summary>
[Trait("Takes", "long")]
public sealed class TownRoadTests : TownGame
{
    private const int Pill = 20011;
    private const int PlainSword = 401001;
    private const int FineSword = 401004;
    private const int TrialCard = 20041;

    private readonly Play.Person player;

    public TownRoadTests() : base(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First }) => player = screen.Player;

    /// <summary>Every button leads somewhere; what the game doesn't have yet has none.</summary>
    [Fact]
    public void TheRowOpensAndLeadsToTheBag()
    {
        Assert.Null(player.Find("ItemBackPackButton"));
        Assert.Null(player.Find("BossBook"));
        player.Click("btnSwitchBottom");
        player.Step(30);
        player.Click("ItemBackPackButton");
        player.WaitFor("the bag", () => screen.Shows("BackpackUI"));
        Assert.False(screen.Shows("TownUI"));
        player.Click("BtnBack");
        player.WaitFor("the town", () => screen.Shows("TownUI"));
        Assert.NotNull(player.Find("ItemBackPackButton"));
        player.Click("btnSwitchBottom");
        player.Step(30);
        Assert.Null(player.Find("ItemBackPackButton"));
        Complaints.None(screen.Errors);
    }

    [Fact]
    public void WhatComesAfterTheInterfaceIsShownToo()
    {
        player.WaitFor("the traders on the small map", () => player.Find("_Item", "FlagNpcs") is not null);
        EntityWorld.Instance.EntSelf.Lv = 30; // else it isn't for her

        var parts = CountParts();
        Tell(AS.Start);
        player.WaitFor("the glow", () => CountParts() > parts, 2);
        Tell(AS.Close);
        player.WaitFor("its end", () => CountParts() == parts, 2);

        static int CountParts()
        {
            var way = TownUI.Instance!.FindTransform("DailyTask");
            return Enumerable.Range(0, way.ChildCount).Count(part => way.GetChild(part).SceneObject.ActiveSelf);
        }

        static void Tell(AS status) => News.Hear(new ActiveChangeNty { activeInfos = { new ActiveCenterInfo { id = (int)ActivityType.GangFight, status = status } } });
    }

    [Fact]
    public void TheButtonsBesideTheMapGoAndComeBack()
    {
        foreach (var isThere in new[] { false, true })
        {
            player.Click("BtnSwitchTopRight");
            player.Step(30);
            Assert.Equal(isThere, player.Find("FightType") is not null);
        }
    }

    /// <summary>A new feature shows its button while the player puts the row away.</summary>
    [Fact]
    public void ARowThatIsCalledBackOnItsWayOutStays()
    {
        player.Step(30);
        var place = Play.Person.PointOf(player.Find("FightType"));
        player.Click("BtnSwitchTopRight");
        TownUI.Instance.SwitchTopRightButtonToShow();
        player.Step(30);
        Assert.Equal(place, Play.Person.PointOf(player.Find("FightType")));
    }

    /// <summary>Not what she says herself; beside the team's panel it is that panel's.</summary>
    [Fact]
    public void WhatATeamMateSaysStandsBesideTheQuests()
    {
        Say(EntityWorld.Instance.EntSelf.ID, "我在这里");
        Assert.Null(player.Find("TownChatInfoBubble"));
        TeamChatGlobal.Instance.RemoveFirstChat();
        Say(2, "跟我来");
        Assert.Equal("跟我来", player.WordsOf("Content", "TownChatInfoBubble"));
        server.Do(static server => server.Players[0].Role.Level = 20);
        player.ClickAway("BtnConfirm", "LevelUpUI");
        player.Click("ButtonOpenTeam", "TownUI");
        Assert.Null(player.Find("TownChatInfoBubble"));

        void Say(long sender, string words)
        {
            EventDispatcher.Broadcast(ChatManager.EventNames.TeamMessage, new ChatManager.ChatInfo { sender_uid = sender, chat_content = words });
            player.Step(2);
        }
    }

    [Fact]
    public void WhatSlidesHasArrivedWhenThePlayerComesBack()
    {
        TownUI.Instance!.RefreshUpdateTips(true, "");
        EventDispatcher.Broadcast(EventNames.GetAllUpdateReward);
        player.Click("BtnTaskTeamSwitch");
        player.Click("HeadIcon", "TownUI");
        player.WaitFor("the role", () => screen.Shows("ActorUI"));
        player.Click("BtnBack");
        player.WaitFor("the town", () => screen.Shows("TownUI"));
        Assert.Equal(TownUI.LeftTaskTeamButtonXClose, ((RectTransform)TownUI.Instance!.FindTransform("TaskAndTeamPanel")).AnchoredPosition.X);
        Assert.Null(player.Find("ButtonOpenTask")); // a wide screen would show it beyond the edge
        Assert.Null(player.Find("BtnGotoUpdate"));

        ClientApp.Instance.ReInit();
        screen.EnterTown("ann");
        player.WaitFor("the quests for whoever comes next", () => player.Find("ButtonOpenTask") is not null);
    }

    /// <summary>Whatever lay over the town when the last one left.</summary>
    [Fact]
    public void TheNextRoleHasCardsAndRowsOfItsOwn()
    {
        Do(static (server, role) =>
        {
            server.Things.Give(role, TrialCard, 1);
            server.World.Roles.Add(new Practice.Role { Id = 2, Account = "bob", Name = "Bob", Career = 4, Map = Towns.First });
        });
        player.WaitFor("the card", () => player.Find("BtnReplace", "VipTasteRecommendRegion") is not null);
        player.Click("BtnSwitchTopRight");
        player.Click("btnSwitchBottom");
        player.Click("HeadIcon", "TownUI");
        player.WaitFor("the role", () => screen.Shows("ActorUI"));
        ClientApp.Instance.ReInit();
        screen.EnterTown("bob");
        player.WaitFor("the town", () => screen.Shows("TownUI"));
        Assert.Null(player.Find("BtnReplace", "VipTasteRecommendRegion"));
        Assert.NotNull(player.Find("FightType"));
        Assert.Null(player.Find("ItemBackPackButton"));
    }

    /// <summary>It is forgotten after a while, but not while nobody can see it.</summary>
    [Fact]
    public void AnInvitationWaitsBehindAWindowThatOpensWithTheTown()
    {
        player.Click("HeadIcon", "TownUI");
        player.WaitFor("the role", () => screen.Shows("ActorUI"));
        Tell(new PartnerBeInviteRoleNty { teamId = 7, teamName = "", inviteResume = new MemberResume { roleId = 2, name = "Bob", career = CareerType.CT.MadWarrior } });
        player.WaitFor("the invitation", () => TeamBasicManager.Instance.BeInviteList.Count > 0);
        Callback<bool> open = static isShown =>
        {
            if (isShown)
            {
                RoleUI.OpenView();
            }
        };
        EventDispatcher.AddListener(EventNames.BroadcastOfTownUI, open);
        player.Click("BtnBack");
        player.Step(2);
        EventDispatcher.RemoveListener(EventNames.BroadcastOfTownUI, open);
        Assert.False(screen.Shows("TownUI"));
        FrameClock.TimeScale = 60;
        player.Step(30);
        FrameClock.TimeScale = 1;
        Assert.Single(TeamBasicManager.Instance.BeInviteList);
    }

    [Fact]
    public void AMistakeInOneFeatureLeavesTheOthersTheirButtons()
    {
        player.Click("HeadIcon", "TownUI");
        player.WaitFor("the role", () => screen.Shows("ActorUI"));
        Callback<UIBase> broken = static _ => throw new InvalidOperationException("broken");
        var isTownTold = false;
        Callback<bool> told = isShown => isTownTold |= isShown;
        EventDispatcher.AddListener(EventNames.RefreshTipsButtonStateInUIBase, broken);
        EventDispatcher.AddListener(EventNames.BroadcastOfTownUI, told);
        player.Click("BtnBack");
        player.WaitFor("the town", () => screen.Shows("TownUI"));
        EventDispatcher.RemoveListener(EventNames.RefreshTipsButtonStateInUIBase, broken);
        EventDispatcher.RemoveListener(EventNames.BroadcastOfTownUI, told);
        Assert.True(isTownTold);
        Assert.NotNull(player.Find("FightType"));
        Assert.Single(screen.TakeErrors());
    }

    [Fact]
    public void FightsBeginWhereTheStoryGoesOn()
    {
        player.Click("FightType", "TownUI");
        player.WaitFor("the kinds of fights", () => player.Find("ItemStory") is not null);
        player.Click("ItemStory");
        player.WaitFor("the story's map", () => screen.Shows("InstanceSelectUI"));
        player.WaitFor("its stages", () => player.Find(DungeonManager.Instance.GetTheLastInstaceID(InstanceType.DungeonNormal).ToString()) is not null);
        Assert.False(screen.Shows("TownUI"));
        player.Click("BtnBack");
        player.WaitFor("the kinds of fights", () => screen.Shows("BattleTypeUI"));
        player.Click("BtnBack");
        player.WaitFor("the town", () => screen.Shows("TownUI"));
        Complaints.None(screen.Errors);
    }

    [Fact]
    public void APressOnTheMapSendsTheRoleThere()
    {
        var start = EntityWorld.Instance.TraSelf.Position;
        player.Click("RadarRegion");
        player.WaitFor("the map", () => screen.Shows("RadarMapUI"));
        player.Step(3);
        var self = Play.Person.PointOf(player.Find("FlagSelf", "RadarMapUI"));
        player.ClickAt(self + new System.Numerics.Vector2(-40, 0));
        player.WaitFor("the town", () => screen.Shows("TownUI"));
        Assert.True(RadarManager.Instance.CheckIsNavByRadar());
        player.WaitFor("the arrival", () => !RadarManager.Instance.IsNaving && !RadarManager.Instance.CheckIsNavByRadar());
        var way = EntityWorld.Instance.TraSelf.Position - start;
        Assert.Equal((-8, 0), ((int)way.X, (int)way.Z)); // 108 m on 512
        Complaints.None(screen.Errors);
    }

    /// <summary>What comes in is proposed by a card, and used by a press on it.</summary>
    [Fact]
    public void ACardProposesWhatTheBagHasGot()
    {
        Do((server, role) => server.Things.Give(role, Pill, 3));
        player.WaitFor("the card", () => player.Find("BtnReplace", "ItemUseTipListPool") is not null);
        player.Click("BtnReplace", "ItemUseTipListPool");
        player.WaitFor("all pills to go", () => BackpackManager.Instance.OnGetGoodCount(Pill) == 0);
        Assert.Null(player.Find("BtnReplace", "ItemUseTipListPool"));
        Complaints.None(screen.Errors);
    }

    /// <summary>The dot on the role's button calls until nothing better is left.</summary>
    [Fact]
    public void ABetterSwordIsProposedAndWorn()
    {
        Do((server, role) => server.Things.Give(role, PlainSword, 1));
        player.WaitFor("a sword", () => EquipmentManager.Instance.dicEquips.Count > 0);
        EquipmentManager.Instance.SendPutOnEquipmentReq(1, EquipmentManager.Instance.dicEquips.Keys.Single());
        player.Click("btnSwitchBottom");
        Do((server, role) => server.Things.Give(role, FineSword, 1));
        player.WaitFor("the card", () => player.Find("BtnReplace", "EquipRecommendRegion") is not null && player.Find("RedPoint", "ItemRoleButton") is not null);
        player.Click("BtnReplace", "EquipRecommendRegion");
        player.WaitFor("the sword in the hand", () => EquipGlobal.GetEquipCfgIDByPos(EquipLibType.ELT.Weapon) == FineSword);
        player.Step(2);
        Assert.Null(player.Find("BtnReplace", "EquipRecommendRegion"));
        Assert.Null(player.Find("RedPoint", "ItemRoleButton"));
        Complaints.None(screen.Errors);
    }

    [Fact]
    public void TheForgeHasADotWhileThereIsGoldForIt()
    {
        Do((server, role) =>
        {
            server.Things.Give(role, PlainSword, 1);
            role.Level = 5;
            server.Playing(role.Id)!.Did(DeedKind.LevelReached, 1, role.Level);
        });
        player.WaitFor("a sword", () => EquipmentManager.Instance.dicEquips.Count > 0);
        EquipmentManager.Instance.SendPutOnEquipmentReq(1, EquipmentManager.Instance.dicEquips.Keys.Single());
        foreach (var gold in new[] { 5000, 0, 5000 })
        {
            Do(role => role.Purse[Currency.Gold] = gold);
            player.WaitFor($"the dot of {gold} gold", () => TownUI.Instance.FindTransform("ItemRefiningButton").GetChild(1).SceneObject.ActiveSelf == gold > 0);
        }
    }

    [Fact]
    public void NewsComeWithASignAndGoWithIt()
    {
        var invitation = new PartnerBeInviteRoleNty { teamId = 7, teamName = "", inviteResume = new MemberResume { roleId = 2, name = "Bob", career = CareerType.CT.MadWarrior } };
        Tell(invitation, new OwnerRedPacketsNty { redPackets = { new RedPacketInfos { id = 1 }, new RedPacketInfos { id = 2 } } });
        player.WaitFor("the signs", () => player.Find("TeamBeInvitedTip") is not null && player.Find("RedBagBtn") is not null);
        Assert.Equal("2", player.WordsOf("RedBagCountLab"));
        player.Click("TeamBeInvitedTip");
        player.WaitFor("the question", () => player.Sees(Words.Of(530132, "Bob")));
        Tell(new OwnerRedPacketsNty());
        player.WaitFor("the town without news", () => player.Find("TeamBeInvitedTip") is null && player.Find("RedBagBtn") is null);
        Complaints.None(screen.Errors);
    }

    [Fact]
    public void PeopleTalkToWhoStandsBeforeThem()
    {
        var people = DataReader<GameData.NPC>.DataList.First(npc =>
            npc.scene == Towns.First && npc.word.Count > 0 && npc.function.Count == 0 && !MainTaskManager.Instance.IsTaskNpc(npc.id));
        Assert.Null(player.Find("TalkBubble"));
        MainTaskManager.Instance.GoToNPC(people.id);
        player.WaitFor("the meeting", () => player.Find("TalkBubble") is not null);
        player.Click("TalkBubble");
        player.WaitFor("the words", () => people.word.Exists(word => player.Sees(Words.Of(word))));
    }

    private void Tell(params object[] news) => Do((server, _) => Array.ForEach(news, server.Players.Single().Tell));
}
