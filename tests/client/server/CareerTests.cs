using Game;
using GameData;
using Package;
using AttrType = GameData.AttrType;
using CT = Package.CareerType.CT;

namespace Practice.Tests;

/// <summary>The way to another career, what opens behind it, and the ranks above it, with the game's own tables.</summary>
public sealed class CareerTests : ServerTest
{
    private const int Saber = 4;
    private const int Lancer = 7;
    private const int Spirit = 8;
    private const int Desert = 10108;

    private readonly WireClient client;

    public CareerTests()
    {
        client = Come("ann", 24);
    }

    private Player Ann => Server.Players[0];

    private Role Role => Ann.Role;

    [Fact]
    public void AnotherCareerIsEarnedTriedAndKept()
    {
        Ask<SelectCareerRes>(new SelectCareerReq { career = CT.Gunman }, Status.CAREER_NOT_MATCH);
        Ask<SelectCareerRes>(new SelectCareerReq { career = (CT)Lancer });
        Become(Lancer, Status.MUST_DO_CHANGE_CAREER_TASK);
        Do((DeedKind.StageWon, Desert), (DeedKind.SystemUsed, SystemID.ExpertInstance), (DeedKind.SystemUsed, SystemID.ExpertInstance));
        Do((DeedKind.SystemUsed, SystemID.Skill), (DeedKind.SystemUsed, SystemID.Skill));
        client.Send(new InChallengeNty());
        Become(Lancer, Status.MUST_DO_CHANGE_CAREER_TASK);
        Do((DeedKind.SystemUsed, SystemID.Skill));
        client.Send(new InChallengeNty());
        Become(Lancer, Status.ILLEGAL_ACTION);
        client.Send(new OutChallengeNty());
        client.Expect<SwitchMapRes>();
        Become(Lancer);
        Assert.Equal((Lancer, true), (Role.Career, Role.Own<Wardrobe>().Worn.All(static piece => piece.cfgId / 100_000 == Lancer)));

        Become(Spirit, Status.DIAMOND_NOT_ENOUGH);
        Become(Saber);
        Server.Do(() => Role.Purse[Currency.Diamond] = 350);
        Become(Spirit);
        Assert.Equal((Spirit, 50), (Role.Career, Role.Has(Currency.Diamond)));
    }

    [Fact]
    public void RunesBelongToTheirSkillAndStayWithItsPlace()
    {
        const int Rune = 41111;
        Ask<RunedStoneEmbedRes>(new RunedStoneEmbedReq { skillId = 4111, groupId = 2 }, Status.RUNE_STONE_NOT_OPEN);
        HaveChanged();
        Ask<RunedStoneEmbedRes>(new RunedStoneEmbedReq { skillId = 7111, groupId = 2 }, Status.RUNE_STONE_NOT_OPEN);
        Ask<RunedStoneUpgradeRes>(new RunedStoneUpgradeReq { skillId = 4112, runedStoneCfgId = Rune }, Status.RUNE_STONE_NOT_OPEN);
        Ask<RunedStoneEmbedRes>(new RunedStoneEmbedReq { skillId = 4111, groupId = 2 });
        Server.Do(() => Ann.Give([.. Server.Content.All<Runes>().First(static row => row.id == Rune).materials.Chunk(2).Select(static part => (part[0], 400L))]));
        for (var level = 1; level < 3;)
        {
            level = Ask<RunedStoneUpgradeRes>(new RunedStoneUpgradeReq { skillId = 4111, runedStoneCfgId = Rune }).runedStoneLv;
        }
        client.Send(new ChangeCareerReq { career = (CT)Lancer });
        var runes = client.Expect<RunedStoneChangedNty>().stoneInfos.Find(static info => info.skillId == 7111)!;
        Assert.Equal((2, 3), (runes.embedGroupId, runes.runedStones.Find(static stone => stone.groupId == 1)!.lv));
    }

