using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class ExperienceRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First, Level = 8, Purse = { [Currency.Diamond] = 100 } })
{
    private static SpecialFightManager Manager => SpecialFightManager.Instance;

    [Fact]
    public void WavesPayOnceAndOnceMoreForMoney()
    {
        var player = screen.Player;
        Assert.Equal(2, Manager.GetFightInfo(SpecialFightMode.Expericence).m_RestTimes);

        Manager.BuyExperienceCopyBuffReq(1);
        player.WaitFor("a blessing for the way", () => Manager.GetFightInfo(SpecialFightMode.Expericence).m_BuffIds.Count == 1);
        player.Click("FightType", "TownUI");
        player.Click("ItemSpecialInstance", "BattleTypeUI");
        player.Click("Exp", "SpecialInstanceUI"); // the other three open later
        player.Click("StartBtn", "SpecialInstanceUI");
        player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.ExperienceCopy && screen.Shows("BattleUI") && InstanceManager.CurrentInstanceBatch == 1);
        var (wave, had) = (Manager.GetBatchExp(1), Ask(static role => role.Exp));
        Assert.True(wave > 0 && player.Sees(wave.ToString()));
        Assert.Equal(100, EntityWorld.Instance.EntSelf.AtkMulAmend);
        Manager.BuyExperienceCopyBuffReq(2);
        player.WaitFor("the second blessing", () => Manager.CurBuffCount == 2);
        Assert.Equal(200, EntityWorld.Instance.EntSelf.AtkMulAmend); // as its text says

        player.WaitFor("the leader", () => InFight(static fight => Leader(fight) != null));
        InFight(static fight => fight.Slay(Leader(fight)));
        player.WaitFor("the next wave", () => InFight(static fight => fight.Wave == 2));
        InFight(static fight => fight.End(true));
        player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Assert.Equal((had + wave, 1), (Ask(static role => role.Exp), Manager.GetFightInfo(SpecialFightMode.Expericence).m_RestTimes));
        player.Click("BtnMultiple", "CommonBattlePassUI");
        player.WaitFor("the second pay", () => Ask(static role => role.Exp) == had + (2 * wave) && player.Find("BtnMultiple") is null);
        player.Click("BtnExit", "CommonBattlePassUI");
        player.WaitFor("the page that one came from", () => MySceneManager.Instance.IsSceneExist && screen.Shows("SpecialInstanceUI") && !screen.Shows("LoadingUI"));
    }

    private static Fighter Leader(Fight fight) => fight.Fighters.FirstOrDefault(static fighter => fighter.Monster?.arrow == 1);
}
