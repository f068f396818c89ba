using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class ExperienceRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First, Level = 20, Purse = { [Currency.Diamond] = 100 } })
{
    private static SpecialFightManager Manager => SpecialFightManager.Instance;

    [Fact]
    public void WavesPayOnceAndOnceMoreForMoney()
    {
        var player = screen.Player;
        Assert.Equal(2, Manager.GetFightInfo(SpecialFightMode.Expericence).m_RestTimes);

        Manager.ChallengeExperienceReq();
        player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.ExperienceCopy && screen.Shows("BattleUI") && InstanceManager.CurrentInstanceBatch == 1, 40);
        var (wave, had) = (Manager.GetBatchExp(1), role.Exp);
        Assert.True(wave > 0 && player.Sees(wave.ToString()));
        var fight = server.Feature<Fights>().Of(server.Players[0]);
        var attack = fight.Find(role.Id).Attributes[GameData.AttrType.AtkMulAmend];
        Manager.BuyExperienceCopyBuffReq(1);
        player.WaitFor("the blessing", () => Manager.CurBuffCount == 1);
        Assert.True(fight.Find(role.Id).Attributes[GameData.AttrType.AtkMulAmend] > attack);

        player.WaitFor("the leader", () => Leader(fight) != null, 40);
        server.Do(() => fight.Slay(Leader(fight)));
        player.WaitFor("the next wave", () => fight.Wave == 2);
        server.Do(() => fight.End(true));
        player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Assert.Equal((had + wave, 1), (role.Exp, Manager.GetFightInfo(SpecialFightMode.Expericence).m_RestTimes));
        player.Click("BtnMultiple", "CommonBattlePassUI");
        player.WaitFor("the second pay", () => role.Exp == had + (2 * wave) && player.Find("BtnMultiple") is null);
        player.Click("BtnExit", "CommonBattlePassUI");
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && screen.Shows("TownUI") && !screen.Shows("LoadingUI"));
    }

    private Fighter Leader(Fight fight)
    {
        Fighter leader = null;
        server.Do(() => leader = fight.Fighters.FirstOrDefault(static fighter => fighter.Monster?.arrow == 1));
        return leader;
    }
}
