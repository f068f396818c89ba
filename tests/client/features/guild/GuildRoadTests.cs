using Practice;
using static Package.MemberTitleType;

namespace Game.Tests;

/// <summary>A player founds a guild, lets another one in, and shares the work.</summary>
[Trait("Takes", "long")]
public sealed class GuildRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20, Purse = { [Currency.Diamond] = 500 } },
    (server, _) => server.World.Roles.Add(new Practice.Role { Id = 2, Account = "bea", Name = "bea", Career = 7, Map = Towns.First, Level = 20 }))
{
    [Fact]
    public void FoundedJoinedAndLed()
    {
        using var bea = new OtherPlayer(screen, server.Address, "bea");
        Player.ClickInMenu("ButtonGuild");
        Player.Click("Tab_2", "GuildUI");
        Player.TypeInto("guildNameText", "ours");
        Player.Click("BtnSettingInvite", "GuildUI");
        Player.Click("BtnOK", "GuildUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the guild's houses", () => Player.WordsOf("guildInfoNameText", "GuildUI") == "ours");
        Player.Click("BtnBuild", "GuildUI");
        Player.Click("BtnContribution", "GuildConstructUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("one donation less", () => Player.WordsOf("DonateLeft", "GuildConstructUI") == "2");
        Player.Click("CloseBtn", "GuildConstructUI");
        Player.Click("BtnSkill", "GuildUI");
        Player.Click("BtnUp", "GuildSkillUI");
        Player.WaitFor("the first level", () => Player.WordsOf("TextNowLvValue", "GuildSkillUI") == "Lv.1");
        Player.Click("CloseBtn", "GuildSkillUI");
        Player.Click("BtnShop", "GuildUI");
        Do((server, _) => server.Things.Give(server.Players[0].Role, Guilds.ContributionItem, 500));
        Player.Click("ItemList_Item 0", "ShoppingUI");
        Player.Click("BtnOK", "BuyUI");
        Player.WaitFor("the lot from the guild's shop", static () => ShoppingUIViewModel.Instance.ItemList1[0].Items[0].ItemFlagIconBg);
        Player.Click("CloseBtn", "ShoppingUI");

        bea.Do("click btnSwitchBottom TownUI");
        bea.Do("click ButtonGuild TownUI");
        bea.Do("click BtnJoin GuildUI");
        Player.WaitFor("somebody who asks", () => GuildManager.Instance.ApplicationPlayers is { Count: 1 });
        Player.Click("BtnBack");
        Player.Click("guildApplicationTip", "TownUI");
        Player.Click("BtnAccept", "GuildApplicationUI");
        Player.WaitFor("the list closed", () => !screen.Shows("GuildApplicationUI"));

        Player.Click("ButtonGuild", "TownUI");
        Player.Click("InfoBtn", "GuildUI");
        Player.Click("Tab_2", "GuildHeadQuartersUI");
        Player.WaitFor("both members", () => GuildManager.Instance.MyGuildMemberList is { Count: 2 } && Player.Sees("bea"));
        var row = Player.FindText("bea", "GuildMemberRoot")!.Parent!.Parent!;
        Player.Click((RectTransform)row.Find("ImageFrame"));
        Player.ClickText("任 命", "PopButtonsAdjustUI");
        Player.Click("GuildViceChairman", "GuildAppointmentTipUI");
        Player.WaitFor("her title", () => GuildManager.Instance.GetMember(2)?.title[0] == MTT.ViceChairman);
        Assert.Equal(MTT.ViceChairman, server.Ask(static server => server.Feature<Guilds>().All.Single().Find(2)!.Title));
        var world = EntityWorld.Instance; // a new model, as on a mount, takes what stands over a head from here
        Assert.Equal(GuildManager.Instance.GetGuildTitle(), world.EntSelf!.GuildTitle);
        Player.WaitFor("the same over her head", () => world.GetEntityByID(2)?.GuildTitle == HeadInfoManager.GetGuildTitle("ours", (int)MTT.ViceChairman));
        Player.Click("Tab_3", "GuildHeadQuartersUI");
        Player.WaitFor("the guild among the others", () => Player.FindText("ours", "OtherGuildRoot") != null);

        Player.Click("CloseBtn", "GuildHeadQuartersUI");
        Player.Click("BtnBuild", "GuildUI");
        Player.Click("BtnAccept", "GuildConstructUI");
        Player.Click("BtnConfirm", "DialogBoxUI");
        Player.WaitFor("the way to the first errand", () => MainTaskManager.Instance.GuildTaskId > 0 && screen.Shows("TownUI") && !screen.Shows("GuildConstructUI"));
        Player.WaitFor("an arrow at it", () => Player.Find("ArrowPanel", $"{MainTaskManager.Instance.GuildTaskId}") is not null);
    }

    [Fact]
    public void WhatIsDonatedIsTakenBackOrBrokenUp()
    {
        Do((server, role) =>
        {
            server.Feature<Guilds>().Found(role, "ours");
            for (int i = 0; i < 3; i++)
            {
                server.Things.Give(role, new Package.EquipSimpleInfo
                {
                    equipId = server.World.NextThingId++,
                    cfgId = 401012,
                    excellentAttrs = { new() { attrId = 201, value = 9, color = 1 }, new() { attrId = 1304, value = 9, color = 1 }, new() { attrId = 1308, value = 9, color = 1 } },
                });
            }
        });
        Player.WaitFor("the guild", GuildManager.Instance.IsJoinInGuild);
        Player.ClickInMenu("ButtonGuild");
        Player.Click("BtnGuildStorage", "GuildUI");
        Player.Click("BtnDonate", "GuildStorageUI");
        for (int i = 0; i < 3; i++)
        {
            Player.Click($"PetID{i}", "GuildDonateUI");
        }
        Player.Click("BtnOk", "GuildDonateUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the points", () => Player.WordsOf("Coin01Num", "GuildStorageUI") == "90");

        Player.Click("GuildStorageBagItem1", "GuildStorageUI");
        Player.Click("BtnChange", "EquipItemChangeUI");
        Player.WaitFor("one piece less", () => Player.WordsOf("StorageNum", "GuildStorageUI") == "3/40" && Player.WordsOf("Coin01Num", "GuildStorageUI") == "30");
        Player.Click("GuildStorageBagItem0", "GuildStorageUI");
        Player.Click("BtnAdd", "BuyUI");
        Player.Click("BtnOK", "BuyUI");
        Player.WaitFor("two of the stones", () => Player.WordsOf("HadChangedNum", "GuildStorageUI") == "2/5" && Player.WordsOf("Coin01Num", "GuildStorageUI") == "0");

        Player.Click("BtnDecompose", "GuildStorageUI");
        Player.ClickText("橙色 三条满属性", "MultiCheckUI");
        Player.Click("BtnConfirm", "MultiCheckUI");
        Player.Click("GuildStorageBagItem2", "GuildStorageUI"); // this one stays
        Player.Click("BtnOK", "GuildStorageUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the guild's fund", () => GuildManager.Instance.MyGuildnfo!.guildFund == 30 && Player.WordsOf("StorageNum", "GuildStorageUI") == "2/40");
    }

    [Fact]
    public void WhoeverHandsItOverAndLeavesGoesOnWithWhatHeDoes()
    {
        Do((server, role) =>
        {
            server.World.Roles.Add(new Practice.Role { Id = 3, Account = "cai", Name = "cai", Career = 4, Map = Towns.First, Level = 20 });
            var guilds = server.Feature<Guilds>();
            var ours = guilds.Found(role, "ours");
            guilds.Enrol(ours, server.World.Find(2)!);
            ours.Applicants.Add(new GuildApplicant(3, 0));
        });
        Player.WaitFor("the guild", GuildManager.Instance.IsJoinInGuild);
        GuildManager.Instance.SendQueryApplicantInfoReq();
        Player.WaitFor("somebody who asks", () => GuildManager.Instance.ApplicationPlayers is { Count: 1 });
        GuildManager.Instance.SendAppointMemberReq(2, MTT.Chairman);
        Player.WaitFor("nobody to decide about", () => GuildManager.Instance.ApplicationPlayers == null);

        UIManagerControl.Instance.OpenUI("GuildHeadQuartersUI");
        Player.Click("CloseBtn", "GuildHeadQuartersUI");
        Player.WaitFor("the window closed", () => !screen.Shows("GuildHeadQuartersUI") && !UIMotionSystem.IsLock);
        UIManagerControl.Instance.OpenUI("DailyTaskUI");
        Player.WaitFor("the day's tasks", () => screen.Shows("DailyTaskUI") && !UIMotionSystem.IsLock);
        GuildManager.Instance.SendGuildExitReq();
        Player.WaitFor("the way out", () => !GuildManager.Instance.IsJoinInGuild());
        Assert.True(screen.Shows("DailyTaskUI"));
        Assert.False(UIMotionSystem.IsLock); // by windows that were closed before
    }

    [Fact]
    public void WhomAFullGuildCannotTakeStillWaits()
    {
        Do((server, role) =>
        {
            var ours = server.Feature<Guilds>().Found(role, "ours");
            ours.Members.AddRange(Enumerable.Range(100, 19).Select(static id => new GuildMember { Role = id }));
            ours.Applicants.Add(new GuildApplicant(2, 0));
        });
        Player.WaitFor("the guild", GuildManager.Instance.IsJoinInGuild);
        GuildManager.Instance.SendQueryApplicantInfoReq();
        Player.WaitFor("somebody who asks", () => Player.Find("guildApplicationTip") != null);
        Player.Click("guildApplicationTip", "TownUI");
        Player.Click("BtnAccept", "GuildApplicationUI");
        Player.WaitFor("the refusal", () => screen.Errors.Count > 0);
        Player.WaitFor("her again", static () => GuildManager.Instance.ApplicationPlayers is { Count: 1 });
        Assert.True(screen.Shows("GuildApplicationUI"));
        Assert.Contains("full", Assert.Single(screen.TakeErrors()));
    }
}
