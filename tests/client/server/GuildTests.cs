/*
 * Checks guilds through the requests of three clients: joining and leaving, titles, fund, errands,
 * skills, shop, settings and saving. The constructor lets ann found a guild in which applications
 * wait for approval, while ben and cai stay outside until a test brings them in by Apply or,
 * without asking, by Enrol. Refused sends a request and expects it to fail for want of rights.
 * State is mostly compared both in the answer and in the guild or role on the server. Two tests
 * make servers of their own, one with practice people and one with a world file.
 */
using Game;
using Package;
using static Package.MemberTitleType;

namespace Practice.Tests;

/// <summary>What the server lets whom do in a guild, whatever his client asks.</summary>
public sealed class GuildTests : ServerTest
{
    private readonly WireClient ann;
    private readonly WireClient ben;
    private readonly WireClient cai;

    /// <summary>
    /// Ann founds with a request and so pays for it, and verify keeps applicants waiting until
    /// somebody decides.
    /// </summary>
    public GuildTests()
    {
        (ann, ben, cai) = (Come("ann"), Come("ben"), Come("cai"));
        ann.Send(new SetUpGuildReq { name = "ours", verify = true });
        ann.Expect<SetUpGuildRes>();
    }

    private Guilds Guilds => Server.Feature<Guilds>();

    /// <summary>
    /// Only for tests with one guild on the server; with none or several it fails.
    /// </summary>
    private Guild Ours => Guilds.All.Single();

    /// <summary>
    /// Follows two applicants: ben is accepted and cai refused, so the guild ends with ann and ben.
    /// </summary>
    [Fact]
    public void WhoeverAppliesComesInWhenSomebodyWithTheRightSaysSo()
    {
        // Each comes with 500 diamonds, so founding has cost 100.
        Assert.Equal(400, RoleOf("ann").Has(Currency.Diamond));
        Apply(ben);
        Apply(cai);
        ann.Send(new QueryApplicantInfoReq());
        Assert.Equal([RoleOf("ben").Id, RoleOf("cai").Id], ann.Expect<QueryApplicantInfoRes>().applicants.Select(static one => one.roleId));
        Assert.Null(Guilds.Of(RoleOf("ben")));
        // Asking by way of a member leads to the same guild, where cai's application is already
        // waiting.
        cai.Send(new JoinGuildByRoleReq { roleId = RoleOf("ann").Id });
        cai.ExpectFrame<JoinGuildByRoleRes>(Status.ALREADY_APPLIED_FOR_THIS_GUILD);

        ann.Send(new AcceptGuildApplicantReq { roleId = { RoleOf("ben").Id } });
        Assert.Single(ann.Expect<AcceptGuildApplicantRes>().applicants);
        var ours = ben.Expect<GuildInfoNty>();
        Assert.Equal(MTT.Normal, ours.memberInfo.title[0]);
        // The guild's strength is the sum over its members, here ben's from the message and ann's
        // from the server.
        Assert.Equal(ours.memberInfo.fighting + Server.Growth.Of(RoleOf("ann"))[GameData.AttrType.Fighting], ours.baseInfo.totalFighting);
        ben.Send(new AcceptGuildApplicantReq { roleId = { RoleOf("cai").Id } });
        ben.ExpectFrame<AcceptGuildApplicantRes>(Status.GUILD_POWER_NOT_ENOUGH);
        ann.Send(new RefuseGuildApplicantReq { roleId = { RoleOf("cai").Id } });
        Assert.Equal(GuildJoinTipsNty.TipsType.Reject, cai.Expect<GuildJoinTipsNty>().type);
        Assert.Equal(2, Ours.Members.Count);
    }

    /// <summary>
    /// An application lapses when the applicant gets a guild elsewhere. Ann is told twice, first of
    /// the application and then of its end, and the first notice has to be read away to see the
    /// second.
    /// </summary>
    [Fact]
    public void WhoeverHasAnotherGuildIsOfferedNoMore()
    {
        Apply(ben);
        ann.Expect<GuildDataChangeNty>();
        Server.Do(() => Guilds.Found(RoleOf("ben"), "his own"));
        ann.Expect<GuildDataChangeNty>();
        ann.Send(new QueryApplicantInfoReq());
        Assert.Empty(ann.Expect<QueryApplicantInfoRes>().applicants);
    }

