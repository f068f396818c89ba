using GameData;
using Package;
using Play;

namespace Game.Tests;

/// <summary>Which of what the player has makes the skills of a fight better.</summary>
public sealed class SkillExtenderTests : IDisposable
{
    private readonly EntityStage stage = new();
    private readonly EntitySelf self = EntityStage.CreateSelf();

    public SkillExtenderTests()
    {
        RideManager.Instance.Init();
        RankUpChangeManager.Instance.Init();
    }

    public void Dispose()
    {
        RideManager.Instance.Release();
        RankUpChangeManager.Instance.Release();
        stage.Dispose();
        Tables.Restore();
    }

    [Fact]
    public void OnlyTheActivatedMountLendsItsSkills()
    {
        News.Hear(new MountInfos { activateId = 1, rideId = 2 });
        News.Hear(new MountSkillNty { mountSkill = { new() { uuid = 11, skillId = 501, lv = 3 }, new() { uuid = 12, skillId = 502, lv = 1 } } });
        News.Hear(new MountOwnSkillNty
        {
            mountOwnSkill = { new() { mountId = 1, skillSlot = { new() { uuid = 11 }, new() { pos = 1 } } }, new() { mountId = 2, skillSlot = { new() { uuid = 12 } } } },
        });
        Assert.Equal([(501, 3)], RideManager.Instance.GetSkillExtendIDs());
        News.Hear(new ActivationRes { mountId = 2 });
        Assert.Equal([(502, 1)], RideManager.Instance.GetSkillExtendIDs());
    }

    [Fact]
    public void CareersLeftBehindGoOnToCount()
    {
        Tables.Fill(new JobIndex { jobId = 4, AdvancedJobId = { 41, 42, 43 } });
        Tables.Fill<AdvancedJob>(new() { id = 41, skillExtendId = 601 }, new() { id = 42, skillExtendId = 602 }, new() { id = 43, skillExtendId = 603 });
        self.TypeID = 4;
        News.Hear(new CareerAdvancedPush { careerAdvancedInfo = new() { advancedCfgId = 42 } });
        Assert.Equal([(601, 1)], RankUpChangeManager.Instance.GetSkillExtendIDs());
    }
}
