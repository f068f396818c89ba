using Play;
using Practice;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>The stages of the story, as a player goes through them.</summary>
[Trait("Takes", "long")]
public sealed class StoryRoadTests : IDisposable
{
    private const int FirstStage = 10101;
    private const int ThirdStage = 10103;

    private readonly RunningServer server = new(new ServerOptions { BeginsWithFight = true });
    private GameScreen screen;

    private static EntitySelf Self => EntityWorld.Instance.EntSelf;

    public void Dispose()
    {
        screen?.Dispose();
        server.Dispose();
    }

    [Fact]
    public void ANewRoleFightsBeforeItSeesTheTownAndThenAgain()
    {
        server.Start();
        screen = new GameScreen(server);
        var player = screen.Player;
        player.WaitFor("the notice", () => player.Find("AnnouncementUI") is not null);
        screen.LogIn("ann");
        player.WaitFor("the careers", () => screen.Shows("SelectRoleUI") && !screen.Shows("RoleLoadingUI"));
        player.Step(5);
        player.TypeInto("inputField", "Mulan");
        server.Do(server => server.Answers.Entered += _ => server.Data.Faults.Deaf = true);
        player.Click("btnCreateRole");

        player.WaitFor("the way into the fight", () => DungeonManager.Instance.IsEntering);
        screen.BreaksLinks = true;
        server.Data.Cut();
        Assert.True(Patience.Until(() => server.Ask(static server => server.Players[0].Data!.Link == null)));
        server.Data.Faults.Deaf = false;
        WaitForFight();
        Assert.Equal(FirstStage, DungeonManager.Instance.GetFirstToWin(ThirdStage));
        Lose();
        player.Click("BtnAgain", "BattleLoseUI");
        WaitForFight();
        player.WaitFor("the keys", () => player.Sees("按住 K"));
        player.Step(150);
        Assert.True(player.Sees("按住 K"));
        Win();
        Assert.False(player.Sees("按住 K"));
        Assert.True(DungeonManager.Instance.IsFinish(FirstStage));
        Assert.Equal(FirstStage + 1, DungeonManager.Instance.GetFirstToWin(ThirdStage));
        Leave();
        Assert.True(Self.Lv > 1);
        player.WaitFor("the new level", () => screen.Shows("LevelUpUI"));
        player.ClickAway("BtnConfirm", "LevelUpUI");
        player.WaitFor("the first pet", () => screen.Shows("PetObtainUI"));
        player.Click("Skip", "PetObtainUI");
        player.Click("BtnConfirm", "PetObtainUI");

        InstanceManagerUI.OpenTheLastInstanceSelectUI(InstanceType.DungeonNormal);
        player.Click("10103");
        player.WaitFor("the reason", () => player.Sees("需要达到7级"));
        Assert.NotNull(player.Find("NormalBadge"));
        player.Click("BtnBoxReward");
        player.Click("BtnGet", "RewardUI");
        player.WaitFor("an end of the red dot", () => player.Find("NormalBadge") is null);
        player.Click("10101");
        player.Click("BtnEnter", "InstanceDetailUI");
        WaitForFight();
        Lose();
        player.Click("BtnExit", "BattleLoseUI");
        player.WaitFor("the map", () => screen.Shows("InstanceSelectUI") && !screen.Shows("LoadingUI"));

        player.Click("10101");
        player.Click("BtnEnter", "InstanceDetailUI");
        WaitForFight();
        screen.BreaksLinks = true;
        server.Data.Faults.Silent = true;
        LocalInstanceHandler.Instance.Finish(false);
        player.Step(100);
        server.Data.Cut(); // a link that has held its tongue doesn't go on as if nothing were missing
        server.Data.Faults.Silent = false;
        player.Click("BtnQuit", "BattleUI");
        player.Click("BtnRight", "GlobalBattleDialogUI");
        player.WaitFor("the map after a lost answer", () => screen.Shows("InstanceSelectUI") && !screen.Shows("LoadingUI"));
        player.Step(100); // until the town's people are there
    }

    private void WaitForFight() => screen.Player.WaitFor(
        "the fight", () => InstanceManager.CurrentInstanceDataID == FirstStage && screen.Shows("BattleUI") && LocalInstanceHandler.Instance.LocalTime > 0, 40);

    private void Lose()
    {
        LocalInstanceHandler.Instance.SetSpiritCurHp(Self, 1);
        screen.Player.Press(Key.W, 60);
        screen.Player.WaitFor("the defeat", () => Self.IsDead);
        screen.Player.WaitFor("the result", () => screen.Shows("BattleLoseUI"));
        screen.Player.Step(60);
    }

    private void Win()
    {
        Self.SetValue(AttrType.Atk, 9999);
        screen.Player.WaitFor("the result", () =>
        {
            screen.Player.Strike();
            return screen.Shows("CommonBattlePassUI");
        });
    }

    private void Leave()
    {
        screen.Player.Step(30);
        screen.Player.Click("BtnExit", "CommonBattlePassUI");
        screen.Player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && screen.Shows("TownUI") && !screen.Shows("LoadingUI"));
        screen.Player.Step(3);
    }
}
