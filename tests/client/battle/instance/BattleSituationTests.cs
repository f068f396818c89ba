using Package;
using Play;

namespace Game.Tests;

public sealed class BattleSituationTests : IDisposable
{
    private readonly EntityStage stage = new();

    public BattleSituationTests() => InstanceManager.Init();

    public void Dispose()
    {
        InstanceManager.Release();
        stage.Dispose();
    }

    [Fact]
    public void WhoAsksLastGetsTheTableOnce()
    {
        var heard = new List<string>();
        InstanceManager.QueryBattleSituation(BattleHurtInfoType.RoleMakeBossHurt, _ => heard.Add("first"));
        InstanceManager.QueryBattleSituation(BattleHurtInfoType.RoleMakeBossHurt, table => heard.Add($"{table[7].name} {table[7].num}"));
        Receive(BattleHurtInfoType.RoleBeBossHurt, (7, 1));
        Receive(BattleHurtInfoType.RoleMakeBossHurt, (7, 600), (8, 400));
        Receive(BattleHurtInfoType.RoleMakeBossHurt, (7, 0), (8, 10));
        Assert.Equal(["R7 600"], heard);
    }

    [Theory]
    [InlineData(600, 400, 1 / 3f)]
    [InlineData(0, 0, 0)]
    [InlineData(0, 10, -1000000)]
    public void MeasuresDamageToTheBossByOnesOwn(long own, long others, float expected)
    {
        Receive(BattleHurtInfoType.RoleMakeBossHurt, (7, own), (8, others));
        Assert.Equal(expected, InstanceManager.GetPlayerBossDamagePercentage(7), 5);
    }

    [Theory]
    [InlineData(0, 50, 0)]
    [InlineData(200, 50, 0.25f)]
    public void MeasuresWhatPlayersDoByWhatTheBossDoes(long fromBoss, long fromPlayers, float expected)
    {
        Receive(BattleHurtInfoType.RoleBeBossHurt, (7, fromBoss));
        Receive(BattleHurtInfoType.RoleBePkHurt, (7, fromPlayers), (8, 50));
        Assert.Equal(expected, InstanceManager.GetPlayerFramedPercentage(7));
        Assert.Equal(0, InstanceManager.GetPlayerFramedPercentage(8));
    }

    private static void Receive(BattleHurtInfoType type, params (long Role, long Hurt)[] infos)
    {
        var answer = new QueryBattleInfoRes { hurtInfoType = type };
        answer.info.AddRange(infos.Select(info => new QueryBattleInfoRes.HurtInfo { roleId = info.Role, roleName = "R" + info.Role, totalHurt = info.Hurt }));
        News.Hear(answer);
    }
}