    [Fact]
    public void TalentsFollowTheirWay()
    {
        Learn(401, Status.TALENT_NEVER_CHANGE_CAREER);
        HaveChanged();
        Learn(404, Status.ROLE_LV_LIMIT);
        Server.Do(() => Role.Level = 25);
        Learn(404, Status.TALENT_PRES_COND_NOT_SUITED);
        Learn(701, Status.TALENT_CAREER_NOT_SUITED);
        Learn(401);
        Learn(401, Status.TALENT_HAS_EXIST);
        Ask<RoleTalentUpgradeRes>(new RoleTalentUpgradeReq { talentCfgId = 401 });
        Ask<RoleTalentUpgradeRes>(new RoleTalentUpgradeReq { talentCfgId = 401 }, Status.TALENT_REACH_MAX_LV);
        Assert.Equal(30, Server.Growth.SkillsOf(Role).InitActPoint);
        Learn(404);
        Learn(402);
        Learn(406, Status.TALENT_POINT_NOT_ENOUGH);
        Ask<RoleTalentResetRes>(new RoleTalentResetReq());
        Learn(401);
        Server.Do(() => Role.Purse[Currency.Diamond] = 29);
        Ask<RoleTalentResetRes>(new RoleTalentResetReq(), Status.DIAMOND_NOT_ENOUGH);
        Assert.Single(Role.Own<TalentBook>().Levels);
    }

    [Fact]
    public void ARankTakesTimeAndTasks()
    {
        var health = Server.Growth.InTown(Role)[AttrType.HpLmt];
        var rank = Server.Content.Row<AdvancedJob>(401)!;
        foreach (var stage in rank.stageId.Select(id => Server.Content.Row<StageInfo>(id)!))
        {
            var ask = new AdvanceResearchReq { advancedCfgId = rank.id, stageCfgId = stage.stageId };
            Ask<AdvanceResearchRes>(ask);
            Ask<AdvanceResearchRes>(ask, Status.RESEARCHING);
            Do((DeedKind.SideTaskDone, stage.taskid[0]));
            Assert.Empty(Role.Own<RankBook>().Tasks);
            Server.Skip(TimeSpan.FromMinutes(stage.researchTime));
            client.Wait(() => Role.Own<RankBook>().ResearchEnd == 0, "the end of the research");
            Do([.. stage.taskid.Select(static task => (DeedKind.SideTaskDone, task))]);
        }
        Assert.Equal((401, 402), client.Expect<AdvanceFinishedNty>() is var news ? (news.curAdvancedCfgId, news.nextAdvancedCfgId) : default);
        Assert.True(Server.Growth.InTown(Role)[AttrType.HpLmt] > health);
        Ask<AdvanceResearchRes>(new AdvanceResearchReq { advancedCfgId = 402, stageCfgId = 4 }, Status.LV_NOT_ENOUGH_TO_ADVANCED);
        Ask<AdvancedOccupationRes>(new AdvancedOccupationReq { advancedStep = 1 });
        Ask<AdvancedOccupationRes>(new AdvancedOccupationReq { advancedStep = 2 }, Status.ADVANCED_STEP_NOT_ENOUGH);
    }

    private void HaveChanged() => Server.Do(() => Role.Own<CareerBook>().Had = [Saber, Lancer]);

    private void Become(int career, int state = 0) => Ask<ChangeCareerRes>(new ChangeCareerReq { career = (CT)career }, state);

    private void Learn(int talent, int state = 0) => Ask<RoleTalentActivateRes>(new RoleTalentActivateReq { talentCfgId = talent }, state);

    private void Do(params (DeedKind Kind, int Id)[] deeds) => Server.Do(() => Array.ForEach(deeds, deed => Ann.Did(deed.Kind, deed.Id)));

    private T Ask<T>(object request, int state = 0)
    {
        client.Send(request);
        return client.Expect<T>(state);
    }
}
