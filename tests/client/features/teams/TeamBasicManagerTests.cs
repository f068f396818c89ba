using GameData;
using Package;
using Play;

namespace Game.Tests;

public sealed class TeamBasicManagerTests : IDisposable
{
    private readonly EntityStage stage = new();
    private readonly TeamBasicManager manager = TeamBasicManager.Instance;

    public TeamBasicManagerTests()
    {
        Tables.Fill(new team { key = "Type", value = "102,103" });
        Tables.Fill(
            new DuiWuMuBiao { Id = 1, Type = 102, Group = 1, label = 1 },
            new DuiWuMuBiao { Id = 2, Type = 102, Group = 1, label = 2, FuBen = { 201 }, Lv = 1 },
            new DuiWuMuBiao { Id = 3, Type = 102, Group = 1, label = 2, FuBen = { 202 }, Lv = 30 },
            new DuiWuMuBiao { Id = 4, Type = 103, Group = 2, label = 1 });
        Tables.Fill<SystemOpen>();
        EntityStage.CreateSelf().Lv = 10;
        manager.Init();
        manager.Release();
    }

    public void Dispose()
    {
        manager.Release();
        stage.Dispose();
    }

    [Fact]
    public void TheLeaderStandsFirst()
    {
        Join(leader: 2);
        Assert.Equal([2, 1, 3], Members);
        Assert.False(manager.IsTeamLeader());

        News.Hear(new TeamChangeLeaderNty { teamId = 9, roleId = 1 });
        Assert.Equal([1, 2, 3], Members);
        Assert.True(manager.IsTeamLeader());
        Assert.False(manager.MyTeamData.IsAutoAgree); // that was the last one's wish
        News.Hear(new TeamChangeLeaderNty { teamId = 9, roleId = 2 });
        Assert.True(manager.MyTeamData.IsAutoAgree); // and still is
        News.Hear(new TeamChangeLeaderNty { teamId = 9, roleId = 1 });

        News.Hear(new TeamChangeLeaderNty { teamId = 8, roleId = 3 });
        News.Hear(new KickoffMemberRes { roleId = 2 });
        Assert.Equal([1, 3], Members);

        News.Hear(new KickoffNty { teamId = 9 });
        Assert.False(manager.IsHaveTeam());
    }

    [Theory]
    [InlineData(DungeonType.ENUM.Elite, new[] { 202 }, 3)]
    [InlineData(DungeonType.ENUM.Elite, new[] { 299 }, null)]
    [InlineData(DungeonType.ENUM.Elite, new int[0], null)]
    [InlineData(DungeonType.ENUM.Team, new int[0], 4)]
    public void ATargetIsFoundByItsDungeon(DungeonType.ENUM type, int[] dungeons, int? target) =>
        Assert.Equal(target, TeamBasicManager.GetTeamTargetCfg(type, [.. dungeons])?.Id);

    [Fact]
    public void TeamsAreSetToWhatTheRoleIsStrongEnoughFor() =>
        Assert.Equal([2, 4], TeamBasicManager.GetAllTeamTargetCfgList().Select(row => row.Id));

    [Fact]
    public void WhoWasAskedIsLeftAloneForAWhile()
    {
        manager.AddTime(5, 60000);
        manager.AddTime(6, 0);
        var roles = manager.UpdateInviteList([new MemberResume { roleId = 5 }, new MemberResume { roleId = 6 }]);
        Assert.Equal([true, false], roles.Select(role => role.isInvited));
    }

    private IEnumerable<long> Members => manager.MyTeamData.TeamRoleList.Select(member => member.roleId);

    private static void Join(long leader)
    {
        var news = new JoinTeamNty { teamInfo = new TeamBaseInfo { teamId = 9, leaderId = (ulong)leader, autoAgreed = true } };
        news.teamInfo.memberResume.AddRange([new() { roleId = 1 }, new() { roleId = 2 }, new() { roleId = 3 }]);
        News.Hear(news);
    }
}