    /// <summary>
    /// A manager can't touch those above him, and a vice chairman can neither demote the chairman
    /// nor take his place, though he may throw out the manager. Whoever was thrown out can't apply
    /// again straight away.
    /// </summary>
    [Fact]
    public void NobodyActsOnThoseAboveHim()
    {
        Enrol("ben", MTT.ViceChairman);
        Enrol("cai", MTT.Manager);
        Refused<AppointMemberRes>(cai, new AppointMemberReq { roleId = RoleOf("ben").Id, title = MTT.Normal });
        Refused<AppointMemberRes>(ben, new AppointMemberReq { roleId = RoleOf("ben").Id, title = MTT.Chairman });
        Refused<AppointMemberRes>(ben, new AppointMemberReq { roleId = RoleOf("ann").Id, title = MTT.Normal });
        Refused<KickOffGuildMemberRes>(cai, new KickOffGuildMemberReq { roleId = RoleOf("ann").Id });
        Refused<DissolveGuildRes>(ben, new DissolveGuildReq { guildId = Ours.Id });
        Refused<UpgradeGuildRes>(cai, new UpgradeGuildReq());
        Refused<InviteSettingRes>(cai, new InviteSettingReq { notice = "mine" });
        ben.Send(new KickOffGuildMemberReq { roleId = RoleOf("cai").Id });
        ben.Expect<KickOffGuildMemberRes>();
        Assert.Equal(RoleOf("cai").Id, cai.Expect<KickedOffGuildNty>().roleId);
        cai.Send(new MakeAnApplicationForAGuildReq { guildId = Ours.Id });
        cai.ExpectFrame<MakeAnApplicationForAGuildRes>(Status.GUILD_KICK_OFF_CD);
    }

    /// <summary>A guild is never without one.</summary>
    [Fact]
    public void TheChairmanGoesWhenAnotherLeadsOrNothingIsLeft()
    {
        Enrol("ben", MTT.Normal);
        Enrol("cai", MTT.Normal);
        // Ann can't leave while she leads and others are still members; once ben has the title she
        // is an ordinary member and may go.
        Refused<GuildExitRes>(ann, new GuildExitReq());
        ann.Send(new AppointMemberReq { roleId = RoleOf("ben").Id, title = MTT.Chairman });
        Assert.Equal([MTT.Normal], ann.Expect<AppointMemberRes>().myTitles);
        // Ben gets two notices of the one appointment: the first is about ann, who loses the
        // title, the second about the title he gets.
        Assert.Equal(RoleOf("ann").Id, ben.Expect<AppointMemberNty>().roleId);
        Assert.Equal([MTT.Chairman], ben.Expect<AppointMemberNty>().titles);
        ann.Send(new GuildExitReq());
        ann.Expect<GuildExitRes>();
        ben.Send(new DissolveGuildReq { guildId = Ours.Id });
        ben.Expect<DissolveGuildRes>();
        Assert.Empty(Guilds.All);
        // Cai was still a member when the guild was dissolved, so he learns of it by mail.
        Assert.Contains("ours", cai.Expect<MailNotify>().msgs[0].title);
    }

    [Fact]
    public void DonationsFillTheFundThatRaisesTheGuild()
    {
        // Each donation adds 25 contribution and 50 fund, and the answer gives the sums so far.
        // Three are allowed, the fourth is refused.
        for (int i = 0; i < 3; i++)
        {
            ann.Send(new GuildBuildReq { buildType = GuildBuildType.GBT.GUILD_DONATE });
            Assert.Equal(((i + 1) * 25, (i + 1) * 50), ann.Expect<GuildBuildRes>() is var got ? (got.contribution, got.fund) : default);
        }
        ann.Send(new GuildBuildReq { buildType = GuildBuildType.GBT.GUILD_DONATE });
        ann.ExpectFrame<GuildBuildRes>(Status.GUILD_REACH_MAX_BUILD_COUNT);
        ann.Send(new UpgradeGuildReq());
        ann.ExpectFrame<UpgradeGuildRes>(Status.GUILD_FUND_NOT_ENOUGH);
        // The 150 donated are too few. With 810 the level rises to 2 and 10 are left, so the step
        // costs 800.
        Ours.Fund = 810;
        ann.Send(new UpgradeGuildReq());
        Assert.Equal((2, 10), ann.Expect<UpgradeGuildRes>() is var raised ? (raised.guildLv, raised.fund) : default);
    }

    /// <summary>
    /// Accepting the errand counts at once but pays nothing, and a second can't be taken beside it.
    /// The 20 contribution and 100 fund come when the chain is through.
    /// </summary>
    [Fact]
    public void AnErrandLeadsToTheNextAndTheLastPays()
    {
        ann.Send(new GuildBuildReq { buildType = GuildBuildType.GBT.GUILD_TASK });
        Assert.Equal((0, 0, 1), ann.Expect<GuildBuildRes>() is var begun ? (begun.contribution, begun.fund, begun.builtedCount) : default);
        ann.Send(new GuildBuildReq { buildType = GuildBuildType.GBT.GUILD_TASK });
        ann.ExpectFrame<GuildBuildRes>(Status.GUILD_TASK_HAS_ACCEPT);
        var player = Server.Playing(RoleOf("ann").Id)!;
        HashSet<int> quests = [];
        while (GuildTasks.IsBusy(player.Role))
        {
            // Whole-number division picks the ids from 234500 to 234599. Just one of them may be
            // open at a time.
            int quest = player.Role.Own<QuestLog>().Open.Keys.Single(static id => id / 100 == 2345);
            // Add gives false for a quest seen before. That fails the test while only one is
            // known, so the second has to differ from the first; later ones may come again.
            Assert.True(quests.Add(quest) || quests.Count > 1);
            // Reports the quest as done instead of playing it, which opens the next one or ends
            // the errand.
            Server.Do(() => player.Did(DeedKind.SideTaskDone, quest));
        }
        Assert.Equal((20, 100), (RoleOf("ann").Own<GuildLife>().Contribution, Ours.Fund));
    }

    /// <summary>For who plays alone.</summary>
    [Fact]
    public void PracticePeopleHaveGuildsAndLookForOne()
    {
        using var lively = new PracticeServer(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 11, 0, 0, DateTimeKind.Utc), QuietAtMost = TimeSpan.FromDays(1), People = 40 });
        lively.Start();
        var guilds = lively.Feature<Guilds>();
        Assert.Equal(6, guilds.All.Count);
        using var dan = WireClient.InGame(lively, "dan");
        var role = lively.Players[0].Role;
        (role.Level, role.Purse[Currency.Diamond]) = (20, 500);
        // Asks for more places than there are guilds and gets just the six, in order of rank.
        dan.Send(new QueryGuildInfoReq { toIndex = 9 });
        var listed = dan.Expect<QueryGuildInfoRes>().guildInfos;
        Assert.Equal([1, 2, 3, 4, 5, 6], listed.Select(static guild => guild.rank));
        // This guild decides about applicants, so dan gets in only because a practice member
        // accepts him within the ten steps.
        var strict = guilds.All.First(static guild => guild.Verifies);
        dan.Send(new MakeAnApplicationForAGuildReq { guildId = strict.Id });
        dan.Expect<MakeAnApplicationForAGuildRes>();
        lively.Step(10);
        Assert.Same(strict, guilds.Of(role));

        dan.Send(new GuildExitReq());
        dan.Expect<GuildExitRes>();
        lively.Skip(TimeSpan.FromMinutes(11));
        dan.Send(new SetUpGuildReq { name = "ours" });
        dan.Expect<SetUpGuildRes>();
        // Noted before the two hours, in which the practice members have to add to the fund by
        // themselves.
        long before = strict.Fund;
        lively.Step(61);
        lively.Skip(TimeSpan.FromHours(2));
        long asked = Assert.Single(guilds.Of(role)!.Applicants).Role;
        Assert.True(strict.Fund > before && strict.Essence > 0);
        dan.Send(new RefuseGuildApplicantReq { roleId = { asked } });
        dan.Expect<RefuseGuildApplicantRes>();
        lively.Step(61);
        // After a refusal somebody else applies, not the same one again, and there is still one
        // applicant at a time.
        Assert.NotEqual(asked, Assert.Single(guilds.Of(role)!.Applicants).Role);

        // Eve is put into the world with an application already waiting, so no request of hers
        // sets off the decision. The guild has to find it on its own once she is in the game.
        var eve = new Role { Id = lively.World.NextRoleId++, Account = "eve", Name = "eve", Career = 4, Map = Towns.First, Level = 20 };
        lively.World.Roles.Add(eve);
        strict.Applicants.Add(new GuildApplicant(eve.Id, 0)); // before the server stopped
        using var late = WireClient.InGame(lively, "eve");
        lively.Step(10);
        Assert.Same(strict, guilds.Of(eve));
    }

    /// <summary>
    /// Each level has to raise the attack, and a guild of level 1 allows eight. Contribution is
    /// left over at the end, so the ninth is refused for the guild's level and not for the price.
    /// </summary>
    [Fact]
    public void TrainingCostsContributionAndMakesStrongerUntilTheGuildHasToGrow()
    {
        var role = RoleOf("ann");
        ann.Send(new UpGuildSkillReq { skillId = 1 });
        ann.ExpectFrame<UpGuildSkillRes>(Status.GUILD_CONTRIBUTION_NOT_ENOUGH);
        (long attack, role.Own<GuildLife>().Contribution) = (Server.Growth.Of(role)[GameData.AttrType.Atk], 1000);
        for (int level = 1; level <= 8; level++)
        {
            ann.Send(new UpGuildSkillReq { skillId = 1 });
            Assert.Equal(level, ann.Expect<UpGuildSkillRes>().skillLv);
            long now = Server.Growth.Of(role)[GameData.AttrType.Atk];
            Assert.True(now > attack);
            attack = now;
        }
        long left = role.Own<GuildLife>().Contribution;
        Assert.InRange(left, 1, 999);
        ann.Send(new UpGuildSkillReq { skillId = 1 });
        ann.ExpectFrame<UpGuildSkillRes>(Status.ON_MAX_GUILD_SKILL_LV);
        ann.Send(new UpGuildSkillReq { skillId = 99 });
        ann.ExpectFrame<UpGuildSkillRes>(Status.NOT_GUILD_SKILL);
        ben.Send(new UpGuildSkillReq { skillId = 1 });
        ben.ExpectFrame<UpGuildSkillRes>(Status.NOT_JOIN_IN_AGUILD);
        // None of the refused requests has cost anything.
        Assert.Equal(left, role.Own<GuildLife>().Contribution);
        ann.Send(new GetGuildSkillReq());
        // There are six skills, and only the first was trained.
        Assert.Equal([8, 0, 0, 0, 0, 0], ann.Expect<GetGuildSkillRes>().skillInfo.Select(static skill => skill.skillLv));
    }

    [Fact]
    public void TheGuildsShopTakesContributionForEachLotOnce()
    {
        var role = RoleOf("ann");
        role.Own<GuildLife>().Contribution = 1000;
        ann.Send(new QueryGuildShopInfoReq());
        var shop = ann.Expect<QueryGuildShopInfoRes>();
        Assert.Equal((6, 1, 4), (shop.info.Count, shop.shopLv, shop.refreshLimit));
        var lot = shop.info[0];
        ann.Send(new BuyReq { goodsId = lot.commodityId });
        ann.Expect<BuyRes>();
        // The price is for one piece, so the lot costs price times number.
        Assert.Equal(1000 - (lot.unitPrice * lot.itemNum), role.Own<GuildLife>().Contribution);
        ann.Send(new BuyReq { goodsId = lot.commodityId });
        ann.ExpectFrame<BuyRes>(Status.COMMODITY_HAD_SOLD);
        // The number belongs to goods elsewhere and must not be sold here.
        ann.Send(new BuyReq { goodsId = 2001 }); // of another shop
        ann.ExpectFrame<BuyRes>(Status.NOT_HAD_COMMODITY);
        ben.Send(new QueryGuildShopInfoReq());
        ben.ExpectFrame<QueryGuildShopInfoRes>(Status.NOT_JOIN_IN_AGUILD);

        long diamonds = role.Has(Currency.Diamond);
        // Restocking doubles in price and makes all lots buyable again. The expected balance is
        // carried along in the loop: 10 + 20 + 40 + 80 are 150 in all, and a fifth time is
        // refused.
        foreach (int price in (int[])[10, 20, 40, 80])
        {
            ann.Send(new CostRefreshGuildShopReq());
            Assert.DoesNotContain(ann.Expect<CostRefreshGuildShopRes>().info, static lot => lot.sell);
            Assert.Equal(diamonds -= price, role.Has(Currency.Diamond));
        }
        ann.Send(new CostRefreshGuildShopReq());
        ann.ExpectFrame<CostRefreshGuildShopRes>(Status.SHOP_REFRESH_TIME_LIMIT);

        // The first push does not give the paid restocks back, so the count is still 4 afterwards;
        // only after six more hours is it 0.
        Server.Skip(TimeSpan.FromHours(7));
        Assert.True(ann.Expect<GuildShopPush>().data.refreshFlag);
        ann.Send(new QueryGuildShopInfoReq());
        Assert.Equal(4, ann.Expect<QueryGuildShopInfoRes>().useRefresh);
        Server.Skip(TimeSpan.FromHours(6));
        Assert.True(ann.Expect<GuildShopPush>().data.refreshFlag); // the same goods, but it can be restocked again
        ann.Send(new QueryGuildShopInfoReq());
        Assert.Equal(0, ann.Expect<QueryGuildShopInfoRes>().useRefresh);
    }

    [Fact]
    public void SettingsStayUnlessOthersAreSent()
    {
        Enrol("ben", MTT.Normal);
        // Reads away the message of his joining, so that those in the loop come from the changed
        // settings.
        ben.Expect<GuildInfoNty>();
        // Level 0 and an empty notice count as not sent and keep what was there. A single space
        // does count as sent and clears the notice.
        foreach (var (level, notice, kept) in ((int, string, (int, string))[])[(15, "come", (15, "come")), (0, "", (15, "come")), (20, " ", (20, ""))])
        {
            ann.Send(new InviteSettingReq { roleMinLv = level, verify = true, notice = notice });
            Assert.Equal(kept, ann.Expect<InviteSettingRes>() is var now ? (now.roleMinLv, now.notice) : default);
            Assert.Equal(kept.Item2, ben.Expect<GuildInfoNty>().baseInfo.notice); // who has the guild open
        }
    }

    [Fact]
    public void GuildsOutliveTheServer()
    {
        var folder = Directory.CreateTempSubdirectory();
        var options = new ServerOptions { WorldFile = Path.Combine(folder.FullName, "world.json") };
        // The first server is closed at the end of this block, before the second reads the same
        // file.
        using (var before = new PracticeServer(options))
        {
            before.World.Roles.Add(new Role { Id = 1, Name = "dan" });
            var founded = before.Feature<Guilds>().Found(before.World.Roles[0], "theirs");
            founded.Applicants.Add(new GuildApplicant(7, 5));
            // The boss starts with 10 health and loses 4 to role 1, so the second server has to
            // find 6 left and the 4 under that role.
            founded.Own<CalledBoss>().Appear(1, 10);
            founded.Own<CalledBoss>().Suffer(1, 4);
            // The nested attribute checks that a piece is saved with its inner lists and not by
            // its id alone.
            founded.Own<GuildStore>().Pieces.Add(new EquipSimpleInfo { equipId = 3, excellentAttrs = { new ExcellentAttr { color = 1 } } });
        }
        using (var after = new PracticeServer(options))
        {
            var kept = after.Feature<Guilds>().Of(after.World.Roles[0])!;
            Assert.Equal(("theirs", MTT.Chairman, 7L, 3L), (kept.Name, kept.Chairman.Title, kept.Applicants[0].Role, kept.Own<GuildStore>().Pieces[0].equipId));
            Assert.Equal(1, Assert.Single(kept.Own<GuildStore>().Pieces[0].excellentAttrs).color);
            Assert.Equal((true, 6, 4), kept.Own<CalledBoss>() is var boss ? (boss.IsThere, boss.Hp, boss.Hurts[1]) : default);
            // Only the founding is logged, so loading must neither lose the line nor write it
            // again.
            Assert.Equal(GuildLogType.GDLT.GuildCreate, Assert.Single(kept.Log).logType);
        }
        folder.Delete(true);
    }

    /// <summary>
    /// T is the answer that belongs to the request; it has to arrive with the state for missing
    /// rights.
    /// </summary>
    private static void Refused<T>(WireClient client, object ask) where T : class
    {
        client.Send(ask);
        client.ExpectFrame<T>(Status.GUILD_POWER_NOT_ENOUGH);
    }

    /// <summary>
    /// Level 20 and 500 diamonds, enough for ann to found a guild.
    /// </summary>
    private WireClient Come(string name) => Come(name, 20, static player => player.Role.Purse[Currency.Diamond] = 500);

    /// <summary>
    /// Goes past application and approval, to give somebody a title right away.
    /// </summary>
    private void Enrol(string name, MTT title) => Server.Do(() => Guilds.Enrol(Ours, RoleOf(name), title));

    /// <summary>
    /// Leaves the application waiting, because ann's guild was founded with verify.
    /// </summary>
    private void Apply(WireClient client)
    {
        client.Send(new MakeAnApplicationForAGuildReq { guildId = Ours.Id });
        client.Expect<MakeAnApplicationForAGuildRes>();
    }
}
